import { StyleSheet, View } from 'react-native';
import { Card } from '../../kit/Card';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { settings } from '../../config/settings';
import type { Lawyer } from './records';

const banner = `${settings.hosts.image}/queloresource/appimage/lawyer_introduction.png`;

/** Who gives the advice. */
export const LawyerCard = ({ lawyer: { name, headPhoto, description } }: { lawyer: Lawyer }) => (
  <Card style={styles.card}>
    <View style={styles.banner}>
      <Image source={{ uri: banner }} style={StyleSheet.absoluteFill} />
      <Image source={{ uri: headPhoto || viewStyle.image.placeHolder }} style={styles.photo} />
      <Text style={styles.name}>{name}</Text>
    </View>
    <View style={styles.texts}>
      <Text style={text.title}>律师介绍</Text>
      <Text style={text.body}>{description}</Text>
    </View>
  </Card>
);

const { text, space, font } = viewStyle;
const PHOTO = 64;

const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    height: 112,
    paddingHorizontal: space.edge,
  },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  name: { ...text.page, flex: 1, color: font.color.white },
  texts: { rowGap: space.gap, padding: space.edge },
});
