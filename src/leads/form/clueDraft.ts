/*
 * Converts a lead between its three shapes: what a stored lead or a prefill delivers, the draft
 * that the form edits, and the body that is sent. `newDraft` or `draftOf` starts the form,
 * `refusalOf` decides whether the draft may be saved, and `bodyOf` then fills the gaps with
 * defaults. The functions keep no state and leave their arguments unchanged.
 */
import { namedAddress, type MapAddress } from '../../kit/map/places';
import type { ParamsOf } from '../../services/navigation/routeGroup';
import { isDigits, isEmpty, isIdNumber } from '../../services/values/checks';
import { firstGraphemes } from '../../services/values/graphemes';
import type { ClueBody } from '../api';
import type { ClueInfo } from '../../shared/lead/records';
import { ProductExtandTypeEnum } from './extendParams';

export type Requirement = NonNullable<ClueInfo['requireParam']>;
export type Family = NonNullable<ClueInfo['customerParam']>;

/** A lead as the form holds it. A new one has no id yet. */
export interface ClueDraft extends Partial<ClueInfo> {
  /**
   * Both sections are required here, so rows and checks can read and spread them without asking
   * whether they exist.
   */
  requireParam: Requirement;
  customerParam: Family;
}

/** Characters of a customer's name. */
export const NAME_LENGTH = 15;

type Prefill = NonNullable<ParamsOf<'ClueAdd'>>['otherParams'];

/**
 * A prefilled name is cut to the length that the name field allows. Without a prefill the three
 * fields are simply missing.
 */
export const newDraft = ({ nickName, phone, source }: Prefill = {}): ClueDraft => ({
  customerName: firstGraphemes(nickName, NAME_LENGTH),
  customerPhone: phone,
  source,
  requireParam: {},
  customerParam: {},
});

/**
 * A stored lead may lack either section; an empty object takes its place.
 */
export const draftOf = (clue: ClueInfo): ClueDraft => ({
  ...clue,
  requireParam: clue.requireParam ?? {},
  customerParam: clue.customerParam ?? {},
});

/** Delivered by the partner platform, which names no source. */
const isPartners = ({ platform }: ClueDraft) => platform === 'dovrik';

/** Why the lead can't be saved yet. */
export function refusalOf(clue: ClueDraft): string | undefined {
  // The first objection wins, so the order below is the order in which the user is told. With both
  // source and name missing, the source is asked for first.
  const { houseArea, idcard } = clue.customerParam;
  if (!clue.productList?.length) return '请选择需求';
  if (isEmpty(clue.source) && !isPartners(clue)) return '请选择来源';
  if (isEmpty(clue.customerName)) return '请输入姓名';
  if (isEmpty(clue.customerPhone)) return '请输入电话';
  // House area and card number are optional: they are checked only when something was entered.
  if (houseArea && !isDigits(houseArea)) return '雇主家庭面积请输入正整数';
  if (idcard && !isIdNumber(idcard)) return '请输入正确身份证号码';
  return undefined;
}

/**
 * Services shrink to their ids, and missing texts become empty ones, except `followUserId`, which
 * stays undefined. A partner's lead passes `refusalOf` without a source and gets a fixed one here.
 */
export const bodyOf = (clue: ClueDraft): ClueBody => ({
  productIdList: (clue.productList ?? []).map(({ id }) => id),
  customerPhone: clue.customerPhone ?? '',
  customerName: clue.customerName ?? '',
  dealUserId: clue.dealUserId ?? '',
  followUserId: clue.followUserId ?? undefined,
  province: clue.province ?? '',
  city: clue.city ?? '',
  district: clue.district ?? '',
  address: clue.address ?? '',
  houseNumber: clue.houseNumber ?? '',
  longitude: clue.longitude ?? 0,
  latitude: clue.latitude ?? 0,
  remark: String(clue.remark ?? '').trim(),
  source: isPartners(clue) ? 'Dovrik' : (clue.source ?? ''),
  requireParam: clue.requireParam,
  customerParam: clue.customerParam,
  extendParamBeanList: (clue.extendParamList ?? []).map((param) => ({
    paramKey: param.paramKey ?? '',
    paramName: param.paramName ?? '',
    paramType: param.paramType ?? ProductExtandTypeEnum.text,
    paramValue: param.paramValue ?? '',
  })),
});

/** A place that was found on the map. */
export function placeOf(place: MapAddress) {
  // The door number is emptied because it belonged to the former place. Coordinates may arrive as
  // texts; whatever gives no number becomes 0, the same default as in `bodyOf`.
  const { province, city, district } = place;
  return {
    province,
    city,
    district,
    houseNumber: '',
    address: namedAddress(place),
    longitude: Number(place.longitude) || 0,
    latitude: Number(place.latitude) || 0,
  };
}
