import { StyleSheet, View } from 'react-native';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { calendarTime, timeOf } from './articleTimes';
import type { ArticleRecord } from './records';

/** The article of the day, with its pictures. */
export const FeaturedArticleCard = ({
  item,
  onClick,
}: {
  item: ArticleRecord;
  onClick: () => void;
}) => (
  <TouchableOpacity
    activeOpacity={1}
    accessibilityRole="button"
    style={styles.card}
    onPress={onClick}
  >
    <Text style={text.title}>{item.title}</Text>
    {!!item.imgUrlList?.length && (
      <View style={styles.pictures}>
        {item.imgUrlList.map((uri, index) => (
          <Image key={index} source={{ uri: uri ?? '' }} style={styles.picture} />
        ))}
      </View>
    )}
    <View style={styles.foot}>
      <Text style={text.hint}>{calendarTime(timeOf(item))}</Text>
      <Text style={text.hint}>{`${item.pvNum ?? 0}看过`}</Text>
      <Text style={text.hint}>{`${item.shareNum ?? 0}推广`}</Text>
    </View>
  </TouchableOpacity>
);

const { text, space, radius, grey, background } = viewStyle;

const styles = StyleSheet.create({
  card: { padding: space.edge, rowGap: space.gap, backgroundColor: background.white },
  pictures: { flexDirection: 'row', justifyContent: 'space-between', flexWrap: 'wrap', rowGap: 8 },
  picture: {
    width: '30%',
    aspectRatio: 106 / 60,
    borderRadius: radius.chip,
    backgroundColor: grey.page,
  },
  foot: { flexDirection: 'row', columnGap: space.gap },
});
