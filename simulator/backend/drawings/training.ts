/*
 * Draws course covers by name and a fixed set of training pictures by key. A cover takes its
 * colours from the first number in its name. The pages come from step and longPage, which take
 * their texts first and return the function that draws; longPage works out from its height how
 * many lines fill a card. Positions are in the picture's own units, with later strings on top.
 */
import { pick } from '../sample';
import { box, disc, draw, gradient, shape, words, type Drawing } from './svg';

/**
 * Typed as pairs because courseCover spreads one straight into the two colour arguments of
 * gradient.
 */
const grounds: [string, string][] = [
  ['#5AA9FA', '#3271F6'],
  ['#57CDA4', '#2A9D78'],
  ['#FFB36B', '#F0793F'],
  ['#B79CF2', '#7A57D1'],
  ['#F59AAE', '#DE5674'],
];

/** A teacher before a board: the cover of a course. */
export function courseCover(name: string): Drawing {
  // The first run of digits counts: "cover12-3" gives 12, and a name without digits gives 0. The
  // same number colours the ground and the play button.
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

/** One step of applying for a certificate. */
const step = (number: number, title: string, text: string) => () =>
  draw(
    750,
    1200,
    gradient('#E9F1FE', '#FFFFFF') +
      box(750, 1200, 'url(#g)') +
      box(650, 1060, '#fff', { x: 50, y: 70, round: 24 }) +
      disc(375, 200, 56, '#3271F6') +
      words(String(number), 375, 220, 56) +
      words(title, 375, 340, 44, { fill: '#333' }) +
      words(text, 375, 410, 28, { fill: '#666', weight: 400 }) +
      box(530, 560, '#F1F5FD', { x: 110, y: 480, round: 16 }) +
      box(330, 210, '#FFFDF6', { x: 210, y: 640, round: 8, more: 'stroke="#C79A3B"' }) +
      words('职业技能证书', 375, 760, 36, { fill: '#C79A3B' }),
  );

/** A long page: one card below the other, each with its title. */
const longPage = (height: number, titles: string[]) => () => {
  // Room for one card with the gap of 60 below it. A height of 2283 with three titles gives (2283
  // - 60) / 3 = 741, so the white boxes are 681 high and start at 60, 801 and 1542.
  const card = (height - 60) / titles.length;
  return draw(
    780,
    height,
    box(780, height, '#E9F1FE') +
      titles
        .map((title, place) => {
          // Of the card's room, 220 is kept for title and edges and the rest takes a grey line
          // every 70: floor((741 - 220) / 70) = 7 lines. Their widths vary through the remainder,
          // 600, 503, 406 and so on, to look like written text.
          const top = 60 + place * card;
          return (
            box(700, card - 60, '#fff', { x: 40, y: top, round: 24 }) +
            words(title, 390, top + 90, 40, { fill: '#333' }) +
            Array.from({ length: Math.floor((card - 220) / 70) }, (_, row) =>
              box(600 - ((row * 97) % 220), 20, '#DCE6F7', {
                x: 90,
                y: top + 150 + row * 70,
                round: 10,
              }),
            ).join('')
          );
        })
        .join(''),
  );
};

/**
 * The outlines given for left and right mirror each other within the 48 by 24 field.
 */
const leaf = (points: string) => () => draw(48, 24, shape(points, '#F7B27A'));

/**
 * The values are functions, so the pictures are drawn on request. The heights given to longPage
 * are totals, and more titles make the cards shorter.
 */
export const trainingPictures: Record<string, () => Drawing> = {
  studentCredentialDes_1: longPage(2283, ['什么是学员课程证书', '证书有什么用', '如何获得证书']),
  studentCredentialDes_2: longPage(3843, [
    '证书样式',
    '如何查询证书',
    '证书丢失怎么办',
    '常见问题',
  ]),
  CourseCertificatea: step(1, '学完课程', '学习进度达到要求后即可报考'),
  CourseCertificateb: step(2, '提交报考资料', '由门店为学员在线上报'),
  CourseCertificatec: step(3, '考试并领取证书', '考试通过后证书邮寄到家'),
  record_class_recommand_left: leaf('M0 12 36 4l12 8-12 8z'),
  record_class_recommand_right: leaf('M48 12 12 4 0 12l12 8z'),
  record_class_recommand_discount: () =>
    draw(40, 32, box(40, 32, '#F76E3C', { round: 6 }) + words('惠', 20, 24, 22)),
};
