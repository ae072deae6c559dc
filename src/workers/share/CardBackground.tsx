/*
 * Draws one shared picture in two places, shifted so that the piece behind the bar and the piece
 * in the header continue each other.
 */
import { StyleSheet, View } from 'react-native';
import { Image } from '../../look/primitives';
import { topBarHeight } from '../../look/device';
import { settings } from '../../config/settings';

/**
 * Equals the height of the header in BusinessCard.
 */
const BAND_HEIGHT = 240;
const picture = `${settings.hosts.image}/velto/veltoimg/prod/aunt/auntShareCardBG.png`;

/** The one picture that runs from the screen's bar into the card's header band. */
export const CardBackground = ({ behindBar = false }) => (
  <View style={styles.part}>
    <Image
      source={{ uri: picture }}
      resizeMode="cover"
      style={[styles.picture, { top: behindBar ? 0 : -topBarHeight }]}
    />
  </View>
);

/**
 * The part clips what sticks out. With a bar of 90 the picture is 330 high; shifted up by 90, it
 * shows its lower 240 in the header.
 */
const styles = StyleSheet.create({
  part: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  picture: { position: 'absolute', left: 0, right: 0, height: topBarHeight + BAND_HEIGHT },
});
