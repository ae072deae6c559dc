/*
 * Passes page views and events to the analytics module of the running platform, picking the
 * operation by its Android or iOS name.
 */
import { Platform } from 'react-native';
import { hostOperation } from '../host/hostCall';
import type { HostModules } from '../host/hostModules';

/** The two hosts carry the same analytics under different names. */
function send(
  android: keyof HostModules['Umeng'],
  ios: keyof HostModules['UmAnalytics'],
  ...values: unknown[]
): void {
  const operation: ((...values: any[]) => void) | undefined =
    Platform.OS === 'android' ? hostOperation('Umeng', android) : hostOperation('UmAnalytics', ios);
  // A host without the operation gives undefined, and the event is dropped without an error.
  operation?.(...values);
}

export const umeng = {
  onEventWithMap: (eventId: string, attributes: object): void =>
    send('onEventWithMap', 'numEvent', eventId, attributes),
  onPageBegin: (pageName: string): void => send('onPageBegin', 'beginLogPageView', pageName),
  onPageEnd: (pageName: string): void => send('onPageEnd', 'endLogPageView', pageName),
};
