// Turns SVG into PNG, many pictures in one process: reads [{svg, file, width, height, zoom, rim, text}] from the input.
// The rim around a picture is cut off; system fonts are only loaded for pictures with text.
const fs = require("fs");
const { Resvg } = require("@resvg/resvg-js");

for (const { svg, file, width, height, zoom, rim, text } of JSON.parse(fs.readFileSync(0, "utf8"))) {
    const edge = Math.round(rim * zoom);
    const crop = { left: edge, top: edge, right: edge + Math.round(width * zoom), bottom: edge + Math.round(height * zoom) };
    const options = { fitTo: { mode: "zoom", value: zoom }, font: { loadSystemFonts: text }, ...(rim && { crop }) };
    fs.writeFileSync(file, new Resvg(svg, options).render().asPng());
}
