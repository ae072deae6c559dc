import { useEffect, useRef, useState } from 'react';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import { request } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import type { ParamsOf } from '../../services/routeGroup';

/** The card to which a company pays a worker's money. */
export interface WorkerBankCard {
  /** Empty while the worker has no card. */
  id: Id;
  auntName: string;
  bankName: string;
  cardNumber: string;
  accountBank: string;
  /** As the recognition tells it: kept and written back, never shown. */
  cardType: string;
}

/** What is read from a card's picture, or known of its number. */
interface KnownCard {
  cardNumber?: string;
  bankName?: string;
  type?: string;
}

async function loadBanks(): Promise<string[]> {
  const answer = await request.get<string>('/core/auntcommonoption/getCommonOptionByType', {
    type: 'bankList',
  });
  return (JSON.parse(answer || '[]') as { value: string }[]).map(({ value }) => value);
}

/** What the stored card adds to the form: the answer may come after the user began to type. */
function storedFields(
  stored: Partial<WorkerBankCard> | null,
  opened: WorkerBankCard,
  held: WorkerBankCard,
): Partial<WorkerBankCard> {
  const fields = Object.keys(opened) as (keyof WorkerBankCard)[];
  return Object.fromEntries(
    fields
      .filter((field) => held[field] === opened[field])
      .map((field) => [field, stored?.[field] ?? held[field]]),
  );
}

export function useBankCard({ auntId, auntName = '', isEdit }: ParamsOf<'AddBankCard'>) {
  const [card, setCard] = useState<WorkerBankCard>({
    id: '',
    auntName,
    bankName: '',
    cardNumber: '',
    accountBank: '',
    cardType: '',
  });
  const [banks, setBanks] = useState<string[]>([]);
  const lookUp = useRef<Promise<void>>(undefined);
  const latest = useRef(card);
  const isTyped = useRef(false);
  /** The number whose bank was asked for last, or is known without asking. */
  const asked = useRef('');

  const change = (fields: Partial<WorkerBankCard>) => {
    latest.current = { ...latest.current, ...fields };
    setCard(latest.current);
  };

  useEffect(() => {
    loadBanks().then(setBanks, () => {});
    const opened = latest.current;
    request
      .post<Partial<WorkerBankCard> | null>('/b/auntbankcard/queryByAuntId', { auntId })
      .then((stored) => change(storedFields(stored, opened, latest.current)))
      .catch(() => {});
  }, [auntId]);

  async function readPicture(path: string) {
    try {
      const read = await request.upload<KnownCard | null>(
        '/core/bankCard/ocrBankCardInfo',
        { paths: [path] },
        true,
        'code',
      );
      if (!read?.cardNumber) {
        MessageTips.showTips('图片解析失败');
        return;
      }
      asked.current = read.cardNumber.replace(/\s/g, '');
      change({
        bankName: read.bankName ?? '',
        cardNumber: asked.current,
        cardType: read.type ?? '',
      });
    } catch {
      MessageTips.showTips('图片解析失败，请重新上传！');
    }
  }

  async function askForBank(cardNumber: string) {
    MessageTips.showLoading();
    try {
      const known = await request.post<KnownCard | null>('/core/bankCard/getBankCardInfo', {
        cardNumber,
      });
      MessageTips.hideLoading();
      if (known?.bankName) change({ bankName: known.bankName, cardType: known.type ?? '' });
      else MessageTips.showTips('未查询到卡片所属银行!');
    } catch (failure) {
      asked.current = '';
      MessageTips.hideLoading();
      MessageTips.showTips(failureText(failure));
    }
  }

  function typeNumber(cardNumber: string) {
    isTyped.current = true;
    change({ cardNumber });
  }

  function chooseBank(bankName: string) {
    asked.current = latest.current.cardNumber;
    change({ bankName });
  }

  /** Finds the bank of the typed number, when the user leaves its field. */
  function lookUpBank() {
    const { cardNumber } = latest.current;
    if (!cardNumber || cardNumber === asked.current) return;
    asked.current = cardNumber;
    lookUp.current = askForBank(cardNumber);
  }

  async function save() {
    // On a phone the number's field keeps its focus while the button is tapped.
    if (isTyped.current) lookUpBank();
    await lookUp.current;
    MessageTips.showLoading();
    try {
      await request.post(`/b/auntbankcard/${isEdit ? 'update' : 'create'}`, {
        ...latest.current,
        auntId,
      });
    } finally {
      MessageTips.hideLoading();
    }
  }

  return { card, change, typeNumber, chooseBank, banks, readPicture, lookUpBank, save };
}
