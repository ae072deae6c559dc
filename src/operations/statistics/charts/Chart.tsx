/*
 * Registers with echarts the bar and pie series, the grid, the tooltip and the SVG renderer, then
 * draws one chart on a surface.
 */
import 'echarts/lib/chart/bar';
import 'echarts/lib/chart/pie';
import 'echarts/lib/component/gridSimple';
import 'echarts/lib/component/tooltip';
import { init, use as register } from 'echarts/core';
import { useEffect, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import type { ChartOption } from './chartOptions';
import { Surface, SVGRenderer } from './surface';

register([SVGRenderer]);

const HEIGHT = 400;

/** Draws anew for each new option record, and for each width of the window. */
export function Chart({ option }: { option: ChartOption }) {
  const surface = useRef<any>(null);
  const { width } = useWindowDimensions();
  // Runs after the render, once the ref is filled. A caller has to keep `option` the same object
  // between renders, or each of them disposes of the chart and builds another.
  useEffect(() => {
    const chart = init(surface.current, 'light', { renderer: 'svg', width, height: HEIGHT });
    chart.setOption(option);
    return () => chart.dispose();
  }, [option, width]);
  return <Surface ref={surface} />;
}
