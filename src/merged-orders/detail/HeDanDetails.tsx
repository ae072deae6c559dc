/*
 * Reads one merged order for the user's position and shows it with its publisher, the resumes
 * received and the actions open to the owner or to a visitor. The order goes down to the cards as
 * a property, and changes come back through `onChange`. The last order read is kept in `shown`, so
 * the content outlives a new reading and an unanswered one, but not a refusal. The hooks all stand
 * before the early return for a missing order, as React needs the same ones at each rendering.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Card, CardTitle } from '../../kit/Card';
import { Line } from '../../kit/Line';
import { NoDataView } from '../../kit/list/NoDataView';
import { viewStyle } from '../../look/viewStyle';
import { WhyEmpty } from '../../kit/loading/Loaded';
import { useLoad } from '../../kit/loading/useLoad';
import { useNavigatorBgColor } from '../../kit/bars/useNavigatorBgColor';
import { useRetryAtOpening } from '../../kit/loading/useRetryAtOpening';
import { useSend } from '../../kit/sending/useSend';
import { useTimeOnScreen } from '../../kit/time/useTimeOnScreen';
import { confirm } from '../../services/feedback/confirm';
import { isSame } from '../../services/values/isSame';
import { knowSharer } from '../../services/sharing/knowSharer';
import { MessageTips } from '../../services/feedback/MessageTips';
import { umeng } from '../../services/nativeAPI/umeng';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { telTool } from '../../services/publicTool/telTool';
import { me } from '../../services/login/session';
import { queryOrder, queryOrderCode } from '../api';
import { isOpenOrder } from '../orderTexts';
import { usePosition } from '../position';
import type { MergedOrder, RecommendedResume } from '../records';
import { OrderShareSheet } from '../share/OrderShareSheet';
import { shareResume } from '../share/shareResume';
import { MissingOrder } from './MissingOrder';
import { OrderCard } from './OrderCard';
import { OwnerActions } from './OwnerActions';
import { PublisherCard } from './PublisherCard';
import { ReceivedResume } from './ReceivedResume';
import { VisitorActions } from './VisitorActions';

/** One merged order, for its publisher and for everybody else. */
export function HeDanDetails({ navigation, route }: ScreenProps<'HeDanDetails'>) {
  const { id } = route.params;
  useTimeOnScreen('hedanDetailView');
  const position = usePosition();
  const [shown, setShown] = useState<MergedOrder | null>();
  // Until there is a position there are no arguments to ask with. A changed position or id makes a
  // new question.
  const loaded = useLoad(queryOrder, position && [id, position], {
    loading: shown ? undefined : '',
  });
  // Being offline leaves the old order in place, while a failure that the backend itself answered,
  // such as a deleted order, counts as a refusal. So does a failure without details.
  const isRefused = loaded.state === 'failed' && !loaded.failure?.isUnanswered;
  // What was read before stays while it is read for another position, or can't be.
  const order = isRefused ? undefined : (loaded.value ?? shown);
  // Setting state while rendering is allowed for a component's own state, and the comparison keeps
  // it from looping. A refusal clears `shown` as well, so an unanswered reading after it can't
  // bring the old order back.
  if (order !== shown) setShown(order);
  // The argument is the scene for the picture's code, for example `id=710001`. It is asked for
  // with the screen and not first when the sheet opens.
  const code = useLoad(queryOrderCode, [`id=${id}`], { once: true });
  const [isSharing, setSharing] = useState(false);
  useRetryAtOpening(isSharing, code);
  const { id: userId } = me();
  const isOpen = !!order && isOpenOrder(order);
  // The band behind the cards and the navigation bar take the same colour, so both turn grey once
  // the order is closed.
  const color = isOpen ? font.color.main : font.color.c999;
  useNavigatorBgColor(
    navigation,
    order ? color : background.white,
    order ? font.color.white : font.color.c333,
  );

  const { send: shareWorker } = useSend({
    send: (_resume: RecommendedResume) => knowSharer(),
    stays: true,
    // Sharing starts only after `knowSharer` has succeeded. Its result is not used; the resume
    // comes along as the second argument.
    next: (_, resume) => shareResume(resume),
  });

  if (!order) {
    return isRefused ? (
      <MissingOrder onHome={() => pageTool.navigate(navigation, 'TorvinHetan')} />
    ) : (
      <View style={viewStyle.style.page}>
        <WhyEmpty from={loaded} />
      </View>
    );
  }

  const isOwner = isSame(userId, order.publishUserId);
  const resumes = order.resumeList ?? [];
  // `||` also passes over empty texts: with an empty address and the city 杭州市, the marker's window
  // shows 杭州市.
  const openMap = () => {
    const title = '用工地点';
    const { longitude, latitude, address, city, district } = order;
    const infoWindowSnippet = address || city || district || '';
    pageTool.navigate(navigation, 'MapViewPage', {
      title,
      points: [{ longitude, latitude, title, infoWindowTitle: title, infoWindowSnippet }],
    });
  };
  // The event is counted at the tap, so also when the user then cancels. Whether there is a number
  // is looked at only after the confirmation.
  const callPublisher = () => {
    const { publishUserPhone } = order;
    umeng.onEventWithMap('contactTeacherClick', {});
    confirm(
      '联系对方时，请说你是在[Torvin合单]APP看到他的合单信息，这样更容易沟通哦。',
      '确定',
      () =>
        publishUserPhone
          ? void telTool.call(publishUserPhone)
          : MessageTips.showTips('暂无联系方式～'),
    );
  };
  // The event is counted even where the order names no publisher and no screen opens.
  const openPublisher = () => {
    const { publishUserId } = order;
    if (publishUserId) {
      pageTool.navigate(navigation, 'HisContract', { memberUserId: publishUserId });
    }
    umeng.onEventWithMap('checkClick', {});
  };
  // The owner may open each resume that has a `resumeUserId`, others only those that they
  // recommended themselves. A refusal returns before the event, so such taps are not counted.
  const openResume = (resume: RecommendedResume) => {
    const isOwn = isSame(userId, resume.recommendUserId);
    if (!resume.resumeUserId || !(isOwner || isOwn)) {
      MessageTips.showTips('没有权限查看其他人的简历哦');
      return;
    }
    pageTool.navigate(navigation, 'AuntDetail', {
      id: resume.resumeUserId,
      fromHeDan: isOwner,
      fromHeDanShowShare: true,
      isMergeOrderOtherPeopleRecommendAunt: isOwner,
      orderId: order.id,
      // The resume's screen gets this screen's own sender, so sharing from there takes the same
      // way as `onShare` in the list below.
      fromHeDanCallback: () => void shareWorker(resume),
      goPrePage: true,
    });
    umeng.onEventWithMap('checkReceiveAuntClick', {});
  };
  // Dials without asking first, unlike `callPublisher`, and counts the event with or without a
  // number.
  const callRecommender = ({ recommendUserPhone }: RecommendedResume) => {
    if (recommendUserPhone) void telTool.call(recommendUserPhone);
    else MessageTips.showTips('没有可联系手机号哦');
    umeng.onEventWithMap('contactRefereesClick', {});
  };
  // Both sets of actions take the same properties, and only one of them is mounted, depending on
  // `isOwner`.
  const actions = {
    navigation,
    order,
    onShare: () => setSharing(true),
    // Given fields are laid over the order on screen without asking the backend: `{ orderState: 0
    // }` changes the state and leaves the resumes as they were read. Without fields the order is
    // read again.
    onChange: (fields?: Partial<MergedOrder>) =>
      fields ? loaded.setValue({ ...order, ...fields }) : loaded.load(),
  };

  return (
    <View style={viewStyle.style.page}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={[styles.band, { backgroundColor: color }]} />
        <OrderCard
          order={order}
          isOwner={isOwner}
          onMap={openMap}
          onReport={() => pageTool.navigate(navigation, 'ReportFeedback', { orderId: id })}
        />
        <PublisherCard
          order={order}
          isOwner={isOwner}
          onOrders={openPublisher}
          onCall={callPublisher}
        />
        <Card>
          <CardTitle text={`${isOwner ? '我' : ''}收到的简历(${resumes.length})`} />
          {resumes.length ? (
            resumes.map((resume, index) => (
              <View key={index}>
                {index > 0 && <Line />}
                <ReceivedResume
                  resume={resume}
                  isOrderOpen={isOpen}
                  isOwner={isOwner}
                  isOwn={isSame(userId, resume.recommendUserId)}
                  onPress={() => openResume(resume)}
                  onCall={() => callRecommender(resume)}
                  onShare={() => void shareWorker(resume)}
                />
              </View>
            ))
          ) : (
            <NoDataView content="暂无数据" />
          )}
        </Card>
      </ScrollView>
      {isOwner ? <OwnerActions {...actions} /> : <VisitorActions {...actions} />}
      <OrderShareSheet
        visible={isSharing}
        order={order}
        code={code}
        onClose={() => setSharing(false)}
      />
    </View>
  );
}

/**
 * The component above may use these constants although they stand below it, because it first runs
 * after the whole module has been evaluated.
 */
const { font, background, space } = viewStyle;

/**
 * The band is taken out of the flow and is the first child, so the cards are laid out as if it
 * were absent and are drawn over its 200 points.
 */
const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: 200 },
  content: { paddingBottom: space.edge },
});
