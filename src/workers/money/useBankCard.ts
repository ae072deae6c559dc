import { useRef, useState } from 'react';
import { digitsOf } from '../../kit/form/items/inputText';
import { useForm } from '../../kit/form/useForm';
import { useLookedUp } from '../../kit/form/useLookedUp';
import { useTaking } from '../../kit/form/useTaking';
import { useLoad } from '../../kit/loading/useLoad';
import type { Failure } from '../../services/failure';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { Navigation } from '../../services/navigation/navigation';
import { takeLocalPicture } from '../../services/pictures/readDocument';
import type { Sent } from '../../services/request/sent';
import type { ParamsOf } from '../../services/navigation/routeGroup';
import { stillAs } from '../../services/request/stillAs';
import { told, tellFailure } from '../../services/feedback/tellFailure';
import { withoutNulls } from '../../services/values/withoutNulls';
import {
  queryBankCard,
  queryBankOf,
  readBankCard,
  saveBankCard,
  type WorkerBankCard,
} from '../api';

function missingText({ cardNumber, auntName, accountBank }: WorkerBankCard): string | undefined {
  if (!cardNumber) return '请填写银行卡号';
  if (!auntName) return '请填写姓名';
  return accountBank ? undefined : '请填写开户行信息';
}

/** Where the money goes. */
const accountOf = ({ cardNumber, accountBank }: Sent<Partial<WorkerBankCard>>) => [
  cardNumber || '',
  accountBank || '',
];

/** What belongs to a number, and to no other card of hers. */
const bankOf = ({ bankName, cardType, accountBank }: Sent<Partial<WorkerBankCard>>) => ({
  bankName: bankName ?? '',
  cardType: cardType ?? '',
  accountBank: accountBank ?? '',
});

/** People and photos group the digits as they like. */
const digits = (cardNumber?: string | null) => {
  const text = String(cardNumber ?? '');
  return digitsOf(text) || text;
};

/** The form of a bank card, which knows the bank by the number. */
export function useBankCard(
  navigation: Navigation,
  { auntId, auntName = '', isEdit, callBack }: ParamsOf<'AddBankCard'>,
) {
  const load = useLoad(queryBankCard, [auntId], { quiet: true });
  const stored = load.value;
  /**
   * The card over which the user has begun to type; none where it was not read yet. His branch
   * under a colleague's number would be an account of nobody's.
   */
  const [begun, setBegun] = useState<typeof stored>();
  const seen = begun === undefined ? stored : begun;
  /** The number whose bank was asked for last, or is known without asking. */
  const asked = useRef<string>(undefined);
  const known = stored?.bankName ? digits(stored.cardNumber) : undefined;
  /** The last one that was asked for in vain. */
  const missed = useRef<string>(undefined);
  const {
    values: card,
    enter: change,
    submit,
    hold,
  } = useForm(navigation, {
    start: {
      id: '',
      auntName,
      bankName: '',
      cardNumber: '',
      accountBank: '',
      cardType: '',
      ...withoutNulls(stored ?? {}),
    } as WorkerBankCard,
    record: load,
    refusal: missingText,
    send: async (typed) => {
      await stillAs<Parameters<typeof accountOf>[0]>(
        seen,
        async () => stored,
        accountOf,
        () => {
          setBegun(stored);
          return '银行卡信息已有变更，请核对后再保存';
        },
        typed,
      );
      await saveBankCard({ ...typed, auntId }, isEdit || !!stored?.cardNumber);
    },
    done: '保存成功',
    tell: () => callBack?.(),
  });

  const enter = (fields: Partial<WorkerBankCard>) => {
    setBegun(seen ?? null);
    change(fields);
  };
  const { turnTo, take } = useLookedUp<WorkerBankCard>(
    card,
    enter,
    stored?.cardNumber ? { of: digits(stored.cardNumber), fields: bankOf(stored) } : undefined,
  );
  function enterNumber(cardNumber: string) {
    const number = digits(cardNumber);
    enter({ cardNumber });
    turnTo(number);
    if (number === known) asked.current = undefined;
  }

  const takePhoto = useTaking(
    async (onChosen, fromCamera: boolean) => {
      const path = await takeLocalPicture(fromCamera);
      onChosen();
      return readBankCard(path).catch((failure) => {
        throw told(failure, '图片解析失败，请重新上传！');
      });
    },
    (read) => {
      if (!read?.cardNumber) return MessageTips.showTips('图片解析失败');
      const number = read.cardNumber.replace(/\s/g, '');
      asked.current = number;
      enterNumber(number);
      take(digits(number), { bankName: read.bankName ?? '', cardType: read.type ?? '' });
    },
    { hold, replaces: true },
  );

  /** Finds the bank of the typed number, when the user leaves its field. */
  function lookUpBank() {
    const number = digits(card.cardNumber);
    if (!digitsOf(number) || number === (asked.current ?? known)) return;
    asked.current = number;
    turnTo(number);
    const endLoading = MessageTips.showLoading();
    hold(queryBankOf(number)).then(
      (bank) => {
        endLoading();
        const { bankName, type } = bank ?? {};
        take(number, bankName ? { bankName, cardType: type ?? '' } : {});
        if (!bankName) MessageTips.showTips('未查询到卡片所属银行!');
      },
      (failure: Failure) => {
        // No answer is worth one more try, but the card can be saved without its bank.
        const isWorthMore = failure.isUnanswered && missed.current !== number;
        missed.current = number;
        asked.current = isWorthMore ? '' : number;
        take(number);
        endLoading();
        tellFailure(failure);
      },
    );
  }

  return {
    load,
    card,
    enter,
    enterNumber,
    takePhoto,
    lookUpBank,
    chooseBank(bankName: string) {
      asked.current = digits(card.cardNumber);
      enter({ bankName });
    },
    save() {
      // On a phone the number's field keeps its focus while the button is tapped.
      lookUpBank();
      submit();
    },
  };
}
