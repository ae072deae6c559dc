import { useCallback, useEffect, useState } from 'react';
import { ActivityIndicator, Modal, ScrollView, StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { ListEmptyView } from '../../kit/list/ListEmptyView';
import { TouchableOpacity } from '../../kit/primitives';
import { viewStyle } from '../../kit/theme/viewStyle';
import { useNewest } from '../../kit/useNewest';
import { ImageViewerModal } from '../../kit/viewers/ImageViewerModal';
import { AlertTipsCard } from '../../services/dialogs/AlertTipsCard';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import { leaveWhenShown, type Navigation } from '../../services/navigation';
import { useOnce } from '../../services/once';
import { request } from '../../services/request/request';
import type { ParamsOf } from '../../services/routeGroup';
import type { AuntRecord } from '../records';
import { ChangedSections } from './ChangedSections';

interface AuntChangeContentProps {
  navigation: Navigation;
  route: { params: ParamsOf<'AuntChangeContent'> };
}

interface Comparison {
  /** Only the fields that the worker changed. */
  modifyInfo?: AuntRecord;
  /** When she changed them: sent back with the decision. */
  addTime?: number | '';
}

const TAKE = { state: 1, question: '是否确认同步到当前简历？', done: '简历更新成功' };
const REFUSE = { state: 2, question: '是否确认不更新？', done: '已拒绝更新简历' };

/** Lets the staff take over or refuse what a worker changed in her own résumé. */
export function AuntChangeContent({ navigation, route }: AuntChangeContentProps) {
  const { id, callback } = route.params;
  const [comparison, setComparison] = useState<Comparison | 'failed'>();
  const [pending, setPending] = useState<typeof TAKE>();
  const [viewed, setViewed] = useState<{ urls: string[]; index: number }>();
  const newest = useNewest();
  const once = useOnce();
  const forget = () => setPending(undefined);
  const changed = comparison && comparison !== 'failed' ? (comparison.modifyInfo ?? {}) : undefined;

  const load = useCallback(() => {
    newest(request.post<Comparison | null>('/b/aunt/compareLqResumeSyncInfo', { id })).then(
      (answer) => setComparison(answer ?? {}),
      (failure) => {
        setComparison('failed');
        MessageTips.showTips(failureText(failure));
      },
    );
  }, [id, newest]);
  useEffect(load, [load]);

  async function decide({ state, done }: typeof TAKE) {
    const seeTime = (comparison !== 'failed' && comparison?.addTime) || '';
    try {
      await once(async () => {
        MessageTips.showLoading();
        await request.post('/b/aunt/dealLqResumeSync', { id, seeTime, lqResumeSyncState: state });
      });
      MessageTips.hideLoading();
      MessageTips.showTips(done);
      callback?.();
      leaveWhenShown(navigation);
    } catch (failure) {
      MessageTips.hideLoading();
      MessageTips.showTips(failureText(failure));
    }
  }

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        {!comparison && <ActivityIndicator color={viewStyle.font.color.main} style={styles.wait} />}
        {comparison === 'failed' && (
          <ListEmptyView
            emptyType="errorData"
            errDataButtons={[{ title: '刷新', action: load, bgColor: viewStyle.background.main }]}
          />
        )}
        {changed && Object.keys(changed).length === 0 && <ListEmptyView />}
        {changed && (
          <ChangedSections
            aunt={changed}
            onShowImages={(urls, index) => setViewed({ urls, index })}
          />
        )}
      </ScrollView>
      <PublicPageBtn
        needWhiteBg
        btnConfig={[
          { text: '不更新', click: () => setPending(REFUSE) },
          { text: '确认更新', click: () => setPending(TAKE) },
        ]}
      />
      <Modal transparent visible={!!pending} animationType="fade" onRequestClose={forget}>
        <View style={styles.dialog}>
          <TouchableOpacity
            accessibilityLabel="关闭"
            activeOpacity={1}
            style={styles.shade}
            onPress={forget}
          />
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
        </View>
      </Modal>
      <ImageViewerModal
        visible={!!viewed}
        imageUrls={(viewed?.urls ?? []).map((url) => ({ url }))}
        imageIndex={viewed?.index}
        onDismiss={() => setViewed(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.default },
  content: { paddingBottom: 24 },
  wait: { marginTop: 100 },
  dialog: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: viewStyle.background.black_0_6 },
});
