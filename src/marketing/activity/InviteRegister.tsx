import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListFooter } from '../../kit/list/ListFooter';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { useLatest } from '../../kit/useLatest';
import { loadMissing, useLoad } from '../../kit/loading/useLoad';
import { usePoster } from '../../kit/usePoster';
import { useTimeOnScreen } from '../../kit/time/useTimeOnScreen';
import { glyphs } from '../../look/glyphs';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { SharePlatform } from '../../services/enums';
import { Failure } from '../../services/failure';
import { me } from '../../services/login/session';
import { yuanOf } from '../../services/values/money';
import { share } from '../../services/nativeAPI/share';
import { umeng } from '../../services/nativeAPI/umeng';
import type { ScreenProps } from '../../services/navigation/navigation';
import { activityPicture } from '../../shared/activity/activityPicture';
import { amountFor, INVITED, INVITER } from '../../shared/activity/records';
import { ActivityDialog } from './ActivityDialog';
import { ActivityHead } from './ActivityHead';
import { queryActivity, queryInvitees, queryLinks, queryStatistics, type InviteType } from './api';
import { InviteeRow } from './InviteeRow';
import { momentsPoster } from './momentsPoster';

const rulesButton = { glyph: glyphs.help, label: '活动规则', isLabelled: true };
const tabs = ['本期', '历史'];

function told(address?: string | null): string {
  if (!address) throw new Failure('查询分享链接失败,请稍后重试');
  return address;
}

/** Invites other companies, for which both sides get a present. */
export function InviteRegister({ navigation, route }: ScreenProps<'InviteRegister'>) {
  const { id } = route.params;
  const activity = useLoad(queryActivity, [id], { quiet: true });
  const links = useLoad(queryLinks, [id]);
  const [tab, setTab] = useState(0);
  const type = (tab + 1) as InviteType;
  const sums = useLoad(queryStatistics, [id, type], { quiet: true });
  const pages = usePages({ id, type }, queryInvitees, { quiet: true });
  const statistics = sums.value;
  const [dialog, setDialog] = useState<'rules' | 'code'>();
  const { linkUrl, qrCodeUrl } = links.value ?? {};
  useTimeOnScreen('inviteActivity', (seconds) => ({ duration: Math.floor(seconds) }));
  useHeaderButton(navigation, rulesButton, viewStyle.font.color.c333, () => setDialog('rules'));

  const link = usePoster({
    // It names the present, but goes without it when that can't be read.
    from: [links, activity.state === 'loading' && activity],
    code: false,
    take: () => told(linkUrl),
  });
  const poster = usePoster({
    from: [links, activity],
    code: false,
    take: () => momentsPoster(told(qrCodeUrl), amountFor(INVITED, activity.value)),
  });
  const code = usePoster({ from: [links], code: false, take: () => told(qrCodeUrl) });
  const invite = ({ send }: typeof link, use: (address: string) => unknown) =>
    void send((address) => {
      umeng.onEventWithMap('inviteActivityShareCount', {});
      return use(address);
    });
  const shareLink = useLatest((address: string) =>
    share.shareWebpage(
      SharePlatform.WEIXIN,
      '@你',
      `我已领取${amountFor(INVITER, activity.value)}元大礼包，分享给你，你点击一下就有机会`,
      activityPicture('invite_active_share_thumbnail'),
      address,
    ),
  );
  const inviteFriend = () => invite(link, shareLink);
  return (
    <View style={styles.page}>
      <Image
        source={{ uri: activityPicture('invite_active_page_bg') }}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
      <PagedRows
        key={tab}
        pages={pages}
        onRefresh={() => {
          pages.refresh();
          loadMissing(activity, links, sums);
        }}
        header={
          <>
            <ActivityHead
              activity={activity.value}
              onFriend={inviteFriend}
              onMoments={() =>
                invite(poster, (picture) => share.shareImage(picture, SharePlatform.WEIXIN_CIRCLE))
              }
              onFace={() => invite(code, () => setDialog('code'))}
            />
            <View style={styles.card}>
              <View style={styles.tabs}>
                {tabs.map((title, index) => (
                  <TouchableOpacity
                    key={title}
                    accessibilityRole="tab"
                    accessibilityState={{ selected: index === tab }}
                    style={styles.tab}
                    onPress={() => setTab(index)}
                  >
                    <Text style={index === tab ? text.title : text.body}>{`${title}邀请`}</Text>
                    <View style={[styles.bar, index === tab && styles.activeBar]} />
                  </TouchableOpacity>
                ))}
              </View>
              {pages.rows.length > 0 && (
                <View style={styles.summary}>
                  <Image
                    source={{ uri: activityPicture('invite_active_red_envelope') }}
                    style={styles.envelope}
                  />
                  <Text style={styles.words}>
                    {tab === 0 ? '本期已' : '历史'}获得
                    <Text style={styles.sum}>
                      {statistics ? yuanOf(statistics.prizePrizeAmount) : '--'}
                    </Text>
                    元奖励，成功邀请
                    <Text style={styles.sum}>
                      {statistics ? (statistics.inviterNum ?? 0) : '--'}
                    </Text>
                    人。
                  </Text>
                </View>
              )}
            </View>
          </>
        }
        emptyStyle={styles.white}
        empty={<Text style={styles.empty}>{`${tabs[tab]}邀请 0 人，赶紧去邀请吧。`}</Text>}
        footer={
          pages.rows.length > 0 && (
            <View style={styles.white}>
              <ListFooter pages={pages} />
            </View>
          )
        }
        renderItem={(invitee) => (
          <InviteeRow invitee={invitee} onInvite={tab === 0 ? inviteFriend : undefined} />
        )}
      />
      <ActivityDialog visible={dialog === 'rules'} onClose={() => setDialog(undefined)}>
        <Text style={text.page}>活动规则</Text>
        <Text style={text.body}>{activity.value?.rule}</Text>
      </ActivityDialog>
      <ActivityDialog visible={dialog === 'code'} onClose={() => setDialog(undefined)}>
        <Text style={text.page}>{me().name}</Text>
        <Image source={{ uri: qrCodeUrl ?? '' }} style={styles.code} />
        <Text style={text.body}>让好友扫一扫二维码</Text>
        <Text style={text.body}>填写企业基本信息即可接受邀请</Text>
      </ActivityDialog>
    </View>
  );
}

const { text, space, radius, grey, colours, font, background } = viewStyle;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colours.invitation },
  card: {
    marginTop: space.edge,
    marginHorizontal: space.edge,
    paddingBottom: space.gap,
    borderTopLeftRadius: radius.card,
    borderTopRightRadius: radius.card,
    backgroundColor: background.white,
  },
  tabs: { flexDirection: 'row', justifyContent: 'space-around' },
  tab: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 48,
    paddingHorizontal: space.edge,
  },
  bar: { width: 20, height: 3, borderRadius: 1.5 },
  activeBar: { backgroundColor: font.color.red },
  summary: { flexDirection: 'row', alignItems: 'center', columnGap: 6, paddingHorizontal: 12 },
  envelope: { width: 20, height: 20 },
  words: { ...text.body, flex: 1 },
  sum: { fontWeight: 'bold', color: font.color.red },
  white: { marginHorizontal: space.edge, backgroundColor: background.white },
  empty: {
    ...text.body,
    paddingVertical: 40,
    textAlign: 'center',
    color: font.color.c999,
  },
  code: { width: 144, height: 144, backgroundColor: grey.page },
});
