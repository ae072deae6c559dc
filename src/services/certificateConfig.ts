import { globalValueConfig } from './login/globalValueConfig';
import { myCompany } from './login/session';
import { holdsCode } from './values/companyCodes';
import { settings } from '../config/settings';
import { MiniProgramType, WebViewActionEnum } from './enums';

/** The outside exam page that replaces `Certificate` for the configured company, or nothing. */
export function customCertificateConfig(companyId?: string) {
  if (!holdsCode(companyId || myCompany(), settings.examOutsideCompany)) return undefined;
  return {
    route: 'Webview' as const,
    param: {
      url: settings.outsideExamPage,
      title: '考证报证',
      type: WebViewActionEnum.OUT_LINK,
    },
  };
}

/** The mini-program version put into shared cards and opened mini programs. */
export const getSpShareEnv = () =>
  globalValueConfig.debug ? MiniProgramType.PREVIEW : MiniProgramType.RELEASE;
