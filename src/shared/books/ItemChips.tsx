import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ChoiceChip } from '../../kit/form/items/ChoiceChip';
import { Grid } from '../../kit/Grid';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

interface ItemChipsProps {
  /** The usual ones. */
  items: readonly string[];
  value: string;
  onChange: (item: string) => void;
  columns: number;
  chipStyle?: StyleProp<ViewStyle>;
  /** Those that the user has typed, which stand after the usual ones. */
  own: readonly string[];
  /** Asks him for another one. */
  onAdd: () => void;
}

/** What a sum of money is for: one of the usual items, or one typed by the user. */
export function ItemChips(props: ItemChipsProps) {
  const { items, own, value, onChange, columns, chipStyle, onAdd } = props;
  return (
    <View style={styles.chips}>
      <Grid columns={columns}>
        {[...new Set([...items, ...own])].map((item) => (
          <ChoiceChip
            key={item}
            text={item}
            isChosen={item === value}
            hasTick
            style={[styles.chip, chipStyle]}
            textStyle={item === value && styles.chosen}
            tickStyle={styles.tick}
            onPress={() => onChange(item)}
          />
        ))}
        <ChoiceChip
          text="添加"
          glyph={glyphs.plus}
          style={[styles.chip, chipStyle]}
          onPress={onAdd}
        />
      </Grid>
    </View>
  );
}

const { space, background } = viewStyle;

const styles = StyleSheet.create({
  chips: { marginTop: space.block, padding: space.edge, backgroundColor: background.white },
  chip: { paddingHorizontal: 0 },
  chosen: { fontWeight: '500' },
  // Small enough to leave five characters free.
  tick: { width: 12, height: 12 },
});
