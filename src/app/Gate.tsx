import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { WhyEmpty } from '../kit/Loaded';
import { useLoad } from '../kit/useLoad';
import { viewStyle } from '../look/viewStyle';
import { queryTiles } from '../home/workbench/api';
import { isSame } from '../services/isSame';
import { given } from '../services/request/envelope';
import type { RouteName, RouteParams } from '../services/routeGroup';
import { myShop, presentLogin } from '../services/session';
import {
  isGranted,
  knownPermissions,
  readPermissions,
  type GatedRow,
} from '../settings/menu/permissions';
import { ContractSetupOrganizationTypeEnum } from '../shared/contract/records';

/** Without a row everybody may open it. */
type RowOf = GatedRow | ((params: Record<string, unknown>) => GatedRow | undefined);

const ofContracts: RowOf = ({ organizationType }) =>
  isSame(organizationType as number, ContractSetupOrganizationTypeEnum.shop)
    ? 'ShopContractSetup'
    : 'ContractSetup';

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
  NewPhone: 'CompanySetting',
  ContractSetup: ofContracts,
  ContractEditSeal: ofContracts,
  UploadContractTemplate: ofContracts,
  ContractRealNameCheck: ofContracts,
  ContractRealNameCheckStep: ofContracts,
  ContractCancelAuthorization: ofContracts,
  ShopManagger: 'ShopManagger',
  // The microsite leads everybody to his own.
  ShopDetail({ shopDetail, shopCode }: RouteParams['ShopDetail']) {
    return isSame(shopDetail?.id || shopCode, myShop().id) ? undefined : 'ShopManagger';
  },
  staffmanage: 'staffmanage',
  EmployeeDetail: 'staffmanage',
  ChoosePostAuth: 'staffmanage',
  AddPostAuth: 'staffmanage',
  PostAuthConfig: 'staffmanage',
  PostAuthItemConfig: 'staffmanage',
};

export const isGated = (name?: string): boolean => !!gates[name as RouteName];

function gateOf(name?: string, params: object = {}): GatedRow | undefined {
  const row = gates[name as RouteName];
  return typeof row === 'function' ? row({ ...params }) : row;
}

/** Whoever has a tile for it on the workbench may open it as well. */
async function readGrant(row: GatedRow): Promise<boolean> {
  if (isGranted(given(await readPermissions()).treeContainer, row)) return true;
  const tiles = given(await queryTiles()).treeContainer ?? [];
  return tiles.some(({ children }) =>
    children?.some(({ tree }) => tree?.path?.replace('rn://', '') === row),
  );
}

interface GateProps {
  name?: string;
  params?: object;
  children: ReactNode;
}

/** Shows a screen to those whose post allows it. Who comes from the menu is known to be one of them. */
export function Gate({ name, params, children }: GateProps) {
  const row = gateOf(name, params);
  const [passed, pass] = useState<{ by: object; row?: GatedRow }>();
  // What he is filling in stays, whatever the next answer lacks.
  const isWithin = passed?.by === presentLogin() && passed.row === row;
  const isKnown = isWithin || !row || isGranted(knownPermissions(), row);
  const grant = useLoad(readGrant, !isKnown && [row]);
  const isOpen = isKnown || !!grant.value;
  if (isOpen && !isWithin) pass({ by: presentLogin(), row });
  if (isOpen) return children;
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
