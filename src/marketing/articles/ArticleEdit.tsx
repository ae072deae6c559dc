import { useEffect, useRef, useState } from 'react';
import { Keyboard, RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { Editor, type EditorHandle } from '../../shared/editor/Editor';
import { EditorToolbar, levelOfSize, type ToolbarItem } from '../../shared/editor/EditorToolbar';
import { useEditorMedia } from '../../shared/editor/useEditorMedia';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { ChooseRow, TextRow } from '../../kit/form/rows';
import { useLatest } from '../../kit/form/useLatest';
import { Image, Text } from '../../look/primitives';
import { DataPicker } from '../../kit/pickers/DataPicker';
import { viewStyle } from '../../look/viewStyle';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { useHeaderButton } from '../../kit/useHeaderButton';
import { useLeaveIf } from '../../kit/useLeaveIf';
import { useLoad } from '../../kit/useLoad';
import { isSame } from '../../services/isSame';
import { MessageTips } from '../../services/MessageTips';
import { media } from '../../services/nativeAPI/media';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation';
import { useSend } from '../../kit/useSend';
import { queryArticleWithLogin, queryCategories, saveArticle, type ArticleDraft } from './api';
import type { ArticleCategory } from './records';

const tools: ToolbarItem[] = ['fontSize', 'fontColor', 'addImage', 'addVideo'];

interface Entered {
  cate?: ArticleCategory['id'];
  title: string;
  coverImg?: string | null;
}
const nothing: Entered = { title: '' };

/** The first thing that is missing, in the words for the user. */
function missingIn({ cate, title, coverImg, content }: ArticleDraft): string | undefined {
  if (cate === undefined) return '请选择文章标签';
  if (!title) return '请输入文章标题';
  if (!coverImg) return '请选择文章封面图';
  return content ? undefined : '请输入文章内容';
}

/** Writes an article of the shop's own. */
export function ArticleEdit({ navigation, route }: ScreenProps<'ArticleEdit'>) {
  const { id, callback } = route.params;
  const editor = useRef<EditorHandle>(null);
  const scroller = useRef<ScrollView>(null);
  const content = useRef('');
  const categories = useLoad(queryCategories);
  const article = useLoad(queryArticleWithLogin, id !== undefined && [id], {
    loading: '',
    failed: '查询文章详情失败',
  });
  useLeaveIf(navigation, article.state === 'failed' && !article.value);

  const [stored, setStored] = useState(nothing);
  const [changes, setChanges] = useState<Partial<Entered>>({});
  /** Counts typing in the text, which is held outside of what is drawn. */
  const [isWritten, setWritten] = useState(false);
  const [isFocused, setFocused] = useState(false);
  const [height, setHeight] = useState(0);
  const entered = { ...stored, ...changes };
  const enter = (fields: Partial<Entered>) => setChanges((last) => ({ ...last, ...fields }));
  useAskToLeave(navigation, { ...changes, isWritten });

  // An article that comes again finds the form as the user left it.
  const [taken, setTaken] = useState(article.value);
  if (article.value && article.value !== taken) {
    setTaken(article.value);
    const { cate, title, coverImg } = article.value;
    setStored({ cate: cate ?? undefined, title: title ?? '', coverImg });
  }
  const hasText = useRef(false);
  const takeText = useLatest((html: string) => {
    if (hasText.current && isWritten) return;
    hasText.current = true;
    content.current = html;
    editor.current?.setHtml(encodeURIComponent(html));
  });
  useEffect(() => {
    if (article.value) takeText(article.value.content ?? '');
  }, [article.value, takeText]);

  useEffect(() => {
    if (isFocused) scroller.current?.scrollTo({ y: height, animated: true });
  }, [isFocused, height]);

  const category = categories.value?.find((each) => isSame(each.id, entered.cate));
  const draft = (): ArticleDraft => ({
    id,
    cate: category?.id,
    title: entered.title,
    coverImg: entered.coverImg,
    content: content.current,
  });
  const { send, hold } = useSend(
    () => saveArticle(draft()),
    { done: '保存成功' },
    (savedId) => {
      leaveWhenShown(navigation);
      callback?.(savedId, category?.name ?? '');
    },
  );
  useHeaderButton(navigation, '预览并保存', viewStyle.font.color.main, () => {
    Keyboard.dismiss();
    const missing = missingIn(draft());
    if (missing) MessageTips.showTips(missing);
    else void send();
  });

  const { addImage, addVideo, sheets } = useEditorMedia(editor, () => setWritten(true));
  const chooseCover = () =>
    hold(media.singleImagePickerAndClipUpload(480, 270)).then(
      (coverImg) => coverImg && enter({ coverImg }),
      // Whoever failed has told the user.
      () => {},
    );
  const isChanged = isWritten || Object.keys(changes).length > 0;
  function refresh() {
    categories.load();
    if (id !== undefined && !isChanged) article.load();
  }

  return (
    <FormPage
      scroller={scroller}
      refreshControl={
        <RefreshControl refreshing={categories.state === 'loading'} onRefresh={refresh} />
      }
      footer={
        <EditorToolbar
          items={tools}
          editable={isFocused}
          onAddImage={addImage}
          onAddVideo={addVideo}
          onColorChange={(colour) => editor.current?.setTextColor(colour)}
          onSizeChange={(size) => editor.current?.setFontsize(levelOfSize[size]!)}
        />
      }
    >
      <FormRows>
        <DataPicker
          labelText="文章标签"
          dataSource={(categories.value ?? []).map(({ name }) => name ?? '')}
          value={category?.name}
          onSelect={([name]) =>
            enter({ cate: categories.value?.find((each) => each.name === name)?.id })
          }
        />
        <TextRow label="文章标题" value={entered.title} onChange={(title) => enter({ title })} />
        <ChooseRow label="封面图片" onPress={chooseCover} looks={{ arrow: { display: 'none' } }}>
          <View style={styles.cover}>
            {entered.coverImg ? (
              <Image source={{ uri: entered.coverImg }} style={StyleSheet.absoluteFill} />
            ) : (
              <Text style={viewStyle.text.hint}>封面图</Text>
            )}
          </View>
        </ChooseRow>
      </FormRows>
      <View style={styles.text}>
        <Text style={viewStyle.text.label}>文章内容</Text>
        <Editor
          ref={editor}
          mediaWidth="375"
          onHtmlChange={(html) => {
            // The page also tells what it was given.
            if (isFocused) setWritten(true);
            content.current = html;
          }}
          onEditorHeightChange={setHeight}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
        />
      </View>
      {sheets}
    </FormPage>
  );
}

const { space, grey, background } = viewStyle;

const styles = StyleSheet.create({
  cover: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 52,
    height: 28,
    marginLeft: 'auto',
    backgroundColor: grey.page,
  },
  text: {
    marginTop: space.block,
    padding: space.edge,
    rowGap: space.gap,
    backgroundColor: background.white,
  },
});
