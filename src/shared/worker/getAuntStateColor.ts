import { viewStyle } from '../../look/viewStyle';

const { green, orange, main, c333 } = viewStyle.font.color;

const colors: Record<string, string> = {
  休假: green,
  培训中: green,
  待岗: orange,
  待岗中: orange,
  上工中: main,
  上户中: main,
  黑名单: c333,
  转行: viewStyle.colours.alarm,
};

/** Colour of the badge that shows a worker's job state. */
export const getAuntStateColor = (jobStatus?: string | null): string =>
  (jobStatus && colors[jobStatus]) || green;
