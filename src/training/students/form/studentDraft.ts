import type { Id } from '../../../services/request/sent';
import type { StudentFields } from '../api';
import type { StudentFollowRecord } from '../records';

export interface StudentDraft {
  source: string;
  courses: string[];
  name: string;
  phone: string;
  owner?: { id: Id; name: string };
  remark: string;
}

const SEPARATOR = ',';

export const draftOf = (student: StudentFollowRecord): StudentDraft => ({
  source: student.source ?? '',
  courses: [
    ...new Set(
      String(student.courseName ?? '')
        .split(SEPARATOR)
        .filter(Boolean),
    ),
  ],
  name: student.studentName ?? '',
  phone: student.studentPhone ?? '',
  owner: student.belongUserId
    ? { id: student.belongUserId, name: student.belongUserName ?? '' }
    : undefined,
  remark: student.remark ?? '',
});

export const fieldsOf = ({ owner, ...draft }: StudentDraft): StudentFields => ({
  source: draft.source,
  courseName: draft.courses.join(SEPARATOR),
  studentName: draft.name,
  studentPhone: draft.phone,
  belongUserId: owner?.id,
  belongUserName: owner?.name,
  remark: draft.remark,
});

/** What is asked for first. */
export function missingIn({ source, courses, name, phone }: StudentDraft): string | undefined {
  if (!source) return '请选择来源';
  if (!courses.length) return '请选择课程';
  if (!name.trim()) return '请输入姓名';
  return phone ? undefined : '请输入电话';
}
