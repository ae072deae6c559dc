/*
 * Holds the rules for a label typed by hand: the prompt that asks for it, the check that accepts
 * or refuses it, and the extra fields stored with it.
 */
import { myShop } from '../../services/login/session';
import { MessageTips } from '../../services/feedback/MessageTips';
import { graphemesOf } from '../../services/values/graphemes';
import { viewStyle } from '../../look/viewStyle';

/** Whose labels the label screens edit. */
export enum LabelOperationType {
  clueManager = 0,
  studentFollowUp = 1,
}

export const MOST_LABELS = 20;
const LONGEST = 6;

export const TOO_MANY = `最多添加${MOST_LABELS}个标签!`;
export const KNOWN = '标签已存在!';

/** Why a typed label can't be taken. */
export function refusalOf(
  text: string,
  known: readonly string[],
  count: number,
  longest = LONGEST,
) {
  // The first failing check wins, so with 20 labels a known text is answered with KNOWN, not
  // TOO_MANY. At 19 a new one still passes.
  if (!text) return '请输入标签!';
  if (graphemesOf(text).length > longest) return `标签最多${longest}个字`;
  if (known.includes(text)) return KNOWN;
  return count >= MOST_LABELS ? TOO_MANY : undefined;
}

/**
 * Without isLimited the input takes longer texts, so onSubmitText has to check the length itself.
 */
export const askForLabel = (
  onSubmitText: (text: string) => void,
  isLimited = false,
  text?: string,
): void =>
  MessageTips.showHUDInputTips({
    text,
    title: '请输入自定义标签',
    desc: `最多${LONGEST}个字哦~`,
    ...(isLimited && { maxLength: LONGEST }),
    onSubmitText,
  });

/** What the library keeps of a new label besides its text. */
export const fieldsFor = (operation: number) =>
  operation === LabelOperationType.studentFollowUp
    ? { color: viewStyle.font.color.main, shopId: myShop().id }
    : undefined;
