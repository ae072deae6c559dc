/*
 * Loads one referral by its id and shows its state, the referred person and the inviter, with
 * buttons at the foot for the step that is due. An open referral can be refused or approved, and
 * an approved one with an unpaid reward can be marked as paid. Each of these steps asks for
 * confirmation, sends, and then loads the referral again, so that banner, rows and buttons follow
 * what the backend now holds. Marking as paid first compares the record on the screen with a fresh
 * one.
 */
import { ImageBackground, ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Card, CardTitle } from '../../kit/Card';
import { Loaded } from '../../kit/loading/Loaded';
import { PullToLoad, pulled } from '../../kit/loading/PullToLoad';
import { ValueRow } from '../../kit/ValueRow';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { settings } from '../../config/settings';
import { confirm } from '../../services/feedback/confirm';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { timeTool } from '../../services/publicTool/timeTool';
import { isSame } from '../../services/values/isSame';
import type { Id } from '../../services/request/sent';
import { stillAs } from '../../services/request/stillAs';
import { useSend } from '../../kit/sending/useSend';
import { ageText } from '../../shared/worker/ageText';
import { markRewardPaid, queryReferral, reviewReferral } from './api';
import type { AuntInviteRecord } from './records';
import { isPaid, rewardText, stateOf } from './referralTexts';

/**
 * In this screen 0 is a referral still open for review, 1 an approved one, and 2 is sent to
 * refuse.
 */
const isApproved = (referral?: AuntInviteRecord | null) => isSame(referral?.inviteState, 1);

/** A referral, with its review and its reward. */
export function AuntInviteDetail({ navigation, route }: ScreenProps<'AuntInviteDetail'>) {
  const { id } = route.params;
  const referral = useLoad(queryReferral, [id]);
  const { load } = referral;
  const { send: refuse } = useSend({ send: () => reviewReferral(id, 2), stays: true, next: load });
  // An approved person may have no résumé id yet; nothing is opened then.
  const openResume = (resumeId?: Id | null) =>
    resumeId && pageTool.navigate(navigation, 'AuntEdit', { id: resumeId });
  const { send: approve } = useSend({
    send: () => reviewReferral(id, 1),
    // Reads the referral again to see whether the approval has taken effect. The result is an
    // object even when the résumé id is missing, so "approved, but no résumé" stays distinct from
    // undefined, which means not approved.
    found: async () => {
      const now = await queryReferral(id);
      return isApproved(now) ? { id: now?.auntPossibleVO?.auntId } : undefined;
    },
    stays: true,
    // Leads on to the résumé, as the confirmation has announced; the reload in tell refreshes this
    // screen for the way back.
    next: (resume) => openResume(resume?.id),
    tell: load,
  });
  const { send: pay } = useSend({
    // The record is the one the user confirmed, passed in rather than read from the latest load,
    // since a reload in between could bring another sum.
    send: async (shown: AuntInviteRecord) => {
      // Compares the paid mark and the sum with a fresh read. If 150 yuan were confirmed and the
      // reward is 200 by now, the user is told to check again; if a colleague has paid already,
      // that is said instead.
      await stillAs(
        shown,
        () => queryReferral(id),
        (now) => [isPaid(now), now.reward],
        (now) => (isPaid(now) ? '该奖励已发放' : '奖励金额已变化，请核对后再发放'),
      );
      // Reached only when the check above has not thrown, so a changed or already paid reward is
      // not marked.
      await markRewardPaid(id);
    },
    stays: true,
    next: load,
  });

  const askToApprove = () =>
    confirm(
      '确定该阿姨已通过审核？即将跳转新增家政员页面方便您录入信息',
      '确定',
      () => void approve(),
    );
  // The sum in the question comes from the same record that is later compared, so the user agrees
  // to exactly what is checked.
  const askToPay = (shown: AuntInviteRecord) =>
    confirm(
      `确定您已将转介绍奖励${rewardText(shown.reward)}线下发放给${shown.inviterAuntName ?? ''}家政员？`,
      '确定',
      () => void pay(shown),
    );

  return (
    <View style={viewStyle.style.page}>
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={<PullToLoad loads={[referral]} />}
      >
        <Loaded from={pulled(referral)}>
          {(record) => <Sections referral={record} openResume={openResume} />}
        </Loaded>
      </ScrollView>
      {referral.value && (
        <Actions
          referral={referral.value}
          onRefuse={() => confirm('确定该阿姨审核失败？', '确定', () => void refuse())}
          onApprove={askToApprove}
          onPay={askToPay}
        />
      )}
    </View>
  );
}

interface ActionsProps {
  referral: AuntInviteRecord;
  onRefuse: () => void;
  onApprove: () => void;
  onPay: (referral: AuntInviteRecord) => void;
}

