import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { Hold } from '../../kit/form/useFilling';
import type { EditorHandle } from './Editor';
import { levelOfSize } from './EditorToolbar';
import { useCursorInSight } from './useCursorInSight';
import { useEditorMedia } from './useEditorMedia';

/** Milliseconds in which the page tells of a change that it was asked for. */
const TELLING = 1000;

interface RichTextPlan {
  /** Told what the user has written, so that the form knows what a save has not taken along. */
  onWritten: (html: string) => void;
  /** Has a save wait for pictures and films. */
  hold: Hold;
  /** What the editor's page calls the sizes of the toolbar. */
  levels?: Record<number, number>;
}

/**
 * The formatted text of a form, which is held outside of what is drawn:
 *
 *     const text = useRichText(article.content, {
 *       onWritten: (written) => enter({ written }),
 *       hold,
 *     });
 *     <FormPage {...text.form} footer={<EditorToolbar {...text.toolbar} items={tools} />}>
 *       <Editor {...text.editor} mediaWidth="375" />
 *       {text.sheets}
 *
 * `stored` is missing until it is loaded. When it comes again, it leaves alone what the user has
 * written.
 */
export function useRichText(
  stored: string | undefined,
  { onWritten, hold, levels = levelOfSize }: RichTextPlan,
) {
  const ref = useRef<EditorHandle>(null);
  const html = useRef('');
  const isWritten = useRef(false);
  const hasStored = useRef(false);
  const [isFocused, setFocused] = useState(false);
  const { form, onCursor } = useCursorInSight();

  function write() {
    isWritten.current = true;
    onWritten(html.current);
  }
  const told = useRef(() => {});
  const { addImage, addVideo, sheets } = useEditorMedia(async (step) => {
    if (!ref.current) return;
    step(ref.current);
    write();
    await new Promise<void>((resolve) => {
      told.current = resolve;
      setTimeout(resolve, TELLING);
    });
  }, hold);

  useEffect(() => {
    if (stored === undefined || (hasStored.current && isWritten.current)) return;
    hasStored.current = true;
    html.current = stored;
    ref.current?.setHtml(encodeURIComponent(stored));
  }, [stored]);

  return {
    read: () => html.current,
    /** Why it can't be stored. */
    refusal() {
      if (!html.current) return '请输入文章内容';
      // An address that only this one page knows.
      return html.current.includes('src="blob:')
        ? '粘贴的图片无法保存，请删除后用“添加图片”'
        : undefined;
    },
    /** Hides the keyboard, and takes the cursor out of the page, which that alone does not. */
    blur() {
      Keyboard.dismiss();
      ref.current?.editorBlurFocus();
    },
    sheets,
    form,
    editor: {
      ref,
      onCursor,
      onHtmlChange(changed: string) {
        html.current = changed;
        // The page also tells what it was given.
        if (isFocused || isWritten.current) write();
        told.current();
      },
      onFocus: () => setFocused(true),
      onBlur: () => setFocused(false),
    },
    toolbar: {
      editable: isFocused,
      onAddImage: addImage,
      onAddVideo: addVideo,
      onColorChange: (colour: string) => ref.current?.setTextColor(colour),
      onSizeChange: (size: number) => ref.current?.setFontsize(levels[size]!),
    },
  };
}
