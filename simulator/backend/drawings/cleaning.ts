import { box, disc, draw, line, type Drawing } from './svg';

/** Pictures of the cleaning business. */
export const cleaningPictures: Record<string, () => Drawing> = {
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
