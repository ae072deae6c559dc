// Typed texts are cut at their signs and the pieces tested one by one: a single
// pattern for the whole would try for ages on some texts.
const LETTER = 'a-z\\u00A0-\\uD7FF\\uF900-\\uFDCF\\uFDF0-\\uFFEF';
const HOST_SIGN = `${LETTER}\\d\\-._~`;
const PATH_SIGN = `${HOST_SIGN}!$&'()*+,;=:@/`;

const pieces =
  /^(?:https?|s?ftp):\/\/(?:([^@/?#]*)@)?([^@/?#:]+)(?::\d*)?(\/[^?#]*)?(\?[^#]*)?(#.*)?$/i;
const hostSigns = new RegExp(`^[${LETTER}\\d][${HOST_SIGN}]*[${LETTER}]$`, 'i');
const lastPoint = new RegExp(`[${LETTER}\\d]\\.[${LETTER}]`, 'i');
const signs = (set: string) => new RegExp(`^(?:[${set}]|%[\\da-f]{2})*$`, 'i');
const pathSigns = signs(PATH_SIGN);
const querySigns = signs(`${PATH_SIGN}?\\uE000-\\uF8FF`);
const fragmentSigns = signs(`${PATH_SIGN}?`);

function isIPv4(host: string): boolean {
  const parts = host.split('.');
  return (
    parts.length === 4 &&
    parts.every((part) => /^\d{1,3}$/.test(part) && String(Number(part)) === part && +part <= 255)
  );
}

function isHostName(host: string): boolean {
  const name = host.replace(/\.$/, '');
  return hostSigns.test(name) && lastPoint.test(name);
}

export function isUrl(text: string): boolean {
  const [, user = '', host, path = '', query = '', fragment = ''] = pieces.exec(text) ?? [];
  return (
    host !== undefined &&
    (isIPv4(host) || isHostName(host)) &&
    pathSigns.test(user) &&
    pathSigns.test(path) &&
    querySigns.test(query) &&
    fragmentSigns.test(fragment.slice(1))
  );
}
