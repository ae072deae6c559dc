import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';
import { useLookedUp } from './useLookedUp';

interface Customer {
  name?: string;
  city?: string;
}

const li = { name: '李女士', city: '杭州' };
const wang = { name: '王先生' };

/** A number that comes to stand in the form, what its look-up gives, or what the user enters. */
type Step = [number: string] | [of: string, found: Customer | undefined] | Customer;

test.each<[what: string, steps: Step[], held: Customer & { isKnown?: boolean }]>([
  ['what was found fills the form', [['1'], ['1', li]], li],
  ['another number takes all that was found', [['1'], ['1', li], ['2']], {}],
  ['also where it tells less', [['1'], ['1', li], ['2'], ['2', wang]], wang],
  ['an answer for a former number is overlooked', [['1'], ['2'], ['1', li]], {}],
  ['what was entered since stays', [['1'], { name: '周' }, ['1', li]], { ...li, name: '周' }],
  ['and with another number', [['1'], ['1', li], { name: '周' }, ['2']], { name: '周' }],
  ['what was entered before comes back', [{ name: '周' }, ['1'], ['1', li], ['2']], { name: '周' }],
  [
    'a slip that is taken back loses nothing',
    [['1'], ['1', li], { city: '宁波' }, ['12'], ['1']],
    { ...li, city: '宁波', isKnown: true },
  ],
  [
    'nor does a choice that was undone',
    [{ city: '宁波' }, ['1'], ['1', li], { city: '宁波' }, ['12'], ['1']],
    { ...li, city: '宁波', isKnown: true },
  ],
  [
    'a failed look-up leaves nothing of the former number',
    [['1'], ['1', li], ['2'], ['2', undefined], ['1']],
    { isKnown: false },
  ],
  ['a second answer is of the same number', [['1'], ['1', li], ['1'], ['1', wang], ['2']], {}],
])('%s', (_, steps, held) => {
  const { result } = renderHook(() => {
    const [values, setValues] = useState<Customer>({});
    const enter = (fields: Customer) => setValues((now) => ({ ...now, ...fields }));
    return { values, enter, ...useLookedUp(values, enter) };
  });
  let isKnown: boolean | undefined;
  for (const step of steps) {
    act(() => {
      const { turnTo, take, enter } = result.current;
      if (!Array.isArray(step)) enter(step);
      else if (step.length === 1) isKnown = turnTo(step[0]);
      else take(step[0], step[1]);
    });
  }
  const { name = '', city = '' } = result.current.values;
  expect({ name, city, isKnown }).toMatchObject({ name: '', city: '', ...held });
});

test('what a stored record holds for its number goes with it, and comes back', () => {
  const stored = { of: '1', fields: li };
  const { result } = renderHook(() => {
    const [values, setValues] = useState<Customer>(li);
    const enter = (fields: Customer) => setValues((now) => ({ ...now, ...fields }));
    return { values, ...useLookedUp(values, enter, stored) };
  });
  act(() => void result.current.turnTo('2'));
  expect(result.current.values).toEqual({ name: '', city: '' });
  act(() => void result.current.turnTo('1'));
  expect(result.current.values).toEqual(li);
  act(() => {
    result.current.turnTo('2');
    result.current.take('2', wang);
  });
  expect(result.current.values).toEqual({ ...wang, city: '' });
  act(() => void result.current.turnTo('1'));
  expect(result.current.values).toEqual(li);
});
