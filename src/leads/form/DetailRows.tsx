import { StyleSheet, View } from 'react-native';
import { FormRows } from '../../kit/form/FormPage';
import { Grid } from '../../kit/Grid';
import { Icon } from '../../kit/Icon';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import type { DetailProps, DetailRow } from './detailRow';

interface DetailRowsProps<Section> extends Omit<DetailProps<Section>, 'label'> {
  rows: DetailRow<Section>[];
  shown: readonly string[];
}

/** The rows of a section that were added. */
export function DetailRows<Section>({ rows, shown, ...props }: DetailRowsProps<Section>) {
  const added = rows.filter(({ label }) => shown.includes(label));
  if (!added.length) return null;
  return (
    <FormRows>
      {added.map(({ label, Row }) => (
        <Row key={label} label={label} {...props} />
      ))}
    </FormRows>
  );
}

interface DetailButtonsProps<Section> {
  title: string;
  columns: number;
  rows: DetailRow<Section>[];
  shown: readonly string[];
  onAdd: (row: DetailRow<Section>) => void;
}

/** Offers the rows of a section that are not there yet. */
export function DetailButtons<Section>(props: DetailButtonsProps<Section>) {
  const { title, columns, rows, shown, onAdd } = props;
  const offered = rows.filter(({ label }) => !shown.includes(label));
  if (!offered.length) return null;
  return (
    <View style={styles.section}>
      <Text style={viewStyle.text.title}>{title}</Text>
      <Grid columns={columns}>
        {offered.map((row) => (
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
