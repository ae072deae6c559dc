import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { viewStyle } from '../../look/viewStyle';

/** What can be done with the record of a page, at its foot; nothing when nothing can be done. */
export const FootButtons = ({ children }: { children: ReactNode }) =>
  Children.toArray(children).length > 0 && <View style={styles.foot}>{children}</View>;

const { space, background, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  foot: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    columnGap: space.gap,
    padding: space.edge,
    paddingBottom: space.edge + bottomSafeHeight,
    backgroundColor: background.white,
  },
});
