import { screen } from '@testing-library/react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import { after, openScreen, tap } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { appConfig } from '../../config/appConfig';
import type { RouteName } from '../navigation/routeGroup';

const RECORD = '/b/employee/query';
const first = (text: string) => () => tap(screen.getAllByText(text)[0]!);

/** A host that names no company, and a back end that could not tell it at the start. */
test.each<[RouteName, object, (() => Promise<unknown>)[]]>([
  ['AuntDetail', { id: 10001 }, [() => tap('更多操作'), first('微信邀请修改')]],
  ['ClueDetails', { clueId: 20001 }, [() => tap('分享'), first('微信好友')]],
  [
    'ElectronicCustomContractDetail',
    { lqContractId: '70001', contractType: 0 },
    [first('分享电子合同')],
  ],
  ['HeDanDetails', { id: 710001 }, [first('分享简历')]],
  ['IndependentDemand', {}, [first('分享海报\n到微信')]],
])('%s waits for the company that its link names', async (route, params, steps) => {
  const answers = {
    [RECORD]: () => {
      throw new ApiFailure('系统繁忙');
    },
  };
  const backend = await openScreen(route, params as never, { answers });
  appConfig.companyId = '';
  delete backend.answers[RECORD];
  for (const step of steps) await step();
  await after(1500);
  const links = JSON.stringify([
    phone.callsOf('extra.share'),
    phone.callsOf('extra.showSharePopup'),
    backend.bodiesTo('/core/contentmapping/add'),
  ]);
  expect(links).toContain('companyId=C1001');
  expect(links).not.toMatch(/companyId=(&|")/);
});

test.each<[RouteName, object, string[]]>([
  ['AuntDetail', { id: 10001 }, ['分享简历', '微信']],
  ['ElectronicCustomContractDetail', { lqContractId: '70001', contractType: 0 }, ['分享电子合同']],
])('%s is shared without news of the user where they do not come', async (route, params, steps) => {
  const backend = await openScreen(route, params as never);
  backend.answers[RECORD] = () => new Promise(() => {});
  for (const step of steps) await tap(step, 2500);
  expect([...phone.callsOf('extra.share'), ...phone.callsOf('extra.showSharePopup')]).toHaveLength(
    1,
  );
});
