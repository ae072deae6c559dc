/*
 * Searches customers by a typed text and shows them as the same cells the lead list uses. The text
 * set by the search page becomes the query of the paged list. From a row the user can open the
 * details, call, or write a follow-up in a panel that lies over the page. Whether a follow-up was
 * begun is passed to the hook that guards leaving.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAskToLeave } from '../../kit/leaving/useAskToLeave';
import { useLatest } from '../../kit/useLatest';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { SearchPage } from '../../kit/SearchPage';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { noteCall } from '../follow/noteCall';
import { useRowFollow } from '../follow/useRowFollow';
import { ClueListCell } from '../list/ClueListCell';
import type { ClueInfo } from '../../shared/lead/records';
import { queryClues } from '../../shared/lead/api';
import { SearchHistoryTypeEnum } from '../../kit/list/useSearchHistory';

/** Finds customers by name or phone number. */
export function SearchClue({ navigation }: ScreenProps<'SearchClue'>) {
  // Undefined means that no search was made yet, which differs from an empty text.
  const [multi, setMulti] = useState<string>();
  // No query is passed before the first search. The test is for undefined, so an empty text, once
  // searched, does form a query.
  const found = usePages(multi === undefined ? undefined : { pageSize: 10, multi }, queryClues, {
    failed: '获取客户列表失败',
  });
  // Kept here because two hooks share it: useRowFollow gets the setter and useAskToLeave reads the
  // value.
  const [isFollowBegun, setFollowBegun] = useState(false);
  // The handler it returns serves as the page's own back button.
  const back = useAskToLeave(navigation, { isFollowBegun });
  // The panel is drawn outside the search page, as its sibling, so it is not part of the list.
  const { follow, followPanel } = useRowFollow(setFollowBegun);
  const open = useLatest(({ id }: ClueInfo) =>
    pageTool.navigate(navigation, 'ClueDetails', { clueId: id }),
  );
  const addFollow = useLatest(follow);

  return (
    <View style={styles.page}>
      <SearchPage
        onBack={back}
        placeholder="请输入姓名或手机号"
        cacheType={SearchHistoryTypeEnum.SearchHistoryClue}
        onSearch={setMulti}
        onRepeat={() => found.renew()}
      >
        <PagedRows
          pages={found}
          renderItem={(lead) => (
            <ClueListCell
              item={lead}
              onClick={open}
              callPhone={noteCall}
              addFollow={addFollow}
              style={styles.row}
            />
          )}

          emptyText="sorry，啥都没找到"
        />
      </SearchPage>
      {followPanel}
    </View>
  );
}

/**
 * Must precede the styles, which read both values at once.
 */
const { card, edge } = viewStyle.space;

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { marginTop: card, marginHorizontal: edge },
});
