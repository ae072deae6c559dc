import { screen } from '@testing-library/react-native';
import {
  after,
  openScreen,
  routes,
  shown,
  tap,
  tapQuickly,
  toasts,
  type,
} from '../../../simulator/phone/openScreen';

/** Chooses from a sheet that stays open for more. */
async function choose(row: string, ...options: string[]) {
  await tap(row);
  for (const option of options) await tap(option);
  await tap('确定');
}

async function fillIn() {
  await choose('请选择需求', '月嫂');
  await tap('请选择来源');
  await tap('门店到访');
  await type('请输入姓名', '测试女士');
  await type('请输入电话', '13900009999');
}

test('a lead is entered once, and a failed save keeps all of it', async () => {
  const callBack = jest.fn();
  const backend = await openScreen('ClueAdd', { callBack, visitOpenId: 'V1' }, { os: 'ios' });
  await tap('保存');
  await fillIn();
  await type('请输入胎数', '2');

  backend.state = 'error';
  await tap('保存');
  expect(toasts()).toEqual(['请选择需求', '系统繁忙，请稍后再试']);
  expect(callBack).not.toHaveBeenCalled();

  backend.state = 'ok';
  backend.requests.length = 0;
  await tapQuickly('保存', '保存');
  await after(2000);
  expect(backend.bodiesTo('/b/clue/create')).toEqual([
    {
      productIdList: ['1103'],
      customerPhone: '13900009999',
      customerName: '测试女士',
      dealUserId: '',
      province: '',
      city: '',
      district: '',
      address: '',
      houseNumber: '',
      longitude: 0,
      latitude: 0,
      remark: '',
      source: '门店到访',
      requireParam: {},
      customerParam: {},
      extendParamBeanList: [
        { paramKey: '303-0', paramName: '胎数', paramType: 1, paramValue: '2' },
        { paramKey: '303-1', paramName: '预产医院', paramType: 1, paramValue: '' },
      ],
      visitOpenId: 'V1',
    },
  ]);
  expect(callBack.mock.calls).toEqual([[true, null]]);
  expect(shown().name).toBe('EmptyPageHint');

  await openScreen('cluemanage', undefined, { os: 'ios', backend });
  expect(screen.getByText(/测试女士/)).toBeTruthy();
});

test('the workers who fit a new lead take the place of its form', async () => {
  await openScreen('ClueAdd', { otherParams: { nickName: '周女士', phone: '139' } }, { os: 'ios' });
  await fillIn();
  await tap('保存并自动推荐');
  expect(routes()).toEqual(['EmptyPageHint', 'ClueManageAuntSelect']);
  await after(2000);
  expect(routes()).toHaveLength(2);
});
