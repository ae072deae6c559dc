import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card, CardTitle } from '../../../kit/Card';
import { PreviewText } from '../../../kit/form/PreviewText';
import { Text } from '../../../look/primitives';
import { StateTag } from '../../../kit/StateTag';
import { viewStyle } from '../../../look/viewStyle';
import { timeTool } from '../../../services/publicTool/timeTool';
import { stateConfig } from '../orderStates';
import type { ExamOrderRecord } from '../records';
import { feeText } from './feeText';
import { SamplePhoto } from './SamplePhoto';

/** What was ordered, and how it goes on. */
export function ExamOrderInfoCard({ orderDetail }: { orderDetail: Partial<ExamOrderRecord> }) {
  const [hasSample, setSample] = useState(false);
  const { certOrderSate, certAgencyName, title, addTime, payCash } = orderDetail;
  const state = stateConfig(certOrderSate);
  const rows = [
    [certAgencyName ?? '发证机构', `${title ?? ''}(高级)`],
    ['报证时间', timeTool.YYYY_MM_DD_HH_mm_ss(addTime)],
    ['订单金额', `${feeText(payCash)}元`],
  ];
  return (
    <Card>
      <CardTitle text="报证信息">{!!state.text && <StateTag {...state} />}</CardTitle>
      {rows.map(([label, value], index) => (
        <View key={index} style={styles.row}>
          <Text style={styles.label}>{label}</Text>
          <PreviewText value={value} previewWidth={120} style={styles.value} />
        </View>
      ))}
      <Text style={styles.steps}>报证流程：</Text>
      <Text style={text.hint}>
        {
          '1.确认已经参加完培训，并上传培训照片。\n2.上传技师证件照时，要求证件照为两寸白/蓝/红底照片，'
        }
        <Text accessibilityRole="link" style={styles.link} onPress={() => setSample(true)}>
          查看示例
        </Text>
        {
          '或让技师站在白墙前面直接拍照上传即可。\n3.若为线下考试，需上传线下考试试卷照片；若为线上考试，需让技师扫码进行考试。'
        }
      </Text>
      <SamplePhoto visible={hasSample} onClose={() => setSample(false)} />
    </Card>
  );
}

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: space.edge, marginBottom: space.line },
  // The first one is an agency's name, as long as it likes.
  label: { ...text.body, maxWidth: '60%', color: font.color.c666 },
  value: { ...text.body, flex: 1, textAlign: 'right' },
  steps: { ...text.body, marginTop: space.gap, marginBottom: space.line, fontWeight: 'bold' },
  link: { color: font.color.main },
});
