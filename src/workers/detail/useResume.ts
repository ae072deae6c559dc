import { useCallback, useEffect, useRef, useState } from 'react';
import { getUrl } from '../../app/urlRegistry';
import { useLatest } from '../../kit/form/useLatest';
import { useNewest } from '../../kit/useNewest';
import { HTTP_LqMergeWorkOrder } from '../../merged-orders/routes';
import { globalValueConfig, type UserInfo } from '../../services/config/globalValueConfig';
import { OperateStatisticsModuleEnum, OperateStatisticsTypeEnum } from '../../services/enums';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import { goBackIfShown, type Navigation } from '../../services/navigation';
import { getShopInfo } from '../../services/publicTool/shop';
import { request } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import type { ParamsOf } from '../../services/routeGroup';
import { loadAuntCommonOption, type AuntCommonOption } from '../AuntCommonOption';
import type { AuntComment, AuntRecord } from '../records';
import { HTTP_AuntManage } from '../routes';
import { grantsDeletion, judgeReport, type CreditReport, type PowerTree } from './resumeChecks';

interface DictionaryEntry {
  key: Id;
  value: string;
}

export interface FeedbackOption extends DictionaryEntry {
  text: string;
}

interface SalaryLevel {
  id: Id;
  name: string;
}

/** What the screen knows so far; each answer fills its own part. */
export interface Resume {
  /** How the newest load of the record ended. */
  state: 'loading' | 'shown' | 'empty' | 'failed';
  aunt?: AuntRecord;
  /** The one who is logged in. */
  employee?: UserInfo;
  salaryLevels: SalaryLevel[];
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

type Page<Row> = { dataList?: Row[] } | null;

const OPENING = 300;
const LEAVING = 1000;
const SECOND_WAVE = 1000;
const THIRD_WAVE = 1500;

const tellFailure = (failure: unknown) => MessageTips.showTips(failureText(failure));
const ignore = () => {};

const recordVisit = () =>
  request
    .post('/b/operatestatistics/add', {
      module: OperateStatisticsModuleEnum.RESUME,
      operateType: OperateStatisticsTypeEnum.BROWSE,
      shopId: globalValueConfig.shopCode,
    })
    .catch(ignore);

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
    const report = request.get<CreditReport | null>('/b/report/queryCreditByIdCard', { idCard });
    follow(report).then((found) => hold(judgeReport(found)), tellFailure);
  }

  function loadRights() {
    const tree = request.post<PowerTree | null>('/b/powergroup/queryTree', {
      pid: 101,
      appType: 3,
    });
    follow(tree).then((found) => grantsDeletion(found) && hold({ mayDelete: true }), ignore);
  }

  function loadEmployee() {
    follow(request.post<UserInfo | null>('/b/employee/query', {})).then(
      (employee) => hold({ employee: employee ?? undefined }),
      tellFailure,
    );
  }

  function loadSalaryLevels() {
    const page = request.post<Page<SalaryLevel>>('/b/auntlevel/queryPageList', { pageSize: 100 });
    follow(page).then((found) => hold({ salaryLevels: found?.dataList ?? [] }), tellFailure);
  }

  function loadComments(commenterType: number, part: (comments: AuntComment[]) => Partial<Resume>) {
    const page = request.post<Page<AuntComment>>('/b/auntcomment/displayList', {
      auntId: id,
      pageSize: 100,
      commenterType,
    });
    follow(page).then((found) => hold(part(found?.dataList ?? [])), ignore);
  }

  function loadFeedbackOptions() {
    setResume((held) =>
      held.feedbackOptions?.length === 0 ? { ...held, feedbackOptions: undefined } : held,
    );
    const options = request.get<DictionaryEntry[] | null>('/b/collaorder/queryDictionary', {
      type: 'RESUME_FEEDBACK',
    });
    const keep = (found?: DictionaryEntry[] | null) =>
      setResume((held) => ({
        ...held,
        feedbackOptions:
          found?.map((entry) => ({ ...entry, text: entry.value })) ?? held.feedbackOptions ?? [],
      }));
    follow(options).then(keep, (failure) => {
      tellFailure(failure);
      keep();
    });
  }

  const load = useLatest(async () => {
    clearTimeout(nextStep.current);
    hold({ state: 'loading' });
    const record: Promise<AuntRecord | null> = isRecommended
      ? request.post(getUrl(HTTP_LqMergeWorkOrder.mergeOrderOtherPeopleRecommendAuntDetail), {
          resumeUserId: id,
        })
      : request.post(getUrl(HTTP_AuntManage.queryAuntDetail), { id });
    let aunt;
    try {
      aunt = await newest(record);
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
      loadComments(1, (customerComments) => ({ customerComments }));
      loadComments(3, (teacherComments) => ({ teacherComments }));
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
