import { addLabel, queryLabels, type LabelType } from '../../../shared/labels/api';
import { sortBy } from '../../../services/request/page';
import { useLoad } from '../../../kit/loading/useLoad';
import { MessageTips } from '../../../services/feedback/MessageTips';
import { tellFailure } from '../../../services/feedback/tellFailure';

const LENGTH = 6;

const oldestFirst = { pageSize: 1000, sortInfos: sortBy('addTime', 'asc') };

/** The texts of the company's own labels of a kind, and a dialog that adds one. */
export function useLabels(type: LabelType, name: string) {
  const library = useLoad(queryLabels, [type, oldestFirst], { quiet: true });
  const labels = (library.value ?? []).map(({ content }) => content);
  const title = `请输入自定义${name}`;

  function add(label: string) {
    if (!label) MessageTips.showTips(title);
    else if (labels.includes(label)) MessageTips.showTips(`${label}已经存在！`);
    else {
      addLabel(type, label).then(library.load, tellFailure);
    }
  }

  const askForLabel = () =>
    MessageTips.showHUDInputTips({
      title,
      desc: `最多${LENGTH}个字哦~`,
      maxLength: LENGTH,
      onSubmitText: add,
    });
  return { library, labels, askForLabel };
}
