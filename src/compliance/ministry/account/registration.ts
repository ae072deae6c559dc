import { settings } from '../../../config/settings';
import type { MinistryBusinessInfo, Registration } from '../records';

/** What the form begins with. The legal person is who recovers the password, unless changed. */
export const firstRegistration = (info: MinistryBusinessInfo): Registration => ({
  companyName: info.companyName,
  creditCode: info.creditCode,
  legalName: info.legalName,
  legalIdcard: info.legalIdcard,
  province: '',
  city: '',
  district: '',
  name: info.legalName,
  idcard: info.legalIdcard,
  idcardBeginDate: '',
  idcardYears: 5,
  email: '',
  verificationCode: '',
  phone: info.phone,
  codeKey: '',
});

/** The form holds the bare QQ number. */
export const asSent = (registration: Registration): Registration => ({
  ...registration,
  email: `${registration.email}@${settings.ministry.qqMailDomain}`,
});

/** For how long an identity card is valid; 0 has no end. */
export const validities = [
  { text: '5年', value: 5 },
  { text: '10年', value: 10 },
  { text: '20年', value: 20 },
  { text: '长期', value: 0 },
];
