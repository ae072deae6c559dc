import { fireEvent, render, screen } from '@testing-library/react-native';
import { useLayoutEffect, useState } from 'react';
import { ChoiceChip } from '../items/ChoiceChip';
import { ChipsRow } from './ChipsRow';

jest.mock('../items/ChoiceChip', () => {
  const module = jest.requireActual('../items/ChoiceChip');
  return { ...module, ChoiceChip: jest.fn(module.ChoiceChip) };
});

const drawing = jest.mocked(ChoiceChip);
const names = Array.from({ length: 400 }, (_, index) => `员工${index}`);

test('of hundreds of chips a part stands first, and a tap draws those that change', () => {
  let atFirst = 0;
  function Staff() {
    const [name, setName] = useState(names[399]);
    useLayoutEffect(() => {
      atFirst = drawing.mock.calls.length;
    }, []);
    return <ChipsRow options={names} value={name} onChange={setName} />;
  }
  render(<Staff />);
  expect(atFirst).toBeGreaterThan(20);
  expect(atFirst).toBeLessThan(100);
  expect(screen.getAllByRole('button')).toHaveLength(400);

  drawing.mockClear();
  fireEvent.press(screen.getByText('员工7'));
  expect(drawing.mock.calls.map(([{ text, isChosen }]) => [text, isChosen])).toEqual([
    ['员工7', true],
    ['员工399', false],
  ]);
});
