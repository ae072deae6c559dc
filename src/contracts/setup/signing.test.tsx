import { screen } from '@testing-library/react-native';
import {
  after,
  openScreen,
  routes,
  shown,
  tap,
  toasts,
  type,
} from '../../../simulator/phone/openScreen';
import { ApiFailure } from '../../../simulator/backend/handlers';
import { phone, type PhoneOptions } from '../../../simulator/phone/phone';
import { navigationRef } from '../../services/navigation/navigationRef';
import { pageTool } from '../../services/publicTool/pageTool';

const COMPANY = { organizationType: 1 };

test('contracts are bought once, and their balance is a tap away', async () => {
  const callBack = jest.fn();
  const backend = await openScreen('PayContractSizeBalance', { callBack });
  await tap('立即充值');
  expect(backend.bodiesTo('/b/order/createResource')).toEqual([]);

  backend.state = 'error';
  await tap('50份');
  await tap('立即充值', 3000);
  expect(toasts()).toEqual(['系统繁忙，请稍后再试']);
  backend.state = 'ok';
  await tap('立即充值', 6000);
  expect(backend.bodiesTo('/b/order/createResource')[1]).toMatchObject({
    productId: 'DZHT50',
    buyNum: 1,
    wayId: 5,
  });
  await tap('查看余额');
  expect(callBack).toHaveBeenCalledTimes(1);
  expect(shown().name).toBe('ContractSizeBalance');
});

test.each<[PhoneOptions['os'], object]>([
  ['android', COMPANY],
  // A link names no organisation.
  ['ios', {}],
])('a verified company returns to its settings once (%s, opened with %j)', async (os, params) => {
  const callBack = jest.fn();
  await openScreen('ContractSetup', params as never, { os, below: [] });
  const step = { ...COMPANY, callBack };
  await after(500, () => pageTool.navigate(navigationRef, 'ContractRealNameCheckStep', step));
  const url = 'https://sign.example.com/authResult/success?id=1';
  const web = screen.getByTestId('web-view').props;
  expect(web).toMatchObject({
    allowsInlineMediaPlayback: true,
    mediaPlaybackRequiresUserAction: false,
  });
  await after(100, () => {
    web.onLoadProgress({ nativeEvent: { url, progress: 0.5 } });
    web.onLoadProgress({ nativeEvent: { url, progress: 1 } });
    web.onNavigationStateChange({ url });
  });
  expect(toasts()).toEqual(['您已认证成功，页面5秒自动关闭']);
  await after(5500);
  expect(callBack).toHaveBeenCalledTimes(1);
  expect(routes()).toEqual(['ContractSetup']);
});

test('the consent to automatic sealing is taken back, and an empty answer leaves all as it was', async () => {
  const callBack = jest.fn();
  const backend = await openScreen('ContractCancelAuthorization', { ...COMPANY, callBack });
  backend.answers['/b/shopContract/removeSignAuth'] = () => null;
  await tap('取消授权', 3000);
  expect([shown().name, callBack.mock.calls]).toEqual(['ContractCancelAuthorization', []]);
  backend.answers['/b/shopContract/removeSignAuth'] = () => true;
  await tap('取消授权');
  expect(callBack).toHaveBeenCalledTimes(1);
  expect(shown().name).toBe('EmptyPageHint');
});

test('a template goes in with its Word document, and keeps its services when they do not load', async () => {
  const callback = jest.fn();
  const item = {
    lqTemplateId: '60005',
    contractName: '保姆合同',
    itemIdList: ['1101', '1103'],
    wordUrl: 'https://h/a.docx',
  };
  const backend = await openScreen(
    'UploadContractTemplate',
    { ...COMPANY, type: 'edit', item, callback },
    {
      answers: {
        '/b/item/queryPageList': () => Promise.reject(new ApiFailure('系统繁忙')),
        '/b/eleccontract/queryCompanyTemplates': () => ({ dataList: [item] }),
      },
    },
  );
  delete backend.answers['/b/item/queryPageList'];
  await tap('重新加载');
  screen.getByText('月嫂');
  phone.answers['util.selectSystemFile'] = { fileName: '100%.pdf', filePath: 'https://h/b.pdf' };
  await tap('选择文件');
  expect(toasts().at(-1)).toBe('请选择Word文档格式文件');
  phone.answers['util.selectSystemFile'] = { fileName: '100%.DOCX', filePath: 'https://h/b.docx' };
  await tap('选择文件');
  expect(screen.getByText('100%.DOCX')).toBeTruthy();

  await type('请输入合同名称', '月嫂合同');
  await tap('提交审核');
  expect(backend.bodiesTo('/b/eleccontract/custom/updateTpl')).toEqual([
    { ...item, ...COMPANY, contractName: '月嫂合同', wordUrl: 'https://h/b.docx' },
  ]);
  expect(callback).toHaveBeenCalledWith('refresh', '');
  expect(shown().name).toBe('EmptyPageHint');
});

test('an iPhone whose document picker fails says so, unless it was only closed', async () => {
  await openScreen('UploadContractTemplate', COMPANY, { os: 'ios' });
  phone.failures['documents.pick'] = { code: 'OPERATION_CANCELED' };
  await tap('选择文件');
  expect(toasts()).toEqual([]);
  phone.failures['documents.pick'] = new Error('no presenter');
  await tap('选择文件');
  expect(toasts()).toEqual(['选择文件失败']);
});
