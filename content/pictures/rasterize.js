// Turns SVG into PNG, many pictures in one process: reads [{svg, file, zoom, crop, corner, text}] from the
// input. `crop` is the part to keep: left, top, right, bottom. System fonts are only loaded for pictures with text.
// Pictures without a file are only measured: the list of their boxes is printed, in pixels.
const fs = require("fs");
const { Resvg } = require("@resvg/resvg-js");

function box({ width, height, pixels }) {
    let [left, top, right, bottom] = [width, height, 0, 0];
    for (let y = 0; y < height; y++)
        for (let x = 0; x < width; x++)
            if (pixels[(y * width + x) * 4 + 3]) {
                left = Math.min(left, x);
                right = Math.max(right, x + 1);
                top = Math.min(top, y);
                bottom = y + 1;
            }
    return [left, top, right - left, bottom - top];
}

// A card with round corners and a light edge. (A mask round the whole picture would make resvg stumble.)
function card({ width: w, height: h }, png, corner) {
    const line = 4;
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${w}" height="${h}">
        <clipPath id="c"><rect width="${w}" height="${h}" rx="${corner}"/></clipPath>
        <image clip-path="url(#c)" width="${w}" height="${h}" xlink:href="data:image/png;base64,${png.toString("base64")}"/>
        <rect x="${line / 2}" y="${line / 2}" width="${w - line}" height="${h - line}" rx="${corner - line / 2}"
            fill="none" stroke="#fff" stroke-opacity=".75" stroke-width="${line}"/></svg>`;
    return new Resvg(svg).render().asPng();
}

const boxes = [];
for (const { svg, file, zoom, crop, corner, text } of JSON.parse(fs.readFileSync(0, "utf8"))) {
    const [left, top, right, bottom] = crop;
    const options = { fitTo: { mode: "zoom", value: zoom }, font: { loadSystemFonts: text } };
    options.crop = { left, top, right, bottom };
    const picture = new Resvg(svg, options).render();
    if (!file) boxes.push(box(picture));
    else fs.writeFileSync(file, corner ? card(picture, picture.asPng(), corner) : picture.asPng());
}
console.log(JSON.stringify(boxes));
