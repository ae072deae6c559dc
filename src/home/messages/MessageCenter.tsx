/*
 * Shows the user's messages as a paged list under a row of chips for their kinds. The kinds are
 * loaded first, and the list is held back until they are settled or late. A chosen chip becomes
 * part of the query and so starts the list anew. Tapping a message marks it read here and at the
 * back end, then opens the screen it names.
 */
import { useState } from 'react';
import { ChipsRow } from '../../kit/form/rows';
import { View } from 'react-native';
import { useLatest } from '../../kit/useLatest';
import { PagedRows } from '../../kit/list/PagedRows';
import { sortBy } from '../../services/request/page';
import { usePages } from '../../kit/list/usePages';
import { viewStyle } from '../../look/viewStyle';
import { useElapsed } from '../../kit/time/useElapsed';
import { loadMissing, useLoad } from '../../kit/loading/useLoad';
import type { Failure } from '../../services/failure';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { ScreenProps } from '../../services/navigation/navigation';
import { markRead, queryMessages, queryScenarios } from './api';
import { messageGoto } from './messageGoto';
import { MessageRow } from './MessageRow';
import type { SiteMessage } from './records';

interface Scenario {
  text: string;
  value: number | string;
}

/** Messages of this scenario only inform. */
const NOTICE = 1;
/** The page that shows the ledger of the message's scenario. */
const SHOP_BALANCE = 16;

/** Milliseconds that the messages wait for their kinds. */
const PATIENCE = 1000;

/**
 * An answer that is no array leaves just the chip for all messages, whose value is the empty text.
 */
const queryChips = async (): Promise<Scenario[]> => {
  const types = await queryScenarios();
  const found = Array.isArray(types) ? types : [];
  return [{ text: '全部', value: '' }, ...found.map(({ id, name }) => ({ text: name, value: id }))];
};

/** The notices that the back end keeps for the user, newest first. */
export function MessageCenter({ navigation }: ScreenProps<'message'>) {
  const scenarios = useLoad(queryChips, [], { onlyAfterChange: true });
  // Starts without a scenario, so the first query leaves the field out; the chip for all later
  // sends it as an empty text. Both mark that chip as chosen.
  const [chosen, setChosen] = useState<{ scenarioType?: Scenario['value'] }>({});
  // The kinds would push the messages down under a finger: both show together, unless these are late.
  const isLate = useElapsed(PATIENCE);
  // A failed load of the kinds settles the wait too, so the messages never depend on the chips.
  const isSettled = isLate || scenarios.state !== 'loading';
  const messages = usePages(
    { pageSize: 10, ...chosen, sortInfos: sortBy('addTime') },
    queryMessages,
    { loading: '加载中...', failed: '请求失败', onlyAfterChange: true, choice: chosen },
  );

  // The row turns read at once, without waiting for the answer. If the request fails, the user
  // gets its message, but the row stays marked and the screen still opens.
  const open = useLatest(({ id, linkPage, linkParam, scenarioType }: SiteMessage) => {
    messages.change(id, { readFlag: 1 });
    markRead([id]).catch(({ message }: Failure) => MessageTips.showTips(message));
    // An empty text becomes 0 and a missing value NaN, and neither opens anything.
    const page = Number(linkPage);
    // For the balance page the kind replaces the message's own parameter: with scenarioType 5 the
    // screen gets 5, whatever id linkParam holds.
    if (page)
      messageGoto(navigation, page, page === SHOP_BALANCE ? { id: scenarioType } : linkParam);
  });

  return (
    <View style={viewStyle.style.page}>
      {scenarios.value && (
        <ChipsRow
          hasTick={false}
          folded={4}
          options={scenarios.value}
          value={chosen.scenarioType ?? ''}
          onChange={(scenarioType) => setChosen({ scenarioType })}
        />
      )}
      {isSettled && (
        <PagedRows
          pages={messages}
          onRefresh={() => {
            // Pulling down also gives the chips another chance if their load had failed.
            loadMissing(scenarios);
            messages.refresh();
          }}
          renderItem={(message) => (
            <MessageRow
              message={message}
              onPress={Number(message.scenarioType) === NOTICE ? undefined : open}
            />
          )}
          emptyText="暂无任何消息"
        />
      )}
    </View>
  );
}
