import { viewStyle } from '../../../look/viewStyle';
import type { ChartState } from './chartStates';

export type ChartOption = ReturnType<typeof pieOption> | ReturnType<typeof barOption>;

const { colours, background } = viewStyle;

export const pieOption = (states: ChartState[]) => ({
  backgroundColor: colours.panel,
  color: states.map(({ color }) => color),
  tooltip: { trigger: 'item', formatter: '{b} : {c} ({d}%)' },
  series: [
    {
      type: 'pie',
      radius: '60%',
      center: ['50%', '55%'],
      // Short enough, and close enough to the edge, for the names at the sides to have room on a phone.
      labelLine: { length: 10, length2: 6 },
      label: { bleedMargin: 2 },
      // Zeros alone would be drawn as equal parts.
      data: states.some(({ value }) => value)
        ? states.map(({ name, value }) => ({ name, value }))
        : [],
      emphasis: {
        itemStyle: { shadowBlur: 10, shadowOffsetX: 0, shadowColor: background.black_0_5 },
      },
    },
  ],
});

/** Each bar has its state's colour, and its count above it. */
export const barOption = (states: ChartState[]) => ({
  backgroundColor: colours.panel,
  grid: { left: '12%', right: '5%', top: '12%', bottom: '12%' },
  xAxis: { type: 'category', data: states.map(({ name }) => name) },
  yAxis: { type: 'value' },
  series: [
    {
      type: 'bar',
      data: states.map(({ value }) => value),
      barWidth: '60%',
      itemStyle: { color: ({ dataIndex }: { dataIndex: number }) => states[dataIndex]!.color },
      label: { show: true, position: 'top', distance: 8, color: 'inherit', fontSize: 14 },
    },
  ],
});
