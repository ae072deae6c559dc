/*
 * Draws one applicant as a card that can be pressed, with name, job, source and phone on top and
 * the recruiter and time of entry below. Job and source are left out when there is nothing to
 * show, while the recruiter's line stays and leaves the missing name to shownValue.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '../../kit/Card';
import { shownValue } from '../../kit/ValueRow';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { timeTool } from '../../services/publicTool/timeTool';
import { shortened } from '../../services/values/graphemes';
import type { AuntPossibleRecord } from './records';
import { PhoneLink } from './PhoneLink';
import { sourceText } from './referralTexts';

interface AuntPossibleCellProps {
  item: AuntPossibleRecord;
  /**
   * Gets the whole record, so that the caller can choose what to carry on, such as phone and name
   * for a new résumé.
   */
  onPress?: (item: AuntPossibleRecord) => void;
}

/** Somebody who has applied. */
export function AuntPossibleCell({ item, onPress }: AuntPossibleCellProps) {
  const { itemName, addUserName, addTime } = item;
  // An unknown source gives no text, and its tag is then left out instead of standing empty.
  const source = sourceText(item.addSource);
  return (
    <Card hasButtons onPress={() => onPress?.(item)}>
      <View style={styles.line}>
        <Text style={text.title}>{shortened(item.name, 4, '..')}</Text>
        {!!itemName && <Text style={styles.job}>{shortened(itemName, 10, '..')}</Text>}
        {!!source && <Text style={styles.source}>{source}</Text>}
        <View style={styles.phone}>
          <PhoneLink phone={item.phone} />
        </View>
      </View>
      <Text style={text.note}>招聘人：{shownValue(addUserName)}</Text>
      <Text style={text.note}>
        录入时间：{addTime ? timeTool.YYYY_MM_DD_HH_mm_ss(addTime) : ''}
      </Text>
    </Card>
  );
}

const { text, space, radius, font, background, colours } = viewStyle;

/**
 * The first line may wrap when name, tags and phone do not fit side by side. The automatic left
 * margin keeps the phone at the right end of whichever row it lands on.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: space.line,
    rowGap: space.line,
    marginBottom: space.gap,
  },
  job: {
    ...text.tag,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: radius.tag,
    borderColor: colours.rewardItem,
    color: colours.rewardItem,
  },
  source: {
    ...text.tag,
    paddingHorizontal: 4,
    borderRadius: radius.tag,
    color: font.color.main,
    backgroundColor: background.mainThemeColor10,
  },
  phone: { marginLeft: 'auto' },
});
