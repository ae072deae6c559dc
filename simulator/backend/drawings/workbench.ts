/*
 * Draws the workbench header, banners, launch advertisements and the pictures of the invitation
 * activity. The two advertisement functions read title and text from a name with hyphens; the
 * title then decides the colours and the portrait, so the same title looks the same each time.
 * Fixed pictures stand in a map of functions and share the builders present and pill. Gradient and
 * clip path use the fixed ids "g" and "p", so a drawing can hold one of each.
 */
import { pick } from '../sample';
import { portrait } from './people';
import { BLUE, box, disc, draw, gradient, line, numberOf, shape, words, type Drawing } from './svg';

/** Pictures of the workbench: its header, its advertisements and the invitation activity. */

const grounds = [
  ['#4D8BFA', '#6FB4FF'],
  ['#F4835B', '#FFB27A'],
  ['#2FAE86', '#6CD3A8'],
  ['#7A68D8', '#A895F2'],
] as const;

/**
 * A banner and a launch advertisement with the same title get the same pair of colours.
 */
export const groundOf = (title: string) => pick(grounds, numberOf(title));

/** Somebody of the staff without the wall behind, drawn into another picture. */
export const person = (title: string, x: number, y: number, size: number) => {
  // The remainder limits the portraits to numbers 0 to 59. Their content is 600 wide, because
  // portrait draws 300 at scale 2, so dividing size by 600 makes it fit: a size of 200 scales by a
  // third. A change to that scale has to be repeated here.
  const { content } = portrait('woman', numberOf(title) % 60);
  return (
    `<clipPath id="p"><circle cx="${x + size / 2}" cy="${y + size / 2}" r="${size / 2}"/></clipPath>` +
    `<g clip-path="url(#p)"><g transform="translate(${x} ${y}) scale(${size / 600})">${content}</g></g>`
  );
};

/** "banner-title-text" */
export function banner(name: string): Drawing {
  // The first part is the kind and is skipped. A hyphen ends a part, so title and text cannot
  // contain one: in "banner-a-b-c" the text is "b". Parts that are not given become empty strings.
  const [, title = '', text = ''] = name.split('-');
  const [from, to] = groundOf(title);
  return draw(
    1065,
    264,
    gradient(from, to) +
      box(1065, 264, 'url(#g)') +
      disc(900, 132, 210, '#fff', 'opacity=".10"') +
      disc(900, 132, 150, '#fff', 'opacity=".14"') +
      disc(60, 270, 90, '#fff', 'opacity=".08"') +
      words(title, 60, 124, 62, { anchor: 'start' }) +
      words(text, 60, 188, 34, { anchor: 'start', weight: 400 }) +
      person(title, 800, 32, 200),
  );
}

/** "launch-title-text" */
export function launchAdvertisement(name: string): Drawing {
  const [, title = '', text = ''] = name.split('-');
  // The gradient below runs from the second colour to the first, the other way round than in
  // banner, and the button's text takes the first.
  const [from, to] = groundOf(title);
  return draw(
    864,
    1044,
    gradient(to, from) +
      box(864, 1044, 'url(#g)', { round: 40 }) +
      disc(432, 400, 330, '#fff', 'opacity=".10"') +
      disc(432, 400, 250, '#fff', 'opacity=".14"') +
      person(title, 252, 220, 360) +
      words(title, 432, 750, 92) +
      words(text, 432, 826, 40, { weight: 400 }) +
      box(360, 96, '#fff', { x: 252, y: 884, round: 48 }) +
      words('立即查看', 432, 946, 40, { fill: from }),
  );
}

/**
 * The box takes 250 units across from x 0, but the bow rises more than 52 units above y 0, so the
 * given y must leave room for it. To centre a present, subtract half of 250 times the scale from
 * the middle: 432 - 125 * 0.95 is about 313, as in the activity's head.
 */
