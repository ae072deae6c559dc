import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { SwitchBtn } from '../../kit/buttons/SwitchBtn';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { TextRow } from '../../kit/form/rows';
import { QuickAmounts } from '../../kit/form/QuickAmounts';
import { Loaded } from '../../kit/Loaded';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { useLoad } from '../../kit/useLoad';
import { isSame } from '../../services/isSame';
import { MessageTips } from '../../services/MessageTips';
import { fenFromYuan, yuanOf } from '../../services/money';
import { leaveWhenShown, type Navigation, type ScreenProps } from '../../services/navigation';
import { isDigits } from '../../services/checks';
import { useSend } from '../../kit/useSend';
import { queryCourseConfig, saveCourseConfig } from '../api';
import type { CourseConfig } from '../records';
import { NoticeBand } from './NoticeBand';

const help = [
  '转介绍人员分享给好友，好友购买成功后，转介绍人员获得的奖励。此奖励会使用微信支付功能，直接付款给转介绍人员，付款成功时，转介绍人员会收到提示信息',
  '注意：若在实际的课程购买中，配置的奖励金额超出该课程收益金额，则不会进行奖励发放，但不影响课程的正常购买。',
].join('\n');

/** Whether whoever wins a buyer for a course is rewarded, and how. */
export function ReferralSetting({ navigation }: ScreenProps<'ReferralSetting'>) {
  const config = useLoad(queryConfig, [], { loading: '' });
  return (
    <Loaded from={config}>
      {(stored) => <ReferralForm stored={stored} navigation={navigation} />}
    </Loaded>
  );
}

/** A company that has set nothing yet begins with all of it off. */
const queryConfig = async (): Promise<CourseConfig> => (await queryCourseConfig()) ?? {};

function ReferralForm({ stored, navigation }: { stored: CourseConfig; navigation: Navigation }) {
  const [isOn, setOn] = useState(isSame(stored.referralRewardFlag, 1));
  const [yuan, setYuan] = useState(yuanOf(stored.referralRewardAmount));
  useAskToLeave(navigation, { isOn, yuan });
  const { send } = useSend(
    () =>
      saveCourseConfig({
        referralRewardAmount: fenFromYuan(yuan),
        referralRewardFlag: isOn ? 1 : 0,
      }),
    { loading: '保存中...', done: '保存成功' },
    () => leaveWhenShown(navigation),
  );
  function save() {
    if (!yuan.trim()) MessageTips.showTips('请输入家政员奖励');
    else if (!isDigits(yuan)) MessageTips.showTips('家政员奖励金额只能是正整数');
    else void send();
  }

  return (
    <FormPage footer={<PublicPageBtn btnConfig={[{ text: '保存', click: save }]} />}>
      {isOn && (
        <NoticeBand text="转介绍配置功能开启时，技师分享课程给好友，且好友购买后，技师可以获得奖励" />
      )}
      <FormRows>
        <SwitchBtn title="转介绍奖励" switchStatus={isOn} switch={setOn} />
        {isOn && (
          <TextRow
            required
            label="家政员奖励（元）"
            placeholder="请输入家政员奖励金额"
            keyboardType="number-pad"
            value={yuan}
            onChange={setYuan}
          />
        )}
      </FormRows>
      {isOn && <QuickAmounts onChoose={setYuan} />}
      <Text style={styles.help}>{help}</Text>
    </FormPage>
  );
}

const { text, space } = viewStyle;

const styles = StyleSheet.create({
  help: { ...text.note, padding: space.edge },
});
