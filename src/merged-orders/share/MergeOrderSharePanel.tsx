import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useLatest } from '../../kit/useLatest';
import { useLoad } from '../../kit/loading/useLoad';
import { useRetryAtOpening } from '../../kit/loading/useRetryAtOpening';
import { umeng } from '../../services/nativeAPI/umeng';
import { queryOrderCode } from '../api';
import type { MergedOrder } from '../records';
import { OrderShareSheet } from './OrderShareSheet';

interface MergeOrderSharePanelProps {
  /** The order to share: a new copy for each wish to share it. */
  shareInfo?: MergedOrder;
  /** Where the user is, for the statistics. */
  city?: string;
}

const MARK = '&fromShare=1';

/** Shares an order of a list. It opens once the code for the poster is there. */
export function MergeOrderSharePanel({ shareInfo, city }: MergeOrderSharePanelProps) {
  const [left, setLeft] = useState<MergedOrder>();
  const isFocused = useIsFocused();
  const code = useLoad(queryOrderCode, shareInfo?.id && [`id=${shareInfo.id}${MARK}`], {
    loading: '生成分享链接...',
    once: true,
  });
  useRetryAtOpening(shareInfo, code);
  // Who was told of a failure waits no more: at a later return the code may come.
  const hasFailed = code.state === 'failed';
  const giveUp = useLatest(() => setLeft(shareInfo));
  useEffect(() => {
    if (hasFailed) giveUp();
  }, [hasFailed, giveUp]);
  return (
    <OrderShareSheet
      visible={isFocused && !!code.value && left !== shareInfo}
      order={shareInfo}
      code={code}
      mark={MARK}
      onClose={() => setLeft(shareInfo)}
      onPress={() => umeng.onEventWithMap('shareHedanClick', { city })}
    />
  );
}
