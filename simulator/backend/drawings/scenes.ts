/*
 * Draws the larger pictures: empty and failed lists, guide and launch pages, rooms, papers, codes,
 * posters and backgrounds. Many take their name as input: parts of it choose size, page or text,
 * and numberOf turns it into a number with which pick chooses colours, so the same name gives the
 * same picture. Strings are joined from back to front, since SVG paints later elements over
 * earlier ones. A gradient is defined under the id "g" and used as url(#g), so a picture can hold
 * one such gradient.
 */
import { pick } from '../sample';
import { BLUE, box, disc, draw, gradient, line, numberOf, shape, words, type Drawing } from './svg';

/** An open box under a few leaves: for lists without rows and pages that are not there. */
export const emptyBox = (): Drawing =>
  draw(
    320,
    292,
    `<ellipse cx="160" cy="252" rx="120" ry="18" fill="#EDF2FA"/>` +
      shape('M84 132l76-30 76 30-76 32z', '#C9DAF7') +
      shape('M84 132v86l76 32v-86z', '#DFE9FB') +
      shape('M236 132v86l-76 32v-86z', '#CBDBF8') +
      shape('M84 132l-30 26 76 34 30-28z', '#EDF3FE') +
      shape('M236 132l30 26-76 34-30-28z', '#E3ECFD') +
      line(
        'M160 92c-4-20 4-34 22-42M120 78c-8-10-8-20-2-30M206 84c10-4 16-12 16-22',
        '#A9C3F2',
        4,
      ) +
      disc(186, 46, 7, '#FFC56B') +
      disc(120, 42, 5, '#8FD9B6') +
      disc(224, 56, 5, '#F6A99A'),
  );

/** A cloud that lost its line: for lists that could not be loaded. */
export const lostCloud = (): Drawing =>
  draw(
    320,
    292,
    `<ellipse cx="160" cy="252" rx="120" ry="18" fill="#EDF2FA"/>` +
      shape('M104 204a42 42 0 0 1-4-84 62 62 0 0 1 118-14 50 50 0 0 1 2 98z', '#DFE9FB') +
      shape('M104 204a42 42 0 0 1-4-84c-6 40 20 66 60 66h96a50 50 0 0 1-36 18z', '#CBDBF8') +
      line('M160 126v32', '#6F9BEA', 10) +
      disc(160, 178, 6, '#6F9BEA') +
      line('M132 220v18M188 220v18', '#A9C3F2', 4) +
      disc(262, 82, 7, '#FFC56B') +
      disc(66, 96, 5, '#8FD9B6') +
      disc(246, 58, 4, '#F6A99A'),
  );

/**
 * Frame and sun are the same in both cases; isBroken swaps the filled hills for a torn outline.
 */
export const pictureFrame = (isBroken = false): Drawing =>
  draw(
    300,
    300,
    box(300, 300, '#F1F3F6') +
      line('M100 110h100v80H100z', '#C6CCD6', 6) +
      (isBroken
        ? line('M100 178l30-28 18 14-10 26M164 190l6-24 30 20', '#C6CCD6', 6)
        : shape('M106 184l32-34 22 20 14-12 20 26z', '#C6CCD6')) +
      disc(174, 134, 9, '#C6CCD6'),
  );

/**
 * The shapes are centred on x 375, so it suits pictures 750 wide. Callers move it down by a share
 * of their height; the roof is drawn after the walls and the heart last, to lie on top.
 */
const family = (y: number) =>
  `<g transform="translate(0 ${y})">` +
  disc(375, 250, 230, '#fff', 'opacity=".10"') +
  disc(375, 250, 165, '#fff', 'opacity=".12"') +
  shape('M255 250 375 140l120 110v130H255z', '#fff') +
  shape('M235 262 375 132l140 130-16 16L375 164 251 278z', '#FFD27A') +
  shape(
    'M375 350c-36-26-54-44-54-66a29 29 0 0 1 54-15 29 29 0 0 1 54 15c0 22-18 40-54 66z',
    '#F98B6E',
  ) +
  `</g>`;

/**
 * Title and text of the guide pages, in page order. guideColours runs in parallel, and guide tests
 * for page 2 as the last one, so another page means changing all three places and the row of dots.
 */
