import type { ArticleRecord, ArticleShopConfig } from '../../src/marketing/articles/records';
import { isSame } from '../../src/services/values/isSame';
import type { Id } from '../../src/services/request/sent';
import { newNumber, stored, type Database } from './database';
import { withoutLogin, type ApiCall, type Handlers } from './handlers';
import { employees } from './company';
import { findRow, matching, pageOf } from './rows';
import { HOUR, pastTime, pick, samplePicture } from './sample';

const categories = ['行业资讯', '家政知识', '育儿指南', '健康养生', '节日祝福'].map(
  (name, index) => ({ id: 11 + index, name }),
);

interface Article extends ArticleRecord {
  id: number;
  cate: Id;
  title: string;
  content: string;
  userId: string;
  isPublic: number;
  pvNum: number;
  shareNum: number;
  updateTime: number;
}

const titles = [
  '请阿姨前，先问清楚这五件事',
  '月嫂和育儿嫂有什么不同',
  '新政策：家政员持证上岗补贴怎么领',
  '入户保洁的七个步骤，客户看了都放心',
  '老人居家护理，这些细节不能忘',
  '春节留守阿姨预约开始了',
  '宝宝辅食添加时间表，收藏备用',
  '油烟机多久洗一次才合适',
];

const paragraphs = [
  '很多家庭第一次请家政员时，最担心的是合不合适。提前沟通好工作内容、作息和休息日，能少走很多弯路。',
  '面试时可以请对方讲讲上一户的日常安排，做过的事情说得越具体，经验往往越扎实。',
  '签合同前确认身份核验、健康证明和保险是否齐全，这既是保障客户，也是保障家政员。',
  '上户后的头三天最关键，家里的习惯和忌讳列一张清单贴在厨房，双方都轻松。',
];

const textOf = (length: number, index: number) =>
  Array.from({ length }, (_, place) => {
    const picture =
      place % 3 === 1
        ? `<p><img src="${samplePicture(`room-${index + place}.jpg`)}" width="600"></p>`
        : '';
    return `<p>${pick(paragraphs, index + place)}</p>${picture}`;
  }).join('');

const EARLIER = 48;

const articles = stored<Article[]>((db) =>
  Array.from({ length: EARLIER }, (_, index) => {
    const category = pick(categories, index);
    const updateTime = pastTime(index, '09:10');
    // Every ninth is the manager's own.
    const userId = index % 9 === 4 ? 'E1001' : pick(employees(db), 5 + (index % 3)).id;
    return {
      id: 880001 + index,
      title:
        pick(titles, index) + (index < titles.length ? '' : `（${1 + Math.floor(index / 8)}）`),
      cate: category.id,
      cateName: category.name,
      content: textOf(index % 5 === 0 ? 14 : 4, index),
      coverImg: samplePicture(`room-${index}.jpg`),
      addTime: updateTime - HOUR,
      updateTime,
      pvNum: (index * 37) % 900,
      shareNum: (index * 13) % 120,
      state: index % 11 === 7 ? 0 : 1,
      userId,
      isPublic: userId === 'E1001' ? index % 2 : 1,
    };
  }),
);

interface Collected {
  id: number;
  articleId: number;
  userId: string;
}
const collection = stored<Collected[]>(() => [{ id: 890001, articleId: 880002, userId: 'E1001' }]);
const shopConfigs = stored(() => new Map<string, ArticleShopConfig>());

const seenBy = ({ db, user }: ApiCall, article: Article): ArticleRecord => {
  const entry = collection(db).find(
    ({ articleId, userId }) => articleId === article.id && userId === user.id,
  );
  return {
    ...article,
    isSelf: article.userId === user.id,
    isCollection: !!entry,
    collectionId: entry?.id,
  };
};

const page = (call: ApiCall, rows: Article[]) => {
  const found = matching(rows, { cate: 'cate', titleLike: 'title' }, call);
  const { dataList, ...rest } = pageOf(found, call.body);
  return { ...rest, dataList: dataList.map((article) => seenBy(call, article)) };
};

