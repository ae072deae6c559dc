/*
 * Draws the head of a student's page: a coloured band, and over it a card with her name, source,
 * course, remark, labels and the owner of the lead. It keeps no state and navigates nowhere; each
 * press goes to a callback of the screen. It is drawn before the student has arrived as well, with
 * blanks or dashes in place of the values.
 */
import { StyleSheet, View } from 'react-native';
import { DiscButton } from '../../../kit/buttons/DiscButton';
import { Line } from '../../../kit/Line';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { RowArrow } from '../../../kit/RowArrow';
import { shownValue } from '../../../kit/ValueRow';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { joined } from '../../../services/values/joined';
import { LabelLine } from '../../../shared/labels/LabelLine';
import type { StudentFollowRecord } from '../records';

interface StudentInfoCardProps {
  /** Missing while it is loaded. */
  student?: StudentFollowRecord | null;
  /**
   * Handed to the line of labels, whether she has some or none.
   */
  onLabelAdd: () => void;
  /**
   * Runs for both captions of the button, "查看简历" and "添加简历"; the receiver has to tell the cases
   * apart by `auntId`.
   */
  onResumeAdd: () => void;
  /**
   * Called only when there is a phone number; otherwise the press does nothing.
   */
  onPhoneCall: () => void;
  onBelongClick: () => void;
}

/** Who the student is, and what she came for. */
export function StudentInfoCard({ student, ...actions }: StudentInfoCardProps) {
  // Null and undefined both become an empty object, so every field is simply undefined while she
  // is loaded. The remark still needs `student` itself to tell the cases apart: "--" means not
  // loaded, "暂无" means loaded but without a remark.
  const { studentName, studentPhone, source, courseName, remark, labels, belongUserName, auntId } =
    student ?? {};
  return (
    <View style={styles.head}>
      <View style={styles.band} />
      <View style={styles.card}>
        <View style={styles.top}>
          <View style={styles.who}>
            <Text numberOfLines={2} style={text.page}>
              {studentName}
            </Text>
            <Text style={text.body}>{joined([source, courseName], '| ')}</Text>
          </View>
          <DiscButton label={auntId ? '查看简历' : '添加简历'} onPress={actions.onResumeAdd} />
          <DiscButton
            label="打电话"
            glyph={glyphs.roundPhone}
            onPress={() => studentPhone && actions.onPhoneCall()}
          />
        </View>
        <Line />
        <Text style={styles.remark}>备注:{remark || (student ? '暂无' : '--')}</Text>
        <LabelLine labels={labels} color={font.color.main} onPress={actions.onLabelAdd} />
        <Line />
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.owner}
          onPress={actions.onBelongClick}
        >
          <Text style={text.note}>{'线索归属:  '}</Text>
          <Text numberOfLines={1} style={styles.ownerName}>
            {shownValue(belongUserName)}
          </Text>
          <RowArrow size={14} />
        </TouchableOpacity>
      </View>
    </View>
  );
}

/**
 * Must stay above the styles, which are built from these names as soon as the module runs. The
 * component reads them only when it is drawn, so it can stand before them.
 */
const { text, space, radius, font, background } = viewStyle;

/**
 * The band is taken out of the layout and drawn first, so the card starts at the same top edge and
 * covers its middle, leaving colour at the sides for 48 points.
 */
const styles = StyleSheet.create({
  head: { paddingBottom: space.edge },
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 48,
    backgroundColor: font.color.main,
  },
  card: {
    marginHorizontal: space.edge,
    borderRadius: radius.card,
    backgroundColor: background.white,
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: space.gap, padding: space.edge },
  who: { flex: 1, gap: space.line },
  remark: { ...text.note, paddingTop: space.gap, paddingHorizontal: space.edge },
  owner: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 36,
    paddingHorizontal: space.edge,
  },
  ownerName: { ...text.note, flexShrink: 1, color: font.color.c333 },
});
