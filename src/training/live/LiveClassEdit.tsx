/*
 * Edits the introduction of a live course as rich text and saves it under the course's id. The
 * text starts from the stored course, goes through useRichText into the form's single field,
 * written, and leaves through saveIntroduction. The form and the editor share hold, and the header
 * button submits. What useRichText returns is spread over the page, the toolbar, the editor and
 * the sheets, so these belong together.
 */
import { StyleSheet, View } from 'react-native';
import { FormPage } from '../../kit/form/FormPage';
import { useForm } from '../../kit/form/useForm';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { useLoad } from '../../kit/loading/useLoad';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation/navigation';
import { Editor } from '../../shared/editor/Editor';
import { EditorToolbar, type ToolbarItem } from '../../shared/editor/EditorToolbar';
import { textRefusal, useRichText } from '../../shared/editor/useRichText';
import { queryCourse } from '../course-page/api';
import { saveIntroduction } from './api';

const tools: ToolbarItem[] = ['addImage', 'fontSize'];
/** What the editor's page calls the sizes of an introduction. */
const levels: Record<number, number> = { 20: 6, 16: 5, 14: 3, 12: 2 };

const READING = 1500;

/** Writes what a live course is about. */
export function LiveClassEdit({ navigation, route }: ScreenProps<'LiveClassEdit'>) {
  const { id, introduction = '', callback } = route.params;
  const course = useLoad(queryCourse, [id], { quiet: true });
  // The loaded course wins over the text handed in by the route, which serves until then. A loaded
  // course without an introduction counts as blank: handed "abc" but loaded with null, the editor
  // starts with nothing and not with "abc".
  const stored = course.value ? (course.value.introduction ?? '') : introduction;
  const { enter, submit, hold } = useForm(navigation, {
    start: { written: stored },
    record: course,
    labels: { written: () => '课程简介改了' },
    // The text is judged by the editor's own rule, textRefusal, before it is sent.
    refusal: ({ written }) => textRefusal(written),
    send: ({ written }) => saveIntroduction(id, written),
    done: '保存成功',
    pause: READING,
    tell: () => callback?.(),
  });
  // Starts from the same stored text as the form, so the two agree before anything is typed; after
  // that, what is written flows one way, from the editor into the form.
  const text = useRichText(stored, {
    onWritten: (written) => enter({ written }),
    hold,
    levels,
  });

  // The blur comes before submit, so that the editor has given up its focus by the time the form
  // is judged and sent.
  useHeaderButton(navigation, '保存', viewStyle.font.color.main, () => {
    text.blur();
    submit();
  });

  return (
    <FormPage
      {...text.form}
      style={styles.page}
      footer={<EditorToolbar {...text.toolbar} hasPictures items={tools} />}
    >
      <View style={styles.text}>
        <Text style={viewStyle.text.label}>课程简介：</Text>
        <Editor
          {...text.editor}
          mediaWidth="100%"
          placeholder="介绍一下您的授课内容吧，可以插入图片和文字做介绍哦"
        />
      </View>
      {text.sheets}
    </FormPage>
  );
}

const { space, background } = viewStyle;

const styles = StyleSheet.create({
  page: { backgroundColor: background.white },
  text: { padding: space.edge, rowGap: space.gap },
});
