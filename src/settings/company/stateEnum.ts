/** How far customers are shared that their teacher has let go. */
export const stateEnum: Record<string, string | undefined> = {
  0: '关闭',
  1: '本门店内共享',
  2: '本公司内共享',
};
