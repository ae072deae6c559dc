import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Grid } from '../Grid';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { isSameRecord } from '../../services/values/isSameRecord';
import { useLatest } from '../useLatest';

interface AddRowButtonsProps<Row extends { label: string }> {
  title: string;
  columns: number;
  /** Those that the form does not show yet. */
  rows: Row[];
  onAdd: (row: Row) => void;
}

/** Offers further rows of a form. */
export function AddRowButtons<Row extends { label: string }>(props: AddRowButtonsProps<Row>) {
  const { title, columns, rows, onAdd } = props;
  const add = useLatest((index: number) => onAdd(rows[index]!));
  if (!rows.length) return null;
  return (
    <Buttons title={title} columns={columns} labels={rows.map(({ label }) => label)} onAdd={add} />
  );
}

interface ButtonsProps {
  title: string;
  columns: number;
  labels: string[];
  onAdd: (index: number) => void;
}

/** Half of what long forms show, and the same for each letter that is typed above. */
const Buttons = memo(
  ({ title, columns, labels, onAdd }: ButtonsProps) => (
    <View style={styles.section}>
      <Text style={viewStyle.text.title}>{title}</Text>
      <Grid columns={columns}>
        {labels.map((label, index) => (
          <TouchableOpacity
            key={label}
            accessibilityRole="button"
            style={styles.button}
            onPress={() => onAdd(index)}
          >
            <Icon iconCode={glyphs.plus} style={styles.plus} />
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              style={[styles.label, label.length >= 8 && styles.long]}
            >
              {label}
            </Text>
          </TouchableOpacity>
        ))}
      </Grid>
    </View>
  ),
  isSameRecord,
);

const { space, radius, font } = viewStyle;

const styles = StyleSheet.create({
  section: { marginTop: space.block, paddingHorizontal: space.edge, rowGap: space.gap },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: viewStyle.height.chip,
    paddingHorizontal: 4,
    borderRadius: radius.chip,
    backgroundColor: viewStyle.background.white,
  },
  plus: { marginRight: 2, fontSize: 10, color: font.color.main },
  label: { flexShrink: 1, fontSize: 12, color: font.color.c666 },
  long: { fontSize: 10 },
});
