import { useCallback, useEffect, useState } from 'react';
import { addLabel, queryLabels, type LabelType } from '../../../app/labelLibrary';
import { cutText } from '../../../kit/form/items/inputText';
import { sortBy } from '../../../kit/list/pageQuery';
import { MessageTips } from '../../../services/MessageTips';

const LENGTH = 6;

const ignore = () => {};

/** The texts of the company's own labels of a kind, oldest first, and a dialog that adds one. */
export function useLabels(type: LabelType, name: string) {
  const [labels, setLabels] = useState<string[]>([]);
  const ask = `请输入自定义${name}`;

  const load = useCallback(
    () =>
      queryLabels(type, { pageSize: 1000, sortInfos: sortBy('addTime', 'asc') }).then((found) =>
        setLabels(found.map(({ content }) => content)),
      ),
    [type],
  );
  useEffect(() => {
    load().catch(ignore);
  }, [load]);

  async function add(text: string) {
    const label = cutText(text, LENGTH);
    if (!text.trim()) return MessageTips.showTips(ask);
    if (labels.includes(label)) return MessageTips.showTips(`${text}已经存在！`);
    await addLabel(type, label);
    await load();
  }

  const askForLabel = () =>
    MessageTips.showHUDInputTips({
      title: ask,
      desc: `最多${LENGTH}个字哦~`,
      onSubmitText: (text) => add(text).catch(ignore),
    });
  return { labels, askForLabel };
}
