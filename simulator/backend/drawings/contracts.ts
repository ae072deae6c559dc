/*
 * Draws the pictures around contracts: seals, state stamps, an empty state and a long page that
 * explains electronic signing. Seals and stamps come from functions that take text and colour and
 * return the drawing function, so the table holds functions throughout and nothing is drawn until
 * one is called.
 */
import { stamp } from './leads';
import { BLUE, box, disc, draw, line, shape, words, type Drawing } from './svg';

/** Pictures of contracts: stamps of their signing, seals, and what an electronic contract is. */

const RED = '#E0413A';

/**
 * The company's name runs along the upper half of a circle of radius 68, from x 32 to 168.
 * Starting at 50% with a middle anchor keeps names of different length centred on it.
 */
const seal = (colour: string, text: string) => () =>
  draw(
    200,
    200,
    disc(100, 100, 92, 'none', `stroke="${colour}" stroke-width="6"`) +
      shape('M100 62l10 30h32l-26 19 10 31-26-19-26 19 10-31-26-19h32z', colour) +
      `<path id="a" d="M32 108a68 68 0 0 1 136 0" fill="none"/><text font-size="19" font-weight="600" fill="${colour}" font-family="Noto Sans CJK SC, sans-serif"><textPath href="#a" startOffset="50%" text-anchor="middle">${text}</textPath></text>` +
      words('合同专用章', 100, 170, 18, { fill: colour }),
  );

const steps = ['选择合同模板', '填写合同内容', '三方手机签署', '合同存证归档'];

export const contractPictures: Record<string, () => Drawing> = {
  'seal-1': seal(RED, '杭州安心到家家政服务'),
  'seal-2': seal(RED, '安心到家家政'),
  not_auth_com_default_icon: seal('#C6CCD6', '尚未生成'),
  contract_state_edit: stamp('编辑中', '#999999'),
  contract_state_sign_ok: stamp('已签约', '#36C17B'),
  contract_state_sign_ing: stamp('签约中', '#F76E3C'),
  contract_temp_recommend_icon: () =>
    draw(48, 28, box(48, 28, '#F74747', { round: 6 }) + words('推荐', 24, 21, 19)),
  // The blue disc comes after the sheet and its lines, so that it covers the lower right corner.
  contract_empty_icon: () =>
    draw(
      320,
      300,
      disc(160, 150, 130, '#EEF3FD') +
        box(130, 170, '#fff', {
          x: 95,
          y: 65,
          round: 10,
          more: 'stroke="#A9C3F2" stroke-width="4"',
        }) +
        line('M120 105h80M120 135h80M120 165h50', '#C8D8F7', 8) +
        disc(215, 215, 30, BLUE) +
        line('M215 201v28M201 215h28', '#fff', 6),
    ),
  // Cards are 220 high and start every 260, at 360, 620, 880 and 1140. The connecting lines at
  // 586, 846 and 1106 are written out by hand, so another step needs its own line and a taller
  // page.
  dianzihetong: () =>
    draw(
      750,
      1500,
      box(750, 1500, '#F4F7FD') +
        box(750, 300, BLUE) +
        words('什么是电子合同？', 375, 140, 50) +
        words('手机上签，与纸质合同同等有效', 375, 210, 28, { weight: 400 }) +
        steps
          .map(
            (step, index) =>
              box(650, 220, '#fff', { x: 50, y: 360 + index * 260, round: 24 }) +
              disc(150, 470 + index * 260, 46, '#E3ECFD') +
              words(String(index + 1), 150, 486 + index * 260, 44, { fill: BLUE }) +
              words(step, 240, 484 + index * 260, 36, { fill: '#333', anchor: 'start' }),
          )
          .join('') +
        line('M375 586v20M375 846v20M375 1106v20', '#A9C3F2', 6),
    ),
};
