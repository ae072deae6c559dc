import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Editor, type EditorHandle } from '../../shared/editor/Editor';
import { EditorToolbar, type ToolbarItem } from '../../shared/editor/EditorToolbar';
import { useEditorMedia } from '../../shared/editor/useEditorMedia';
import { FormPage } from '../../kit/form/FormPage';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { useHeaderButton } from '../../kit/useHeaderButton';
import { MessageTips } from '../../services/MessageTips';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation';
import { useSend } from '../../kit/useSend';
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
  const content = useRef(introduction);
  const [isWritten, setWritten] = useState(false);
  const [isFocused, setFocused] = useState(false);
  const { addImage, sheets } = useEditorMedia(editor, () => setWritten(true));
  useAskToLeave(navigation, { isWritten });

  // The editor holds it back further until its page is there.
  useEffect(() => {
    const timer = setTimeout(() => {
      content.current = introduction;
      editor.current?.setHtml(encodeURIComponent(introduction));
    }, START);
    return () => clearTimeout(timer);
  }, [introduction]);

  const { send } = useSend(
    () => saveIntroduction(id, content.current),
    { done: '保存成功' },
    () => {
      leaveWhenShown(navigation);
      callback?.();
    },
  );
  useHeaderButton(navigation, '保存', viewStyle.font.color.main, () => {
    Keyboard.dismiss();
    if (content.current) void send();
    else MessageTips.showTips('请输入文章内容');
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
          onHtmlChange={(html) => {
            // The page also tells what it was given.
            if (isFocused) setWritten(true);
            content.current = html;
          }}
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
