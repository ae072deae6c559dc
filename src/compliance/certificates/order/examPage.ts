import { globalValueConfig } from '../../../services/login/globalValueConfig';
import { myCompany } from '../../../services/login/session';
import { pageAddress } from '../../../services/sharing/pageAddress';
import type { ExamStudent } from '../records';

/** Where an exam is taken: one student's own page, or the one on which each signs in. */
export function examPage(student?: Pick<ExamStudent, 'id'>): string {
  const page = student ? 'exameCover/exameCover' : 'certificateLogin/certificateLogin';
  return pageAddress(`${globalValueConfig.h5Route.micrositePre}#/pages/certificate/${page}`, {
    questionId: student?.id,
    companyId: myCompany(),
  });
}
