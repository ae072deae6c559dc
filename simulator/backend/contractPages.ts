import { logAction } from './actionlog';
import { COMPANY_ID } from './company';
import { contractRows } from './contractRecords';
import { sealingOf, spendContract } from './contractSetup';
import { contractText } from './contractText';
import { newId } from './database';
import {
  ARCHIVED,
  documents,
  findDocument,
  findTemplate,
  REAL_NAME,
  sign,
  type Document,
} from './eleccontract';
import { ApiFailure, withoutLogin, type ApiCall, type Handlers } from './handlers';
import { findRow } from './rows';

/** A document begun from a template. */
function begin({ db, body, user }: ApiCall): Document {
  const template = findTemplate(db, body.templateId);
  const contract = findRow(contractRows(db), body.contractId, '请先选择合同');
  const document: Document = {
    lqContractId: newId(db),
    contractId: contract.id,
    companyId: COMPANY_ID,
    templateId: template.lqTemplateId,
    productName: contract.productName,
    contractSignStatus: 0,
    companySigned: 0,
    customerSigned: 0,
    auntSigned: 0,
    lockedStatus: 0,
    dockCompany: REAL_NAME,
    contractDutySide: template.contractDutySide,
    configType: 1,
    pdfUrl: '',
    customerName: contract.customerName,
    auntName: contract.auntName,
    addUserId: user.id,
    addUserName: user.name,
    addTime: Date.now(),
  };
  documents(db).unshift(document);
  return document;
}

function save(call: ApiCall): Document {
  const { db, body } = call;
  const contractName = body.contractName?.trim();
  if (!contractName) throw new ApiFailure('请填写合同名称');
  const document = body.lqContractId ? findDocument(db, body.lqContractId) : begin(call);
  return Object.assign(document, { contractName, note: body.note });
}

/** What the buttons of the hosted contract pages ask for. */
export const contractPages: Handlers = {
  '/sim/contract': withoutLogin(({ db, body }) => contractText(db, body)),
  '/sim/contract/save': save,
  '/sim/contract/start': (call) => {
    const document = save(call);
    if (document.contractSignStatus) return document;
    spendContract(call.db);
    logAction(call, document.contractId!, '发起了电子合同签约');
    const { withRealName, isAutomatic } = sealingOf(call.db);
    return Object.assign(document, {
      contractSignStatus: 2,
      dockCompany: withRealName ? REAL_NAME : ARCHIVED,
      companySigned: isAutomatic ? 1 : 0,
    });
  },
  '/sim/sign': withoutLogin(({ db, body }) => {
    sign(db, body.lqContractId, body.userType);
    return null;
  }),
};
