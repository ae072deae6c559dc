import { ScrollView, StyleSheet } from 'react-native';
import { deleteLabel, LabelType, type Label } from '../../../shared/labels/api';
import { Loaded } from '../../../kit/loading/Loaded';
import { Moving } from '../../../look/Moving';
import { viewStyle } from '../../../look/viewStyle';
import { useLoad } from '../../../kit/loading/useLoad';
import { LabelChip } from '../../../shared/labels/LabelChip';
import { useSend } from '../../../kit/sending/useSend';
import { isSame } from '../../../services/values/isSame';
import { TypedLabel } from './TypedLabel';
import { loadStudentLabels, useNewLabel } from './useNewLabel';

/** The labels that students can carry. Each change is stored at once. */
export function StudentFollowUpLabelManage() {
  const library = useLoad(loadStudentLabels, [], { loading: '加载中...' });
  const typed = useNewLabel(library, '添加失败,请稍后重试');
  const { send: remove } = useSend({
    send: ({ id }: Label) => deleteLabel(LabelType.student, id),
    stays: true,
    tell: (_, { id }) => library.setValue((library.value ?? []).filter((label) => label.id !== id)),
  });

  return (
    <Loaded from={library}>
      {(labels) => (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={styles.page}
          contentContainerStyle={styles.labels}
        >
          {labels.map((label) => (
            <Moving key={label.id}>
              <LabelChip
                isButton
                isFinal
                text={label.content}
                color={label.color || viewStyle.font.color.main}
                action={isSame(label.deletable, 0) ? undefined : 'remove'}
                value={label}
                onAct={remove}
              />
            </Moving>
          ))}
          <TypedLabel {...typed} />
        </ScrollView>
      )}
    </Loaded>
  );
}

const { space, background } = viewStyle;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: background.white },
  labels: { flexDirection: 'row', flexWrap: 'wrap', gap: space.edge, padding: space.edge },
});
