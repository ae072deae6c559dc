import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../kit/Icon';
import { Image, Text, TouchableOpacity } from '../../kit/primitives';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { joined } from '../../services/joined';
import { getAuntStateColor } from '../getAuntStateColor';
import type { ChooseAuntItem } from './chooserItems';

interface ChooserRowProps {
  item: ChooseAuntItem;
  /** Absent while only one worker is chosen. */
  isChosen?: boolean;
  needState: boolean;
  onPress: (item: ChooseAuntItem) => void;
  /** The bar under the row stands only with these. */
  onShare?: (item: ChooseAuntItem) => void;
  onCall?: (item: ChooseAuntItem) => void;
}

const factsOf = ({ identity, skills, detail }: ChooseAuntItem): string =>
  joined([
    !!identity?.age && `${identity.age}岁`,
    !!skills?.workingLife && `| ${skills.workingLife}年经验`,
    detail?.nativePlace && `| ${detail.nativePlace}人`,
  ]);

/** One worker of the chooser. */
export const ChooserRow = memo(function ChooserRow({
  item,
  isChosen,
  needState,
  onPress,
  onShare,
  onCall,
}: ChooserRowProps) {
  const { insuredNo, identity, jobStatus, jobIntensionsList, description } = item;
  const color = getAuntStateColor(jobStatus);
  const ending = insuredNo ? `(*${insuredNo.slice(-4)})` : '';
  return (
    <View style={styles.card}>
      <TouchableOpacity
        accessibilityRole={isChosen === undefined ? 'button' : 'checkbox'}
        accessibilityState={{ checked: isChosen }}
        style={styles.row}
        onPress={() => onPress(item)}
      >
        <Image
          source={{ uri: viewStyle.getDefaultAuntAvater(item.auntHeadPhoto) }}
          style={styles.photo}
        />
        <View style={styles.facts}>
          <View style={styles.line}>
            <Text style={styles.name} numberOfLines={1}>
              {joined([identity?.name ?? item.insuredName, ending])}
            </Text>
            {needState && (
              <Text style={[styles.state, { color, borderColor: color }]}>
                {jobStatus || '待岗'}
              </Text>
            )}
          </View>
          <Text style={styles.text} numberOfLines={1}>
            {factsOf(item)}
          </Text>
          {!!jobIntensionsList?.length && (
            <View style={styles.jobs}>
              <Text style={styles.jobsText} numberOfLines={1}>
                {jobIntensionsList.slice(0, 3).join(',')}
              </Text>
            </View>
          )}
        </View>
        {isChosen !== undefined && (
          <Icon
            iconCode={isChosen ? glyphs.tickedCircle : glyphs.circle}
            style={[styles.mark, { color: isChosen ? viewStyle.font.color.main : '#ccc' }]}
          />
        )}
      </TouchableOpacity>
      {!!description?.description && (
        <Text style={styles.description} numberOfLines={1}>
          {description.description}
        </Text>
      )}
      {onShare && onCall && (
        <View style={styles.bar}>
          <TouchableOpacity
            accessibilityRole="button"
            style={styles.button}
            onPress={() => onShare(item)}
          >
            <Text style={styles.share}>分享</Text>
          </TouchableOpacity>
          <TouchableOpacity
            accessibilityRole="button"
            style={[styles.button, styles.filled]}
            onPress={() => onCall(item)}
          >
            <Text style={styles.call}>打电话</Text>
          </TouchableOpacity>
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingVertical: 12, backgroundColor: '#FFFFFF' },
  row: { flexDirection: 'row', alignItems: 'center' },
  photo: { width: 80, height: 80, borderRadius: 4, borderWidth: 1, borderColor: '#dcdcdc' },
  facts: { flex: 1, marginLeft: 12 },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, marginRight: 8, fontSize: 16, fontWeight: 'bold', color: '#333333' },
  state: { paddingHorizontal: 6, fontSize: 11, lineHeight: 18, borderWidth: 1, borderRadius: 2 },
  text: { marginTop: 6, fontSize: 12, color: '#666666' },
  jobs: {
    maxWidth: 162,
    marginTop: 8,
    paddingHorizontal: 4,
    alignSelf: 'flex-start',
    borderWidth: 0.5,
    borderRadius: 2,
    borderColor: '#DCDCDC',
  },
  jobsText: { fontSize: 11, lineHeight: 18, color: '#666666' },
  mark: { marginLeft: 12, fontSize: 20 },
  description: { marginTop: 8, fontSize: 12, color: '#666' },
  bar: { height: 49, marginBottom: -8, flexDirection: 'row', justifyContent: 'flex-end', gap: 12 },
  button: {
    width: 79,
    height: 32,
    marginTop: 10,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: '#3271F6',
    alignItems: 'center',
    justifyContent: 'center',
  },
  filled: { backgroundColor: '#3271F6' },
  share: { fontSize: 14, color: '#3271F6' },
  call: { fontSize: 14, color: '#FFFFFF' },
});
