/*
 * Draws the top of a course page: cover, name and subtitle, a rating line, a price line, and last
 * either the revenue box or a plain strip. It loads and keeps nothing; all it shows comes from the
 * course record and the props. Prices leave the helpers of coursePrice in fen and pass through
 * yuanOf before they are shown. The certificate button is built once and then placed in the rating
 * line or, for unrated courses, in the price line.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { Stars } from '../../kit/Stars';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { isMarked } from '../../services/values/isSame';
import { yuanOf } from '../../services/values/money';
import { isFree, marketPriceOf, salePriceOf } from '../coursePrice';
import type { CourseRecord } from '../records';

interface CourseHeadProps {
  course: CourseRecord;
  /**
   * Three cases are told apart: undefined shows "--分", null or 0 shows "暂无评分", and a score above 0
   * shows stars with a figure. The figure is cut to one decimal and loses a trailing zero: 4.66
   * becomes 4.7, and 4.0 becomes 4.
   */
  score?: number | null;
  /** Courses of the cloud classroom have no comments, and so no rating. */
  isUnrated?: boolean;
  /** What a sale earns, where the company sells the course. */
  revenue?: string;
  /**
   * Can only be called when the course has at least one certificate, since the button is not drawn
   * otherwise.
   */
  onCertificates: () => void;
}

/** What a course is called, how it is rated and what it costs. */
export function CourseHead({
  course,
  score,
  isUnrated = false,
  revenue,
  onCertificates,
}: CourseHeadProps) {
  const { coverUrl, name, subTitle, certs, promotion, studyCount } = course;
  // The double negation matters: a bare length of 0 would be rendered as a number outside a Text,
  // which React Native refuses. False is drawn as nothing, so a missing and an empty list look
  // alike.
  const certificates = !!certs?.length && (
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={8}
      style={styles.certificates}
      onPress={onCertificates}
    >
      <Icon iconCode={glyphs.seal} style={styles.seal} />
      <Text style={styles.certificatesText}>{'本课程含证书 >'}</Text>
    </TouchableOpacity>
  );
  // For an unrated course the whole rating line goes, and the certificate button takes the place
  // of the study count at the end of the price line. A course that isFree accepts shows neither
  // sale nor market price, whatever the record holds. An empty revenue text counts as none and
  // leaves the strip.
  return (
    <View style={styles.head}>
      <Image source={{ uri: coverUrl || viewStyle.image.imageError }} style={styles.cover} />
      <View style={styles.block}>
        <Text style={text.page}>{name}</Text>
        {!!subTitle && <Text style={styles.subTitle}>{subTitle}</Text>}
        {!isUnrated && (
          <View style={styles.line}>
            {score && score > 0 ? (
              <View style={styles.rating}>
                <Stars score={score} size={16} />
                <Text style={styles.score}>{Number(Number(score).toFixed(1))}分</Text>
              </View>
            ) : (
              <Text style={text.hint}>{score === undefined ? '--分' : '暂无评分'}</Text>
            )}
            {certificates}
          </View>
        )}
        <View style={styles.line}>
          {isFree(course) ? (
            <Text style={[styles.price, styles.free]}>免费</Text>
          ) : (
            <Text numberOfLines={1} style={styles.prices}>
              <Text style={styles.price}>{yuanOf(salePriceOf(course))}元</Text>
              {'  '}
              <Text style={styles.market}>原价￥{yuanOf(marketPriceOf(course))}元</Text>
            </Text>
          )}
          <View style={styles.end}>
            {isMarked(promotion) && <Text style={styles.promotion}>双师推广课</Text>}
            {isUnrated ? certificates : <Text style={text.hint}>{studyCount ?? 0}人学习</Text>}
          </View>
        </View>
      </View>
      {revenue ? (
        <View style={styles.revenue}>
          <Text style={styles.revenueTitle}>推广收益说明</Text>
          <Text style={text.note}>{revenue}</Text>
        </View>
      ) : (
        <View style={styles.gap} />
      )}
    </View>
  );
}

/**
 * Stands below the component, which reads these names only when it renders, after the module has
 * run. It must stay above the styles, which read them at once.
 */
const { text, space, radius, font, background, colours, grey } = viewStyle;

/**
 * Spread presets come first in each style, so that the colours after them win. A line may wrap, so
 * long prices push the end group below instead of squeezing it out.
 */
const styles = StyleSheet.create({
  head: { backgroundColor: background.white },
  cover: { aspectRatio: 16 / 9 },
  block: { rowGap: space.line, padding: space.edge },
  subTitle: { ...text.body, color: font.color.c999 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: space.gap,
    minHeight: 28,
  },
  rating: { flexDirection: 'row', alignItems: 'center', columnGap: space.line },
  score: { ...text.body, color: font.color.yellow1 },
  certificates: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.line,
    paddingHorizontal: space.gap,
    paddingVertical: 2,
    borderRadius: radius.chip,
    backgroundColor: background.hint,
  },
  seal: { fontSize: 12, color: font.color.hint },
  certificatesText: { ...text.note, color: font.color.hint },
  prices: { flexShrink: 1 },
  price: { ...text.figure, color: font.color.orange },
  free: { color: font.color.green },
  market: { ...text.hint, textDecorationLine: 'line-through' },
  end: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  promotion: {
    ...text.tag,
    paddingHorizontal: space.line,
    borderWidth: 1,
    borderRadius: radius.tag,
    borderColor: font.color.orange,
    color: font.color.orange,
  },
  revenue: {
    rowGap: space.line,
    marginHorizontal: space.edge,
    marginBottom: space.edge,
    padding: space.edge,
    borderRadius: radius.chip,
    backgroundColor: colours.orangeTag,
  },
  revenueTitle: { ...text.body, fontWeight: 'bold' },
  gap: { height: space.gap, backgroundColor: grey.page },
});
