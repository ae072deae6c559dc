import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { resized } from '../../look/pictures';
import { RowArrow } from '../../kit/RowArrow';
import { StateTag } from '../../kit/StateTag';
import { viewStyle } from '../../look/viewStyle';
import { heDanPictures } from '../pictures';
import { ageText } from '../../shared/worker/ageText';
import type { RecommendedResume } from '../records';
import { initialOf } from '../../services/values/graphemes';

const { font, colours, text, space } = viewStyle;

const feedbackColors: Record<string, string> = {
  已查看: font.color.green,
  有意向: font.color.orange,
  合适: colours.alarm,
  不合适: colours.unfit,
};

interface ReceivedResumeProps {
  resume: RecommendedResume;
  isOrderOpen: boolean;
  /** The order is the user's own, or else whether he has recommended the worker. */
  isOwner: boolean;
  isOwn: boolean;
  onPress: () => void;
  onCall: () => void;
  onShare: () => void;
}

/** A worker whom a company has recommended for the order. Others see hardly more than her family name. */
export function ReceivedResume({
  resume,
  isOrderOpen,
  isOwner,
  isOwn,
  onPress,
  onCall,
  onShare,
}: ReceivedResumeProps) {
  const { name, age, province, workingLife, feedbackComment } = resume;
  const recommender = resume.recommendUserName ? `${resume.recommendUserName}推荐` : '';
  const facts = isOwn ? [ageText(age), province].filter(Boolean) : [];
  const feedbackColor =
    isOrderOpen && feedbackComment
      ? (feedbackColors[feedbackComment] ?? font.color.main)
      : font.color.c999;
  const feedback = (
    <View style={styles.feedback}>
      <Text style={[text.body, { color: feedbackColor }]}>{feedbackComment || '待查看'}</Text>
      <RowArrow />
    </View>
  );
  return (
    <View style={styles.entry}>
      <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onPress}>
        <Image
          source={{ uri: resized(resume.auntHeadPhoto || heDanPictures.avatar) }}
          style={styles.photo}
        />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={text.body}>
            <Text style={styles.name}>{initialOf(name)}</Text>
            {facts.map((fact) => ` | ${fact}`).join('')}
          </Text>
          {isOwn && <Text style={text.note}>{workingLife || 0}年经验</Text>}
          {isOwner && <Text style={text.note}>{recommender}</Text>}
        </View>
        <View style={styles.side}>
          {isOwner ? (
            <>
              {feedback}
              <Text style={text.hint}>{resume.recommendTimeDesc || '0'}</Text>
            </>
          ) : (
            <>
              {(isOwn || !!recommender) && (
                <StateTag text={isOwn ? '我推荐的' : recommender} color={font.color.main} />
              )}
              {isOwn && feedback}
            </>
          )}
        </View>
      </TouchableOpacity>
      {isOwner && (
        <View style={styles.buttons}>
          <Button outlined size="small" title="联系推荐人" style={styles.button} onPress={onCall} />
          <Button
            outlined
            size="small"
            title="分享简历"
            style={styles.button}
            color={isOrderOpen ? font.color.main : font.color.c999}
            onPress={onShare}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { paddingVertical: space.edge },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: space.edge },
  photo: { width: 48, height: 48, borderRadius: 24 },
  texts: { flex: 1 },
  name: { ...text.title, fontWeight: 'bold' },
  side: { alignItems: 'flex-end', maxWidth: '60%', rowGap: space.line },
  feedback: { flexDirection: 'row', alignItems: 'center', columnGap: space.line },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    columnGap: space.gap,
    marginTop: space.gap,
  },
  button: { minWidth: 80 },
});
