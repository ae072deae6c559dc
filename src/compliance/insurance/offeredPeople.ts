import type { PolicyPerson } from './records';

/** People of a policy as the worker chooser offers them: they need not be among the company's workers. */
export const offeredPeople = (people: readonly PolicyPerson[]) =>
  people.map(({ goodsNo, insuredName, insuredNo }) => ({
    goodsNo: goodsNo ?? '',
    auntId: insuredNo ?? '',
    insuredName: insuredName ?? '',
    insuredNo: insuredNo ?? '',
    insuredMobile: '',
    auntHeadPhoto: '',
    identity: { idcard: insuredNo ?? '', name: insuredName ?? '' },
  }));
