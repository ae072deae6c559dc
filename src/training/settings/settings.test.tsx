import { fireEvent, screen } from '@testing-library/react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import { after, openScreen, tap, toasts, type } from '../../../simulator/phone/openScreen';

const SAVE = '/b/courseconfig/save';

test('the reward is a whole number of yuan, also while it is off', async () => {
  const stored = { referralRewardFlag: 1, referralRewardAmount: 1250 };
  const backend = await openScreen('ReferralSetting', undefined, {
    answers: { '/b/courseconfig/query': () => stored },
  });
  await tap('保存');
  await type('请输入家政员奖励金额', '');
  await tap('保存');
  expect(toasts()).toEqual(['家政员奖励金额只能是正整数', '请输入家政员奖励']);
  await tap('150元');
  await after(500, () => fireEvent(screen.getByLabelText('转介绍奖励'), 'valueChange', false));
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
  const toggle = () => screen.getByLabelText('学员通知设置');
  await after(500, () => fireEvent(toggle(), 'valueChange', false));
  expect(backend.bodiesTo(SAVE)).toEqual([{ studentNotifyFlag: 0 }]);
  expect(toasts().at(-1)).toBe('通知已关闭');
  isDown = true;
  await after(500, () => fireEvent(toggle(), 'valueChange', true));
  expect(toggle().props.on).toBe(false);
});
