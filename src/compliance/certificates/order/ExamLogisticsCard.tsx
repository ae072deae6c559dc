import { StyleSheet } from 'react-native';
import { copy } from '../../../kit/copy';
import { Card, CardTitle } from '../../../kit/Card';
import { shownValue, ValueRow } from '../../../kit/ValueRow';
import { Image, Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import type { ExamOrderRecord } from '../records';

/** Who brings the certificates. */
export function ExamLogisticsCard({ orderDetail }: { orderDetail: ExamOrderRecord }) {
  const { logisticsCompanyLogo, logisticsCompanyName, logisticsNo } =
    orderDetail.logisticsOrder ?? {};
  return (
    <Card>
      <CardTitle text="物流信息" />
      <ValueRow label="物流公司">
        {!!logisticsCompanyLogo && (
          <Image source={{ uri: logisticsCompanyLogo }} style={styles.logo} />
        )}
        <Text style={styles.value}>{shownValue(logisticsCompanyName)}</Text>
      </ValueRow>
      <ValueRow label="物流单号">
        <Text style={styles.value}>{shownValue(logisticsNo)}</Text>
        {!!logisticsNo && (
          <Text
            accessibilityRole="button"
            style={styles.copy}
            onPress={() => copy(logisticsNo, '已经复制到剪贴板')}
          >
            复制
          </Text>
        )}
      </ValueRow>
    </Card>
  );
}

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  // A long one takes a second line.
  value: { ...text.body, flexShrink: 1 },
  logo: { width: 20, height: 20, marginRight: space.gap },
  copy: { ...text.body, padding: space.line, color: font.color.orange },
});
