import { useEffect, useRef, useState } from 'react';
import { untouched } from '../../kit/form/untouched';
import { failureText } from '../../services/hostCall';
import { MessageTips } from '../../services/MessageTips';
import type { ParamsOf } from '../../services/routeGroup';
import { useSend } from '../../kit/useSend';
import {
  queryBankCard,
  queryBankOf,
  queryBanks,
  readBankCard,
  saveBankCard,
  type WorkerBankCard,
} from '../api';

export function useBankCard(
  { auntId, auntName = '', isEdit }: ParamsOf<'AddBankCard'>,
  onSaved: () => void,
) {
  const [card, setCard] = useState<WorkerBankCard>({
    id: '',
    auntName,
    bankName: '',
    cardNumber: '',
    accountBank: '',
    cardType: '',
  });
  const [banks, setBanks] = useState<string[]>([]);
  const latest = useRef(card);
  const isTyped = useRef(false);
  /** The number whose bank was asked for last, or is known without asking. */
  const asked = useRef('');

  const change = (fields: Partial<WorkerBankCard>) => {
    latest.current = { ...latest.current, ...fields };
    setCard(latest.current);
  };

  useEffect(() => {
    queryBanks().then(setBanks, () => {});
    const opened = latest.current;
    queryBankCard(auntId)
      .then((stored) => change(untouched(stored ?? {}, opened, latest.current)))
      .catch(() => {});
  }, [auntId]);

  async function takePicture(path: string) {
    try {
      const read = await readBankCard(path);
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
      const known = await queryBankOf(cardNumber);
      MessageTips.hideLoading();
      if (known?.bankName) change({ bankName: known.bankName, cardType: known.type ?? '' });
      else MessageTips.showTips('未查询到卡片所属银行!');
    } catch (failure) {
      asked.current = '';
      MessageTips.hideLoading();
      MessageTips.showTips(failureText(failure));
    }
  }

  const readPicture = (path: string) => void hold(takePicture(path));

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
    void hold(askForBank(cardNumber));
  }

  const { send, hold } = useSend(
    () => saveBankCard({ ...latest.current, auntId }, isEdit),
    { done: '保存成功' },
    onSaved,
  );
  function save() {
    // On a phone the number's field keeps its focus while the button is tapped.
    if (isTyped.current) lookUpBank();
    void send();
  }

  return { card, change, typeNumber, chooseBank, banks, readPicture, lookUpBank, save };
}
