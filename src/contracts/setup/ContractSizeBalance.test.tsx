/*
 * Opens the history screen with three canned records and checks that they stand under their months
 * in the order received, each with a signed number.
 */
import { screen } from '@testing-library/react-native';
import { openScreen } from '../../../simulator/phone/openScreen';

test('contracts bought and used stand under their months', async () => {
  const entry = (consumeNo: number, type: number | undefined, addTime: Date) => ({
    consumeNo,
    description: `记录${consumeNo}`,
    type,
    actNum: consumeNo,
    packRemainNum: 7,
    addTime: Number(addTime),
  });
  // JavaScript counts months from 0, so 4 is May and 3 is April. The record without a type must
  // show as used, hence '-2'.
  const dataList = [
    entry(3, 1, new Date(2026, 4, 20, 9, 5, 1)),
    entry(2, undefined, new Date(2026, 4, 1)),
    entry(1, 2, new Date(2026, 3, 30)),
  ];
  await openScreen('ContractSizeBalance', undefined, {
    answers: {
      '/b/resourceCenter/queryElecPackConsumeRecord': () => ({
        dataList,
        pageNum: 0,
        totalCount: 3,
      }),
    },
  });
  screen.getByText('余额');
  expect(screen.getAllByText(/年\d\d月$/).map(({ props }) => props.children)).toEqual([
    '2026年05月',
    '2026年04月',
  ]);
  for (const text of ['+3', '-2', '-1', '2026-05-20 09:05:01']) screen.getByText(text);
});
