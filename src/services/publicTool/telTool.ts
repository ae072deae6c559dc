import { Alert, Linking } from 'react-native';
import { failureOf } from '../failure';
import { MessageTips } from '../MessageTips';
import { isEmpty } from '../checks';

export const telTool = {
  async call(phone?: string | null): Promise<void> {
    if (isEmpty(phone)) {
      MessageTips.showTips('拨打电话号码为空');
      return;
    }
    try {
      // An iPad fails with words for developers.
      if (await Linking.canOpenURL(`tel:${phone}`).catch(() => false)) {
        await Linking.openURL(`tel:${phone}`);
      } else {
        Alert.alert('提示', `您的设备不支持该功能，请手动拨打 ${phone}`, [{ text: '确定' }]);
      }
    } catch (failure) {
      MessageTips.showTips(`出错了：${failureOf(failure).message}`);
    }
  },
};
