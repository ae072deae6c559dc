/*
 * Lays out the bar at the foot of a course page. The page puts its own buttons in as children and
 * decides which of them appear; a small action with a glyph over its title can stand among them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import type { Glyph } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

/** Below a course: what can be done with it. */
export const CourseActions = ({ children }: { children: ReactNode }) => (
  <View style={styles.foot}>{children}</View>
);

/**
 * The title is the visible text as well as what names the button, so no separate label is passed.
 */
interface SmallActionProps {
  glyph: Glyph;
  title: string;
  onPress: () => void;
}

/** Beside the buttons, with its title under a glyph. */
export const SmallAction = ({ glyph, title, onPress }: SmallActionProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.action} onPress={onPress}>
    <Icon iconCode={glyph} style={styles.glyph} />
    <Text style={styles.actionText}>{title}</Text>
  </TouchableOpacity>
);

const { space, font, background, bottomSafeHeight } = viewStyle;

/**
 * The foot keeps clear of the phone's lower edge by bottomSafeHeight. Where that is 0, the usual
 * gap takes its place, so the buttons do not touch the edge.
 */
const styles = StyleSheet.create({
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.gap,
    paddingTop: space.gap,
    paddingHorizontal: space.edge,
    paddingBottom: bottomSafeHeight || space.gap,
    backgroundColor: background.white,
  },
  action: { alignItems: 'center', justifyContent: 'center', height: 40 },
  glyph: { fontSize: 18, color: font.color.c666 },
  actionText: { fontSize: 11, lineHeight: 16, color: font.color.c666 },
});
