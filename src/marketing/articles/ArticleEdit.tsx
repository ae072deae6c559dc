/*
 * Edits an article of the shop, new or stored, and saves it as a whole. The form holds the
 * category, title, cover and content; the rich text editor and the picture chooser write into it
 * through `enter`. On submit, `draft` gathers these values, `missingIn` may refuse them, and
 * `saveArticle` sends them. The id returned by a save is kept, so that the next draft carries it.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { ChooseRow, TextRow } from '../../kit/form/rows';
import { useForm } from '../../kit/form/useForm';
import { usePicture } from '../../kit/form/usePicture';
import { PullToLoad } from '../../kit/loading/PullToLoad';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { useLeaveIf } from '../../kit/leaving/useLeaveIf';
import { useLoad } from '../../kit/loading/useLoad';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import type { ScreenProps } from '../../services/navigation/navigation';
import { Editor } from '../../shared/editor/Editor';
import { EditorToolbar, type ToolbarItem } from '../../shared/editor/EditorToolbar';
import { textRefusal, useRichText } from '../../shared/editor/useRichText';
import { queryArticleWithLogin, queryCategories, saveArticle, type ArticleDraft } from './api';

const tools: ToolbarItem[] = ['fontSize', 'fontColor', 'addImage', 'addVideo'];

/** The first thing that is missing, in the words for the user. */
function missingIn({ cate, title, coverImg, content }: ArticleDraft): string | undefined {
  // The order follows the rows on screen, and only the first gap is reported. A category id of 0
  // would pass, as only undefined is refused. The content is checked last, once there is a cover.
  if (cate === undefined) return '请选择文章标签';
  if (!title) return '请输入文章标题';
  return coverImg ? textRefusal(content) : '请选择文章封面图';
}

/** Writes an article of the shop's own. */
export function ArticleEdit({ navigation, route }: ScreenProps<'ArticleEdit'>) {
  const { id, callback } = route.params;
  const categories = useLoad(queryCategories);
  // Without an id there is nothing to fetch, and `false` keeps the load from starting.
  const article = useLoad(queryArticleWithLogin, id !== undefined && [id], {
    loading: '',
    failed: '查询文章详情失败',
  });
  // Leaves when a stored article could not be fetched, rather than showing it as an empty form. A
  // new article has no load that could fail.
  useLeaveIf(navigation, article.state === 'failed' && !article.value);

  /** A new article has one once it is saved: what was written meanwhile belongs to the same one. */
  const savedAs = useRef(id);
  const stored = article.value;
  // For a new article `stored` is undefined and the form starts with empty texts and no category
  // or cover.
  const { values, enter, submit, hold } = useForm(navigation, {
    start: {
      cate: stored?.cate,
      title: stored?.title ?? '',
      coverImg: stored?.coverImg,
      content: stored?.content ?? '',
    },
    record: article,
    labels: {
      // The category, cover and content get a fixed sentence instead of a name, since an id, an
      // address or a long text says little to the user.
      cate: () => '文章标签改了',
      title: '文章标题',
      coverImg: () => '封面图片换了',
      content: () => '文章内容改了',
    },
    // `draft` and `category` are constants declared further down, so these functions must not be
    // called before the component's body has run.
    refusal: () => missingIn(draft()),
    send: () => saveArticle(draft()),
    done: '保存成功',
    // Without an id in the answer nothing is kept and the caller is not told. If a new article
    // comes back as 42, the next draft carries 42 in place of undefined.
    tell(_, savedId) {
      if (!savedId) return;
      savedAs.current = savedId;
      callback?.(savedId, category?.name ?? '');
    },
  });
  // Undefined means a stored text is still on its way; an empty string means there is none.
  // Passing an empty string in both cases would make an unloaded article look like a blank one.
  const text = useRichText(id === undefined || stored ? (stored?.content ?? '') : undefined, {
    onWritten: (content) => enter({ content }),
    hold,
  });

  const { title, coverImg } = values;
  // Searched among the categories on offer. While these are not loaded it is undefined, and a
  // submit is refused with 请选择文章标签 even though the form still holds the stored id.
  const category = categories.value?.find((each) => isSame(each.id, values.cate));
  const draft = (): ArticleDraft => ({
    id: savedAs.current,
    // One that is no longer offered is chosen anew.
    cate: category?.id ?? undefined,
    title,
    coverImg,
    content: values.content,
  });

  useHeaderButton(navigation, '预览并保存', viewStyle.font.color.main, () => {
    text.blur();
    submit();
  });
  // The cover is asked for at 480 by 270; the small box in the row, 52 by 28, has nearly the same
  // proportions.
  const chooseCover = usePicture((address) => enter({ coverImg: address }), {
    shape: [480, 270],
    hold,
  });

  // If the categories failed to load, a press on their row loads them again. In other states the
  // row gets no press handler of its own.
  return (
    <FormPage
      {...text.form}
      refreshControl={<PullToLoad loads={[categories, article]} />}
      footer={<EditorToolbar {...text.toolbar} items={tools} />}
    >
      <FormRows>
        <ChooseRow
          label="文章标签"
          options={categories.value?.map(({ id: value, name }) => ({ text: name ?? '', value }))}
          value={category?.id}
          onChange={(cate) => enter({ cate })}
          onPress={categories.state === 'failed' ? categories.load : undefined}
        />
        <TextRow label="文章标题" value={title} onChange={(typed) => enter({ title: typed })} />
        <ChooseRow label="封面图片" onPress={chooseCover} looks={{ arrow: { display: 'none' } }}>
          <View style={styles.cover}>
            {coverImg ? (
              <Image source={{ uri: coverImg }} style={StyleSheet.absoluteFill} />
            ) : (
              <Text style={viewStyle.text.hint}>封面图</Text>
            )}
          </View>
        </ChooseRow>
      </FormRows>
      <View style={styles.text}>
        <Text style={viewStyle.text.label}>文章内容</Text>
        <Editor {...text.editor} mediaWidth="375" />
      </View>
      {text.sheets}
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
