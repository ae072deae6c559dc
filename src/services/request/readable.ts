/** Fields that are read as texts, though digits may come as a number: also `publishUserName`. */
const TEXTS =
  /phone|mobile|idcard|cardno|insuredno|fax|wechat|weixin|name$|^(title|content|remark)$/i;

/** Switches and figures, whatever their names say. */
const NUMBERS = ['auntShareResumeName', 'miniWebContactPhone', 'callPhoneCount', 'idcardYears'];

const isTextField = (name: string) => TEXTS.test(name) && !NUMBERS.includes(name);

const isText = (value: unknown) => typeof value === 'string' && Number.isNaN(Number(value));

/**
 * An answer as the module reads it: a list of records or texts has no empty places, and
 * a name or a phone number is a text. Old records of the back end keep neither rule.
 */
export function readable<Answer>(answer: Answer): Answer {
  if (!answer || typeof answer !== 'object') return answer;
  if (Array.isArray(answer)) {
    // Figures belong to their places.
    const areFigures = answer.some((row) => row !== null && typeof row !== 'object');
    if (areFigures && !answer.some(isText)) return answer;
    return answer.filter((row) => row !== null).map(readable) as Answer;
  }
  return Object.fromEntries(
    Object.entries(answer).map(([name, value]) => [
      name,
      typeof value === 'number' && isTextField(name) ? String(value) : readable(value),
    ]),
  ) as Answer;
}
