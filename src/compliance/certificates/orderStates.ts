import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';

const { red, orange, green, main } = viewStyle.font.color;

export const ORDER_STATE_WAIT_PAY = 0;
export const ORDER_STATE_SUBMIT = 1;
export const ORDER_STATE_WAIT_POST = 2;
export const ORDER_STATE_POST_OK = 3;
export const ORDER_STATE_DELETE = 5;

export const STATE_COLOR_CONFIG = [
  { state: ORDER_STATE_WAIT_PAY, text: '待支付', color: red },
  { state: ORDER_STATE_SUBMIT, text: '已提交', color: orange },
  { state: ORDER_STATE_WAIT_POST, text: '待邮寄', color: orange },
  { state: ORDER_STATE_POST_OK, text: '已邮寄', color: green },
  { state: ORDER_STATE_DELETE, text: '已删除', color: green },
];

type State = number | string | null | undefined;

export function stateConfig(state: State): { text: string; color: string } {
  const found = STATE_COLOR_CONFIG.find((each) => isSame(each.state, state));
  return { text: found?.text ?? '', color: found?.color ?? main };
}

/** Whether photos and the kind of the exam may still be changed. */
export const isEnableOperation = (state: State): boolean =>
  isSame(state, ORDER_STATE_WAIT_PAY) || isSame(state, ORDER_STATE_SUBMIT);
