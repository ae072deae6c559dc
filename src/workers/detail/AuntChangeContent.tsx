import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { Loaded } from '../../kit/Loaded';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/useLoad';
import { useImageViewer } from '../../kit/viewers/useImageViewer';
import { AlertTipsCard } from '../../kit/dialogs/AlertTipsCard';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation';
import { useSend } from '../../kit/useSend';
import { decideOnUpdate, queryUpdate, UpdateDecision, type AuntUpdate } from '../api';
import { ChangedSections } from './ChangedSections';

const TAKE = {
  decision: UpdateDecision.take,
  question: '是否确认同步到当前简历？',
  done: '简历更新成功',
};
const REFUSE = {
  decision: UpdateDecision.refuse,
  question: '是否确认不更新？',
  done: '已拒绝更新简历',
};

const isUnchanged = ({ modifyInfo }: AuntUpdate) => !Object.keys(modifyInfo ?? {}).length;

/** Lets the staff take over or refuse what a worker changed in her own résumé. */
export function AuntChangeContent({ navigation, route }: ScreenProps<'AuntChangeContent'>) {
  const { id, callback } = route.params;
  const update = useLoad(queryUpdate, [id]);
  const [pending, setPending] = useState<typeof TAKE>();
  const { showImages, imageViewer } = useImageViewer();
  const forget = () => setPending(undefined);

  const { send: decide } = useSend(
    ({ decision }: typeof TAKE) => decideOnUpdate(id, decision, update.value?.addTime),
    { done: ({ done }) => done },
    () => leaveWhenShown(navigation),
    () => callback?.(),
  );

  return (
    <View style={viewStyle.style.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Loaded from={update} isEmpty={isUnchanged}>
          {({ modifyInfo }) => (
            <ChangedSections aunt={modifyInfo ?? {}} onShowImages={showImages} />
          )}
        </Loaded>
      </ScrollView>
      <PublicPageBtn
        needWhiteBg
        btnConfig={[
          { text: '不更新', click: () => setPending(REFUSE) },
          { text: '确认更新', click: () => setPending(TAKE) },
        ]}
      />
      <Layer visible={!!pending} onClose={forget} shade={viewStyle.background.black_0_6}>
        <AlertTipsCard
          close={forget}
          config={{
            desc: pending?.question,
            buttons: [
              { text: '取消' },
              { text: '确定', clickCallback: () => pending && decide(pending) },
            ],
          }}
        />
      </Layer>
      {imageViewer}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
});
