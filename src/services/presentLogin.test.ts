import type { Backend } from '../../simulator/backend/server';
import { startPhone } from '../../simulator/phone/testPhone';
import { globalValueConfig } from './globalValueConfig';
import { message } from './eventChannel';
import { clearLoginInfo, getLoginInfo, saveLoginInfo } from './loginStorage';
import { appTool } from './publicTool/appTool';
import { request } from './request/request';

/** The back end has read who asks when `change` happens. */
function whileAsked(path: string, change: () => void) {
  backend.answers[path] = ({ user }) => {
    if (user.id === 'E1005') change();
    return { id: user.id, shopId: user.shopId };
  };
}

let backend: Backend;

beforeEach(() => {
  backend = startPhone('ios');
  saveLoginInfo({ token: 'sample-E1005', user: {} });
});

test('what is still asked for a former login never becomes part of the next one', async () => {
  const logIn = () => saveLoginInfo({ token: 'sample-E1001', user: {} });
  whileAsked('/b/employee/query', logIn);
  whileAsked('/b/shop/query', logIn);
  await Promise.all([appTool.getUserInfo(), appTool.getShopInfo()]);
  expect(globalValueConfig.userInfo).toMatchObject({ id: 'E1001', token: 'sample-E1001' });
  expect(globalValueConfig.shopInfo).toMatchObject({ id: 'E1001' });
  expect(await getLoginInfo()).toMatchObject({ tokenStr: 'sample-E1001', user: { id: 'E1001' } });
});

test('a logout is not undone by what was asked before it', async () => {
  whileAsked('/b/employee/query', clearLoginInfo);
  await expect(appTool.getUserInfo()).rejects.toMatchObject({ rescode: 202 });
  expect(globalValueConfig.userInfo).toBeUndefined();
});

test('the end of a former login does not end the present one', async () => {
  const onInvalid = jest.fn();
  const stop = message.subscribe('tokenInvalid', onInvalid);
  saveLoginInfo({ token: 'expired', user: {} });
  const late = request.postNotToken('/b/shop/query');
  saveLoginInfo({ token: 'sample-E1001', user: {} });
  await expect(late).rejects.toMatchObject({ rescode: 202 });
  expect(onInvalid).not.toHaveBeenCalled();
  stop();
});
