/*
 * Draws the curved ground of a lead's head and the round, tilted stamps for contract states. The
 * stamp factory returns a drawing function and is shared with the contract pictures.
 */
import { BLUE, box, disc, draw, shape, words, type Drawing } from './svg';

/** Pictures of the lead detail: the ground of its head, and the stamps of contracts. */

export const stamp = (text: string, colour: string) => () =>
  draw(
    96,
    96,
    disc(48, 48, 42, '#fff', `fill-opacity=".9" stroke="${colour}" stroke-width="3"`) +
      `<g transform="rotate(-18 48 48)">${words(text, 48, 56, 22, { fill: colour })}</g>`,
  );

export const leadPictures: Record<string, () => Drawing> = {
  // The curve's control point lies 40 below its ends at y 24, so it dips by half of that, to 44,
  // and stays within the height of 48.
  clue_detail_header_bg: () =>
    draw(375, 48, box(375, 20, BLUE) + shape('M0 20h375v4q-188 40-375 0z', BLUE)),
  contract_state_sign: stamp('已签约', '#F76E3C'),
  contract_state_server: stamp('服务中', '#36C17B'),
  contract_state_cancle: stamp('已取消', '#999999'),
  contract_state_pause: stamp('已暂停', '#FABF5A'),
  contract_state_finish: stamp('已完成', BLUE),
};
