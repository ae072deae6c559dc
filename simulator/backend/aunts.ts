import { madeOnce, stored, type Database } from './database';
import { createWorker, serviceProducts, workers, type Worker } from './people';
import { dayAt, pick, samplePicture, surnames } from './sample';

/** Besides the cast of `people.ts`, so that lists page and filters have something to find. */
const FURTHER = 3000;

const womenNames = (
  '秀兰 玉兰 桂香 淑华 春兰 凤英 丽君 巧云 雪梅 红英 美玲 翠芬 金凤 月琴 爱华 慧珍 素梅 艳红 ' +
  '兰芳 彩云 玉莲 秋霞 小琴 银花 海英 惠芳 建芬 腊梅 志芳 文秀 晓燕'
).split(' ');
const menNames = '建国 志明 永福 国强 海波 卫民 立新 根生 长青 德明 光辉'.split(' ');

const jobStates = ['待岗', '上工中', '待岗', '培训中', '上工中', '休假', '待岗', '上工中', '转行'];
const schooling = ['初中以上', '高中以上', '小学以上', '初中以上', '本科以上'];

function furtherWorker(db: Database, index: number): Worker {
  const sex = index % 14 === 3 ? 1 : 2;
  const given = pick(sex === 1 ? menNames : womenNames, index + Math.floor(index / 53));
  const worker = createWorker(db, index, pick(surnames, index) + given, sex);
  const [longitude, latitude] = worker.address.location as [number, number];
  const aside = (period: number) => (((index * 37) % period) - period / 2) / 6000;
  return {
    ...worker,
    address: { ...worker.address, location: [longitude + aside(199), latitude + aside(211)] },
    // In steps of their own, so that filters can be combined.
    jobStatus: pick(jobStates, Math.floor(index / 7)),
    workTime: pick(['住家', '不住家', '全天', '不限', '上午'], Math.floor(index / 11)),
    detail: { ...worker.detail, education: pick(schooling, Math.floor(index / 13)) },
    addTime: dayAt(-1 - (index % 900), `${8 + (index % 10)}:${10 + (index % 50)}`),
    updateTime: dayAt(-1 - (index % 397), `${8 + (index % 11)}:${10 + (index % 49)}`),
    evalSummary: { evalAvgScore: 0 },
    // Most are not followed, or the favourites would be no choice.
    followFlag: index % 211 ? 0 : 1,
  };
}

/** Résumés as staff really leave them behind: with gaps, odd papers and long texts. */
const unusual: ((worker: Worker) => Partial<Worker>)[] = [
  // Came with a passport and has no identity card.
  ({ identity }) => ({
    jobStatus: '待岗',
    identity: {
      ...identity,
      name: '玛丽亚·桑托斯',
      idcard: '',
      imgUrl: '',
      nation: '',
      nativePlaceProvince: '',
      nativePlaceCity: '',
      birthPlace: '菲律宾',
      permanentAddress: '',
      passportType: '普通护照',
      passportNationality: '菲律宾',
      passportNo: 'P0000000A',
      passportSignUnit: '菲律宾外交部',
      passportSignBeginDate: '2022-05-10',
      passportExpireDate: '2032-05-09',
      passportImgUrl: samplePicture('paper-护照.jpg'),
    },
  }),
  ({ photoVideo }) => ({ auntHeadPhoto: '', photoVideo: { ...photoVideo, photos: [] } }),
  // Entered in a hurry: a name and a number.
  ({ identity }) => ({
    auntHeadPhoto: '',
    jobStatus: '',
    workTime: '',
    jobIntensionsList: [],
    completionDegree: '10%',
    identity: { name: identity.name, sex: 2, age: identity.age, birthday: identity.birthday },
    detail: {},
    address: { province: '', city: '', district: '' },
    skills: { workingLife: 0, composite: [] },
    description: { description: '' },
    photoVideo: { photos: [], videos: [], certPhotos: [], innerPhotos: [] },
    workingExperiencesList: [],
    trainExperiencesList: [],
    familyMemberList: [],
    lqResume: null,
  }),
  () => ({ phone: '' }),
  ({ identity, skills, address }) => ({
    identity: { ...identity, name: '古丽巴哈尔·阿卜杜热合曼', nation: '维吾尔族' },
    jobIntensionsList: serviceProducts.map(({ name }) => name),
    shopName: '安心到家（杭州西湖文三路旗舰体验店）',
    description: {
      description:
        '从事家政服务十二年，先后在杭州、上海和苏州的六个家庭工作，擅长西北风味和江浙家常菜，会做辅食和月子餐。'.repeat(
          4,
        ),
    },
    // Another shop's certificate and skill: this shop's library lacks both.
    skills: {
      ...skills,
      auntCert: ['健康证', '高级母婴护理师职业技能等级证书', '小儿推拿证'],
      composite: [...(skills.composite ?? []), '双语早教陪伴', '高端别墅整理收纳'],
    },
    address: { ...address, address: '余杭塘路 2301 号杭州师范大学附属小区东苑北门传达室旁' },
  }),
  () => ({ warningCommentFlag: 1, jobStatus: '黑名单' }),
  // Has mended her résumé herself.
  () => ({ lqResume: { syncState: 0 } }),
];

const furtherWorkers = madeOnce((db) => {
  const first = workers(db).length;
  const further = Array.from({ length: FURTHER }, (_, index) => furtherWorker(db, first + index));
  unusual.forEach((change, index) => {
    const worker = further[index]!;
    Object.assign(worker, change(worker), { updateTime: dayAt(-1 - index, '20:30') });
  });
  return further;
});

/** How the reports of the first workers to the ministry stand; the others have none. */
const reports = Array.from({ length: 34 }, (_, index) =>
  index >= 31
    ? { state: 3, syncErrorMsg: '姓名与身份证号不一致' }
    : { state: [2, 0, 2, 1, 0][index % 5]!, syncErrorMsg: '' },
);

/** Every worker's résumé: the cast first, then those that only fill the lists. */
export const aunts = stored<Worker[]>((db) => {
  const all = [...workers(db), ...furtherWorkers()];
  reports.forEach((businessItem, index) => Object.assign(all[index]!, { businessItem }));
  return all;
});
