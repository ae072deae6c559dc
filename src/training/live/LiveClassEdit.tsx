import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { FormPage } from '../../kit/form/FormPage';
import { useForm } from '../../kit/form/useForm';
import { useHeaderButton } from '../../kit/useHeaderButton';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation';
import { Editor, type EditorHandle } from '../../shared/editor/Editor';
import { EditorToolbar, type ToolbarItem } from '../../shared/editor/EditorToolbar';
import { useEditorMedia } from '../../shared/editor/useEditorMedia';
import { saveIntroduction } from './api';

const tools: ToolbarItem[] = ['addImage', 'fontSize'];
/** What the editor's page calls the sizes of an introduction. */
const levels: Record<number, number> = { 20: 6, 16: 5, 14: 3, 12: 2 };

/** Milliseconds that the editor's page takes to get ready. */
const START = 1000;

/** Writes what a live course is about. */
export function LiveClassEdit({ navigation, route }: ScreenProps<'LiveClassEdit'>) {
  const { id, introduction = '', callback } = route.params;
  const editor = useRef<EditorHandle>(null);
  const [isFocused, setFocused] = useState(false);
  const { enter, submit } = useForm(navigation, {
    start: { content: introduction, isWritten: false },
    refusal: ({ content }) => (content ? undefined : '请输入文章内容'),
    send: ({ content }) => saveIntroduction(id, content),
    done: '保存成功',
    tell: () => callback?.(),
    isBegun: ({ isWritten }) => isWritten,
  });
  const { addImage, sheets } = useEditorMedia(editor, () => enter({ isWritten: true }));

  // The editor holds it back further until its page is there.
  useEffect(() => {
    const timer = setTimeout(
      () => editor.current?.setHtml(encodeURIComponent(introduction)),
      START,
    );
    return () => clearTimeout(timer);
  }, [introduction]);

  useHeaderButton(navigation, '保存', viewStyle.font.color.main, () => {
    Keyboard.dismiss();
    submit();
  });

  return (
    <FormPage
      style={styles.page}
      footer={
        <EditorToolbar
          hasPictures
          items={tools}
          editable={isFocused}
          onAddImage={addImage}
          onColorChange={(colour) => editor.current?.setTextColor(colour)}
          onSizeChange={(size) => editor.current?.setFontsize(levels[size]!)}
        />
      }
    >
      <View style={styles.text}>
        <Text style={viewStyle.text.label}>课程简介：</Text>
        <Editor
          ref={editor}
          mediaWidth="100%"
          placeholder="介绍一下您的授课内容吧，可以插入图片和文字做介绍哦"
          // The page also tells what it was given.
          onHtmlChange={(content) => enter({ content, ...(isFocused && { isWritten: true }) })}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
        />
      </View>
      {sheets}
    </FormPage>
  );
}

const { space, background } = viewStyle;

const styles = StyleSheet.create({
  page: { backgroundColor: background.white },
  text: { padding: space.edge, rowGap: space.gap },
});
