/*
 * Lists the clients of the business with a search bar and a choice between two orders. The search
 * text and the chosen sort field are the state; both go into the query given to usePages, so the
 * list follows from them and is not filtered on the device. Pressing the order that is already
 * chosen renews the list instead of changing the state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { searchTerm } from '../../kit/form/items/inputText';
import { PagedRows } from '../../kit/list/PagedRows';
import { sortBy } from '../../services/request/page';
import { usePages } from '../../kit/list/usePages';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { Navigation } from '../../services/navigation/navigation';
import { queryClients } from './api';
import { ClientSearchBar, OneLine } from '../pieces/ClientSearchBar';
import { ClientCard } from './ClientCard';

/**
 * The field is what the back end sorts by, and it also serves as the React key and marks the
 * chosen entry, so each must be unique. The first entry is the order the list starts with.
 */
const sorts = [
  { text: '刚刚注册', field: 'addTime' },
  { text: '刚刚消费', field: 'buyTime' },
];

/** The clients of the cleaning business. */
export function ClientsTab({ navigation }: { navigation: Navigation }) {
  const [searchText, setSearchText] = useState('');
  const [field, setField] = useState(sorts[0]!.field);
  const pages = usePages(
    { pageSize: 20, sortInfos: sortBy(field), customerSearchKey: searchTerm(searchText) },
    queryClients,
    { loading: '加载中...', onlyAfterChange: true },
  );

  // Setting the state to the value it already has would leave the query unchanged and React would
  // have nothing to redo, so a second press on the same order has to ask for the renewal itself.
  function sort(next: string) {
    if (next === field) pages.renew();
    else setField(next);
  }

  // The slash belongs to every entry but the first and lies outside the touchable, so it separates
  // the choices without being pressable.
  return (
    <View style={viewStyle.style.page}>
      <ClientSearchBar searchText={searchText} onChange={setSearchText} />
      <OneLine />
      <View style={styles.sorts}>
        {sorts.map((each, index) => (
          <View key={each.field} style={styles.sort}>
            {index > 0 && <Text style={viewStyle.text.body}> / </Text>}
            <TouchableOpacity
              accessibilityRole="radio"
              accessibilityState={{ checked: each.field === field }}
              hitSlop={8}
              onPress={() => sort(each.field)}
            >
              <Text style={[viewStyle.text.body, each.field === field && styles.chosen]}>
                {each.text}
              </Text>
            </TouchableOpacity>
          </View>
        ))}
      </View>
      <PagedRows
        pages={pages}
        renderItem={(client) => <ClientCard client={client} navigation={navigation} />}
      />
    </View>
  );
}

const { space, height, font, background } = viewStyle;

const styles = StyleSheet.create({
  sorts: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: height.bar,
    paddingHorizontal: space.edge,
    backgroundColor: background.white,
  },
  sort: { flexDirection: 'row' },
  chosen: { color: font.color.main },
});