const present = (scale: number, x: number, y: number) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">` +
  box(220, 150, '#FF6B57', { x: 15, y: 52, round: 12 }) +
  box(250, 56, '#FF8A65', { y: 20, round: 10 }) +
  box(40, 182, '#FFD54F', { x: 105, y: 20 }) +
  line(
    'M125 18c-60-10-84-50-58-70 28-20 54 26 58 70 4-44 30-90 58-70 26 20 2 60-58 70z',
    '#FFD54F',
    16,
  ) +
  `</g>`;

/**
 * Rounding by half of the height gives half circles as ends at any size, 72 for a height of 144.
 */
const pill = (width: number, height: number) => () =>
  draw(
    width,
    height,
    gradient('#FFF0B8', '#FFC24A') + box(width, height, 'url(#g)', { round: height / 2 }),
  );

const steps = ['邀请同行', '注册认证', '双方得礼'];

export const workbenchPictures: Record<string, () => Drawing> = {
  // Written out because this gradient runs straight down, while the helper's goes to the corner.
  // The curve ends at y 150 with its control point at 250, so its middle just touches the lower
  // edge at 200.
  workspace_header_bg: () =>
    draw(
      750,
      200,
      `<defs><linearGradient id="g" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${BLUE}"/><stop offset="1" stop-color="#6BA2FB"/></linearGradient></defs>` +
        box(750, 200, '#F5F5F5') +
        shape('M0 0h750v150q-375 100-750 0z', 'url(#g)'),
    ),
  invite_active_head: () =>
    draw(
      864,
      453,
      box(864, 400, '#FFF3DC', { y: 130, round: 56 }) +
        box(864, 60, '#FFF3DC', { y: 393 }) +
        present(0.95, 313, 72) +
        disc(220, 210, 14, '#FFC24A') +
        disc(660, 190, 18, '#FF9D8A') +
        disc(720, 270, 10, '#8FD9B6') +
        disc(150, 280, 10, '#A9C3F2'),
    ),
  // The cards share the width of 828 equally, and the arrows between them stand at fixed places,
  // so a fourth step would need a new division and another arrow.
  invite_active_desc: () =>
    draw(
      828,
      232,
      box(828, 232, '#fff', { round: 28, more: 'opacity=".14"' }) +
        steps
          .map((step, index) => {
            // Middle of a third of the width: 828 / 3 = 276 and half of that is 138, which gives
            // 138, 414 and 690.
            const x = 138 + index * 276;
            return (
              disc(x, 84, 42, '#FFD88A') +
              words(String(index + 1), x, 102, 50, { fill: '#E02334' }) +
              words(step, x, 182, 40, { weight: 400 })
            );
          })
          .join('') +
        line('M256 70l16 14-16 14M532 70l16 14-16 14', '#FFD88A', 8),
    ),
  invite_active_page_bg: () =>
    draw(750, 1624, gradient('#F8616B', '#EB243C') + box(750, 1624, 'url(#g)')),
  // The red front has a curved upper edge that sinks from 540 to 605 in the middle. The light card
  // behind reaches down to 700, so no gap opens under the curve.
  invite_active_page_header: () =>
    draw(
      1020,
      1074,
      box(1020, 700, '#FFF3DC', { round: 48 }) +
        shape('M0 540q510 130 1020 0v534q0 0-48 0H48q-48 0-48-48z', '#E02334'),
    ),
  invite_active_btn_3: pill(900, 144),
  invite_active_red_envelope: () =>
    draw(60, 60, box(40, 52, '#EB243C', { x: 10, y: 4, round: 6 }) + disc(30, 24, 9, '#FFC24A')),
  invite_active_share_thumbnail: () => draw(200, 200, present(0.6, 20, 50)),
  invite_active_btn_1: pill(216, 84),
  invite_active_btn_2: pill(640, 144),
  invite_active_btn_2_l: pill(828, 144),
  // Drawn at three times 63 by 66 so that the small letters stay sharp. The present is centred: 14
  // + 125 * 0.14 = 31.5.
  invite_active_btn_float: () =>
    draw(
      63,
      66,
      disc(31.5, 30, 28, '#FFE3B0') +
        present(0.14, 14, 18) +
        box(56, 18, '#EB243C', { x: 3.5, y: 46, round: 9 }) +
        words('邀请有礼', 31.5, 59, 11),
      3,
    ),
};
