/*
 * Chooses between a single contract list and two tabs of them. The choice hangs on
 * `needAuntContract` in the global config, which is read at each draw and not held in state, so a
 * change of it shows only when something draws this screen again. Both lists are the same
 * component: the `type` handed down is what tells them apart, and it goes on into their query and
 * their cells.
 */
import { StyleSheet, View } from 'react-native';
import { WhiteTabBar } from '../../kit/bars/WhiteTabBar';
import { TabView } from '../../kit/bars/TabView';
import { viewStyle } from '../../look/viewStyle';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { useLoad } from '../../kit/loading/useLoad';
import { useTimeOnScreen } from '../../kit/time/useTimeOnScreen';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { umeng } from '../../services/nativeAPI/umeng';
import type { ScreenProps } from '../../services/navigation/navigation';
import { getShopInfo } from '../../services/publicTool/shop';
import { pageTool } from '../../services/publicTool/pageTool';
import { AddContractTypeEnum } from '../../shared/contract/getContractType';
import { ContractListPage } from './ContractListPage';

const { clue, aunt } = AddContractTypeEnum;

/** The company's contracts; those with its workers in a second tab, where it has such. */
export function ContractHome({ navigation }: ScreenProps<'contractmanage'>) {
  useTimeOnScreen('contractHome');
  useHeaderButton(navigation, '档期表', viewStyle.font.color.c333, () => {
    pageTool.navigate(navigation, 'schedulingList');
    umeng.onEventWithMap('scheduleClick', {});
  });
  // Draws the screen again once the shop is known. Mostly it is held already.
  useLoad(getShopInfo, [], { failed: '查询店铺信息失败，请重新打开页面！' });

  // Used in both branches below. Should the flag turn while the screen is open, the list moves to
  // another place in the tree, so React mounts it anew and its search and conditions start over.
  const customers = <ContractListPage type={clue} navigation={navigation} />;
  return (
    <View style={viewStyle.style.page}>
      {globalValueConfig.needAuntContract ? (
        <TabView
          pages={[
            { title: '客户合同', view: customers },
            { title: '阿姨合同', view: <ContractListPage type={aunt} navigation={navigation} /> },
          ]}
          renderTabBar={(bar) => (
            <WhiteTabBar
              {...bar}
              tabActiveTextColor={font.color.main}
              tabNormalTextColor={font.color.c666}
              style={styles.tabs}
            />
          )}
        />
      ) : (
        customers
      )}
    </View>
  );
}

/**
 * The component above may use `font` and `styles` because its body runs only after the whole
 * module has been evaluated.
 */
const { font, grey } = viewStyle;

const styles = StyleSheet.create({
  tabs: { borderBottomWidth: 1, borderBottomColor: grey.line },
});
