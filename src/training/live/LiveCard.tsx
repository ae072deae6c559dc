/*
 * Draws a live course for a list, with the cover beside a pane that tells its state, and the name,
 * counts and price below. The liveState, turned into a number, governs the glyph, the wording, the
 * countdown and the colours of that pane. A state that is none of the three known ones looks like
 * a waiting course with its starting time, but gets no countdown.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Card } from '../../kit/Card';
import { shownValue } from '../../kit/ValueRow';
import { Icon } from '../../look/Icon';
import { Image, Text } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { resized } from '../../look/pictures';
import { viewStyle } from '../../look/viewStyle';
import { yuanOf } from '../../services/values/money';
import { timeTool } from '../../services/publicTool/timeTool';
import { isFree } from '../coursePrice';
import type { CourseRecord } from '../records';
import { LiveCountdown } from './LiveCountdown';
import { ENDED, ON_AIR, WAITING } from './liveStates';

interface LiveCardProps {
  course: CourseRecord;
  /**
   * Receives the whole course, so one handler can serve a list of cards.
   */
  onPress: (course: CourseRecord) => void;
}

/**
 * Asks for the picture fitted into 352 by 196 with its proportions kept, which is close to the
 * 16:9 of the pane.
 */
const COVER = '?x-oss-process=image/resize,m_lfit,w_352,h_196';

const stateGlyphs = { [WAITING]: glyphs.planned, [ON_AIR]: glyphs.onAir, [ENDED]: glyphs.offAir };

/**
 * Waiting and unknown states share the last line, which gives the starting time. Number lets a
 * state sent as a string pass the strict comparisons.
 */
function stateText({ liveState, beginTime }: CourseRecord): string {
  const state = Number(liveState);
  if (state === ON_AIR) return '直播进行中';
  if (state === ENDED) return '直播全部结束';
  return `${shownValue(timeTool.shortTime(beginTime, 'MM-DD HH:mm'))} 开始直播`;
}

/** A live course: its cover, and when it is or was on air. */
export function LiveCard({ course, onPress }: LiveCardProps) {
  const { name, coverUrl, beginTime, lessonCount, studentCount, salePrice } = course;
  // The cast only satisfies the lookup in stateGlyphs. At run time the number may be no key, or
  // NaN for a missing state, which is why the lookup falls back to the planned glyph.
  const state = Number(course.liveState) as keyof typeof stateGlyphs;
  // Greys the pane, its glyph and its text together; the grey styles come last in their arrays and
  // so win over the orange ones.
  const hasEnded = state === ENDED;
  // Where a countdown with hundreds of days would reach the edges.
  const isNarrow = useWindowDimensions().width < 344;
  // The countdown needs a beginTime as well as the waiting state, and the double negation keeps a
  // 0 from being rendered as text in a View. Missing counts read as 0. isFree is asked before the
  // price, so a free course shows 免费 and its salePrice is not formatted.
  return (
    <Card style={styles.card} onPress={() => onPress(course)}>
      <View style={styles.panes}>
        <Image
          source={{ uri: coverUrl ? resized(coverUrl, COVER) : viewStyle.image.imageError }}
          style={styles.pane}
        />
        <View style={[styles.pane, styles.state, hasEnded && styles.over]}>
          <Icon
            iconCode={stateGlyphs[state] ?? glyphs.planned}
            style={[styles.glyph, hasEnded && styles.grey]}
          />
          {state === WAITING && !!beginTime && (
            <LiveCountdown
              beginTime={beginTime}
              style={{ columnGap: isNarrow ? 1 : 2 }}
              textStyle={isNarrow ? text.tag : text.note}
              numberStyle={styles.number}
              numberBgStyle={styles.box}
            />
          )}
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[styles.stateText, hasEnded && styles.grey]}
          >
            {stateText(course)}
          </Text>
        </View>
      </View>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      <View style={styles.foot}>
        <Text style={text.hint}>{`${lessonCount ?? 0}直播课时  ${studentCount ?? 0}学员`}</Text>
        {isFree(course) ? (
          <Text style={[styles.price, styles.free]}>免费</Text>
        ) : (
          <Text style={styles.price}>{yuanOf(salePrice)}元</Text>
        )}
      </View>
    </Card>
  );
}

const { text, space, font, colours, background, grey, border } = viewStyle;

/**
 * The card drops its padding so that the panes reach its edges, and the texts bring their own.
 * Both panes are half as wide as the card and 16:9, hence equally high: a card of 320 gives two
 * panes of 160 by 90.
 */
const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden', rowGap: space.gap, paddingBottom: space.edge },
  panes: { flexDirection: 'row' },
  pane: { width: '50%', aspectRatio: 16 / 9 },
  state: {
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: space.line,
    backgroundColor: colours.orangeTag,
  },
  over: { backgroundColor: grey.page },
  glyph: { fontSize: 22, color: font.color.orange },
  grey: { color: font.color.c999 },
  number: { fontSize: 12, color: font.color.orange },
  box: {
    minWidth: 20,
    height: 20,
    paddingHorizontal: 2,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: border.color.DCDCDC,
    backgroundColor: background.white,
  },
  stateText: { ...text.note, paddingHorizontal: space.line, color: font.color.orange },
  name: { ...text.title, paddingHorizontal: space.edge },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.edge,
  },
  price: { ...text.title, color: colours.alarm },
  free: { color: font.color.green },
});
