import { draftOf, type ContractDraft } from './contractDraft';
import { refusalOf } from './refusalOf';

const complete: Partial<ContractDraft> = {
  customerPhone: '13900000001',
  customerName: '李女士',
  auntId: 10001,
};
const refusal = (fields: Partial<ContractDraft>, isWithCustomer = true) =>
  refusalOf(
    draftOf({}, null, [{ id: 1101, name: '住家保姆' }], { ...complete, ...fields }, '2026-03-01'),
    isWithCustomer,
  );

test.each<[Partial<ContractDraft>, string | undefined]>([
  [{}, undefined],
  [{ customerPhone: '', customerName: '' }, '请输入手机号'],
  [{ productId: null }, '请选择合同类型'],
  [{ auntId: null }, '请选择服务家政员'],
  [{ period: { effectTime: '2026-03-01', expireTime: '' } }, '请选择结束时间'],
  [{ period: { effectTime: '2026-03-01', expireTime: '2026-03-01' } }, undefined],
  [{ period: { effectTime: '2026-03-01', expireTime: '2026-02-28' } }, '结束时间必须大于开始时间'],
  [{ workDay: NaN }, '请输入正确的工作天数'],
  [{ restDays: '-1' }, '请输入正确的休息天数'],
  [{ grentSalaryDay: '0' }, undefined],
  [{ grentSalaryDay: '32' }, '工资发放日应在1-31日之间'],
])('%j is refused with %s', (fields, text) => {
  expect(refusal(fields)).toBe(text);
});

test('a contract with a worker needs no customer', () => {
  expect(refusal({ customerPhone: '', customerName: '' }, false)).toBeUndefined();
});
