import { StyleSheet, View } from 'react-native';
import { Card, CardTitle } from '../../../kit/Card';
import { Icon } from '../../../look/Icon';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { RowArrow } from '../../../kit/RowArrow';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import type { Navigation } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { isEmpty } from '../../../services/values/checks';
import type { ExamOrderRecord } from '../records';

interface ExamMailingAddressCardProps {
  orderDetail: ExamOrderRecord;
  navigation: Navigation;
  /** Takes the address that the user has just saved over into the order. */
  queryEmployeeInfoByUpdateOrderAddress: () => void;
}

/** Where the certificates go. An address that is given cannot be changed any more. */
export function ExamMailingAddressCard({
  orderDetail,
  navigation,
  queryEmployeeInfoByUpdateOrderAddress: callback,
}: ExamMailingAddressCardProps) {
  const { province, city, address, name, phone } = orderDetail.orderAddress ?? {};
  const badge = (
    <View style={styles.badge}>
      <Icon iconCode={glyphs.place} style={styles.glyph} />
    </View>
  );
  return (
    <Card>
      <CardTitle text="邮寄地址" />
      {isEmpty(city) ? (
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.body}
          onPress={() =>
            pageTool.navigate(navigation, 'AddressEdit', { employeeInfo: {}, callback })
          }
        >
          {badge}
          <Text style={styles.ask}>请编辑证书邮寄地址</Text>
          <RowArrow />
        </TouchableOpacity>
      ) : (
        <View style={styles.body}>
          {badge}
          <View style={styles.texts}>
            <Text style={text.body}>
              {name} <Text style={styles.phone}>{phone}</Text>
            </Text>
            <Text style={text.body}>
              {province !== city && province}
              {city}
              {address}
            </Text>
          </View>
        </View>
      )}
    </Card>
  );
}

const { text, space, font } = viewStyle;
const BADGE = 32;

const styles = StyleSheet.create({
  body: { flexDirection: 'row', alignItems: 'center', columnGap: space.edge },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    backgroundColor: font.color.yellow1,
  },
  glyph: { fontSize: 18, color: font.color.white },
  texts: { flex: 1, rowGap: space.line },
  phone: { color: font.color.c999 },
  ask: { ...text.body, flex: 1 },
});
