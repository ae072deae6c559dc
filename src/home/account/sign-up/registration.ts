import type { MapAddress } from '../../../kit/map/places';
import { deviceStorage } from '../../../services/login/deviceStorage';
import type { Id, Sent } from '../../../services/request/sent';

/** A company's sign-up as the back end keeps it, and the form that is filled in for it. */
export type Registration = Sent<
  Certificates & {
    companyName: string;
    /** The administrator. */
    name: string;
    phone: string;
    chkcode: string;
    loginPsw: string;
    longitude: string | number;
    latitude: string | number;
    provinceId: Id;
    province: string;
    cityId: Id;
    city: string;
    districtId: Id;
    district: string;
    address: string;
    /** Who recommended the product. */
    recommendName: string;
    source: number;
    auditInfo: AuditInfo;
  }
>;

export type AuditInfo = Sent<{
  auditState: number | string;
  auditStateComment: string;
}>;

export interface Certificates {
  /** Address of the photo. */
  businessLicense: string;
  creditCode: string;
  /** Address of the photo. */
  idcardFront: string;
  legalName: string;
  legalIdcard: string;
}

const FROM_APP = 1;

/** Where the company is, as the map chooser takes it. */
export function placeOf(record: Registration): MapAddress {
  const { province, city, district, address, longitude, latitude } = record;
  return {
    province: province ?? '',
    city: city ?? '',
    district: district ?? '',
    address: address ?? '',
    longitude: longitude ?? '',
    latitude: latitude ?? '',
    title: '',
  };
}

/** The record to submit. A place picked on the map has names but no region ids. */
export function recordOf(form: Registration, picked?: MapAddress): Registration {
  const idOf = (id?: Id | null) => (picked && id ? '' : id);
  return {
    companyName: form.companyName ?? '',
    name: form.name ?? '',
    phone: form.phone ?? '',
    chkcode: form.chkcode ?? '',
    loginPsw: form.loginPsw ?? '',
    recommendName: form.recommendName ?? '',
    longitude: picked?.longitude ?? form.longitude,
    latitude: picked?.latitude ?? form.latitude,
    province: picked?.province ?? form.province,
    city: picked?.city ?? form.city,
    district: picked?.district ?? form.district,
    address: picked?.address ?? form.address,
    provinceId: idOf(form.provinceId),
    cityId: idOf(form.cityId),
    districtId: idOf(form.districtId),
    source: FROM_APP,
  };
}

export function certificatesOf(record: Registration): Certificates {
  const { businessLicense, creditCode, idcardFront, legalName, legalIdcard } = record;
  return {
    businessLicense: businessLicense ?? '',
    creditCode: creditCode ?? '',
    idcardFront: idcardFront ?? '',
    legalName: legalName ?? '',
    legalIdcard: legalIdcard ?? '',
  };
}

const REGISTER_ID = 'registerId';

/** The sign-up that this phone began. It stays known, so that the company can follow its review. */
export const readRegisterId = () => deviceStorage.get(REGISTER_ID).catch(() => null);
export const keepRegisterId = (id: string) => deviceStorage.set(REGISTER_ID, id);

export type ReviewStep = Sent<{
  logNodeComment: string;
  logTime: number | string;
  /** Empty unless the step refused the company. */
  auditRefuseReason: string;
}>;
