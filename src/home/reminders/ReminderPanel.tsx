/*
 * Draws a card of three rows, for reminders, contracts and notices, each opening its own screen.
 * Four requests feed it, each with its own state, so one that fails or is slow does not hold back
 * the others. The owner's `refresh` starts all four at once. Until an answer arrives the rows show
 * zero counts and their fallback texts.
 */
import { useImperativeHandle, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { getUrl } from '../../app/config';
import type { PageResult } from '../../kit/list/pageQuery';
import { Text } from '../../kit/primitives';
import { viewStyle } from '../../kit/theme/viewStyle';
import { dayjs } from '../../services/dates';
import type { Navigation } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { request } from '../../services/request/request';
import { TRouterNameEnum_ContractManage } from '../../contracts/routes';
import type { SiteMessage } from '../messages/records';
import { HTTP_Message, TRouterNameEnum_Message } from '../messages/routes';
import { HTTP_Workspace } from '../workbench/routes';
import type { TaskRemind } from './records';
import { ReminderPanelRow } from './ReminderPanelRow';
import { useLoaded } from './useLoaded';

export interface WorkspaceRemindPanelHandle {
  refresh(): void;
}

interface WorkspaceRemindPanelProps {
  ref?: Ref<WorkspaceRemindPanelHandle>;
  navigation: Pick<Navigation, 'navigate'>;
}

/** Any of it may be missing, as from an empty answer. */
type Answer<T> = Partial<T> | null;

const { red, orange, green } = viewStyle.font.color;

/**
 * One record is enough, since the row shows just the content of the first. Ascending order makes
 * that the pending reminder due soonest.
 */
const askReminders = () =>
  request.post<Answer<PageResult<TaskRemind>>>(getUrl(HTTP_Message.queryRemindMessageList), {
    pageNum: 0,
    pageSize: 1,
    state: 0,
    sortInfos: [{ field: 'appointTime', sort: 'asc' }],
  });

/**
 * The bounds are the first and last millisecond of the device's current day. They are worked out
 * at each call, so a refresh after midnight counts the new day.
 */
const askTodaysCount = () =>
  request.post<number | null>(getUrl(HTTP_Message.queryRemidHintSize), {
    minAppointTime: dayjs().startOf('day').valueOf(),
    maxAppointTime: dayjs().endOf('day').valueOf(),
  });

/**
 * Fetches today's newest message for its text. The count beside it is the answer's `totalCount`,
 * which is why a page of one record is enough.
 */
const askTodaysMessages = () =>
  request.post<Answer<PageResult<SiteMessage>>>(getUrl(HTTP_Message.queryMessageList), {
    pageNum: 0,
    pageSize: 1,
    minAddTime: dayjs().startOf('day').valueOf(),
    maxAddTime: dayjs().endOf('day').valueOf(),
    sortInfos: [{ field: 'addTime', sort: 'desc' }],
  });

interface ContractCounts {
  beExpireNum: number;
  beServiceNum: number;
  abnormalNum: number;
}

/**
 * The 7 days here are also written out in the row's text as 近7天, so the two have to change
 * together.
 */
const askContracts = () =>
  request.post<Answer<ContractCounts>>(getUrl(HTTP_Workspace.queryWorkspaceContractMessageInfo), {
    day: 7,
  });

/**
 * The workbench's card of what needs attention. It loads nothing by itself: its
 * owner calls `refresh`, and gives it its place and width.
 */
export function WorkspaceRemindPanel({ ref, navigation }: WorkspaceRemindPanelProps) {
  // Null stands for no answer yet, and may also be the answer itself, so each read below has to
  // allow for it.
  const [reminders, loadReminders] = useLoaded(null, askReminders);
  const [todaysCount, loadTodaysCount] = useLoaded(null, askTodaysCount);
  const [messages, loadMessages] = useLoaded(null, askTodaysMessages);
  const [contracts, loadContracts] = useLoaded(null, askContracts);
  // Covers a null answer as well as one that lacks some of the counts: an answer with just
  // beExpireNum 3 gives 3, 0 and 0.
  const { beExpireNum = 0, beServiceNum = 0, abnormalNum = 0 } = contracts ?? {};

  // The loads run side by side and `refresh` returns at once, so the owner cannot wait for them
  // through it.
  useImperativeHandle(ref, () => ({
    refresh() {
      loadReminders();
      loadTodaysCount();
      loadMessages();
      loadContracts();
    },
  }));

  // Called during render, it returns the press handler; the navigation happens when that handler
  // runs.
  const open = (route: string) => () => pageTool.navigateByName(navigation, route, {});
  return (
    <View style={styles.card}>
      <ReminderPanelRow
        color={red}
        tag="待办"
        count={todaysCount ?? 0}
        text={reminders?.dataList?.[0]?.content || '近期暂无待办到期提醒'}
        onPress={open(TRouterNameEnum_Message.Remind)}
      />
      <View style={styles.line} />
      <ReminderPanelRow
        color={orange}
        tag="合同"
        count={beExpireNum}
        text={
          <>
            近7天到期合同 <Count>{beExpireNum}</Count> 份、将服务合同 <Count>{beServiceNum}</Count>{' '}
            份保险时间异常的合同 <Count>{abnormalNum}</Count> 份
          </>
        }
        onPress={open(TRouterNameEnum_ContractManage.contractmanage)}
      />
      <View style={styles.line} />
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

/**
 * Takes its colour from the constant above, the same orange as the contract row.
 */
const Count = ({ children }: { children: number }) => (
  <Text style={{ color: orange }}>{children}</Text>
);

const styles = StyleSheet.create({
  card: { borderRadius: 8, backgroundColor: '#FFFFFF' },
  line: {
    height: StyleSheet.hairlineWidth,
    marginHorizontal: 12,
    backgroundColor: viewStyle.border.color.light_grey,
  },
});
