/*
 * Checks the wording of lesson lengths and the rewriting of written HTML.
 */
import { introductionPage } from './introductionPage';
import { lengthText } from './lessonTexts';

// 3725 is 3600 + 2 × 60 + 5. Units of zero drop out, so 0 leaves an empty text.
test.each([
  [3725, '1小时2分5秒'],
  [3600, '1小时'],
  [60, '1分'],
  [59, '59秒'],
  [0, ''],
  [null, ''],
])('%s seconds are "%s"', (seconds, text) => {
  expect(lengthText(seconds)).toBe(text);
});

test('a written introduction is made readable in a page that phones shrink', () => {
  const written = '<font color="#f00" size="5">大</font><img src="a.png" width="375">';
  expect(introductionPage(written)).toContain(
    '<span style="font-size:60px;color:#f00">大</span><br/><img src="a.png" width="100%">',
  );
  expect(introductionPage(null)).not.toContain('null');
});
