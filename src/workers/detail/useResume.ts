import { useCallback, useEffect, useRef, useState } from 'react';
import { useLatest } from '../../kit/form/useLatest';
import { useNewest } from '../../kit/useNewest';
import type { UserInfo } from '../../services/config/globalValueConfig';
import { OperateStatisticsTypeEnum } from '../../services/enums';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import { goBackIfShown, type Navigation } from '../../services/navigation';
import { getShopInfo } from '../../services/publicTool/shop';
import type { ParamsOf } from '../../services/routeGroup';
import { loadAuntCommonOption, type AuntCommonOption } from '../AuntCommonOption';
import {
  CommenterType,
  countUse,
  queryAunt,
  queryCredit,
  queryEmployee,
  queryFeedbackEntries,
  queryRecommendedAunt,
  queryRights,
  queryShownComments,
  queryWorkerLevels,
  type FeedbackEntry,
  type Named,
} from '../api';
import type { AuntComment, AuntRecord } from '../records';
import { grantsDeletion, judgeReport } from './resumeChecks';

export type FeedbackOption = FeedbackEntry & { text: string };

/** What the screen knows so far; each answer fills its own part. */
export interface Resume {
  /** How the newest load of the record ended. */
  state: 'loading' | 'shown' | 'empty' | 'failed';
  aunt?: AuntRecord;
  /** The one who is logged in. */
  employee?: UserInfo;
  salaryLevels: Named[];
  /** 0 no report, 1 everything in it passed, 2 something did not. */
  creditState: 0 | 1 | 2;
  /** The same for the identity alone. */
  identityState: 0 | 1 | 2;
  customerComments: AuntComment[];
  teacherComments: AuntComment[];
  option?: AuntCommonOption;
  /** Absent until asked for; empty when there are none to choose from. */
  feedbackOptions?: FeedbackOption[];
  mayDelete: boolean;
}

const nothing: Resume = {
  state: 'loading',
  salaryLevels: [],
  creditState: 0,
  identityState: 0,
  customerComments: [],
  teacherComments: [],
  mayDelete: false,
};

const OPENING = 300;
const LEAVING = 1000;
const SECOND_WAVE = 1000;
const THIRD_WAVE = 1500;

const tellFailure = (failure: unknown) => MessageTips.showTips(failureText(failure));
const ignore = () => {};

const recordVisit = () => countUse(OperateStatisticsTypeEnum.BROWSE).catch(ignore);

/** Loads a résumé and, after it, everything that the screen adds to it. */
export function useResume(navigation: Navigation, params: Partial<ParamsOf<'AuntDetail'>>) {
  const { id, fromHeDan, isMergeOrderOtherPeopleRecommendAunt: isRecommended } = params;
  const [resume, setResume] = useState(nothing);
  const newest = useNewest();
  /** The one step that waits for its time: a load, or leaving after a failure. */
  const nextStep = useRef<ReturnType<typeof setTimeout>>(undefined);

  const hold = (part: Partial<Resume>) => setResume((held) => ({ ...held, ...part }));
  /** What belongs to the newest load of the record is dropped with it. */
  const follow = <T>(answer: Promise<T>) => newest(answer, 1);

  function checkCredit(idCard: string) {
    follow(queryCredit(idCard)).then((found) => hold(judgeReport(found)), tellFailure);
  }

  function loadRights() {
    follow(queryRights()).then((tree) => grantsDeletion(tree) && hold({ mayDelete: true }), ignore);
  }

  function loadEmployee() {
    follow(queryEmployee()).then(
      (employee) => hold({ employee: employee ?? undefined }),
      tellFailure,
    );
  }

  function loadSalaryLevels() {
    follow(queryWorkerLevels()).then(
      (page) => hold({ salaryLevels: page?.dataList ?? [] }),
      tellFailure,
    );
  }

  function loadComments(by: CommenterType, part: 'customerComments' | 'teacherComments') {
    follow(queryShownComments(id!, by)).then(
      (page) => hold({ [part]: page?.dataList ?? [] }),
      ignore,
    );
  }

  function loadFeedbackOptions() {
    setResume((held) =>
      held.feedbackOptions?.length === 0 ? { ...held, feedbackOptions: undefined } : held,
    );
    const keep = (found?: FeedbackEntry[] | null) =>
      setResume((held) => ({
        ...held,
        feedbackOptions:
          found?.map((entry) => ({ ...entry, text: entry.value ?? '' })) ??
          held.feedbackOptions ??
          [],
      }));
    follow(queryFeedbackEntries()).then(keep, (failure) => {
      tellFailure(failure);
      keep();
    });
  }

  const load = useLatest(async () => {
    clearTimeout(nextStep.current);
    hold({ state: 'loading' });
    let aunt;
    try {
      aunt = await newest(isRecommended ? queryRecommendedAunt(id!) : queryAunt(id!));
    } catch (failure) {
      MessageTips.hideLoading();
      tellFailure(failure);
      hold({ state: 'failed' });
      nextStep.current = setTimeout(() => goBackIfShown(navigation), LEAVING);
      return;
    }
    hold(aunt ? { state: 'shown', aunt } : { state: 'empty' });
    if (aunt) {
      if (aunt.identity?.idcard) checkCredit(aunt.identity.idcard);
      loadRights();
      loadEmployee();
      getShopInfo().catch(ignore);
      loadSalaryLevels();
    }
    // The timers outlive the screen: a short visit counts too.
    setTimeout(() => {
      loadAuntCommonOption((option) => hold({ option }));
      loadComments(CommenterType.customer, 'customerComments');
      loadComments(CommenterType.teacher, 'teacherComments');
    }, SECOND_WAVE);
    setTimeout(fromHeDan ? loadFeedbackOptions : recordVisit, THIRD_WAVE);
  });

  const loadLater = useCallback(
    (delay: number) => {
      clearTimeout(nextStep.current);
      nextStep.current = setTimeout(load, delay);
    },
    [load],
  );

  useEffect(() => {
    loadLater(OPENING);
    return () => clearTimeout(nextStep.current);
  }, [loadLater]);

  return { resume, load, loadLater, checkCredit, loadFeedbackOptions };
}
