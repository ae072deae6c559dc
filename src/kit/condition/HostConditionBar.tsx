/*
 * Wraps the host's own tab bar: conditions go to it with the `init` command, and choices come back
 * as host events. A choice becomes a new condition list for `onSelectChange`, unless its tab has a
 * `selectType`, which goes to `otherSelect`. The parent has to call `init` through the ref, and
 * hears through `onFailed` when the bar cannot start.
 */
import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { onHostEvent } from '../../services/host/hostEvents';
import { tellView, type HostView } from '../../services/nativeAPI/hostView';
import { viewStyle } from '../../look/viewStyle';
import { useLatest } from '../useLatest';
import { hostGroups, withHostChoice, type ConditionItem } from './conditions';
import type { SearchBarSelectProps } from './SearchBarSelect';

export interface HostConditionBarHandle {
  init(conditions: ConditionItem[]): void;
}

interface HostConditionBarProps extends SearchBarSelectProps {
  ref: Ref<HostConditionBarHandle>;
  HostBar: HostView<'CustomPopTabView'>;
  /** The host's bar cannot start. */
  onFailed: () => void;
}

/** The condition bar as the Android host draws it. */
export function HostConditionBar({ ref, HostBar, onFailed, ...props }: HostConditionBarProps) {
  const bar = useRef<React.ComponentRef<typeof HostBar>>(null);
  const newest = useLatest(() => props);
  const fail = useLatest(onFailed);

  useImperativeHandle(ref, () => ({
    init(conditions) {
      try {
        // The bar is 50 high, so an amendment of 6 gives 56.
        const top = 50 + (newest().bodyAmendTop ?? 0);
        // A false answer and a thrown error count alike as a failed start.
        if (!tellView(bar.current, 'init', top, hostGroups(conditions))) fail();
      } catch {
        fail();
      }
    },
  }));

  useEffect(() => {
    // Every bar that is drawn hears it.
    const endChosen = onHostEvent('onPopTabSet', (choice) => {
      // Read when the event comes, since the subscription outlives the props it was made with.
      const { searchConditionItemData: conditions, otherSelect, onSelectChange } = newest();
      // A missing index becomes -1, which finds no condition and so no `selectType`.
      const selectType = conditions[choice.groupIndex ?? -1]?.selectType;
      if (selectType) {
        // The owner may call this later to put a title on the tab. The index is surely there,
        // because a condition was found by it.
        otherSelect?.(selectType, (title) =>
          tellView(bar.current, 'settingTabName', choice.groupIndex!, title),
        );
        return;
      }
      // The owner is told even when the text matches no option; the earlier choice then stays.
      onSelectChange?.(withHostChoice(conditions, choice));
    });
    const endFailed = onHostEvent('onPopTabSetInitError', () => fail());
    // Both subscriptions have to end, or an unmounted bar would go on answering events.
    return () => {
      endChosen();
      endFailed();
    };
  }, [newest, fail]);

  const { width } = useWindowDimensions();
  const { leftCustomBarView, rightCustomBarView, reductionWidth = 0, bodyView } = props;
  return (
    <View style={styles.fill}>
      <View style={styles.row}>
        {leftCustomBarView}
        <HostBar
          ref={bar}
          onceLocation={false}
          style={[styles.bar, { width: width - reductionWidth }]}
        />
        {rightCustomBarView}
      </View>
      <View style={styles.line} />
      {bodyView}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: viewStyle.background.white },
  bar: { height: 50, backgroundColor: viewStyle.background.white },
  line: { height: 1, backgroundColor: viewStyle.background.F5F5F5 },
});
