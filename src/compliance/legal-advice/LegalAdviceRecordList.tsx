/*
 * Lists the quota records page by page. usePages fetches 20 at a time through queryQuotaRecords,
 * sorted by addTime, and PagedRows draws each item with LegalAdviceRecordCell.
 */
import { View } from 'react-native';
import { PagedRows } from '../../kit/list/PagedRows';
import { sortBy } from '../../services/request/page';
import { usePages } from '../../kit/list/usePages';
import { viewStyle } from '../../look/viewStyle';
import { queryQuotaRecords } from './api';
import { LegalAdviceRecordCell } from './LegalAdviceRecordCell';

/** How the company's consultations were bought, used and given back. */
export function LegalAdviceRecordList() {
  const pages = usePages({ pageSize: 20, sortInfos: sortBy('addTime') }, queryQuotaRecords, {
    failed: '查询列表失败',
  });
  // The gap of 1 in the panel colour shows as a thin line between the white rows.
  return (
    <View style={viewStyle.style.page}>
      <PagedRows
        pages={pages}
        emptyText="额偶，这里空空如也~"
        gap={1}
        gapColor={viewStyle.colours.panel}
        renderItem={(item) => <LegalAdviceRecordCell item={item} />}
      />
    </View>
  );
}
