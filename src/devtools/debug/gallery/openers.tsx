/*
 * Shows selectors and date pickers that are opened from a row by code. The opener helper draws the
 * row, and its callback either calls a picker directly or sets state that shows a component beside
 * the row. Results go to the console or are dropped, so the row keeps reading 请选择 whatever is
 * chosen.
 */
import { useState } from 'react';
import { Platform } from 'react-native';
import { SelectBoxGrid } from '../../../kit/form/items/SelectBoxGrid';
import { SingleChooseText } from '../../../published/form/SingleChooseText';
import { SelectTimeRange } from '../../../kit/pickers/SelectTimeRange';
import { ChoosePickerType } from '../../../services/enums';
import { nativeAPI } from '../../../published/nativeAPI';
import { componentTool } from '../../../kit/menus/componentTool';
import type { Sample } from './sample';

/** What the user types in place of a choice. */
const ADDED = '-999';

/**
 * Gives ten entries, from value "0" with 测试0 to value "9" with 测试9.
 */
const choices = Array.from({ length: 10 }, (_, index) => ({
  value: String(index),
  text: `测试${index}`,
}));

/** A row that opens something and keeps its words. */
export const opener = (labelText: string, rightCallBack: () => void) => (
  <SingleChooseText required labelText={labelText} value="请选择" rightCallBack={rightCallBack} />
);

/**
 * The grid is mounted only while isOpen is true, so each opening starts again from the first
 * choice. onSelect just logs; it is onCancel that clears isOpen. The extra entry becomes a text
 * input because its value equals matchValue, so both must go on using ADDED.
 */
function Grid() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      {opener('标题', () => setOpen(true))}
      {isOpen && (
        <SelectBoxGrid
          visible
          type="single"
          dataSource={[...choices, { value: ADDED, text: '添加' }]}
          value={choices.slice(0, 1)}
          customDataHandlerConfig={[
            {
              matchValue: ADDED,
              type: 'input',
              title: '标题1',
              desc: '描述1',
              needFinishChecked: true,
              maxInputLength: 8,
            },
          ]}
          onSelect={(chosen) => console.log('选择器-盒子模式-选中数据：', JSON.stringify(chosen))}
          onCancel={() => setOpen(false)}
        />
      )}
    </>
  );
}

/**
 * The const assertion keeps mode as the literal 'date' instead of string. TwoDates uses this
 * object twice, for the picker itself and as its doubleTimeConfig.
 */
const date = { mode: 'date', format: 'YYYY-MM-DD' } as const;

function TwoDates() {
  const [isOpen, setOpen] = useState(false);
  // On iOS the range comes from SelectTimeRange, driven by state; elsewhere the native picker is
  // called and state is untouched. The optional chaining there lets a callback without a result
  // log undefined instead of throwing.
  const open = () =>
    Platform.OS === 'ios'
      ? setOpen(true)
      : nativeAPI.component.showChoosePicker(
          ChoosePickerType.DATE,
          { ...date, doubleTime: true, doubleTimeConfig: date },
          [],
          (chosen) => console.log('startTime', chosen?.startTime, 'endTime', chosen?.endTime),
        );
  // SelectTimeRange is mounted on every platform but becomes visible only on iOS, since
  // setOpen(true) is reached nowhere else.
  return (
    <>
      {opener('调用时间选择', open)}
      <SelectTimeRange
        visiable={isOpen}
        type="YMD"
        onSelect={({ start, end }) => console.log('start', start, 'end', end)}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

export const openersSamples: Sample[] = [
  {
    title: '选择器-列表数据：publicTool.componentTool.showSelectList [列表模式]',
    desc: '使用SingleChooseText组件触发，使用publicTool.componentTool.showSelectList方法直接使用',
    render: () =>
      opener('标题', () =>
        componentTool.showSelectList({
          title: '选择器-列表模式',
          dataSource: choices,
          value: choices[0],
          // The choice is dropped, so the list opens on choices[0] each time.
          onSelect: () => {},
          onCancel: () => {},
        }),
      ),
  },
  {
    title: '选择器-列表数据：SelectBoxGrid [表格模式]',
    desc: '使用SingleChooseText组件触发，“添加”可以自己填写',
    render: () => <Grid />,
  },
  {
    title: '使用代码调用时间选择',
    desc: '(使用SingleChooseText组件调用)',
    render: () =>
      opener('调用时间选择', () =>
        nativeAPI.component.showChoosePicker(
          ChoosePickerType.DATE,
          { ...date, titleBtnValue: '至今', doubleTime: true },
          [],
          (chosen) => console.log('value', chosen),
        ),
      ),
  },
  {
    title: '使用代码调用时间选择--双段时间',
    desc: '需要在页面根View添加SelectTimeRange兼容IOS(使用SingleChooseText组件调用)',
    render: () => <TwoDates />,
  },
];
