import { StyleSheet, View } from 'react-native';
import { Icon } from '../../kit/Icon';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { navBarToStatusBar } from '../../kit/theme/device';
import { viewStyle } from '../../kit/theme/viewStyle';

interface AuntManageHeaderProps {
  onFilter: () => void;
  onSearch: () => void;
  onAdd: () => void;
}

const ARROW_DOWN = 59661;
const MAGNIFIER = 59662;
const PLUS = 59685;

export function AuntManageHeader({ onFilter, onSearch, onAdd }: AuntManageHeaderProps) {
  return (
    <View style={styles.header}>
      <TouchableOpacity accessibilityRole="button" style={styles.filter} onPress={onFilter}>
        <Text style={styles.text}>筛选</Text>
        <Icon iconCode={ARROW_DOWN} style={styles.arrow} />
      </TouchableOpacity>
      <TouchableOpacity accessibilityRole="search" style={styles.field} onPress={onSearch}>
        <Icon iconCode={MAGNIFIER} style={styles.magnifier} />
        <Text numberOfLines={1} style={styles.hint}>
          搜索家政员姓名或手机号
        </Text>
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="新增"
        style={styles.add}
        onPress={onAdd}
      >
        <Icon iconCode={PLUS} style={styles.plus} />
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
  text: { fontSize: 15, color: white },
  arrow: { fontSize: 12, color: white },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 32,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: white,
  },
  magnifier: { fontSize: 18, color: viewStyle.font.color.c999 },
  hint: { flex: 1, fontSize: 13, color: viewStyle.font.color.c999 },
  add: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', width: 48 },
  plus: { fontSize: 24, color: white },
});
