import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { DateRow } from '../form/rows/DateRow';
import { isInOrder } from './isInOrder';
import { BottomPanel } from './wheel/BottomPanel';
import { PanelBar } from './wheel/PanelBar';

interface DateRangeModalProps {
  visible: boolean;
  /** The dates to start with, read once. */
  startTime?: string | null;
  endTime?: string | null;
  /** Gets a start and an end, which comes no earlier. A side that was not chosen is the empty text. */
  callback: (start: string, end: string) => void;
  hide: () => void;
}

/** A panel with a start and an end date side by side, for the period of a statistic. It opens from a `PeriodRow`. */
export function DateRangeModal({
  visible,
  startTime,
  endTime,
  callback,
  hide,
}: DateRangeModalProps) {
  const [start, setStart] = useState(startTime ?? '');
  const [end, setEnd] = useState(endTime ?? '');
  const side = (value: string, placeholder: string, onChange: (text: string) => void) => (
    <DateRow
      label=""
      value={value}
      placeholder={placeholder}
      onChange={onChange}
      looks={{ row: styles.date, value: styles.dateText, arrow: styles.arrow }}
    />
  );
  return (
    <Layer visible={visible} onClose={hide}>
      <BottomPanel
        shadeColor={viewStyle.background.black_0_3}
        onShadePress={hide}
        style={styles.open}
      >
        <PanelBar
          cancelText="取消"
          cancelStyle={styles.cancel}
          onCancel={hide}
          confirmText="确定"
          confirmStyle={styles.confirm}
          onConfirm={() => {
            if (!isInOrder(start, end)) return;
            callback(start, end);
            hide();
          }}
          style={styles.bar}
        />
        <View style={styles.titles}>
          <Text style={styles.title}>开始时间</Text>
          <Text style={styles.title}>结束时间</Text>
        </View>
        <View style={styles.dates}>
          {side(start, '请选择开始时间', setStart)}
          {side(end, '请选择结束时间', setEnd)}
        </View>
      </BottomPanel>
    </Layer>
  );
}

const styles = StyleSheet.create({
  // Presses that nothing on the panel takes reach the shade behind it.
  open: { pointerEvents: 'box-none' },
  bar: { height: 50, borderBottomWidth: 1, borderColor: viewStyle.border.color.light_grey },
  cancel: { fontSize: 16, color: viewStyle.font.color.c999 },
  confirm: { fontSize: 16, color: viewStyle.font.color.main },
  titles: { pointerEvents: 'none', height: 50, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, fontSize: 16, textAlign: 'center', color: viewStyle.font.color.c333 },
  dates: {
    pointerEvents: 'box-none',
    flexDirection: 'row',
    gap: 20,
    paddingHorizontal: 10,
    paddingBottom: 20,
  },
  date: {
    flex: 1,
    height: 60,
    // As wide as the margin at the other side, where a label would stand.
    paddingLeft: 0,
    paddingRight: viewStyle.space.edge,
    borderBottomWidth: 1,
    borderColor: viewStyle.border.color.light_grey,
  },
  dateText: { flexGrow: 1, textAlign: 'center', color: viewStyle.font.color.c333 },
  // Without it the placeholders fit on the smallest phones.
  arrow: { display: 'none' },
});
