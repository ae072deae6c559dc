import { View } from 'react-native';
import { PublicPageBtn } from '../../../kit/buttons/PublicPageBtn';
import { useForm } from '../../../kit/form/useForm';
import { useLatest } from '../../../kit/useLatest';
import { useLoad } from '../../../kit/loading/useLoad';
import { viewStyle } from '../../../look/viewStyle';
import { isSame } from '../../../services/values/isSame';
import { MessageTips } from '../../../services/feedback/MessageTips';
import type { ScreenProps } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import type { Label } from '../../../shared/labels/api';
import { LabelBoard } from '../../../shared/labels/LabelBoard';
import { LabelChip } from '../../../shared/labels/LabelChip';
import { KNOWN, MOST_LABELS, TOO_MANY } from '../../../shared/labels/typedLabel';
import { saveStudentLabels } from '../../../shared/student/api';
import { TypedLabel } from './TypedLabel';
import { loadStudentLabels, useNewLabel } from './useNewLabel';

const holds = (labels: readonly Label[], { id }: Label) =>
  labels.some((label) => isSame(label.id, id));

/** Chooses what a student is marked with. */
export function StudentFollowUpLabelAdd({
  navigation,
  route,
}: ScreenProps<'StudentFollowUpLabelAdd'>) {
  const { id, labels } = route.params;
  const library = useLoad(loadStudentLabels, [], { loading: '加载中...' });
  const all = library.value ?? [];
  // What was deleted meanwhile can't be carried any more.
  const remaining = (picked: Label[]) =>
    all.length ? picked.filter((label) => holds(all, label)) : picked;
  const { values, enter, submit, hold } = useForm(navigation, {
    start: { picked: (labels ?? []).filter((label) => !!label) },
    send: ({ picked }) => saveStudentLabels(id, remaining(picked)),
    pause: 0,
  });
  const chosen = remaining(values.picked);
  const choose = (change: (picked: Label[]) => Label[]) =>
    enter((held) => ({ picked: change(remaining(held.picked)) }));
  const add = (label: Label) => choose((picked) => [...picked, label]);

  const pick = useLatest((label: Label) => {
    if (holds(chosen, label)) MessageTips.showTips(KNOWN);
    else if (chosen.length >= MOST_LABELS) MessageTips.showTips(TOO_MANY);
    else add(label);
  });
  const remove = useLatest((label: Label) =>
    choose((picked) => picked.filter((other) => other !== label)),
  );
  const typed = useNewLabel(library, '保存失败,请稍后重试', add, hold);
  /** On a phone the tap does not leave the field. */
  const save = () => {
    if (!typed.text?.trim() || typed.take()) submit();
  };

  const chip = (label: Label, action: 'add' | 'remove', onAct: (label: Label) => void) => (
    <LabelChip
      key={label.id}
      isButton
      text={label.content}
      color={label.color || viewStyle.font.color.main}
      action={action}
      value={label}
      onAct={onAct}
    />
  );
  return (
    <View style={viewStyle.style.page}>
      <LabelBoard
        chosen={
          <>
            {chosen.map((label) => chip(label, 'remove', remove))}
            <TypedLabel {...typed} />
          </>
        }
        library={library}
        others={all
          .filter((label) => !holds(chosen, label))
          .map((label) => chip(label, 'add', pick))}
        onManage={() => pageTool.navigate(navigation, 'StudentFollowUpLabelManage')}
      />
      <PublicPageBtn needWhiteBg btnConfig={[{ text: '保存', click: save }]} />
    </View>
  );
}
