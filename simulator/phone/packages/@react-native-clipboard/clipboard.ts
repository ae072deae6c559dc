import { phone } from '../../phone';

let content = '';

/** The clipboard; what is copied is recorded as "clipboard.set". */
export default {
  setString(text: string) {
    content = text;
    phone.calls.push({ operation: 'clipboard.set', args: [text] });
    if (typeof document !== 'undefined') navigator.clipboard?.writeText(text).catch(() => {});
  },
  getString: async () => content,
};
