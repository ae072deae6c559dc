/*
 * Chooses the two ends of a course row's last line by the kind of list. `endsOf` first works out
 * whether the course is free and what its price reads, then each mode picks from price, state,
 * text and button. Presses go straight to `onMain` or `onSale`; nothing is changed here, so the
 * line shows a new state only when it gets a new course.
 */
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '../kit/buttons/Button';
import { Image, Text } from '../look/primitives';
import { viewStyle } from '../look/viewStyle';
import { settings } from '../config/settings';
import { isSame } from '../services/values/isSame';
import { yuanOf } from '../services/values/money';
import { hasPrice, isFree, isOnShelf, marketPriceOf, salePriceOf } from './coursePrice';
import { ClassCellType, type ClassCellMode } from './enums';
import type { CourseRecord } from './records';

interface CoursePriceLineProps {
  course: CourseRecord;
  type?: ClassCellMode;
  /**
   * In `class_manager` the same callback serves both buttons, so the receiver has to tell from the
   * course whether to put it on the shelf or take it off.
   */
  onMain: () => void;
  onSale: () => void;
}

/**
 * Built once when the module loads, so the image host must be set by then.
 */
const discount = `${settings.hosts.image}/queloresource/appimage/record_class_recommand_discount.png`;

/** The last line of a course's row: what it costs or how it stands, and what can be done. */
export const CoursePriceLine = (props: CoursePriceLineProps) => (
  <View style={styles.line}>{endsOf(props)}</View>
);

/**
 * Returns fragments, not a view of its own: the ends must be direct children of the flex row for
 * `space-between` to push them apart.
 */
function endsOf({ course, type, onMain, onSale }: CoursePriceLineProps) {
  const free = isFree(course);
  // A course without a price shows "--", so that it is not taken for a free one.
  const price = hasPrice(course) ? yuanOf(salePriceOf(course)) : '--';
  switch (type) {
    case ClassCellType.class_manager:
      return isOnShelf(course) ? (
        <>
          <Text style={styles.onShelf}>课程已上架</Text>
          <SmallButton outlined title="下架该课程" onPress={onMain} />
        </>
      ) : (
        <>
          <Text style={styles.offShelf}>课程已下架</Text>
          <SmallButton title="上架该课程" onPress={onMain} />
        </>
      );
    // The only mode that uses `onSale`. A course on the shelf can be promoted; one that is off it
    // must first be put there.
    case ClassCellType.class_list:
      return (
        <>
          {free ? <Free /> : <Price text={price} style={styles.coursePrice} />}
          {isOnShelf(course) ? (
            <SmallButton title="推广招生" style={styles.orange} onPress={onMain} />
          ) : (
            <SmallButton outlined title="去上架" onPress={onSale} />
          )}
        </>
      );
    // Only `saleMode` 2 brings a right end: a button while `isBuy` is 0, otherwise the word that
    // it is bought. In any other sale mode the price stands alone.
    case ClassCellType.commercial_College:
      return (
        <>
          {free ? <Free isBold /> : <Price text={price} />}
          {isSame(course.saleMode, 2) &&
            (isSame(course.isBuy, 0) ? (
              <SmallButton title="立即购买" style={styles.orange} onPress={onMain} />
            ) : (
              <Text style={styles.bought}>已购买</Text>
            ))}
        </>
      );
    case ClassCellType.commercial_College_buy:
      return <Text style={styles.lessons}>{course.lessonCount || 0}个课时</Text>;
    // Takes `commercial_college_recommend` and rows without a mode. It offers no button, so
    // neither callback is called from here.
    default:
      return free ? (
        <Free />
      ) : (
        <>
          <View style={styles.market}>
            <Text numberOfLines={1} style={styles.marketPrice}>
              原价￥{yuanOf(marketPriceOf(course))}
            </Text>
            <Image source={{ uri: discount }} style={styles.discount} />
          </View>
          <Text style={styles.reduced}>{price}元</Text>
        </>
      );
  }
}

const Free = ({ isBold = false }) => <Text style={[styles.free, isBold && styles.bold]}>免费</Text>;

/**
 * Shrinks its type to stay on one line, so that a long price does not push the button out of the
 * row.
 */
const Price = ({ text, style }: { text: string; style?: { color: string } }) => (
  <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.price, style]}>
    <Text style={styles.sign}>¥</Text>
    {text}
  </Text>
);

/**
 * `size` follows the spread, so a caller cannot change it; the caller's `style` comes last, so
 * `styles.orange` wins.
 */
const SmallButton = ({ style, ...button }: ButtonProps) => (
  <Button {...button} size="small" style={[styles.button, style]} />
);

const { font, background, space, colours } = viewStyle;

/**
 * The line is as high as its buttons, 25, so rows with and without one keep the same height. When
 * room is short the struck-out market price gives way, since `reduced` must not shrink.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: space.line,
    height: 25,
  },
  onShelf: { fontSize: 12, color: colours.settled },
  offShelf: { fontSize: 12, color: colours.coursePrice },
  coursePrice: { color: colours.coursePrice },
  free: { fontSize: 14, color: font.color.orange },
  bold: { fontWeight: 'bold' },
  price: { flexShrink: 1, fontSize: 16, color: font.color.orange },
  sign: { fontSize: 10 },
  bought: { fontSize: 12, color: font.color.c999 },
  lessons: { fontSize: 12, color: font.color.main },
  market: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', columnGap: space.line },
  marketPrice: {
    flexShrink: 1,
    fontSize: 12,
    color: font.color.c999,
    textDecorationLine: 'line-through',
  },
  discount: { width: 20, height: 16 },
  reduced: { flexShrink: 0, fontSize: 16, fontWeight: '600', color: font.color.orange },
  button: { minWidth: 72, height: 25 },
  orange: { backgroundColor: background.orange },
});
