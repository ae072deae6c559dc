import { ScrollView, StyleSheet } from 'react-native';
import { Icon } from '../../look/Icon';
import { Pressable, Text, TouchableOpacity } from '../../look/primitives';
import { bottomSafeHeight } from '../../look/device';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { FadeIn } from '../../look/layer/FadeIn';
import { overlaySlot } from '../../look/layer/overlaySlot';
import { DrawnInTurn } from '../DrawnInTurn';

export interface SelectListItem<Value = unknown> {
  text: string;
  value?: Value;
  /** Shown as chosen. */
  checked?: boolean;
}

export interface SelectListConfig<Item extends SelectListItem = SelectListItem> {
  dataSource: Item[];
  /** The entry chosen so far, told by its text. */
  value?: { text?: string } | null;
  /** Draws a tick beside the chosen entries. */
  needTick?: boolean;
  onSelect?: (item: Item) => void;
  onCancel?: () => void;
}

const ROW_HEIGHT = 44;
const MOST_ROWS = 7;

const slot = overlaySlot();

export const hideHUDAlertTips = slot.hide;

/** Lets the user take one entry of a list that rises from the foot of the screen. */
export function showSelectBoxListChoosePicker<Item extends SelectListItem>({
  dataSource,
  value,
  needTick = false,
  onSelect,
  onCancel,
}: SelectListConfig<Item>): void {
  const cancel = () => {
    hideHUDAlertTips();
    onCancel?.();
  };
  slot.show(
    <FadeIn style={styles.layer}>
      <Pressable accessibilityLabel="关闭" style={styles.outside} onPress={cancel} />
      <ScrollView
        style={[styles.list, { height: ROW_HEIGHT * Math.min(dataSource.length, MOST_ROWS) }]}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
      >
        <DrawnInTurn>
          {dataSource.map((item, index) => (
            <ListRow
              key={index}
              text={item.text}
              isChosen={!!item.checked || item.text === value?.text}
              needTick={needTick}
              onPress={() => {
                hideHUDAlertTips();
                onSelect?.(item);
              }}
            />
          ))}
        </DrawnInTurn>
      </ScrollView>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.6}
        style={styles.cancel}
        onPress={cancel}
      >
        <Text style={styles.text}>取消</Text>
      </TouchableOpacity>
    </FadeIn>,
    cancel,
  );
}

interface ListRowProps {
  text: string;
  isChosen: boolean;
  needTick: boolean;
  onPress: () => void;
}

function ListRow({ text, isChosen, needTick, onPress }: ListRowProps) {
  const chosen = isChosen && { color: viewStyle.font.color.main };
  return (
    <TouchableOpacity
      accessibilityRole="menuitem"
      activeOpacity={0.6}
      accessibilityState={{ selected: isChosen }}
      style={styles.row}
      onPress={onPress}
    >
      <Text style={[styles.text, chosen]} numberOfLines={1}>
        {text}
      </Text>
      {isChosen && needTick && <Icon iconCode={glyphs.tick} style={[styles.tick, chosen]} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, backgroundColor: viewStyle.background.black_0_3 },
  outside: { flex: 1 },
  list: { flexGrow: 0, backgroundColor: viewStyle.background.white },
  row: {
    height: ROW_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 48,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: viewStyle.border.color.E0E0E0,
  },
  text: { fontSize: 14, color: viewStyle.font.color.c666 },
  tick: { position: 'absolute', right: 20, fontSize: 20 },
  cancel: {
    height: ROW_HEIGHT + bottomSafeHeight,
    paddingBottom: bottomSafeHeight,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: viewStyle.background.white,
  },
});
