import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

interface InPlaceOfRowsProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * What a platform's list shows without rows. It takes no `onLayout`, with which
 * the toolkit would report this height as that of the list: as long as
 * `VirtualizedList` hands the layout of its empty component to the list's owner.
 */
export const InPlaceOfRows = ({ style, children }: InPlaceOfRowsProps) => (
  <View style={style}>{children}</View>
);
