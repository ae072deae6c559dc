/*
 * Draws two pictures as SVG, keyed by name and built when their function is called. Later parts
 * cover earlier ones, so the order of the joined strings matters.
 */
import { BLUE, box, disc, draw, gradient, line, shape, type Drawing } from './svg';

/** Pictures of the company's reports to the ministry, and of its lawyer. */
export const compliancePictures: Record<string, () => Drawing> = {
  // The fourth tile lies at 117, 114 and is 34 wide, so its centre is 134, 131, where the white
  // plus crosses.
  ministry_create_app: () =>
    draw(
      222,
      227,
      disc(111, 116, 104, '#E6EEFD') +
        box(112, 132, '#fff', {
          x: 55,
          y: 48,
          round: 12,
          more: `stroke="${BLUE}" stroke-width="4"`,
        }) +
        [0, 1, 2, 3]
          .map((cell) =>
            box(34, 34, cell === 3 ? '#FABF5A' : '#BFD3FB', {
              x: 71 + (cell % 2) * 46,
              y: 68 + Math.floor(cell / 2) * 46,
              round: 8,
            }),
          )
          .join('') +
        line('M126 131h16M134 123v16', '#fff', 4) +
        shape('M178 40l5 12 12 5-12 5-5 12-5-12-12-5 12-5z', '#FABF5A'),
    ),
  // The scales' pans hang from x 545 and 635, the two ends of the beam; move them together.
  lawyer_introduction: () =>
    draw(
      702,
      224,
      gradient('#2B5FCB', '#5E93FF') +
        box(702, 224, 'url(#g)') +
        disc(610, 60, 150, 'rgba(255,255,255,0.08)') +
        line('M590 60v110M545 76h90M560 170h60', 'rgba(255,255,255,0.5)', 8) +
        shape(
          'M520 128l25-50 25 50a25 18 0 0 1-50 0zM610 128l25-50 25 50a25 18 0 0 1-50 0z',
          'rgba(255,255,255,0.35)',
        ),
    ),
};
