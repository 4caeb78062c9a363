#pragma once
#include <algorithm>
#include <ranges>

template <class List, class T> bool contains(const List& list, const T& value) {
    return std::ranges::find(list, value) != std::ranges::end(list);
}

template <class List, class T> bool addOnce(List& list, const T& value) { // false: it was there already
    if (contains(list, value)) return false;
    list.push_back(value);
    return true;
}

// The first element whose member (or the result of a function) equals the value; null when there is none.
template <class List, class Member, class T> auto* findBy(List& list, Member member, const T& value) {
    auto at = std::ranges::find(list, value, member);
    return at == std::ranges::end(list) ? nullptr : &*at;
}

// The element whose member equals the value; a new one when there is none.
template <class List, class Member, class T> auto& findOrAdd(List& list, Member member, const T& value) {
    if (auto* found = findBy(list, member, value)) return *found;
    auto& added = list.emplace_back();
    added.*member = value;
    return added;
}
