import { StyleSheet } from 'react-native';
import { ChooseRow } from '../../kit/form/rows';
import { viewStyle } from '../../look/viewStyle';
import type { TailOption } from './tailOptions';

interface TailRowProps {
  label: string;
  options: TailOption[];
  /** Missing until it is known. */
  value?: number | null;
  onChange: (value: number) => void;
}

/** A setting of what stands at the end of an article. */
export const TailRow = (row: TailRowProps) => (
  <ChooseRow
    {...row}
    placeholder="--"
    from="sheet"
    looks={{ row: styles.row, label: viewStyle.text.body, value: styles.value }}
  />
);

const { text, height, grey, font } = viewStyle;

const styles = StyleSheet.create({
  row: {
    height: height.listRow,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: grey.line,
  },
  value: { ...text.body, color: font.color.c999 },
});
