/*
 * Draws one titled group of workbench tiles, four to a row, with an optional shortcut beside the
 * title. Opening is left to the owner: a tile passes its `path` to `onOpen` as it is, so that
 * function must cope with null and undefined. The look of a tile is worked out from its record by
 * helpers, which choose the ground, the flag and the badge.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card, CardTitle } from '../../kit/Card';
import { Icon } from '../../look/Icon';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { settings } from '../../config/settings';
import { BANNER_EDGE } from '../../shared/advertising/Advertising';
import { tileFlag, tileGround, type WorkspaceTile } from './tiles';
import { badgeCount } from '../../kit/badgeCount';

interface TileGroupCardProps {
  name?: string | null;
  tiles: WorkspaceTile[];
  onOpen: (path?: string | null) => void;
  /** Adds a record of the group's kind. */
  shortcut?: { text: string; open: () => void };
}

export function TileGroupCard({ name, tiles, onOpen, shortcut }: TileGroupCardProps) {
  return (
    <Card style={styles.card}>
      <CardTitle text={name}>
        {shortcut && (
          <TouchableOpacity
            accessibilityRole="button"
            hitSlop={shortcutReach}
            style={styles.shortcut}
            onPress={shortcut.open}
          >
            <Icon iconCode={glyphs.write} style={styles.shortcutGlyph} />
            <Text style={[text.body, styles.shortcutText]}>{shortcut.text}</Text>
          </TouchableOpacity>
        )}
      </CardTitle>
      <View style={styles.tiles}>
        {tiles.map((tile) => (
          <Tile key={tile.id} tile={tile} onOpen={onOpen} />
        ))}
      </View>
    </Card>
  );
}

/**
 * Widens the touch area around the small shortcut, by less at the bottom, where the tiles follow.
 */
const shortcutReach = { top: 12, right: 12, bottom: 8, left: 12 };

/**
 * Only the file name comes from the tile helpers; the host is read from the settings on each call.
 */
const pictureOf = (name: string) => ({
  uri: `${settings.hosts.image}/queloresource/appimage/${name}`,
});

interface TileProps {
  tile: WorkspaceTile;
  onOpen: TileGroupCardProps['onOpen'];
}

/**
 * Memoised on `tile` and `onOpen`, so the saving depends on the owner passing the same function
 * each time; a new one draws every tile of the group again.
 */
const Tile = memo(function Tile({ tile, onOpen }: TileProps) {
  const { picture, backgroundColor } = tileGround(tile.color);
  const flag = tileFlag(tile.label);
  // Used as a condition in the markup, so no badge must not come back as the number 0: React
  // Native fails on a bare number outside a Text.
  const count = badgeCount(tile.messageSize);
  // The flag and the badge are siblings of the square, not children, because the square hides what
  // overflows its round corners and would cut them off. Its colour lies beneath the picture and
  // shows until that has loaded.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={tile.name ?? undefined}
      activeOpacity={1}
      style={styles.tile}
      onPress={() => onOpen(tile.path)}
    >
      <View>
        <View style={[styles.square, { backgroundColor }]}>
          <Image source={pictureOf(picture)} style={StyleSheet.absoluteFill} />
          <Icon iconCode={tile.icon ?? undefined} style={styles.glyph} />
        </View>
        {flag && <Image source={pictureOf(flag)} style={styles.flag} />}
        {count && (
          <View style={styles.count}>
            <Text style={styles.countText}>{count}</Text>
          </View>
        )}
      </View>
      <Text style={styles.caption} numberOfLines={1}>
        {tile.name}
      </Text>
    </TouchableOpacity>
  );
});

const { text, space, font, colours } = viewStyle;
const { main, white, c333 } = font.color;

/**
 * Tiles are 25% wide, so the fifth starts a new row. The badge is placed from the left at 30 on a
 * square of 40, so it overlaps by 10 and a longer count grows outwards, not over the icon. With a
 * height and least width of 16 and a radius of 8, a single digit sits in a circle.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: BANNER_EDGE, paddingBottom: space.line },
  shortcut: { flexDirection: 'row', alignItems: 'center', columnGap: space.line },
  shortcutGlyph: { fontSize: 16, color: main },
  shortcutText: { color: main },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -6 },
  tile: { alignItems: 'center', width: '25%', paddingVertical: 8 },
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 10,
    overflow: 'hidden',
  },
  glyph: { fontSize: 24, color: white },
  flag: { position: 'absolute', top: -7, right: -18, width: 28, height: 14 },
  count: {
    position: 'absolute',
    top: -6,
    left: 30,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 16,
    height: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: colours.countBadge,
  },
  countText: { fontSize: 10, lineHeight: 14, color: white },
  caption: { marginTop: 8, fontSize: 13, lineHeight: 18, color: c333 },
});
