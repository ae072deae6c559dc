import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { NotesRow } from '../../kit/form/rows';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useForm } from '../../kit/form/useForm';
import { useDictation } from '../../kit/useDictation';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { confirm } from '../../services/feedback/confirm';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { draftOf, endsBeforeStart, entryOf, monthOf, type CareerDraft } from './careerEntry';
import { CareerPeriod } from './CareerPeriod';
import { VoiceButton } from './VoiceButton';
import { VoiceInputOverlay } from './VoiceInputOverlay';

const MAX_LENGTH = 1000;
const { main, red } = viewStyle.font.color;

function missingText(draft: CareerDraft): string | undefined {
  if (monthOf(draft.start) === undefined) return '请选择开始时间';
  if (!draft.description) return '请输入经历介绍';
  return endsBeforeStart(draft) ? '结束时间不能早于开始时间' : undefined;
}

/** Enters or changes one work or training experience, typed or dictated. The opener takes it over. */
export function AddCareer({ navigation, route }: ScreenProps<'AddCareer'>) {
  const { type, career, index = -1, onSave, onDelete } = route.params;
  const isNew = index === -1;
  const kind = type === 'career' ? '工作' : '培训';
  const { values, enter, submit } = useForm(navigation, {
    start: () => draftOf(career),
    refusal: missingText,
    tell: (draft) => onSave?.(entryOf(draft, career), index),
    question: '您的工作经验尚未保存，确认要退出吗？',
  });
  const dictation = useDictation(values.description, MAX_LENGTH, (description) =>
    enter({ description }),
  );

  const remove = () =>
    confirm('您的工作经验确认要删除吗？', '确定', () =>
      leaveWith(navigation, () => onDelete?.(career!, index)),
    );

  useLayoutEffect(
    () => navigation.setOptions({ title: `${isNew ? '添加' : '编辑'}${kind}经历` }),
    [navigation, isNew, kind],
  );
  useHeaderButton(navigation, '保存', main, () => dictation.finish(submit));

  return (
    <View style={styles.page}>
      <FormPage>
        <FormRows>
          <CareerPeriod start={values.start} end={values.end} onChange={enter} />
          <NotesRow
            value={values.description}
            onChange={(description) => {
              dictation.edit(description);
              enter({ description });
            }}
            placeholder={`请输入${kind}经历`}
            maxLength={MAX_LENGTH}
            height={220}
          />
        </FormRows>
        {!isNew && (
          <FormRows>
            <TouchableOpacity accessibilityRole="button" style={styles.delete} onPress={remove}>
              <Text style={styles.deleteText}>删除此工作经历</Text>
            </TouchableOpacity>
          </FormRows>
        )}
      </FormPage>
      <VoiceButton onPress={dictation.start} onRelease={dictation.stop} />
      <VoiceInputOverlay show={dictation.isListening} type={type} message={dictation.heard} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  delete: { height: viewStyle.height.formRow, alignItems: 'center', justifyContent: 'center' },
  deleteText: { ...viewStyle.text.row, color: red },
});
