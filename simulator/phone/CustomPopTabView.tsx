import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import {
  Modal,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  View,
  type ViewProps,
} from 'react-native-web';
import { hostTells } from './hostTells';

interface Option {
  text: string;
  value?: unknown;
}
interface Group {
  groupName: string;
  type: 'single' | 'sort';
  dataItems: (Option | { groupName: string; dataItems: Option[] })[];
}

/** The Android host's condition bar: tabs, and a panel of options under them. */
export function CustomPopTabView({ ref, style }: ViewProps & { ref?: Ref<unknown> }) {
  const bar = useRef<View>(null);
  const panelTop = useRef(50);
  const [groups, setGroups] = useState<Group[]>([]);
  const [titles, setTitles] = useState<Record<number, string>>({});
  const [open, setOpen] = useState<{ index: number; top: number }>();

  useImperativeHandle(ref, () => ({
    init(top: number, given: Group[]) {
      panelTop.current = top;
      setGroups(given);
    },
    settingTabName: (index: number, title = '') =>
      setTitles((held) => ({ ...held, [index]: title })),
  }));

  const choose = (groupIndex: number, { text, value }: Option) => {
    setOpen(undefined);
    setTitles((held) => ({ ...held, [groupIndex]: text }));
    hostTells('onPopTabSet', { groupIndex, text, value });
  };
  const press = (index: number) => {
    if (!groups[index]!.dataItems.length) {
      hostTells('onPopTabSet', { groupIndex: index, text: '' });
      return;
    }
    bar.current!.measureInWindow((_x, y) => setOpen({ index, top: y + panelTop.current }));
  };
  const options = open
    ? groups[open.index]!.dataItems.flatMap((item) => ('dataItems' in item ? item.dataItems : item))
    : [];

  return (
    <View ref={bar} style={[styles.bar, style]}>
      {groups.map(({ groupName }, index) => (
        <Pressable key={index} style={styles.tab} onPress={() => press(index)}>
          <Text numberOfLines={1}>{titles[index] || groupName} ▾</Text>
        </Pressable>
      ))}
      <Modal transparent visible={!!open} onRequestClose={() => setOpen(undefined)}>
        <Pressable style={[styles.shade, { top: open?.top }]} onPress={() => setOpen(undefined)}>
          <ScrollView style={styles.list}>
            {options.map((option, index) => (
              <Pressable
                key={index}
                style={styles.option}
                onPress={() => choose(open!.index, option)}
              >
                <Text>{option.text}</Text>
              </Pressable>
            ))}
          </ScrollView>
        </Pressable>
      </Modal>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  shade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    backgroundColor: 'rgba(0,0,0,0.2)',
  },
  list: { flexGrow: 0, backgroundColor: '#FFFFFF' },
  option: { justifyContent: 'center', height: 44, paddingHorizontal: 16 },
});
