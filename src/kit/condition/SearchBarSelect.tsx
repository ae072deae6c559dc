import { useEffect, useRef, useState, type ReactNode } from 'react';
import { hostView } from '../../services/nativeAPI/hostView';
import { useLatest } from '../useLatest';
import type { ConditionItem } from './conditions';
import type { ConditionTabsLook } from './ConditionTabs';
import { DrawnConditionBar } from './DrawnConditionBar';
import { HostConditionBar, type HostConditionBarHandle } from './HostConditionBar';

export { SearchBarSelectType } from './conditions';

export interface SearchBarSelectProps extends ConditionTabsLook {
  searchConditionItemData: ConditionItem[];
  onSelectChange?: (conditions: ConditionItem[]) => void;
  /** Opens what belongs to a tab with a `selectType`; `done` ends it, with a title for the tab. */
  otherSelect?: (selectType: string, done: (title?: string) => void) => void;
  /** False keeps the host's own bar from being used. */
  usedAndroidNative?: boolean;
  /** Gets the start of the host's bar, to run it once the options are loaded. */
  manualInit?: (init: (conditions?: ConditionItem[]) => void) => void;
  /** The owner's list under the bar. */
  bodyView?: ReactNode;
  /** Moves the panel down. */
  bodyAmendTop?: number;
  leftCustomBarView?: ReactNode;
  /** What the host's bar leaves free of the screen's width. */
  reductionWidth?: number;
}

/** Drop-down filters over a list, drawn by the Android host where it can, else by the module. */
export function SearchBarSelect({ usedAndroidNative = true, ...props }: SearchBarSelectProps) {
  const [HostBar] = useState(() => (usedAndroidNative ? hostView('CustomPopTabView') : undefined));
  const [hasFailed, setFailed] = useState(false);
  const hostBar = useRef<HostConditionBarHandle>(null);
  const newest = useLatest(() => props);

  useEffect(() => {
    const init = (conditions = newest().searchConditionItemData) =>
      hostBar.current?.init(conditions);
    const { manualInit } = newest();
    if (manualInit) manualInit(init);
    else init();
  }, [newest]);

  if (!HostBar || hasFailed) return <DrawnConditionBar {...props} />;
  return (
    <HostConditionBar {...props} ref={hostBar} HostBar={HostBar} onFailed={() => setFailed(true)} />
  );
}
