/*
 * Shows three fixed pictures, a to c, below each other in a scrolling page; they come from the
 * configured image host and are stretched to full width and a height of 600, whatever their
 * proportions.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Image } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { settings } from '../../config/settings';

/** How students of a course apply for its certificate. */
export const CourseCertificateDescription = () => (
  <ScrollView style={viewStyle.style.page}>
    {['a', 'b', 'c'].map((page) => (
      <Image
        key={page}
        source={{
          uri: `${settings.hosts.image}/queloresource/appimage/CourseCertificate${page}.png`,
        }}
        resizeMode="stretch"
        style={styles.page}
      />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({ page: { width: '100%', height: 600 } });
