import { askForKind } from '../../shared/books/askForKind';
import { addLabel, queryLabels, type LabelType } from '../../shared/labels/api';
import { useLoad } from '../../kit/loading/useLoad';
import { tellFailure } from '../../services/feedback/tellFailure';

/** Ends a line of kinds. */
export const ADD = '+添加';
/** Stand in place of kinds that could not be loaded, or are still awaited. */
export const AGAIN = '刷新';
export const AWAITED = '加载中...';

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
      askForKind((kind) => {
        setValue([...new Set([...kinds, kind])]);
        choose(kind);
        addLabel(type, kind).catch(tellFailure);
      }, '添加数据不能为空！'),
  };
}
