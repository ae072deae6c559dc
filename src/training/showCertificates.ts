import { confirm } from '../services/feedback/confirm';
import type { Navigation } from '../services/navigation/navigation';
import { pageTool } from '../services/publicTool/pageTool';
import type { CourseRecord } from './records';

/** Tells which certificates a course leads to, and shows how to apply for them. */
export function showCertificates(
  navigation: Navigation,
  certs: CourseRecord['certs'],
  title: string,
): void {
  const names = (certs ?? []).map(({ name }) => name).join('、');
  confirm(
    `本课程含证书，可申报${names}。购买本课程学习结束后，可为学员线上报考证书。`,
    '查看报考流程',
    () => pageTool.navigate(navigation, 'CourseCertificateDescription'),
    { title, no: '关闭' },
  );
}
