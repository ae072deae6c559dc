import { ScrollView, StyleSheet, View } from 'react-native';
import { Loaded } from '../../../kit/loading/Loaded';
import { Text } from '../../../look/primitives';
import { bottomSafeHeight } from '../../../look/device';
import { viewStyle } from '../../../look/viewStyle';
import { loadMissing, useLoad } from '../../../kit/loading/useLoad';
import { timeTool } from '../../../services/publicTool/timeTool';
import { queryRegistration, queryReview } from '../api';
import { RegisterProgressLine } from './RegisterProgressLine';
import { readRegisterId, type ReviewStep } from './registration';

const IN_REVIEW = { auditState: 0, auditStateComment: '审核中' };

/** Asks about the registration of this phone, if there is one. */
const ofOwn = async <Answer,>(ask: (id: string) => Promise<Answer>) => {
  const id = await readRegisterId();
  return id ? ask(id) : null;
};

/** The review of the company that signed up on this phone. */
export function RegisterResult() {
  const log = useLoad(() => ofOwn(queryReview), [], { loading: '' });
  const registration = useLoad(() => ofOwn(queryRegistration), [], { quiet: true });
  const state = registration.value?.auditInfo ?? (registration.state === 'ready' && IN_REVIEW);

  return (
    <ScrollView style={viewStyle.style.page} contentContainerStyle={styles.content}>
      <RegisterProgressLine record={state || null} />
      {log.value !== null && (
        <Loaded from={{ ...log, load: () => loadMissing(log, registration) }}>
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
        <Text style={text.hint}>{timeTool.YYYY_MM_DD_HH_mm_ss(step.logTime)}</Text>
      </View>
      {(!isLast || !!step.auditRefuseReason) && (
        <View style={styles.below}>
          {!!step.auditRefuseReason && <Text style={styles.reason}>{step.auditRefuseReason}</Text>}
        </View>
      )}
    </View>
  );
}

const { text, space, grey, background, font } = viewStyle;
const DOT = 9;

const styles = StyleSheet.create({
  content: { paddingBottom: space.wide + bottomSafeHeight },
  steps: {
    marginTop: space.block,
    paddingHorizontal: space.edge,
    paddingVertical: 16,
    backgroundColor: background.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: font.color.main },
  name: { ...text.row, flex: 1 },
  below: {
    minHeight: 28,
    marginLeft: Math.floor(DOT / 2),
    paddingLeft: DOT / 2 + space.gap,
    paddingBottom: 16,
    borderLeftWidth: 1,
    borderLeftColor: grey.line,
  },
  reason: { ...text.body, color: viewStyle.colours.alarm },
});
