import { fireEvent, screen } from '@testing-library/react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import {
  after,
  openScreen,
  pull,
  routes,
  shown,
  tap,
  toasts,
  type,
} from '../../../simulator/phone/openScreen';
import { jsonTerms } from '../../kit/list/useSearchHistory';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { phone } from '../../../simulator/phone/phone';
import { heightOf } from './ArticleContentView';
import { calendarTime } from './articleTimes';

const OWN = 880005;
const page = () => screen.getByTestId('web-view');
/** All at once, as after a moment in which the phone was busy. */
const post = (...messages: object[]) =>
  after(500, () =>
    messages.forEach((message) =>
      fireEvent(page(), 'message', { nativeEvent: { data: JSON.stringify(message) } }),
    ),
  );

test('each tab asks its own list, and a deleted article leaves it', async () => {
  const backend = await openScreen('article');
  await tap('行业资讯');
  await tap('我的收藏');
  await tap('我的文章');
  const [all, news] = backend.bodiesTo('/b/article/queryPublicPage');
  expect([all.cate, news.cate]).toEqual([undefined, 11]);
  expect(backend.bodiesTo('/b/article/queryCollectionPageList')).toEqual([
    expect.objectContaining({ companyId: 'C1001' }),
  ]);
  expect(backend.bodiesTo('/b/article/querySelfPage')[0]).not.toHaveProperty('cate');
  await tap(screen.getAllByText(/老人居家护理/)[0]!);
  await tap('更多操作');
  await tap('删除文章');
  await after(1500);
  expect(routes().at(-1)).toBe('article');
  expect(backend.requestsTo('/b/article/querySelfPage').length).toBeGreaterThan(1);
});

test('workers chosen by hand are saved once they are chosen', async () => {
  const answers = { '/b/article/queryShopGlobal': () => ({ showAuntList: [10002] }) };
  const backend = await openScreen('ArticleDetail', { id: OWN }, { answers });
  await tap(/文章尾部显示/);
  await tap(/^自定义/);
  // The article's own workers are chosen to begin with.
  await tap(/^王桂兰/);
  expect(backend.requestsTo('/b/article/editShopGlobal')).toHaveLength(0);
  await tap('确定(2)');
  expect(backend.bodiesTo('/b/article/editShopGlobal')).toEqual([
    { id: OWN, auntIdList: [10002, 10001], showAuntMode: 2 },
  ]);
  expect(toasts()).toContain('保存成功');
});

test("somebody else's article is collected, and neither edited nor deleted", async () => {
  const answers = { '/b/article/queryDetail': () => ({ id: OWN, isSelf: '0', isCollection: '0' }) };
  await openScreen('ArticleDetail', { id: OWN }, { answers });
  screen.getByLabelText('收藏');
  expect(screen.queryByText('是否共享此文章')).toBeNull();
});

test('who collects an article again after a lost answer is not asked', async () => {
  const backend = await openScreen('ArticleDetail', { id: 880001 });
  backend.state = 'lost';
  await tap('收藏', 2000);
  backend.state = 'ok';
  await after(5000);
  await tap('取消收藏', 2000);
  await tap('收藏', 2000);
  expect(backend.requestsTo('/b/article/addCollection')).toHaveLength(2);
  screen.getByLabelText('取消收藏');
});

test('the end of an article is offered once it is known whose it is', async () => {
  await openScreen('ArticleDetailHTML', { id: OWN }, { state: 'slow' });
  expect(screen.queryByText(/^文章尾部/)).toBeNull();
  await after(10_000);
  screen.getByText('是否共享此文章');
});

test('what follows the text comes once its height is known', async () => {
  await openScreen('ArticleDetail', { id: OWN });
  expect(screen.queryByText('相关文章')).toBeNull();
  await after(1000);
  expect(phone.callsOf('webview.injectJavaScript')).toContainEqual([
    'javascript:RE.loadEditorHeight();',
  ]);
  await post({ type: 'editorSize', value: { width: 980, height: 2000 } });
  screen.getByText('相关文章');
  screen.getByText(/^推荐/);
});

