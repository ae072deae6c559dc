import type { Option } from '../shared/worker/filterRecords';

const from =
  <V extends string | number>(first: V) =>
  (texts: string[]): Option<V>[] =>
    texts.map((text, index) => {
      const value = Number(first) + index;
      return { value: (typeof first === 'string' ? String(value) : value) as V, text };
    });

const rows = <V extends string | number>(pairs: [V, string][]): Option<V>[] =>
  pairs.map(([value, text]) => ({ value, text }));

const textsOf = (options: Option[]): string[] => options.map(({ text }) => text);

const zodiacs = ['鼠', '牛', '虎', '兔', '龙', '蛇', '马', '羊', '猴', '鸡', '狗', '猪'];
const signs =
  '白羊座 金牛座 双子座 巨蟹座 狮子座 处女座 天秤座 天蝎座 射手座 摩羯座 水瓶座 双鱼座'.split(' ');
const days = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];

/**
 * What stands in the résumé's choosers while the back end's own option set
 * (`AuntCommonOption`) is not there. Records hold the texts, never the values.
 */
export class AuntOptionData {
  static readonly passportType = ['外交护照', '公务护照', '普通护照'];

  static readonly salaryRange = [
    '2000-4000',
    '4000-6000',
    '6000-8000',
    '8000-10000',
    '10000-12000',
    '12000-14000',
    '14000-16000',
    '16000-18000',
    '18000-20000',
    '20000-25000',
    '25000-30000',
    '30000-35000',
    '35000-40000',
  ];

  static readonly education = from('0')(['不限', '小学以上', '初中以上', '高中以上', '本科以上']);
  static readonly educationTextList = textsOf(AuntOptionData.education.slice(1));

  static readonly chineseZodiac = zodiacs;
  static readonly ChineseZodiacList = from(1)(zodiacs);
  static readonly constellation = signs;
  static readonly ConstellationList = from(1)(signs);

  static readonly auntTypeList = from(1)(['正式阿姨', '潜在阿姨']);
  static readonly sexList = rows([
    [2, '女'],
    [1, '男'],
  ]);
  static readonly sex = textsOf(AuntOptionData.sexList);
  static readonly marriedList = from(0)(['未婚', '已婚', '离异', '丧偶']);

  static readonly cuisineList = [
    { value: 99, text: '本地菜' },
    ...from(0)(
      '上海菜 浙江菜 川菜 粤菜 江苏菜 东北菜 鲁菜 潮州菜 湘菜 面食 西餐 海鲜 煲汤 其他菜系'.split(
        ' ',
      ),
    ),
  ];
  static readonly cuisineTextList = textsOf(AuntOptionData.cuisineList);

  static readonly workTypeList = from(1)(['全职', '兼职']);
  static readonly mandarinAbleList = rows([
    ['3', '标准'],
    ['2', '一般'],
    ['1', '乡音'],
  ]);

  static readonly languageList = rows([
    ['100', '本地方言'],
    ['0', '普通话'],
    ['5', '四川话'],
    ['6', '上海话'],
    ['7', '东北话'],
    ['8', '广东话'],
    ['9', '客家话'],
    ['10', '闽南话'],
    ['1', '英语'],
    ['2', '德语'],
    ['3', '日语'],
    ['4', '韩语'],
    ['99', '其他语言'],
  ]);
  static readonly languageTextList = textsOf(AuntOptionData.languageList);

  static readonly cookAbleList = from('0')(['不会', '一般', '很好']);

  static readonly auntCertList = rows([
    ['21', '小儿推拿证'],
    ['22', '产后康复证'],
    ['11', '健康证'],
    ['1', '母婴护理证'],
    ['2', '营养师证'],
    ['3', '育婴师证'],
    ['4', '早教证'],
    ['6', '厨师证'],
    ['10', '驾驶证'],
    ['5', '家政服务员证'],
    ['7', '护理工上岗证'],
    ['8', '养老护理证'],
    ['12', '催乳师证'],
    ['13', '美国签证'],
    ['14', '英国签证'],
    ['15', '意大利签证'],
    ['16', '澳大利亚签证'],
    ['17', '加拿大签证'],
    ['18', '港澳通行证'],
    ['19', '管家证'],
    ['20', '面点师证'],
    ['99', '其他证书'],
  ]);
  /** Without the two certificates that head the list. */
  static readonly auntCertTextList = textsOf(AuntOptionData.auntCertList.slice(2));

  static readonly jobStatusList = from('0')(['待岗', '上工中', '培训中', '休假', '黑名单', '转行']);
  static readonly workTimeList = from('0')(['住家', '不住家', '全天', '上午', '下午', '不限']);
  static readonly evalList = from('0')(
    '素质高 好沟通 人品好 脾气好 形象好 干净利索 热情开朗 性格温和 老实本分'.split(' '),
  );

  static readonly weekList = ['日', '一', '二', '三', '四', '五', '六'];
  static readonly newWeekList = from(0)(days);

  static readonly workingLifeDataList = from(0)(Array.from({ length: 41 }, (_, n) => `${n}年`));
  static readonly workingLifeList = textsOf(AuntOptionData.workingLifeDataList);

  static readonly bloodTypeList = ['A型', 'B型', 'O型', 'AB型'];
  static readonly religionList = from(1)(
    '无 佛教 基督教 天主教 伊斯兰教 犹太教 印度教 其他'.split(' '),
  );
  static readonly religionTextList = textsOf(AuntOptionData.religionList);
  static readonly familyRelationList = ['配偶', '父母', '子女', '兄弟姐妹', '亲戚'];

  static readonly nationList = (
    '汉族 朝鲜族 赫哲族 达斡尔族 鄂伦春族 鄂温克族 蒙古族 回族 东乡族 保安族 撒拉族 土族 ' +
    '裕固族 俄罗斯族 乌兹别克族 塔塔尔族 锡伯族 哈萨克族 克尔克孜族 维吾尔族 塔吉克族 藏族 ' +
    '珞巴族 门巴族 纳西族 彝族 普米族 白族 傈僳族 怒族 独龙族 景颇族 阿昌族 德昂族 佤族 ' +
    '拉祜族 布朗族 傣族 基诺族 哈尼族 京族 黎族 毛南族 壮族 仫佬族 瑶族 侗族 苗族 水族 ' +
    '布依族 仡佬族 羌族 土家族 畲族 高山族 满族'
  ).split(' ');

  /** Divisions of the mainland under their GB/T 2260 codes. */
  static readonly provinceList = (
    '11北京市 12天津市 13河北省 14山西省 15内蒙古自治区 21辽宁省 22吉林省 23黑龙江省 31上海市 ' +
    '32江苏省 33浙江省 34安徽省 35福建省 36江西省 37山东省 41河南省 42湖北省 43湖南省 44广东省 ' +
    '45广西壮族自治区 46海南省 50重庆市 51四川省 52贵州省 53云南省 54西藏自治区 61陕西省 ' +
    '62甘肃省 63青海省 64宁夏回族自治区 65新疆维吾尔自治区'
  )
    .split(' ')
    .map((row) => ({ text: row.slice(2), id: Number(row.slice(0, 2)) }));
}
