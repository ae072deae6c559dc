import fs from 'node:fs';
import { Readable } from 'node:stream';
import { SVGIcons2SVGFontStream } from 'svgicons2svgfont';
import svg2ttf from 'svg2ttf';

const EM = 1024;

const here = (file) => new URL(file, import.meta.url);
const glyphs = JSON.parse(fs.readFileSync(here('glyphs.json'), 'utf8'));

/** The icons leave a margin in their box of 24, the bare strokes a wide one; a glyph fills its em. */
function iconBox(icon) {
  return /^(chevron-\w+|close|plus|minus|fullscreen)$/.test(icon) ? '3 3 18 18' : '1 1 22 22';
}

function readIcon({ icon, viewBox = iconBox(icon) }) {
  const file = new URL(import.meta.resolve(`@mdi/svg/svg/${icon}.svg`));
  return fs.readFileSync(file, 'utf8').replace(/viewBox="[^"]*"/, `viewBox="${viewBox}"`);
}

const font = new SVGIcons2SVGFontStream({
  fontName: 'iconfont',
  fontHeight: EM,
  descent: EM / 8,
  normalize: true,
});
const svgFont = font.toArray();

for (const [code, glyph] of Object.entries(glyphs)) {
  const svg = Readable.from([readIcon(typeof glyph === 'string' ? { icon: glyph } : glyph)]);
  svg.metadata = { name: `u${code}`, unicode: [String.fromCodePoint(parseInt(code, 16))] };
  font.write(svg);
}
font.end();

const ttf = svg2ttf((await svgFont).join(''), {
  copyright: 'Material Design Icons by Pictogrammers, Apache License 2.0',
  description: 'Stand-in for the icon font of the host application',
  url: 'https://pictogrammers.com',
  // A fixed time stamp: the same icons give the same file.
  ts: 0,
});
fs.writeFileSync(here('iconfont.ttf'), ttf.buffer);
console.log(`iconfont.ttf: ${Object.keys(glyphs).length} glyphs, ${ttf.buffer.length} bytes`);
