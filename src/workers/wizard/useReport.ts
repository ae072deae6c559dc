import { useEffect, useRef, useState } from 'react';
import { useLatest } from '../../kit/useLatest';
import { umeng } from '../../services/nativeAPI/umeng';
import type { ParamsOf } from '../../services/navigation/routeGroup';
import type { AuntRecord } from '../../shared/worker/records';

export type Report = ReturnType<typeof useReport>;

/** What the opener and the statistics learn of the wizard. */
export function useReport({ callBack, source = '' }: NonNullable<ParamsOf<'AuntEdit'>>) {
  const [openedAt] = useState(Date.now);
  const isTold = useRef(false);

  /** Whole seconds since the wizard was opened. */
  const duration = () => Math.floor((Date.now() - openedAt) / 1000);

  /** The opener hears once how the wizard ended, whichever way that was. */
  function tellOpener(...saved: [] | [AuntRecord]) {
    if (isTold.current) return;
    isTold.current = true;
    callBack?.(...saved);
  }

  const end = useLatest(() => {
    umeng.onEventWithMap('AddHousekeeperBaseInfoView', { duration: duration(), type: source });
    tellOpener();
  });
  useEffect(() => end, [end]);

  return { duration, tellOpener };
}
