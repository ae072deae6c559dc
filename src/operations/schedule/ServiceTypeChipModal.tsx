/*
 * Lets the user pick one service by name from chips in a sheet. A tap marks the chip and reports
 * the name at once, with no button to confirm; closing the sheet is left to the parent, in
 * `onSelected` as well as in `cancel`.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Grid } from '../../kit/Grid';
import { ChoiceChip } from '../../kit/form/items/ChoiceChip';
import { useFollowedState } from '../../kit/form/useFollowedState';
import { SheetFrame } from '../../kit/sheets/SheetFrame';
import { Text, Pressable } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { NO_SERVICES } from '../../shared/lead/clueTexts';

interface ServiceTypeChipModalProps {
  visible: boolean;
  dataList: readonly string[];
  onSelected: (name: string) => void;
  cancel: () => void;
}

/** Chooses one service. What was tapped last stays marked. */
export function ServiceTypeChipModal({
  visible,
  dataList,
  onSelected,
  cancel,
}: ServiceTypeChipModalProps) {
  // Starts without a mark even if the form already holds a service, since it records taps made
  // here and not the form's value. Names are compared, so chips of the same name are marked
  // together.
  const [marked, setMarked] = useFollowedState<string | undefined>(dataList, () => undefined);
  // An empty list shows a text in place of chips.
  return (
    <SheetFrame
      visible={visible}
      shade={background.black_0_6}
      above={
        <Pressable accessibilityLabel="关闭" style={StyleSheet.absoluteFill} onPress={cancel} />
      }
      onCancel={cancel}
    >
      <ScrollView style={styles.area} contentContainerStyle={styles.chips}>
        {!dataList.length && <Text style={text.hint}>{NO_SERVICES}</Text>}
        <Grid columns={4} gap={12}>
          {dataList.map((name, index) => (
            <ChoiceChip
              key={index}
              text={name}
              isChosen={name === marked}
              style={styles.chip}
              onPress={() => {
                setMarked(name);
                onSelected(name);
              }}
            />
          ))}
        </Grid>
      </ScrollView>
    </SheetFrame>
  );
}

const { text, space, background } = viewStyle;

const styles = StyleSheet.create({
  area: { height: 204 },
  chips: { padding: space.edge },
  chip: { height: 32 },
});
