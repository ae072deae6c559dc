/**
 * Company codes, package names and hosts come from the deployment's settings,
 * where an empty text means "none". Every text contains "", and "" equals "":
 * these two tests keep an empty setting from matching everything.
 */
export function holdsCode(text: string | undefined | null, code: string | undefined): boolean {
  return !!code && !!text && String(text).includes(code);
}

export function equalsCode(value: unknown, setting: string | undefined): boolean {
  return !!setting && value === setting;
}
