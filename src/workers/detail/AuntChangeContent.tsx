import { ScrollView, StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { Loaded } from '../../kit/loading/Loaded';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { useImageViewer } from '../../kit/viewers/useImageViewer';
import { confirm } from '../../services/feedback/confirm';
import { MessageTips } from '../../services/feedback/MessageTips';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation/navigation';
import { useSend } from '../../kit/sending/useSend';
import { decideOnUpdate, queryUpdate, UpdateDecision, type AuntUpdate } from '../api';
import { ChangedSections } from './ChangedSections';

const { take, refuse } = UpdateDecision;

const NOTHING = '暂无待确认的更新';

const isUnchanged = ({ modifyInfo }: AuntUpdate) => !Object.keys(modifyInfo ?? {}).length;

/** Lets the staff take over or refuse what a worker changed in her own résumé. */
export function AuntChangeContent({ navigation, route }: ScreenProps<'AuntChangeContent'>) {
  const { id, callback } = route.params;
  const update = useLoad(queryUpdate, [id]);
  const { showImages, imageViewer } = useImageViewer();

  const { send: decide } = useSend({
    send: (decision: UpdateDecision) => decideOnUpdate(id, decision, update.value?.addTime),
    done: (decision) => (decision === take ? '简历更新成功' : '已拒绝更新简历'),
    next: () => leaveWhenShown(navigation),
    tell: () => callback?.(),
  });

  /** Nobody decides about an update before he has seen it, unless it can't be read. */
  function refusal(): string | undefined {
    const { value, state } = update;
    if (value === undefined)
      return state === 'loading' ? '更新内容还在加载，请稍后再试' : undefined;
    // An update has a time, even if all in it is as before.
    return value?.addTime || !isUnchanged(value ?? {}) ? undefined : NOTHING;
  }
  function ask(question: string, decision: UpdateDecision) {
    const refused = refusal();
    if (refused) MessageTips.showTips(refused);
    else confirm(question, '确定', () => void decide(decision));
  }

  return (
    <View style={viewStyle.style.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Loaded from={update} isEmpty={isUnchanged} emptyText={NOTHING}>
          {({ modifyInfo }) => (
            <ChangedSections aunt={modifyInfo ?? {}} onShowImages={showImages} />
          )}
        </Loaded>
      </ScrollView>
      <PublicPageBtn
        needWhiteBg
        btnConfig={[
          { text: '不更新', click: () => ask('是否确认不更新？', refuse) },
          { text: '确认更新', click: () => ask('是否确认同步到当前简历？', take) },
        ]}
      />
      {imageViewer}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
});
