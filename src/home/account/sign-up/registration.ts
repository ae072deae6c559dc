import type { MapAddress } from '../../../kit/map/places';
import { deviceStorage } from '../../../services/deviceStorage';
import { request } from '../../../services/request/request';
import type { Id } from '../../../services/request/sent';

/** A company's sign-up as the back end keeps it, and the form that is filled in for it. */
export interface Registration extends Partial<Certificates> {
  companyName?: string;
  /** The administrator. */
  name?: string;
  phone?: string;
  chkcode?: string;
  loginPsw?: string;
  longitude?: string | number;
  latitude?: string | number;
  provinceId?: Id;
  province?: string;
  cityId?: Id;
  city?: string;
  districtId?: Id;
  district?: string;
  address?: string;
  /** Who recommended the product. */
  recommendName?: string;
  source?: number;
  auditInfo?: AuditInfo;
}

export interface AuditInfo {
  auditState?: number | string;
  auditStateComment?: string;
}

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
  const { companyName = '', name = '', phone = '', chkcode = '', loginPsw = '' } = form;
  const { recommendName = '', provinceId, cityId, districtId } = form;
  return {
    companyName,
    name,
    phone,
    chkcode,
    loginPsw,
    recommendName,
    longitude: picked?.longitude ?? form.longitude,
    latitude: picked?.latitude ?? form.latitude,
    province: picked?.province ?? form.province,
    city: picked?.city ?? form.city,
    district: picked?.district ?? form.district,
    address: picked?.address ?? form.address,
    provinceId,
    cityId,
    districtId,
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

const post = <T>(operation: string, body: object, showLoading = true) =>
  request.postNotToken<T>(`/core/customerregisterinfo/${operation}`, body, showLoading);

export const registrationApi = {
  query: (id: string, showLoading?: boolean) =>
    post<Registration | null>('query', { id }, showLoading),
  submitFirst: (record: Registration) => post<{ id?: Id } | null>('registerSubmit', record),
  submitAgain: (record: Registration & { id: string | null }) =>
    post<null>('certificateSubmit', record),
  queryLog: (id: string) => post<ReviewStep[] | null>('queryLogListByRegisterId', { id }),
};

export interface ReviewStep {
  logNodeComment?: string;
  logTime?: number | string;
  /** Empty unless the step refused the company. */
  auditRefuseReason?: string;
}
