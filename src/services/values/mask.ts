const MASK = '***';

/** Fields whose values would let a reader of the log in. */
const SECRET_FIELDS = [
  'Authorization',
  'token',
  'wxAppSecret',
  'loginPsw',
  'loginPassword',
  'newPassword',
  'passWord',
  'businessPassword',
  'chkcode',
  'verifychkcode',
  'verifyCode',
  'verificationCode',
  'pushUrl',
];

/** Answers whose `data` is a secret as a whole. */
const SECRET_ANSWERS = [
  '/b/aunt/createShareToken',
  // A short link opens what the long one does, its token included.
  '/core/shorturl/create',
];

function rulesFor(fields: string[]): [RegExp, string][] {
  const names = fields.join('|');
  return [
    // `name=value` in an address, which may itself stand encoded inside another one.
    [
      new RegExp(`((?:${names})(?:=|%(?:25)*3D))(?:(?!%(?:25)*2[36])[^&#\\s"\\\\])+`, 'gi'),
      `$1${MASK}`,
    ],
    // A field of JSON, however deep its quotes are escaped. It begins before all the backslashes, or
    // a text of many would be gone through anew from each.
    [
      new RegExp(
        `((?<!\\\\)(\\\\*)"(?:${names})\\2"\\s*:\\s*)(?:\\2"(?!\\2").*?(?<!\\\\)\\2"|\\d+)`,
        'g',
      ),
      `$1$2"${MASK}$2"`,
    ],
  ];
}

const rules = rulesFor(SECRET_FIELDS);
// Elsewhere `key` is the name of harmless fields.
const mapRules = rulesFor([...SECRET_FIELDS, 'key']);

/**
 * The text without the values of secret fields, in addresses and in JSON.
 * `isMap` also masks the map provider's key. A failure may come without its text.
 */
export function maskText(text?: unknown, isMap = false): string {
  return (isMap ? mapRules : rules).reduce(
    (rest, [rule, by]) => rest.replace(rule, by),
    String(text ?? ''),
  );
}

/** An answer as the log may hold it, before `maskText` goes over the log's whole text. */
export function withoutSecretData(url: string, answer: object): object {
  return SECRET_ANSWERS.some((path) => url.includes(path)) ? { ...answer, data: MASK } : answer;
}