const guideTexts = [
  ['简历一手掌握', '录入、匹配、分享，几步完成'],
  ['客户合同不遗漏', '跟进有提醒，合同在线签'],
  ['门店经营一目了然', '保洁、培训、收支都在这里'],
];
const guideColours = [
  ['#5AA9FA', BLUE],
  ['#57CDA4', '#2A9D78'],
  ['#FFB36B', '#F0793F'],
];

/** A page of the guide. The last one holds the start button that the module lays its touch area over. */
export function guide(name: string): Drawing {
  // Pages are counted from 1 in the name and from 0 here: "guide_3_x" gives page 2, and a name
  // without a digit gives page 0.
  const page = Number(/guide_(\d)/.exec(name)?.[1] ?? 1) - 1;
  // Names ending in "_x" are for tall screens. Positions below are shares of this height, so both
  // sizes keep the same layout.
  const height = name.endsWith('_x') ? 1624 : 1334;
  const [title, text] = pick(guideTexts, page);
  const [from, to] = pick(guideColours, page);
  // Reference line for the lower controls: 1334 * 0.885 = 1180.59. The button reaches from 102
  // above it to 10 above it. A change to this share moves the button away from the touch area that
  // lies over it.
  const bottom = height * (1 - 0.115);
  return draw(
    750,
    height,
    gradient(from!, to!) +
      box(750, height, 'url(#g)') +
      family(height * 0.18) +
      words(title!, 375, height * 0.62, 60) +
      words(text!, 375, height * 0.62 + 70, 32, { weight: 400 }) +
      (page === 2
        ? box(340, 92, '#fff', { x: 205, y: bottom - 102, round: 46 }) +
          words('立即开启', 375, bottom - 43, 34, { fill: to! })
        : [0, 1, 2]
            .map((dot) =>
              disc(345 + dot * 30, bottom - 56, 7, '#fff', `opacity="${dot === page ? 1 : 0.45}"`),
            )
            .join('')),
  );
}

export const launchPage = (name: string): Drawing => {
  // The same two heights as in guide, chosen by the same ending.
  const height = name.endsWith('_x') ? 1624 : 1334;
  return draw(
    750,
    height,
    gradient('#5AA9FA', BLUE) +
      box(750, height, 'url(#g)') +
      family(height * 0.2) +
      words('家政管理', 375, height * 0.64, 64) +
      words('让每个家都安心', 375, height * 0.64 + 70, 32, { weight: 400 }),
  );
};

/** A present over a white card, whose lower half is left to the reward. */
export const rewardCard = (): Drawing =>
  draw(
    750,
    825,
    box(510, 500, '#fff', { x: 120, y: 200, round: 32 }) +
      box(510, 210, '#EAF3FF', { x: 120, y: 200, round: 32 }) +
      box(510, 40, '#EAF3FF', { x: 120, y: 380 }) +
      box(220, 150, '#FF8A65', { x: 265, y: 230, round: 12 }) +
      box(250, 52, '#FF7043', { x: 250, y: 190, round: 10 }) +
      box(40, 190, '#FFD54F', { x: 355, y: 190 }) +
      line(
        'M375 188c-60-10-84-50-58-70 28-20 54 26 58 70 4-44 30-90 58-70 26 20 2 60-58 70z',
        '#FFD54F',
        16,
      ) +
      disc(186, 270, 12, '#FFD54F') +
      disc(566, 250, 9, '#8FD9B6') +
      disc(586, 340, 14, '#A9C3F2') +
      disc(206, 356, 8, '#F6A99A'),
  );

/**
 * Wall, floor and sofa of a room, in the order in which room takes them apart.
 */
const rooms = [
  ['#F6EBDD', '#DDB98F', '#7FA8D9'],
  ['#E6EFEA', '#B99C7D', '#E3A37F'],
  ['#EDE9F4', '#C7A98B', '#79B79B'],
  ['#E5EEF6', '#C3A27F', '#D7899A'],
];

