import type { AuntRecord } from '../../src/shared/worker/records';
import { stored, type Database } from './database';
import type { Worker } from './people';
import { dayAt, pastTime, samplePicture } from './sample';

/** What a worker changed in her own résumé, waiting for the company's review. */
export interface SelfUpdate {
  /** Only the changed fields, in the shape of the résumé. */
  modifyInfo: AuntRecord;
  addTime: number;
}

const thorough = (): SelfUpdate => ({
  addTime: dayAt(-1, '20:16'),
  modifyInfo: {
    auntHeadPhoto: samplePicture('woman-40.jpg'),
    phone: '13810009999',
    age: 41,
    jobStatus: '待岗',
    workTime: '住家',
    jobIntensionsList: ['住家保姆', '育儿嫂'],
    identity: { permanentAddress: '安徽省阜阳市颍州区' },
    description: { description: '带过三个宝宝，会做辅食和早教游戏，希望找一户长期的家庭。' },
    detail: { education: '高中以上', height: '162', weight: '56', religion: '' },
    skills: {
      workingLife: 9,
      minExpectSalary: '7000',
      maxExpectSalary: '9000',
      auntCert: ['健康证', '育婴师证', '母婴护理证'],
      cookAble: '很好',
      cuisine: ['本地菜', '川菜', '煲汤'],
      language: ['普通话'],
      mandarinAble: '标准',
    },
    address: { province: '浙江省', city: '杭州市', district: '西湖区', houseNumber: '3 幢 602 室' },
    workingExperiencesList: [
      {
        serviceName: '育儿嫂',
        startTime: dayAt(-420),
        experienceDiscription: '照顾一对双胞胎，从六个月到一岁半，负责辅食、洗护和户外活动。',
      },
      {
        serviceName: '住家保姆',
        startTime: dayAt(-1200),
        endTime: dayAt(-430),
        experienceDiscription: '在滨江区一户五口之家负责三餐、保洁和接送孩子。',
      },
    ],
    photoVideo: {
      photos: [samplePicture('room-7.jpg'), samplePicture('room-12.jpg')],
      videos: [],
      certPhotos: [samplePicture('paper-育婴师证.jpg')],
    },
  },
});

const brief = (): SelfUpdate => ({
  addTime: pastTime(0, '07:42'),
  modifyInfo: { phone: '13810008888', skills: { auntCert: [] } },
});

const updates = stored(() => new Map<string, SelfUpdate>([['10001', thorough()]]));

/** The waiting update of a worker whose résumé says that there is one. */
export function selfUpdateOf(db: Database, worker: Worker): SelfUpdate | undefined {
  if (worker.lqResume?.syncState !== 0) return undefined;
  const id = String(worker.id);
  if (!updates(db).has(id)) updates(db).set(id, brief());
  return updates(db).get(id);
}

const isSection = (value: unknown) => !!value && typeof value === 'object' && !Array.isArray(value);

/** Writes the changed fields into the résumé. */
export function takeUpdate(worker: Worker, { age, ...changes }: AuntRecord): void {
  const held: Record<string, any> = worker;
  for (const [name, value] of Object.entries<any>(changes)) {
    held[name] = isSection(value) ? { ...held[name], ...value } : value;
  }
  if (age) worker.identity = { ...worker.identity, age };
}
