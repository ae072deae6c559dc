/*
 * Maps picture names to functions that draw a 24 by 24 icon at three times its size. Colour, mark
 * and star count are fixed when the map is built; the SVG text is made when an entry is called.
 */
import { draw, line, shape, words, type Drawing } from './svg';

/** Icons under a résumé that change with the worker: the credit report's result and the score. */

const GREY = '#666';
const SHIELD = 'M12 3l7.5 2.8v5.4c0 4.6-3 8-7.5 9.8-4.5-1.8-7.5-5.2-7.5-9.8V5.8z';
const STAR = 'M12 2.6l2.9 6 6.6.9-4.8 4.6 1.2 6.5L12 17.4l-5.9 3.2 1.2-6.5L2.5 9.5l6.6-.9z';

const shield = (colour: string, mark: string) => () =>
  draw(24, 24, line(SHIELD, colour, 1.8) + line(mark, colour, 1.8), 3);

const score = (stars: number) => () =>
  draw(24, 24, shape(STAR, '#FFB433') + words(String(stars), 12, 15.6, 9), 3);

export const resumeBarPictures: Record<string, () => Drawing> = {
  aunt_credit_0: shield(GREY, 'M12 8.5v4M12 15.6v.1'),
  aunt_credit_1: shield('#36C17B', 'M8.6 12l2.4 2.4 4.4-4.8'),
  aunt_credit_2: shield('#E80D0D', 'M9.6 9.6l4.8 4.8M14.4 9.6l-4.8 4.8'),
  // No score yet: an outlined star without a figure, unlike the filled ones for 1 to 5.
  aunt_evel_0: () => draw(24, 24, line(STAR, GREY, 1.8), 3),
  ...Object.fromEntries([1, 2, 3, 4, 5].map((stars) => [`aunt_evel_${stars}`, score(stars)])),
};
