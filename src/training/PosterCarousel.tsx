/*
 * Shows posters in a pager between two arrows, with a dot for each below. An arrow asks the pager
 * to move and tells the caller; the pager then reports its page through `onChangeTab`, which sets
 * `chosen`, and from that follow the current dot and the arrows that are off. The place is kept as
 * a number, not as an address, so it survives an exchange of the pictures.
 */
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { TabView, type TabViewHandle } from '../kit/bars/TabView';
import { Icon } from '../look/Icon';
import { Image, TouchableOpacity } from '../look/primitives';
import { glyphs, type Glyph } from '../look/glyphs';
import { viewStyle } from '../look/viewStyle';

interface PosterCarouselProps {
  imageUrls: readonly string[];
  /** Told the poster that each step leads to. */
  switchCallback?: (url: string, index: number) => void;
}

/** Posters, one at a time. Other pictures may take the place of the same posters while they show. */
export function PosterCarousel({ imageUrls, switchCallback }: PosterCarouselProps) {
  const pager = useRef<TabViewHandle>(null);
  // On a screen of 390 × 844 the width decides: (390 - 128) × 5 / 3 is about 437 high and 262
  // wide. On one of 1024 × 768 the cap does: 0.7 × 768 is about 538.
  const screen = useWindowDimensions();
  /** Posters are three wide and five high; beside them stand the arrows and the card's edges. */
  const height = Math.min(((screen.width - AROUND) * 5) / 3, screen.height * 0.7);
  const [chosen, setChosen] = useState(0);
  // Kept at 0 for an empty list; -1 would make `index` negative and leave both arrows on.
  const last = Math.max(imageUrls.length - 1, 0);
  // A shorter list may leave `chosen` beyond its end: with 4 chosen and two posters left, `index`
  // is 1.
  const index = Math.min(chosen, last);

  // Does not check `to`: the arrows are off at both ends, and that alone keeps it within the list.
  // It leaves `chosen` to the pager's report, so the two cannot disagree.
  const step = (to: number) => {
    pager.current?.goToPage(to);
    switchCallback?.(imageUrls[to]!, to);
  };
  // An empty list still gives one blank page, so the pager has something to show and the card
  // keeps its size. Titles come from the position and stay the same when the pictures change.
  const pages = (imageUrls.length ? imageUrls : ['']).map((uri, page) => ({
    title: String(page + 1),
    view: (
      <View style={styles.page}>
        {!!uri && (
          <View style={styles.shadow}>
            <Image
              accessibilityLabel={`海报${page + 1}`}
              source={{ uri }}
              style={[styles.poster, { width: (height * 3) / 5, height }]}
            />
          </View>
        )}
      </View>
    ),
  }));
  return (
    <View style={[styles.card, { height: height + BELOW }]}>
      <View style={styles.row}>
        <Arrow
          label="上一张"
          glyph={glyphs.previous}
          isOff={index === 0}
          onPress={() => step(index - 1)}
        />
        <TabView ref={pager} pages={pages} renderTabBar={() => null} onChangeTab={setChosen} />
        <Arrow
          label="下一张"
          glyph={glyphs.next}
          isOff={index === last}
          onPress={() => step(index + 1)}
        />
      </View>
      <View style={styles.dots}>
        {imageUrls.map((_, place) => (
          <View key={place} style={[styles.dot, place === index && styles.current]} />
        ))}
      </View>
    </View>
  );
}

interface ArrowProps {
  label: string;
  glyph: Glyph;
  isOff: boolean;
  onPress: () => void;
}

/**
 * Turns off the press and also says so in `accessibilityState`, from which the test reads it.
 */
const Arrow = ({ label, glyph, isOff, onPress }: ArrowProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    accessibilityState={{ disabled: isOff }}
    disabled={isOff}
    hitSlop={8}
    style={styles.arrow}
    onPress={onPress}
  >
    <Icon iconCode={glyph} style={[styles.glyph, isOff && styles.pale]} />
  </TouchableOpacity>
);

const { space, radius, grey, font, background, style: shared } = viewStyle;

/**
 * The arrows take 2 × 40 of this, which leaves 48 for the edges. Change it together with the
 * arrow's width.
 */
const AROUND = 128;
/** The dots, and room above and below the posters. */
const BELOW = 68;

const styles = StyleSheet.create({
  card: { borderRadius: radius.card, backgroundColor: background.white },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingTop: space.edge },
  arrow: { alignItems: 'center', width: 40, paddingVertical: space.edge },
  glyph: { fontSize: 24, color: font.color.c666 },
  pale: { color: grey.off },
  // Room for the shadow, which the pager's edge would cut off.
  page: { flex: 1, alignItems: 'center', paddingBottom: 4 },
  shadow: { ...shared.shadow, borderRadius: radius.chip },
  poster: { borderRadius: radius.chip },
  dots: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: space.gap,
    height: 48,
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: grey.hint },
  current: { backgroundColor: font.color.main },
});
