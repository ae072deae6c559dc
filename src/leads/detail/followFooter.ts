/** Where the footer of the follow-ups stands between typing and speaking. */
export interface FooterMode {
  /** The box offers to speak. */
  isVoice: boolean;
  /** A text is being typed. */
  isTyping: boolean;
  /** The last follow-up was typed, not spoken. */
  wasTyped: boolean;
}

/** An entry to open, and how the footer stands behind it. */
interface NextEntry {
  entry: 'text' | 'voice';
  mode: FooterMode;
  /** The user has just begun to type. */
  begins?: boolean;
}

export const hasTextFace = ({ isVoice, isTyping, wasTyped }: FooterMode): boolean =>
  !isVoice && (isTyping || wasTyped);

/** The icon that changes between typing and speaking. */
export function pressMode(mode: FooterMode): NextEntry {
  const isVoice = !mode.isVoice;
  return mode.isTyping || mode.wasTyped
    ? { entry: 'voice', mode: { ...mode, isVoice, isTyping: false } }
    : { entry: 'text', mode: { ...mode, isVoice, isTyping: true }, begins: true };
}

/** The box itself. */
export function pressPrompt(mode: FooterMode): NextEntry {
  if (!hasTextFace(mode)) return { entry: 'voice', mode };
  return mode.isTyping
    ? { entry: 'text', mode }
    : { entry: 'text', mode: { ...mode, isTyping: true }, begins: true };
}
