import { StyleSheet, View } from 'react-native';
import { ListEmptyView } from '../../../kit/list/ListEmptyView';
import { viewStyle } from '../../../kit/theme/viewStyle';
import type { usePowerTree } from './usePowerTree';

interface NoPowerTreeProps extends ReturnType<typeof usePowerTree> {
  emptyText: string;
}

/** Stands for a tree that is being loaded, has failed to load or is empty. */
export function NoPowerTree({ post, hasFailed, retry, emptyText }: NoPowerTreeProps) {
  const isLoading = post === undefined && !hasFailed;
  return (
    <View style={styles.page}>
      {!isLoading && (
        <ListEmptyView
          emptyType={hasFailed ? 'errorData' : 'noData'}
          noDataTipText={emptyText}
          errDataButtons={[{ title: '刷新', action: retry, bgColor: viewStyle.background.main }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.default },
});
