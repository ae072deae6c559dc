import { memo, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { PreveiwControlContext } from '../../kit/form/PreveiwControlContext';
import { PreviewText } from '../../kit/form/PreviewText';
import { Icon } from '../../kit/Icon';
import { Text } from '../../kit/primitives';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import type { AuntRecord, FamilyMember, WorkExperience } from '../records';
import { ResumeSection, sectionLook } from './ResumeSection';
import { entryText, factsText, infoRows } from './resumeText';

interface CertificationSectionProps {
  certificates?: string[] | null;
  isIdentityChecked: boolean;
}

export const CertificationSection = memo(function CertificationSection({
  certificates,
  isIdentityChecked,
}: CertificationSectionProps) {
  const isPreview = useContext(PreveiwControlContext);
  const badges = [...(isIdentityChecked ? ['身份证已核实'] : []), ...(certificates ?? [])].filter(
    Boolean,
  );
  return (
    <ResumeSection title="工作认证">
      {isPreview && <PreviewText previewWidth={140} style={styles.badgeText} />}
      {badges.length > 0 && (
        <View style={styles.badges}>
          {badges.map((text, index) => (
            <View key={index} style={styles.badge}>
              <Icon iconCode={glyphs.badgeTick} style={styles.tick} />
              <Text style={styles.badgeText}>{text}</Text>
            </View>
          ))}
        </View>
      )}
    </ResumeSection>
  );
});

/** Widths of the bars that stand for the rows while nothing is known. */
const bars = [120, 40, 160, 60, 60, 220];

export const InfoSection = memo(function InfoSection({
  aunt,
  isRecommended,
}: {
  aunt: AuntRecord;
  isRecommended?: boolean;
}) {
  const isPreview = useContext(PreveiwControlContext);
  const facts = factsText(aunt);
  return (
    <ResumeSection title="基本信息">
      {isPreview
        ? bars.map((width, index) => (
            <View key={index} style={styles.row}>
              <PreviewText previewWidth={width} />
            </View>
          ))
        : !!facts && <Text style={styles.facts}>{facts}</Text>}
      {!isPreview &&
        infoRows(aunt, isRecommended).map(({ label, value }) => (
          <View key={label} style={styles.row}>
            <Text style={styles.label}>{label}</Text>
            <Text style={styles.value}>{value}</Text>
          </View>
        ))}
    </ResumeSection>
  );
});

interface ExperienceSectionProps {
  title: string;
  entries?: WorkExperience[] | null;
  periodText: (entry: WorkExperience) => string;
}

export const ExperienceSection = memo(function ExperienceSection({
  title,
  entries,
  periodText,
}: ExperienceSectionProps) {
  if (!entries?.length) return null;
  return (
    <ResumeSection title={title}>
      {entries.map((entry, index) => (
        <View key={index} style={index > 0 && [styles.next, sectionLook.rule]}>
          <Text style={styles.period}>{periodText(entry)}</Text>
          <Text style={styles.text}>{entry.experienceDiscription}</Text>
        </View>
      ))}
    </ResumeSection>
  );
});

const familyTitles = ['姓名', '本人关系', '工作单位', '职业', '年龄'];

/** Only that there is a family: who they are stays hidden. */
export const FamilySection = memo(function FamilySection({
  members,
}: {
  members?: FamilyMember[] | null;
}) {
  if (!members?.length) return null;
  const rows = members.map(({ name }) => [
    `${[...(name ?? '')][0] ?? ''}**`,
    '**',
    '*****',
    '*****',
    '**',
  ]);
  return (
    <ResumeSection title="家庭成员">
      {[familyTitles, ...rows].map((cells, row) => (
        <View key={row} style={[styles.tableRow, row === 0 ? styles.tableHead : sectionLook.rule]}>
          {cells.map((cell, column) => (
            <Text
              key={column}
              numberOfLines={1}
              style={[styles.cell, row === 0 && styles.headCell]}
            >
              {cell}
            </Text>
          ))}
        </View>
      ))}
    </ResumeSection>
  );
});

export const EntryFooter = ({ aunt }: { aunt?: AuntRecord }) =>
  aunt?.addTime ? <Text style={styles.entry}>{entryText(aunt)}</Text> : null;

const { main, c333, c666, c999 } = viewStyle.font.color;

const styles = StyleSheet.create({
  badges: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 8 },
  badge: { flexDirection: 'row', alignItems: 'center' },
  tick: { marginRight: 4, fontSize: 15, color: main },
  badgeText: { fontSize: 14, lineHeight: 20, textAlign: 'left', color: c333 },
  facts: { marginBottom: 6, fontSize: 14, lineHeight: 22, color: c333 },
  row: { flexDirection: 'row', paddingVertical: 5 },
  label: { width: 76, fontSize: 14, lineHeight: 22, color: c999 },
  value: { flex: 1, fontSize: 14, lineHeight: 22, color: c333 },
  next: { marginTop: 12, paddingTop: 12 },
  period: { fontSize: 14, lineHeight: 22, fontWeight: '500', color: main },
  text: { marginTop: 2, fontSize: 14, lineHeight: 22, color: c666 },
  tableRow: { flexDirection: 'row', alignItems: 'center', height: 38 },
  tableHead: { height: 34, borderRadius: 4, backgroundColor: viewStyle.background.F7F7F7 },
  cell: { flex: 1, fontSize: 13, textAlign: 'center', color: c333 },
  headCell: { color: c999 },
  entry: {
    marginTop: 16,
    marginHorizontal: 16,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
    color: main,
  },
});
