/*
 * Puts the settings menu together from five loads that run and fail independently of one another.
 * The permission tree decides which company and shop rows are there; the user's own row, '更多' and
 * the logout need no permission, so the menu stays usable without any answer. Pulling down covers
 * all five loads. Inviting and logging out are handed to `useInvitation` and `logOut`.
 */
import { StyleSheet } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { PullToLoad } from '../../kit/loading/PullToLoad';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { appConfig } from '../../config/appConfig';
import type { ScreenProps } from '../../services/navigation/navigation';
import { appTool } from '../../services/publicTool/appTool';
import { pageTool } from '../../services/publicTool/pageTool';
import { getShopInfo } from '../../services/publicTool/shop';
import { queryMe } from '../../services/staff';
import { countStaff } from '../api';
import { SettingCell } from '../SettingCell';
import { AfterSalesCard } from './AfterSalesCard';
import { logOut } from './logOut';
import type { GatedRow } from '../../services/navigation/routeGroup';
import { isGranted, readPermissions } from './permissions';
import { useInvitation } from './useInvitation';
import { ContractSetupOrganizationTypeEnum } from '../../shared/contract/records';
import { queryServer } from '../../shared/after-sales/api';

const { company, shop: ofShop } = ContractSetupOrganizationTypeEnum;

const SHOP_FAILED = '获取店铺信息失败,请下拉刷新试试';

/** The user's own settings, and those of the company that his post allows. */
export function SettingMenu({ navigation }: ScreenProps<'setting'>) {
  // Until the tree is read its value is undefined and the gated rows stay hidden, so a failed read
  // shows too few rows rather than too many.
  const permissions = useLoad(readPermissions);
  // Shop, user and manager share one failure text that tells the user to pull down. The staff
  // count is quiet instead, as its row shows '--' in place of the number.
  const shop = useLoad(getShopInfo, [], { failed: SHOP_FAILED });
  const employee = useLoad(queryMe, [], { failed: SHOP_FAILED });
  const manager = useLoad(queryServer, [], { failed: SHOP_FAILED });
  const staff = useLoad(countStaff, [], { quiet: true });
  // The logo is undefined until the shop is read. `sheets` has to be rendered with the page, as it
  // is at the end, for the invitation to have something to show.
  const { invite, sheets } = useInvitation(shop.value?.logoUrl);

  const { name, powerGroupName, phone } = employee.value ?? {};
  // Evaluated at each render, so the rows appear as soon as the tree arrives and change when it is
  // read again.
  const may = (row: GatedRow) => isGranted(permissions.value?.treeContainer, row);
  // One screen serves both contract rows, and the number tells it whose contracts to set up; the
  // shop's row passes 2.
  const openContracts = (organizationType: number) =>
    pageTool.navigate(navigation, 'ContractSetup', { organizationType });

  // Missing parts of the user's row become empty text: a name 'A' with the post 'B' and no phone
  // reads 'A(B)'. '--' appears only if there is no user at all. The staff row falls back with
  // `??`, so a count of 0 reads '共0个' and not '共--个'.
  return (
    <FormPage refreshControl={<PullToLoad loads={[permissions, shop, employee, manager, staff]} />}>
      <AfterSalesCard manager={manager} />
      <FormRows isMenu>
        <SettingCell
          name={employee.value ? `${name ?? ''}(${powerGroupName ?? ''}${phone ?? ''})` : '--'}
          onPress={() => pageTool.navigate(navigation, 'PersonSetting')}
        />
      </FormRows>
      <FormRows isMenu>
        {may('CompanySetting') && (
          <SettingCell
            name="公司设置"
            onPress={() => pageTool.navigate(navigation, 'CompanySetting')}
          />
        )}
        {may('ContractSetup') && (
          <SettingCell name="公司电子合同设置" onPress={() => openContracts(company)} />
        )}
      </FormRows>
      <FormRows isMenu>
        {may('ShopManagger') && (
          <SettingCell
            name="门店管理"
            onPress={() => pageTool.navigate(navigation, 'ShopManagger')}
          />
        )}
        {may('staffmanage') && (
          <SettingCell
            name="员工管理"
            rightName={`共${staff.value ?? '--'}个`}
            onPress={() => pageTool.navigate(navigation, 'staffmanage')}
          />
        )}
        {may('ShopContractSetup') && (
          <SettingCell name="门店电子合同设置" onPress={() => openContracts(ofShop)} />
        )}
      </FormRows>
      <FormRows isMenu>
        <SettingCell
          name="更多"
          rightName={appConfig.appVersion}
          onPress={() => pageTool.navigate(navigation, 'moreSettings')}
        />
        {appTool.isHvRApp() && (
          <SettingCell name="邀请朋友下载软件" rightName="邀请得积分" onPress={invite} />
        )}
      </FormRows>
      <Button
        outlined
        size="form"
        title="退出登录"
        style={styles.logOut}
        onPress={() => logOut(navigation)}
      />
      {sheets}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  logOut: { marginTop: viewStyle.space.wide, marginHorizontal: viewStyle.space.edge },
});
