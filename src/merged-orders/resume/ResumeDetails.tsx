import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { PreveiwControlContext } from '../../kit/form/PreveiwControlContext';
import { ValueRow } from '../../kit/ValueRow';
import { Loaded } from '../../kit/loading/Loaded';
import { Text } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useLeaveIf } from '../../kit/leaving/useLeaveIf';
import { useLoad } from '../../kit/loading/useLoad';
import { useWayBack } from '../../kit/leaving/useWayBack';
import { useImageViewer } from '../../kit/viewers/useImageViewer';
import { confirm } from '../../services/feedback/confirm';
import { MessageTips } from '../../services/feedback/MessageTips';
import { goBack, type ScreenProps } from '../../services/navigation/navigation';
import { telTool } from '../../services/publicTool/telTool';
import { useSend } from '../../kit/sending/useSend';
import { MediaSection } from '../../shared/worker/MediaSection';
import { ResumeSection } from '../../shared/worker/ResumeSection';
import { Experiences } from './Experiences';
import { FeedbackDialog } from './FeedbackDialog';
import { RecommendedHead } from './RecommendedHead';
import { basicRows, jobRows, otherRows, summaryLine, type ResumeRow } from './resumeRows';
import {
  type OrderDictEntry,
  queryDictionary,
  sendFeedback,
  queryRecommendedAunt,
  type RecommendedAunt,
} from '../../shared/merged-order/api';
import { given } from '../../services/request/envelope';
import { CertificationSection } from '../../shared/worker/CertificationSection';

/** Another company's worker, recommended for one of the user's orders. She is to be answered for. */
export function ResumeDetails({ navigation, route }: ScreenProps<'ResumeDetails'>) {
  const { id, orderId } = route.params;
  const aunt = useLoad(async () => given(await queryRecommendedAunt(id)), [id]);
  const choices = useLoad(queryDictionary, ['RESUME_FEEDBACK']);
  const [isAsking, setAsking] = useState(false);
  const { showImages, imageViewer } = useImageViewer();
  /** Nobody is held back who has answered, or cannot. */
  const mayLeave = useRef(false);
  useLeaveIf(navigation, aunt.state === 'failed' && !aunt.value);

  const { send } = useSend({
    send: async ({ key }: OrderDictEntry) => {
      // One that fails may never get through.
      mayLeave.current = true;
      await sendFeedback({ feedback: key, orderId, resumeUserId: id });
    },
    done: '操作成功～',
    stays: true,
    next: () => setAsking(false),
  });
  useWayBack(navigation, () => {
    const hasChoices = choices.state === 'loading' || !!choices.value?.length;
    if (mayLeave.current || !aunt.value || !hasChoices) goBack(navigation);
    else setAsking(true);
  });

  const dial = () => void telTool.call(aunt.value?.recommendUserPhone);
  const call = () => {
    if (!aunt.value?.recommendUserPhone) {
      MessageTips.showTips('该家政员未填写手机号!');
      return;
    }
    confirm(
      '联系对方时，请说你是在[Torvin合单]APP看到他的合单信息，这样更容易沟通哦。',
      '确定',
      dial,
    );
  };

  return (
    <View style={viewStyle.style.page}>
      <Loaded from={aunt}>
        {(record) => (
          <>
            <ScrollView contentContainerStyle={styles.content}>
              <RecommendedHead
                aunt={record}
                onPhoto={(url) => showImages([url], 0)}
                onCall={call}
              />
              <Sections aunt={record} onShowImages={showImages} />
            </ScrollView>
            <View style={styles.foot}>
              <Button
                outlined
                size="foot"
                title="反馈结果"
                glyph={glyphs.unfold}
                style={styles.button}
                onPress={() => {
                  if (choices.state === 'failed') choices.load();
                  setAsking(true);
                }}
              />
              <Button size="foot" title="联系老师" style={styles.button} onPress={dial} />
            </View>
          </>
        )}
      </Loaded>
      <FeedbackDialog
        visible={isAsking}
        choices={choices.value ?? []}
        onCancel={() => setAsking(false)}
        onSubmit={(choice) => void send(choice)}
      />
      {imageViewer}
    </View>
  );
}

interface SectionsProps {
  aunt: RecommendedAunt;
  onShowImages: (urls: string[], index: number) => void;
}

function Sections({ aunt, onShowImages }: SectionsProps) {
  const { photoVideo, skills, workTime, jobIntensionsList, description, workingExperiencesList } =
    aunt;
  const hasJobs =
    !!workTime ||
    !!jobIntensionsList?.length ||
    !!description?.recommendReason ||
    !!skills?.minExpectSalary ||
    !!skills?.workingLife;
  const others = otherRows(aunt);
  return (
    <>
      <PreveiwControlContext value={false}>
        <CertificationSection certificates={skills?.auntCert} isIdentityChecked />
      </PreveiwControlContext>
      <MediaSection
        title="工作照片"
        photos={photoVideo?.photos}
        videos={photoVideo?.videos}
        onShowImages={onShowImages}
      />
      <MediaSection
        title="资格证照片"
        photos={photoVideo?.certPhotos}
        fits
        onShowImages={onShowImages}
      />
      <ResumeSection title="基本信息">
        <Text style={text.body}>{summaryLine(aunt)}</Text>
        <Rows rows={basicRows(aunt)} isShort />
      </ResumeSection>
      {hasJobs && (
        <ResumeSection title="求职信息">
          <Rows rows={jobRows(aunt)} />
        </ResumeSection>
      )}
      {!!skills?.composite?.length && (
        <ResumeSection title="技能信息">
          <Rows rows={[{ label: '个人技能', value: skills.composite.join(',') }]} />
        </ResumeSection>
      )}
      {!!workingExperiencesList?.length && (
        <ResumeSection title="从业信息">
          <Experiences entries={workingExperiencesList} />
        </ResumeSection>
      )}
      {others.length > 0 && (
        <ResumeSection title="其他信息">
          <Rows rows={others} />
        </ResumeSection>
      )}
    </>
  );
}

const Rows = ({ rows, isShort }: { rows: ResumeRow[]; isShort?: boolean }) =>
  rows.map((row) => (
    <ValueRow key={row.label} {...row} labelWidth={90} numberOfLines={isShort ? 1 : undefined} />
  ));

const { text, space, background, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  content: { paddingBottom: space.edge },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    height: 68 + bottomSafeHeight,
    paddingHorizontal: space.edge,
    paddingBottom: bottomSafeHeight,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: viewStyle.grey.line,
    backgroundColor: background.white,
  },
  button: { flex: 1 },
});
