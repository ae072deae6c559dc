/*
 * Draws the terms of a contract in two groups, those that the contract states and those that only
 * the shop reads, with a link for changing them. Which terms appear, in what order and with what
 * text is settled by `termsOf` and `privateTermsOf`; here each one just becomes a row.
 */
import { StyleSheet, View } from 'react-native';
import { Card, CardTitle } from '../../kit/Card';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { MessageTips } from '../../services/feedback/MessageTips';
import { privateTermsOf, termsOf, type Term } from './contractTerms';
import { SectionLink } from './SectionLink';
import type { ContractRecord } from '../../shared/contract/records';

interface ContractTermsProps {
  detail: ContractRecord;
  /**
   * Passed on to `termsOf`, where it decides whether a service fee that is 0 or missing still gets
   * a row.
   */
  addType: number;
  onModify: () => void;
}

/**
 * Rows are keyed by position because labels may repeat or be empty: custom terms bring their own
 * titles. The line above the private terms is drawn even when there are none.
 */
export const ContractTerms = ({ detail, addType, onModify }: ContractTermsProps) => (
  <Card>
    <CardTitle text="合同基本信息">
      <SectionLink text="修改合同" onPress={onModify} />
    </CardTitle>
    <Text style={styles.note}>如下内容将在电子或纸质合同中体现</Text>
    {termsOf(detail, addType).map((term, index) => (
      <TermRow key={index} {...term} />
    ))}
    <Text style={[styles.row, styles.divider]}>如下内容仅仅自己查看:</Text>
    {privateTermsOf(detail).map((term, index) => (
      <TermRow key={index} {...term} />
    ))}
  </Card>
);

function TermRow({ label, value, explanation }: Term) {
  // Title and text of the explanation become those of the alert. The button that calls this is
  // drawn only for a term that has an explanation.
  const explain = () =>
    MessageTips.showNormalAlertTips({
      ...explanation,
      buttons: [{ text: '我知道了', btnStyle: styles.known }],
    });
  return (
    <View style={styles.row}>
      <Text numberOfLines={3} style={styles.label}>
        {label}
      </Text>
      {explanation && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${explanation.title}说明`}
          hitSlop={12}
          onPress={explain}
        >
          <Icon iconCode={glyphs.paleInfo} style={styles.info} />
        </TouchableOpacity>
      )}
      <Text numberOfLines={3} style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

const { text, space, font } = viewStyle;

/**
 * `divider` is applied after `row`, so it keeps the row's border and padding but takes the look of
 * a note. A label gets at most half the width, which leaves room for the value on its right.
 */
const styles = StyleSheet.create({
  note: { ...text.note, marginTop: -space.line, marginBottom: space.gap },
  row: {
    ...viewStyle.style.borderTop,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: space.edge,
  },
  divider: { ...text.note, color: font.color.c999 },
  label: { ...text.body, flexShrink: 1, maxWidth: '50%' },
  info: { marginLeft: space.line, fontSize: 16, color: font.color.c999 },
  value: {
    ...text.body,
    flex: 1,
    marginLeft: space.edge,
    textAlign: 'right',
    color: font.color.c666,
  },
  known: { marginHorizontal: 50 },
});
