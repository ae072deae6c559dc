import { View } from 'react-native';
import { TabView } from '../../kit/bars/TabView';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { TallTabBar } from '../pieces/TallTabBar';
import { ViewServiceIt } from './ViewServiceIt';

/** What the company sells: single services and placements, and packages. */
export function ViewService({ navigation }: ScreenProps<'ViewService'>) {
  useHeaderButton(
    navigation,
    { glyph: glyphs.plus, label: '新建服务项目' },
    viewStyle.font.color.c333,
    () => pageTool.navigate(navigation, 'AddServiceItem'),
  );
  return (
    <View style={viewStyle.style.page}>
      <TabView
        pages={[
          { title: '单次项目', view: <ViewServiceIt type={1} navigation={navigation} /> },
          { title: '套餐项目', view: <ViewServiceIt type={2} navigation={navigation} /> },
        ]}
        renderTabBar={(bar) => <TallTabBar {...bar} />}
      />
    </View>
  );
}
