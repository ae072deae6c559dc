import Clipboard from '@react-native-clipboard/clipboard';
import { StyleSheet, View } from 'react-native';
import { Card, CardTitle } from '../../../kit/Card';
import { Image, Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { MessageTips } from '../../../services/MessageTips';
import type { ExamOrderRecord } from '../records';

/** Who brings the certificates. */
export function ExamLogisticsCard({ orderDetail }: { orderDetail: ExamOrderRecord }) {
  const { logisticsCompanyLogo, logisticsCompanyName, logisticsNo } =
    orderDetail.logisticsOrder ?? {};
  const copy = () => {
    Clipboard.setString(String(logisticsNo));
    MessageTips.showTips('已经复制到剪贴板');
  };
  return (
    <Card>
      <CardTitle text="物流信息" />
      <View style={styles.row}>
        <Text style={styles.label}>物流公司</Text>
        <Image source={{ uri: logisticsCompanyLogo ?? '' }} style={styles.logo} />
        <Text style={text.body}>{logisticsCompanyName}</Text>
      </View>
      <View style={styles.row}>
        <Text style={styles.label}>物流单号</Text>
        <Text style={text.body}>{logisticsNo}</Text>
        {!!logisticsNo && (
          <Text accessibilityRole="button" style={styles.copy} onPress={copy}>
            复制
          </Text>
        )}
      </View>
    </Card>
  );
}

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap, minHeight: 28 },
  label: { ...text.body, flex: 1, color: font.color.c666 },
  logo: { width: 20, height: 20 },
  copy: { ...text.body, padding: space.line, color: font.color.orange },
});
