/** By the number that a client's record has for it. */
export const SEX_LIST = ['', '男', '女'];

/** Packages. */
export const STATE_LIST = ['', '进行中', '已过期', '已撤销', '已完成'];

/** Work orders. */
export const STATE_LIST2 = ['待派单', '未完成', '已完成', '已取消'];

export const textOf = (texts: readonly string[], place?: number | string | null): string =>
  texts[Number(place ?? -1)] ?? '';
