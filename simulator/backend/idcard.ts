/*
 * Answers the paths that read identity cards, passports, licences and bank cards. Nothing is
 * recognised in a picture: those paths give fixed samples, some with the address of the stored
 * upload. Typed numbers are really evaluated, an identity number by `readNumber` and a bank card
 * number by its prefix, and the sample identity card is worked out from its number in the same
 * way.
 */
import { ageOf, signOf, zodiacOf } from './birthdays';
import { ApiFailure, withoutLogin, type Handlers } from './handlers';
import regions from './data/regions.json';
import { storeSingle } from './upload';

/** What an identity number tells about its holder. */
function readNumber(cardNo: string) {
  // Takes apart region, birthday and order number; the last character may be a digit or X.
  // 330199198806150025 gives region 330199, birthday 1988-06-15 and order 002.
  const [, code, year, month, day, order] =
    /^(\d{6})(\d{4})(\d{2})(\d{2})(\d{3})[\dXx]$/.exec(cardNo) ?? [];
  if (!code) throw new ApiFailure('身份证号码有误，请检查');
  const birthday = `${year}-${month}-${day}`;
  // Region ids are matched as beginnings of the six-digit code, and cities are sought only within
  // the province found. An unknown region gives empty names, not a failure.
  const province = regions.find(({ id }) => code.startsWith(id));
  const city = province?.children.find(({ id }) => code.startsWith(id));
  // An odd order number means a man and an even one a woman, so 002 gives 女.
  return {
    cardNo,
    idcard: cardNo,
    birthday,
    age: ageOf(birthday),
    sex: Number(order) % 2 ? '男' : '女',
    chineseZodiac: zodiacOf(Number(year)),
    constellation: signOf(Number(month), Number(day)),
    province: province?.name ?? '',
    city: city?.name ?? '',
    nativePlace: province?.name ?? '',
  };
}

// A woman of a district that does not exist, so that the card is nobody's.
const sampleCard = () => ({
  ...readNumber('330199198806150025'),
  name: '周玉梅',
  nation: '汉',
  address: '浙江省杭州市样例路 1 号',
});

const banks: [string, string][] = [
  ['62284', '中国农业银行'],
  ['62220', '中国工商银行'],
  ['62170', '中国建设银行'],
  ['62148', '招商银行'],
];

/**
 * Both uploads and typed numbers come here; `storeSingle` needs the whole call because it works
 * with the uploaded file.
 */
export const idcard: Handlers = {
  '/core/idcard/getIdCardFullInfo': (call) => ({ ...sampleCard(), imgUrl: storeSingle(call) }),
  '/core/idcard/getIdCardBaseInfo': ({ body }) => readNumber(String(body.idcard)),
  '/core/passport/getPassportInfo': (call) => ({
    name: 'ZHOU YUMEI',
    no: 'E00000000',
    sex: 2,
    birthday: '1988-06-15',
    nationality: '中国',
    signUnit: '国家移民管理局',
    signBeginDate: '2021-03-01',
    expireDate: '2031-02-28',
    imgUrl: storeSingle(call),
  }),

  '/core/idcard/getIdCardInfoByPic': withoutLogin(sampleCard),
  '/core/idcard/getBusinessLicenseByPic': withoutLogin(() => ({
    creditCode: '91330100MA2SAMPLE1',
    name: '杭州样例家政服务有限公司',
  })),

  '/core/bankCard/ocrBankCardInfo': () => ({
    cardNumber: '6222 0200 0000 0000 000',
    bankName: '中国工商银行',
    type: '借记卡',
  }),
  '/core/bankCard/getBankCardInfo': ({ body }) => {
    // Card numbers may come in groups, as the sample answer above has them: '6222 0200 …' must
    // become '62220200…' before the prefix 62220 can match.
    const number = String(body.cardNumber ?? '').replaceAll(' ', '');
    const bankName = banks.find(([prefix]) => number.startsWith(prefix))?.[1];
    // An unknown prefix is answered with null, so the caller can tell it from a failure.
    return bankName ? { bankName, type: '借记卡' } : null;
  },
};
