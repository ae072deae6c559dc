import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity } from '../../look/primitives';
import { navBarToStatusBar } from '../../look/device';
import { viewStyle } from '../../look/viewStyle';
import { type Poster, PosterView } from '../../kit/usePoster';
import type { ResumeCardProps } from './cardTexts';
import { DetailedCard } from './DetailedCard';
import { SimpleCard } from './SimpleCard';

const templates = [
  { name: '详版简历', Card: DetailedCard, scale: 0.3 },
  { name: '简版简历', Card: SimpleCard, scale: 0.52 },
];

interface ResumeCardPreviewProps {
  /** The card as it is taken for the picture. */
  poster: Poster;
  isShown: boolean;
  template: number;
  onChoose: (template: number) => void;
  card: ResumeCardProps;
}

/**
 * The two templates, and the chosen card. It is laid out at the screen's width,
 * which is the picture's, and drawn smaller; without the preview it is drawn
 * out of sight, since only what is drawn can be taken.
 */
export function ResumeCardPreview({
  poster,
  isShown,
  template,
  onChoose,
  card,
}: ResumeCardPreviewProps) {
  const { Card, scale } = templates[template] ?? templates[0]!;
  const [room, setRoom] = useState(Infinity);
  const [height, setHeight] = useState(1);
  // Where the panel below leaves little room, the whole card still shows.
  const fitting = Math.min(scale, (room - CARD_TOP - 12) / height);
  return (
    <View
      pointerEvents="box-none"
      style={StyleSheet.absoluteFill}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
    >
      {isShown && (
        <View style={styles.tabs}>
          {templates.map(({ name }, index) => (
            <TouchableOpacity
              key={name}
              accessibilityRole="tab"
              accessibilityState={{ selected: index === template }}
              style={[styles.tab, index === template && styles.chosen]}
              onPress={() => onChoose(index)}
            >
              <Text style={[styles.tabText, index === template && styles.chosenText]}>{name}</Text>
            </TouchableOpacity>
          ))}
        </View>
      )}
      <View
        pointerEvents="none"
        style={[styles.card, !isShown && styles.outOfSight, { transform: [{ scale: fitting }] }]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        <PosterView of={poster}>
          <Card {...card} />
        </PosterView>
      </View>
    </View>
  );
}

const top = navBarToStatusBar() + 12;
const CARD_TOP = top + 54;
const { text, font, background, height } = viewStyle;

const styles = StyleSheet.create({
  tabs: {
    position: 'absolute',
    top,
    alignSelf: 'center',
    flexDirection: 'row',
    padding: 3,
    borderRadius: 19,
    backgroundColor: background.white_0_2,
  },
  tab: {
    height: height.rowButton,
    paddingHorizontal: 20,
    justifyContent: 'center',
    borderRadius: height.rowButton / 2,
  },
  chosen: { backgroundColor: background.white },
  tabText: { ...text.body, color: font.color.white },
  chosenText: { fontWeight: 'bold', color: font.color.main },
  card: { position: 'absolute', top: CARD_TOP, width: '100%', transformOrigin: 'top center' },
  outOfSight: { left: '-200%' },
});
