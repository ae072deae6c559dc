import { urlRow, urlsOf } from '../../services/navigation/urlTable';
import type { Id, Sent } from '../../services/request/sent';
import { ask, set } from '../../services/request/request';
import type { AuntRecord } from '../worker/records';

export const URLConfig_LqMergeWorkOrder = [
  urlRow(
    'mergeOrderOtherPeopleRecommendAuntDetail',
    '/b/collaorder/queryResumeDetail',
    '查询合单别人推荐家政员详情',
    'AuntDetail',
  ),
];

const urls = urlsOf(URLConfig_LqMergeWorkOrder);

/** A choice of one of the square's own dictionaries. */
export interface OrderDictEntry {
  key: Id;
  value: string;
  /** The value once more, as a chosen city has it. */
  text?: string;
}

type DictionaryType =
  | 'ORDER_TYPE'
  | 'SALARY_DESC'
  | 'QUICK_WORD'
  | 'CITY'
  | 'REPORT_TYPE'
  | 'RESUME_FEEDBACK'
  | 'OFFICIAL_ACCOUNT_QR';

export const queryDictionary = async (type: DictionaryType) =>
  (
    (await ask<OrderDictEntry[] | null>(
      '/b/collaorder/queryDictionary',
      { type },
      { method: 'GET' },
    )) ?? []
  )
    // One without a name can't be chosen.
    .filter(({ value }) => value);

/** The résumé of another company's worker, as a merged order recommends her. */
export const queryRecommendedAunt = (resumeUserId: Id) =>
  ask<RecommendedAunt | null>(urls.mergeOrderOtherPeopleRecommendAuntDetail, {
    resumeUserId,
  });

export const sendFeedback = (answer: { feedback: Id; orderId?: Id; resumeUserId?: Id }) =>
  set('/b/collaorder/resumeFeedback', answer);

/** A worker as another company recommends her, with more than the company's own résumés tell. */
export type RecommendedAunt = AuntRecord &
  Sent<{
    /** Of the employee who recommends her. */
    recommendUserPhone: string;
    detail: { childrenAge: string; spouseJob: string };
    description: { recommendReason: string };
  }>;
