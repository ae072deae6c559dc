/*
 * Lists the debug pages as rows and opens the one that is pressed. A table pairs each title with a
 * route name, and a row without a route throws on purpose instead of navigating.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { ChooseRow } from '../../kit/form/rows';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';

/**
 * Titles double as React keys, so they must differ. The const assertion keeps the route names as
 * literal types, which lets the compiler check what is handed to navigateByName.
 */
const pages = [
  ['测试代码页面', 'TestCode'],
  ['公共组件页面', 'TestModule'],
  ['预显示模式', 'PreviewMode'],
  ['原生API测试', 'NativeAPIDemo'],
  ['通用工具测试', 'PublicToolDemo'],
  ['测试bug捕获', undefined],
  ['测试自定义View', 'TestCustomView'],
] as const;

/** Nothing here catches it: the app's own handler must. */
function fail(): never {
  // Thrown from a press handler, outside rendering, so a React error boundary would not receive it
  // either.
  throw new TypeError('测试bug捕获');
}

/** The way to the pages on which this module's developers try its pieces. */
export const TestDebug = ({ navigation }: ScreenProps<'TestDebug'>) => (
  <ScrollView style={styles.page}>
    {pages.map(([title, route]) => (
      <ChooseRow
        key={title}
        label={title}
        placeholder=""
        looks={{ row: viewStyle.style.borderBottom }}
        onPress={() => (route ? pageTool.navigateByName(navigation, route, {}) : fail())}
      />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.defaultToPlatform },
});
