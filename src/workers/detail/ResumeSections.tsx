/*
 * Holds the lower parts of the résumé: basic facts, experiences, family and the line on who
 * entered it. The sections wrap their content in ResumeSection and take their data from props,
 * with the wording left to resumeText or to a function from the caller. The experience and family
 * sections and the footer give null when they have nothing to show, so no empty card is left,
 * whereas the basic facts are always drawn and show bars during preview.
 */
import { memo, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { PreveiwControlContext } from '../../kit/form/PreveiwControlContext';
import { PreviewText } from '../../kit/form/PreviewText';
import { Line } from '../../kit/Line';
import { ValueRow } from '../../kit/ValueRow';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { AuntRecord, FamilyMember, WorkExperience } from '../../shared/worker/records';
import { ResumeSection } from '../../shared/worker/ResumeSection';
import { entryText, factsText, infoRows } from './resumeText';
import { initialOf } from '../../services/values/graphemes';

/** Widths of the bars that stand for the rows while nothing is known. */
const bars = [120, 40, 160, 60, 60, 220];

/**
 * In preview it draws one bar for each entry of bars and no facts. Otherwise come the grouped
 * facts, then the labelled rows, whose labels differ from one another and so can serve as keys.
 */
export const InfoSection = memo(function InfoSection({
  aunt,
  isRecommended,
}: {
  aunt: AuntRecord;
  /**
   * Passed on to infoRows, which then leaves out the religion and the shop.
   */
  isRecommended?: boolean;
}) {
  const isPreview = useContext(PreveiwControlContext);
  // May be an empty string when no fact is known; the check below then leaves out the whole text
  // element, not just its words.
  const facts = factsText(aunt);
  return (
    <ResumeSection title="基本信息">
      {isPreview
        ? bars.map((width, index) => (
            <View key={index} style={styles.row}>
              <PreviewText previewWidth={width} />
            </View>
          ))
        : !!facts && <Text style={text.body}>{facts}</Text>}
      {!isPreview &&
        infoRows(aunt, isRecommended).map((row) => (
          <ValueRow key={row.label} {...row} labelWidth={66} />
        ))}
    </ResumeSection>
  );
});

interface ExperienceSectionProps {
  title: string;
  entries?: WorkExperience[] | null;
  /**
   * The caller chooses the wording, so one section can serve several kinds of entry:
   * workPeriodText and trainPeriodText both fit this signature.
   */
  periodText: (entry: WorkExperience) => string;
}

export const ExperienceSection = memo(function ExperienceSection({
  title,
  entries,
  periodText,
}: ExperienceSectionProps) {
  // Covers undefined, null and an empty list alike; without it a card with a title and no content
  // would appear.
  if (!entries?.length) return null;
  return (
    <ResumeSection title={title}>
      {entries.map((entry, index) => (
        <View key={index} style={[styles.entry, index > 0 && styles.next]}>
          {index > 0 && <Line />}
          <Text style={[text.body, styles.main]}>{periodText(entry)}</Text>
          <Text style={text.body}>{entry.experienceDiscription}</Text>
        </View>
      ))}
    </ResumeSection>
  );
});

/** Shares of the width, by the length of the titles. */
const widths = [3, 4, 4, 3, 2];
/**
 * Matched with widths by position, as are the cells of each member, so all three need the same
 * number of columns. The shares add up to 16, of which the name column takes 3.
 */
const familyTitles = ['姓名', '本人关系', '工作单位', '职业', '年龄'];

/** Only that there is a family: who they are stays hidden. */
export const FamilySection = memo(function FamilySection({
  members,
}: {
  members?: FamilyMember[] | null;
}) {
  if (!members?.length) return null;
  // Only the name is read from a member, and only what initialOf makes of it is shown. The other
  // cells are fixed asterisks, whatever the record holds.
  const rows = members.map(({ name }) => [`${initialOf(name)}**`, '**', '*****', '*****', '**']);
  return (
    <ResumeSection title="家庭成员">
      {[familyTitles, ...rows].map((cells, row) => (
        <View key={row} style={[styles.tableRow, row === 0 && styles.tableHead]}>
          {cells.map((cell, column) => (
            <Text
              key={column}
              numberOfLines={1}
              style={[text.note, styles.cell, { flex: widths[column] }]}
            >
              {cell}
            </Text>
          ))}
        </View>
      ))}
    </ResumeSection>
  );
});

/**
 * A missing record, or an addTime that is absent or 0, gives no footer, so entryText is not asked
 * to format an empty time.
 */
export const EntryFooter = ({ aunt }: { aunt?: AuntRecord }) =>
  aunt?.addTime ? <Text style={[text.note, styles.footer]}>{entryText(aunt)}</Text> : null;

const { text, space, radius, grey } = viewStyle;
const { main } = viewStyle.font.color;

const styles = StyleSheet.create({
  main: { color: main },
  row: { flexDirection: 'row', marginTop: space.gap },
  entry: { rowGap: space.line },
  next: { marginTop: space.gap },
  tableRow: { flexDirection: 'row', alignItems: 'center', columnGap: space.line, height: 36 },
  tableHead: { borderRadius: radius.chip, backgroundColor: grey.page },
  cell: { textAlign: 'center' },
  footer: {
    marginTop: space.edge,
    marginHorizontal: space.edge,
    textAlign: 'center',
    color: main,
  },
});
