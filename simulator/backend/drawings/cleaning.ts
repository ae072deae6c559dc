import { BLUE, box, disc, draw, gradient, line, words, type Drawing } from './svg';

/** Pictures of the cleaning business. */
export const cleaningPictures: Record<string, () => Drawing> = {
  'bjfx-banner': () =>
    draw(
      780,
      176,
      gradient('#5AA9FA', BLUE) +
        box(780, 176, 'url(#g)') +
        disc(690, 60, 90, '#fff', 'opacity=".14"') +
        words('推荐好服务，赚取佣金', 60, 100, 40, { anchor: 'start' }),
    ),
  'bjfx-share-tile-bg': () => draw(508, 48, gradient('#5AA9FA', BLUE) + box(508, 48, 'url(#g)')),
  'bjfx-coupon': () => draw(16, 26, box(16, 26, '#F76E3C', { round: 3 })),
  /** Where a coupon would be torn off. */
  client_coupon: () =>
    draw(
      750,
      24,
      box(750, 24, '#fff') +
        line('M30 12h690', '#E0E0E0', 2).replace('/>', ' stroke-dasharray="8 10"/>') +
        disc(0, 12, 12, '#F5F5F5') +
        disc(750, 12, 12, '#F5F5F5'),
    ),
};
