/*
 * Builds the text of an electronic contract or of a bare template: name, number, signing state,
 * parties and titled clauses. contractText looks up the document, then the template, then the
 * contract behind them, and passes what it found to partiesOf and clausesOf. Missing or empty
 * particulars come out as a blank to be filled in, so a template without a contract still gives a
 * whole form. Rows are read here and not changed.
 */
import { dayjs } from '../../src/services/values/dates';
import { company, employees, shops } from './company';
import { contractRows, type ContractOfShop } from './contractRecords';
import type { Database } from './database';
import { documents, templates, type Document } from './eleccontract';
import { ApiFailure } from './handlers';

/** What the hosted pages show of an electronic contract or of a template. */

const BLANK = '＿＿＿＿＿';
const THREE_PARTIES = 3;

const dayOf = (time?: number | null) => (time ? dayjs(time).format('YYYY年M月D日') : BLANK);
/**
 * Fen become yuan, so 12345 gives 123.45元. Zero counts as not filled in and gives the blank.
 */
const yuan = (fen?: number | null) => (fen ? `${fen / 100}元` : BLANK);

function partiesOf(db: Database, contract?: ContractOfShop, document?: Partial<Document>) {
  const { certificationName, name } = company(db);
  const manager = employees(db).find(({ id }) => id === contract?.addUserId);
  const shop = {
    role: '门店',
    userType: 90,
    name: String(certificationName ?? name),
    phone: manager?.phone ?? shops(db)[0]!.phone,
    signed: document?.companySigned,
  };
  const customer = {
    role: '客户',
    userType: 1,
    name: contract?.customerName || BLANK,
    phone: contract?.customerPhone || BLANK,
    signed: document?.customerSigned,
  };
  const worker = {
    role: '家政员',
    userType: 6,
    name: contract?.auntName || BLANK,
    phone: contract?.auntPhone || BLANK,
    signed: document?.auntSigned,
  };
  // A contract of type 1 leaves the customer out, whatever the duty side says. In the others the
  // worker is a party only where contractDutySide is 3.
  if (contract?.contractType === 1) return [shop, worker];
  return document?.contractDutySide === THREE_PARTIES ? [customer, shop, worker] : [customer, shop];
}

function clausesOf(contract: Partial<ContractOfShop>, service: string) {
  const { auntName, effectTime, expireTime, workDay, customerMidFee, auntSalary } = contract;
  const { contractMoney, sideAgreement, customContentList } = contract;
  // A total price other than zero replaces fee and wage: contractMoney 500000 reads 5000元, and
  // customerMidFee and auntSalary are then left out.
  const price = contractMoney
    ? `服务总费用${yuan(contractMoney)}，于上户当日付清。`
    : `服务费${yuan(customerMidFee)}，家政员工资每月${yuan(auntSalary)}，每月工作${workDay ?? BLANK}天。`;
  return [
    ['服务内容', `门店安排家政员${auntName || BLANK}为客户提供${service || BLANK}服务。`],
    ['服务期限', `自${dayOf(effectTime)}起，至${dayOf(expireTime)}止。`],
    ['服务费用', price],
    [
      '各方责任',
      '客户提供安全的工作与休息条件；家政员按约定的时间和标准服务；门店负责培训、回访与更换。',
    ],
    ...(customContentList ?? []).map(({ title, content }) => [title, content]),
    ...(sideAgreement ? [['补充约定', sideAgreement]] : []),
  ].map(([title, text]) => ({ title, text }));
}

interface Asked {
  lqContractId?: string;
  contractId?: string;
  templateId?: string;
  lqTemplateId?: string;
}

/**
 * Ids are compared as text, so 30001 matches '30001'. Without an id nothing is found, which lets
 * the caller fall back.
 */
const byId = <Row>(rows: Row[], idOf: (row: Row) => unknown, id?: unknown) =>
  id ? rows.find((row) => String(idOf(row)) === String(id)) : undefined;

/** The document where one is named, else the template, filled in from the contract if there is one. */
export function contractText(db: Database, asked: Asked) {
  const document = byId(documents(db), (row) => row.lqContractId, asked.lqContractId);
  // Fails before the template is considered, so an unknown document id does not quietly show a
  // template.
  if (asked.lqContractId && !document) throw new ApiFailure('电子合同不存在或已删除');
  const templateId = document?.templateId ?? asked.templateId ?? asked.lqTemplateId;
  const template = byId(templates(db), (row) => row.lqTemplateId, templateId);
  if (!document && !template) throw new ApiFailure('合同模板不存在或已删除');
  // The document's own contract goes before the one asked for.
  const contractId = document?.contractId ?? asked.contractId;
  const contract = byId(contractRows(db), (row) => row.id, contractId);
  const service = contract?.productName ?? template?.itemNameList?.join('、') ?? '';
  return {
    name: document?.contractName ?? template?.contractName,
    number: document?.lqContractId,
    isSigned: document?.contractSignStatus === 1,
    note: document?.note ?? '',
    parties: partiesOf(db, contract, document ?? template),
    clauses: clausesOf(contract ?? {}, service),
  };
}
