import { StyleSheet, View } from 'react-native';
import { Grid } from '../Grid';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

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
  if (!rows.length) return null;
  return (
    <View style={styles.section}>
      <Text style={viewStyle.text.title}>{title}</Text>
      <Grid columns={columns}>
        {rows.map((row) => (
          <TouchableOpacity
            key={row.label}
            accessibilityRole="button"
            style={styles.button}
            onPress={() => onAdd(row)}
          >
            <Icon iconCode={glyphs.plus} style={styles.plus} />
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              style={[styles.label, row.label.length >= 8 && styles.long]}
            >
              {row.label}
            </Text>
          </TouchableOpacity>
        ))}
      </Grid>
    </View>
  );
}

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
