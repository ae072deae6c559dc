/*
 * Puts the header and the panel side by side under one owner and taps through them, checking that
 * the tabs follow when the panel closes by a choice, by its close button or by another tap on the
 * tab.
 */
import { render, screen } from '@testing-library/react-native';
import { useRef, useState } from 'react';
import { tap } from '../../../simulator/phone/openScreen';
import type { ConditionItem } from '../../kit/condition/conditions';
import { ConditionSelectBody, type ConditionSelectBodyHandle } from './ConditionSelectBody';
import { ConditionSelectHeader } from './ConditionSelectHeader';

/**
 * The components write marks and choices into these records, so a second test using them would
 * start from what the first one left.
 */
const held: ConditionItem[] = [
  { name: '状态', items: [{ text: '正常', value: 1 }] },
  { name: '排序', items: [{ text: '从新到旧', value: 1 }] },
];

function Bar() {
  const body = useRef<ConditionSelectBodyHandle>(null);
  // A choice changes `held` without React noticing; setting a new object each time forces the
  // redraw.
  const [, draw] = useState({});
  return (
    <>
      <ConditionSelectHeader conditionItemData={held} getSelectModalBarBody={() => body.current} />
      <ConditionSelectBody ref={body} conditionItemData={held} onSelectChange={() => draw({})} />
    </>
  );
}

/**
 * Goes by the accessibility state, so a tab counts as open only when it says so to a screen
 * reader.
 */
const open = () =>
  screen.queryAllByRole('button', { expanded: true }).map((tab) => tab.props.accessibilityState);

test('tabs and a panel that their owner has placed know of each other', async () => {
  render(<Bar />);
  await tap('状态');
  expect(open()).toHaveLength(1);
  await tap('排序');
  await tap('从新到旧');
  expect(open()).toEqual([]);
  // Only the record of the tab in use took the choice, although the other tab was opened first.
  expect(held.map(({ selectedItem }) => selectedItem?.text)).toEqual([undefined, '从新到旧']);
  await tap('排序');
  await tap('关闭');
  expect(open()).toEqual([]);
  await tap('排序');
  expect(open()).toHaveLength(1);
  await tap('排序');
  expect(screen.queryByText('全部')).toBeNull();
});
