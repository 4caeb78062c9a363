// Turns SVG into PNG, many pictures in one process: reads [{svg, file, zoom, rim, text}] as JSON from the input.
const fs = require("fs");
const { Resvg } = require("@resvg/resvg-js");

for (const { svg, file, zoom, rim, text } of JSON.parse(fs.readFileSync(0, "utf8"))) {
    const edge = Math.round(rim * zoom);
    const options = { fitTo: { mode: "zoom", value: zoom }, font: { loadSystemFonts: text } };
    if (edge) options.crop = { left: edge, top: edge, right: edge, bottom: edge };
    fs.writeFileSync(file, new Resvg(svg, options).render().asPng());
}
