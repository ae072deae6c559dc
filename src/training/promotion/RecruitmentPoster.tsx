/*
 * Lists poster templates and turns a tapped one into an editable poster. A tap first runs codeFor,
 * which waits for the sharer and fetches a mini program code for that template. Code and template
 * then go on together: through editInHost to the host's editor if the host has pages, otherwise to
 * the DayPhotoEditPoster screen. The steps must keep this order because both editors are handed
 * the finished code.
 */
import { StyleSheet, View } from 'react-native';
import { usePages } from '../../kit/list/usePages';
import { useSend } from '../../kit/sending/useSend';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { Failure } from '../../services/failure';
import { me } from '../../services/login/session';
import { hostHasPage } from '../../services/nativeAPI/hostPages';
import { knowSharer } from '../../services/sharing/knowSharer';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { ScreenProps } from '../../services/navigation/navigation';
import { appTool } from '../../services/publicTool/appTool';
import { pageTool } from '../../services/publicTool/pageTool';
import type { Id } from '../../services/request/sent';
import { querySharer } from '../../services/staff';
import { initialOf } from '../../services/values/graphemes';
import { pageQuery } from '../../services/sharing/pageAddress';
import { tellFailure } from '../../services/feedback/tellFailure';
import { PosterGrid } from '../../shared/posters/PosterGrid';
import { createTrainingCode, queryEnrolmentPosters, type EnrolPosterTemplate } from './api';
import { sharerParams } from './sharer';

/** Tells the enrol page who invited, and by which poster. */
const inviter = (posterId: Id) =>
  pageQuery({
    ...sharerParams(),
    belongUserId: me().id,
    id: posterId,
    picSource: 2,
  });

async function codeFor({ id }: EnrolPosterTemplate): Promise<string> {
  // The inviter text is built from the session after this wait; built earlier, it could go out
  // before the sharer is known.
  await knowSharer();
  // The id can be asserted because itemClick sends on a template only if it has one. A new caller
  // has to check that first.
  const code = await createTrainingCode('pages/enroll/enroll', inviter(id!));
  // An empty answer becomes a failure here, so no editor is opened with an empty code.
  if (!code) throw new Failure('获取海报参数失败,请稍后重试');
  return code;
}

/** The host's editor wants to know the employee, who is named as a teacher. */
async function editInHost({ picUrl, contents }: EnrolPosterTemplate, qrcode: string) {
  const { name, phone, companyName } = (await querySharer()) ?? {};
  // Without an employee or a name the teacher becomes "-老师"; with the initial 王 it is "王老师".
  const teacher = `${initialOf(name) || '-'}老师`;
  return {
    pageTitle: '海报编辑',
    needUserInfo: true,
    shopName: companyName ?? '',
    userName: teacher,
    userPhone: `${teacher}(${phone ?? ''})`,
    imageUrl: [picUrl ?? ''],
    qrcode,
    shareTextList: contents ?? [],
    btnName: ['小程序码'],
  };
}

/** Templates of posters that invite to the company's training. */
export function RecruitmentPoster({ navigation }: ScreenProps<'RecruitmentPoster'>) {
  const pages = usePages({ type: 99 }, queryEnrolmentPosters, { quiet: true });
  const { send: openHostEditor } = useSend({
    send: editInHost,
    loading: '',
    stays: true,
    // The host's page goes its own way.
    next: (config) => void appTool.posterEdit(config).catch(tellFailure),
  });
  const { send: edit } = useSend({
    send: codeFor,
    loading: '',
    stays: true,
    next: (code, template) => {
      // Who has left meanwhile is not taken to the editor.
      if (!navigation.isFocused()) return;
      const { picUrl, contents } = template;
      // Template and code are passed in the order of editInHost's parameters. Its result reaches
      // posterEdit through the next of that first send, so there is nothing to wait for here.
      if (hostHasPage()) void openHostEditor(template, code);
      else {
        pageTool.navigate(navigation, 'DayPhotoEditPoster', {
          type: 'recruitment',
          qrCodeUrl: code,
          contents: contents ?? [],
          photoUrlList: [picUrl ?? ''],
        });
      }
    },
  });
  return (
    <View style={viewStyle.style.page}>
      <Text style={styles.heading}>选择模板</Text>
      <PosterGrid
        pages={pages}
        captionOf={({ title }) => title}
        emptyText="暂无内容"
        itemClick={(template) =>
          template.id ? void edit(template) : MessageTips.showTips('当前海报缺少参数')
        }
      />
    </View>
  );
}

const { text, space } = viewStyle;

const styles = StyleSheet.create({
  heading: { ...text.title, marginVertical: space.gap, marginHorizontal: space.edge },
});
