import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { useLatest } from '../../kit/form/useLatest';
import { appConfig } from '../../services/config/appConfig';
import type { ShopInfo } from '../../services/config/globalValueConfig';
import { failureText, tellHost } from '../../services/hostCall';
import { umeng } from '../../services/nativeAPI/umeng';
import type { Navigation } from '../../services/navigation';
import { getShopInfo } from '../../services/publicTool/shop';
import { request } from '../../services/request/request';
import type { WorkspaceRemindPanelHandle } from '../reminders/ReminderPanel';
import { useLoaded } from '../reminders/useLoaded';
import type { ExclusiveServerInfo } from './ExclusiveServerModal';
import { tellFailure, useTiles } from './useTiles';

/** 1 today, 2 this week, 3 this month. */
export type Period = 1 | 2 | 3;

/** Counts of a period; what is missing is 0. */
export type Figures = Partial<
  Record<
    'callPhoneCount' | 'feedbackCount' | 'browseCount' | 'auntCount' | 'clueCount' | 'orderCount',
    number
  >
>;

/** Takes the ids of the customers' mini program, with which screens share to it. */
async function loadCustomerProgram() {
  try {
    const answer = await request.post<{ appId?: string; originalId?: string } | null>(
      '/b/wechatconf/queryCustomerWechatConf',
    );
    if (answer?.appId) appConfig.cmpAppId = answer.appId;
    if (answer?.originalId) appConfig.cmpUserName = answer.originalId;
  } catch (failure) {
    console.log('查询C端小程序信息失败,', failureText(failure));
  }
}

async function askBalance(): Promise<number> {
  const answer = await request.post<{ balance: number } | null>('/b/acct/queryPlatformBalance', {});
  // Nothing told: the balance stays as it is known.
  return answer ? answer.balance : Promise.reject();
}

/** Everything that the workbench shows, and when it is loaded. */
export function useWorkbench(navigation: Navigation) {
  const [period, setPeriod] = useState<Period>(2);
  const [shop, setShop] = useState<ShopInfo>();
  const panel = useRef<WorkspaceRemindPanelHandle>(null);
  const tiles = useTiles();

  const [server, loadServer] = useLoaded<ExclusiveServerInfo | null>(null, () =>
    request.post('/b/crmsystemservice/query', { random: Math.random() }),
  );
  const [hasUnread, loadUnread] = useLoaded(false, async () => {
    const answer = await request.post<{ siteMessageNum?: number } | null>(
      '/b/message/queryUnRead',
      {},
    );
    return Number(answer?.siteMessageNum) > 0;
  });
  const [balance, loadBalance] = useLoaded(0, askBalance);
  const [counted, loadFigures] = useLoaded<{ period?: Period; figures?: Figures | null }>(
    {},
    async () => ({
      period,
      figures: await request.post('/b/statistics/queryStatisticsCount', { timeType: period }),
    }),
  );
  const [hasSignedIn, loadSignIn] = useLoaded(false, async () => {
    const answer = await request.get<{ todaySignCount?: number } | null>(
      '/b/sign/getTodaySignCount',
      {},
    );
    return Number(answer?.todaySignCount) > 0;
  });

  function loadShop() {
    getShopInfo().then(setShop, (failure) =>
      tellFailure(failure, '获取店铺信息失败,请下拉刷新试试'),
    );
  }
  function loadNews() {
    loadUnread();
    loadBalance();
    loadFigures();
    panel.current?.refresh();
  }
  function loadRecords() {
    tiles.load();
    loadShop();
    loadServer();
  }

  const onMount = useLatest(() => {
    loadCustomerProgram();
    loadRecords();
  });
  const onFocus = useLatest(() => {
    loadNews();
    loadSignIn();
  });
  const onPeriod = useLatest(loadFigures);

  useEffect(() => {
    onMount();
    if (Platform.OS === 'android') {
      tellHost('extra', 'notificationNativeRenderFinish', { key: 'home' });
    }
    return navigation.addListener('tabPress', () => umeng.onEventWithMap('homePageActive', {}));
  }, [navigation, onMount]);
  useEffect(() => onPeriod(), [period, onPeriod]);
  useFocusEffect(useCallback(() => onFocus(), [onFocus]));

  return {
    period,
    setPeriod,
    /** Missing until the answer for the chosen period has come. */
    figures: counted.period === period ? (counted.figures ?? {}) : undefined,
    balance,
    shop,
    server,
    hasUnread,
    hasSignedIn,
    tiles,
    panel,
    refresh() {
      loadRecords();
      loadNews();
    },
  };
}