/**
 * Shows either the two review buttons or the payment button, never both, since one needs state 0
 * and the other state 1.
 */
function Actions({ referral, onRefuse, onApprove, onPay }: ActionsProps) {
  // Without a known state there is no colour, and the buttons are left to their own.
  const { color } = stateOf(referral) ?? {};
  const fill = { backgroundColor: color };
  // Number(null) is 0, which would make a referral without a state look open. NaN equals nothing,
  // so such a referral gets no review buttons.
  const isOpen = Number(referral.inviteState ?? NaN) === 0;
  // A missing reward becomes NaN and counts like 0: there is nothing to pay out.
  const isDue = isApproved(referral) && !isPaid(referral) && !!Number(referral.reward);
  // Returning null here keeps an empty white bar from standing at the foot.
  if (!isOpen && !isDue) return null;
  return (
    <View style={styles.foot}>
      {isOpen ? (
        <>
          <Button
            outlined
            size="foot"
            title="审核失败"
            color={color}
            style={styles.button}
            onPress={onRefuse}
          />
          <Button size="foot" title="审核成功" style={[styles.button, fill]} onPress={onApprove} />
        </>
      ) : (
        <Button
          size="foot"
          title="发放奖励"
          style={[styles.button, fill]}
          onPress={() => onPay(referral)}
        />
      )}
    </View>
  );
}

/**
 * A missing time, or 0, gives an empty text instead of a date in 1970.
 */
const time = (at?: number | null) => (at ? timeTool.YYYY_MM_DD_HH_mm(at) : '');

interface SectionsProps {
  referral: AuntInviteRecord;
  openResume: (id: Id) => void;
}

/**
 * The name leads to the résumé only if the referral is approved and an id exists; otherwise the
 * row gets no press handler.
 */
function Sections({ referral, openResume }: SectionsProps) {
  // The state also picks the banner picture: state 1 asks for invite_state_1.png, laid over the
  // colour of that state.
  const { inviteState, auntPossibleVO: person, stateChangeTime, rewardTime } = referral;
  const state = stateOf(referral);
  const reward = rewardText(referral.reward);
  const resumeId = person?.auntId;
  return (
    <>
      {state && (
        <ImageBackground
          source={{
            uri: `${settings.hosts.image}/queloresource/appimage/invite_state_${inviteState}.png`,
          }}
          style={[styles.banner, { backgroundColor: state.color }]}
        >
          <Text style={styles.bannerText}>
            审核状态：<Text style={styles.state}>{state.text}</Text>
          </Text>
        </ImageBackground>
      )}
      <Card>
        <CardTitle text="阿姨信息" />
        <ValueRow
          label="姓名"
          value={person?.name}
          onPress={resumeId && isApproved(referral) ? () => openResume(resumeId) : undefined}
        />
        <ValueRow label="手机号" value={person?.phone} />
        <ValueRow label="身份证号" value={person?.idcard} />
        <ValueRow label="出生日期" value={person?.birthday} />
        <ValueRow label="性别" value={person?.sex} />
        <ValueRow label="年龄" value={ageText(person?.age, '')} />
        <ValueRow label="籍贯" value={person?.nativePlace} />
        <ValueRow label="其他联系方式" value={person?.otherContact} />
        <ValueRow label="注册时间" value={time(person?.addTime)} />
        {!!stateChangeTime && <ValueRow label="审核时间" value={time(stateChangeTime)} />}
      </Card>
      <Card>
        <CardTitle text="介绍人信息" />
        <ValueRow label="介绍人" value={referral.inviterAuntName} />
        <ValueRow label="手机号" value={referral.inviterAuntPhone} />
        {!!reward && <ValueRow label="介绍奖励" value={reward} valueColor={font.color.orange} />}
        {!!rewardTime && isPaid(referral) && (
          <ValueRow label="奖励发放时间" value={timeTool.YYYY_MM_DD_HH_mm_ss(rewardTime)} />
        )}
      </Card>
    </>
  );
}

/**
 * The safe height is 0 on phones without a bottom inset; the foot then falls back to the ordinary
 * edge.
 */
const { space, font, background, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  content: { paddingBottom: space.edge },
  banner: { justifyContent: 'center', height: 70, paddingHorizontal: space.edge },
  bannerText: { fontSize: 14, color: font.color.white },
  state: { fontSize: 20, fontWeight: 'bold' },
  foot: {
    flexDirection: 'row',
    columnGap: space.edge,
    padding: space.edge,
    paddingBottom: bottomSafeHeight || space.edge,
    backgroundColor: background.white,
  },
  button: { flex: 1 },
});
