import { keepColleaguesValues } from './colleagues';

keepColleaguesValues([
  {
    route: 'MicrositeSetting',
    from: '/b/shoptemplate/query',
    sample: { allAdvantageList: ['诚信', '专业'], advantageList: ['专业'] },
    changed: { advantageList: ['诚信'] },
    press: ['保存，并进入下一步'],
    to: '/b/shoptemplate/setting',
    sent: { advantageList: ['诚信'] },
  },
  {
    route: 'MicrositeSettingShopDetail',
    from: '/b/shop/queryPicInfo',
    changed: { introduction: '同事写的介绍' },
    press: ['保存预览网站'],
    to: '/b/shop/updateShopAndMedia',
    sent: { introduction: '同事写的介绍' },
  },
  {
    route: 'ArticleEdit',
    from: '/b/article/queryDetailWithLogin',
    changed: { title: '同事改的标题', content: '<p>同事改的</p>' },
    press: ['预览并保存'],
    to: '/b/article/updateArticle',
    sent: { title: '同事改的标题', content: '<p>同事改的</p>' },
  },
]);
