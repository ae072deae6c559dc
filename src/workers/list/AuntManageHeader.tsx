import { StyleSheet } from 'react-native';
import { SearchJumpBar } from '../../kit/bars/SearchJumpBar';
import { TopBar } from '../../kit/bars/TopBar';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

interface AuntManageHeaderProps {
  onFilter: () => void;
  onSearch: () => void;
  onAdd: () => void;
}

export function AuntManageHeader({ onFilter, onSearch, onAdd }: AuntManageHeaderProps) {
  return (
    <TopBar>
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
    </TopBar>
  );
}

const { white } = viewStyle.font.color;

const styles = StyleSheet.create({
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 12,
  },
  text: { ...viewStyle.text.body, color: white },
  arrow: { fontSize: 12, color: white },
  search: { flex: 1 },
  field: { height: 32, marginHorizontal: 0, borderRadius: 16, backgroundColor: white },
  add: { alignItems: 'center', justifyContent: 'center', width: 48 },
  plus: { fontSize: 24, color: white },
});
