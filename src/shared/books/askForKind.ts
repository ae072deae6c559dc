import { MessageTips } from '../../services/feedback/MessageTips';

const LONGEST = 10;

/** Asks the user what a sum of money is for, where the usual kinds do not say it. */
export const askForKind = (take: (kind: string) => void, missing = '请输入自定义内容'): void =>
  MessageTips.showHUDInputTips({
    title: '请输入自定义内容',
    desc: `最多${LONGEST}个字哦~`,
    maxLength: LONGEST,
    onSubmitText: (text) => (text ? take(text) : MessageTips.showTips(missing)),
  });
