import { useState } from 'react';
import {
  Platform,
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import type { SentText } from '../../services/request/sent';
import { isEmpty } from '../../services/values/checks';
import { Icon } from '../../look/Icon';
import { TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle as theme } from '../../look/viewStyle';
import { FoldToggle, type ExpansionConfig } from '../../kit/form/FoldToggle';
import { FormLabel, formLook, partOf } from '../../kit/form/formLook';
import { useFollowedState } from '../../kit/form/useFollowedState';
import { chosenOf, matches, toggled, type Choice } from '../../kit/form/items/choice';
import { ChoiceChip } from '../../kit/form/items/ChoiceChip';

export interface LineChoice extends Choice {
  /** Decides alone whether the chip shows as chosen. */
  checked?: boolean;
  /** Draws a badge that removes the chip. */
  needDelete?: boolean;
}

export interface SelectBoxFormLineProps<Item extends LineChoice = LineChoice> {
  labText?: string;
  lableStyle?: StyleProp<TextStyle>;
  require?: boolean;
  dataSource: readonly Item[] | null | undefined;
  /**
   * The chosen text or value; with `needMulitChoose` a list of them, or of
   * records. An owner that passes none leaves the choice to the line.
   */
  value?: SentText | readonly (SentText | Choice)[];
  needMulitChoose?: boolean;
  /** Tells choices apart by their text. */
  usedTextKeyCheck?: boolean;
  onSelect?: (choice: Item) => void;
  onMulitSelect?: (chosen: Item[]) => void;
  onLongPress?: (choice: Item) => void;
  onDelete?: (choice: Item) => void;
  /** Chips in a row. */
  lineLimitSize?: number;
  /** Width of the chip area; 0 has it measured. */
  outWidth?: number;
  needSelectState?: boolean;
  needCheckIcon?: boolean;
  needExpansionBtn?: boolean;
  expansion?: boolean;
  /** Chips that show while folded. */
  expansionLimitSize?: number;
  expansionToRight?: boolean;
  expansionConfig?: ExpansionConfig;
  needAddBtn?: boolean;
  addCallback?: () => void;
  alignRight?: boolean;
  viewStyle?: StyleProp<ViewStyle>;
  selectViewStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<TextStyle>;
  selectedItemStyle?: StyleProp<ViewStyle>;
  defaultItemStyle?: StyleProp<ViewStyle>;
  selectedItemTextStyle?: StyleProp<TextStyle>;
  defaultItemTextStyle?: StyleProp<TextStyle>;
  checkIconStyle?: StyleProp<ImageStyle>;
}

const GAP = 10;
const FOLD: ExpansionConfig = {
  openText: '展开',
  closeText: '收起',
  textColor: theme.font.color.c999,
  arrowColor: theme.font.color.cccc,
};

function chipWidth(room: number, perRow: number) {
  const gaps = Platform.OS === 'android' ? perRow - 1 : perRow;
  return partOf(room - GAP * gaps, perRow);
}

/** A form line of choice chips. */
export function SelectBoxFormLine<Item extends LineChoice>(props: SelectBoxFormLineProps<Item>) {
  const { value, needMulitChoose = false, usedTextKeyCheck = false } = props;
  const { lineLimitSize = 4, outWidth = 0, needExpansionBtn = false, needAddBtn = false } = props;
  const { expansionLimitSize = lineLimitSize, needSelectState = true, alignRight } = props;
  const [measured, setMeasured] = useState(0);
  const [isOpen, setOpen] = useState(props.expansion ?? false);
  const all = props.dataSource ?? [];
  const [chosen, setChosen] = useFollowedState<Item[]>([value, all], (held = []) => {
    if (!('value' in props)) return held;
    if (needMulitChoose) return chosenOf(value, all, usedTextKeyCheck);
    const key = String(value ?? '');
    const found = all.find(({ text, value: code }) => String(text) === key || String(code) === key);
    if (found) return [{ ...found }];
    // One that fits no choice may be of a list still to come.
    return key ? held : [];
  });

  const looksChosen = (choice: Item) =>
    choice.checked ??
    (needSelectState && chosen.some((entry) => matches(entry, choice, usedTextKeyCheck)));

  function press(choice: Item) {
    const next = needMulitChoose
      ? toggled(chosen, choice, looksChosen(choice), usedTextKeyCheck)
      : [choice];
    setChosen(next);
    if (needMulitChoose) props.onMulitSelect?.(next);
    else props.onSelect?.(choice);
  }

  const isFolded = needExpansionBtn && !isOpen;
  const shown = isFolded ? all.slice(0, expansionLimitSize) : all;
  const hasAdd = needAddBtn && (!isFolded || all.length < lineLimitSize);
  const isOneRow = all.length + Number(hasAdd) <= lineLimitSize && !needExpansionBtn;
  const room = outWidth || measured;
  const width = chipWidth(room, lineLimitSize);

  return (
    <View style={[formLook.item, styles.line, isOneRow && styles.centred, props.viewStyle]}>
      {!isEmpty(props.labText) && (
        <FormLabel
          text={props.labText}
          textStyle={[styles.labelText, props.lableStyle]}
          mark={props.require && '*'}
          style={styles.label}
        />
      )}
      <View style={outWidth ? { width: outWidth } : styles.fill}>
        <View
          style={[styles.chips, alignRight && styles.toRight, props.selectViewStyle]}
          onLayout={({ nativeEvent }) => setMeasured((held) => held || nativeEvent.layout.width)}
        >
          {room > 0 &&
            shown.map((choice, index) => {
              const isChosen = looksChosen(choice);
              return (
                <View key={`${choice.text} ${index}`}>
                  <ChoiceChip
                    text={choice.text}
                    width={width}
                    isChosen={isChosen}
                    hasTick={props.needCheckIcon ?? true}
                    style={isChosen ? props.selectedItemStyle : props.defaultItemStyle}
                    textStyle={[
                      props.itemStyle,
                      isChosen ? props.selectedItemTextStyle : props.defaultItemTextStyle,
                    ]}
                    tickStyle={props.checkIconStyle}
                    onPress={() => press(choice)}
                    onLongPress={props.onLongPress && (() => props.onLongPress?.(choice))}
                  />
                  {choice.needDelete && (
                    <TouchableOpacity
                      accessibilityLabel={`删除${choice.text ?? ''}`}
                      style={styles.badge}
                      onPress={() => props.onDelete?.(choice)}
                    >
                      <Icon iconCode={glyphs.remove} style={styles.badgeGlyph} />
                    </TouchableOpacity>
                  )}
                </View>
              );
            })}
          {room > 0 && hasAdd && (
            <ChoiceChip
              text="+ 添加"
              width={width}
              fontSize={14}
              textStyle={styles.addText}
              onPress={() => props.addCallback?.()}
            />
          )}
        </View>
        {needExpansionBtn && (
          <FoldToggle
            {...FOLD}
            {...props.expansionConfig}
            isOpen={isOpen}
            arrowSize={15}
            style={[styles.fold, props.expansionToRight && styles.foldRight]}
            onPress={() => setOpen(!isOpen)}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start' },
  centred: { alignItems: 'center' },
  fill: { flex: 1 },
  label: { height: 36, marginRight: 12 },
  labelText: { color: theme.font.color.c666 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  toRight: { justifyContent: 'flex-end' },
  badge: {
    position: 'absolute',
    left: -10,
    top: -10,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  badgeGlyph: { fontSize: 16, color: theme.font.color.c333 },
  addText: { color: theme.font.color.c333 },
  fold: { marginTop: 10 },
  foldRight: { alignSelf: 'flex-end' },
});
