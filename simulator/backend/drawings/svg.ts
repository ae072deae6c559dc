/**
 * Small builders that return SVG markup as strings, to be joined with + from back to front. draw
 * wraps the joined markup in a Drawing, and toSvg turns that into a complete document. With a
 * scale other than 1, draw nests an inner svg whose viewBox keeps the old coordinates, so shapes
 * need no conversion.
 */
export interface Drawing {
  width: number;
  height: number;
  /**
   * Markup without an outer svg element, so it can also be placed inside another drawing.
   */
  content: string;
}

export const BLUE = '#3271F6';

/** A drawing in its own coordinates, shown at that size or at a multiple of it. */
export const draw = (width: number, height: number, content: string, scale = 1): Drawing => ({
  width: width * scale,
  height: height * scale,
  content:
    scale === 1
      ? content
      : `<svg width="${width * scale}" height="${height * scale}" viewBox="0 0 ${width} ${height}">${content}</svg>`,
});

/**
 * Without the aspect ratio the picture stretches to fill its frame instead of leaving empty edges.
 */
export const toSvg = ({ width, height, content }: Drawing) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="none">${content}</svg>`;

export const box = (
  width: number,
  height: number,
  fill: string,
  { x = 0, y = 0, round = 0, more = '' } = {},
) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${round}" fill="${fill}" ${more}/>`;

export const disc = (x: number, y: number, r: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${more}/>`;

export const shape = (path: string, fill: string, more = '') =>
  `<path d="${path}" fill="${fill}" ${more}/>`;

export const line = (path: string, colour: string, width: number) =>
  shape(
    path,
    'none',
    `stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`,
  );

/**
 * Runs from the top left to the bottom right corner. Fills refer to it by id, so two gradients in
 * one drawing need different ids.
 */
export const gradient = (from: string, to: string, id = 'g') =>
  `<defs><linearGradient id="${id}" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>`;

/**
 * Replaces in a single pass, so the "&" of a new entity is not escaped again: "&" becomes "&#38;".
 */
export const escapeText = (text: string) =>
  text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

export const words = (
  text: string,
  x: number,
  y: number,
  size: number,
  { fill = '#fff', weight = 600, anchor = 'middle' } = {},
) =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="${weight}" fill="${fill}" text-anchor="${anchor}" font-family="PingFang SC, Noto Sans CJK SC, Microsoft YaHei, sans-serif">${escapeText(text)}</text>`;

/** A number that belongs to the text, for choices that stay the same. */
export const numberOf = (text: string) =>
  [...text].reduce((sum, sign) => (sum * 31 + sign.codePointAt(0)!) % 1000003, 7);
