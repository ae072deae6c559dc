import { useEffect, useMemo } from 'react';
import { useLatest } from '../../kit/useLatest';
import { useLoad } from '../../kit/loading/useLoad';
import { useElapsed } from '../../kit/time/useElapsed';
import { OperateStatisticsTypeEnum } from '../../services/enums';
import { getShopInfo } from '../../services/publicTool/shop';
import type { ParamsOf } from '../../services/navigation/routeGroup';
import { queryMe } from '../../services/staff';
import { queryNewestReport } from '../../shared/credit/api';
import { queryRecommendedAunt } from '../../shared/merged-order/api';
import { loadAuntCommonOption } from '../../shared/worker/AuntCommonOption';
import {
  CommenterType,
  countUse,
  queryAunt,
  queryRights,
  queryShownComments,
  queryWorkerLevels,
} from '../api';
import { grantsDeletion, judgeReport } from './resumeChecks';

/** What the screen adds to the record. */
export type ResumeExtras = ReturnType<typeof useResume>['extras'];

/** Milliseconds: the record waits for the screen to slide in, the rest for the record to be drawn. */
const OPENING = 300;
const SECOND_WAVE = 1000;
const THIRD_WAVE = 1500;

const ignore = () => {};

/** Loads a résumé, and after it everything that the screen adds. */
export function useResume(params: ParamsOf<'AuntDetail'>) {
  const { id, fromHeDan, isMergeOrderOtherPeopleRecommendAunt: isRecommended } = params;
  const isOpen = useElapsed(OPENING);
  const record = useLoad(
    () => (isRecommended ? queryRecommendedAunt(id) : queryAunt(id)),
    isOpen && [id, isRecommended],
  );
  const { value: aunt } = record;
  const idcard = aunt?.identity?.idcard;
  const isDrawn = useElapsed(SECOND_WAVE, !!aunt);

  const quiet = { quiet: true };
  const { value: report } = useLoad(queryNewestReport, idcard && [idcard]);
  const rights = useLoad(queryRights, [], { quiet: true, byHand: true });
  const { value: employee } = useLoad(queryMe, !!aunt && []);
  const { value: levels } = useLoad(queryWorkerLevels, !!aunt && []);
  const { customer, teacher } = CommenterType;
  const { value: customers } = useLoad(queryShownComments, isDrawn && [id, customer], quiet);
  const { value: option } = useLoad(loadAuntCommonOption, isDrawn && [], quiet);
  const { value: teachers } = useLoad(queryShownComments, isDrawn && [id, teacher], quiet);

  const visit = useLatest(() => {
    rights.load();
    getShopInfo().catch(ignore);
    // This timer outlives the screen: a short visit counts too.
    if (!fromHeDan) {
      setTimeout(() => countUse(OperateStatisticsTypeEnum.BROWSE).catch(ignore), THIRD_WAVE);
    }
  });
  useEffect(() => {
    if (aunt) visit();
  }, [aunt, visit]);

  const extras = useMemo(
    () => ({
      ...judgeReport(report),
      mayDelete: grantsDeletion(rights.value),
      employee,
      salaryLevels: levels?.dataList ?? [],
      customerComments: customers?.dataList ?? [],
      teacherComments: teachers?.dataList ?? [],
      option,
    }),
    [report, rights.value, employee, levels, customers, teachers, option],
  );
  return { record, extras };
}
