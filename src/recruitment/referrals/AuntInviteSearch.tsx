/*
 * Searches by phone in one of two lists, chosen by the route: referrals by the inviter's number,
 * or applicants by their own. In the referral list it also offers to pay everything owed to one
 * inviter, which is possible only while all loaded rows belong to the same number. The unpaid sum
 * is loaded separately for that number, compared with a fresh read before payment, and loaded
 * again together with the rows afterwards.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchBar } from '../../kit/bars/SearchBar';
import { TopBar } from '../../kit/bars/TopBar';
import { whiteSearchBar } from '../../kit/bars/whiteSearchBar';
import { Button } from '../../kit/buttons/Button';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { confirm } from '../../services/feedback/confirm';
import { isSame } from '../../services/values/isSame';
import { yuanOf } from '../../services/values/money';
import { goBack, type Navigation, type ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { stillAs } from '../../services/request/stillAs';
import { useSend } from '../../kit/sending/useSend';
import { markAllRewardsPaid, queryApplicants, queryReferrals, queryRewards } from './api';
import { AuntInviteCell } from './AuntInviteCell';
import { AuntPossibleCell } from './AuntPossibleCell';
import type { InviteRewardCount } from './records';

/** Finds referrals by the phone of the worker who has referred, or applicants by their own. */
export function AuntInviteSearch({ navigation, route }: ScreenProps<'AuntInviteSearch'>) {
  // Any other type, or a route without parameters, means the applicants.
  const isReferral = route.params?.type === 'Invite';
  // An empty phone shows no referrals at all but leaves the applicants unfiltered. A new phone is
  // also the key of the referral list, so rows and sums of the former number go with the old
  // component.
  const [phone, setPhone] = useState('');
  return (
    <View style={viewStyle.style.page}>
      <TopBar isWhite>
        <SearchBar
          {...whiteSearchBar}
          autoFocus
          placeholder={isReferral ? '输入介绍人手机号进行搜索' : '输入家政员手机号进行搜索'}
          value={phone}
          searchCallback={setPhone}
          style={styles.field}
        />
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.cancel}
          onPress={() => goBack(navigation)}
        >
          <Text style={viewStyle.text.body}>取消</Text>
        </TouchableOpacity>
      </TopBar>
      {isReferral ? (
        !!phone && <Referrals key={phone} phone={phone} navigation={navigation} />
      ) : (
        <Applicants phone={phone} navigation={navigation} />
      )}
    </View>
  );
}

interface FoundProps {
  phone: string;
  navigation: Navigation;
}

function Applicants({ phone, navigation }: FoundProps) {
  // An empty text becomes undefined, so that no filter for an empty phone is sent.
  const pages = usePages({ phone: phone || undefined }, queryApplicants);
  return (
    <PagedRows
      pages={pages}
      renderItem={(item) => (
        <AuntPossibleCell
          item={item}
          onPress={({ phone: own, name }) =>
            pageTool.navigate(navigation, 'AuntEdit', { phone: own ?? '', name: name ?? '' })
          }
        />
      )}
    />
  );
}

/**
 * Picks the last entry whose state is 0, the rewards not yet paid. An answer that is not a list
 * gives undefined, and with it no payment bar.
 */
const unpaidIn = (rewards?: InviteRewardCount[] | null) =>
  Array.isArray(rewards)
    ? rewards.findLast(({ rewardState }) => isSame(rewardState, 0))
    : undefined;

function Referrals({ phone, navigation }: FoundProps) {
  const pages = usePages({ inviterAuntPhone: phone }, queryReferrals);
  // With no rows this is undefined, and every() on an empty list is true: neither the hint about
  // several inviters nor a payment bar appears.
  const [first] = pages.rows;
  // Part of a number finds the referrals of several workers, and only one can be paid.
  const isOne = pages.rows.every((row) => row.inviterAuntPhone === first?.inviterAuntPhone);
  // Worked out anew as pages arrive. If page two brings a row of another worker, this becomes
  // undefined and the hint takes the place of the payment bar.
  const inviter = isOne ? first?.inviterAuntPhone : undefined;
  // Without a single inviter there is no number to ask with, so a falsy value takes the place of
  // the arguments.
  const rewards = useLoad(queryRewards, inviter && [inviter]);
  // A payment changes the stage on the rows as well as the sum, so both are read again.
  const reload = () => {
    rewards.load();
    pages.renew();
  };
  // A former sum could be paid a second time.
  const unpaid = rewards.state === 'ready' ? unpaidIn(rewards.value) : undefined;
  // A missing reward becomes NaN and counts as nothing owed, just like 0.
  const isOwed = !!Number(unpaid?.reward);
  const { send: payAll } = useSend({
    // Both values are fixed when the question is asked, so a later load cannot change whom or what
    // the confirmation was about.
    send: async (shown: InviteRewardCount, inviterPhone: string) => {
      // Compares number and sum. If 2 rewards of 300 yuan were confirmed and a third of 150 has
      // come since, the payment stops and the message names 3 rewards and 450 yuan.
      await stillAs(
        shown,
        async () => unpaidIn(await queryRewards(inviterPhone)),
        ({ count, reward }) => [count, reward],
        ({ count, reward }) => `待发奖励已变为${count ?? 0}笔${yuanOf(reward)}元，请核对后再发放`,
      );
      // Marks everything owed to this phone in one request that carries no sum, which is why
      // number and sum are compared first.
      await markAllRewardsPaid(inviterPhone);
    },
    stays: true,
    next: reload,
  });

  // Used in the bar and in the question, so both name the same sum.
  const sum = yuanOf(unpaid?.reward);
  const askToPay = () => {
    // The button only turns grey when nothing is owed and can still be pressed; this line is what
    // stops the press.
    if (!unpaid || !isOwed || !inviter) return;
    const name = first?.inviterAuntName ?? '';
    confirm(
      `确定您已将转介绍奖励共计${sum}元 线下发放给${name}家政员？`,
      '确定',
      () => void payAll(unpaid, inviter),
    );
  };
  return (
    <>
      <PagedRows
        pages={pages}
        onRefresh={reload}
        renderItem={(item) => (
          <AuntInviteCell
            item={item}
            onClick={({ id }) => pageTool.navigate(navigation, 'AuntInviteDetail', { id })}
          />
        )}
      />
      {!isOne && (
        <View style={styles.foot}>
          <Text style={viewStyle.text.hint}>有多位介绍人，输入完整手机号后可发放全部奖励</Text>
        </View>
      )}
      {unpaid && (
        <View style={styles.foot}>
          <View>
            <Text style={viewStyle.text.body}>总待发奖励：</Text>
            <Text style={viewStyle.text.hint}>（{unpaid.count ?? 0}笔）</Text>
          </View>
          <Text style={styles.sum}>{sum}元</Text>
          <Button title="发放全部奖励" style={!isOwed && styles.off} onPress={askToPay} />
        </View>
      )}
    </>
  );
}

const { text, space, height, font, background, bottomSafeHeight } = viewStyle;

/**
 * The sum takes up the free width, which pushes the button to the right end.
 */
const styles = StyleSheet.create({
  field: { flex: 1 },
  cancel: { justifyContent: 'center', height: height.bar, paddingRight: space.edge },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.gap,
    paddingVertical: space.edge,
    paddingHorizontal: space.edge,
    paddingBottom: bottomSafeHeight || space.edge,
    backgroundColor: background.white,
  },
  sum: { ...text.title, flex: 1, color: font.color.red },
  off: { backgroundColor: background.CCCCCC },
});
