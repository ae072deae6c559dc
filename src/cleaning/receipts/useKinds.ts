import { addLabel, queryLabels, type LabelType } from '../../shared/labels/api';
import { useLoad } from '../../kit/useLoad';
import { MessageTips } from '../../services/MessageTips';
import { tellFailure } from '../../services/tellFailure';

/** Ends a line of kinds. */
export const ADD = '+添加';
/** Stand in place of kinds that could not be loaded, or are still awaited. */
export const AGAIN = '刷新';
export const AWAITED = '加载中...';
const LONGEST = 10;

/** What money can be for: a list of the shop's own, which grows as needed. */
export function useKinds(type: LabelType) {
  const { value, state, load, setValue } = useLoad(
    async () => (await queryLabels(type)).map(({ content }) => content),
    [type],
  );
  const kinds = value ?? [];
  const missing = state === 'failed' ? AGAIN : AWAITED;

  return {
    chips: value === undefined ? [missing] : kinds.length ? [...kinds, ADD] : [],
    load,
    /** Asks for a new kind, which is chosen at once. */
    add: (choose: (kind: string) => void) =>
      MessageTips.showHUDInputTips({
        title: '请输入自定义内容',
        desc: `最多${LONGEST}个字哦~`,
        maxLength: LONGEST,
        onSubmitText(text) {
          if (!text) return MessageTips.showTips('添加数据不能为空！');
          setValue([...new Set([...kinds, text])]);
          choose(text);
          addLabel(type, text).catch(tellFailure);
        },
      }),
  };
}
