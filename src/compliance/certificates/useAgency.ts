import { useOneOf } from '../../kit/useOneOf';
import type { ExamCatalogue } from './records';

/** The agency that is chosen from the catalogue, and its courses. */
export function useAgency(catalogue?: ExamCatalogue | null) {
  const [agency, chooseAgency] = useOneOf(catalogue?.organization);
  const courses = catalogue?.calssCacheMap.get(Number(agency?.id)) ?? [];
  return { agency, chooseAgency, courses, lack: agency ? '该机构暂无课程' : '请选择发证机构' };
}
