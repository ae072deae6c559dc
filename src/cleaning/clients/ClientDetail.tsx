/*
 * Shows one client under a constant head, with tabs for the basic facts, the address book and the
 * visits. One load keyed on the route's id feeds both the head and the first tab, while the other
 * two tabs receive the id and fetch their own rows. The head stands outside Loaded, so it is drawn
 * from an empty record until the client arrives.
 */
import { ScrollView, View } from 'react-native';
import { WhiteTabBar } from '../../kit/bars/WhiteTabBar';
import { TabView } from '../../kit/bars/TabView';
import { Loaded } from '../../kit/loading/Loaded';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { useNavigatorBgColor } from '../../kit/bars/useNavigatorBgColor';
import { yuanOf } from '../../services/values/money';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { queryClient } from './api';
import { CardOne, CardTwo } from './ValueCards';
import type { CleaningClient } from './records';
import { ClientAddressBook } from './ClientAddressBook';
import { ClientHead } from './ClientHead';
import { ClientList3 } from './ClientList3';

/** A client with his or her addresses and services. */
export function ClientDetail({ navigation, route }: ScreenProps<'ClientDetail'>) {
  const { id } = route.params;
  // Without an id no request is sent and the load ends in null, which the head below replaces with
  // an empty record.
  const held = useLoad(async () => (id ? queryClient(id) : null), [id]);
  useNavigatorBgColor(navigation, font.color.main, font.color.white);

  // After a failed load the content stays undefined, so that a remark of doubtful age is not
  // handed on as the current one. A loaded client without a remark gives '' instead, which tells
  // "known to be empty" apart from "not known".
  const editRemark = (client: CleaningClient) =>
    pageTool.navigate(navigation, 'ClientRemark', {
      id,
      phone: client.phone ?? '',
      content: held.state === 'failed' ? undefined : (client.remark ?? ''),
    });

  return (
    <View style={viewStyle.style.page}>
      <ClientHead clientId={id} client={held.value ?? {}} navigation={navigation} />
      <TabView
        pages={[
          {
            title: '基本信息',
            view: (
              <Loaded from={held}>
                {(client) => (
                  <ScrollView>
                    <CardOne
                      listArr={[
                        { label: '创建时间', value: client.addTime },
                        { label: '客户编号', value: client.id },
                        { label: '归属门店', value: client.shopName },
                        {
                          label: '商家备注',
                          value: client.remark || '无',
                          // The handler takes the record itself, not the shown value, so the '无'
                          // that stands for a missing remark never becomes text to edit.
                          onPress: () => editRemark(client),
                        },
                      ]}
                    />
                    <CardTwo
                      title="消费情况"
                      listArr={[
                        { label: '最近消费', value: client.lastedConsumerTime },
                        { label: '累计消费总额', value: `${yuanOf(client.consumerAllMoney)}元` },
                        { label: '消费次数', value: client.consumerAllCount ?? 0 },
                      ]}
                    />
                  </ScrollView>
                )}
              </Loaded>
            ),
          },
          { title: '地址簿', view: <ClientAddressBook clientId={id} navigation={navigation} /> },
          {
            title: '服务记录',
            view: <ClientList3 params={{ customerId: id }} navigation={navigation} />,
          },
        ]}
        renderTabBar={(bar) => <WhiteTabBar {...bar} tabNormalTextSize={16} />}
      />
    </View>
  );
}

const { font } = viewStyle;
