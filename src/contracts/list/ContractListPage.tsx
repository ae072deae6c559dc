/*
 * Lists contracts of one `type` page by page, grouped by month, and narrows them by a search text,
 * condition tabs, a filter screen and a switch between two views. All of these are state here and
 * flow into one query object, from which `usePages` supplies the rows. The rows are then cut into
 * months and drawn as cells. The filter screen hands its answer back through a callback, which
 * updates both the selection and the mark on its tab. `endSoon` has to reach the query, the
 * grouping and the headings alike, or the months would not fit the rows.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchBar } from '../../kit/bars/SearchBar';
import { whiteSearchBar } from '../../kit/bars/whiteSearchBar';
import { PublishMergeOrderBtn, ROOM_FOR_BUTTON } from '../../kit/buttons/PublishMergeOrderBtn';
import { SearchBarSelect } from '../../kit/condition/SearchBarSelect';
import { emptyPictures } from '../../kit/list/emptyPictures';
import { PagedSectionList } from '../../kit/list/PagedSectionList';
import { sortBy } from '../../services/request/page';
import { usePages } from '../../kit/list/usePages';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { getAuntCallName } from '../../services/login/auntCallName';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { ContractFilterSelect } from '../routes';
import { conditionsQuery, firstConditions, withFilterMark, withoutAny } from './contractConditions';
import { ContractListCell } from './ContractListCell';
import { contractSections } from './contractSections';
import { AddContractTypeEnum } from '../../shared/contract/getContractType';
import { queryContracts } from '../../shared/contract/api';

interface ContractListPageProps {
  /** An `AddContractTypeEnum`: whose contracts it lists. */
  type: number;
  navigation: Navigation;
}

/** The company's contracts of one kind by months, below their search and conditions. */
export function ContractListPage({ type, navigation }: ContractListPageProps) {
  // Set by the search bar. An empty text is turned into undefined for the query, so that it does
  // not count as a search.
  const [multi, setMulti] = useState('');
  // The function itself is passed, not its result: React calls it once when the page mounts, and
  // each mounted page gets an array of its own.
  const [conditions, setConditions] = useState(firstConditions);
  // What the filter screen chose. `conditions` holds no more than the mark on its tab; the values
  // for the query come from here, and they go back to that screen when it is opened again.
  const [selection, setSelection] = useState<ContractFilterSelect>({});
  const [endSoon, setEndSoon] = useState(false);
  // The conditions are spread last, so they would win over a key of the same name above. With 保险异常
  // chosen and nothing on the filter screen, they add `insuranceState: 0`. The choice 不限 adds
  // nothing, as `withoutAny` has already removed it from the tab. The order stays by `addTime` in
  // both views.
  const pages = usePages(
    {
      pageSize: 10,
      multi: multi || undefined,
      recentEffect: 0,
      recentExpire: endSoon ? 1 : 0,
      sortInfos: sortBy('addTime'),
      contractType: type,
      ...conditionsQuery(conditions, selection),
    },
    queryContracts,
    { failed: '获取合同列表失败', choice: conditions },
  );

  const openFilter = () =>
    pageTool.navigate(navigation, 'ContractFilter', {
      filterSelect: selection,
      // Runs when the filter screen answers, by which time this page may have been drawn again.
      // The conditions are therefore changed from their current value and not from the ones seen
      // when the screen was opened.
      onSelect: (chosen) => {
        setSelection(chosen);
        setConditions((held) => withFilterMark(held, chosen));
      },
    });
  // While the total is unknown it counts as Infinity, so no number of rows can reach it and only
  // the state "ended" makes the list whole.
  const { rows, state, totalCount = Infinity } = pages;
  // Decides the "+" after a month's count. With 10 of 23 rows loaded, recently signed contracts
  // get it only at the month that holds the last row, while those ending soon get it at each
  // month. At 23 rows it is gone. The last rows are compared by identity, so the groups must hold
  // the same objects as `rows`.
  const isWhole = state === 'ended' || rows.length >= totalCount;
  /** Rows come by their entry: more of the last month may follow, and of any in which contracts end. */
  const drawHeading = (title: string, month: readonly unknown[]) => (
    <Text style={styles.heading}>
      {title}
      <Text style={styles.count}>
        {` ${month.length}${isWhole || (!endSoon && month.at(-1) !== rows.at(-1)) ? '' : '+'} `}
      </Text>
      个
    </Text>
  );
  // One side of the switch. The two sides share the one boolean, so exactly one is on at a time,
  // and pressing the one that is on changes nothing.
  const toggle = (title: string, isEndSoon: boolean) => (
    <TouchableOpacity
      accessibilityRole="radio"
      accessibilityState={{ checked: endSoon === isEndSoon }}
      style={styles.toggle}
      onPress={() => setEndSoon(isEndSoon)}
    >
      <Text style={[viewStyle.text.body, endSoon === isEndSoon && styles.active]}>{title}</Text>
    </TouchableOpacity>
  );

  return (
    <View style={viewStyle.style.page}>
      <SearchBar
        {...whiteSearchBar}
        value={multi}
        placeholder={`请输入${getAuntCallName()}姓名或客户姓名`}
        searchCallback={setMulti}
        onRepeat={pages.refresh}
      />
      <SearchBarSelect
        usedAndroidNative={false}
        needCheckedText
        searchConditionItemData={conditions}
        onSelectChange={(changed) => setConditions(withoutAny(changed))}
        otherSelect={openFilter}
        rightCustomBarView={
          <View style={styles.toggles}>
            {toggle('快到期', true)}
            <Text style={viewStyle.text.body}>/</Text>
            {toggle('刚签约', false)}
          </View>
        }
        bodyView={
          <>
            <PagedSectionList
              pages={pages}
              groups={(contracts) => contractSections(contracts, endSoon)}
              hasFixedHeadings
              renderHeading={drawHeading}
              renderItem={(contract) => (
                <ContractListCell contract={contract} type={type} navigation={navigation} />
              )}
              gap={10}
              endRoom={ROOM_FOR_BUTTON}
              emptyText="合同空空，快去添加吧"
              emptyPicture={emptyPictures.contracts}
            />
            {/* Here an open condition covers it as well. */}
            <PublishMergeOrderBtn
              navigation={navigation}
              config={{
                name: '创建合同',
                color: viewStyle.font.color.main,
                // The new contract starts as `clue` whichever list is open; this page's own `type`
                // is not passed.
                click: () =>
                  pageTool.navigate(navigation, 'ContractAdd', {
                    addType: AddContractTypeEnum.clue,
                  }),
              }}
            />
          </>
        }
      />
    </View>
  );
}

const { text, space, font, grey } = viewStyle;
/**
 * Height and line height are the same so that the heading's single line stands in the middle;
 * change them together.
 */
const HEADING = 42;

const styles = StyleSheet.create({
  toggles: { flexDirection: 'row', alignItems: 'center' },
  toggle: { height: viewStyle.height.bar, justifyContent: 'center', paddingHorizontal: 2 },
  active: { color: font.color.main },
  heading: {
    ...text.body,
    height: HEADING,
    lineHeight: HEADING,
    paddingHorizontal: space.edge,
    backgroundColor: grey.page,
  },
  count: { fontSize: 16, fontWeight: 'bold', color: font.color.main },
});
