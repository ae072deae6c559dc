import { useMemo } from 'react';
import { View } from 'react-native';
import { Line } from '../Line';

/** What stands between two rows of a list. */
export interface SeparatorProps {
  /** A thin line. */
  line?: boolean;
  /** In place of a line: so much room. */
  gap?: number;
  gapColor?: string;
}

export function useSeparator({ line, gap, gapColor }: SeparatorProps) {
  const Gap = useMemo(() => {
    const look = { height: gap, backgroundColor: gapColor };
    return gap ? () => <View style={look} /> : undefined;
  }, [gap, gapColor]);
  return line ? Line : Gap;
}
