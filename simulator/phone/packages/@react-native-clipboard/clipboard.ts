import { phone } from '../../phone';

let content = '';

/** The clipboard; what is copied is recorded as "clipboard.set". */
export default {
  setString(text: string) {
    content = text;
    phone.calls.push({ operation: 'clipboard.set', args: [text] });
    if (typeof document !== 'undefined') navigator.clipboard?.writeText(text).catch(() => {});
  },
  /** A text copied elsewhere too, where the browser lets it be read. */
  async getString() {
    if (typeof document === 'undefined') return content;
    return (await navigator.clipboard?.readText().catch(() => content)) ?? content;
  },
};
