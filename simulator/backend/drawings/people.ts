/*
 * Builds people as SVG text by joining the strings of wall, body, face and hair. SVG paints later
 * elements over earlier ones, so the order in each sum is the order of the layers. Wall, clothes,
 * hair and skin follow from the number alone, without chance, which keeps a portrait the same
 * between calls. portrait draws in 300 by 300 coordinates at scale 2, so its Drawing is 600 wide;
 * person in workbench.ts divides by that 600.
 */
import { pick } from '../sample';
import { box, disc, draw, line, shape, type Drawing } from './svg';

const walls = ['#E3EDFF', '#FFEFE2', '#E4F6EC', '#F3EAFB', '#FFF5D9', '#E2F3F7'];
const clothes = ['#5AA9FA', '#F49A7A', '#53BE93', '#9C86D9', '#EBB04B', '#5BB3C3', '#E58BA6'];
const hairs = ['#2B2422', '#3B2C26', '#4A3328', '#241F24'];
const skins = ['#FBD9BF', '#F7CFAF', '#F4C6A3'];

/**
 * Hair for behind the head: a filled outline right across it, whose middle the shoulders and the
 * face cover later.
 */
const longHair = 'M92 128c0-46 26-70 58-70s58 24 58 70v54c0 14-10 20-22 20h-72c-12 0-22-6-22-20z';
const bob = 'M92 126c0-44 26-68 58-68s58 24 58 68v32c0 10-6 16-14 16h-88c-8 0-14-6-14-16z';
const bun = 'M96 122c0-40 24-62 54-62s54 22 54 62v14H96zM128 52a22 20 0 1 0 44 0 22 20 0 1 0-44 0z';
const fringes = [
  'M102 124c0-32 20-48 48-48s48 16 48 48c-20-2-34-10-42-22-10 12-30 20-54 22z',
  'M102 126c0-34 20-50 48-50s48 16 48 50c-10-14-26-20-48-20s-38 6-48 20z',
];
const shortHair =
  'M98 124c-4-44 20-66 54-66s56 20 50 66l-8-2c0-18-6-28-14-32-22 6-44 4-60-2-8 8-12 18-12 34z';

/**
 * The neck comes first because the head covers its top: the neck starts at y 166 and the chin
 * reaches down to 180.
 */
const face = (skin: string) =>
  box(28, 36, skin, { x: 136, y: 166, round: 10 }) +
  shape('M106 118c0-26 18-38 44-38s44 12 44 38c0 38-20 62-44 62s-44-24-44-62z', skin) +
  disc(133, 130, 4, '#33292A') +
  disc(167, 130, 4, '#33292A') +
  disc(124, 145, 7, '#F08E7A', 'opacity=".28"') +
  disc(176, 145, 7, '#F08E7A', 'opacity=".28"') +
  line('M138 152c7 8 17 8 24 0', '#B0604F', 3.5);

const shoulders = (colour: string) =>
  shape('M54 300c0-62 34-96 96-96s96 34 96 96z', colour) +
  shape('M126 204l24 26 24-26-6-4h-36z', '#fff');

const apron = shape(
  'M106 300v-44c0-6 4-10 10-10h68c6 0 10 4 10 10v44zM116 248l-8-38 8-3 8 41zM184 248l8-38-8-3-8 41z',
  '#fff',
  'opacity=".9"',
);

/**
 * Back hair has to be first and the fringe after the face, or the hair would hide the eyes or
 * vanish. The factor 3 lets the clothes step through their list differently from hair and skin:
 * number 2 asks for clothes 6 but hair 2.
 */
function woman(index: number): string {
  const hair = pick(hairs, index);
  const skin = pick(skins, index);
  return (
    shape(pick([longHair, bun, bob], index), hair) +
    shoulders(pick(clothes, index * 3)) +
    face(skin) +
    shape(pick(fringes, index), hair) +
    apron
  );
}

const man = (index: number): string =>
  shoulders(pick(clothes, index * 5)) +
  face(pick(skins, index)) +
  shape(shortHair, pick(hairs, index));

/** A portrait that stays the same for its number. */
export const portrait = (sex: 'woman' | 'man', index: number): Drawing =>
  draw(
    300,
    300,
    box(300, 300, pick(walls, index)) + (sex === 'woman' ? woman(index) : man(index)),
    2,
  );

/** Picture of somebody without a photo. */
export const silhouette = (sex: 'woman' | 'man'): Drawing => {
  // One colour serves hair and shoulders, while the face stays white.
  const colour = sex === 'woman' ? '#F3A5B4' : '#8DB4F5';
  return draw(
    300,
    300,
    box(300, 300, sex === 'woman' ? '#FDEEF1' : '#EAF1FE') +
      (sex === 'woman' ? shape(longHair, colour) : '') +
      shape('M54 300c0-62 34-96 96-96s96 34 96 96z', colour) +
      shape('M104 122c0-30 18-46 46-46s46 16 46 46c0 38-20 64-46 64s-46-26-46-64z', '#fff') +
      shape(sex === 'woman' ? fringes[0]! : shortHair, colour),
  );
};
