/*
 * Gives echarts a plain `div` to draw in on the web.
 */
import type { Ref } from 'react';

export { SVGRenderer } from 'echarts/renderers';

export const Surface = ({ ref }: { ref: Ref<HTMLDivElement> }) => <div ref={ref} />;
