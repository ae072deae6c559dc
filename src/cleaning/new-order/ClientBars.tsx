import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { viewStyle } from '../../look/viewStyle';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { ValetDraft } from './valetDraft';
import type { ClientAddress } from '../../shared/address/clientAddress';

interface ClientBarsProps {
  client: ValetDraft['client'];
  /** How many the client can still use. */
  packages?: number | null;
  navigation: Navigation;
  onAddress: (address: ClientAddress) => void;
}

/** Whose order it is, and what he or she has bought already. */
export function ClientBars({ client, packages, navigation, onAddress }: ClientBarsProps) {
  if (!client?.id) return null;
  const { id, name, phone } = client;
  return (
    <View>
      <View style={styles.client}>
        <Text style={styles.text}>{`当前账号：客户 ${name} ${phone}`}</Text>
        <Button
          outlined
          title="更换地址"
          onPress={() =>
            pageTool.navigate(navigation, 'ChooseAddress', { customerId: id, callback: onAddress })
          }
        />
      </View>
      {Number(packages) > 0 && (
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.packages}
          onPress={() => pageTool.navigate(navigation, 'ClientMeal', { id })}
        >
          <Text style={[styles.text, styles.hint]}>{`当前账号有${packages}个可用套餐`}</Text>
          <Text style={[viewStyle.text.body, styles.hint]}>点击查看</Text>
          <RowArrow size={16} color={viewStyle.font.color.hint} />
        </TouchableOpacity>
      )}
    </View>
  );
}

const { space, height, font, background } = viewStyle;

const styles = StyleSheet.create({
  client: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: height.listRow,
    paddingVertical: space.line,
    paddingHorizontal: space.edge,
    backgroundColor: background.white,
  },
  text: { ...viewStyle.text.body, flex: 1, marginRight: space.gap },
  packages: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 36,
    paddingHorizontal: space.edge,
    backgroundColor: background.hint,
  },
  hint: { color: font.color.hint },
});