/** A tidy living room. */
export const room = (index: number): Drawing => {
  // The window moves by index % 3: its frame starts at x 40, 60 or 80, and the pane keeps 6 units
  // of frame around it by using the same shift.
  const [wall, floor, sofa] = pick(rooms, index);
  return draw(
    400,
    300,
    box(400, 300, wall!) +
      box(400, 90, floor!, { y: 210 }) +
      box(110, 90, '#fff', { x: 40 + (index % 3) * 20, y: 40, round: 4 }) +
      box(98, 78, '#CFE6F7', { x: 46 + (index % 3) * 20, y: 46 }) +
      box(210, 60, sofa!, { x: 150, y: 170, round: 18 }) +
      box(210, 60, sofa!, { x: 150, y: 130, round: 18, more: 'opacity=".75"' }) +
      box(50, 34, '#fff', { x: 172, y: 150, round: 8, more: 'opacity=".85"' }) +
      shape('M66 232l-6-44h36l-6 44z', '#fff') +
      line(
        'M78 188c-4-24-20-30-26-34M78 188c0-30 2-40 6-50M78 188c6-20 18-26 26-30',
        '#5DA878',
        7,
      ) +
      line('M340 210V96M318 96h44l-10-30h-24z', '#8C7B6B', 4),
    2,
  );
};

/**
 * Chosen by the number of the name, so a paper keeps its colour however often it is drawn.
 */
const documentColours = ['#DDEBFF', '#E4F6EC', '#FFF1DC'];

/** An identity card, a certificate or another paper, under its name. */
export const paper = (name: string): Drawing =>
  draw(
    428,
    270,
    box(428, 270, pick(documentColours, numberOf(name)), { round: 16 }) +
      words(name, 40, 62, 26, { anchor: 'start', fill: '#40557A' }) +
      [100, 132, 164, 196]
        .map((y, row) => box(150 + ((row * 37) % 60), 12, '#9FB4D6', { x: 40, y, round: 6 }))
        .join('') +
      box(110, 140, '#fff', { x: 280, y: 80, round: 8 }) +
      disc(335, 128, 26, '#B9C9E4') +
      shape('M292 220c2-38 18-54 43-54s41 16 43 54z', '#B9C9E4') +
      words('样例', 214, 250, 16, { fill: '#8CA0C4', weight: 400 }),
    2,
  );

/** Looks like a QR code, and stays the same for its name. */
export function code(name: string): Drawing {
  // Modules along one side. A margin of 2 on both sides makes the 33 of the drawing, and scale 12
  // makes that 396 pixels.
  const size = 29;
  // Top left corners of the three eyes, each 7 modules wide; "as const" keeps them as pairs for
  // the destructuring below.
  const eyes = [
    [0, 0],
    [size - 7, 0],
    [0, size - 7],
  ] as const;
  // Keeps dots off the eyes and off a gap of one module around them. For the eye at 0 the columns
  // 0 to 7 are taken and 8 is free; for the one at 22 column 21 is taken and 20 is free.
  const isFree = (x: number, y: number) =>
    eyes.every(([left, top]) => x < left - 1 || x > left + 7 || y < top - 1 || y > top + 7);
  // The name is the sole source of the pattern; nothing random enters, so a reload shows the same
  // code.
  let seed = numberOf(name);
  let dots = '';
  for (let y = 0; y < size; y += 1) {
    for (let x = 0; x < size; x += 1) {
      // The remainder keeps the seed below 2147483648. It moves on for modules under the eyes too,
      // so the pattern elsewhere does not depend on where the eyes are. Stepping it after the test
      // would change every code.
      seed = (seed * 1103515245 + 12345) % 2147483648;
      // The limit is half of the seed's range, so roughly half of the free modules turn dark. The
      // 2 added is the margin.
      if (isFree(x, y) && seed > 1073741824) dots += `M${x + 2} ${y + 2}h1v1h-1z`;
    }
  }
  // Three squares on top of each other, dark, white and dark, of 7, 5 and 3 modules. Each starts
  // one module further in, which leaves a ring and a core.
  const eye = ([x, y]: readonly [number, number]) =>
    box(7, 7, '#222', { x: x + 2, y: y + 2 }) +
    box(5, 5, '#fff', { x: x + 3, y: y + 3 }) +
    box(3, 3, '#222', { x: x + 4, y: y + 4 });
  return draw(33, 33, box(33, 33, '#fff') + shape(dots, '#222') + eyes.map(eye).join(''), 12);
}