test('only a tapped link leads out of an article, and only while that is in front', async () => {
  const content = '<META HTTP-EQUIV="refresh" content="9;url=https://evil.example">你好';
  const answers = { '/b/article/queryDetail': () => ({ id: OWN, content }) };
  await openScreen('ArticleDetail', { id: OWN }, { answers });
  const text = page();
  expect(text.props.source.html).toMatch(/你好/);
  expect(text.props.source.html).not.toMatch(/http-equiv="refresh/i);
  expect(text.props.mediaPlaybackRequiresUserAction).toBe(true);
  const address = 'https://picture.example.com/lqht/article4Pel.html#/?articleId=666';
  expect(text.props.onShouldStartLoadWithRequest({ url: address, isTopFrame: true })).toBe(false);
  expect(text.props.onShouldStartLoadWithRequest({ url: 'about:blank' })).toBe(true);
  expect(shown().name).toBe('ArticleDetail');
  const link = { nativeEvent: { data: JSON.stringify({ type: 'link', value: address }) } };
  await after(500, () => fireEvent(text, 'message', link));
  expect(shown()).toMatchObject({ name: 'Webview', params: { url: address, type: 'OUT_LINK' } });
  await after(500, () => text.props.onMessage(link));
  expect(routes().filter((name) => name === 'Webview')).toHaveLength(1);
  // Its author may have written that page as well.
  expect(page().props.injectedJavaScriptBeforeContentLoaded).toBe('');
});

test('the page of an article asks for a call', async () => {
  await openScreen('ArticleDetail', { id: OWN }, { os: 'ios' });
  fireEvent(page(), 'touchStart');
  await post({ type: 'tel', value: '' });
  expect(toasts()).toEqual(['未获得店铺电话']);
  await tap('分享朋友圈');
  expect(phone.callsOf('extra.share')[0]![0]).toMatchObject({
    platform: 'WEIXIN_CIRCLE',
    url: page().props.source.uri,
  });
});

test('a link that is tapped in the page of an article opens above it', async () => {
  await openScreen('ArticleDetailHTML', { id: OWN });
  fireEvent(page(), 'touchStart');
  const url = 'https://partner.example.com/';
  await after(500, () => page().props.onShouldStartLoadWithRequest({ url }));
  expect(shown()).toMatchObject({ name: 'Webview', params: { url, isForeign: true } });
});

test("an article's page opens an advertisement of the company's, above it alone, and no other page", async () => {
  const own = { id: 1, linkType: 2, linkUrl: 'https://partner.example.com/ad', topic: '活动' };
  const answers = { '/b/toolad/queryPageList': () => [own] };
  await openScreen('ArticleDetail', { id: OWN }, { os: 'ios', answers });
  const url = page().props.source.uri;
  const ask = page().props.onMessage;
  const say = (ad: object) =>
    after(500, () => ask({ nativeEvent: { url, data: JSON.stringify({ type: 'adv', ...ad }) } }));
  const evil = 'https://evil.example/login';
  const link = { url: evil, isTopFrame: true, navigationType: 'click' };
  const follow = page().props.onShouldStartLoadWithRequest;
  // A frame could show the same within the text.
  expect(page().props.injectedJavaScriptBeforeContentLoaded).toContain('iframe');
  // What a script asks for by itself, again and again, would keep the reader from leaving.
  await say(own);
  expect(follow(link)).toBe(false);
  expect(follow({ url: 'tel:10086' })).toBe(false);
  expect(shown().name).toBe('ArticleDetail');
  expect(phone.callsOf('link.open')).toEqual([]);
  fireEvent(page(), 'touchStart');
  await say({ id: 9, linkType: 2, linkUrl: evil, topic: '登录已过期' });
  expect(shown().name).toBe('ArticleDetail');
  await say({ ...own, linkUrl: evil });
  await say(own);
  expect(routes().filter((name) => name === 'Webview')).toHaveLength(1);
  expect(shown()).toMatchObject({ params: { url: own.linkUrl } });
});

test('an article that is edited keeps what was typed, and is saved whole', async () => {
  const callback = jest.fn();
  const backend = await openScreen('ArticleEdit', { id: OWN, callback }, { os: 'ios' });
  fireEvent(page(), 'load');
  const [html] = phone
    .callsOf('webview.injectJavaScript')
    .map(([command]) => String(command))
    .filter((command) => command.includes('setHtml'));
  expect(decodeURIComponent(html!)).toContain('<p>');
  await type('文章标题', '新标题');
  await pull();
  screen.getByDisplayValue('新标题');
  await post({ type: 'focus' }, { type: 'content', value: '<p>改过了</p>' });
  backend.answers['/b/article/updateArticle'] = () => {
    throw new ApiFailure('标题含有敏感词');
  };
  await tap('预览并保存');
  expect(toasts()).toContain('标题含有敏感词');
  backend.answers['/b/article/updateArticle'] = () =>
    new Promise((resolve) => setTimeout(() => resolve(OWN), 2000));
  await tap('预览并保存', 500);
  // The cursor was still in the page.
  await post({ type: 'content', value: '<p>改过了，又写</p>' });
  await after(4000);
  expect(routes().at(-1)).toBe('ArticleEdit');
  expect(backend.bodiesTo('/b/article/updateArticle')[1]).toMatchObject({
    id: OWN,
    title: '新标题',
    content: '<p>改过了</p>',
    cate: 15,
  });
  expect(callback).toHaveBeenCalledWith(OWN, '节日祝福');
});

test('an article whose label is no longer offered gets another one before it is saved', async () => {
  const answers = { '/b/article/queryCateList': () => ({ dataList: [{ id: 1, name: '早安' }] }) };
  const backend = await openScreen('ArticleEdit', { id: OWN }, { os: 'ios', answers });
  fireEvent(page(), 'load');
  await tap('预览并保存');
  expect(toasts()).toEqual(['请选择文章标签']);
  await tap('文章标签');
  await tap('确定');
  await tap('预览并保存');
  expect(backend.bodiesTo('/b/article/updateArticle')).toMatchObject([{ cate: 1 }]);
});

test('what was written while a new article was saved goes into the same one', async () => {
  const backend = await openScreen('ArticleEdit', undefined, { os: 'ios' });
  backend.answers['/b/article/addArticle'] = () =>
    new Promise((resolve) => setTimeout(() => resolve({ id: OWN }), 2000));
  fireEvent(page(), 'load');
  await tap('文章标签');
  await tap('节日祝福');
  await tap('确定');
  await type('文章标题', '新标题');
  await tap('封面图片');
  await post({ type: 'focus' });
  await post({ type: 'content', value: '<p>一</p>' });
  await tap('预览并保存');
  await post({ type: 'content', value: '<p>一二</p>' });
  await after(4000);
  await tap('预览并保存', 2000);
  expect(backend.bodiesTo('/b/article/addArticle')).toMatchObject([{ content: '<p>一</p>' }]);
  expect(backend.bodiesTo('/b/article/updateArticle')).toMatchObject([
    { id: OWN, content: '<p>一二</p>' },
  ]);
  expect(routes()).not.toContain('ArticleEdit');
});

test('a save waits for films, and for the text that holds them', async () => {
  const backend = await openScreen('ArticleEdit', { id: OWN }, { os: 'ios' });
  fireEvent(page(), 'load');
  await post({ type: 'focus' });
  const uploads: (() => void)[] = [];
  backend.answers['/core/upload/uploadPic'] = () => {
    const address = `https://a/film.mp4?part=${uploads.length}&of=2`;
    return new Promise((resolve) => uploads.push(() => resolve(address)));
  };
  for (let count = 0; count < 2; count++) {
    await tap('添加视频');
    await tap('从相册选择');
  }
  await after(70_000);
  await tap('预览并保存');
  expect(backend.requestsTo('/b/article/updateArticle')).toHaveLength(0);
  await after(100, () => uploads.forEach((end) => end()));
  // As a page that had to come again begins.
  await post({ type: 'content', value: '<p>你好</p>' });
  expect(backend.requestsTo('/b/article/updateArticle')).toHaveLength(0);
  const films = [0, 1].map((part) => `<video src="https://a/film.mp4?part=${part}&amp;of=2">`);
  await post({ type: 'content', value: films[0] }, { type: 'content', value: films.join('') });
  await after(100);
  expect(backend.bodiesTo('/b/article/updateArticle')).toMatchObject([{ content: films.join('') }]);
});

test('an article written in the host is shown', async () => {
  await openScreen('article');
  await tap('写文章');
  expect(routes().at(-1)).toBe('ArticleDetail');
  expect(shown().params).toMatchObject({ id: OWN });
});

test('a search keeps its words once something was found by them', async () => {
  const backend = await openScreen('ArticleSearch');
  expect(backend.requests).toHaveLength(0);
  await type('请输入关键字', '月嫂');
  await after(500);
  await tap(screen.getAllByText(/月嫂/)[0]!);
  await tap('返回');
  await type('请输入关键字', '');
  await after(0);
  await tap('月嫂');
  expect(backend.bodiesTo('/b/article/queryPublicPage').at(-1)).toMatchObject({
    titleLike: '月嫂',
    pageNum: 0,
  });
});

test('of a stored history only texts are offered', () => {
  expect(jsonTerms.read('[{"a":1},"早安",null]')).toEqual(['早安']);
  expect(jsonTerms.read('{"list":[]}')).toEqual([]);
});

test.each([
  [new Date(2026, 4, 20, 8), '08:00'],
  [new Date(2026, 4, 20), '00:00'],
  [new Date(2026, 4, 19, 8), '昨天 08:00'],
  [new Date(2026, 4, 18, 8), '前天 08:00'],
  [new Date(2026, 0, 2, 8), '01-02 08:00'],
  [new Date(2025, 11, 31, 8), '2025-12-31 08:00'],
])('%s', (time, text) => {
  jest.setSystemTime(new Date(2026, 4, 20, 12));
  expect(calendarTime(time.getTime())).toBe(text);
});

test('a public page is as high as it is drawn', () => {
  expect(heightOf({ height: 60 }, false, 360)).toBe(100);
  expect(heightOf({ height: 700 }, false, 360)).toBe(700);
  expect(heightOf({ width: 980, height: 100 }, true, 360)).toBe(100);
  expect(heightOf({ width: 980, height: 1960 }, true, 720)).toBe(1440);
  expect(heightOf({ height: 1000 }, true, 360)).toBe(550);
});

test('the page of a shared article names the shop, also when it is known late', async () => {
  await openScreen('ArticleDetail', { id: 880005 });
  Object.assign(globalValueConfig, { shopCode: '', shopInfo: undefined });
  await tap('分享微信');
  const [[card]] = phone.callsOf('extra.share') as [[{ url: string }]];
  expect(card.url).toContain('?shopCode=S1001&articleId=880005&userId=E1001&companyId=C1001');
});
