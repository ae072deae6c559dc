/** Folder of the picture store in which codes and fixed pictures lie. */
const FOLDER = 'pelcloud';

/** The name by which the picture store finds one of its own pictures, to lay it on another. */
export const storeKey = (address: string): string =>
  address.slice(Math.max(0, address.indexOf(FOLDER)));
