import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SingleChooseBtn } from '../../kit/buttons/SingleChooseBtn';
import { thumbnail } from '../../kit/form/items/thumbnail';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { Stars } from '../../kit/Stars';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { timeTool } from '../../services/publicTool/timeTool';
import type { AuntComment } from '../../shared/worker/records';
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
  // No room for a time beside the commenter, and for the longest labels beside the avatar's column.
  const isNarrow = useWindowDimensions().width < 360;
  const time = timeTool.YYYY_MM_DD_HH_mm_ss(item.addTime);
  const isTimeBelow = !!time && (isInList || (isMoreOne && isNarrow));
  const pictures = listOf(item.imgUrls);
  const more = <MoreLink onPress={() => onMore?.(item)} />;
  const content = !!item.content && <Text style={[text.body, styles.content]}>{item.content}</Text>;

  return (
    <View>
      <View style={styles.head}>
        <Image
          source={{ uri: item.headPhoto || viewStyle.image.placeHolder }}
          style={styles.avatar}
        />
        <View style={styles.commenter}>
          <Text style={[text.body, styles.name]} numberOfLines={2}>
            {commenterOf(item)}
          </Text>
          {isTimeBelow && <Text style={text.note}>{time}</Text>}
        </View>
        {isMoreOne && (isInList ? more : !isNarrow && <Text style={text.note}>{time}</Text>)}
      </View>
      {!isInList && content}
      <View style={[styles.scores, isInList && !isNarrow && styles.indented]}>
        {scoresOf(item).map(({ label, score }) => (
          <View key={label} style={styles.score}>
            <Text style={[text.tag, styles.label]} numberOfLines={1}>
              {label}
            </Text>
            <Stars score={score} size={11} />
          </View>
        ))}
      </View>
      {!!item.warning && <Text style={[text.body, styles.warning]}>警示信息：{item.warning}</Text>}
      {isInList && content}
      {pictures.length > 0 && (
        <View style={styles.pictures}>
          {pictures.map((uri, index) => (
            <TouchableOpacity
              key={index}
              accessibilityRole="imagebutton"
              style={styles.picture}
              onPress={() => onShowImage?.(pictures, index)}
            >
              <Image source={{ uri: thumbnail(uri) }} style={StyleSheet.absoluteFill} />
            </TouchableOpacity>
          ))}
        </View>
      )}
      {isMore &&
        (isInList ? (
          <View style={styles.controls}>
            <SingleChooseBtn
              title="简历上是否显示"
              fontSize={18}
              titleStyle={text.body}
              checked={isInResume(item)}
              click={onDisplay}
            />
            <TouchableOpacity
              isFinal
              accessibilityRole="button"
              hitSlop={{ top: 6, bottom: 6 }}
              style={styles.link}
              onPress={() => onDelete?.()}
            >
              <Icon iconCode={glyphs.bin} style={styles.bin} />
              <Text style={text.body}>删除</Text>
            </TouchableOpacity>
          </View>
        ) : (
          <View style={styles.footer}>{more}</View>
        ))}
    </View>
  );
}

const MoreLink = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="link" style={styles.link} onPress={onPress}>
    <Text style={text.note}>查看更多</Text>
    <RowArrow size={12} />
  </TouchableOpacity>
);

const { text, space, radius, grey } = viewStyle;
const AVATAR = 40;

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2, backgroundColor: grey.page },
  commenter: { flex: 1 },
  name: { fontWeight: 'bold' },
  content: { marginTop: space.gap },
  scores: { flexDirection: 'row', flexWrap: 'wrap', marginTop: space.line },
  indented: { marginLeft: 50 },
  score: { width: '50%', flexDirection: 'row', alignItems: 'center', paddingVertical: 2 },
  label: { flexShrink: 1, minWidth: 44, marginRight: space.line },
  warning: { marginTop: space.gap, color: viewStyle.colours.alarm },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: space.gap },
  picture: {
    width: '26%',
    aspectRatio: 1,
    overflow: 'hidden',
    borderRadius: radius.card,
    backgroundColor: grey.page,
  },
  footer: { flexDirection: 'row', justifyContent: 'flex-end' },
  link: { flexDirection: 'row', alignItems: 'center', paddingVertical: space.line },
  controls: { flexDirection: 'row', justifyContent: 'space-between', marginTop: space.gap },
  bin: { marginRight: space.line, fontSize: 18, color: viewStyle.font.color.c999 },
});
