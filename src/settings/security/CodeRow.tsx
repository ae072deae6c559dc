import type { Ref } from 'react';
import { CodeButton } from '../../shared/verify-code/CodeButton';
import { TextRow } from '../../kit/form/rows';
import type { TextInputHandle } from '../../look/primitives';

interface CodeRowProps {
  ref?: Ref<TextInputHandle>;
  value: string;
  onChange: (code: string) => void;
  countdown: number;
  onSend: () => void;
}

/** Takes the code that was sent by SMS, and has one sent. */
export const CodeRow = ({ ref, value, onChange, countdown, onSend }: CodeRowProps) => (
  <TextRow
    ref={ref}
    label="验证码"
    placeholder="请输入验证码"
    value={value}
    maxLength={6}
    keyboardType="phone-pad"
    clearButtonMode="while-editing"
    onChange={onChange}
    right={<CodeButton countdown={countdown} onPress={onSend} />}
  />
);

export const INVALID_CODE = '请输入合法的验证码';
export const isCode = (code: string) => /^\d{6}$/.test(code);
