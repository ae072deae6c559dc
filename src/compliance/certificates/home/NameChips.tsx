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
      <PublicChooseBtn
        key={id}
        title={name}
        checked={id === chosen?.id}
        checkedFontWeight
        click={() => onChoose?.(id)}
        style={styles.chip}
      />
    ))}
  </View>
);

const { space, height, device } = viewStyle;
const THIRD = Math.floor((device.width - 4 * space.edge - 2 * space.gap) / 3);

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.gap },
  chip: { minWidth: THIRD, maxWidth: '100%', height: height.chip },
});
