import { useEffect, useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { Card } from '../../kit/Card';
import { useLatest } from '../../kit/useLatest';
import { LoadFailed, Waiting } from '../../kit/loading/Loaded';
import { Text } from '../../look/primitives';
import { EntrySheet } from '../../kit/sheets/EntrySheet';
import { viewStyle } from '../../look/viewStyle';
import { useBackKey } from '../../kit/leaving/useBackKey';
import { loadMissing, useLoad } from '../../kit/loading/useLoad';
import { backArrow } from '../../kit/bars/headerOptions';
import { MessageTips } from '../../services/feedback/MessageTips';
import { goBack, type ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { isEmpty } from '../../services/values/checks';
import { useSend } from '../../kit/sending/useSend';
import type { AuntRecord } from '../../shared/worker/records';
import { queryReportGroups, type ReportPerson } from './api';
import { CreditReportItemList } from './CreditReportItemList';
import { PersonLines } from './PersonLines';
import { hasItems, isPaid, type CreditReport } from '../../shared/credit/records';
import { TickLine } from './TickLine';
import { useReportPoll } from './useReportPoll';
import { costText, useReportPurchase } from './useReportPurchase';
import { queryNewestReport } from '../../shared/credit/api';

const isNewer = (report: CreditReport | null | undefined, than: CreditReport | undefined) =>
  isPaid(report) && !!than?.addTime && (report.addTime ?? '') > than.addTime;

/** The newest report on one worker, and the way to a new one. */
export function QueryCredit({ navigation, route }: ScreenProps<'queryCredit'>) {
  const { auntId, callBack, fromSignInCenter, mobile, auntName } = route.params;
  const [person, setPerson] = useState<ReportPerson>({
    mobile,
    cardNo: route.params.cardNo ?? '',
    name: auntName ?? '',
  });
  const { cardNo } = person;

  // Its checks come after the payment.
  const newest = useLoad(queryNewestReport, cardNo && [cardNo]);
  /** The report that was ordered here, once it is paid. */
  const [ordered, setOrdered] = useState<{ cardNo: typeof cardNo; report?: CreditReport }>();
  // It gives way to one that a colleague has ordered since.
  const isOrdered = ordered?.cardNo === cardNo && !isNewer(newest.value, ordered?.report);
  const report = (isOrdered && ordered?.report) || newest.value;
  const { poll, retry, again } = useReportPoll((answer, about) =>
    setOrdered({ cardNo: about, report: answer }),
  );
  const follow = useLatest((code: string) => {
    setOrdered({ cardNo });
    poll(code, cardNo);
  });
  // Paid but not checked yet: the answer to its order was lost, or the user came back meanwhile.
  const running =
    !isOrdered && isPaid(newest.value) && !hasItems(newest.value) && newest.value.code;
  useEffect(() => {
    if (running) follow(running);
  }, [running, follow]);
  const [isOpen, setOpen] = useState(false);
  const [isAdvanced, setAdvanced] = useState(false);

  const purchase = useReportPurchase({
    navigation,
    person,
    newest: newest.value,
    onOrdered: (code) => (code ? follow(code) : newest.load()),
    onPaid(former) {
      setOrdered(undefined);
      pageTool.navigate(navigation, 'queryResult', { cardNo: cardNo ?? '', former });
    },
  });
  const { send: begin } = useSend({
    send: queryReportGroups,
    loading: '加载中',
    stays: true,
    next: () => setOpen(true),
  });

  const leaveByArrow = useLatest(() => {
    callBack?.();
    goBack(navigation);
  });
  useLayoutEffect(() => navigation.setOptions(backArrow(leaveByArrow)), [navigation, leaveByArrow]);
  useBackKey(navigation, () => {
    if (fromSignInCenter) callBack?.();
    goBack(navigation);
  });

  /** The report is about whom the résumé names now. */
  function takeResume(aunt?: AuntRecord) {
    const { identity, phone } = aunt ?? {};
    const number = identity ? (identity.idcard ?? '') : cardNo;
    if (aunt) setPerson({ mobile: phone, cardNo: number, name: identity?.name ?? person.name });
    setOrdered(undefined);
  }
  function edit() {
    setOpen(false);
    pageTool.navigate(navigation, 'AuntEdit', {
      id: auntId,
      type: 'edit',
      goPrePage: true,
      callBack: takeResume,
    });
  }
  function confirm() {
    if (isEmpty(cardNo)) {
      MessageTips.showTips('该家政员缺少身份证号码，请修改后查询');
      return;
    }
    setOpen(false);
    purchase.buy(isAdvanced);
  }

  // The last report does not stand in for one that was bought and could not be read.
  const retryLoad = isOrdered
    ? retry
    : newest.state === 'failed' && !hasItems(report) && (() => loadMissing(newest, purchase.free));
  /** Whether there is a report already is not known yet. */
  const isUnknown =
    !!cardNo && !isOrdered && newest.value === undefined && newest.state === 'loading';
  const action = hasItems(report) ? '重新查询' : '开始查询';
  const facts = (
    <>
      <PersonLines {...person} />
      <Text style={styles.cost}>{costText(purchase.freeReports, '您当前还可以免费查询')}</Text>
    </>
  );
  return (
    <View style={viewStyle.style.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Card>
          {facts}
          <SubmitButton title={action} style={styles.begin} onPress={begin} />
        </Card>
        {retryLoad ? (
          <LoadFailed retry={retryLoad} top={24} />
        ) : isUnknown ? (
          <Waiting />
        ) : (
          <CreditReportItemList
            key={cardNo}
            creditReportData={report}
            needWaitHint={isOrdered}
            again={isOrdered ? again : undefined}
          />
        )}
      </ScrollView>
      <EntrySheet isInScreen visible={isOpen} onClose={() => setOpen(false)}>
        <View style={styles.sheet}>
          {facts}
          <TickLine
            isTicked={isAdvanced}
            text="查询基于裁判文书获取的不良数据,单次查询5元。"
            onPress={() => setAdvanced(!isAdvanced)}
          />
          <View style={styles.buttons}>
            <Button outlined size="foot" title="修改一下" style={styles.button} onPress={edit} />
            <Button size="foot" title={action} style={styles.button} onPress={confirm} />
          </View>
        </View>
      </EntrySheet>
      {purchase.sheets}
    </View>
  );
}

const { text, space, radius, background, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  content: { paddingBottom: space.wide + bottomSafeHeight },
  cost: { ...text.note, marginTop: space.line },
  begin: { marginTop: space.edge },
  sheet: {
    padding: space.edge,
    paddingTop: space.wide,
    paddingBottom: space.edge + bottomSafeHeight,
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    backgroundColor: background.white,
  },
  buttons: { flexDirection: 'row', columnGap: space.edge, marginTop: space.edge },
  button: { flex: 1 },
});
