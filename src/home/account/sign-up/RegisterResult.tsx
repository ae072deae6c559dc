import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ListEmptyView } from '../../../kit/list/ListEmptyView';
import { Text } from '../../../kit/primitives';
import { bottomSafeHeight } from '../../../kit/theme/device';
import { viewStyle } from '../../../kit/theme/viewStyle';
import { useNewest } from '../../../kit/useNewest';
import { timeTool } from '../../../services/publicTool/timeTool';
import { RegisterProgressLine } from './RegisterProgressLine';
import { readRegisterId, registrationApi, type ReviewStep } from './registration';

const IN_REVIEW = { auditState: 0, auditStateComment: '审核中' };

async function queryLog() {
  const id = await readRegisterId();
  return id ? registrationApi.queryLog(id) : null;
}

/** The review of the company that signed up on this phone. */
export function RegisterResult() {
  /** "failed" when the log could not be loaded. */
  const [steps, setSteps] = useState<ReviewStep[] | 'failed'>([]);
  const newest = useNewest();
  const load = useCallback(
    () =>
      newest(queryLog()).then(
        (log) => setSteps(log ?? []),
        () => setSteps('failed'),
      ),
    [newest],
  );
  useEffect(() => {
    load();
  }, [load]);

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <RegisterProgressLine record={IN_REVIEW} />
      {steps === 'failed' ? (
        <ListEmptyView
          emptyType="errorData"
          errDataButtons={[{ title: '刷新', action: load, bgColor: viewStyle.background.main }]}
        />
      ) : (
        steps.length > 0 && (
          <View style={styles.steps}>
            {steps.map((step, index) => (
              <Step key={index} step={step} isLast={index === steps.length - 1} />
            ))}
          </View>
        )
      )}
    </ScrollView>
  );
}

function Step({ step, isLast }: { step: ReviewStep; isLast: boolean }) {
  return (
    <View>
      <View style={styles.head}>
        <View style={styles.dot} />
        <Text style={styles.name}>{step.logNodeComment}</Text>
        <Text style={styles.time}>{timeTool.YYYY_MM_DD_HH_mm_ss(step.logTime)}</Text>
      </View>
      {(!isLast || !!step.auditRefuseReason) && (
        <View style={styles.below}>
          {!!step.auditRefuseReason && <Text style={styles.reason}>{step.auditRefuseReason}</Text>}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.default },
  content: { paddingBottom: 24 + bottomSafeHeight },
  steps: { marginTop: 12, paddingHorizontal: 16, paddingVertical: 20, backgroundColor: '#FFFFFF' },
  head: { flexDirection: 'row', alignItems: 'center' },
  dot: { width: 9, height: 9, borderRadius: 5, backgroundColor: viewStyle.background.main },
  name: { flex: 1, marginLeft: 12, fontSize: 15, lineHeight: 22, color: '#333333' },
  time: { marginLeft: 8, fontSize: 12, color: '#999999' },
  below: {
    minHeight: 28,
    marginLeft: 4,
    paddingLeft: 16,
    paddingTop: 4,
    paddingBottom: 16,
    borderLeftWidth: 1,
    borderLeftColor: '#E0E0E0',
  },
  reason: { fontSize: 13, lineHeight: 20, color: '#E80D0D' },
});
