/*
 * Draws the pictures for certificate exams: sample certificates, a sample portrait, the pieces of
 * a code card, and icons for payment and success. Small factories cover the pictures that differ
 * in colour or title, and the table maps names to functions that draw on demand.
 */
import { BLUE, box, disc, draw, line, shape, words, type Drawing } from './svg';

/** Pictures of the certificate exams: samples, and what the code cards are made of. */

const GOLD = '#C79A3B';

/**
 * The inner frame is 16 smaller than the sheet both ways and starts at 8, which leaves an even
 * margin of 8.
 */
const certificate = (colour: string, title: string) => () =>
  draw(
    260,
    160,
    box(260, 160, '#FFFDF6', { round: 6 }) +
      box(244, 144, 'none', { x: 8, y: 8, round: 4, more: `stroke="${colour}" stroke-width="4"` }) +
      words(title, 130, 48, 22, { fill: colour }) +
      box(44, 58, '#E3ECFD', { x: 28, y: 70 }) +
      disc(50, 90, 10, '#F5C9A8') +
      line('M92 82h136M92 102h136M92 122h70', '#E4DCC6', 6) +
      disc(206, 124, 16, 'none', 'stroke="#E0413A" stroke-width="3"'),
  );

/**
 * Used for both bottom pieces, so a change here alters the two alike.
 */
const panel = () => draw(390, 392, box(390, 392, '#fff', { round: 16 }));

const ground = (colour: string) => () =>
  draw(
    480,
    720,
    box(480, 720, colour) +
      disc(60, 90, 120, 'rgba(255,255,255,0.08)') +
      disc(440, 640, 160, 'rgba(255,255,255,0.08)'),
  );

export const examPictures: Record<string, () => Drawing> = {
  examine_certificate_sample: certificate(GOLD, '职业技能证书'),
  examine_certificate_sample_2: certificate('#3C8D73', '专项能力证书'),
  // Painted from back to front: shoulders, collar, face, hair, then eyes and mouth. The hair would
  // vanish behind the face if it came earlier. The eyes sit 20 to either side of the face's centre
  // at x 103.
  examine_certificate_photo_demo: () =>
    draw(
      206,
      313,
      box(206, 313, '#5AA2E8') +
        shape('M20 313c0-70 40-96 83-96s83 26 83 96z', '#2F3B52') +
        shape('M80 200h46v40l-23 22-23-22z', '#F1C3A0') +
        disc(103, 140, 56, '#F5CFB0') +
        shape('M45 142c-6-60 26-84 58-84s64 24 58 84c-8-30-22-44-58-44s-50 14-58 44z', '#2B2320') +
        disc(83, 142, 4, '#2B2320') +
        disc(123, 142, 4, '#2B2320') +
        line('M90 168q13 9 26 0', '#C0664F', 4),
    ),
  examine_qrcode_bg: ground(BLUE),
  examine_qrcode_bg_2: ground('#F0894B'),
  // The dividing line is 2 thick and centred on 142, so it still fits into the height of 144.
  examine_qrcode_top: () =>
    draw(390, 144, box(390, 144, '#fff', { round: 16 }) + line('M24 142h342', '#E0E0E0', 2)),
  examine_qrcode_bottom: panel,
  examine_qrcode_bottom_2: panel,
  examine_qrcode_hint_text: () =>
    draw(379, 32, words('诚信考试 · 独立作答 · 成绩即时可查', 189, 24, 20, { weight: 400 })),
  examine_order_success_hint: () =>
    draw(
      120,
      106,
      disc(60, 53, 46, '#E3F7EE') +
        disc(60, 53, 34, '#36C17B') +
        line('M44 54l12 12 22-24', '#fff', 7),
    ),
  // The fixed icons hold their own drawings under this key and the next, so a change here leaves
  // those as they are.
  pay_mode_wechat: () =>
    draw(48, 48, disc(24, 24, 22, '#2ECC71') + line('M14 25l7 7 14-15', '#fff', 5)),
  pay_mode_balance: () => draw(48, 48, disc(24, 24, 22, '#F5A623') + words('¥', 24, 34, 28)),
};
