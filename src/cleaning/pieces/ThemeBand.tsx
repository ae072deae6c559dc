import { StyleSheet, View } from 'react-native';
import { viewStyle } from '../../look/viewStyle';

/** Goes on from the coloured header, behind the first card of a page. */
export const ThemeBand = ({ height = 60 }: { height?: number }) => (
  <View style={[styles.band, { height }]} />
);

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: viewStyle.font.color.main,
  },
});
