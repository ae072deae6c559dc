import { useState } from 'react';
import { useLoad } from '../../kit/loading/useLoad';
import { MessageTips } from '../../services/feedback/MessageTips';
import { addOrderSource, queryOrderSources } from './api';
import { OrderSourceSheet } from './OrderSourceSheet';

const LONGEST = 10;

const emptyTexts = {
  loading: '加载中...',
  failed: '订单来源加载失败，请稍后重试',
  ready: '暂无订单来源',
};

/** The shop's order sources in a sheet, to which new ones can be added. */
export function useOrderSources(source: string, onChoose: (source: string) => void) {
  const sources = useLoad(queryOrderSources, [], { quiet: true });
  const [isOpen, setOpen] = useState(false);

  function ask() {
    MessageTips.showHUDInputTips({
      title: '请输入自定义来源',
      desc: `最多${LONGEST}个字哦~`,
      maxLength: LONGEST,
      checkValue: true,
      onSubmitText(text) {
        onChoose(text);
        // The order keeps the text, whether the list takes it or not.
        addOrderSource(text).then(sources.load, () => {});
      },
    });
  }

  const sheet = (
    <OrderSourceSheet
      visiable={isOpen}
      sourceList={sources.value?.dataList ?? []}
      emptyText={emptyTexts[sources.state]}
      selectSource={source}
      onSelectSource={({ content }) => {
        setOpen(false);
        onChoose(content ?? '');
      }}
      onAddSource={() => {
        setOpen(false);
        ask();
      }}
      onClose={() => setOpen(false)}
    />
  );
  function open() {
    if (sources.state === 'failed') sources.load();
    setOpen(true);
  }
  return { open, sheet };
}
