import { useLayoutEffect, useRef, useState, type Ref } from 'react';
import { Platform, StyleSheet, type TextInputProps } from 'react-native';
import { TextInput, type TextInputHandle } from '../../../look/primitives';
import { MessageTips } from '../../../services/feedback/MessageTips';
import { plainDigits } from '../../../services/values/typedNumber';
import { mayBeComposed, withinLimit } from './inputText';
import { useTellRefusal, useUnread } from './typedTexts';

export interface TextBoxProps extends Omit<TextInputProps, 'value' | 'onChange'> {
  ref?: Ref<TextInputHandle>;
  value: string;
  onChangeText: (text: string) => void;
  /** What a typed number or code says, in the signs that go out. Nothing: it is none. */
  accept?: (typed: string) => string;
  /** Told where a text would grow too long, in place of a cut, or where a sum has a third decimal. */
  refusal?: string;
}

/** The text in place of `held`, of at most `length` characters. The user is told when something is left out. */
export function fitted(text: string, held: string, length: number, name = ''): string {
  const fitting = withinLimit(text, held, length);
  if (fitting !== text) MessageTips.showTips(`${name}最多${length}个字`);
  return fitting;
}

/** What was copied with line breaks: without a blank in their place two numbers would become one. */
const inOneLine = (text: string): string =>
  text.replace(/^[\r\n]+|[\r\n]+$/g, '').replace(/[\r\n]+/g, ' ');

/** Letters that an input method may add for one key, with its own signs between syllables. */
const MOST_AT_ONCE = 3;

/** A text keeps what fits. */
function useFittingText({ value, onChangeText, maxLength, refusal, ...box }: NamedBoxProps) {
  /** What stood here before letters went over the limit: only the end of the typing tells what they become. */
  const before = useRef<string>(undefined);

  function fit(text: string, held: string, length: number): string {
    if (!refusal || withinLimit(text, held, length) === text) {
      return fitted(text, held, length, box.name);
    }
    MessageTips.showTips(refusal);
    return held;
  }
  function read(typed: string): string {
    // What was stored with lines keeps them.
    const hasLines = (box.multiline && !box.blurOnSubmit) || /\n/.test(value);
    // A name that was copied may begin with a blank.
    const text = hasLines ? typed : inOneLine(typed).trimStart();
    if (!maxLength) return text;
    const held = before.current ?? value;
    const isTyped = text.length <= value.length + MOST_AT_ONCE;
    const isComposed =
      isTyped && withinLimit(text, held, maxLength) !== text && mayBeComposed(text, held);
    before.current = isComposed ? held : undefined;
    return isComposed ? text : fit(text, held, maxLength);
  }
  return {
    shown: value,
    refused() {
      const held = before.current;
      if (held === undefined || !maxLength) return undefined;
      const isLong = withinLimit(value, held, maxLength) !== value;
      return isLong ? (refusal ?? `${box.name}最多${maxLength}个字`) : undefined;
    },
    type: (typed: string) => onChangeText(read(typed)),
    end() {
      if (before.current === undefined || !maxLength) return;
      const text = fit(value, before.current, maxLength);
      before.current = undefined;
      if (text !== value) onChangeText(text);
    },
  };
}

/**
 * A number or a code stays as it was typed: a part of it would be another one. Its owner gets what
 * it says, and as it is what says nothing. In a field called 数量 that accepts whole numbers:
 *
 *     typed, and shown   the owner gets   told when the field is left
 *     １２               12               nothing: the field then shows 12
 *     12.5               12.5             请输入正确的数量
 */
function useCode({ value, onChangeText, accept, maxLength, name, ...box }: NamedBoxProps) {
  const read = accept ?? (isNumber(box) ? plainDigits : inOneLine);
  const key = name || (box.placeholder ?? '');

  /** Nobody has typed what was `stored`: it is neither read nor judged, also when it is typed again. */
  const saidBy = ({ text, stored }: Typed) => (text === stored ? text : read(text) || text.trim());
  function refusalOf({ text, stored }: Typed): string | undefined {
    if (text === stored || !text.trim()) return undefined;
    const says = read(text);
    if (says) return maxLength && says.length > maxLength ? `${name}最多${maxLength}位` : undefined;
    const isTooFine = box.keyboardType === 'decimal-pad' && /\.\d{3,}$/.test(plainDigits(text));
    return isTooFine ? (box.refusal ?? `${name}最多2位小数`) : `请输入正确的${name || '内容'}`;
  }
  /** Outlives the drawing of the field, as when a form hides it for a while. */
  const unread = useUnread();
  const [entered, setEntered] = useState<Typed>(() => ({ text: unread.get(key) ?? '' }));
  // What the owner has put in place since is what is stored.
  const typed = saidBy(entered) === value ? entered : { text: value, stored: value };
  /** What the owner has by now: a busy phone may hand over several changes before the next drawing. */
  const given = useRef(value);
  useLayoutEffect(() => {
    given.current = value;
  });

  return {
    shown: typed.text,
    refused: () => refusalOf(typed),
    type(text: string) {
      const next = { ...typed, text };
      const says = saidBy(next);
      if (!box.secureTextEntry && refusalOf(next)) unread.set(key, says);
      setEntered(next);
      // The owner would look up again what belongs to it.
      if (says === given.current) return;
      given.current = says;
      onChangeText(says);
    },
    end() {
      const why = refusalOf(typed);
      if (why) MessageTips.showTips(why);
      // What was put right is seen as it goes out.
      else setEntered({ ...typed, text: value });
    },
  };
}

/** What was typed, and what stood there before. */
interface Typed {
  text: string;
  stored?: string;
}

interface NamedBoxProps extends TextBoxProps {
  name: string;
}

const isNumber = ({ keyboardType = 'default' }: Pick<TextBoxProps, 'keyboardType'>) =>
  ['numeric', 'phone-pad', 'number-pad', 'decimal-pad'].includes(keyboardType);

/**
 * An Android phone scrolls no page from a single line whose text stands at the right: it takes the
 * line for one that can be scrolled sideways itself. So it wraps there, as all but passwords can.
 */
const hasToWrap = ({ style, secureTextEntry, multiline }: TextInputProps): boolean =>
  Platform.OS === 'android' &&
  !multiline &&
  secureTextEntry === undefined &&
  StyleSheet.flatten(style)?.textAlign === 'right';

/**
 * The box under all that is typed. What can't go out is told when the box is left, and keeps its
 * form from being sent (`useTypedRefusal`). `accessibilityLabel` names the field.
 */
export function TextBox(props: TextBoxProps) {
  const { accept, maxLength: _, refusal: _refusal, ...box } = props;
  // One from the back end may be a number.
  const name = String(box.accessibilityLabel ?? '').replace(/[(（:：].*/, '');
  const text = useFittingText({ ...props, name });
  const code = useCode({ ...props, name });
  const isCode = accept || isNumber(box) || box.secureTextEntry;
  const { shown, refused, type, end } = isCode ? code : text;
  useTellRefusal(refused);

  return (
    <TextInput
      inputAccessoryViewButtonLabel={isNumber(box) ? '完成' : undefined}
      {...box}
      {...(hasToWrap(box) && {
        multiline: true,
        blurOnSubmit: true,
        // A browser would begin at the top.
        style: [{ alignContent: 'center' }, box.style],
      })}
      value={shown}
      onChangeText={type}
      onBlur={(event) => {
        end();
        box.onBlur?.(event);
      }}
    />
  );
}
