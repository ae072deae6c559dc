import { StyleSheet, View } from 'react-native';
import { ChipsRow } from '../../kit/form/rows';
import { Loaded } from '../../kit/loading/Loaded';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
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
          {(cities) => (
            <ChipsRow
              isInset
              columns={5}
              hasTick={false}
              options={cities.map((city) => ({ text: city.value, value: city }))}
              value={cities.find(({ value }) => value === selected)}
              onChange={(city) =>
                leaveWith(navigation, () => callback?.([{ ...city, text: city.value }]))
              }
            />
          )}
        </Loaded>
      </View>
    </View>
  );
}

const { space, text, background } = viewStyle;

const styles = StyleSheet.create({
  box: { marginTop: space.block, padding: space.edge, backgroundColor: background.white },
  note: { ...text.hint, marginTop: space.line },
});