const articleOf = (db: Database, id: unknown) => findRow(articles(db), id, '文章不存在或已删除');

const reading = (call: ApiCall) => seenBy(call, articleOf(call.db, call.body.articleId));

function save({ db, body, user }: ApiCall) {
  const fields = {
    cate: body.cate,
    cateName: categories.find(({ id }) => isSame(id, body.cate))?.name,
    title: body.title,
    coverImg: body.coverImg,
    content: body.content,
    updateTime: Date.now(),
  };
  const held = body.id === undefined ? undefined : articleOf(db, body.id);
  if (held) {
    Object.assign(held, fields);
    return { id: held.id };
  }
  const id = newNumber(db);
  articles(db).unshift({
    ...fields,
    id,
    addTime: Date.now(),
    state: 1,
    pvNum: 0,
    shareNum: 0,
    isPublic: 0,
    userId: user.id,
  });
  return { id };
}

export const article: Handlers = {
  '/b/article/queryCateList': () => pageOf(categories, { pageSize: 100 }),
  '/b/article/querySimpleArticle': (call) => {
    const featured = articles(call.db)[0]!;
    return {
      ...seenBy(call, featured),
      imgUrlList: [1, 2, 3].map((index) => samplePicture(`room-${index}.jpg`)),
    };
  },
  '/b/article/queryPublicPage': (call) =>
    page(
      call,
      articles(call.db).filter(({ isPublic }) => isPublic),
    ),
  '/b/article/queryCollectionPageList': (call) =>
    page(
      call,
      articles(call.db).filter((each) => seenBy(call, each).isCollection),
    ),
  '/b/article/querySelfPage': (call) =>
    page(
      call,
      articles(call.db).filter(({ userId }) => userId === call.user.id),
    ),
  '/b/article/queryDetail': reading,
  '/b/article/queryDetailWithLogin': reading,
  '/b/article/queryShopGlobal': ({ db, body }) =>
    shopConfigs(db).get(String(body.articleId)) ?? {
      showAuntMode: 1,
      showAuntList: [],
      showRecommendFlag: 1,
    },
  '/b/article/editShopGlobal': ({ db, body }) => {
    const { id, isPublic, auntIdList, showAuntMode, showRecommendFlag } = body;
    if (isPublic !== undefined) articleOf(db, id).isPublic = isPublic;
    const held = shopConfigs(db).get(String(id)) ?? { showAuntMode: 1, showRecommendFlag: 1 };
    shopConfigs(db).set(String(id), {
      showAuntMode: showAuntMode ?? held.showAuntMode,
      showRecommendFlag: showRecommendFlag ?? held.showRecommendFlag,
      showAuntList: auntIdList ?? held.showAuntList ?? [],
    });
    return null;
  },
  '/b/article/addCollection': ({ db, body, user }) => {
    const { id } = articleOf(db, body.id);
    collection(db).push({ id: newNumber(db), articleId: id, userId: user.id });
    return null;
  },
  '/b/article/deleteCollection': ({ db, body }) => {
    const rows = collection(db);
    rows.splice(rows.indexOf(findRow(rows, body.id)), 1);
    return null;
  },
  '/b/article/delArticle': ({ db, body }) => {
    const rows = articles(db);
    rows.splice(rows.indexOf(articleOf(db, body.articleId)), 1);
    return null;
  },
  '/b/article/shareArticle': ({ db, body }) => {
    articleOf(db, body.articleId).shareNum += 1;
    return null;
  },
  '/b/article/addArticle': save,
  '/b/article/updateArticle': save,

  /** For the hosted page, whose readers have no login. */
  '/sim/article': withoutLogin(({ db, body }) => {
    const { title, content } = articleOf(db, body.articleId);
    return { title, content };
  }),
};
