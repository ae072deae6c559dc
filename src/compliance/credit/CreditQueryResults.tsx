import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Card } from '../../kit/Card';
import { LoadFailed } from '../../kit/loading/Loaded';
import { viewStyle } from '../../look/viewStyle';
import { useWayBack } from '../../kit/leaving/useWayBack';
import { goBack, type ScreenProps } from '../../services/navigation/navigation';
import { CreditReportItemList } from './CreditReportItemList';
import { PersonLines } from './PersonLines';
import { hasItems, type CreditReport } from '../../shared/credit/records';
import { useReportPoll } from './useReportPoll';

/** One report by its code. It fills while the checks are run. */
export function CreditQueryResults({ navigation, route }: ScreenProps<'creditQueryResults'>) {
  const { code, auntName, cardNo, callBack } = route.params;
  const [report, setReport] = useState<CreditReport>();
  const { poll, retry, again } = useReportPoll(setReport);
  useEffect(() => {
    if (code) poll(code);
  }, [code, poll]);

  const leave = () => {
    callBack?.();
    goBack(navigation);
  };
  useWayBack(navigation, leave, { gestureEnabled: true });

  return (
    <ScrollView style={viewStyle.style.page} contentContainerStyle={styles.content}>
      <Card>
        <PersonLines name={auntName} cardNo={cardNo} />
      </Card>
      {retry && !hasItems(report) ? (
        <LoadFailed retry={retry} top={24} />
      ) : (
        <CreditReportItemList creditReportData={report} again={again} />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: viewStyle.space.wide + viewStyle.bottomSafeHeight },
});
