import type { ReactNode } from 'react';
import { View } from 'react-native';
import { WhyEmpty } from '../kit/Loaded';
import { useLoad } from '../kit/useLoad';
import { viewStyle } from '../look/viewStyle';
import { queryTiles } from '../home/workbench/api';
import { isSame } from '../services/isSame';
import type { RouteName } from '../services/routeGroup';
import {
  isGranted,
  knownPermissions,
  readPermissions,
  type GatedRow,
} from '../settings/menu/permissions';
import { ContractSetupOrganizationTypeEnum } from '../shared/contract/records';

type RowOf = GatedRow | ((params: Record<string, unknown>) => GatedRow);

/**
 * Screens behind a row of the settings that a post may hide. A link, a message or the host may
 * still lead there.
 */
const gates: Partial<Record<RouteName, RowOf>> = {
  CompanySetting: 'CompanySetting',
  ClueLoseShareSwitch: 'CompanySetting',
  CreditBlackPlan: 'CompanySetting',
  FundSetting: 'CompanySetting',
  EditFundSetting: 'CompanySetting',
  AuntLevelAndSalary: 'CompanySetting',
  ContractSetup: ({ organizationType }) =>
    isSame(organizationType as number, ContractSetupOrganizationTypeEnum.company)
      ? 'ContractSetup'
      : 'ShopContractSetup',
  ShopManagger: 'ShopManagger',
  staffmanage: 'staffmanage',
  EmployeeDetail: 'staffmanage',
  ChoosePostAuth: 'staffmanage',
  AddPostAuth: 'staffmanage',
  PostAuthConfig: 'staffmanage',
  PostAuthItemConfig: 'staffmanage',
};

/** The row that has to be granted for a screen, if any. */
export function gateOf(name: string | undefined, params: object = {}): GatedRow | undefined {
  const row = gates[name as RouteName];
  return typeof row === 'function' ? row({ ...params }) : row;
}

/** Whoever has a tile for it on the workbench may open it as well. */
async function readGrant(row: GatedRow): Promise<boolean> {
  if (isGranted((await readPermissions())?.treeContainer, row)) return true;
  const tiles = (await queryTiles())?.treeContainer ?? [];
  return tiles.some(({ children }) =>
    children?.some(({ tree }) => tree?.path?.replace('rn://', '') === row),
  );
}

/** Shows a screen to those whose post allows it. Who comes from the menu is known to be one of them. */
export function Gate({ row, children }: { row: GatedRow; children: ReactNode }) {
  const isKnown = isGranted(knownPermissions(), row);
  const grant = useLoad(readGrant, !isKnown && [row]);
  if (isKnown || grant.value) return children;
  return (
    <View style={viewStyle.style.page}>
      <WhyEmpty
        from={grant}
        emptyText={
          row === 'CompanySetting' ? '公司设置仅管理员可见' : '您的岗位没有此权限，请联系管理员'
        }
      />
    </View>
  );
}
