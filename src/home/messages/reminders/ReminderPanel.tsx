import { useImperativeHandle, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { sortBy } from '../../../services/request/page';
import { Line } from '../../../kit/Line';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { useLoad } from '../../../kit/useLoad';
import { dayjs } from '../../../services/dates';
import type { Navigation } from '../../../services/navigation';
import type { RouteName } from '../../../services/routeGroup';
import { pageTool } from '../../../services/publicTool/pageTool';
import { queryMessages } from '../api';
import { TRouterNameEnum_Message } from '../routes';
import { countContracts, countReminders, queryReminders, RemindState } from './api';
import { ReminderPanelRow } from './ReminderPanelRow';

export interface WorkspaceRemindPanelHandle {
  refresh(): void;
}

interface WorkspaceRemindPanelProps {
  ref?: Ref<WorkspaceRemindPanelHandle>;
  navigation: Pick<Navigation, 'navigate'>;
}

const { red, orange, green } = viewStyle.font.color;

const today = () => [dayjs().startOf('day').valueOf(), dayjs().endOf('day').valueOf()] as const;

const askNextReminder = () =>
  queryReminders({
    pageNum: 0,
    pageSize: 1,
    state: RemindState.pending,
    sortInfos: sortBy('appointTime', 'asc'),
  });

function countDueToday() {
  const [minAppointTime, maxAppointTime] = today();
  return countReminders({ minAppointTime, maxAppointTime });
}

function askTodaysMessages() {
  const [minAddTime, maxAddTime] = today();
  const sortInfos = sortBy('addTime');
  return queryMessages({ pageNum: 0, pageSize: 1, minAddTime, maxAddTime, sortInfos });
}

/**
 * The workbench's card of what needs attention. It loads nothing by itself: its
 * owner calls `refresh`, and gives it its place and width.
 */
export function WorkspaceRemindPanel({ ref, navigation }: WorkspaceRemindPanelProps) {
  const { value: reminders, load: loadReminders } = useLoad(askNextReminder, [], {
    quiet: true,
    byHand: true,
  });
  const { value: dueToday, load: loadDueToday } = useLoad(countDueToday, [], {
    quiet: true,
    byHand: true,
  });
  const { value: messages, load: loadMessages } = useLoad(askTodaysMessages, [], {
    quiet: true,
    byHand: true,
  });
  const { value: contracts, load: loadContracts } = useLoad(countContracts, [], {
    quiet: true,
    byHand: true,
  });

  useImperativeHandle(ref, () => ({
    refresh() {
      loadReminders();
      loadDueToday();
      loadMessages();
      loadContracts();
    },
  }));

  const open = (route: RouteName) => () => pageTool.navigateByName(navigation, route, {});
  return (
    <View style={styles.card}>
      <ReminderPanelRow
        color={red}
        tag="待办"
        count={dueToday ?? 0}
        text={reminders?.dataList?.[0]?.content || '近期暂无待办到期提醒'}
        onPress={open(TRouterNameEnum_Message.Remind)}
      />
      <Between />
      <ReminderPanelRow
        color={orange}
        tag="合同"
        count={contracts?.beExpireNum ?? 0}
        text={
          <>
            近7天到期合同 <Count>{contracts?.beExpireNum}</Count> 份、将服务合同{' '}
            <Count>{contracts?.beServiceNum}</Count> 份保险时间异常的合同{' '}
            <Count>{contracts?.abnormalNum}</Count> 份
          </>
        }
        onPress={open('contractmanage')}
      />
      <Between />
      <ReminderPanelRow
        color={green}
        tag="通知"
        count={messages?.totalCount ?? 0}
        text={messages?.dataList?.[0]?.content || '近期暂无通知提醒'}
        onPress={open(TRouterNameEnum_Message.message)}
      />
    </View>
  );
}

const Between = () => (
  <View style={styles.between}>
    <Line />
  </View>
);

const Count = ({ children }: { children?: number | null }) => (
  <Text style={{ color: orange }}>{children ?? 0}</Text>
);

const styles = StyleSheet.create({
  card: { borderRadius: viewStyle.radius.card, backgroundColor: viewStyle.background.white },
  between: { marginHorizontal: viewStyle.space.edge },
});
