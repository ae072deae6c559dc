import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { SearchBar } from '../bars/SearchBar';
import { PagedRows } from '../list/PagedRows';
import { allOf } from '../list/usePages';
import { WhyEmpty } from '../loading/Loaded';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { searchTerm } from '../form/items/inputText';
import { useLoad } from '../loading/useLoad';
import { findCities, loadCities, type City } from './cityFile';
import { whiteSearchBar } from '../bars/whiteSearchBar';

const ROW_HEIGHT = 55;

/** Chooses one of the country's cities and hands its name back. */
export function CitySelect({ navigation, route }: ScreenProps<'CitySelect'>) {
  const onCitySelect = route.params.onCitySelect;
  const cities = useLoad(loadCities, [], { loading: '' });
  const [keyword, setKeyword] = useState('');

  const found = useMemo(() => findCities(cities.value ?? [], keyword), [cities.value, keyword]);
  const choose = ({ name }: City) => leaveWith(navigation, () => onCitySelect?.(name));

  return (
    <View style={styles.page}>
      <SearchBar
        {...whiteSearchBar}
        placeholder="搜索"
        textChangeCallback={(typed) => setKeyword(searchTerm(typed))}
        searchCallback={setKeyword}
      />
      <PagedRows
        pages={allOf(found)}
        canRefresh={false}
        cellHeight={ROW_HEIGHT}
        line
        empty={<WhyEmpty from={cities} />}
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
