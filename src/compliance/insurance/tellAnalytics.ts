import { hostOperation } from '../../services/host/hostCall';

/** Purchases are counted by Android hosts alone. */
export const tellAnalytics = (event: string, action: string): void =>
  hostOperation('Umeng', 'onEventWithMap')?.(event, { action });
