import { Alert } from 'react-native';
import { dialled } from '../values/dialled';
import { MessageTips } from '../feedback/MessageTips';
import { isEmpty } from '../values/checks';
import { openDialler } from '../nativeAPI/openDialler';

interface CallWords {
  /** Said when there is no number. */
  missing?: string;
  /** Said when the phone does not dial, in place of the dialog that shows the number. */
  failed?: string;
}

export const telTool = {
  /** Whether the dialler has opened. The user is told why it has not, unless he has cancelled. */
  async call(
    phone?: string | number | null,
    { missing = '拨打电话号码为空', failed }: CallWords = {},
  ): Promise<boolean> {
    if (isEmpty(phone)) {
      MessageTips.showTips(missing);
      return false;
    }
    const number = dialled(String(phone));
    if (!number) {
      MessageTips.showTips('无法拨号，号码有误');
      return false;
    }
    try {
      return await openDialler(number);
    } catch {
      if (failed) MessageTips.showTips(failed);
      else Alert.alert('提示', `您的设备不支持该功能，请手动拨打 ${phone}`, [{ text: '确定' }]);
      return false;
    }
  },
};
