import { box, disc, draw, gradient, shape, words, type Drawing } from './svg';

/** Behind the figures of the shared warnings, which the module writes on it. */
export const settingPictures: Record<string, () => Drawing> = {
  'credit-black': () =>
    draw(
      702,
      320,
      gradient('#F6F9FF', '#DCE7FD') +
        box(702, 320, 'url(#g)') +
        shape('M560 70l90 34v70c0 56-38 96-90 116-52-20-90-60-90-116v-70z', '#fff', 'opacity=".6"'),
    ),
};

const inks: Record<string, string | undefined> = {
  蓝: '#3271F6',
  橙: '#F28F5B',
  绿: '#36A97F',
  灰: '#6B7686',
};

/** A page of a worker's résumé, as the template "resume-page-…" lays it out. */
export const resumePage = (name: string): Drawing => {
  const title = name.replace(/^resume-page-|\d+$/g, '');
  const ink = inks[title.slice(-1)] ?? '#D9534F';
  const rows = Array.from({ length: 12 }, (_, row) => {
    const y = 560 + row * 74;
    return row % 4
      ? box(430 + ((row * 97) % 220), 22, '#DFE4EC', { x: 50, y, round: 11 })
      : box(180, 34, ink, { x: 50, y: y - 6, round: 6 });
  });
  return draw(
    750,
    1500,
    box(750, 1500, '#fff') +
      box(750, 460, ink) +
      disc(375, 200, 110, '#fff') +
      disc(375, 170, 42, ink, 'opacity=".5"') +
      shape('M300 280c4-44 34-62 75-62s71 18 75 62z', ink, 'opacity=".5"') +
      words(title, 375, 390, 48) +
      rows.join(''),
  );
};
