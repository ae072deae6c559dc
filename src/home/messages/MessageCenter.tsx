import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { getUrl } from '../../app/config';
import { SelectBoxFormLine } from '../../kit/form/items/SelectBoxFormLine';
import { useLatest } from '../../kit/form/useLatest';
import { bottomSafeHeight } from '../../kit/theme/device';
import { viewStyle } from '../../kit/theme/viewStyle';
import { MessageTips } from '../../services/MessageTips';
import type { Navigation } from '../../services/navigation';
import { request, type RequestError } from '../../services/request/request';
import { PageTool } from '../../services/setNavigatorBgColor';
import { messageGoto } from './messageGoto';
import { MessageRow } from './MessageRow';
import type { SiteMessage } from './records';
import { HTTP_Message } from './routes';
import { usePagedListProps } from './usePagedListProps';
import { usePagedRows } from './usePagedRows';

interface Scenario {
  text: string;
  value: number | string;
}

/** Messages of this scenario only inform. */
const NOTICE = 1;
/** The page that shows the ledger of the message's scenario. */
const SHOP_BALANCE = 16;
const CHIPS_IN_ROW = 4;

const showFailure = ({ message }: RequestError) => MessageTips.showTips(message);

function useScenarios(): Scenario[] {
  const [scenarios, setScenarios] = useState<Scenario[]>([]);
  useEffect(() => {
    request
      .post<{ id: number; name: string }[] | null>('/core/sitemessage/queryScenarioType', {})
      .then(
        (types) =>
          setScenarios([
            { text: '全部', value: '' },
            ...(types ?? []).map(({ id, name }) => ({ text: name, value: id })),
          ]),
        showFailure,
      );
  }, []);
  return scenarios;
}

/** The notices that the back end keeps for the user, newest first. */
export function MessageCenter({ navigation }: { navigation: Navigation }) {
  const scenarios = useScenarios();
  const [filter, setFilter] = useState<{ scenarioType?: Scenario['value'] }>({});
  const messages = usePagedRows<SiteMessage, typeof filter>({
    filter,
    ask: (pageNum, _pageSize, { scenarioType }) =>
      request.post(getUrl(HTTP_Message.queryMessageList), {
        pageNum,
        pageSize: 10,
        scenarioType,
        sortInfos: [{ field: 'addTime', sort: 'desc' }],
      }),
    failureText: '请求失败',
  });
  const listProps = usePagedListProps(messages);

  useEffect(() => PageTool.setNavigatorBgColor(navigation, '#FFFFFF', '#333333'), [navigation]);

  const open = useLatest(({ id, linkPage, linkParam, scenarioType }: SiteMessage) => {
    messages.change(id, { readFlag: 1 });
    request.post('/core/sitemessage/batchRead', { idList: [id] }).catch(showFailure);
    const page = Number(linkPage);
    if (page)
      messageGoto(navigation, page, page === SHOP_BALANCE ? { id: scenarioType } : linkParam);
  });

  return (
    <View style={styles.page}>
      {scenarios.length > 0 && (
        <SelectBoxFormLine
          dataSource={scenarios}
          value=""
          lineLimitSize={CHIPS_IN_ROW}
          needCheckIcon={false}
          needExpansionBtn={scenarios.length > CHIPS_IN_ROW}
          onSelect={({ value }) => {
            messages.clear();
            setFilter({ scenarioType: value });
          }}
        />
      )}
      <FlatList
        {...listProps}
        data={messages.rows}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <MessageRow
            message={item}
            onPress={Number(item.scenarioType) === NOTICE ? undefined : open}
          />
        )}
        ItemSeparatorComponent={Gap}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

const Gap = () => <View style={{ height: 10 }} />;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.default },
  list: { paddingTop: 12, paddingBottom: 12 + bottomSafeHeight },
});
