const SIZES = [10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20];

/**
 * Style rules for a wide page, which a phone draws so many times smaller: texts that were joined or
 * pasted in the editor say their size in pixels of a phone's page, and would be too small to read.
 */
export function pixelSizes(times: number): string {
  const rule = (name: string, size: number) =>
    `[style*="font-size: ${name}"] { font-size: ${size * times}px !important; line-height: 1.7 !important; }`;
  // An iPhone calls the usual size of a web page by its name.
  return [rule('medium', 16), ...SIZES.map((size) => rule(`${size}px`, size))].join(' ');
}
