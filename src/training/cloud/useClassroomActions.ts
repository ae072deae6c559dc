/*
 * Holds the two actions that the list cards and the detail page share, together with the label of
 * the first, so both places name and open them alike. Each action takes a course and navigates;
 * nothing is stored.
 */
import { useLatest } from '../../kit/useLatest';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { CloudClassroom } from '../records';

/** The texts of both ways to win and keep students, for lists and the detail. */
export const followText = ({ buyNum, pageViewPeopleNum }: CloudClassroom) =>
  `学员跟进(${buyNum ?? 0}/${pageViewPeopleNum ?? 0})`;

export function useClassroomActions(navigation: Navigation) {
  const follow = useLatest(({ id }: CloudClassroom) =>
    pageTool.navigate(navigation, 'StudentFollowUp', { courseId: id ?? '' }),
  );
  // Null fields become undefined, so the route's parameters hold either a text or nothing. A
  // missing id goes as an empty string.
  const promote = useLatest(({ id, name, subTitle, coverUrl }: CloudClassroom) =>
    pageTool.navigate(navigation, 'RecordClassAdvertising', {
      id: id ?? '',
      title: name ?? undefined,
      type: 'doubleTeacher',
      subTitle: subTitle ?? undefined,
      coverUrl: coverUrl ?? undefined,
    }),
  );
  return { follow, promote };
}
