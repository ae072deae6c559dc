import { useLoad } from '../../kit/loading/useLoad';
import { deviceStorage } from '../../services/login/deviceStorage';
import { queryLawyer } from './api';
import { stageOf } from './consultation';
import type { LegalAdviceInfo } from './records';

const KEY = 'LegalAdviceIsReview';

export interface LegalAdvice extends Readonly<LegalAdviceInfo> {
  /** The user has been told that a cancellation is under review. */
  isReviewKnown: boolean;
}

/** Whatever the device keeps while a cancellation is under review says that it is known, "false" too. */
async function isReviewKnown({ lawyerList }: LegalAdviceInfo): Promise<boolean> {
  if (stageOf(lawyerList?.[0]?.call) === 'review') return (await deviceStorage.get(KEY)) !== null;
  await deviceStorage.set(KEY, 'false');
  return false;
}

async function queryAdvice(): Promise<LegalAdvice> {
  const info = await queryLawyer();
  return { ...info, isReviewKnown: await isReviewKnown(info).catch(() => false) };
}

/** The company's lawyer, the consultations that are left, and the call that is bound. */
export function useLegalAdvice() {
  const advice = useLoad(queryAdvice, [], {
    loading: '',
    failed: '查询律师信息失败',
    onlyAfterChange: true,
  });
  const { value, setValue } = advice;
  const markReviewKnown = () => {
    setValue({ ...value, isReviewKnown: true });
    deviceStorage.set(KEY, 'true').catch(() => {});
  };
  return { advice, markReviewKnown };
}
