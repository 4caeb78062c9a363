// Turns SVG into PNG, many pictures in one process: reads [{svg, file, width, height, zoom, rim, text}] from the input.
// The rim around a picture is cut off; system fonts are only loaded for pictures with text.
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

const boxes = [];
for (const { svg, file, width, height, zoom, rim, text } of JSON.parse(fs.readFileSync(0, "utf8"))) {
    const edge = Math.round(rim * zoom);
    const crop = { left: edge, top: edge, right: edge + Math.round(width * zoom), bottom: edge + Math.round(height * zoom) };
    const options = { fitTo: { mode: "zoom", value: zoom }, font: { loadSystemFonts: text }, ...(rim && { crop }) };
    const picture = new Resvg(svg, options).render();
    if (file) fs.writeFileSync(file, picture.asPng());
    else boxes.push(box(picture));
}
console.log(JSON.stringify(boxes));
