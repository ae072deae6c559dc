import { Platform } from 'react-native';

/** For hosted pages that want to know which phone shows them: the headers of their request. */
export const platformHeaders = () => ({
  platform: Platform.OS,
  userAgent: Platform.OS,
  'Cache-Control': 'no-cache',
});

/** The same for their scripts. */
export const platformScript = () => `window.platform = '${Platform.OS}'; true;`;
