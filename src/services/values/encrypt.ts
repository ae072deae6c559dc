// Gives phones the random source that the padding draws from; it must come first.
import 'react-native-get-random-values';
import JSEncrypt from 'jsencrypt';
import { appConfig } from '../../config/appConfig';
import { Failure } from '../failure';

/** What the padding takes of a block at least. */
const PADDING = 11;

const sizeOf = (text: string) =>
  Array.from({ length: text.length }, (_, at) => text.charCodeAt(at)).reduce(
    (size, code) => size + (code < 0x80 ? 1 : code < 0x800 ? 2 : 3),
    0,
  );

/**
 * Encrypts a login secret under the host's public key: RSA with the padding of
 * PKCS#1 v1.5, as base64. Throws an error whose message is for the user.
 */
export function encrypt(text: string): string {
  const rsa = new JSEncrypt();
  rsa.setPublicKey(appConfig.publicKey);
  // Without a key the library would make up its own, which nobody could decrypt.
  const modulus = appConfig.publicKey ? rsa.getKey()['n'] : null;
  if (!modulus) throw new Failure('暂时无法操作，请重新打开APP；仍然不行请联系客服');
  if (sizeOf(text) + PADDING > Math.ceil(modulus.bitLength() / 8)) {
    throw new Failure('密码过长，请重新输入');
  }
  const secret = rsa.encrypt(text);
  if (!secret) throw new Failure('提交失败，请重试');
  return secret;
}
