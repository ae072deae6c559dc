import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { Icon } from '../../kit/Icon';
import { DefaultListView } from '../../kit/list/DefaultListView';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { useImageViewer } from '../../kit/viewers/useImageViewer';
import { getAuntCallName } from '../../services/auntCallName';
import type { ScreenProps } from '../../services/navigation';
import { appTool } from '../../services/publicTool/appTool';
import { pageTool } from '../../services/publicTool/pageTool';
import { timeTool } from '../../services/publicTool/timeTool';
import type { SharedWarning } from '../api';
import type { AuntComment } from '../records';
import { InviteEvaluateShareModal } from '../share/InviteEvaluateShareModal';
import { AuntEvaluateItem } from './AuntEvaluateItem';
import { handleDetailClick } from './handleDetailClick';
import { inviteCustomer } from './inviteCustomer';
import { useEvaluations } from './useEvaluations';

/** Everything said about one worker. Another worker starts the screen anew. */
export const AuntEvaluateList = (props: ScreenProps<'AuntEvaluateList'>) => (
  <Evaluations key={props.route.params.auntId} {...props} />
);

function Evaluations({ navigation, route }: ScreenProps<'AuntEvaluateList'>) {
  const { auntId, name, ...aunt } = route.params;
  const { warnings, notes, customers, turnDisplay, remove, reload } = useEvaluations(auntId);
  const [isInviting, setInviting] = useState(false);
  const { showImages, imageViewer } = useImageViewer();
  // Opened by the host, the parameters carry the route itself as the name.
  const workerName = name === 'AuntEvaluateList' ? undefined : name;

  useEffect(() => {
    appTool.getAuntCallName().catch(() => {});
  }, []);

  const actionsOf = (comment: AuntComment) => ({
    type: 'evaluateList' as const,
    item: comment,
    onMore: () => handleDetailClick(comment, navigation),
    onDisplay: () => turnDisplay(comment),
    onDelete: () => remove(comment),
    onShowImage: showImages,
  });

  return (
    <View style={styles.page}>
      <DefaultListView
        pages={customers}
        extraData={notes.value}
        showItemSeparator={false}
        keyExtractor={({ id }) => String(id)}
        listHeaderComponent={() => (
          <>
            {warnings && <Warnings warnings={warnings} />}
            <View style={styles.card}>
              <Text style={styles.title}>老师备注</Text>
              {notes.value?.map((note) => (
                <View key={note.id} style={styles.note}>
                  <AuntEvaluateItem {...actionsOf(note)} isMoreOne={false} />
                </View>
              ))}
              {notes.value?.length === 0 && <Text style={styles.hint}>{notesHint()}</Text>}
              {!notes.value && notes.state === 'failed' && <Retry onPress={notes.load} />}
            </View>
            <View style={[styles.card, styles.cardTop]}>
              <Text style={styles.title}>客户评价</Text>
            </View>
          </>
        )}
        listEmptyComponent={(emptyType) => (
          <View style={[styles.card, styles.cardBottom]}>
            {emptyType === 'noData' ? (
              <Text style={styles.hint}>还没有评价，快去邀请客户评价吧</Text>
            ) : (
              <Retry onPress={() => customers.refresh()} />
            )}
          </View>
        )}
        renderItem={(comment) => (
          <View style={styles.customer}>
            <AuntEvaluateItem {...actionsOf(comment)} />
          </View>
        )}
      />
      <PublicPageBtn
        needWhiteBg
        btnConfig={[
          {
            text: '添加老师备注',
            click: () =>
              pageTool.navigate(navigation, 'AuntEvaluate', { auntId, callBack: reload }),
          },
          { text: '邀请客户评价', click: () => setInviting(true) },
        ]}
      />
      <InviteEvaluateShareModal
        visible={isInviting}
        onCancel={() => setInviting(false)}
        onShare={(target, templateId) => {
          setInviting(false);
          void inviteCustomer(target, templateId, { auntId, name: workerName, ...aunt });
        }}
      />
      {imageViewer}
    </View>
  );
}

function notesHint() {
  const callName = getAuntCallName();
  return `可添加老师评价、${callName}跟进记录，${callName}情况描述等备注信息`;
}

const Retry = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress}>
    <Text style={styles.hint}>加载失败，点击重试</Text>
  </TouchableOpacity>
);

const Warnings = ({ warnings }: { warnings: SharedWarning[] }) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <Icon iconCode={glyphs.alarm} style={styles.alarm} />
      <Text style={[styles.title, styles.headTitle]}>黑名单共享计划</Text>
      <Text style={styles.small}>网友共享,仅供参考</Text>
    </View>
    {warnings.map(({ warning, addTime }, index) => (
      <View key={index} style={styles.warning}>
        <Text style={styles.warningText}>{warning}</Text>
        <Text style={styles.small}>{timeTool.YYYY_MM_DD_HH_mm_ss(addTime)}分享</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: viewStyle.background.default },
  card: {
    marginTop: 12,
    marginHorizontal: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: '#FFFFFF',
  },
  cardTop: { paddingBottom: 4, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  cardBottom: { marginTop: 0, paddingTop: 0, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  title: { fontSize: 16, fontWeight: 'bold', color: '#333333' },
  head: { flexDirection: 'row', alignItems: 'center' },
  headTitle: { flex: 1 },
  alarm: { marginRight: 6, fontSize: 18, color: '#E80D0D' },
  small: { fontSize: 12, color: '#999999' },
  warning: { marginTop: 10, flexDirection: 'row', alignItems: 'center' },
  warningText: { flex: 1, marginRight: 12, fontSize: 14, color: '#E80D0D' },
  note: { marginTop: 14 },
  hint: { marginTop: 10, fontSize: 14, lineHeight: 20, color: '#999999' },
  customer: { marginHorizontal: 12, padding: 16, backgroundColor: '#FFFFFF' },
});
