import { StyleSheet, View } from 'react-native';
import { Card, CardTitle } from '../../../kit/Card';
import { Icon } from '../../../look/Icon';
import { Text } from '../../../look/primitives';
import { StateTag } from '../../../kit/StateTag';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { timeTool } from '../../../services/publicTool/timeTool';
import type { EmployeeRecord } from '../../../services/staff';
import { roleOf } from '../records';

interface StaffRowProps {
  employee: EmployeeRecord;
  onPress: (employee: EmployeeRecord) => void;
}

const { text, space, font, colours } = viewStyle;

/** By the employee's state. */
const tags: Partial<Record<string, { text: string; color: string }>> = {
  1: { text: '正常', color: font.color.main },
  2: { text: '禁用', color: colours.alarm },
};

export function StaffRow({ employee, onPress }: StaffRowProps) {
  const { name, phone, shopName, state, lastLoginTime } = employee;
  const tag = tags[String(state)];
  return (
    <Card onPress={() => onPress(employee)}>
      <CardTitle
        text={
          <>
            {name}
            <Text style={styles.role}>({roleOf(employee)})</Text>
          </>
        }
      >
        {tag && <StateTag {...tag} />}
      </CardTitle>
      <View style={styles.facts}>
        <View style={styles.phone}>
          <Icon iconCode={glyphs.mobile} style={styles.glyph} />
          <Text style={text.body}>{phone}</Text>
        </View>
        <Text numberOfLines={1} style={text.body}>
          {shopName}
        </Text>
        {!!lastLoginTime && (
          <Text style={text.hint}>最后登录时间:{timeTool.YYYY_MM_DD_HH_mm_ss(lastLoginTime)}</Text>
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  role: { fontSize: 14, fontWeight: 'normal', color: font.color.c666 },
  facts: { rowGap: space.line },
  phone: { flexDirection: 'row', alignItems: 'center', columnGap: space.line },
  glyph: { fontSize: 16, color: font.color.c999 },
});
