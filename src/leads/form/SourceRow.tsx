/*
 * Lets the user pick one of the loaded sources or type another. What goes to `onChoose` is the
 * source's text in both cases, never its id. The extra option 添加 is no source itself but leads to
 * the input dialog.
 */
import { LabelType, queryLabels } from '../../shared/labels/api';
import { ChooseRow } from '../../kit/form/rows';
import { ADD_VALUE } from '../../kit/form/items/gridSheet';
import { SelectBoxGrid } from '../../kit/form/items/SelectBoxGrid';
import { useListSheet } from '../../kit/sheets/useListSheet';
import { useLoad } from '../../kit/loading/useLoad';
import { MessageTips } from '../../services/feedback/MessageTips';

interface SourceRowProps {
  source?: string | null;
  onChoose: (source: string) => void;
}

/** How the customer came to the company: one of the shop's sources, or a typed one. */
export function SourceRow({ source, onChoose }: SourceRowProps) {
  const sources = useLoad(queryLabels, [LabelType.clueSource, { pageSize: 100 }]);
  const sheet = useListSheet(sources);
  // The ids only tell the options of the grid apart. The current source is found by its text, so a
  // typed one that isn't in the list leaves nothing marked.
  const options = (sources.value ?? []).map(({ id, content }) => ({
    text: content,
    value: String(id),
  }));

  // The typed text goes straight to `onChoose`; it isn't added to the options here.
  const askForSource = () =>
    MessageTips.showHUDInputTips({
      title: '请输入自定义来源',
      desc: '最多6个字哦~',
      maxLength: 6,
      onSubmitText: onChoose,
    });

  return (
    <>
      <ChooseRow
        label="来源"
        required
        value={source}
        placeholder={sheet.isAwaited ? '加载中...' : '请选择来源'}
        onPress={sheet.open}
      />
      <SelectBoxGrid
        type="single"
        title="请选择来源"
        visible={sheet.isOpen}
        dataSource={[...options, { text: '添加', value: ADD_VALUE }]}
        value={options.filter(({ text }) => text === source)}
        onSelect={([chosen]) => {
          // The sheet closes before the input dialog is asked for, so the two don't lie on top of
          // each other. Without a chosen option nothing changes.
          sheet.close();
          if (chosen?.value === ADD_VALUE) askForSource();
          else if (chosen) onChoose(chosen.text);
        }}
        onCancel={sheet.close}
      />
    </>
  );
}
