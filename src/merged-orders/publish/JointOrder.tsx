import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ChoiceMark } from '../../kit/ChoiceMark';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { Loaded } from '../../kit/loading/Loaded';
import { Text, TouchableOpacity } from '../../look/primitives';
import { useInstance } from '../../look/layer/instances';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { isSame } from '../../services/values/isSame';
import { MessageTips } from '../../services/feedback/MessageTips';
import { given } from '../../services/request/envelope';
import { umeng } from '../../services/nativeAPI/umeng';
import type { ScreenProps } from '../../services/navigation/navigation';
import type { Id } from '../../services/request/sent';
import { pageTool } from '../../services/publicTool/pageTool';
import { Failure } from '../../services/failure';
import { mergedRecord } from '../../services/values/mergedRecord';
import { useSend } from '../../kit/sending/useSend';
import { publishOrder, queryOrder, queryUnions, updateOrder } from '../api';
import { heDanPictures } from '../pictures';
import { NOWHERE } from '../position';
import type { MergedOrder, OrderChannel, UnionEntry } from '../records';
import { endForm, keyOfForm } from './endForm';
import { contestedIn } from './orderForm';

interface Channel extends OrderChannel {
  name: string;
}

const HALL: Channel = { name: '合单大厅', channelType: 0, unionId: null };

const channelOf = ({ unionId = null, unionName }: UnionEntry): Channel => ({
  name: unionName || '-',
  channelType: 1,
  unionId,
});

/** An order that is edited keeps the channels it has; a new one begins with the hall. */
function isChosenAtFirst({ channelType, unionId }: Channel, details?: MergedOrder): boolean {
  const held = details?.id ? details.channelList : undefined;
  if (!held?.length) return !channelType;
  return held.some((channel) =>
    channelType ? isSame(channel.unionId, unionId) : isSame(channel.channelType, 0),
  );
}

/** The last step of publishing: which companies see the order. */
export function JointOrder({ navigation, route }: ScreenProps<'JointOrder'>) {
  const { parameter, details } = route.params;
  const unions = useLoad(queryUnions, [], { onlyAfterChange: true });
  const channels = unions.value ? [HALL, ...unions.value.map(channelOf)] : [];
  const [changed, setChanged] = useState<Record<string, boolean>>({});
  const [isAccepted, setAccepted] = useState(true);
  const instance = useInstance();
  /** The order as the user wants it, and as it was stored when he knew of it. */
  const [{ order, stored }, hold] = useState({ order: parameter, stored: details });
  const isChosen = (channel: Channel, held = stored) =>
    changed[String(channel.unionId)] ?? isChosenAtFirst(channel, held);
  const chosenFor = (held = stored): OrderChannel[] =>
    channels
      .filter((channel) => isChosen(channel, held))
      .map(({ channelType, unionId }) => ({ channelType, unionId }));

  async function update(id: Id) {
    const now = given(await queryOrder(id, NOWHERE));
    if (isSame(now.orderState, 0)) {
      throw new Failure('该合单已关闭，请开启合单后再编辑', { saysWhy: true });
    }
    const merged = {
      ...mergedRecord(stored, order, now),
      // Read without a place, it is none.
      distance: order.distance,
      // A channel that he has not touched stays as it is stored by now.
      channelList: chosenFor(now),
    };
    const contested = contestedIn(stored, order, now);
    if (contested || !merged.channelList.length) {
      hold({ order: merged, stored: now });
      const why = contested ? `同事刚刚把${contested}，请核对后再提交` : '请选择渠道～';
      throw new Failure(why, { saysWhy: true });
    }
    await updateOrder(merged);
  }
  const { send } = useSend({
    send: async () => {
      const form = keyOfForm();
      if (details?.id) await update(details.id);
      else await publishOrder({ ...order, channelList: chosenFor() });
      return form;
    },
    done: '发布成功',
    check: '请到“我发布的合单”核对',
    what: () => ['merged order', parameter],
    tell: (form) => endForm(form, instance),
  });

  const confirm = () => {
    if (!chosenFor().length) MessageTips.showTips('请选择渠道～');
    else if (!isAccepted) MessageTips.showTips('请阅读公约～');
    else void send();
    umeng.onEventWithMap('publishHedanFirstClick', {});
  };
  const flipAcceptance = () => {
    setAccepted(!isAccepted);
    if (isAccepted) {
      MessageTips.showTips('请阅读合单规则并承诺合单信息真实有效,愿意诚信合单,合作共赢');
    }
  };
  const openConvention = () =>
    pageTool.openH5Page(navigation, heDanPictures.convention, '合单公约');

  return (
    <View style={viewStyle.style.page}>
      <ScrollView keyboardShouldPersistTaps="handled">
        <View style={styles.box}>
          <Text style={viewStyle.text.title}>合单信息展示到以下渠道</Text>
          <Loaded from={unions}>
            {() =>
              channels.map((channel) => {
                const key = String(channel.unionId);
                return (
                  <TouchableOpacity
                    key={key}
                    accessibilityRole="checkbox"
                    accessibilityState={{ checked: isChosen(channel) }}
                    style={styles.channel}
                    onPress={() => setChanged({ ...changed, [key]: !isChosen(channel) })}
                  >
                    <Tick isOn={isChosen(channel)} />
                    <Text numberOfLines={1} style={styles.name}>
                      {channel.name}
                    </Text>
                  </TouchableOpacity>
                );
              })
            }
          </Loaded>
        </View>
        <TouchableOpacity
          accessibilityRole="checkbox"
          accessibilityState={{ checked: isAccepted }}
          style={styles.promise}
          onPress={flipAcceptance}
        >
          <Tick isOn={isAccepted} />
          <Text style={styles.promiseText}>
            我承诺遵守
            <Text accessibilityRole="link" style={styles.link} onPress={openConvention}>
              《合单公约》
            </Text>
            ，承诺信息真实有效，愿意诚信合单、合作共赢。
          </Text>
        </TouchableOpacity>
      </ScrollView>
      <View style={styles.foot}>
        <SubmitButton title="确认" onPress={confirm} />
      </View>
    </View>
  );
}

const Tick = ({ isOn }: { isOn: boolean }) => <ChoiceMark isOn={isOn} style={styles.tick} />;

const { space, text, font, background, height, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  box: { marginTop: space.block, padding: space.edge, backgroundColor: background.white },
  channel: { flexDirection: 'row', alignItems: 'center', height: height.listRow },
  name: { ...text.row, flex: 1 },
  tick: { width: 28 },
  promise: { flexDirection: 'row', padding: space.edge },
  promiseText: { ...text.body, flex: 1 },
  link: { color: font.color.main },
  foot: { padding: space.edge, paddingBottom: space.edge + bottomSafeHeight },
});
