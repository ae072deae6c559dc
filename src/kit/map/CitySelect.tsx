import { useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { goBack, type ScreenProps } from '../../services/navigation';
import { useOnce } from '../../services/once';
import { SearchBar } from '../bars/SearchBar';
import { DefaultListView } from '../list/DefaultListView';
import { ListEmptyView } from '../list/ListEmptyView';
import { Text } from '../primitives';
import { defaultStyle } from '../theme/defaultStyle';
import { viewStyle } from '../theme/viewStyle';
import { useNewest } from '../useNewest';
import { findCities, loadCities, type City } from './cityFile';
import { whiteSearchBar } from '../bars/whiteSearchBar';

const ROW_HEIGHT = 55;

/** Chooses one of the country's cities and hands its name back. */
export function CitySelect({ navigation, route }: ScreenProps<'CitySelect'>) {
  const onCitySelect = route.params.onCitySelect;
  const [cities, setCities] = useState<City[]>();
  const [hasFailed, setFailed] = useState(false);
  const [keyword, setKeyword] = useState('');
  const newest = useNewest();
  const once = useOnce();

  const load = useCallback(() => {
    newest(loadCities()).then(
      (loaded) => {
        setCities(loaded);
        setFailed(false);
      },
      () => setFailed(true),
    );
  }, [newest]);
  useEffect(load, [load]);

  const found = useMemo(
    () => ({ data: findCities(cities ?? [], keyword), pageNum: 0 }),
    [cities, keyword],
  );
  const choose = ({ name }: City) =>
    once(async () => {
      onCitySelect?.(name);
      goBack(navigation);
    });
  const drawEmpty = () => {
    if (!hasFailed) return cities && <ListEmptyView />;
    const button = { title: '刷新', action: load, bgColor: defaultStyle.color.mainColor };
    return <ListEmptyView emptyType="errorData" errDataButtons={[button]} />;
  };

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
        listEmptyComponent={drawEmpty}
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
  row: { height: ROW_HEIGHT, justifyContent: 'center', paddingHorizontal: 16 },
  name: { fontSize: viewStyle.font.size.size16, color: viewStyle.font.color.c333 },
});
