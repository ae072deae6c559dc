/*
 * Draws a card of three rows: the next pending reminder with the number due today, the contract
 * counts, and a message of today with their total. Four separate loads feed the rows. An
 * `undefined` value is read as not known yet and shows as dashes or a blank, while a null answer
 * shows as zero or as the text for none. The owner has all four loaded again through the `refresh`
 * of its ref, and a press on a row navigates by route name.
 */
import { useImperativeHandle, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { sortBy, type Page } from '../../../services/request/page';
import type { Sent } from '../../../services/request/sent';
import { Line } from '../../../kit/Line';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { useLoad, type Load } from '../../../kit/loading/useLoad';
import { dayjs } from '../../../services/values/dates';
import type { Navigation } from '../../../services/navigation/navigation';
import type { RouteName } from '../../../services/navigation/routeGroup';
import { pageTool } from '../../../services/publicTool/pageTool';
import { queryMessages } from '../api';
import { TRouterNameEnum_Message } from '../routes';
import {
  countContracts,
  countReminders,
  type ContractCounts,
  queryReminders,
  RemindState,
} from './api';
import { ReminderPanelRow } from './ReminderPanelRow';

export interface WorkspaceRemindPanelHandle {
  refresh(): void;
}

interface WorkspaceRemindPanelProps {
  ref?: Ref<WorkspaceRemindPanelHandle>;
  navigation: Pick<Navigation, 'navigate'>;
}

const { red, orange, green } = viewStyle.font.color;

/**
 * A function and not a constant, so that a refresh after midnight asks for the new day. The second
 * value is the last millisecond of the day, 23:59:59.999.
 */
const today = () => [dayjs().startOf('day').valueOf(), dayjs().endOf('day').valueOf()] as const;

/**
 * The row shows a single reminder, so one record is enough; the ascending order puts the one due
 * soonest first.
 */
const askNextReminder = () =>
  queryReminders({
    pageNum: 0,
    pageSize: 1,
    state: RemindState.pending,
    sortInfos: sortBy('appointTime', 'asc'),
  });

/**
 * The range begins at midnight and no state is sent, so the number may include reminders whose
 * time today has passed, while the text beside it comes from a pending one.
 */
function countDueToday() {
  const [minAppointTime, maxAppointTime] = today();
  return countReminders({ minAppointTime, maxAppointTime });
}

/**
 * One record gives the text. The row's number is the `totalCount` of the same answer, not the
 * length of its list.
 */
function askTodaysMessages() {
  const [minAddTime, maxAddTime] = today();
  const sortInfos = sortBy('addTime');
  return queryMessages({ pageNum: 0, pageSize: 1, minAddTime, maxAddTime, sortInfos });
}

type Noted = Sent<{ content: string; name: string; title: string }>;

/** What the first record says, or that there is none; nothing while that is not known. */
function firstOf({ value }: Pick<Load<Page<Noted>>, 'value'>, none: string): string {
  // Without an answer it would be wrong to say that there is none. Null and an empty list do fall
  // through to `none`.
  if (value === undefined) return '';
  const first = value?.dataList?.[0];
  // A reminder may be its tag alone.
  return first ? first.content || first.name || first.title || '' : none;
}

/** The workbench's card of what needs attention. Its owner gives it its place and width, and calls `refresh` at a pull. */
export function WorkspaceRemindPanel({ ref, navigation }: WorkspaceRemindPanelProps) {
  const options = { quiet: true };
  const reminders = useLoad(askNextReminder, [], options);
  const dueToday = useLoad(countDueToday, [], options);
  const messages = useLoad(askTodaysMessages, [], options);
  const contracts = useLoad(countContracts, [], options);
  // Without a dependency list the handle is made anew at each render, so `refresh` calls the
  // `load` functions of the latest one.
  useImperativeHandle(ref, () => ({
    refresh: () => [reminders, dueToday, messages, contracts].forEach(({ load }) => load()),
  }));
  /** A count of the contracts, if they are known. */
  const count = (field: keyof ContractCounts) =>
    contracts.value === undefined ? undefined : (contracts.value?.[field] ?? 0);

  // Returns the handler, so that the navigation waits for the press and does not happen during the
  // render.
  const open = (route: RouteName) => () => pageTool.navigateByName(navigation, route, {});
  return (
    <View style={styles.card}>
      <ReminderPanelRow
        color={red}
        tag="待办"
        count={dueToday.value === undefined ? undefined : (dueToday.value ?? 0)}
        text={firstOf(reminders, '近期暂无待办到期提醒')}
        onPress={open(TRouterNameEnum_Message.Remind)}
      />
      <Between />
      <ReminderPanelRow
        color={orange}
        tag="合同"
        count={count('beExpireNum')}
        text={
          <>
            近7天到期合同 <Count>{count('beExpireNum')}</Count> 份、将服务合同{' '}
            <Count>{count('beServiceNum')}</Count> 份保险时间异常的合同{' '}
            <Count>{count('abnormalNum')}</Count> 份
          </>
        }
        onPress={open('contractmanage')}
      />
      <Between />
      <ReminderPanelRow
        color={green}
        tag="通知"
        count={messages.value === undefined ? undefined : (messages.value?.totalCount ?? 0)}
        text={firstOf(messages, '近期暂无通知提醒')}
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

/**
 * A known 0 stays 0, because `??` gives way to the dashes only for a missing number.
 */
const Count = ({ children }: { children?: number }) => (
  <Text style={{ color: orange }}>{children ?? '--'}</Text>
);

const styles = StyleSheet.create({
  card: { borderRadius: viewStyle.radius.card, backgroundColor: viewStyle.background.white },
  between: { marginHorizontal: viewStyle.space.edge },
});
