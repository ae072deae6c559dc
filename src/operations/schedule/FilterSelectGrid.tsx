/*
 * Offers conditions as chips in a sheet at the foot of the screen, for one choice or for several.
 * Taps collect in a local copy of the given value. A single sheet reports at once on each tap, a
 * multiple one only when 确定 is pressed. Leaving the sheet and lifting the restriction are the same
 * action: both empty the copy and call `onCancel`.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { Grid } from '../../kit/Grid';
import { Button } from '../../kit/buttons/Button';
import { toggled, type Choice } from '../../kit/form/items/choice';
import { ChoiceChip } from '../../kit/form/items/ChoiceChip';
import { useFollowedState } from '../../kit/form/useFollowedState';
import { Text } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { MessageTips } from '../../services/feedback/MessageTips';

interface FilterSelectGridProps<Option extends Choice> {
  visible: boolean;
  title?: string;
  type: 'single' | 'multiple';
  dataSource: readonly Option[];
  value?: readonly Option[];
  /** Columns. */
  lineShowNum?: number;
  /** Most choices of a multiple sheet. */
  selectLimitSize?: number;
  onSelect: (chosen: Option[]) => void;
  /** The sheet is left, or nothing is to restrict any more. */
  onCancel: () => void;
}

/** Value of a choice that leads on to others and is never kept as chosen. */
const LEADS_ON = -999;

/** A sheet of conditions, told apart by their texts, of which none may be chosen as well. */
export function FilterSelectGrid<Option extends Choice>({
  visible,
  title,
  type,
  dataSource,
  value = [],
  lineShowNum = 3,
  selectLimitSize = 1,
  onSelect,
  onCancel,
}: FilterSelectGridProps<Option>) {
  // A copy, because `value` is read-only and belongs to the parent, which learns of changes
  // through `onSelect` alone.
  const [chosen, setChosen] = useFollowedState<Option[]>(value, () => [...value]);
  const { height } = useWindowDimensions();
  const isMultiple = type === 'multiple';
  const isChosen = ({ text }: Choice) => chosen.some((entry) => isSame(entry.text, text));

  function press(choice: Option) {
    const next = isMultiple ? toggled(chosen, choice, isChosen(choice), true) : [choice];
    const leadsOn = isSame(choice.value, LEADS_ON);
    // A tap beyond the limit changes nothing but shows a tip: with a limit of 10, the eleventh
    // choice would make `next` 11 long and is refused, and the ten stay chosen.
    if (isMultiple && next.length > selectLimitSize) {
      MessageTips.showTips(`最多可以选择${selectLimitSize}个`);
      return;
    }
    // A choice that leads on gets no mark, yet a single sheet still reports it, so that the parent
    // can open what comes next.
    if (!leadsOn) setChosen(next);
    if (!isMultiple) onSelect(next);
  }

  // Serves the layer's `onClose` as well as the 不限条件 button, so taps that were not confirmed are
  // lost on leaving.
  function clear() {
    setChosen([]);
    onCancel();
  }

  // 确定 passes on an empty list too when nothing is chosen, so the parent has to accept one.
  return (
    <Layer visible={visible} onClose={clear} shade={background.black_0_75} at="foot">
      <View
        style={[
          styles.sheet,
          { minHeight: Math.min(heightFor(dataSource.length, !!title), 0.7 * height) },
        ]}
      >
        {!!title && <Text style={styles.title}>{title}</Text>}
        <ScrollView contentContainerStyle={styles.chips}>
          <Grid columns={lineShowNum} gap={10}>
            {dataSource.map((choice, index) => (
              <ChoiceChip
                key={index}
                text={choice.text}
                glyph={isSame(choice.value, LEADS_ON) ? glyphs.plus : undefined}
                isChosen={isChosen(choice)}
                hasTick
                fontSize={14}
                onPress={() => press(choice)}
              />
            ))}
          </Grid>
        </ScrollView>
        <View style={styles.buttons}>
          <Button outlined size="foot" title="不限条件" style={styles.button} onPress={clear} />
          <Button size="foot" title="确定" style={styles.button} onPress={() => onSelect(chosen)} />
        </View>
      </View>
    </Layer>
  );
}

const STEP = 60;
const MOST = 7;

/**
 * Estimates the least height from three chips a row, plus one step for what stands around them.
 * Six choices with a title make 2 rows: 60 * (2 + 1) + 30 = 210. The rows are not rounded, so four
 * choices without a title give 140. The caller caps the result at 70% of the window's height.
 */
function heightFor(choices: number, hasTitle: boolean): number {
  const rows = choices / 3;
  return STEP * (rows <= MOST ? rows + 1 : MOST) + (hasTitle ? 30 : 0);
}

const { text, space, background, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 0,
    maxHeight: '80%',
    paddingBottom: bottomSafeHeight,
    backgroundColor: background.white,
  },
  title: { ...text.title, paddingTop: space.edge, textAlign: 'center' },
  chips: { paddingVertical: 12, paddingHorizontal: 16 },
  buttons: { flexDirection: 'row', gap: space.edge, padding: space.edge },
  button: { flex: 1 },
});