/**
 * Typed as pairs, so that poster can hand both colours to gradient without asserting that they
 * exist.
 */
const calm: [from: string, to: string][] = [
  ['#7DB7F7', '#4A7FE8'],
  ['#7BD3B2', '#3FA98A'],
  ['#FFC58A', '#F28F5B'],
  ['#B7A6EE', '#8069CF'],
  ['#F5A9B8', '#DE6F8C'],
];

/** A background for a poster: room for texts, and a white foot. */
export const poster = (name: string): Drawing => {
  const [from, to] = pick(calm, numberOf(name));
  // The prefix "poster-21-" selects the text that offers services; other names get the one that
  // looks for staff.
  const [title, text] = name.startsWith('poster-21-')
    ? ['安心到家', '保姆 · 月嫂 · 保洁 · 养老护理']
    : ['高薪诚聘', '安心工作 · 准时发薪 · 免费培训'];
  return draw(
    750,
    1200,
    gradient(from, to) +
      box(750, 1200, 'url(#g)') +
      disc(640, 140, 260, '#fff', 'opacity=".12"') +
      disc(90, 760, 180, '#fff', 'opacity=".1"') +
      words(title!, 375, 300, 110) +
      words(text!, 375, 390, 36) +
      shape('M60 950h630a24 24 0 0 1 24 24v180H36V974a24 24 0 0 1 24-24z', '#fff'),
  );
};

/** Backgrounds of buttons, cards and headers, on which the module writes itself. */
export const background = (name: string): Drawing => {
  // The tests run in this order and the first hit wins: "workspace_header_bg_2" is red although it
  // also starts with "workspace". Names that match neither test get a calm pair by their number.
  const [from, to] = /invite|red|header_bg_2/.test(name)
    ? ['#FF7A5C', '#EB243C']
    : name.startsWith('workspace') || name.startsWith('clue')
      ? ['#4D8BFA', BLUE]
      : pick(calm, numberOf(name));
  // "btn" anywhere in the name makes a button. Its rounding of 48 is half of the height 96, so the
  // ends are half circles.
  const [width, height] = /btn/.test(name) ? [480, 96] : [750, 400];
  return draw(
    width!,
    height!,
    gradient(from!, to!) +
      box(width!, height!, 'url(#g)', { round: /btn/.test(name) ? 48 : 0 }) +
      disc(width! * 0.9, height! * 0.1, height! * 0.5, '#fff', 'opacity=".08"'),
  );
};

/**
 * Any other picture: its name on a calm ground. A name like "710x176-春季招聘"
 * gives the size before the text.
 */
export const titled = (name: string): Drawing => {
  // The size in front is optional: "710x176-春季招聘" gives 710, 176 and the text, while a plain name
  // leaves w and h undefined and falls back to 600 by 400.
  const [, w, h, text = name] = /^(?:(\d+)x(\d+)-)?(.*)$/.exec(name)!;
  const width = Number(w ?? 600);
  const height = Number(h ?? 400);
  // Taken from the text without the size, so the same title has the same colours in every format.
  const [from, to] = pick(calm, numberOf(text));
  // Estimated width in units of the font size: signs above U+00FF, such as Chinese ones, count 1
  // and Latin ones 0.58. Spreading the string keeps surrogate pairs together as one sign.
  const length = [...text].reduce((sum, sign) => sum + (sign > '\u00ff' ? 1 : 0.58), 0);
  // The smaller limit wins, so the text fits both ways. For "710x176-春季招聘" the height allows 176 *
  // 0.26 = 45.76 and the width 710 * 0.8 / 4 = 142, so 45.76 is used. The lower bound of 1 avoids
  // dividing by zero when the text is empty.
  const size = Math.min(height * 0.26, (width * 0.8) / Math.max(length, 1));
  return draw(
    width,
    height,
    gradient(from!, to!) +
      box(width, height, 'url(#g)') +
      disc(width * 0.88, height * 0.12, height * 0.42, '#fff', 'opacity=".13"') +
      disc(width * 0.1, height * 0.95, height * 0.3, '#fff', 'opacity=".10"') +
      words(text, width / 2, height / 2 + size * 0.36, size),
  );
};
