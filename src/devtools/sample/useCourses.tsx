import { useRef, useState } from 'react';
import { usePages } from '../../kit/list/usePages';
import { sortBy } from '../../services/request/page';
import { useLoad } from '../../kit/loading/useLoad';
import type { Id } from '../../services/request/sent';
import { queryCategories, queryCourses, type CourseQuery } from '../../training/api';
import { ClassCell } from '../../training/ClassCell';
import { ClassCellType } from '../../training/enums';
import type { CourseRecord } from '../../training/records';

const FOR_OWNERS = 2;
const queryOwnCategories = () => queryCategories(FOR_OWNERS);
const all = { type: 4, sortInfos: sortBy('rank', 'asc') };

/** Courses for a company's owner, of the category that he chooses. */
export function useCourses() {
  const categories = useLoad(queryOwnCategories, [], { quiet: true }).value ?? [];
  const [chosen, choose] = useState<Id>();
  const category = chosen ?? categories[0]?.id;
  // The first page does not wait for the categories: only a choice asks at once.
  // Further pages continue it, whatever has become known since.
  const asked = useRef<Id>(undefined);
  const ask = (query: CourseQuery) => {
    if (!query.pageNum) asked.current = category;
    return queryCourses({ ...query, cateId: asked.current });
  };
  const pages = usePages({ ...all, cateId: chosen }, ask, { quiet: true });
  return { categories, category, choose, pages };
}

export const drawCourse = (course: CourseRecord) => (
  <ClassCell item={course} type={ClassCellType.commercial_College} />
);
