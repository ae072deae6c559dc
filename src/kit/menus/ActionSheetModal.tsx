import { useImperativeHandle, useState, type ReactElement, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { Text, TouchableOpacity, Pressable } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useLater } from '../time/useLater';

export interface ActionSheetHandle {
  /** Shows the texts as rows; the callback gets the position of the pressed one. */
  showActionSheet: (items: string[], callback: (index: number) => void) => void;
  hiddenActionSheet: () => void;
  /** What a press on a row does: hides the sheet, then calls back. */
  onBtnClick: (text: string, index: number) => void;
  /** The group of rows, for whoever draws them in a place of his own. */
  loadBtnsView: () => ReactElement;
}

interface ActionSheetModalProps {
  ref?: Ref<ActionSheetHandle>;
  /** Laid over the dimmed backdrop. */
  style?: StyleProp<ViewStyle>;
}

// The phone opens no camera or further modal while this one is still leaving.
const LEAVING = 100;

/** Rows of actions at the foot of the screen. A screen places it once and opens it by its reference. */
export function ActionSheetModal({ ref, style }: ActionSheetModalProps) {
  const [visible, setVisible] = useState(false);
  const [sheet, setSheet] = useState<{ items: string[]; callback?: (index: number) => void }>({
    items: [],
  });
  const later = useLater();
  const hiddenActionSheet = () => setVisible(false);

  function onBtnClick(_text: string, index: number) {
    hiddenActionSheet();
    later(() => sheet.callback?.(index), LEAVING);
  }

  const loadBtnsView = () => (
    <View style={styles.group}>
      {sheet.items.map((text, index) => (
        <TouchableOpacity
          key={index}
          accessibilityRole="button"
          activeOpacity={0.6}
          style={[styles.row, index > 0 && styles.line]}
          onPress={() => onBtnClick(text, index)}
        >
          <Text style={styles.text} numberOfLines={1}>
            {text}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );

  useImperativeHandle(ref, () => ({
    showActionSheet(items, callback) {
      setSheet({ items, callback });
      setVisible(true);
    },
    hiddenActionSheet,
    onBtnClick,
    loadBtnsView,
  }));

  return (
    <Layer visible={visible} onClose={hiddenActionSheet}>
      <View style={[styles.backdrop, style]}>
        <Pressable accessibilityLabel="关闭" style={styles.outside} onPress={hiddenActionSheet} />
        {loadBtnsView()}
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.6}
          style={[styles.group, styles.row]}
          onPress={hiddenActionSheet}
        >
          <Text style={[styles.text, styles.cancel]}>取消</Text>
        </TouchableOpacity>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: viewStyle.background.black_0_6 },
  outside: { flex: 1 },
  group: {
    marginHorizontal: 10,
    marginBottom: 5,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: viewStyle.background.white,
  },
  row: { height: 56, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  line: { borderTopWidth: 1, borderTopColor: viewStyle.border.color.light_grey },
  text: { fontSize: 18, color: viewStyle.font.color.black },
  cancel: { color: viewStyle.font.color.red },
});
