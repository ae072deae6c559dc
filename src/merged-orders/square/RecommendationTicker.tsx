/*
 * Loads recent recommendations a moment after the screen has opened and runs them through a
 * one-line ticker. The answer decides first whether the band has room at all, then what runs in
 * it. Between the two, the band can stand with its loudspeaker alone.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text } from '../../look/primitives';
import { Ticker } from '../../kit/Ticker';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useElapsed } from '../../kit/time/useElapsed';
import { useKeptRoom } from '../../kit/useKeptRoom';
import { useLoad } from '../../kit/loading/useLoad';
import { queryRecommendations } from '../api';
import type { ResumeRecommendRecord } from '../records';
import { initialOf } from '../../services/values/graphemes';

/** Milliseconds after the orders have been asked for, which matter more. */
const WAIT = 300;
const PAUSE = 3000;
const HEIGHT = 32;

/**
 * With `||` an empty first character also becomes '-', not just a missing one.
 */
const initial = (name?: string | null) => initialOf(name) || '-';

/** Names of other companies' people are told by their first character alone. */
const lineOf = ({ sourceUserName, targetUserName, resumeUserName }: ResumeRecommendRecord) =>
  `${initial(sourceUserName)}老师向${initial(targetUserName)}老师推荐了${initial(resumeUserName)}xx简历`;

/** Tells above the orders whom companies have recommended to each other lately. */
export function RecommendationTicker() {
  const { width } = useWindowDimensions();
  // The second argument is false until `WAIT` has passed and an empty argument list from then on,
  // which is what lets the load begin.
  const { value, state } = useLoad(queryRecommendations, useElapsed(WAIT) && [], {
    onlyAfterChange: true,
  });
  const records = value?.dataList;
  // Three answers: undefined while nothing has been loaded, false for an empty or missing list,
  // true for at least one record. Turning undefined into false would make "not known yet" look
  // like "nothing there".
  const isThere = value === undefined ? undefined : !!records?.length;
  const hasRoom = useKeptRoom('recommendations', isThere, state === 'failed');
  if (!hasRoom) return null;
  return (
    <View style={styles.band}>
      <Icon iconCode={glyphs.loudspeaker} style={styles.glyph} />
      {records && (
        <Ticker
          isVertical
          items={records}
          width={width - GLYPH_ROOM}
          height={HEIGHT}
          pause={PAUSE}
          renderItem={(record) => (
            <Text numberOfLines={1} style={styles.line}>
              {lineOf(record)}
            </Text>
          )}
        />
      )}
    </View>
  );
}

const { space, text, font, background } = viewStyle;
/**
 * Both side paddings and the 24 of the glyph. If `space.edge` were 12, this would be 48, leaving
 * the ticker 312 of a 360 wide window. Keep it in step with `band` and `glyph` below.
 */
const GLYPH_ROOM = 2 * space.edge + 24;

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT,
    paddingHorizontal: space.edge,
    backgroundColor: background.hint,
  },
  glyph: { width: 24, fontSize: 16, color: font.color.hint },
  line: { ...text.note, lineHeight: HEIGHT, color: font.color.hint },
});
