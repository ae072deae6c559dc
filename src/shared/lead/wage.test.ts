/*
 * Pins how wageText joins two bounds, including equal, open and missing ones, given as numbers or
 * texts.
 */
import { wageText } from './wage';

test.each([
  [5000, 8000, '5000-8000'],
  ['5000', '左右', '5000左右'],
  ['6000', 6000, '6000'],
  ['5000', undefined, '5000-'],
  [0, '8000', '8000'],
  [0, '0', ''],
  [null, undefined, ''],
])('a wage from %j to %j reads "%s"', (salaryFloor, salaryCeil, text) => {
  expect(wageText({ salaryFloor, salaryCeil })).toBe(text);
});
