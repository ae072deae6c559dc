import { resized, SIZE_240 } from '../../look/pictures';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import type { Id } from '../../services/request/sent';
import type { AuntRecord, ChosenAunt, ChooseAuntItem } from '../../shared/worker/records';

export function itemOf(aunt: AuntRecord, selected?: Id): ChooseAuntItem {
  const identity = aunt.identity ?? {};
  return {
    auntId: aunt.id ?? '',
    insuredName: identity.name ?? '',
    insuredMobile: aunt.phone ?? '',
    insuredNo: identity.idcard ?? '',
    auntHeadPhoto: aunt.auntHeadPhoto
      ? resized(aunt.auntHeadPhoto, SIZE_240)
      : viewStyle.getAuntAvatar(identity.sex),
    goodsNo: aunt.goodsNo ?? '',
    checked: isSame(aunt.id, selected),
    jobIntensionsList: aunt.jobIntensionsList ?? [],
    recommendFlag: aunt.recommendFlag ?? false,
    age: identity.age ?? '',
    skills: aunt.skills ?? {},
    identity,
    jobStatus: aunt.jobStatus ?? '',
    description: aunt.description ?? {},
    detail: aunt.detail ?? {},
  };
}

/** The worker as a single choice hands her back. */
export function chosenAlone(item: ChooseAuntItem): ChosenAunt {
  const idcard = item.identity?.idcard;
  return {
    auntId: item.auntId,
    name: item.insuredName,
    phone: item.insuredMobile,
    idcard,
    headPhoto: item.auntHeadPhoto,
    goodsNo: item.goodsNo ?? '',
    insuredName: item.insuredName || '',
    insuredMobile: item.insuredMobile || '',
    insuredNo: idcard || '',
    auntHeadPhoto: item.auntHeadPhoto || '',
  };
}

/** The worker as one of several: the whole row, with the five fields that openers read. */
export const chosenAmong = (item: ChooseAuntItem) => ({
  ...item,
  goodsNo: item.goodsNo ?? '',
  auntId: item.auntId,
  name: item.insuredName,
  phone: item.insuredMobile,
  idcard: item.identity?.idcard,
  headPhoto: item.auntHeadPhoto,
});

export interface ChoiceRules {
  selectedMaxCount?: number;
  passIdcard?: boolean;
  needCheckMobile?: boolean;
}

/** Why a tapped worker can't be taken. The last two hold for one who is chosen already, too. */
export function refusalOf(
  item: ChooseAuntItem,
  isChosen: boolean,
  count: number,
  { selectedMaxCount = -1, passIdcard, needCheckMobile }: ChoiceRules,
  callName: string,
): string | undefined {
  if (selectedMaxCount > 0 && !isChosen && count >= selectedMaxCount) {
    return `最多选择${selectedMaxCount}个阿姨哦`;
  }
  if (!item.identity?.idcard && !passIdcard) return `此${callName}无身份证信息，请先完善！`;
  if (needCheckMobile && !item.insuredMobile) return `此${callName}无手机号码信息，请先完善！`;
  return undefined;
}
