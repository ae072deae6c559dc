import { appConfig } from '../../config/appConfig';
import { asQuery } from '../../services/request/operations';
import { request } from '../../services/request/request';

/** `secret` holds the encrypted phone number and what the code is for. */
export const sendCode = (secret: string, isSignedIn: boolean) =>
  request[isSignedIn ? 'post' : 'postNotToken'](
    asQuery('/core/verify/appSend'),
    { secret, keyId: appConfig.keyId },
    true,
  );
