import type { NativeView } from './views';

/** Widths of the phones' letters, in parts of the text's size; all others are as wide as they are high. */
const NARROW: [RegExp, number][] = [
  [/[ .,:;'!|()[\]iljftrI]/, 0.3],
  [/[\d$+<=>~]/, 0.57],
  [/[mwMW@%]/, 0.87],
  [/[A-Z&]/, 0.66],
  [/[!-~\u00a0-\u02ff]/, 0.55],
];
const LINE = 1.2;
/** The engine puts edges on whole pixels. */
const ROUNDING = 0.4;
const SIZE = 14;

const widthOf = (letter: string) => NARROW.find(([letters]) => letters.test(letter))?.[1] ?? 1;

/** Whether it holds more than icons. */
export const hasWords = (text: string) => /[^\s\uE000-\uF8FF]/.test(text);

export const textOf = ({ props, children }: NativeView): string =>
  props.text ?? children.map(textOf).join('');

const isInput = (name: string) => name.includes('TextInput');
export const isText = (name: string) => name === 'RCTText' || isInput(name);

interface Piece {
  text: string;
  size: number;
  spacing: number;
}

type Texts = Pick<NativeView, 'name' | 'props' | 'children'>;

function piecesOf({ name, props, children }: Texts, size = SIZE, spacing = 0): Piece[] {
  if (isInput(name)) {
    return [{ text: props.text || props.placeholder || '', size: props.fontSize ?? size, spacing }];
  }
  if (props.text !== undefined) return [{ text: props.text, size, spacing }];
  return children.flatMap((child) =>
    piecesOf(child, props.fontSize ?? size, props.letterSpacing ?? spacing),
  );
}

/** Breaks the text into lines of the given width, as a phone does: between words, and after any Chinese letter. */
export function measureText(view: Texts, room: number) {
  const pieces = piecesOf(view);
  const lines = [0];
  let height = 0;
  for (const { text, size, spacing } of pieces) {
    height = Math.max(height, size);
    for (const [word] of text.matchAll(/\n|[!-~]+|[^\n]/g)) {
      if (word === '\n') {
        lines.push(0);
        continue;
      }
      const width = [...word].reduce((sum, letter) => sum + widthOf(letter) * size + spacing, 0);
      if (lines.at(-1)! + width > room + ROUNDING && lines.at(-1)! > 0) lines.push(0);
      lines[lines.length - 1]! += width;
    }
  }
  const most =
    isInput(view.name) && !view.props.multiline ? 1 : view.props.numberOfLines || Infinity;
  return {
    width: Math.min(Math.max(...lines), room),
    height: Math.min(lines.length, most) * (view.props.lineHeight ?? (height || SIZE) * LINE),
  };
}
