import { StyleSheet, View } from 'react-native';
import { viewStyle } from '../look/viewStyle';

/** A thin line. Between the rows of one block it is `inset`: it begins where their texts do. */
export const Line = ({ inset = false }: { inset?: boolean }) => (
  <View style={[styles.line, inset && styles.inset]} />
);

const styles = StyleSheet.create({
  line: { height: StyleSheet.hairlineWidth, backgroundColor: viewStyle.grey.line },
  inset: { marginLeft: viewStyle.space.edge },
});
