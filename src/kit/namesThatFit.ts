const LINE_LENGTH = 12;

/** The names that a line of summary has room for. One that is too long is passed over for a later, shorter one. */
export function namesThatFit(names: readonly string[]): string[] {
  const shown: string[] = [];
  for (const name of names) {
    if (shown.join('、').length + name.length <= LINE_LENGTH) shown.push(name);
  }
  return shown;
}
