import type { AuntRecord, ChosenAunt } from '../../shared/worker/records';
import type { ModuleSetting, ShopTemplate } from './records';

const NEWEST = 1;
/** Option of a module whose workers are chosen by hand. */
export const BY_HAND = 2;
const HIDDEN = 3;

type Rule = 'showAuntRule' | 'auntModuleRule' | 'comment' | 'knowledge';

/** A part of the site's page, and what the user can set for it. */
export interface SiteModule {
  rule: Rule;
  title: string;
  /** By the numbers under which the back end stores them. */
  options: { value: number; text: string; explanation?: string }[];
  picture: string;
  workers?: {
    field: 'showAuntIdList' | 'auntModuleIdList';
    most: number;
    /** Said when none is chosen. */
    missing: string;
  };
}

const without = (name: string) => `关闭后，微网站上将不展示【${name}】模块;`;
const EXCLUDED = '（会自动排除掉没有简历头像、黑名单的阿姨）';
const MOST_SHOWN = '为了保护你的数据，微网站的阿姨数据最多展示100条;';

/** In the order of the screen; `worker` is the company's word for its workers. */
export function siteModules(worker: string): SiteModule[] {
  const workerOptions = (amount: string) => [
    {
      value: NEWEST,
      text: `最近更新的${worker}`,
      explanation: `按照更新时间，展示最近更新的${EXCLUDED}，${amount}`,
    },
    {
      value: BY_HAND,
      text: `自定义选择${worker}`,
      explanation: `展示你所选的阿姨${EXCLUDED}，${amount}`,
    },
    { value: HIDDEN, text: '不展示该模块', explanation: without('推荐阿姨') },
  ];
  return [
    {
      rule: 'showAuntRule',
      title: '优秀推荐模块',
      options: workerOptions('最多9个;'),
      picture: 'recommend_aunt_example.png',
      workers: {
        field: 'showAuntIdList',
        most: 9,
        missing: '优秀推荐模块选中阿姨列表不能为空',
      },
    },
    {
      rule: 'auntModuleRule',
      title: `${worker}模块`,
      options: workerOptions(MOST_SHOWN),
      picture: 'aunt_module_example.png',
      workers: {
        field: 'auntModuleIdList',
        most: 100,
        missing: '管家模块选中阿姨列表不能为空',
      },
    },
    {
      rule: 'comment',
      title: '评价模块',
      options: [
        {
          value: 1,
          text: '简历上可以对外显示的评价',
          explanation: '开启后，将展示全部可对外显示的阿姨评价;',
        },
        { value: 2, text: '不展示该模块', explanation: without('评价') },
      ],
      picture: 'comment_example.png',
    },
    {
      rule: 'knowledge',
      title: '知识模块',
      options: [
        { value: 1, text: '收藏的热文', explanation: without('知识') },
        { value: 2, text: '不展示该模块' },
      ],
      picture: 'knowledge_example.png',
    },
  ];
}

/** A worker chosen by hand. One that could not be loaded is known by the id alone. */
export type SiteWorker = Partial<ChosenAunt> & Pick<ChosenAunt, 'auntId'>;

export const workerOf = (aunt: AuntRecord & { name?: string | null }): SiteWorker => ({
  auntId: aunt.id!,
  name: aunt.name || aunt.identity?.name || '',
  phone: aunt.phone ?? '',
  idcard: aunt.identity?.idcard,
  headPhoto: aunt.auntHeadPhoto ?? '',
  auntHeadPhoto: aunt.auntHeadPhoto ?? '',
  identity: aunt.identity,
});

/** What the screen holds: an option of each module, and the workers chosen by hand. */
export interface ModuleDraft extends Record<Rule, number> {
  showAuntIdList: SiteWorker[];
  auntModuleIdList: SiteWorker[];
}

export function draftOf(template: ShopTemplate): ModuleDraft {
  const optionOf = (rule: Rule) => Math.max(Number(template[rule] ?? 0), 1);
  const workersOf = (ids: ShopTemplate['showAuntIdList']) =>
    (ids ?? []).map((auntId) => ({ auntId }));
  return {
    showAuntRule: optionOf('showAuntRule'),
    auntModuleRule: optionOf('auntModuleRule'),
    comment: optionOf('comment'),
    knowledge: optionOf('knowledge'),
    showAuntIdList: workersOf(template.showAuntIdList),
    auntModuleIdList: workersOf(template.auntModuleIdList),
  };
}

/** Chosen workers are sent whatever the option, so that another option keeps them. */
export const settingOf = (draft: ModuleDraft): ModuleSetting => ({
  ...draft,
  showAuntIdList: draft.showAuntIdList.map(({ auntId }) => auntId),
  auntModuleIdList: draft.auntModuleIdList.map(({ auntId }) => auntId),
});

/** The first module that lacks its workers, in the words for the user. */
export const missingIn = (modules: SiteModule[], draft: ModuleDraft): string | undefined =>
  modules.find(
    ({ rule, workers }) => workers && draft[rule] === BY_HAND && !draft[workers.field].length,
  )?.workers?.missing;
