import { getAuntCallName } from '../../services/login/auntCallName';
import type { ContractDraft } from './contractDraft';

export type AmountField =
  'contractMoney' | 'customerMidFee' | 'auntSalary' | 'auntMidFee' | 'deposit' | 'balancePayment';

interface Amount {
  title: string;
  /** After the title. */
  unit?: string;
  placeholder: string;
  /** What the title means. */
  about: string;
}

/** The sums of a contract. Companies have their own words for the worker. */
export function amountOf(field: AmountField): Amount {
  const worker = getAuntCallName();
  const amounts: Record<AmountField, Amount> = {
    contractMoney: {
      title: '合同金额',
      unit: '（元）',
      placeholder: '请输入合同金额',
      about:
        '包括月嫂实际工资和家政公司的服务费用在内，甚至是整个月子套餐在内的全部费用，一般也等于是客户的整体需要交纳的费用',
    },
    customerMidFee: {
      title: '客户服务费',
      unit: '(元)',
      placeholder: '客户支付的服务费',
      about: `帮助客户找${worker}时，客户需要支付的费用，育儿嫂保姆等岗位一般月工资的30-100%，月嫂岗位的话，一般不用填写，是直接默认合同金额的20-30%。`,
    },
    auntSalary: {
      title: `${worker}工资`,
      unit: '(元/月)',
      placeholder: '请输入',
      about: `${worker}每个月的工资标准，如果是首月代开工资，需要同时添加客户服务费和${worker}工资两项。`,
    },
    auntMidFee: {
      title: `${worker}服务费`,
      placeholder: '需要缴纳的居间服务费\n电子合同中不显示',
      about: `帮助${worker}找工作时，${worker}需要支付的费用，育儿嫂保姆等岗位一般是月工资的10-15%，月嫂岗位一般是直接扣除${worker}合同金额的20-30%。`,
    },
    deposit: {
      title: '约定定金',
      unit: '(元)',
      placeholder: '约定客户缴纳定金',
      about: '是指签约时，约定客户缴纳的定金，并不是代表客户真实缴纳的定金。',
    },
    balancePayment: {
      title: '约定尾款',
      unit: '(元)',
      placeholder: '约定客户后期支持尾款',
      about: '是指服务开始或其他时间，约定客户缴纳的尾款，并不是代表客户真实缴纳的尾款。',
    },
  };
  return amounts[field];
}

/** The sums that a contract is agreed by. */
export const mainAmounts = ({ isMonthWoman }: ContractDraft): AmountField[] =>
  isMonthWoman ? ['contractMoney'] : ['customerMidFee', 'auntSalary'];
