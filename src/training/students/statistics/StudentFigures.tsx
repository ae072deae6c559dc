import { StyleSheet, View } from 'react-native';
import { RowArrow } from '../../../kit/RowArrow';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import type { StudentCountSummary } from '../../../shared/student/records';

interface StudentFiguresProps {
  /** Missing before the first answer. */
  counts?: StudentCountSummary | null;
  /** "学员报证" was tapped. */
  onReport: () => void;
  /** Between the number of those without a certificate and its unit. */
  blank?: string;
}

const figures = [
  ['浏览总数', 'browseNum'],
  ['学员总数', 'totalStudentNum'],
  ['付费总数', 'buyNum'],
  ['未付费学员', 'notBuyNum'],
] as const;

/** The company's students in numbers, over the way to those without a certificate. */
export function StudentFigures({ counts, onReport, blank = '' }: StudentFiguresProps) {
  const unreported = Number(counts?.notReportNum ?? 0);
  return (
    <View>
      <View style={styles.figures}>
        {figures.map(([label, field]) => (
          <View key={field} style={styles.figure}>
            <Text numberOfLines={1} adjustsFontSizeToFit style={text.sum}>
              {counts ? (counts[field] ?? 0) : '--'}
            </Text>
            <Text numberOfLines={1} style={text.note}>
              {label}
            </Text>
          </View>
        ))}
      </View>
      <TouchableOpacity accessibilityRole="button" style={styles.report} onPress={onReport}>
        <Text style={styles.label}>学员报证</Text>
        {unreported > 0 && <Text style={styles.pill}>{`${unreported}${blank}未报`}</Text>}
        <RowArrow />
      </TouchableOpacity>
    </View>
  );
}

const { text, space, grey, font } = viewStyle;
const PILL = 20;

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', paddingVertical: space.edge },
  figure: { flex: 1, alignItems: 'center', paddingHorizontal: 2 },
  report: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 45,
    marginHorizontal: space.edge,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: grey.line,
  },
  label: { ...text.body, flex: 1, color: font.color.c666 },
  pill: {
    ...text.tag,
    height: PILL,
    lineHeight: PILL,
    paddingHorizontal: space.gap,
    borderRadius: PILL / 2,
    overflow: 'hidden',
    color: font.color.white,
    backgroundColor: font.color.orange,
  },
});
