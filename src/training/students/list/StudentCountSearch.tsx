import { useState } from 'react';
import { View } from 'react-native';
import { useLatest } from '../../../kit/useLatest';
import { PagedRows } from '../../../kit/list/PagedRows';
import { usePages } from '../../../kit/list/usePages';
import { SearchPage } from '../../../kit/SearchPage';
import { viewStyle } from '../../../look/viewStyle';
import type { ScreenProps } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { queryFollowUps } from '../api';
import { fromRows, useFollowPanel } from '../follow/useFollowPanel';
import type { StudentRow } from '../records';
import { StudentFollowCell } from './StudentFollowCell';

/** Finds students by name or phone number. */
export function StudentCountSearch({ navigation }: ScreenProps<'StudentCountSearch'>) {
  const [keyword, setKeyword] = useState('');
  const found = usePages(keyword ? { pageSize: 20, keyword } : undefined, queryFollowUps, {
    failed: '获取列表数据失败',
  });
  const { write, followPanel, back } = useFollowPanel(() => found.renew(true), fromRows(found));
  const open = useLatest(
    ({ studentId: id }: StudentRow) =>
      id && pageTool.navigate(navigation, 'StudentFollowUpDetails', { id }),
  );
  const follow = useLatest(write);

  /** The hits stay until there are others. */
  function search(term: string) {
    if (term !== keyword) setKeyword(term);
    else if (found.state === 'firstFailed') found.renew();
  }

  return (
    <View style={viewStyle.style.page}>
      <SearchPage
        onBack={back}
        placeholder="请输入姓名或手机号"
        cacheType="StudentCountSearchList"
        neverCancels
        onSearch={search}
        onRepeat={() => search(keyword)}
      >
        <PagedRows
          pages={found}
          emptyText="暂无学员信息"
          renderItem={(student) => (
            <StudentFollowCell item={student} onClick={open} onFollow={follow} />
          )}
        />
      </SearchPage>
      {followPanel}
    </View>
  );
}
