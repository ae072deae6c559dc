import { useRef, type Ref } from 'react';
import type { TextInputProps } from 'react-native';
import { TextInput, type TextInputHandle } from '../../../look/primitives';
import { MessageTips } from '../../../services/MessageTips';
import { plainDigits } from '../../../services/typedNumber';
import { mayBeComposed, withinLimit } from './inputText';

export interface TextBoxProps extends Omit<TextInputProps, 'value' | 'onChange'> {
  ref?: Ref<TextInputHandle>;
  value: string;
  onChangeText: (text: string) => void;
  /** What counts of a typed number or code: a pasted one may hold more. Nothing: it is none. */
  accept?: (typed: string) => string;
  /** Told where a text would grow too long, or a sum has a third decimal: nothing of what was added is taken then. */
  refusal?: string;
}

/** The text in place of `held`, of at most `length` characters. The user is told when something is left out. */
export function fitted(text: string, held: string, length: number, name = ''): string {
  const fitting = withinLimit(text, held, length);
  if (fitting !== text) MessageTips.showTips(`${name}最多${length}个字`);
  return fitting;
}

/** Letters that an input method may add for one key, with its own signs between syllables. */
const MOST_AT_ONCE = 3;

const NUMBER_KEYBOARDS = ['numeric', 'phone-pad', 'number-pad', 'decimal-pad'];

/**
 * The box under all that is typed. It shows `value` and nothing else: what can't be
 * taken never appears in it, and the user is told why. A text keeps what fits; of a
 * number or a code, a part would be another one. `accessibilityLabel` names the field.
 */
export function TextBox(props: TextBoxProps) {
  const { value, onChangeText, accept, maxLength, refusal, ...box } = props;
  const isNumber = NUMBER_KEYBOARDS.includes(box.keyboardType ?? '');
  // One from the back end may be a number.
  const name = String(box.accessibilityLabel ?? '').replace(/[(（:：].*/, '');
  /** What stood here before letters went over the limit: only the end of the typing tells what they become. */
  const before = useRef<string>(undefined);

  function fit(text: string, held: string, length: number): string {
    if (!refusal || withinLimit(text, held, length) === text) {
      return fitted(text, held, length, name);
    }
    MessageTips.showTips(refusal);
    return held;
  }
  function readText(typed: string): string {
    // A name that was copied may begin with a blank.
    const text = box.multiline ? typed : typed.trimStart();
    if (!maxLength) return text;
    const held = before.current ?? value;
    const isTyped = text.length <= value.length + MOST_AT_ONCE;
    const isComposed =
      isTyped && withinLimit(text, held, maxLength) !== text && mayBeComposed(text, held);
    before.current = isComposed ? held : undefined;
    return isComposed ? text : fit(text, held, maxLength);
  }
  function endTyping() {
    if (before.current === undefined || !maxLength) return;
    const text = fit(value, before.current, maxLength);
    before.current = undefined;
    if (text !== value) onChangeText(text);
  }
  function whyNone(typed: string): string {
    const isTooFine = box.keyboardType === 'decimal-pad' && /\.\d{3,}$/.test(plainDigits(typed));
    return isTooFine ? (refusal ?? `${name}最多2位小数`) : `请输入正确的${name || '内容'}`;
  }
  /** Nothing where the number stays: the owner would look up again what belongs to it. */
  function readNumber(typed: string): string | undefined {
    const text = accept ? accept(typed) : isNumber ? plainDigits(typed) : typed;
    const isNone = !text && !!typed.trim();
    if (!isNone && (!maxLength || withinLimit(text, value, maxLength) === text)) {
      return text === value && text !== typed ? undefined : text;
    }
    MessageTips.showTips(isNone ? whyNone(typed) : `${name}最多${maxLength}位`);
    return undefined;
  }
  const read = accept || isNumber || box.secureTextEntry ? readNumber : readText;

  return (
    <TextInput
      inputAccessoryViewButtonLabel={isNumber ? '完成' : undefined}
      {...box}
      value={value}
      onChangeText={(typed) => {
        const text = read(typed);
        if (text !== undefined) onChangeText(text);
      }}
      onBlur={(event) => {
        endTyping();
        box.onBlur?.(event);
      }}
    />
  );
}
