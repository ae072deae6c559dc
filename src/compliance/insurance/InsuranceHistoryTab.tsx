import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { View } from 'react-native';
import { SearchBar } from '../../kit/bars/SearchBar';
import { TabView, type TabViewHandle } from '../../kit/bars/TabView';
import { whiteSearchBar } from '../../kit/bars/whiteSearchBar';
import { sortBy } from '../../services/request/page';
import { usePages } from '../../kit/list/usePages';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import type { Navigation } from '../../services/navigation/navigation';
import { countPolicies, queryPolicyPage } from './api';
import { InsuranceConstants } from '../../shared/insurance/InsuranceConstants';
import { InsuranceRecordList } from './InsuranceRecordList';
import { InsuranceTabBar } from './InsuranceTabBar';

export interface InsuranceHistoryHandle {
  /** Shows all policies, newly loaded. */
  showAll(): void;
}

interface InsuranceHistoryTabProps {
  ref?: Ref<InsuranceHistoryHandle>;
  navigation: Navigation;
}

const { insurance_type_all, insurance_type_expire, insurance_type_invalid } =
  InsuranceConstants.page;
const types = [insurance_type_all, insurance_type_expire, insurance_type_invalid];

const usePolicies = (orderState: number, insuredNameLike: string) =>
  usePages(
    { pageSize: 10, insuredNameLike, orderState, sortInfos: sortBy('addTime') },
    queryPolicyPage,
    { onlyAfterChange: true },
  );

/** The company's policies: all, those that end soon, those that have ended. */
export function InsuranceHistoryTab({ ref, navigation }: InsuranceHistoryTabProps) {
  const [searched, setSearched] = useState('');
  const tabs = useRef<TabViewHandle>(null);
  const counts = useLoad(countPolicies, [searched], { quiet: true, onlyAfterChange: true });
  const all = usePolicies(insurance_type_all, searched);
  const ending = usePolicies(insurance_type_expire, searched);
  const ended = usePolicies(insurance_type_invalid, searched);
  const lists = [all, ending, ended];

  useImperativeHandle(ref, () => ({
    showAll() {
      tabs.current?.goToPage(0);
      all.renew();
      counts.load();
    },
  }));
  function search(text: string) {
    if (text !== searched) return setSearched(text);
    lists.forEach((pages) => pages.renew());
    counts.load();
  }

  const { allCount, willExpireCount, expireCount } = counts.value ?? {};
  const titled = (title: string, count?: number | null) =>
    counts.value ? `${title}(${count ?? 0})` : title;
  const titles = [
    titled('全部', allCount),
    titled('即将到期', willExpireCount),
    titled('已过期', expireCount),
  ];
  return (
    <View style={viewStyle.style.page}>
      <SearchBar {...whiteSearchBar} placeholder="请输入被保人姓名" searchCallback={search} />
      <TabView
        ref={tabs}
        renderTabBar={(bar) => <InsuranceTabBar {...bar} />}
        pages={titles.map((title, index) => ({
          title,
          view: (
            <InsuranceRecordList
              navigation={navigation}
              type={types[index]!}
              pages={lists[index]!}
              onRefresh={() => {
                lists[index]!.refresh();
                counts.load();
              }}
            />
          ),
        }))}
      />
    </View>
  );
}
