// Typed texts are cut at their separators and the pieces tested one by one: a single
// pattern for the whole would try for ages on some texts.
const LETTER = 'a-z\\u00A0-\\uD7FF\\uF900-\\uFDCF\\uFDF0-\\uFFEF';
const HOST_CHARS = `${LETTER}\\d\\-._~`;
const PATH_CHARS = `${HOST_CHARS}!$&'()*+,;=:@/`;

const pieces =
  /^(?:https?|s?ftp):\/\/(?:([^@/?#]*)@)?([^@/?#:]+)(?::\d*)?(\/[^?#]*)?(\?[^#]*)?(#.*)?$/i;
const hostChars = new RegExp(`^[${LETTER}\\d][${HOST_CHARS}]*[${LETTER}]$`, 'i');
const lastPoint = new RegExp(`[${LETTER}\\d]\\.[${LETTER}]`, 'i');
const only = (set: string) => new RegExp(`^(?:[${set}]|%[\\da-f]{2})*$`, 'i');
const pathChars = only(PATH_CHARS);
const queryChars = only(`${PATH_CHARS}?\\uE000-\\uF8FF`);
const fragmentChars = only(`${PATH_CHARS}?`);

function isIPv4(host: string): boolean {
  const parts = host.split('.');
  return (
    parts.length === 4 &&
    parts.every((part) => /^\d{1,3}$/.test(part) && String(Number(part)) === part && +part <= 255)
  );
}

function isHostName(host: string): boolean {
  const name = host.replace(/\.$/, '');
  return hostChars.test(name) && lastPoint.test(name);
}

export function isUrl(text: string): boolean {
  const [, user = '', host, path = '', query = '', fragment = ''] = pieces.exec(text) ?? [];
  return (
    host !== undefined &&
    (isIPv4(host) || isHostName(host)) &&
    pathChars.test(user) &&
    pathChars.test(path) &&
    queryChars.test(query) &&
    fragmentChars.test(fragment.slice(1))
  );
}
