import { StyleSheet, View } from 'react-native';
import { LatticePickerItem } from '../../kit/form/items/LatticePickerItem';
import { Loaded } from '../../kit/Loaded';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/useLoad';
import { leaveWith, type ScreenProps } from '../../services/navigation';
import { queryDictionary } from '../../shared/merged-order/api';

/** The cities whose companies share orders in the hall. */
export function THSelectCity({ navigation, route }: ScreenProps<'THSelectCity'>) {
  const { selected, callback } = route.params ?? {};
  const cities = useLoad(queryDictionary, ['CITY'], { loading: '' });
  return (
    <View style={viewStyle.style.page}>
      <View style={styles.box}>
        <Text style={viewStyle.text.title}>请切换选择城市</Text>
        <Text style={styles.note}>Torvin合单大厅目前仅在以下城市开放体验</Text>
        <Loaded from={cities} isEmpty={({ length }) => !length}>
          {(entries) => {
            const options = entries.map((entry) => ({ ...entry, text: entry.value }));
            const chosen = options.filter(({ text }) => text === selected);
            return (
              <LatticePickerItem
                type="single"
                showNum={6}
                defultItemW={9}
                needOkFlag={false}
                dataSource={options}
                value={chosen}
                // A tap on the chosen city chooses it again.
                onSelect={([city = chosen[0]]) =>
                  city && leaveWith(navigation, () => callback?.([city]))
                }
                style={styles.cities}
              />
            );
          }}
        </Loaded>
      </View>
    </View>
  );
}

const { space, text, background } = viewStyle;

const styles = StyleSheet.create({
  box: { marginTop: space.block, padding: space.edge, backgroundColor: background.white },
  note: { ...text.hint, marginTop: space.line },
  cities: { marginHorizontal: -space.edge },
});
