import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { SearchPage } from '../../kit/SearchPage';
import { goBack, type ScreenProps } from '../../services/navigation/navigation';
import { searchAunts } from '../api';
import { AuntCellSortTypeEnum } from '../../shared/worker/records';
import { AuntListCell } from '../../shared/worker/AuntListCell';
import { useAuntActions } from '../../shared/resume-sharing/useAuntActions';
import { SearchHistoryTypeEnum } from '../../kit/list/useSearchHistory';

/** Finds workers by name or phone number. */
export function AuntSearch({ navigation }: ScreenProps<'AuntSearch'>) {
  const [phoneAndName, setPhoneAndName] = useState('');
  const asked = phoneAndName ? { pageSize: 10, phoneAndName } : undefined;
  const found = usePages(asked, searchAunts, { quiet: true });
  const { open, share, call, shareSheet } = useAuntActions(navigation);

  return (
    <View style={styles.page}>
      <SearchPage
        onBack={() => goBack(navigation)}
        placeholder="请输入姓名或手机号"
        cacheType={SearchHistoryTypeEnum.SearchHistoryAunt}
        onSearch={setPhoneAndName}
        onRepeat={() => found.renew()}
        cancelsSearchOnly
      >
        <PagedRows
          line
          pages={found}
          renderItem={(aunt) => (
            <AuntListCell
              item={aunt}
              sortType={AuntCellSortTypeEnum.distance}
              onClick={open}
              onShare={share}
              onPhone={call}
            />
          )}
          emptyText="未搜索到相关家政员信息"
        />
      </SearchPage>
      {shareSheet}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
