/** The size for which the curves were designed; their height does not follow another one. */
const SCALE = 80 - 4;

export interface WaveBox {
  count: number;
  width: number;
  height: number;
  /** Half of the width that the curves swell and fade over. */
  half: number;
}

/** The path of each curve for a volume. `phase` moves them along. */
export function wavePaths({ count, width, height, half }: WaveBox, volume: number, phase: number) {
  const amplitude = Math.max(volume, 0.02);
  return Array.from({ length: count }, (_, index) => {
    const factor = (1.5 * (1 - index / count) - 0.5) * amplitude;
    let path = '';
    for (let x = 0; x < width + 1; x++) {
      const envelope = 1 - (x / half - 1) ** 2;
      const wave = Math.sin(2 * Math.PI * (x / width) * 2.5 + phase);
      path += `${x ? 'L' : 'M'}${x} ${envelope * SCALE * factor * wave + height / 2}`;
    }
    return path;
  });
}

/** The first curve has the colour itself, the others fade. */
export function waveStroke(color: string, index: number, count: number) {
  if (!index) return { stroke: color, strokeWidth: 2 };
  const opacity = Math.min(1, (2 / 3) * (1 - index / count) + 0.3333333333333333);
  const byte = Math.floor(255 * opacity).toString(16);
  return { stroke: color + byte.padStart(2, '0'), strokeWidth: 0.8 };
}
