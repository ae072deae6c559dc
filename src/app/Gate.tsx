import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { queryTiles } from '../home/workbench/api';
import { WhyEmpty } from '../kit/Loaded';
import { useLoad } from '../kit/useLoad';
import { viewStyle } from '../look/viewStyle';
import { isSameRecord } from '../services/isSameRecord';
import { given } from '../services/request/envelope';
import type { GatedRow } from '../services/routeGroup';
import { sentTo } from '../services/sentTo';
import { isGranted, knownPermissions, readPermissions } from '../settings/menu/permissions';

/** Whoever has a tile for a row on the workbench may open its screens as well. */
async function readGrant(rows: readonly GatedRow[]): Promise<boolean> {
  const { treeContainer } = given(await readPermissions());
  if (rows.some((row) => isGranted(treeContainer, row))) return true;
  const tiles = given(await queryTiles()).treeContainer ?? [];
  const paths = tiles.flatMap(({ children }) => children?.map(({ tree }) => tree?.path) ?? []);
  return rows.some((row) => paths.some((path) => path?.replace('rn://', '') === row));
}

interface GateProps {
  /** The rows of the settings before the screen. Where there are none, everybody may open it. */
  rows: readonly GatedRow[];
  children: ReactNode;
}

/** Shows a screen to those whose post allows it. Who comes from the menu is known to be one of them. */
export function Gate({ rows, children }: GateProps) {
  const [passed, pass] = useState<readonly GatedRow[]>();
  // What the user is filling in stays, whatever the next answer lacks. When somebody else
  // signs in, it closes with the former user's other pages, which asks first.
  const isWithin = !!passed && isSameRecord(passed, rows);
  const isKnown =
    isWithin ||
    !rows.length ||
    rows.some((row) => sentTo().has(row) || isGranted(knownPermissions(), row));
  const grant = useLoad(readGrant, !isKnown && [rows]);
  const isOpen = isKnown || !!grant.value;
  if (isOpen && !isWithin) pass(rows);
  if (isOpen) return children;
  return (
    <View style={viewStyle.style.page}>
      <WhyEmpty
        from={grant}
        emptyText={
          rows.includes('CompanySetting')
            ? '公司设置仅管理员可见'
            : '您的岗位没有此权限，请联系管理员'
        }
      />
    </View>
  );
}
