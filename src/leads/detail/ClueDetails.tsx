/*
 * Loads one lead with its follow-ups, interviews, shares and contracts through useClue and lays
 * them out as a header above three tabs, with a footer that depends on the tab. What useClue
 * returns goes to useClueActions, whose actions then feed the share hook, the header, the footer
 * and the modals. A choice in the footer's panel comes back as a MoreAction and is looked up in
 * one table, which runs an action or opens a modal. The hooks stand before the early return for a
 * failed load, because React needs them called in the same order on each render.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ReceiptAddOperation } from '../../shared/books/receiptOperations';
import { ReceiptAddModal } from '../../shared/books/ReceiptAddModal';
import { AddRemindModal } from '../../shared/reminders/AddRemindModal';
import { WhiteTabBar } from '../../kit/bars/WhiteTabBar';
import { TabView } from '../../kit/bars/TabView';
import { Button } from '../../kit/buttons/Button';
import { WhyEmpty } from '../../kit/loading/Loaded';
import { viewStyle } from '../../look/viewStyle';
import { useAskToLeave } from '../../kit/leaving/useAskToLeave';
import { useBackKey } from '../../kit/leaving/useBackKey';
import { useTimeOnScreen } from '../../kit/time/useTimeOnScreen';
import { getAuntCallName } from '../../services/login/auntCallName';
import type { ScreenProps } from '../../services/navigation/navigation';
import { A_LEAD } from '../../shared/books/books';
import { ClueDetailHeader } from './ClueDetailHeader';
import { ClueContractRecordList } from './ClueContractRecordList';
import { FollowFooter } from './FollowFooter';
import { ClueFollowRecordList } from './ClueFollowRecordList';
import type { MoreAction } from './MorePanel';
import { useClue } from './useClue';
import { useClueActions } from './useClueActions';
import { useClueHeader } from './useClueHeader';
import { ClueInterviewTab } from '../interviews/ClueInterviewTab';
import { useClueShare } from '../share/useClueShare';

/**
 * A count of 0, null or undefined leaves the bare title, so a tab shows no "(0)" while its list is
 * empty or still loading; 3 gives "面试(3)".
 */
const counted = (title: string, count?: number | null) => (count ? `${title}(${count})` : title);

