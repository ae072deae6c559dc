import { screen } from '@testing-library/react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import { openScreen, tap, toasts, type } from '../../../simulator/phone/openScreen';

const SAVE = '/b/courseconfig/save';

test('the reward is a whole number of yuan, also while it is off', async () => {
  const backend = await openScreen('ReferralSetting');
  for (const [typed, refusal] of [
    ['', '请输入家政员奖励'],
    ['12.5', '家政员奖励金额只能是正整数'],
    [' 50', '家政员奖励金额只能是正整数'],
  ] as const) {
    await type('请输入家政员奖励金额', typed);
    await tap('保存');
    expect(toasts().at(-1)).toBe(refusal);
  }
  await tap('150元');
  await tap(screen.getByRole('switch'));
  await tap('保存');
  expect(backend.bodiesTo(SAVE)).toEqual([{ referralRewardAmount: 15000, referralRewardFlag: 0 }]);
  expect(toasts().at(-1)).toBe('保存成功');
});

test('a switch shows what is stored', async () => {
  let isDown = false;
  const answers = {
    [SAVE]: () => {
      if (isDown) throw new ApiFailure('系统繁忙');
      return null;
    },
  };
  const backend = await openScreen('NotificationSetting', undefined, { answers });
  const isOn = () => screen.getByRole('switch').props.accessibilityState.checked;
  await tap(screen.getByRole('switch'));
  expect(backend.bodiesTo(SAVE)).toEqual([{ studentNotifyFlag: 0 }]);
  expect(toasts().at(-1)).toBe('通知已关闭');
  isDown = true;
  await tap(screen.getByRole('switch'));
  expect(isOn()).toBe(false);
});
