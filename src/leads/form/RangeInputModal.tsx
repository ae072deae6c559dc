/*
 * Lets the user type a lower and an upper number or tap a ready-made range. Typed numbers are
 * checked in `confirm`, while a tapped range goes to `choose` directly; there both ways meet, the
 * sheet closes and the range is reported. The typed texts are the only state, and the ticked row
 * is worked out from them on each render.
 */
import { StyleSheet, View } from 'react-native';
import { wholeNumber } from '../../kit/form/items/inputText';
import { TextBox } from '../../kit/form/items/TextBox';
import { useTypedRefusal } from '../../kit/form/items/typedTexts';
import { useFollowedState } from '../../kit/form/useFollowedState';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { EntrySheet } from '../../kit/sheets/EntrySheet';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { MessageTips } from '../../services/feedback/MessageTips';

interface RangeInputModalProps {
  visible: boolean;
  /** After each number, also in the texts of the list. */
  unit: string;
  /**
   * The range chosen so far. A missing end leaves its field empty.
   */
  selectValue: { startValue?: number | null; endValue?: number | null };
  /** Ranges such as "31-40岁"; one without numbers leaves both ends open. */
  dataList: readonly string[];
  close: () => void;
  select: (start: number, end: number) => void;
}

/**
 * NaN stands for an empty field when the range was typed. Ranges from the list have 0 in that
 * place.
 */
type Range = [start: number, end: number];

/**
 * With the unit "岁", "31-40岁" becomes "31-40" and then [31, 40]. A part without a leading number
 * counts as 0, and so does a missing second part: "不限" gives [0, 0] and "50岁以上" gives [50, 0].
 */
export function rangeOf(text: string, unit: string): Range {
  const [start = 0, end = 0] = text
    .replace(unit, '')
    .split('-')
    .map((part) => parseInt(part, 10) || 0);
  return [start, end];
}

/** Why a typed range can't be taken. Without numbers there is none. */
function refusalOf([start, end]: Range): string | undefined {
  // Exactly one empty field is refused, with a hint at the one that is missing.
  if (Number.isNaN(start) !== Number.isNaN(end)) {
    return Number.isNaN(start) ? '请输入最小值' : '请输入最大值';
  }
  // Equal ends pass, so 30 to 30 is a range. Two empty fields pass as well, since a comparison
  // with NaN is false.
  return start > end ? '最大值不能小于最小值' : undefined;
}

/** Takes a range of whole numbers, typed or from a list. */
export function RangeInputModal(props: RangeInputModalProps) {
  const { visible, unit, selectValue, dataList, close, select } = props;
  const { startValue, endValue } = selectValue;
  // Kept as texts, because a field may be empty while somebody types. A stored 0 shows as "0";
  // only null or a missing value shows as empty.
  const [texts, setTexts] = useFollowedState([startValue, endValue], () => ({
    start: String(startValue ?? ''),
    end: String(endValue ?? ''),
  }));
  const typedRefusal = useTypedRefusal();
  // An empty text gives NaN, on which `refusalOf` and `choose` rely to notice a missing number.
  const start = parseInt(texts.start, 10);
  const end = parseInt(texts.end, 10);

  // Closes in any case but reports only complete ranges: confirming two empty fields leaves the
  // former choice as it was.
  const choose = (range: Range) => {
    close();
    if (!range.some(Number.isNaN)) select(...range);
  };

  function confirm() {
    // What the fields themselves object to is told first; the range is checked only if they have
    // nothing to say. After a refusal the sheet stays open with the texts in place.
    const refusal = typedRefusal() ?? refusalOf([start, end]);
    if (refusal) MessageTips.showTips(refusal);
    else choose([start, end]);
  }

  const field = (name: keyof typeof texts, label: string) => (
    <TextBox
      accessibilityLabel={label}
      keyboardType="numeric"
      maxLength={3}
      accept={(typed) => wholeNumber(typed, unit)}
      value={texts[name]}
      onChangeText={(text) => setTexts((held) => ({ ...held, [name]: text }))}
      style={styles.field}
    />
  );

  return (
    <EntrySheet keepsTexts visible={visible} onClose={close}>
      <View style={styles.panel}>
        <View style={styles.bar}>
          <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={close}>
            <Text style={styles.cancel}>取消</Text>
          </TouchableOpacity>
          <View style={styles.range}>
            {field('start', '最小值')}
            <Text style={viewStyle.text.body}>{unit}</Text>
            <Text style={viewStyle.text.body}>-</Text>
            {field('end', '最大值')}
            <Text style={viewStyle.text.body}>{unit}</Text>
          </View>
          <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={confirm}>
            <Text style={styles.confirm}>确定</Text>
          </TouchableOpacity>
        </View>
        {dataList.map((text) => {
          // Compared with the typed numbers, so the tick moves while typing: 31 and 40 mark
          // "31-40岁". Empty fields are NaN and match no row, not even one that stands for [0, 0].
          const range = rangeOf(text, unit);
          const isChosen = range[0] === start && range[1] === end;
          return (
            <TouchableOpacity
              key={text}
              accessibilityRole="button"
              accessibilityState={{ selected: isChosen }}
              style={styles.row}
              onPress={() => choose(range)}
            >
              <Text style={viewStyle.text.body}>{text}</Text>
              {isChosen && <Icon iconCode={glyphs.tick} style={styles.tick} />}
            </TouchableOpacity>
          );
        })}
      </View>
    </EntrySheet>
  );
}

const { space, grey, font, radius } = viewStyle;

/**
 * The tick is positioned absolutely, so that it takes no room in the row and the text stays
 * centred.
 */
const styles = StyleSheet.create({
  panel: {
    paddingBottom: viewStyle.bottomSafeHeight,
    backgroundColor: viewStyle.background.white,
  },
  bar: { height: 45, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: { height: '100%', justifyContent: 'center', paddingHorizontal: space.edge },
  cancel: { ...viewStyle.text.body, color: font.color.c666 },
  confirm: { ...viewStyle.text.body, color: font.color.main },
  range: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  field: {
    width: 56,
    height: 30,
    borderRadius: radius.chip,
    backgroundColor: grey.page,
    fontSize: 14,
    textAlign: 'center',
    color: font.color.c333,
  },
  row: {
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: grey.line,
  },
  tick: { position: 'absolute', right: space.edge, fontSize: 20, color: font.color.main },
});
