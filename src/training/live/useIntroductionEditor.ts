import { useState } from 'react';
import { useAskToLeave } from '../../kit/leaving/useAskToLeave';
import { useSend } from '../../kit/sending/useSend';
import { hostHasPage } from '../../services/nativeAPI/hostPages';
import { hostVersions } from '../../services/nativeAPI/hostVersions';
import { MessageTips } from '../../services/feedback/MessageTips';
import { native_action } from '../../services/nativeAPI/native_action';
import type { Navigation } from '../../services/navigation/navigation';
import { appTool } from '../../services/publicTool/appTool';
import { pageTool } from '../../services/publicTool/pageTool';
import type { Id } from '../../services/request/sent';
import { stillAs } from '../../services/request/stillAs';
import { tellFailure } from '../../services/feedback/tellFailure';
import type { CourseRecord } from '../records';
import { queryCourse } from '../course-page/api';
import { saveIntroduction } from './api';

const LONGEST = 2000;
/** Switches of the host's editor. */
const TOOLS = [1, 0, 1, 1, 0, 1];

/** Has the teacher write what a live course is about: in the host's editor, or in ours where it has none. */
export function useIntroductionEditor(
  navigation: Navigation,
  onSaved: (introduction: string) => void,
) {
  const { send } = useSend({
    async send(id: Id, introduction: string, before: string) {
      await stillAs<Pick<CourseRecord, 'introduction'>>(
        { introduction: before },
        () => queryCourse(id),
        (course) => course.introduction ?? '',
        '同事刚刚修改过课程简介，请核对后再保存',
        { introduction },
      );
      await saveIntroduction(id, introduction);
    },
    loading: '',
    done: '更新成功',
    stays: true,
    next: (_, _id, introduction) => onSaved(introduction),
  });
  /** What could not be saved is where the next try begins. */
  const [unsaved, setUnsaved] = useState<string>();
  useAskToLeave(navigation, { unsaved });
  return async ({ id, ...shown }: CourseRecord) => {
    const course = await queryCourse(id!).catch(() => shown);
    const before = course?.introduction ?? '';
    const introduction = unsaved ?? before;
    if (!hostHasPage()) {
      pageTool.navigate(navigation, 'LiveClassEdit', { id: id!, introduction });
      return;
    }
    const isNewEnough = await appTool.checkVersion(hostVersions.RichTextEdit).then(
      () => true,
      () => false,
    );
    // Nothing is to open over the screen that the user has gone to meanwhile.
    if (!navigation.isFocused()) return;
    if (!isNewEnough) {
      MessageTips.showTips('当前应用版本过低，请联系客服升级APP！');
      void pageTool.openServerPage(navigation);
      return;
    }
    const edited = await native_action
      .richTextEdit('编辑课程简介', '课程简介：', introduction, LONGEST, TOOLS)
      .catch(tellFailure);
    // Who leaves the editor has changed nothing; who empties the text has.
    if (typeof edited?.data !== 'string') return;
    setUnsaved(edited.data);
    if (await send(id!, edited.data, before)) setUnsaved(undefined);
  };
}
