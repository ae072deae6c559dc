const GREEN = '#36C17B';

const colors: Record<string, string> = {
  休假: GREEN,
  培训中: GREEN,
  待岗: '#F76E3C',
  待岗中: '#F76E3C',
  上工中: '#3271F6',
  上户中: '#3271F6',
  黑名单: '#333333',
  转行: '#E80D0D',
};

/** Colour of the badge that shows a worker's job state. */
export const getAuntStateColor = (jobStatus?: string | null): string =>
  (jobStatus && colors[jobStatus]) || GREEN;
