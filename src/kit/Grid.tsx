import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { viewStyle } from '../look/viewStyle';

interface GridProps {
  columns: number;
  /** Between the children, both ways. */
  gap?: number;
  children: ReactNode;
}

/** Children side by side in equal columns, each as wide as its column, whatever room there is. */
export function Grid({ columns, gap = viewStyle.space.gap, children }: GridProps) {
  const column = { width: `${100 / columns}%`, padding: gap / 2 } as const;
  return (
    // Each child brings half of the gap on every side; the outer halves lie outside.
    <View style={[styles.grid, { margin: -gap / 2 }]}>
      {Children.map(children, (child) => child && <View style={column}>{child}</View>)}
    </View>
  );
}

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap' } });
