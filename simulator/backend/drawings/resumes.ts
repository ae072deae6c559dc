/*
 * Draws card backgrounds, small line icons and an animated microphone, and offers them by picture
 * name as functions. The builders band, icon and listening take their sizes first and return the
 * function that draws, so one builder serves several names. Gradients are found through the id
 * "g", which is why a picture defines no more than one.
 */
import { BLUE, box, disc, draw, gradient, line, shape, type Drawing } from './svg';

/** Pictures of the résumé cards, of the business card and of the voice input. */

const ORANGE = '#F76E3C';

/** Fades out to both sides of a title, between two small marks. */
const band = (width: number) => () =>
  draw(
    width,
    28,
    `<defs><linearGradient id="g"><stop stop-color="${BLUE}" stop-opacity="0"/><stop offset=".5" stop-color="${BLUE}" stop-opacity=".16"/><stop offset="1" stop-color="${BLUE}" stop-opacity="0"/></linearGradient></defs>` +
      box(width, 14, 'url(#g)', { y: 12 }) +
      [18, width - 18].map((x) => shape(`M${x - 5} 14l5-5 5 5-5 5z`, BLUE)).join(''),
    3,
  );

/**
 * One run lasts 1.6 s. The second ring of sound begins at 0.8 s, half a run later, so a ring
 * leaves every 0.8 s.
 */
const pulse = (attribute: string, values: string, begin = 0) =>
  `<animate attributeName="${attribute}" values="${values}" dur="1.6s" begin="${begin}s" repeatCount="indefinite"/>`;

/** Rings that leave the middle one after the other. */
const sound = (side: number, from: number) =>
  [0, 0.8]
    .map(
      (begin) =>
        `<circle cx="${side / 2}" cy="${side / 2}" r="${from}" fill="${ORANGE}" opacity="0">` +
        pulse('r', `${from};${side / 2}`, begin) +
        pulse('opacity', '.35;0', begin) +
        '</circle>',
    )
    .join('');

/**
 * Drawn around the point 0,0, so that the translation to the middle and the scale are enough to
 * place it at any size.
 */
const microphone = (side: number, scale: number) =>
  `<g transform="translate(${side / 2} ${side / 2}) scale(${scale})">` +
  box(12, 22, '#fff', { x: -6, y: -19, round: 6 }) +
  line('M-11-5v2a11 11 0 0 0 22 0v-2M0 9v8', '#fff', 3) +
  '</g>';

/**
 * The rings start at the radius of the disc and are drawn before it, so they seem to come out from
 * under it. With side 240 and disk 56 they grow from 56 to 120, and the microphone is scaled by 56
 * / 32 = 1.75.
 */
const listening = (side: number, disk: number) => () =>
  draw(
    side,
    side,
    sound(side, disk) + disc(side / 2, side / 2, disk, ORANGE) + microphone(side, disk / 32),
  );

const icon = (path: string) => () => draw(20, 15, line(path, BLUE, 1.6), 4);

export const resumePictures: Record<string, () => Drawing> = {
  // The lower edge is a curve from y 270 with its control point at 400, so its deepest point is
  // (270 + 400) / 2 = 335, just inside the height of 337.
  aunt_card_bg: () =>
    draw(
      750,
      337,
      gradient('#5B9BFF', BLUE) +
        shape('M0 0h750v270q-375 130-750 0z', 'url(#g)') +
        disc(690, 20, 130, '#fff', 'opacity=".10"') +
        disc(70, 210, 90, '#fff', 'opacity=".08"'),
    ),
  aunt_card_intro: band(280),
  aunt_card_photo: band(150),
  auntShareCardBG: () =>
    draw(
      750,
      560,
      gradient('#5B9BFF', '#2A62DE') +
        box(750, 560, 'url(#g)') +
        disc(680, 90, 210, '#fff', 'opacity=".07"') +
        disc(700, 70, 130, '#fff', 'opacity=".07"') +
        disc(40, 540, 160, '#fff', 'opacity=".06"'),
    ),
  job: icon('M2.5 4.5h15v9h-15zM7 4.5v-3h6v3M2.5 8.5h15'),
  workingExperiences: icon('M3 1.5h14v12H3zM6.5 5h7M6.5 7.7h7M6.5 10.4h4'),
  qualifications: icon(
    'M10 1a4.3 4.3 0 1 1 0 8.6A4.3 4.3 0 0 1 10 1zM7.4 9l-1.6 5 4.2-1.8 4.2 1.8-1.6-5',
  ),
  voice: listening(240, 56),
  voice_2: listening(68, 26),
};
