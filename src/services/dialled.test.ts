import { dialled } from './dialled';

test.each([
  ['13800000001', '13800000001'],
  ['+86 (571) 8888-0000,12', '+86 (571) 8888-0000,12'],
  ['**21*13911112222%23', undefined],
  ['%2321%23', undefined],
  ['%', undefined],
])('%s', (number, expected) => {
  expect(dialled(number)).toBe(expected);
});
