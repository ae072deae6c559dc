import { StyleSheet, View } from 'react-native';
import { PublicChooseBtn } from '../../../kit/buttons/PublicChooseBtn';
import { viewStyle } from '../../../look/viewStyle';
import type { Id } from '../../../services/request/sent';
import type { CertAgency, CertProduct } from '../records';

interface NameChipsProps {
  named: readonly (CertAgency | CertProduct)[];
  chosen?: CertAgency | CertProduct;
  onChoose?: (id: Id) => void;
}

/** Agencies or courses, of which one is chosen. Three stand in a row, unless a name needs more room. */
export const NameChips = ({ named, chosen, onChoose }: NameChipsProps) => (
  <View style={styles.chips}>
    {named.map(({ id, name }) => (
      <View key={id} style={styles.cell}>
        <PublicChooseBtn
          title={name}
          checked={id === chosen?.id}
          checkedFontWeight
          click={() => onChoose?.(id)}
          style={styles.chip}
        />
      </View>
    ))}
  </View>
);

const { space, height } = viewStyle;
const HALF_GAP = space.gap / 2;

const styles = StyleSheet.create({
  // Each brings half of the gap on every side; the outer halves lie outside.
  chips: { flexDirection: 'row', flexWrap: 'wrap', margin: -HALF_GAP },
  cell: { minWidth: `${100 / 3}%`, maxWidth: '100%', padding: HALF_GAP },
  chip: { height: height.chip },
});
