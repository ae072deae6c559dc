import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { Hold } from '../../kit/form/useFilling';
import { encodedHtml, type EditorHandle } from './Editor';
import { levelOfSize } from './EditorToolbar';
import { useCursorInSight } from './useCursorInSight';
import { useEditorMedia } from './useEditorMedia';

/** Milliseconds in which the page tells the text with a new picture, also if it has to come again. */
const TELLING = 10_000;

/** Why a written text can't be stored. */
export function textRefusal(html: string): string | undefined {
  if (!html) return '请输入文章内容';
  // An address that only this one page knows.
  return html.includes('src="blob:') ? '粘贴的图片无法保存，请删除后用“添加图片”' : undefined;
}

interface RichTextPlan {
  /** Enters into the form what the user has written. */
  onWritten: (html: string) => void;
  /** Has a save wait for pictures and films. */
  hold: Hold;
  /** What the editor's page calls the sizes of the toolbar. */
  levels?: Record<number, number>;
}

/**
 * The editor for the formatted text of a form. The text that counts is the form's: that one is
 * saved. The page begins with `stored`, and once the user has changed it, hands each new text over:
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
 * written. The copy that `Editor` keeps only fills a page that has to come again.
 */
export function useRichText(
  stored: string | undefined,
  { onWritten, hold, levels = levelOfSize }: RichTextPlan,
) {
  const ref = useRef<EditorHandle>(null);
  /** The user has changed the text: no stored one takes its place any more. */
  const isWritten = useRef(false);
  /** Known at once: what is written next may be told before the screen is drawn again. */
  const hasCursor = useRef(false);
  const [isFocused, setFocused] = useState(false);
  const { form, onCursor } = useCursorInSight();

  function focus(isIn: boolean) {
    hasCursor.current = isIn;
    setFocused(isIn);
  }
  /** A save waits for each picture and film until the page tells a text that holds its address. */
  const inserted = useRef<{ inHtml: string; end: () => void }[]>([]);
  const { addImage, addVideo, sheets } = useEditorMedia(async (insert, address) => {
    const editor = ref.current;
    if (!editor) return;
    isWritten.current = true;
    await new Promise<void>((end) => {
      inserted.current.push({ inHtml: address.replaceAll('&', '&amp;'), end });
      setTimeout(end, TELLING);
      // The page may tell at once.
      editor[insert](address);
    });
  }, hold);

  useEffect(() => {
    if (stored === undefined || isWritten.current) return;
    ref.current?.setHtml(encodedHtml(stored));
  }, [stored]);

  return {
    /** Hides the keyboard, and takes the cursor out of the page, which that alone does not. */
    blur() {
      Keyboard.dismiss();
      ref.current?.editorBlurFocus();
    },
    sheets,
    form,
    editor: {
      ref,
      // What is written before the stored text has come would make way for it.
      style: { pointerEvents: stored === undefined ? 'none' : 'auto' } as const,
      onCursor,
      onHtmlChange(html: string) {
        // The page also tells what it was given.
        isWritten.current ||= hasCursor.current;
        if (isWritten.current) onWritten(html);
        inserted.current.forEach(({ inHtml, end }) => html.includes(inHtml) && end());
      },
      onFocus: () => focus(true),
      onBlur: () => focus(false),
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
