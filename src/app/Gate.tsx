import { useState, useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { queryTiles } from '../home/workbench/api';
import { WhyEmpty } from '../kit/loading/Loaded';
import { useLoad } from '../kit/loading/useLoad';
import { UnseenContext } from '../look/layer/useInFront';
import { viewStyle } from '../look/viewStyle';
import { message } from '../services/eventChannel';
import { isSameRecord } from '../services/values/isSameRecord';
import { given } from '../services/request/envelope';
import type { GatedRow } from '../services/navigation/routeGroup';
import { sentTo } from '../services/navigation/sentTo';
import { presentLogin } from '../services/login/session';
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

const watchLogin = (watcher: () => void) => message.subscribe('login', watcher);

/**
 * Shows a screen to those whose post allows it. Who comes from the menu is known to be one of them.
 * When somebody else signs in, it waits unseen: its former user's text is asked about before it closes.
 */
export function Gate({ rows, children }: GateProps) {
  const login = useSyncExternalStore(watchLogin, presentLogin);
  const [passed, pass] = useState<{ login: object; rows: readonly GatedRow[] }>();
  // What the user is filling in stays, whatever the next answer lacks.
  const isWithin = passed?.login === login && isSameRecord(passed.rows, rows);
  const isKnown =
    isWithin ||
    !rows.length ||
    rows.some((row) => sentTo().has(row) || isGranted(knownPermissions(), row));
  const grant = useLoad(readGrant, !isKnown && [rows]);
  const isOpen = isKnown || !!grant.value;
  if (isOpen && !isWithin) pass({ login, rows });
  return (
    <>
      {passed && (
        <UnseenContext value={!isOpen}>
          <View style={isOpen ? styles.fill : styles.hidden}>{children}</View>
        </UnseenContext>
      )}
      {!isOpen && (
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
      )}
    </>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, hidden: { display: 'none' } });
