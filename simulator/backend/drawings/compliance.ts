import { BLUE, box, disc, draw, line, shape, type Drawing } from './svg';

/** Pictures of the company's reports to the ministry. */
export const compliancePictures: Record<string, () => Drawing> = {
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
};
