/*
 * Packs and unpacks gzip data in memory with zlib. gzip() does it in one step into a buffer of
 * sufficient size, while gunzip() cannot know the size beforehand and grows its output part by
 * part up to a limit.
 */
#include "gzip.h"
#include <stdexcept>
#include <zlib.h>

static constexpr int Format = 15 + 16; // the largest window, and gzip's head and checksum

static void feed(z_stream& stream, std::string_view in) {
    stream.next_in = reinterpret_cast<Bytef*>(const_cast<char*>(in.data()));
    stream.avail_in = uInt(in.size());
}
static void drain(z_stream& stream, std::string& out, size_t from) {
    stream.next_out = reinterpret_cast<Bytef*>(out.data() + from);
    stream.avail_out = uInt(out.size() - from);
}

std::string gzip(std::string_view plain) {
    z_stream stream{};
    if (deflateInit2(&stream, Z_BEST_COMPRESSION, Z_DEFLATED, Format, 8, Z_DEFAULT_STRATEGY) != Z_OK)
        throw std::runtime_error("compression failed");
    // With room for the worst case, a single deflate() call finishes the stream.
    std::string out(deflateBound(&stream, uLong(plain.size())), '\0');
    feed(stream, plain);
    drain(stream, out, 0);
    deflate(&stream, Z_FINISH);
    out.resize(stream.total_out);
    deflateEnd(&stream);
    return out;
}

std::optional<std::string> gunzip(std::string_view compressed) {
    constexpr size_t most = 64 << 20;
    z_stream stream{};
    if (inflateInit2(&stream, Format) != Z_OK) return {};
    feed(stream, compressed);
    std::string out;
    int state = Z_OK;
    // Each round adds room for 64 KB and then cuts back to what was really written. Input that
    // stops early makes inflate() report an error, which ends the loop. After 1024 full rounds, 64
    // MB, the loop ends with the state still Z_OK, and the result is none.
    while (state == Z_OK && out.size() < most) {
        const size_t from = out.size();
        out.resize(from + 65536);
        // Set anew each round, since growing the string may move its bytes.
        drain(stream, out, from);
        state = inflate(&stream, Z_NO_FLUSH);
        out.resize(stream.total_out);
    }
    // Bytes left behind the end of the stream make the input invalid too.
    const bool whole = state == Z_STREAM_END && stream.avail_in == 0;
    inflateEnd(&stream);
    return whole ? std::optional(std::move(out)) : std::nullopt;
}
