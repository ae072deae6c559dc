import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';

/** What has become of a lead. */
export enum ClueState {
  waiting = 1,
  following = 3,
  /** Shown, but never offered for choice. */
  interviewed = 4,
  signed = 5,
  lapsed = 9,
}

interface StateLook {
  text: string;
  color: string;
}

const { orange, green, c999 } = viewStyle.font.color;
const { settled, paused } = viewStyle.colours;

const looks: [ClueState, StateLook][] = [
  [ClueState.waiting, { text: '待跟进', color: orange }],
  [ClueState.following, { text: '跟进中', color: green }],
  [ClueState.interviewed, { text: '已面试', color: settled }],
  [ClueState.signed, { text: '已签约', color: paused }],
  [ClueState.lapsed, { text: '已失效', color: c999 }],
];

/** A state that is not known reads like a new lead, in grey. */
export const getClueStateColorAndText = (state?: number | string | null): StateLook =>
  looks.find(([known]) => isSame(known, state))?.[1] ?? { text: '待跟进', color: c999 };

/** The states that may be chosen. Their values are texts. */
export const clueStateOptions = [
  ClueState.waiting,
  ClueState.following,
  ClueState.signed,
  ClueState.lapsed,
].map((state) => ({ value: String(state), text: getClueStateColorAndText(state).text }));
