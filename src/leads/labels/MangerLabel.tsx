import { ScrollView, StyleSheet } from 'react-native';
import { addLabel, deleteLabel, queryLabels } from '../../shared/labels/api';
import { WhyEmpty } from '../../kit/loading/Loaded';
import { Moving } from '../../look/Moving';
import { viewStyle } from '../../look/viewStyle';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { useLatest } from '../../kit/useLatest';
import { useLoad } from '../../kit/loading/useLoad';
import { myShop } from '../../services/login/session';
import { isSame } from '../../services/values/isSame';
import { MessageTips } from '../../services/feedback/MessageTips';
import { leaveWith, whenShown, type ScreenProps } from '../../services/navigation/navigation';
import { useSend } from '../../kit/sending/useSend';
import { AddLabelChip, LabelChip } from '../../shared/labels/LabelChip';
import {
  askForLabel,
  fieldsFor,
  LabelOperationType,
  refusalOf,
} from '../../shared/labels/typedLabel';

const { colours, font } = viewStyle;
/** Two labels of each colour; the last one goes on. */
const colors = [colours.alarm, font.color.orange, font.color.yellow1, font.color.main];

/** The shop's library of labels of one type. */
export function MangerLabel({ navigation, route }: ScreenProps<'MangerLabel'>) {
  const { labelType, clueLabelAddCallBack } = route.params;
  const { operationType = LabelOperationType.clueManager } = route.params;
  const library = useLoad(queryLabels, [labelType, { pageSize: 500 }], { quiet: true });
  const labels = library.value ?? [];

  useHeaderButton(navigation, '完成', font.color.c333, () =>
    leaveWith(navigation, () => clueLabelAddCallBack?.()),
  );
  const { send: remove } = useSend({
    send: (id: (typeof labels)[0]['id']) => deleteLabel(labelType, id),
    loading: '删除中...',
    failed: '删除失败,请稍后重试',
    stays: true,
    tell: (_, gone) => library.setValue(labels.filter(({ id }) => id !== gone)),
  });
  const { send: add } = useSend({
    send: (text: string) => addLabel(labelType, text, fieldsFor(operationType)),
    found: async (text) =>
      (await queryLabels(labelType, { pageSize: 500 })).find(({ content }) => content === text),
    loading: '保存中...',
    failed: '保存失败,请稍后重试',
    stays: true,
    next: library.load,
  });
  /** A dialog that comes again after a lost answer meets the labels as they are by then. */
  const refuse = useLatest((text: string) =>
    refusalOf(
      text,
      labels.map(({ content }) => content),
      labels.length,
    ),
  );
  async function take(text: string) {
    const refusal = refuse(text);
    if (refusal) MessageTips.showTips(refusal);
    else if (!(await add(text))) whenShown(navigation, () => askForLabel(take, true, text));
  }

  if (!library.value) return <WhyEmpty from={library} />;
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={styles.page}
      contentContainerStyle={styles.labels}
    >
      {labels.map(({ id, content, shopId }, index) => (
        <Moving key={id}>
          <LabelChip
            isFinal
            text={content}
            color={colors[Math.floor(index / 2)] ?? colours.creditBand}
            action={isSame(shopId, myShop().id) ? 'remove' : undefined}
            value={id}
            onAct={remove}
          />
        </Moving>
      ))}
      <AddLabelChip onPress={() => askForLabel(take, true)} />
    </ScrollView>
  );
}

const { space, background } = viewStyle;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: background.white },
  labels: { flexDirection: 'row', flexWrap: 'wrap', gap: space.edge, padding: space.edge },
});
