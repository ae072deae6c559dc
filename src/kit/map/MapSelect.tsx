import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { MessageTips } from '../../services/feedback/MessageTips';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { SearchBar } from '../bars/SearchBar';
import { RetryText } from '../loading/Loaded';
import { PagedRows } from '../list/PagedRows';
import { allOf } from '../list/usePages';
import { Text } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { placeText, positionOf } from './places';
import { PlatformMap, type PlatformMapHandle } from './PlatformMap';
import type { MapPlace } from './routes';
import { useHeaderButton } from '../bars/useHeaderButton';
import { useMapSearch } from './useMapSearch';
import { whiteSearchBar } from '../bars/whiteSearchBar';

/** Chooses a place from the list or by a tap on the map, and hands it back. */
export function MapSelect({ navigation, route }: ScreenProps<'MapSelect'>) {
  const { center, onAddressSelect } = route.params;
  const map = useRef<PlatformMapHandle>(null);
  const search = useMapSearch(center, (position) => map.current?.moveTo(position));
  const { city, places, tapped, askAgain } = search;

  const choose = (place: MapPlace) => {
    if (!onAddressSelect) {
      MessageTips.showTips('没有传回调函数');
      return;
    }
    leaveWith(navigation, () => onAddressSelect(place));
  };
  useHeaderButton(navigation, tapped && '确定', font.color.main, () => choose(tapped!));

  const empty = askAgain ? (
    <RetryText retry={askAgain} style={styles.empty} />
  ) : (
    // Whether there are places is not known before the first answer.
    <Text style={styles.empty}>{places ? '暂无数据' : ''}</Text>
  );
  const mark = tapped && positionOf(tapped);
  return (
    <View style={styles.page}>
      <SearchBar
        {...whiteSearchBar}
        leftIcon={glyphs.triangleDown}
        leftText={city}
        leftButtonCallBack={() =>
          pageTool.navigate(navigation, 'CitySelect', { onCitySelect: search.chooseCity })
        }
        searchCallback={search.search}
      />
      <PlatformMap
        ref={map}
        style={styles.map}
        markers={mark && [{ ...mark, title: tapped.name }]}
        onPress={search.tap}
        onOwnPosition={search.locate}
        onNoPosition={search.locate}
      />
      <View style={styles.list}>
        <PagedRows
          pages={allOf(places ?? [])}
          canRefresh={false}
          line
          empty={empty}
          renderItem={drawPlace}
          onPressItem={choose}
        />
      </View>
    </View>
  );
}

const drawPlace = (place: MapPlace, index: number) => (
  <View style={styles.row}>
    <View style={styles.line}>
      {index === 0 && <Text style={styles.current}>当前位置</Text>}
      <Text numberOfLines={1} style={styles.name}>
        {place.name}
      </Text>
    </View>
    <Text numberOfLines={1} style={styles.address}>
      {placeText(place)}
    </Text>
  </View>
);

const { font, background } = viewStyle;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: background.white },
  map: { flex: 3 },
  list: { flex: 2, maxHeight: 364 },
  row: { paddingVertical: 10, paddingHorizontal: viewStyle.space.edge },
  line: { flexDirection: 'row', alignItems: 'center' },
  current: { marginRight: 8, fontSize: font.size.size12, color: font.color.main },
  name: { flexShrink: 1, fontSize: font.size.size16, lineHeight: 22, color: font.color.c333 },
  address: {
    marginTop: 4,
    fontSize: font.size.size12,
    lineHeight: 18,
    color: font.color.c999,
  },
  empty: {
    paddingTop: 60,
    fontSize: font.size.size14,
    color: font.color.c999,
    textAlign: 'center',
  },
});
