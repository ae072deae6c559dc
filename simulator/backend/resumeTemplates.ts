import type { ResumeTemplateRecord } from '../../src/settings/routes';
import { stored } from './database';
import type { Handlers } from './handlers';
import { listing } from './rows';
import { samplePicture } from './sample';

const names = ['简约蓝', '温馨橙', '清新绿', '商务灰', '经典红'];

/** Looks of a worker's résumé. The last one has no pictures yet. */
const templates = stored<ResumeTemplateRecord[]>(() =>
  names.map((name, index) => ({
    id: index + 1,
    name,
    templatePicVOList: Array.from({ length: index === names.length - 1 ? 0 : 2 }, (_, page) => ({
      url: samplePicture(`resume-page-${name}${page + 1}.png`),
      width: 750,
      height: 1500,
    })),
  })),
);

export const resumeTemplates: Handlers = { '/b/template/queryPageList': listing(templates) };
