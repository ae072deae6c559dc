import { memo } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { resized, SIZE_240 } from '../../look/pictures';
import { viewStyle } from '../../look/viewStyle';
import type { AuntRecord } from '../../shared/worker/records';

interface AuntAvatarItemProps {
  item: AuntRecord;
  onClick: (item: AuntRecord) => void;
  /** Between the tiles. */
  paddWidth?: number;
  /** Square with rounded corners, in place of a circle. */
  isRadius?: boolean;
}

/** In a line. */
export const TILES = 5;

/** A worker's picture over her name. Five of them fill the screen's width. */
export const AuntAvatarItem = memo(function AuntAvatarItem({
  item,
  onClick,
  paddWidth = 10,
  isRadius = false,
}: AuntAvatarItemProps) {
  const { auntHeadPhoto, identity } = item;
  const screen = useWindowDimensions();
  const width = (screen.width - 2 * space.edge - (TILES - 1) * paddWidth) / TILES;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={{ width, height: width + 30, marginRight: paddWidth, marginBottom: 10 }}
      onPress={() => onClick(item)}
    >
      <Image
        source={{
          uri: auntHeadPhoto
            ? resized(auntHeadPhoto, SIZE_240)
            : viewStyle.getAuntAvatar(identity?.sex),
        }}
        style={[
          styles.picture,
          { width, height: width, borderRadius: isRadius ? radius.chip : width / 2 },
        ]}
      />
      <Text numberOfLines={1} style={styles.name}>
        {identity?.name}
      </Text>
    </TouchableOpacity>
  );
});

const { text, space, radius, grey } = viewStyle;

const styles = StyleSheet.create({
  picture: { backgroundColor: grey.off },
  name: { ...text.note, marginTop: 10, textAlign: 'center' },
});
