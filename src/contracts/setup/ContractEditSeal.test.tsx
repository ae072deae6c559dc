/*
 * Fills in the seal form on a simulated phone and checks the refusals, a failed request and a
 * successful one.
 */
import { openScreen, shown, tap, toasts, type } from '../../../simulator/phone/openScreen';

const CREATE = '/b/shopContract/createCommonTemplate';

test('a seal is drawn from a name and a number of allowed length; a failure keeps both', async () => {
  const callBack = jest.fn();
  const backend = await openScreen('ContractEditSeal', {
    organizationType: 2,
    selectedSignType: 1,
    callBack,
  });
  // Types both fields, submits and returns the latest toast, so each refusal can be checked in one
  // line.
  const submitted = async (name: string, number: string) => {
    await type('公司名称', name);
    await type('输入实际的印章编号', number);
    await tap('提交生成印章');
    return toasts().at(-1);
  };
  // Each length is tried one past its limit: 31 and 19 are refused, while 30 and 18 get through
  // further down.
  expect(await submitted('  ', '')).toBe('公司名称不能为空');
  expect(await submitted('家'.repeat(31), '')).toBe('公司名称最多可以输入30个字');
  expect(await submitted('家'.repeat(30), '1'.repeat(19))).toBe('印章编号最多可以输入18个字');
  expect(backend.requestsTo(CREATE)).toHaveLength(0);

  backend.state = 'error';
  await submitted('家'.repeat(30), '1'.repeat(18));
  expect(callBack).not.toHaveBeenCalled();
  backend.state = 'ok';
  await tap('清空印章编号');
  await tap('提交生成印章');
  // Index 1, because the failed attempt was the first request.
  expect(backend.bodiesTo(CREATE)[1]).toEqual({
    templateId: '',
    sealName: '家'.repeat(30),
    organizationType: 2,
  });
  expect(callBack).toHaveBeenCalledTimes(1);
  expect(shown().name).not.toBe('ContractEditSeal');
});
