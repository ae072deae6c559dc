import { useState } from 'react';
import { ChipsRow } from '../../kit/form/rows';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ChoiceMark } from '../../kit/ChoiceMark';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { holdsGroup, placeSummary, toggleGroup } from './chosenPlaces';

/** Chooses several provinces, one by one or a whole group at a time. */
export function SelectNativePlace({ navigation, route }: ScreenProps<'SelectNativePlace'>) {
  const { dataSource, selectData, onSelect } = route.params;
  const [south] = useState(() => (dataSource?.southProvince ?? []).map(({ text }) => text));
  const [north] = useState(() => (dataSource?.northProvince ?? []).map(({ text }) => text));
  const [chosen, setChosen] = useState(selectData ?? []);
  const confirm = () => leaveWith(navigation, () => onSelect?.(chosen));

  const grid = (title: string, names: string[]) => (
    <ChipsRow<string>
      isSection
      isPart
      isMultiple
      label={title}
      columns={3}
      options={names}
      value={chosen}
      onChange={setChosen}
    />
  );

  return (
    <View style={viewStyle.style.page}>
      <ScrollView>
        <View style={styles.row}>
          <Text style={viewStyle.text.row}>已选择</Text>
          <Text style={styles.summary} numberOfLines={1}>
            {placeSummary(chosen)}
          </Text>
        </View>
        <View style={[styles.row, styles.toggles]}>
          <Toggle
            text="南方城市"
            isOn={holdsGroup(chosen, south)}
            onPress={() => setChosen(toggleGroup(chosen, south))}
          />
          <Toggle
            text="北方城市"
            isOn={holdsGroup(chosen, north)}
            onPress={() => setChosen(toggleGroup(chosen, north))}
          />
          <Toggle text="不限" isOn={chosen.length === 0} onPress={() => setChosen([])} />
        </View>
        {grid('北方城市', north)}
        {grid('南方城市', south)}
      </ScrollView>
      <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={confirm}>
        <Text style={styles.buttonText}>确定</Text>
      </TouchableOpacity>
    </View>
  );
}

function Toggle({ text, isOn, onPress }: { text: string; isOn: boolean; onPress: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      accessibilityLabel={text}
      accessibilityState={{ checked: isOn }}
      style={styles.toggle}
      onPress={onPress}
    >
      <Text style={viewStyle.text.row}>{text}</Text>
      <ChoiceMark isOn={isOn} style={styles.mark} />
    </TouchableOpacity>
  );
}

const { text: texts, space, radius, height, font, background } = viewStyle;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.edge,
    height: height.formRow,
    paddingHorizontal: space.edge,
    backgroundColor: background.white,
  },
  toggles: { marginVertical: 10 },
  summary: { ...texts.body, flex: 1, textAlign: 'right', color: font.color.c999 },
  toggle: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  mark: { marginLeft: 6, color: font.color.c999 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 48,
    marginHorizontal: space.edge,
    marginTop: 8,
    marginBottom: 8 + viewStyle.bottomSafeHeight,
    borderRadius: radius.card,
    backgroundColor: font.color.main,
  },
  buttonText: { fontSize: 18, fontWeight: 'bold', color: font.color.white },
});
