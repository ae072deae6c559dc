import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { leaveWith, type ScreenProps } from '../../services/navigation';
import { SearchBar } from '../bars/SearchBar';
import { DefaultListView } from '../list/DefaultListView';
import { WhyEmpty } from '../Loaded';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../useLoad';
import { findCities, loadCities, type City } from './cityFile';
import { whiteSearchBar } from '../bars/whiteSearchBar';

const ROW_HEIGHT = 55;
const covered = { loading: '' };

/** Chooses one of the country's cities and hands its name back. */
export function CitySelect({ navigation, route }: ScreenProps<'CitySelect'>) {
  const onCitySelect = route.params.onCitySelect;
  const cities = useLoad(loadCities, covered);
  const [keyword, setKeyword] = useState('');

  const found = useMemo(
    () => ({ data: findCities(cities.value ?? [], keyword), pageNum: 0 }),
    [cities.value, keyword],
  );
  const choose = ({ name }: City) => leaveWith(navigation, () => onCitySelect?.(name));

  return (
    <View style={styles.page}>
      <SearchBar
        {...whiteSearchBar}
        placeholder="搜索"
        textChangeCallback={setKeyword}
        searchCallback={setKeyword}
      />
      <DefaultListView
        useExternalSource
        dataSource={found}
        paging={false}
        cellHeight={ROW_HEIGHT}
        showItemSeparator={{ heigth: 1, color: viewStyle.border.color.light_grey }}
        listEmptyComponent={() => <WhyEmpty from={cities} />}
        renderItem={drawCity}
        onPressItem={choose}
      />
    </View>
  );
}

const drawCity = ({ name }: City) => (
  <View style={styles.row}>
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.white },
  row: { height: ROW_HEIGHT, justifyContent: 'center', paddingHorizontal: viewStyle.space.edge },
  name: { fontSize: viewStyle.font.size.size16, color: viewStyle.font.color.c333 },
});
