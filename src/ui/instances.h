#pragma once
#include "engine/templates.h"
#include <span>

// As many copies of a template as are shown now. Those that are too many hide and wait to be used again.
template <class T> class PrefabInstanceList {
public:
    PrefabInstanceList(QQuickItem* parent, QQmlComponent* prefab) : _parent(parent), _prefab(prefab) {}
    std::span<T* const> SetCount(int count) {
        while (int(_list.size()) < count) {
            auto* made = Templates::make<T>(_prefab, _parent);
            if (!made) break;
            _list.push_back(made);
        }
        for (int i = 0; i < int(_list.size()); i++) _list[size_t(i)]->setVisible(i < count);
        _used = std::clamp(count, 0, int(_list.size()));
        return UsingList();
    }
    std::span<T* const> UsingList() const { return {_list.data(), size_t(_used)}; }

private:
    QQuickItem* _parent;
    QQmlComponent* _prefab;
    std::vector<T*> _list;
    int _used = 0;
};
