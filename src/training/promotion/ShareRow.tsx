/*
 * Lays out one ShareTarget for each given target in a row with even spacing; the title is also the
 * key, so the titles within a row must differ.
 */
import { StyleSheet, View } from 'react-native';
import { ShareTarget, type ShareTargetProps } from '../../kit/sheets/ShareTarget';
import { viewStyle } from '../../look/viewStyle';

/** The ways to hand a poster on, side by side. */
export const ShareRow = ({ targets }: { targets: readonly ShareTargetProps[] }) => (
  <View style={styles.row}>
    {targets.map((target) => (
      <ShareTarget key={target.title} {...target} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    paddingVertical: viewStyle.space.edge,
  },
});
