import { useLoad } from '../../kit/loading/useLoad';
import { usePoster } from '../../kit/usePoster';
import { Failure, silentFailure } from '../../services/failure';
import { knowSharer } from '../../services/sharing/knowSharer';
import type { Id } from '../../services/request/sent';
import { querySharer } from '../../services/staff';
import { pageQuery } from '../../services/sharing/pageAddress';
import { queryPromotion } from './api';
import { composePosters, courseLayout, schoolLayout } from './composePosters';
import { coursePage, SCHOOL_PAGE, sharerParams } from './sharer';

async function loadPromotion(courseId?: Id) {
  const [employee] = await Promise.all([querySharer(), knowSharer()]).catch(() => {
    // Without the employee there are no posters, which is all that tells of it.
    throw silentFailure();
  });
  return { employee, info: await queryPromotion(courseId) };
}

interface Promoted {
  /** The school's own posters are laid out in another way than those of courses. */
  isSchool?: boolean;
  courseId?: Id;
  /** "doubleTeacher" for a course of the cloud classroom. */
  type?: string;
  /** Which of the posters is shown. */
  index?: number;
  /** Told when there is none. */
  missing: string;
}

/** Posters of the signed-in employee, and texts to go with them. The plain posters show until they are put together. */
export function usePromotion({ isSchool = false, courseId, type, index = 0, missing }: Promoted) {
  const promotion = useLoad(loadPromotion, [courseId], { loading: '', once: true });
  const { value, failure } = promotion;
  // What is not told at the opening has no words for the tap either.
  const toldFailure = failure?.message ? failure : undefined;

  const composed = useLoad(
    composePosters,
    value
      ? [
          value?.info?.posterImages ?? [],
          {
            layout: isSchool ? schoolLayout : courseLayout,
            companyName: value?.employee?.companyName ?? '',
            content: pageQuery({ ...sharerParams(), ...(courseId && { id: courseId }) }),
            page: courseId ? coursePage(type) : SCHOOL_PAGE,
          },
        ]
      : false,
    { once: true },
  );
  const { send } = usePoster({
    from: [{ ...promotion, failure: toldFailure ?? new Failure(missing) }, composed],
    code: false,
    take() {
      const poster = composed.value?.[Math.min(index, composed.value.length - 1)];
      if (!poster) throw new Failure(missing);
      return poster;
    },
  });
  return {
    /** Why there are no posters, in their place. */
    from: promotion,
    posters: composed.value ?? value?.info?.posterImages ?? [],
    contents: value?.info?.contents ?? [],
    cardPicture: value?.info?.wechatShareImage,
    /** Hands on the shown poster. */
    send,
  };
}