/** The screen on which the staff work one lead. */
export function ClueDetails({ navigation, route }: ScreenProps<'ClueDetails'>) {
  const { clueId, callBack } = route.params;
  const held = useClue(clueId);
  const { lead, follows, interviews, shares, contracts, reloadAll } = held;
  const actions = useClueActions(navigation, route.params, held);
  // Index into the pages given to TabView. The footer compares it with 0 and the contract button
  // with 2, so reordering the pages means changing those numbers too.
  const [tab, setTab] = useState(0);
  const [isMoreOpen, setMoreOpen] = useState(false);
  // Reported by FollowFooter through onBegun, and read by both the question on leaving and the
  // header.
  const [isFollowBegun, setFollowBegun] = useState(false);
  const [isReminding, setReminding] = useState(false);
  // One value both picks the kind of booking and, as none, stands for no booking under way; OK and
  // cancel both put none back.
  const [receipt, setReceipt] = useState(ReceiptAddOperation.none);
  const closeReceipt = () => setReceipt(ReceiptAddOperation.none);

  // Has to follow useClueActions, since it borrows note and showState from it. The returned
  // shareSheet is an element that must stay in the tree below for openShare to have something to
  // show.
  const { shop, openShare, shareSheet } = useClueShare(navigation, {
    clueId,
    clue: lead.value,
    note: actions.note,
    showState: actions.showState,
  });

  // A failed reload while an earlier lead is still held does not count: the page stays up with the
  // old value. Only a failure with nothing to show replaces it.
  const hasFailed = !lead.value && lead.state === 'failed';
  const leave = useAskToLeave(navigation, { isFollowBegun });
  useClueHeader(navigation, {
    isBegun: isFollowBegun,
    // callBack gets its false before leave() is called, so it runs whatever leave() then does.
    onBack() {
      callBack?.(false);
      leave();
    },
    onShare: hasFailed ? reloadAll : openShare,
    // The panel is closed first so that it does not stay open behind the menu.
    onMenu() {
      setMoreOpen(false);
      actions.openMenu();
    },
  });
  useBackKey(navigation, () => setMoreOpen(false), isMoreOpen);
  useTimeOnScreen('clueViewTime');

  // The Record type demands a handler for each MoreAction, so an action added to the panel does
  // not compile until it is handled here.
  const add: Record<MoreAction, () => void> = {
    contract: actions.addContract,
    photos: () => void actions.addPhotos(),
    receive: () => setReceipt(ReceiptAddOperation.in_clue),
    pay: () => setReceipt(ReceiptAddOperation.out_clue),
    remind: () => setReminding(true),
  };

  // load stands after the spread and so wins over a load held by lead itself: trying again fetches
  // everything on the page and not the lead alone.
  if (hasFailed) return <WhyEmpty from={{ ...lead, load: reloadAll }} />;
  return (
    <View style={viewStyle.style.page}>
      {/* A long remark or many labels leave room for the lists. */}
      <ScrollView
        keyboardShouldPersistTaps="handled"
        bounces={false}
        scrollsToTop={false}
        style={styles.head}
      >
        <ClueDetailHeader
          clueDetail={lead.value}
          handleContractAdd={actions.addContract}
          clueEdit={actions.edit}
          labelAdd={actions.openLabels}
          callPhone={actions.noteCall}
        />
      </ScrollView>
      <TabView
        pages={[
          { title: '跟进记录', view: <ClueFollowRecordList pages={follows} /> },
          {
            title: [
              counted(`找${getAuntCallName()}`, shares.value?.totalCount),
              counted('面试', interviews.value?.totalCount),
            ].join('/'),
            view: (
              <ClueInterviewTab
                {...{ clueId, navigation, interviews, shares }}
                clueDetail={lead.value}
                shopDetail={shop}
                showShare={openShare}
              />
            ),
          },
          {
            title: counted('合同记录', contracts.totalCount),
            view: <ClueContractRecordList pages={contracts} navigation={navigation} />,
          },
        ]}
        onChangeTab={(next) => {
          // FollowFooter stays mounted on the other tabs, so a panel left open would be there
          // again on coming back to the first one.
          setTab(next);
          setMoreOpen(false);
        }}
        renderTabBar={(bar) => <WhiteTabBar {...bar} tabNormalTextSize={16} />}
      />
      <FollowFooter
        isShown={tab === 0}
        state={lead.value?.state}
        addFollow={actions.addFollow}
        onBegun={setFollowBegun}
        changeState={actions.changeState}
        isMoreOpen={isMoreOpen}
        onMore={setMoreOpen}
        onAction={(action) => {
          setMoreOpen(false);
          add[action]();
        }}
      />
      {tab === 2 && (
        <View style={styles.foot}>
          <Button size="form" title="添加合同" onPress={actions.addContract} />
        </View>
      )}
      {shareSheet}
      <ReceiptAddModal
        operationType={receipt}
        bizType={A_LEAD}
        bizNo={clueId}
        userId={lead.value?.customerId}
        onOk={closeReceipt}
        onCancel={closeReceipt}
      />
      <AddRemindModal
        clueDetail={{ id: clueId, customerName: lead.value?.customerName }}
        visible={isReminding}
        close={() => setReminding(false)}
        callback={(_ok, { name, alertTime, remark }) => {
          setReminding(false);
          actions.note(`添加了一条${name}的定时提醒（${alertTime}）， 备注：${remark}`);
        }}
      />
    </View>
  );
}

const { space, background } = viewStyle;

/**
 * A ScrollView grows by default; flexGrow 0 keeps a short header at its own height, and maxHeight
 * stops a long one at 55%, which is 385 on a page 700 high.
 */
const styles = StyleSheet.create({
  head: { flexGrow: 0, flexShrink: 1, maxHeight: '55%' },
  foot: {
    padding: space.edge,
    paddingBottom: space.edge + viewStyle.bottomSafeHeight,
    backgroundColor: background.white,
  },
});
