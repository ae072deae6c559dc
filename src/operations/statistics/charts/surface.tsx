export { default as Surface, SVGRenderer } from '@wuba/react-native-echarts/svgChart';
