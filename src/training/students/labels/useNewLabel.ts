import { addLabel, LabelType, queryLabels, type Label } from '../../../app/labelLibrary';
import type { Load } from '../../../kit/useLoad';
import { fieldsFor, LabelOperationType, refusalOf } from '../../../leads/labels/typedLabel';
import { MessageTips } from '../../../services/MessageTips';
import { given } from '../../../services/request/envelope';
import { useSend } from '../../../services/useSend';
import { LONGEST } from './TypedLabel';

export const loadStudentLabels = () => queryLabels(LabelType.student, { pageSize: 500 });

/** Takes a typed label into the library; tells whether it was fit for that. */
export function useNewLabel(
  library: Load<Label[]>,
  failed: string,
  onAdded?: (label: Label) => void,
) {
  const labels = library.value ?? [];
  const { send } = useSend(
    async (text: string) =>
      given(await addLabel(LabelType.student, text, fieldsFor(LabelOperationType.studentFollowUp))),
    { failed, stays: true },
    (label) => {
      library.setValue([...labels, label]);
      onAdded?.(label);
      library.load();
    },
  );
  return (text: string): boolean => {
    const known = labels.map(({ content }) => content);
    const refusal = refusalOf(text, known, labels.length, LONGEST);
    if (refusal) MessageTips.showTips(refusal);
    else void send(text);
    return !refusal;
  };
}
