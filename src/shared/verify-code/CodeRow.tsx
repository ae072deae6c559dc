import { digitsOf, plainCode } from '../../kit/form/items/inputText';
import { TextRow } from '../../kit/form/rows';
import type { TextRowProps } from '../../kit/form/rows/TextRow';
import { CodeButton } from './CodeButton';

interface CodeRowProps extends Omit<TextRowProps, 'accept' | 'keyboardType' | 'right'> {
  countdown?: number;
  /** Without it the code is sent from elsewhere. */
  onSend?: () => void;
}

/**
 * Also that of a message which was copied whole: the number to which its word "验证码" leads, or
 * else the first one as long as a code.
 */
export function codeOf(text: string): string {
  const message = plainCode(text);
  const found =
    /(?<!号)码[^\d,;。]*(\d{4,6})(?!\d)/.exec(message) ??
    /[一-龥][^]*?(?<!\d)(\d{4,6})(?!\d)/.exec(message);
  return digitsOf(text) || (found?.[1] ?? '');
}

/** Takes the code that was sent by SMS, also out of its message, and has one sent. */
export const CodeRow = ({ countdown = 0, onSend, ...row }: CodeRowProps) => (
  <TextRow
    label="验证码"
    placeholder="请输入验证码"
    {...row}
    keyboardType="number-pad"
    autoComplete="one-time-code"
    accept={codeOf}
    right={onSend && <CodeButton countdown={countdown} onPress={onSend} />}
  />
);

export const INVALID_CODE = '请输入合法的验证码';
export const isCode = (code: string) => /^\d{6}$/.test(code);
