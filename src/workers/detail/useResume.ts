import { useEffect, useState } from 'react';
import { useLatest } from '../../kit/form/useLatest';
import { useLoad } from '../../kit/useLoad';
import { useNewest } from '../../kit/useNewest';
import type { UserInfo } from '../../services/globalValueConfig';
import { OperateStatisticsTypeEnum } from '../../services/enums';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import { getShopInfo } from '../../services/publicTool/shop';
import type { ParamsOf } from '../../services/routeGroup';
import { queryMe } from '../../services/staff';
import {
  CommenterType,
  countUse,
  queryAunt,
  queryRights,
  queryShownComments,
  queryWorkerLevels,
  type Named,
} from '../api';
import { loadAuntCommonOption, type AuntCommonOption } from '../../shared/worker/AuntCommonOption';
import type { AuntComment, AuntRecord } from '../../shared/worker/records';
import { grantsDeletion, judgeReport } from './resumeChecks';
import { queryRecommendedAunt } from '../../shared/merged-order/api';
import { queryNewestReport } from '../../shared/credit/api';

/** What the screen adds to the record; each answer fills its own part. */
export interface ResumeExtras {
  employee?: UserInfo | null;
  salaryLevels: Named[];
  /** 0 no report, 1 everything in it passed, 2 something did not. */
  creditState: 0 | 1 | 2;
  /** The same for the identity alone. */
  identityState: 0 | 1 | 2;
  customerComments: AuntComment[];
  teacherComments: AuntComment[];
  option?: AuntCommonOption;
  mayDelete: boolean;
}

const nothing: ResumeExtras = {
  salaryLevels: [],
  creditState: 0,
  identityState: 0,
  customerComments: [],
  teacherComments: [],
  mayDelete: false,
};

/** Milliseconds: the record waits for the screen to slide in, the rest for the record to be drawn. */
const OPENING = 300;
const SECOND_WAVE = 1000;
const THIRD_WAVE = 1500;

const tellFailure = (failure: unknown) => MessageTips.showTips(failureText(failure));
const ignore = () => {};

/** Loads a résumé and, after each arrival of it, everything that the screen adds. */
export function useResume(params: ParamsOf<'AuntDetail'>) {
  const { id, fromHeDan, isMergeOrderOtherPeopleRecommendAunt: isRecommended } = params;
  const [isOpen] = useState(() => new Promise((resolve) => setTimeout(resolve, OPENING)));
  const record = useLoad(async () => {
    await isOpen;
    return isRecommended ? queryRecommendedAunt(id) : queryAunt(id);
  }, [isOpen, isRecommended, id]);
  const [extras, setExtras] = useState(nothing);
  const newest = useNewest();

  const hold = (part: Partial<ResumeExtras>) => setExtras((held) => ({ ...held, ...part }));
  /** Side by side, like the pages of a list, and no more once the screen has closed. */
  function fill<Answer>(
    answer: Promise<Answer>,
    partOf: (answer: Answer) => Partial<ResumeExtras>,
    onFailure = tellFailure,
  ) {
    newest(answer, 1).then((found) => hold(partOf(found)), onFailure);
  }

  const checkCredit = ({ identity }: AuntRecord) => {
    if (identity?.idcard) fill(queryNewestReport(identity.idcard), judgeReport);
  };

  const loadExtras = useLatest((aunt: AuntRecord) => {
    checkCredit(aunt);
    fill(queryRights(), (tree) => (grantsDeletion(tree) ? { mayDelete: true } : {}), ignore);
    fill(queryMe(), (employee) => ({ employee }));
    getShopInfo().catch(ignore);
    fill(queryWorkerLevels(), (page) => ({ salaryLevels: page?.dataList ?? [] }));
    // The timers outlive the screen: a short visit counts too.
    setTimeout(() => {
      loadAuntCommonOption((option) => hold({ option }));
      fill(
        queryShownComments(id, CommenterType.customer),
        (page) => ({ customerComments: page?.dataList ?? [] }),
        ignore,
      );
      fill(
        queryShownComments(id, CommenterType.teacher),
        (page) => ({ teacherComments: page?.dataList ?? [] }),
        ignore,
      );
    }, SECOND_WAVE);
    if (!fromHeDan) {
      setTimeout(() => countUse(OperateStatisticsTypeEnum.BROWSE).catch(ignore), THIRD_WAVE);
    }
  });
  const { value: aunt } = record;
  useEffect(() => {
    if (aunt) loadExtras(aunt);
  }, [aunt, loadExtras]);

  return { record, extras, checkCredit };
}
