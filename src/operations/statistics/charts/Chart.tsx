import 'echarts/lib/chart/bar';
import 'echarts/lib/chart/pie';
import 'echarts/lib/component/gridSimple';
import 'echarts/lib/component/tooltip';
import { init, use as register, type EChartsType } from 'echarts/core';
import { useEffect, useRef } from 'react';
import { viewStyle } from '../../../look/viewStyle';
import type { ChartOption } from './chartOptions';
import { Surface, SVGRenderer } from './surface';

register([SVGRenderer]);

const HEIGHT = 400;

/** Draws anew for each new option record. */
export function Chart({ option }: { option: ChartOption }) {
  const surface = useRef<any>(null);
  const chart = useRef<EChartsType>(undefined);
  useEffect(() => {
    const made = init(surface.current, 'light', {
      renderer: 'svg',
      width: viewStyle.device.width,
      height: HEIGHT,
    });
    chart.current = made;
    return () => made.dispose();
  }, []);
  useEffect(() => {
    chart.current!.clear();
    chart.current!.setOption(option, true);
  }, [option]);
  return <Surface ref={surface} />;
}
