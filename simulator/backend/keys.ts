import { constants, generateKeyPairSync, privateDecrypt } from 'node:crypto';
import { ApiFailure } from './handlers';

/** The key pair for login secrets. Made anew by each process, so that no key lies in the repository. */
const pair = generateKeyPairSync('rsa', { modulusLength: 1024 });

/** Base64 of the DER-encoded key, as the host passes it to the module. */
export const publicKey = pair.publicKey.export({ type: 'spki', format: 'der' }).toString('base64');

/**
 * Decrypts a base64 text encrypted under PKCS#1 v1.5. The padding is taken off
 * here, because Node.js refuses to do it with some versions of OpenSSL.
 */
export function decrypt(secret: unknown): string {
  try {
    const block = privateDecrypt(
      { key: pair.privateKey, padding: constants.RSA_NO_PADDING },
      Buffer.from(String(secret), 'base64'),
    );
    const end = block.indexOf(0, 2);
    if (block[0] === 0 && block[1] === 2 && end >= 10) return block.subarray(end + 1).toString();
  } catch {
    // Falls through: whatever was sent is not a text under this key.
  }
  throw new ApiFailure('加密信息无效，请重试');
}
