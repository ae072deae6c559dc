import { StyleSheet, View } from 'react-native';
import { Icon } from '../../kit/Icon';
import { Image, Text, TouchableOpacity } from '../../kit/primitives';
import { Stars } from '../../kit/Stars';
import { glyphs, type Glyph } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { timeTool } from '../../services/publicTool/timeTool';
import type { AuntComment } from '../records';
import { commenterOf, isInResume, listOf, scoresOf } from './evaluationText';

export interface AuntEvaluateItemProps {
  item: AuntComment;
  type?: 'auntDetail' | 'evaluateList';
  /** Draws the footer: a link in the résumé, the controls in the evaluation list. */
  isMore?: boolean;
  /** Draws the first row's right end: the time in the résumé, a link in the evaluation list. */
  isMoreOne?: boolean;
  onMore?: (item: AuntComment) => void;
  onDisplay?: () => void;
  onDelete?: () => void;
  onShowImage?: (urls: string[], index: number) => void;
}

/** One evaluation of a worker. */
export function AuntEvaluateItem({
  item,
  type = 'auntDetail',
  isMore = true,
  isMoreOne = true,
  onMore,
  onDisplay,
  onDelete,
  onShowImage,
}: AuntEvaluateItemProps) {
  const isInList = type === 'evaluateList';
  const time = timeTool.YYYY_MM_DD_HH_mm_ss(item.addTime);
  const pictures = listOf(item.imgUrls);
  const more = <MoreLink onPress={() => onMore?.(item)} />;
  const content = !!item.content && <Text style={styles.content}>{item.content}</Text>;

  return (
    <View>
      <View style={styles.head}>
        <Image
          source={{ uri: item.headPhoto || viewStyle.image.placeHolder }}
          style={styles.avatar}
        />
        <View style={styles.commenter}>
          <Text style={styles.name} numberOfLines={1}>
            {commenterOf(item)}
          </Text>
          {isInList && !!time && <Text style={styles.time}>{time}</Text>}
        </View>
        {isMoreOne && (isInList ? more : <Text style={styles.time}>{time}</Text>)}
      </View>
      {!isInList && content}
      <View style={[styles.scores, isInList && styles.indented]}>
        {scoresOf(item).map(({ label, score }) => (
          <View key={label} style={styles.score}>
            <Text style={styles.label} numberOfLines={1}>
              {label}
            </Text>
            <Stars score={score} size={11} />
          </View>
        ))}
      </View>
      {!!item.warning && <Text style={styles.warning}>警示信息：{item.warning}</Text>}
      {isInList && content}
      {pictures.length > 0 && (
        <View style={styles.pictures}>
          {pictures.map((uri, index) => (
            <TouchableOpacity
              key={index}
              accessibilityRole="imagebutton"
              onPress={() => onShowImage?.(pictures, index)}
            >
              <Image source={{ uri }} style={styles.picture} />
            </TouchableOpacity>
          ))}
        </View>
      )}
      {isMore &&
        (isInList ? (
          <View style={styles.controls}>
            <Control
              text="简历上是否显示"
              glyph={isInResume(item) ? glyphs.tickedCircle : glyphs.circle}
              color={isInResume(item) ? '#3271F6' : '#999999'}
              onPress={onDisplay}
            />
            <Control text="删除" glyph={glyphs.bin} color="#999999" onPress={onDelete} />
          </View>
        ) : (
          <View style={styles.footer}>{more}</View>
        ))}
    </View>
  );
}

const MoreLink = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="link" style={styles.more} onPress={onPress}>
    <Text style={styles.moreText}>查看更多</Text>
    <Icon iconCode={glyphs.arrow} style={styles.moreText} />
  </TouchableOpacity>
);

interface ControlProps {
  text: string;
  glyph: Glyph;
  color: string;
  onPress?: () => void;
}

const Control = ({ text, glyph, color, onPress }: ControlProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.control} onPress={() => onPress?.()}>
    <Icon iconCode={glyph} style={[styles.glyph, { color }]} />
    <Text style={styles.controlText}>{text}</Text>
  </TouchableOpacity>
);

const pictureSide = (viewStyle.device.width - 32 - 32 - 50 - 15) / 3;

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center' },
  avatar: { width: 40, height: 40, borderRadius: 20, backgroundColor: '#F5F5F5' },
  commenter: { flex: 1, marginHorizontal: 10 },
  name: { fontSize: 15, fontWeight: '500', color: '#333333' },
  time: { fontSize: 12, lineHeight: 18, color: '#999999' },
  content: { marginTop: 8, fontSize: 14, lineHeight: 20, color: '#333333' },
  scores: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 6 },
  // The longest labels would not fit a narrow phone.
  indented: { marginLeft: viewStyle.device.width < 360 ? 0 : 50 },
  score: { width: '50%', flexDirection: 'row', alignItems: 'center', paddingVertical: 3 },
  label: { flexShrink: 1, minWidth: 44, marginRight: 4, fontSize: 11, color: '#999999' },
  warning: { marginTop: 8, fontSize: 14, lineHeight: 20, color: '#E80D0D' },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 10 },
  picture: {
    width: pictureSide,
    height: pictureSide,
    borderRadius: 8,
    backgroundColor: '#F5F5F5',
  },
  footer: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: 4 },
  more: { flexDirection: 'row', alignItems: 'center', paddingVertical: 6 },
  moreText: { fontSize: 13, color: '#999999' },
  controls: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 8 },
  control: { flexDirection: 'row', alignItems: 'center', paddingVertical: 6 },
  glyph: { marginRight: 6, fontSize: 18 },
  controlText: { fontSize: 13, color: '#666666' },
});
