/*
 * Shows the balance of contracts beside buttons that open the history and the purchase. The parent
 * owns the load: this block only reads its state and value, and calls its `load` when the user
 * asks for another try.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Text } from '../../look/primitives';
import type { Load } from '../../kit/loading/useLoad';
import { viewStyle } from '../../look/viewStyle';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';

interface QuotaBlockProps {
  /**
   * The retry text appears only when loading failed and there is no value. A failure that leaves
   * an earlier value keeps showing that balance. While nothing has arrived, or the balance is
   * null, -- stands in its place, but a balance of 0 is shown as 0.
   */
  quota: Load<{ balance?: number | null } | null>;
  navigation: Navigation;
}

/** How many contracts the company may still have signed. */
export const QuotaBlock = ({ quota, navigation }: QuotaBlockProps) => (
  <View style={styles.block}>
    <View style={styles.row}>
      {quota.state === 'failed' && !quota.value ? (
        <Text
          accessibilityRole="button"
          style={[styles.balance, styles.retry]}
          onPress={quota.load}
        >
          刷新
        </Text>
      ) : (
        <Text style={styles.balance}>
          {quota.value?.balance ?? '--'}
          <Text style={text.body}>(份)</Text>
        </Text>
      )}
      <Button
        outlined
        title="历史记录"
        onPress={() => pageTool.navigate(navigation, 'ContractSizeBalance', { title: '历史记录' })}
      />
      <Button
        title="购买"
        onPress={() => pageTool.navigate(navigation, 'PayContractSizeBalance')}
      />
    </View>
    <Text style={text.note}>电子合同剩余可用份数</Text>
  </View>
);

const { text, space } = viewStyle;

/**
 * `balance` takes the free width and so pushes both buttons to the right. `retry` is laid over it
 * and changes only the colour, which keeps the row's layout the same in both cases.
 */
const styles = StyleSheet.create({
  block: {
    marginTop: space.block,
    padding: space.edge,
    backgroundColor: viewStyle.background.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  balance: { ...text.sum, flex: 1 },
  retry: { color: viewStyle.font.color.main },
});
