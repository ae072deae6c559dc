/** "38岁"; empty for an age that is not known, which the back end also sends as 0. */
export const ageText = (age?: number | string | null, unit = '岁'): string =>
  Number(age) ? `${age}${unit}` : '';
