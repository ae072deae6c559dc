import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../kit/Icon';
import { Text, TouchableOpacity } from '../../../kit/primitives';
import { glyphs } from '../../../kit/theme/glyphs';
import { viewStyle } from '../../../kit/theme/viewStyle';
import { timeTool } from '../../../services/publicTool/timeTool';
import { isSame } from '../../../services/isSame';
import { roleOf, type EmployeeRecord } from '../records';

interface StaffRowProps {
  employee: EmployeeRecord;
  onPress: (employee: EmployeeRecord) => void;
}

export function StaffRow({ employee, onPress }: StaffRowProps) {
  const { name, phone, shopName, state, lastLoginTime } = employee;
  const isActive = isSame(state, 1);
  const color = isActive ? viewStyle.font.color.main : '#E80D0D';
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={styles.card}
      onPress={() => onPress(employee)}
    >
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.role}>({roleOf(employee)})</Text>
        <Text style={[styles.state, { color, borderColor: color }]}>
          {isActive ? '正常' : '禁用'}
        </Text>
      </View>
      <View style={styles.line}>
        <Icon iconCode={glyphs.mobile} style={styles.glyph} />
        <Text style={styles.text}>{phone}</Text>
      </View>
      <Text numberOfLines={1} style={styles.text}>
        {shopName}
      </Text>
      {!!lastLoginTime && (
        <Text style={styles.login}>最后登录时间:{timeTool.YYYY_MM_DD_HH_mm_ss(lastLoginTime)}</Text>
      )}
    </TouchableOpacity>
  );
}

const { c333, c666, c999 } = viewStyle.font.color;

const styles = StyleSheet.create({
  card: {
    gap: 6,
    marginTop: 10,
    marginHorizontal: 12,
    padding: 14,
    borderRadius: 8,
    backgroundColor: '#FFFFFF',
  },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, fontSize: 17, lineHeight: 24, fontWeight: '600', color: c333 },
  role: { marginLeft: 4, fontSize: 14, color: c999 },
  state: {
    marginLeft: 'auto',
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 4,
    fontSize: 12,
    lineHeight: 18,
  },
  glyph: { marginRight: 4, fontSize: 16, color: c999 },
  text: { fontSize: 14, lineHeight: 20, color: c666 },
  login: { fontSize: 12, lineHeight: 18, color: c999 },
});
