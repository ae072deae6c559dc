/** Names of fields that hold a text, though its digits may come as a number. */
const TEXTS =
  /(name|phone|mobile|idcard|cardno|insuredno|fax|wechat|weixin|acct)$|^(title|content|introduction|remark)$/i;

const isText = (value: unknown) => typeof value === 'string' && Number.isNaN(Number(value));

/**
 * An answer as the module reads it: a list of records or texts has no empty places, and
 * a name or a phone number is a text. Old records of the back end keep neither rule.
 */
export function readable<Answer>(answer: Answer): Answer {
  if (!answer || typeof answer !== 'object') return answer;
  if (Array.isArray(answer)) {
    // A figure belongs to its place in the list.
    const areFigures = answer.some((row) => row !== null && typeof row !== 'object');
    if (areFigures && !answer.some(isText)) return answer;
    return answer.filter((row) => row !== null).map(readable) as Answer;
  }
  return Object.fromEntries(
    Object.entries(answer).map(([name, value]) => [
      name,
      // A 0 stands for no number, or is a switch such as `auntShareResumeName`.
      typeof value === 'number' && value && TEXTS.test(name) ? String(value) : readable(value),
    ]),
  ) as Answer;
}
