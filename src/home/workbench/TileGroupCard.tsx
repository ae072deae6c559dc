import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../kit/Icon';
import { Image, Text, TouchableOpacity } from '../../kit/primitives';
import { device } from '../../kit/theme/device';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { settings } from '../../services/config/settings';
import { tileCount, tileFlag, tileGround, type WorkspaceTile } from './tiles';

interface TileGroupCardProps {
  name?: string | null;
  tiles: WorkspaceTile[];
  onOpen: (path?: string | null) => void;
  /** Adds a record of the group's kind. */
  shortcut?: { text: string; open: () => void };
}

export function TileGroupCard({ name, tiles, onOpen, shortcut }: TileGroupCardProps) {
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        {shortcut && (
          <TouchableOpacity
            accessibilityRole="button"
            style={styles.shortcut}
            onPress={shortcut.open}
          >
            <Icon iconCode={glyphs.write} style={styles.shortcutGlyph} />
            <Text style={styles.shortcutText}>{shortcut.text}</Text>
          </TouchableOpacity>
        )}
      </View>
      <View style={styles.tiles}>
        {tiles.map((tile) => (
          <Tile key={tile.id} tile={tile} onOpen={onOpen} />
        ))}
      </View>
    </View>
  );
}

const pictureOf = (name: string) => ({
  uri: `${settings.hosts.image}/queloresource/appimage/${name}`,
});

interface TileProps {
  tile: WorkspaceTile;
  onOpen: TileGroupCardProps['onOpen'];
}

const Tile = memo(function Tile({ tile, onOpen }: TileProps) {
  const { picture, backgroundColor } = tileGround(tile.color);
  const flag = tileFlag(tile.label);
  const count = tileCount(tile.messageSize);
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

const { main, white, c333 } = viewStyle.font.color;

const styles = StyleSheet.create({
  card: { marginTop: 8, marginHorizontal: 11, borderRadius: 8, backgroundColor: white },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    paddingLeft: 12,
  },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: c333 },
  shortcut: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    paddingHorizontal: 12,
  },
  shortcutGlyph: { fontSize: 16, color: main },
  shortcutText: { marginLeft: 4, fontSize: 13, color: main },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 6, paddingBottom: 8 },
  tile: { alignItems: 'center', width: (device.width - 30) / 4 - 1, paddingVertical: 8 },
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
    backgroundColor: '#FA4C51',
  },
  countText: { fontSize: 10, lineHeight: 14, color: white },
  caption: { marginTop: 8, fontSize: 13, lineHeight: 18, color: c333 },
});
