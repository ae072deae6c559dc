import { useEffect, useRef, useState } from 'react';
import { loadMissing, useLoad } from '../../kit/loading/useLoad';
import { useToday } from '../../kit/time/useToday';
import { tellRouteDrawn } from '../../services/nativeAPI/hostPages';
import { failureOf } from '../../services/failure';
import { umeng } from '../../services/nativeAPI/umeng';
import type { Navigation } from '../../services/navigation/navigation';
import { getShopInfo, loadCustomerApp } from '../../services/publicTool/shop';
import type { WorkspaceRemindPanelHandle } from '../messages/reminders/ReminderPanel';
import { readMe } from '../../services/staff';
import { queryFigures, querySignIns, queryUnread, type Period } from './api';
import { saying, useTiles } from './useTiles';
import { queryServer } from '../../shared/after-sales/api';
import { queryBalance } from '../../services/payment/balance';

/** Everything that the workbench shows, and when it is loaded. */
export function useWorkbench(navigation: Navigation) {
  // What was read yesterday says nothing of today, also when the app was left open here.
  const today = useToday(navigation);
  const [chosen, choose] = useState<{ period: Period }>({ period: 2 });
  const { period } = chosen;
  const panel = useRef<WorkspaceRemindPanelHandle>(null);
  const tiles = useTiles();
  const shop = useLoad(getShopInfo, [], { failed: saying('获取店铺信息失败,请下拉刷新试试') });
  // A colleague may have moved him to another shop: then all is asked again.
  const user = useLoad(readMe, [], { quiet: true });
  const server = useLoad(queryServer, [], { quiet: true, onlyAfterChange: true });
  const unread = useLoad(queryUnread, [today], { quiet: true });
  const balance = useLoad(queryBalance, [today], { quiet: true });
  const figures = useLoad(() => queryFigures(period), [period, today], {
    quiet: true,
    choice: chosen,
  });
  const signIns = useLoad(querySignIns, [today], { quiet: true });

  useEffect(() => {
    loadCustomerApp().catch((failure) =>
      console.log('查询C端小程序信息失败,', failureOf(failure).message),
    );
    tellRouteDrawn();
    return navigation.addListener('tabPress', () => umeng.onEventWithMap('homePageActive', {}));
  }, [navigation]);

  return {
    today,
    period,
    setPeriod: (next: Period) => choose({ period: next }),
    /** Missing until the answer for the chosen period has come. */
    figures: figures.value === null ? {} : figures.value,
    balance: balance.value,
    shop: shop.value,
    server,
    hasUnread: Number(unread.value?.siteMessageNum) > 0,
    hasSignedIn: Number(signIns.value?.todaySignCount) > 0,
    tiles,
    panel,
    refresh() {
      [tiles, shop, user, server, unread, balance, figures].forEach(({ load }) => load());
      loadMissing(signIns);
      panel.current?.refresh();
    },
  };
}
