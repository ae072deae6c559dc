import { screen } from '@testing-library/react-native';
import { after, openScreen, routes, shown, tap, toasts } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import type { Navigation } from '../../services/navigation/navigation';
import { navigationRef } from '../../services/navigation/navigationRef';
import { createElectronicContract } from './createElectronicContract';
import { viewLinkOf } from './shareViewLink';

const OBSOLETE = '/b/eleccontract/obsoleteContract';
const post = (message: unknown, ms = 500) =>
  after(ms, () =>
    screen.getByTestId('web-view').props.onMessage({
      nativeEvent: { data: typeof message === 'string' ? message : JSON.stringify(message) },
    }),
  );

async function openEditor() {
  const backend = await openScreen('EmptyPageHint', undefined, { below: [] });
  await after(500, () =>
    createElectronicContract({
      item: { lqContractId: '70001', companyId: 'C1', contractName: '保姆合同' },
      type: 2,
      lqTemplateId: 60001,
      navigation: navigationRef as unknown as Navigation,
      closeAlert: () => {},
      contractId: 30001,
      contractType: 0,
    }),
  );
  return backend;
}

test('the editor opens with its ids and the login, and its messages lead on', async () => {
  await openEditor();
  expect(shown().params).toMatchObject({
    url: expect.stringMatching(
      `contract.html\\?type=1&contractId=30001&companyId=C1&lqContractId=70001&templateId=60001&token=${globalValueConfig.token}$`,
    ),
  });
  for (const ignored of ['', 'no json', 'null', '[1]', { type: 7 }]) await post(ignored);
  expect(shown().name).toBe('Webview');

  await post({ type: 101, error: '模板已停用' });
  expect(toasts()).toEqual(['模板已停用']);
  await post({ type: 2, lqContractId: '70009' });
  const shared = JSON.stringify(phone.callsOf('extra.share'));
  expect(shared).toContain('lqContractId=70009');
  expect(shared).not.toContain(globalValueConfig.token);

  await post({ type: 3, contractId: '70001' });
  expect(routes()).toEqual(['EmptyPageHint', 'ElectronicCustomContractDetail']);
  expect(shown().params).toMatchObject({ lqContractId: '70001', contractType: 0 });
});

test('a contract is deleted once the user agrees, and the editor stays when that fails', async () => {
  const backend = await openEditor();
  await post({ type: 99 });
  await tap('取消');
  expect(backend.bodiesTo(OBSOLETE)).toEqual([]);

  backend.state = 'error';
  await post({ type: 99 });
  await tap('确定', 3000);
  expect(toasts()).toEqual(['系统繁忙，请稍后再试']);
  expect(shown().name).toBe('Webview');

  backend.state = 'ok';
  await post({ type: 99 });
  await tap('确定', 3000);
  expect(backend.bodiesTo(OBSOLETE)[1]).toEqual({ lqContractId: '70001', contractId: 30001 });
  expect(shown().name).toBe('EmptyPageHint');
});

test('a shared link carries its five values and nothing else', () => {
  const view = 'https://h/view.html?type=1&contractId=3&companyId=%E5%AE%89&token=secret';
  expect(viewLinkOf(view)).toBe(
    'https://h/view.html?contractId=3&lqContractId=&templateId=&companyId=安&type=1',
  );
  expect(viewLinkOf('')).toBe('');
});
