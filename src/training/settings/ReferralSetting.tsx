import { StyleSheet } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { QuickAmounts } from '../../kit/form/QuickAmounts';
import { SumRow, SwitchRow } from '../../kit/form/rows';
import { useForm } from '../../kit/form/useForm';
import { Loaded } from '../../kit/loading/Loaded';
import { useLoad } from '../../kit/loading/useLoad';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { isDigits } from '../../services/values/checks';
import { isSame } from '../../services/values/isSame';
import { yuanOf } from '../../services/values/money';
import type { ScreenProps } from '../../services/navigation/navigation';
import { fenToSend } from '../../services/values/typedNumber';
import { queryCourseConfig, saveCourseConfig } from '../api';
import type { CourseConfig } from '../records';
import { NoticeBand } from './NoticeBand';

const help = [
  '转介绍人员分享给好友，好友购买成功后，转介绍人员获得的奖励。此奖励会使用微信支付功能，直接付款给转介绍人员，付款成功时，转介绍人员会收到提示信息',
  '注意：若在实际的课程购买中，配置的奖励金额超出该课程收益金额，则不会进行奖励发放，但不影响课程的正常购买。',
].join('\n');

const draftOf = (config: Partial<CourseConfig> | null | undefined) => ({
  isOn: isSame(config?.referralRewardFlag, 1),
  yuan: yuanOf(config?.referralRewardAmount),
});

/** Whether whoever wins a buyer for a course is rewarded, and how. */
export function ReferralSetting({ navigation }: ScreenProps<'ReferralSetting'>) {
  const config = useLoad(queryConfig, [], { loading: '' });
  const { values, enter, submit } = useForm(navigation, {
    start: draftOf(config.value),
    record: config,
    labels: { yuan: '家政员奖励' },
    refusal({ yuan }) {
      if (!yuan.trim()) return '请输入家政员奖励';
      return isDigits(yuan) ? undefined : '家政员奖励金额只能是正整数';
    },
    send: ({ isOn, yuan }) =>
      saveCourseConfig({
        referralRewardAmount: fenToSend(yuan),
        referralRewardFlag: isOn ? 1 : 0,
      }),
    loading: '保存中...',
    done: '保存成功',
  });
  const { isOn, yuan } = values;

  return (
    <Loaded from={config}>
      {() => (
        <FormPage footer={<PublicPageBtn btnConfig={[{ text: '保存', click: submit }]} />}>
          {isOn && (
            <NoticeBand text="转介绍配置功能开启时，技师分享课程给好友，且好友购买后，技师可以获得奖励" />
          )}
          <FormRows>
            <SwitchRow label="转介绍奖励" value={isOn} onChange={(next) => enter({ isOn: next })} />
            {isOn && (
              <SumRow
                isWhole
                required
                label="家政员奖励（元）"
                placeholder="请输入家政员奖励金额"
                value={yuan}
                onChange={(typed) => enter({ yuan: typed })}
              />
            )}
          </FormRows>
          {isOn && <QuickAmounts onChoose={(typed) => enter({ yuan: typed })} />}
          <Text style={styles.help}>{help}</Text>
        </FormPage>
      )}
    </Loaded>
  );
}

/** A company that has set nothing yet begins with all of it off. */
const queryConfig = async (): Promise<CourseConfig> => (await queryCourseConfig()) ?? {};

const { text, space } = viewStyle;

const styles = StyleSheet.create({
  help: { ...text.note, padding: space.edge },
});
