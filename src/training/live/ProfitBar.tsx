/*
 * Shows what the company earns from a sale of the course, next to buttons for promoting it and for
 * viewing its students. A tap on the amount unfolds a panel that explains the profit, and the open
 * state is kept here. The buttons carry no logic of their own and call what the screen passes in.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FoldLabel } from '../../kit/form/FoldToggle';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { yuanOf } from '../../services/values/money';
import type { CourseRecord } from '../records';

interface ProfitBarProps {
  course: CourseRecord;
  onPromote: () => void;
  onStudents: () => void;
}

/**
 * Fixed text: its sample of 1000元 at 90% giving 900元 is not worked out from the course shown.
 */
const explanation =
  '推广的直播课每成功购买一单，即可按照收益比例获得收益。如课程售价1000元，收益90%，推广成功购买后即可获1000元*90%，即900元，收益会直接转入TorvinHomvera账户，随时提现。直播课产生的网络流量服务费，目前由TorvinHomvera系统承担。';

/** What a sale of a live course earns, and the ways to more of them. */
export function ProfitBar({ course, onPromote, onStudents }: ProfitBarProps) {
  // Starts folded, and is forgotten when the bar is unmounted.
  const [isOpen, setOpen] = useState(false);
  // The amount earned is read from the record and not computed from price and rate here. The rate
  // is printed just as it was sent, so it must bring its own percent sign, and a missing one
  // leaves its place blank.
  const { companyProfit, salePrice, companyProfitRate } = course;
  // The panel comes before the bar in the column, so it opens above it and the buttons keep their
  // place at the bottom.
  return (
    <View>
      {isOpen && (
        <View style={styles.panel}>
          <Text style={text.title}>推广收益说明</Text>
          <Text style={text.note}>{explanation}</Text>
        </View>
      )}
      <View style={styles.bar}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityState={{ expanded: isOpen }}
          style={styles.profit}
          onPress={() => setOpen(!isOpen)}
        >
          <View style={styles.line}>
            <Text numberOfLines={1} adjustsFontSizeToFit style={styles.sum}>
              {`招生收益  ${yuanOf(companyProfit)}元`}
            </Text>
            <FoldLabel isOpen={isOpen} openText="" closeText="" />
          </View>
          <Text numberOfLines={1} adjustsFontSizeToFit style={text.hint}>
            课程售价{yuanOf(salePrice)}元,收益{companyProfitRate ?? ''}
          </Text>
        </TouchableOpacity>
        <TwoLines title={'推广\n招生'} isOrange onPress={onPromote} />
        <TwoLines title={'查看\n学员'} onPress={onStudents} />
      </View>
    </View>
  );
}

interface TwoLinesProps {
  /**
   * Carries its own line break. Two lines of height 18 take 36 of the button's 44, so a third
   * would not fit.
   */
  title: string;
  isOrange?: boolean;
  onPress: () => void;
}

/**
 * The orange style comes second in the list, so its background replaces the main colour; without
 * isOrange the entry is ignored.
 */
const TwoLines = ({ title, isOrange, onPress }: TwoLinesProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    style={[styles.button, isOrange && styles.orange]}
    onPress={onPress}
  >
    <Text style={styles.buttonText}>{title}</Text>
  </TouchableOpacity>
);

const { text, space, radius, font, background, bottomSafeHeight, style } = viewStyle;

/**
 * On a phone without a safe area at the bottom the inset is 0, and || then puts the ordinary gap
 * there, so that the buttons do not touch the edge.
 */
const styles = StyleSheet.create({
  panel: {
    ...style.borderBottom,
    padding: space.edge,
    rowGap: space.gap,
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    backgroundColor: background.white,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.gap,
    paddingTop: space.gap,
    paddingHorizontal: space.edge,
    paddingBottom: bottomSafeHeight || space.gap,
    backgroundColor: background.white,
  },
  profit: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center' },
  sum: { ...text.title, flexShrink: 1 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 44,
    borderRadius: radius.chip,
    backgroundColor: font.color.main,
  },
  orange: { backgroundColor: background.orange },
  buttonText: { fontSize: 14, lineHeight: 18, color: font.color.white, textAlign: 'center' },
});
