import { ScrollView, StyleSheet, View } from 'react-native';
import { Loaded } from '../../../kit/Loaded';
import { Text } from '../../../kit/primitives';
import { bottomSafeHeight } from '../../../kit/theme/device';
import { viewStyle } from '../../../kit/theme/viewStyle';
import { useLoad } from '../../../kit/useLoad';
import { timeTool } from '../../../services/publicTool/timeTool';
import { queryReview } from '../api';
import { RegisterProgressLine } from './RegisterProgressLine';
import { readRegisterId, type ReviewStep } from './registration';

const IN_REVIEW = { auditState: 0, auditStateComment: '审核中' };

async function queryLog() {
  const id = await readRegisterId();
  return id ? queryReview(id) : null;
}

/** The review of the company that signed up on this phone. */
export function RegisterResult() {
  const log = useLoad(queryLog, { failed: '' });

  return (
    <ScrollView style={viewStyle.style.page} contentContainerStyle={styles.content}>
      <RegisterProgressLine record={IN_REVIEW} />
      {log.value !== null && (
        <Loaded from={log}>
          {(steps) =>
            steps.length > 0 && (
              <View style={styles.steps}>
                {steps.map((step, index) => (
                  <Step key={index} step={step} isLast={index === steps.length - 1} />
                ))}
              </View>
            )
          }
        </Loaded>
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
