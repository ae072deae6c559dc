/*
 * Shows list, date, range and linked pickers, each in a small component that owns the chosen
 * value. Flags such as filled and isRange select the starting state, so one component serves
 * several samples. A choice travels from the picker's callback into state and back as its value,
 * or, in Opener, into the text of the link that was pressed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DataPicker } from '../../../published/form/DataPicker';
import { DateRangeModal } from '../../../kit/pickers/DateRangeModal';
import { SelectTimeRange } from '../../../kit/pickers/SelectTimeRange';
import { TimePicker } from '../../../published/form/TimePicker';
import { showPicker } from '../../../kit/pickers/wheel/showPicker';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { dayjs } from '../../../services/values/dates';
import type { Sample } from './sample';

const amounts = ['4000', '5000', '6000', '7000', '8000', '9000'];

/**
 * filled is read on the first render only; afterwards the value follows onSelect. Even this single
 * column keeps its choice as an array.
 */
function Choice({ filled = false }) {
  const [value, setValue] = useState<string[]>(filled ? ['月嫂'] : []);
  return (
    <DataPicker
      labelText="服务类型"
      dataSource={['月嫂', '育儿嫂', '住家保姆', '钟点工']}
      value={value}
      onSelect={setValue}
      require
    />
  );
}

/**
 * One inner array per column: both offer the same amounts, and value holds one entry for each, in
 * column order.
 */
function Salary() {
  const [value, setValue] = useState(['5000', '7000']);
  return (
    <DataPicker
      labelText="期望工资"
      dataSource={[amounts, amounts]}
      value={value}
      onSelect={setValue}
      spaceStr=" - "
      unit="元"
    />
  );
}

/**
 * Functions, not constants, so the date is read when a sample mounts and does not go stale if the
 * app stays open past midnight.
 */
const today = () => dayjs().format('YYYY-MM-DD');
/**
 * Adding a day rolls over month ends: 2024-01-31 gives 2024-02-01.
 */
const tomorrow = () => dayjs().add(1, 'day').format('YYYY-MM-DD');

function Time({ isRange = false, isFilled = false }) {
  // The initialiser runs once, on mount. The empty array destructures to undefined for both start
  // and end, which is the unfilled state.
  const [[start, end], setTimes] = useState<(string | undefined)[]>(() =>
    isFilled ? [today(), tomorrow()] : [],
  );
  return (
    <TimePicker
      labelText={isRange ? '服务时间' : '签约日期'}
      placeholder="请选择时间"
      isStartAndEndMode={isRange}
      value={start}
      endTime={end}
      onSelect={(from, to) => setTimes([from, to])}
    />
  );
}

/**
 * One link serves three kinds. isOpen drives only the range and dates modals, of which at most one
 * is mounted; chosen starts as 打开 and is replaced by the result.
 */
function Opener({ kind }: { kind: 'range' | 'dates' | 'place' }) {
  const [isOpen, setOpen] = useState(false);
  const [chosen, setChosen] = useState('打开');
  const close = () => setOpen(false);
  // A place picker is opened by a call and needs no element below, so isOpen stays false for it.
  const open = () =>
    kind === 'place'
      ? showPicker({
          pickerTitleText: '籍贯选择',
          pickerData: [{ 浙江省: ['杭州市', '宁波市'] }, { 安徽省: ['合肥市', '黄山市'] }],
          // The values of the columns become one text: ['浙江省', '杭州市'] shows as "浙江省 杭州市".
          onPickerConfirm: (values) => setChosen(values.join(' ')),
        })
      : setOpen(true);
  return (
    <View style={styles.row}>
      <TouchableOpacity onPress={open}>
        <Text style={styles.link}>{chosen}</Text>
      </TouchableOpacity>
      {kind === 'range' && (
        <SelectTimeRange
          visiable={isOpen}
          type="YM"
          onSelect={({ text }) => setChosen(text)}
          onClose={close}
        />
      )}
      {kind === 'dates' && (
        <DateRangeModal
          visible={isOpen}
          callback={(start, end) => setChosen(`${start} 至 ${end}`)}
          hide={close}
        />
      )}
    </View>
  );
}

export const pickersSamples: Sample[] = [
  { title: 'DataPicker [数据列表选择器]', desc: '必填，未选', render: () => <Choice /> },
  { title: 'DataPicker [数据列表选择器]', desc: '已选', render: () => <Choice filled /> },
  { title: 'DataPicker [数据列表选择器]', desc: '两列', render: () => <Salary /> },
  { title: 'TimePicker [时间选择器]', desc: '日期', render: () => <Time /> },
  { title: 'TimePicker [时间选择器]', desc: '起止时间', render: () => <Time isRange /> },
  { title: 'TimePicker [时间选择器]', desc: '今天', render: () => <Time isFilled /> },
  { title: 'TimePicker [时间选择器]', desc: '今天至明天', render: () => <Time isRange isFilled /> },
  { title: 'SelectTimeRange：年月', render: () => <Opener kind="range" /> },
  { title: 'DateRangeModal', render: () => <Opener kind="dates" /> },
  { title: 'showPicker：联动', render: () => <Opener kind="place" /> },
];

const styles = StyleSheet.create({
  row: { padding: 15, backgroundColor: viewStyle.background.white },
  link: { fontSize: 14, color: viewStyle.font.color.main },
});
