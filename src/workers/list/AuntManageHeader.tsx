import { StyleSheet, View } from 'react-native';
import { SearchJumpBar } from '../../kit/bars/SearchJumpBar';
import { Icon } from '../../kit/Icon';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { navBarToStatusBar } from '../../kit/theme/device';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';

interface AuntManageHeaderProps {
  onFilter: () => void;
  onSearch: () => void;
  onAdd: () => void;
}

export function AuntManageHeader({ onFilter, onSearch, onAdd }: AuntManageHeaderProps) {
  return (
    <View style={styles.header}>
      <TouchableOpacity accessibilityRole="button" style={styles.filter} onPress={onFilter}>
        <Text style={styles.text}>筛选</Text>
        <Icon iconCode={glyphs.triangleDown} style={styles.arrow} />
      </TouchableOpacity>
      <SearchJumpBar
        placeholder="搜索家政员姓名或手机号"
        style={styles.search}
        searchBarStyle={styles.field}
        onPress={onSearch}
      />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="新增"
        style={styles.add}
        onPress={onAdd}
      >
        <Icon iconCode={glyphs.plus} style={styles.plus} />
      </TouchableOpacity>
    </View>
  );
}

const { white } = viewStyle.font.color;
const statusBar = navBarToStatusBar();

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44 + statusBar,
    paddingTop: statusBar,
    backgroundColor: viewStyle.background.main,
  },
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: 2,
    paddingHorizontal: 12,
  },
  text: { ...viewStyle.text.body, color: white },
  arrow: { fontSize: 12, color: white },
  search: { flex: 1 },
  field: { height: 32, marginHorizontal: 0, borderRadius: 16, backgroundColor: white },
  add: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', width: 48 },
  plus: { fontSize: 24, color: white },
});
