/*
 * Shows the reminders of one kind as a paged list under date headings. Pages come from the server
 * by kind and tag name, dateGroups turns the loaded rows into sections, and each row is drawn by
 * PendingRow or RemindRow. Gaining focus reloads the list, and the owner can ask for a quieter
 * reload through the ref. A deletion goes to the server first, and the row leaves the loaded rows
 * after that succeeds.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useImperativeHandle, useState, type Ref } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { getUrl } from '../../app/config';
import { useLatest } from '../../kit/form/useLatest';
import { swipeMenus } from '../../kit/list/SwipeRow';
import { Text } from '../../kit/primitives';
import { bottomSafeHeight } from '../../kit/theme/device';
import { viewStyle } from '../../kit/theme/viewStyle';
import { MessageTips } from '../../services/MessageTips';
import type { Navigation } from '../../services/navigation';
import { useOnce } from '../../services/once';
import { listTool } from '../../services/publicTool/listTool';
import { request } from '../../services/request/request';
import { messageGoto } from '../messages/messageGoto';
import { HTTP_Message } from '../messages/routes';
import { usePagedListProps } from '../messages/usePagedListProps';
import { usePagedRows } from '../messages/usePagedRows';
import { dateGroups } from './dateGroups';
import { PendingRow } from './PendingRow';
import type { TaskRemind } from './records';
import { RemindRow } from './RemindRow';

export interface RemindListHandle {
  reload(): void;
}

/**
 * Both values double as the `state` sent in the query, so they must stay what the server expects.
 */
export const PENDING = 0;
export const EXPIRED = 1;

interface RemindListProps {
  ref?: Ref<RemindListHandle>;
  type: typeof PENDING | typeof EXPIRED;
  navigation: Navigation;
  /** The chosen tag, empty for all. Each new record loads the list anew. */
  filter: { name: string };
  /** Colours of the tags, by their texts. */
  tagColorConfig: Record<string, string | null | undefined>;
}

/** Ten reminders, each with a heading and an end of its own. Drawn in part, they seem to end in sight. */
const ITEMS_IN_PAGE = 30;

const DEFAULT_COLOR = viewStyle.font.color.green;

/** Reminders of one kind, by due date. Pending ones can be deleted. */
export function RemindList({ ref, type, navigation, filter, tagColorConfig }: RemindListProps) {
  const isPending = type === PENDING;
  const reminders = usePagedRows<TaskRemind, typeof filter>({
    filter,
    // Pending reminders come in ascending order, so the one due soonest is first; expired ones
    // come in descending order, the latest first. The sections follow this order, as dateGroups
    // does not sort.
    ask: (pageNum, pageSize, { name }) =>
      request.post(getUrl(HTTP_Message.queryRemindMessageList), {
        pageNum,
        pageSize,
        state: type,
        sortInfos: [{ field: 'appointTime', sort: isPending ? 'asc' : 'desc' }],
        name,
      }),
  });
  const listProps = usePagedListProps(reminders);
  // The function itself is passed, so React calls it on the first render and keeps that one
  // result. The rows and the tap handler below must share it.
  const [menus] = useState(swipeMenus);
  const once = useOnce({ reusable: true });
  const { rows, loading, totalCount } = reminders;

  const reload = useLatest(reminders.reload);
  // With no dependency list the handle is rebuilt after each render, so it holds the current
  // reloadQuietly.
  useImperativeHandle(ref, () => ({ reload: reminders.reloadQuietly }));
  // The effect runs on focus, and again while focused if its callback changes. The callback
  // therefore has to keep its identity between renders, or each render could start a reload.
  useFocusEffect(useCallback(() => reload(), [reload]));

  const open = useLatest(({ linkPage, linkParam }: TaskRemind) => {
    // The menus are asked first, and a tap they turn down opens nothing.
    if (menus.takesTap()) messageGoto(navigation, linkPage, linkParam);
  });

  const remove = useLatest(({ id }: TaskRemind) => {
    once(() => {
      MessageTips.showLoading('正在删除...');
      return request.post('/b/taskremind/delete', { id });
    }).then(
      () => {
        MessageTips.showTips('删除成功');
        // Takes the row out by id without asking for the pages again. After a failed request the
        // row stays where it is.
        reminders.remove(id);
      },
      () => MessageTips.showTips('删除失败'),
    );
  });

  return (
    <SectionList
      {...listProps}
      sections={dateGroups(rows)}
      keyExtractor={({ id }) => String(id)}
      renderSectionHeader={({ section }) => <Text style={styles.heading}>{section.title}</Text>}
      renderItem={({ item }) => {
        // A tag with no colour, a null one or an empty one falls back to the default, since `||`
        // passes over all three.
        const row = {
          reminder: item,
          color: tagColorConfig[item.name] || DEFAULT_COLOR,
          onPress: open,
        };
        return isPending ? (
          <PendingRow {...row} menus={menus} onDelete={remove} />
        ) : (
          <RemindRow {...row} />
        );
      }}
      extraData={tagColorConfig}
      ItemSeparatorComponent={Line}
      ListFooterComponent={listTool.listFooterComponent(!!loading, totalCount, rows)}
      stickySectionHeadersEnabled={false}
      initialNumToRender={ITEMS_IN_PAGE}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * Defined outside the component to keep one identity; a separator created during render would be
 * mounted anew each time.
 */
const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: viewStyle.background.default },
  content: { paddingBottom: bottomSafeHeight },
  heading: {
    height: 50,
    paddingHorizontal: 12,
    fontSize: 14,
    lineHeight: 50,
    color: viewStyle.font.color.c999,
  },
  line: { height: 1, backgroundColor: viewStyle.border.color.light },
});
