import { View } from 'react-native';
import { PagedRows } from '../../kit/list/PagedRows';
import { sortBy } from '../../services/request/page';
import { usePages } from '../../kit/list/usePages';
import { viewStyle } from '../../look/viewStyle';
import { queryQuotaRecords } from './api';
import { LegalAdviceRecordCell } from './LegalAdviceRecordCell';

const newestFirst = { pageSize: 20, sortInfos: sortBy('addTime') };
const separator = { heigth: 1, color: viewStyle.place.panel };

/** How the company's consultations were bought, used and given back. */
export function LegalAdviceRecordList() {
  const pages = usePages(newestFirst, queryQuotaRecords, { failed: '查询列表失败' });
  return (
    <View style={viewStyle.style.page}>
      <PagedRows
        pages={pages}
        emptyText="额偶，这里空空如也~"
        keyExtractor={({ flowId }, index) => String(flowId ?? index)}
        line={separator}
        renderItem={(item) => <LegalAdviceRecordCell item={item} />}
      />
    </View>
  );
}
