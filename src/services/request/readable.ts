/** Fields that are read as texts, though digits may come as a number. `auntShareResumeName` is a switch. */
const TEXTS = /phone|mobile|idcard|cardno|insuredno|fax|wechat|weixin|(?<!resume)name$|^content$/i;

/**
 * An answer as the module reads it: a list of records has no empty places, and
 * a phone number or a name is a text. Old records of the back end keep neither rule.
 */
export function readable<Answer>(answer: Answer): Answer {
  if (!answer || typeof answer !== 'object') return answer;
  if (Array.isArray(answer)) {
    const areFigures = answer.some((row) => row !== null && typeof row !== 'object');
    return (areFigures ? answer : answer.filter((row) => row !== null).map(readable)) as Answer;
  }
  return Object.fromEntries(
    Object.entries(answer).map(([name, value]) => [
      name,
      typeof value === 'number' && TEXTS.test(name) ? String(value) : readable(value),
    ]),
  ) as Answer;
}
