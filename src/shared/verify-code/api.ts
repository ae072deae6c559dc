import { appConfig } from '../../config/appConfig';
import { tell } from '../../services/request/request';

/** `secret` holds the encrypted phone number and what the code is for. */
export const sendCode = (secret: string, isSignedIn: boolean) =>
  tell(
    '/core/verify/appSend',
    { secret, keyId: appConfig.keyId },
    { showLoading: true, needsLogin: isSignedIn },
  );
