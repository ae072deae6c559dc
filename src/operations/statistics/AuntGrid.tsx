import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLatest } from '../../kit/useLatest';
import { PagedRows } from '../../kit/list/PagedRows';
import { NoDataView } from '../../kit/list/NoDataView';
import type { Pages } from '../../kit/list/usePages';
import { viewStyle } from '../../look/viewStyle';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { AuntRecord } from '../../shared/worker/records';
import { AuntAvatarItem, TILES } from './AuntAvatarItem';
import { TRouterNameEnum_Statistics } from './routes';

interface AuntGridProps {
  pages: Pages<AuntRecord>;
  navigation: Navigation;
  /** Over the pictures, and scrolled with them. */
  head: ReactNode;
  paddWidth?: number;
  isRadius?: boolean;
  /** Room below the last line. */
  foot: number;
}

/** Workers as pictures, which lead to their résumés. */
export function AuntGrid({ pages, navigation, head, paddWidth, isRadius, foot }: AuntGridProps) {
  const openResume = useLatest(
    ({ id }: AuntRecord) =>
      id &&
      pageTool.navigate(navigation, 'AuntDetail', {
        id,
        pageRequest: TRouterNameEnum_Statistics.statistics,
      }),
  );
  return (
    <PagedRows
      pages={pages}
      numColumns={TILES}
      columnWrapperStyle={styles.line}
      header={head}
      empty={<NoDataView content="暂未录入家政员信息" />}
      footer={pages.rows.length > 0 && <View style={{ height: foot }} />}
      renderItem={(item) => (
        <AuntAvatarItem
          item={item}
          onClick={openResume}
          paddWidth={paddWidth}
          isRadius={isRadius}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ line: { paddingLeft: viewStyle.space.edge } });
