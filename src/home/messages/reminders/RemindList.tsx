/*
 * Lists the reminders of one state under headings made from their due dates. The query takes its
 * state, order and tag from the props, and an effect asks for the list whenever the filter record
 * or the day changes. Pending rows can be swiped to delete, and all rows open what they link to.
 * The swipe menus are shared between the rows and the tap handler, so that a tap can be refused.
 */
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLatest } from '../../../kit/useLatest';
import { useToday } from '../../../kit/time/useToday';
import { PagedSectionList } from '../../../kit/list/PagedSectionList';
import { swipeMenus } from '../../../kit/list/SwipeRow';
import { sortBy } from '../../../services/request/page';
import { usePages } from '../../../kit/list/usePages';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import type { Navigation } from '../../../services/navigation/navigation';
import { useSend } from '../../../kit/sending/useSend';
import { messageGoto } from '../messageGoto';
import { deleteReminder, queryReminders, RemindState } from './api';
import { dateGroups } from './dateGroups';
import { PendingRow } from './PendingRow';
import type { TaskRemind } from './records';
import { RemindRow } from './RemindRow';

interface RemindListProps {
  type: RemindState;
  navigation: Navigation;
  /** The chosen tag, empty for all. Each new record loads the list anew. */
  filter: { name: string };
  /** Colours of the tags, by their texts. */
  tagColorConfig: Record<string, string | null | undefined>;
}

/**
 * Used for a reminder without a name, for a tag that isn't known and for a tag without a colour.
 */
const DEFAULT_COLOR = viewStyle.font.color.green;

/** Reminders of one kind, by due date. Pending ones can be deleted. */
export function RemindList({ type, navigation, filter, tagColorConfig }: RemindListProps) {
  const isPending = type === RemindState.pending;
  // Pending reminders start with the one due soonest, expired ones with the latest.
  const reminders = usePages(
    {
      pageSize: 10,
      state: type,
      sortInfos: sortBy('appointTime', isPending ? 'asc' : 'desc'),
      name: filter.name,
    },
    queryReminders,
    { loading: '加载中...' },
  );
  const { refresh } = reminders;
  // The function is handed over and called once, so one set of menus serves the list through all
  // redraws.
  const [menus] = useState(swipeMenus);
  // A new day names the others anew, and what was pending may have expired.
  const today = useToday(navigation);
  // Kept until the day changes, so redraws pass the same groups on.
  const groups = useMemo(() => dateGroups(today), [today]);

  // Also makes the first load. The filter is compared by identity, so choosing the same tag again
  // still loads. The void drops the promise, which React would otherwise take for a cleanup
  // function.
  useEffect(() => void refresh(), [refresh, filter, today]);

  // The menus are asked first, since a tap on a row may be meant for an open menu and must then
  // open no screen.
  const open = useLatest(({ linkPage, linkParam }: TaskRemind) => {
    if (menus.takesTap()) messageGoto(navigation, linkPage, linkParam);
  });
  const { send: remove } = useSend({
    send: ({ id }: TaskRemind) => deleteReminder(id),
    loading: '正在删除...',
    done: '删除成功',
    failed: '删除失败',
    stays: true,
    // After a successful deletion only this row is taken out; the list isn't loaded again and
    // keeps its place.
    next: (_, { id }) => reminders.remove(id),
  });

  return (
    <PagedSectionList
      pages={reminders}
      groups={groups}
      renderHeading={drawHeading}
      renderItem={(reminder) => {
        const row = {
          reminder,
          color: tagColorConfig[reminder.name ?? ''] || DEFAULT_COLOR,
          onPress: open,
        };
        return isPending ? (
          <PendingRow {...row} menus={menus} onDelete={remove} />
        ) : (
          <RemindRow {...row} />
        );
      }}
      line
      emptyText="暂无任何消息"
    />
  );
}

/**
 * Stands outside the component, so each render hands over the same function. The styles below are
 * read only when it is called, after the module has loaded.
 */
const drawHeading = (title: string) => <Text style={styles.heading}>{title}</Text>;

const styles = StyleSheet.create({
  heading: {
    height: 50,
    paddingHorizontal: viewStyle.space.edge,
    fontSize: 14,
    lineHeight: 50,
    color: viewStyle.font.color.c999,
  },
});
