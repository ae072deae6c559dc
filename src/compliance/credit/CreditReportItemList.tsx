import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Card } from '../../kit/Card';
import { Icon } from '../../look/Icon';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { timeTool } from '../../services/publicTool/timeTool';
import { nameOfCheck, outcomeOf } from './checkTexts';
import { creditPictures } from './creditPictures';
import { hasItems, type CreditReport } from '../../shared/credit/records';

interface CreditReportItemListProps {
  /** While the next one is awaited, the last one stays. */
  creditReportData?: CreditReport | null;
  /** Says that the checks are still running. */
  needWaitHint?: boolean;
  /** Nobody asks for them any more, unless the user does. */
  again?: () => void;
}

const NOTE = '该数据直连官方身份证中心,覆盖中国13亿人口,实施检查返回结果,保证100%的真实数据！';

/** The checks of a report, one card each. */
export function CreditReportItemList({
  creditReportData,
  needWaitHint = true,
  again,
}: CreditReportItemListProps) {
  const [report, setReport] = useState(creditReportData);
  if (creditReportData && creditReportData !== report) setReport(creditReportData);

  if (!report || !hasItems(report)) {
    return (
      <View style={styles.waiting}>
        <Image source={{ uri: creditPictures.waiting }} style={styles.picture} />
        {needWaitHint && <Text style={text.body}>查询中，请耐心等待...</Text>}
        {again && <Button title="刷新" onPress={again} />}
      </View>
    );
  }
  return report.apiBillPoList!.map((item, index) => {
    const name = nameOfCheck(report, item.itemId);
    const { text: words, color, stamp } = outcomeOf(item, name);
    return (
      <Card key={index} style={styles.card}>
        <View style={styles.head}>
          <Text style={styles.badge}>{index + 1}</Text>
          <Text style={styles.name}>{`${name}验证`}</Text>
        </View>
        <Text style={styles.line}>{`查询时间: ${timeTool.YYYY_MM_DD_HH_mm_ss(item.addTime)}`}</Text>
        <Text style={[styles.outcome, { color }]}>{words}</Text>
        <Text style={styles.note}>{NOTE}</Text>
        {stamp && <Icon iconCode={stamp.glyph} style={[styles.stamp, { color: stamp.color }]} />}
      </Card>
    );
  });
}

const { text, space, font } = viewStyle;
const BADGE = 22;

const styles = StyleSheet.create({
  waiting: { alignItems: 'center', rowGap: space.edge, paddingTop: 60 },
  picture: { width: 128, height: 121 },
  card: { overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  badge: {
    ...text.body,
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    lineHeight: BADGE,
    textAlign: 'center',
    color: font.color.white,
    backgroundColor: font.color.main,
  },
  name: { ...text.title, flexShrink: 1, marginRight: 72, color: font.color.main },
  // The stamp lies in the corner: no text runs under it.
  line: { ...text.note, marginTop: space.gap, marginRight: 72 },
  outcome: { ...text.title, marginVertical: space.line, marginRight: 72 },
  note: text.hint,
  stamp: { position: 'absolute', top: -12, right: -8, fontSize: 100, lineHeight: 108 },
});
