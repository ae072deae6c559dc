import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { isSame } from '../../services/values/isSame';
import type { SentText } from '../../services/request/sent';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { FoldToggle } from '../../kit/form/FoldToggle';
import { useFormItem, type FormItemProps } from './formItem';
import { FAILED, FormLabel, INSET, partOf } from '../../kit/form/formLook';
import { NotEditableMask } from './NotEditableMask';
import { useFollowedState } from '../../kit/form/useFollowedState';
import { ChoiceChip } from '../../kit/form/items/ChoiceChip';

export interface LatticeOption {
  text?: SentText;
}

export interface ExtraButton {
  text: string;
  btnStyle?: StyleProp<ViewStyle>;
  onClick?: () => void;
}

export interface LatticePickerItemProps<Option extends LatticeOption = any> extends FormItemProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  subtitle?: string;
  /** At the right of the title, in a single choice. */
  describe?: string;
  describeStyle?: StyleProp<TextStyle>;
  /** "single" for one choice, anything else for several. */
  type?: string;
  /** What tells the options apart: their texts, unless said otherwise. */
  keyOf?: (option: Option) => SentText | undefined;
  dataSource: readonly Option[] | null | undefined;
  value?: readonly Option[] | null;
  onSelect: (chosen: Option[]) => void;
  /** One more than the chips in a row. */
  showNum?: number;
  defultItemW?: number;
  showTitleRight?: boolean;
  /** Folds the grid after nine options. */
  needExpandBtn?: boolean;
  /** Boxes after the chips. */
  extraButton?: ExtraButton[];
  /** Either takes the tick from the chosen chips: one when set, the other when false. */
  selectedDefult?: boolean;
  needOkFlag?: boolean;
  selectStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  itemTextStyle?: StyleProp<TextStyle>;
  /** Under `itemTextStyle`, by the option. */
  textStyleOf?: (option: Option, isChosen: boolean) => StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

const textKey = ({ text }: LatticeOption) => text;

const FOLDED = 9;
const MARGIN = 5;
const SIDE = INSET - MARGIN;

/** A titled grid of choice chips. */
export function LatticePickerItem<Option extends LatticeOption = any>(
  props: LatticePickerItemProps<Option>,
) {
  const { title, type, value, onSelect, needExpandBtn, itemStyle, keyOf = textKey } = props;
  const { showNum = 4, defultItemW: gap = 8 } = props;
  const dataSource = props.dataSource ?? [];
  const isSingle = type === 'single';
  const [width, setWidth] = useState(375);
  const [isOpen, setOpen] = useState(false);
  const [chosen, setChosen] = useFollowedState<Option[]>(value, () => [...(value ?? [])]);
  const [isMissing, setMissing] = useFormItem(props.getFormRef, chosen);

  const isOne = (option: Option) => (other: Option) => isSame(keyOf(other), keyOf(option));
  const isChosen = (option: Option) => chosen.some(isOne(option));
  const hasAll = dataSource.length > 0 && dataSource.every(isChosen);

  function choose(next: Option[]) {
    setChosen(next);
    onSelect(next);
  }
  function press(option: Option) {
    setMissing(false);
    if (isSingle) choose([option]);
    else if (isChosen(option)) choose(chosen.filter((other) => !isOne(option)(other)));
    else choose([...chosen, option]);
  }

  const perRow = Math.max(showNum - 1, 1);
  const chipWidth = Math.min(
    (width - 2 * gap - showNum * gap) / perRow,
    partOf(width - 2 * SIDE, perRow) - 2 * MARGIN,
  );
  const shown = needExpandBtn && !isOpen ? dataSource.slice(0, FOLDED) : dataSource;
  const extras = isOpen || dataSource.length <= FOLDED ? (props.extraButton ?? []) : [];

  return (
    <View style={[styles.item, props.style]}>
      {!!title && (
        <View style={styles.head}>
          <FormLabel
            text={title}
            textStyle={[styles.title, isMissing && styles.missing, props.titleStyle]}
            mark={props.require && ' *'}
            style={styles.label}
          />
          {(props.showTitleRight ?? true) &&
            (isSingle ? (
              <Text numberOfLines={1} style={[styles.describe, props.describeStyle]}>
                {props.describe}
              </Text>
            ) : (
              <TouchableOpacity
                accessibilityRole="checkbox"
                accessibilityState={{ checked: hasAll }}
                hitSlop={8}
                style={styles.all}
                onPress={() => choose(hasAll ? [] : [...dataSource])}
              >
                <Icon
                  iconCode={glyphs.tickedBox}
                  style={[styles.check, hasAll && styles.checked]}
                />
                <Text style={styles.allText}>全选</Text>
              </TouchableOpacity>
            ))}
        </View>
      )}
      {!!props.subtitle && <Text style={styles.subtitle}>{props.subtitle}</Text>}
      <View
        style={[styles.chips, props.selectStyle]}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}
      >
        {shown.map((option, index) => (
          <ChoiceChip
            key={index}
            text={option.text}
            isChosen={isChosen(option)}
            hasTick={!props.selectedDefult && props.needOkFlag !== false}
            width={chipWidth}
            style={[styles.chip, itemStyle]}
            textStyle={[props.textStyleOf?.(option, isChosen(option)), props.itemTextStyle]}
            onPress={() => press(option)}
          />
        ))}
        {extras.map(({ text, btnStyle, onClick }, index) => (
          <TouchableOpacity
            key={index}
            accessibilityRole="button"
            style={[styles.chip, styles.extra, { width: chipWidth }, btnStyle]}
            onPress={onClick}
          >
            <Text numberOfLines={1} style={styles.extraText}>
              {text}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
      {needExpandBtn && (
        <FoldToggle
          isOpen={isOpen}
          openText="展开更多选项"
          textColor={main}
          arrowColor={main}
          style={styles.fold}
          onPress={() => setOpen(!isOpen)}
        />
      )}
      <NotEditableMask editable={props.editable} />
    </View>
  );
}

const { main, c333, c666, c999, white } = viewStyle.font.color;

const styles = StyleSheet.create({
  item: { paddingVertical: 7, backgroundColor: white },
  // In line with the first chip.
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 34,
    paddingHorizontal: SIDE + MARGIN,
  },
  label: { flex: 1 },
  title: { color: c333 },
  missing: { color: FAILED },
  describe: { maxWidth: '60%', marginLeft: 12, fontSize: 14, color: c999 },
  all: { flexDirection: 'row', alignItems: 'center', marginLeft: 12 },
  check: { fontSize: 16, color: c333 },
  checked: { color: main },
  allText: { marginLeft: 4, fontSize: 14, color: c333 },
  subtitle: {
    marginBottom: 4,
    paddingHorizontal: SIDE + MARGIN,
    fontSize: 14,
    lineHeight: 20,
    color: c666,
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: SIDE },
  chip: { margin: MARGIN },
  extra: {
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: viewStyle.colours.extraFrame,
  },
  extraText: { fontSize: 14, color: viewStyle.background.black_0_8 },
  fold: { marginVertical: 8 },
});
