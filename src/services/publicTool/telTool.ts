import { Alert, Linking } from 'react-native';
import { dialled } from '../dialled';
import { MessageTips } from '../MessageTips';
import { isEmpty } from '../checks';

interface CallWords {
  /** Said when there is no number. */
  missing?: string;
  /** Said when the phone does not dial, in place of the dialog that shows the number. */
  failed?: string;
}

export const telTool = {
  async call(
    phone?: string | number | null,
    { missing = '拨打电话号码为空', failed }: CallWords = {},
  ): Promise<void> {
    if (isEmpty(phone)) {
      MessageTips.showTips(missing);
      return;
    }
    if (!dialled(String(phone))) {
      MessageTips.showTips('无法拨号，号码有误');
      return;
    }
    // Asked before, a phone denies whatever its host does not list.
    await Linking.openURL(`tel:${phone}`).catch(() =>
      failed
        ? MessageTips.showTips(failed)
        : Alert.alert('提示', `您的设备不支持该功能，请手动拨打 ${phone}`, [{ text: '确定' }]),
    );
  },
};
