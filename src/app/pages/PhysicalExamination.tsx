/*
 * Shows a fixed picture with a line of text below it, without state or controls, building the
 * picture's address from settings.hosts.image.
 */
import { StyleSheet, View } from 'react-native';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { settings } from '../../config/settings';

/** Holds the place of the workers' health check until the service opens. */
export function PhysicalExamination() {
  return (
    <View style={styles.page}>
      <Image
        source={{ uri: `${settings.hosts.image}/hvr/systemUpgrade.png` }}
        style={styles.picture}
      />
      <Text style={styles.text}>敬请期待</Text>
    </View>
  );
}

/**
 * Content is centred across but not down: the text starts at 100 + 146 + 15 = 261 from the top.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: viewStyle.background.white },
  picture: { width: 160, height: 146, marginTop: 100 },
  text: { marginTop: 15, fontSize: 16, color: viewStyle.font.color.c333 },
});
