import { pick } from '../sample';
import { box, disc, draw, gradient, shape, words, type Drawing } from './svg';

const grounds: [string, string][] = [
  ['#5AA9FA', '#3271F6'],
  ['#57CDA4', '#2A9D78'],
  ['#FFB36B', '#F0793F'],
  ['#B79CF2', '#7A57D1'],
  ['#F59AAE', '#DE5674'],
];

/** A teacher before a board: the cover of a course. */
export function courseCover(name: string): Drawing {
  const number = Number(/\d+/.exec(name)?.[0] ?? 0);
  return draw(
    640,
    360,
    gradient(...pick(grounds, number)) +
      box(640, 360, 'url(#g)') +
      box(330, 200, 'rgba(255,255,255,0.9)', { x: 50, y: 60, round: 12 }) +
      disc(215, 160, 44, pick(grounds, number)[1]) +
      shape('M202 136v48l40-24z', '#fff') +
      shape('M400 360c0-84 34-116 84-116s84 32 84 116z', '#fff') +
      disc(484, 172, 54, '#F7D3B5') +
      shape('M428 178c-6-56 22-76 56-76s62 20 56 76c-8-30-22-40-56-40s-48 10-56 40z', '#3A2E2A'),
  );
}

export const trainingPictures: Record<string, () => Drawing> = {
  record_class_recommand_discount: () =>
    draw(40, 32, box(40, 32, '#F76E3C', { round: 6 }) + words('惠', 20, 24, 22)),
};
