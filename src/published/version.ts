/*
 * Hands an Android update package to the host's native module; on another platform it shows a tip
 * instead, and without the module it only logs a line.
 */
import { Platform } from 'react-native';
import { hostOperation } from '../services/host/hostCall';
import { KitMessageTips } from '../services/feedback/KitMessageTips';

export const version = {
  /** Has the Android host install the update package at `url`. */
  installApk(url: string, extra?: unknown): void {
    if (Platform.OS !== 'android') {
      KitMessageTips.showTips('苹果设备不能安装APK');
      return;
    }
    const updateApk = hostOperation('CheckVersionModule', 'updateApk');
    if (updateApk) updateApk(url, extra);
    else console.log('=====  版本检查模块不存在  =====');
  },
};
