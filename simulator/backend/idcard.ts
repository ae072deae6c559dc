import { ApiFailure, withoutLogin, type ApiCall, type Handlers } from './handlers';
import regions from './data/regions.json';
import { storeFile } from './upload';

const zodiacs = ['猴', '鸡', '狗', '猪', '鼠', '牛', '虎', '兔', '龙', '蛇', '马', '羊'];
// Last day of each month's first sign, and the sign that follows it.
const signs: [number, string, string][] = [
  [19, '摩羯座', '水瓶座'],
  [18, '水瓶座', '双鱼座'],
  [20, '双鱼座', '白羊座'],
  [19, '白羊座', '金牛座'],
  [20, '金牛座', '双子座'],
  [21, '双子座', '巨蟹座'],
  [22, '巨蟹座', '狮子座'],
  [22, '狮子座', '处女座'],
  [22, '处女座', '天秤座'],
  [23, '天秤座', '天蝎座'],
  [22, '天蝎座', '射手座'],
  [21, '射手座', '摩羯座'],
];

/** What an identity number tells about its holder. */
function readNumber(cardNo: string) {
  const [, code, year, month, day, order] =
    /^(\d{6})(\d{4})(\d{2})(\d{2})(\d{3})[\dXx]$/.exec(cardNo) ?? [];
  if (!code) throw new ApiFailure('身份证号码有误，请检查');
  const province = regions.find(({ id }) => code.startsWith(id));
  const city = province?.children.find(({ id }) => code.startsWith(id));
  const [lastDay, before, after] = signs[Number(month) - 1] ?? [0, '', ''];
  return {
    cardNo,
    idcard: cardNo,
    birthday: `${year}-${month}-${day}`,
    age: new Date().getFullYear() - Number(year),
    sex: Number(order) % 2 ? '男' : '女',
    chineseZodiac: zodiacs[Number(year) % 12],
    constellation: Number(day) > lastDay ? after : before,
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

const stored = ({ db, files }: ApiCall): string => {
  if (!files[0]) throw new ApiFailure('请上传证件照片');
  return storeFile(db, files[0]);
};

const banks: [string, string][] = [
  ['62284', '中国农业银行'],
  ['62220', '中国工商银行'],
  ['62170', '中国建设银行'],
  ['62148', '招商银行'],
];

export const idcard: Handlers = {
  '/core/idcard/getIdCardFullInfo': (call) => ({ ...sampleCard(), imgUrl: stored(call) }),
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
    imgUrl: stored(call),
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
    const number = String(body.cardNumber ?? '').replaceAll(' ', '');
    const bankName = banks.find(([prefix]) => number.startsWith(prefix))?.[1];
    return bankName ? { bankName, type: '借记卡' } : null;
  },
};
