/*
 * Draws the agencies as a wrapping row of chips and marks the one whose id equals that of
 * `chosen`. It keeps no state: a press goes out as an id through `onChoose`, and the mark moves
 * once the parent passes a new `chosen`.
 */
import { StyleSheet, View } from 'react-native';
import { PublicChooseBtn } from '../../../kit/buttons/PublicChooseBtn';
import { viewStyle } from '../../../look/viewStyle';
import type { Id } from '../../../services/request/sent';
import type { CertAgency } from '../records';

interface AgencyChipsProps {
  agencies: CertAgency[];
  /**
   * Left out, no chip is marked.
   */
  chosen?: CertAgency;
  onChoose: (id: Id) => void;
}

/** Who issues certificates; one is chosen. Names stay whole. */
export const AgencyChips = ({ agencies, chosen, onChoose }: AgencyChipsProps) => (
  <View style={styles.chips}>
    {agencies.map(({ id, name }) => (
      <PublicChooseBtn
        key={id}
        title={name}
        checked={id === chosen?.id}
        checkedFontWeight
        click={() => onChoose(id)}
        style={styles.chip}
      />
    ))}
  </View>
);

const { space, height } = viewStyle;

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.gap },
  chip: { maxWidth: '100%', height: height.chip, paddingHorizontal: space.edge },
});
