/*
 * Answers the calls about electronic contracts and keeps two lists in the database: templates, and
 * the documents made from them. Seed data fills both lists, and the documents take their names and
 * services from approved templates. Handlers look a row up with findDocument or findTemplate,
 * which throw an ApiFailure when it is missing, and then change row or list in place. sign is
 * exported and moves a document forward, one party at a time, until it is locked.
 */
import type { ContractTemplate, ElecContract } from '../../src/contracts/records';
import type { CompanyTemplate } from '../../src/contracts/setup/records';
import { isSame } from '../../src/services/values/isSame';
import { logAction } from './actionlog';
import { COMPANY_ID, employees } from './company';
import { contractRows } from './contractRecords';
import { balanceOf, NONE_LEFT } from './contractSetup';
import { newId, stored, type Database } from './database';
import { ApiFailure, type ApiCall, type Handlers } from './handlers';
import { serviceProducts } from './people';
import { listing, matching, pageOf, type Filters } from './rows';
import { HOUR, dayAt, pick } from './sample';

/** Documents that are signed on the phone, and the templates from which they are made. */

export const ARCHIVED = 99;
/**
 * The usual dockCompany of a seeded document. With it the company signs before the others;
 * ARCHIVED lifts that order in sign and keeps a document out of containRealSign.
 */
export const REAL_NAME = 3;
const SYSTEM = 'DP000000000';

/**
 * Joins two record types. Omit drops the fields that both have from the second, so
 * ContractTemplate's version of them counts and the types cannot clash.
 */
interface Template extends ContractTemplate, Omit<CompanyTemplate, keyof ContractTemplate> {
  /** Rows are found by it. */
  id: string;
  /** 1 the system's, 2 the company's or a shop's. */
  type: number;
}

// name, owner (0 the system), services by their place, signed by the worker as well, approved
const templateRows: [string, 0 | 1 | 2, number[], boolean, boolean][] = [
  ['住家保姆服务合同', 0, [0, 1, 7], true, true],
  ['月嫂服务合同', 0, [2, 3], true, true],
  ['养老护理服务协议', 0, [4], false, true],
  ['家政服务合同（通用版）', 0, [0, 1, 2, 3, 4, 5, 6, 7], false, true],
  ['安心到家保姆合同', 1, [0, 1, 2, 3, 4, 7], true, true],
  ['安心到家月子护理合同（含宝宝护理、月子餐与产妇康复条款）', 1, [2], true, true],
  ['文三路店钟点工协议', 2, [5, 6], false, true],
  ['文三路店住家合同 2027', 2, [0], true, false],
];

/**
 * Approval sets three fields together: an approved row has status 1, makeState 1 and no
 * examineTime, a waiting one has 0, 2 and a time to wait. entered writes the same waiting values.
 */
export const templates = stored<Template[]>(() =>
  templateRows.map(([contractName, owner, services, hasWorker, isApproved], index) => {
    // The numbers in templateRows are places in serviceProducts, so a new order there would give
    // the templates other services.
    const items = services.map((at) => serviceProducts[at]!);
    // Used as id and as lqTemplateId. The rest of the code relies on both being equal: deleting
    // sends id, but the search compares lqTemplateId.
    const id = String(60001 + index);
    return {
      id,
      lqTemplateId: id,
      type: owner ? 2 : 1,
      contractName,
      organizationType: owner,
      belongComponyCode: owner ? COMPANY_ID : SYSTEM,
      companyId: COMPANY_ID,
      contractDutySide: hasWorker ? 3 : 2,
      itemNameList: items.map(({ name }) => name),
      itemIdList: items.map((item) => item.id),
      labelNameList: [hasWorker ? '三方合同' : '两方合同'],
      status: isApproved ? 1 : 0,
      makeState: isApproved ? 1 : 2,
      examineTime: isApproved ? '' : '3个工作日内',
      wordUrl: `sim://objectStore/upload/${encodeURIComponent(contractName)}.docx`,
      addTime: dayAt(-200 + index * 9, '11:20'),
    };
  }),
);

export interface Document extends ElecContract {
  lqContractId: string;
  contractSignStatus: number;
  lockedStatus: number;
  /** What was agreed besides. */
  note?: string;
}

// written, signed, signed plainly, waits for the customer, waits for the shop, signed under the other seal
const stages: Partial<ElecContract>[] = [
  {
    contractSignStatus: 1,
    companySigned: 1,
    customerSigned: 1,
    auntSigned: 1,
    lockedStatus: 1,
    contractDutySide: 3,
  },
  { contractSignStatus: 2, companySigned: 1, auntSigned: 1, contractDutySide: 3 },
  { contractSignStatus: 0 },
  { contractSignStatus: 2, dockCompany: ARCHIVED },
  { contractSignStatus: 2 },
  { contractSignStatus: 2, companySigned: 1, configType: 2 },
];

/** The first contract has a document in each stage. */
export const documents = stored<Document[]>((db) =>
  contractRows(db)
    .slice(0, 12)
    .flatMap((contract, at) =>
      stages.slice(at ? at % 3 : 0, at ? 1 + (at % 3) : undefined).map((stage, index): Document => {
        // index counts within the slice, not within stages. Contract 0 takes all six stages;
        // contract 4 takes slice(1, 2), which is the second stage alone with index 0. The template
        // must be approved and cover the contract's service. Its fields are read below without a
        // check, so at least one has to fit; the general template, with places 0 to 7, provides
        // for that.
        const fitting = templates(db).filter(
          ({ itemIdList, status }) =>
            status === 1 && itemIdList?.some((id) => isSame(id, contract.itemId)),
        );
        // Adding both counters varies the template between contracts and between the documents of
        // one contract.
        const template = pick(fitting, at + index);
        const author = pick(employees(db), 1 + index);
        // The order of the fields matters: defaults first, then the stage over them, then sign
        // status and lock once more so that both always hold a number. Ids leave ten places per
        // contract: contract 0 has 70001 to 70006, contract 1 starts at 70011.
        return {
          lqContractId: String(70001 + at * 10 + index),
          contractId: contract.id,
          companyId: COMPANY_ID,
          templateId: template.lqTemplateId,
          contractName: template.contractName,
          productName: contract.productName,
          companySigned: 0,
          customerSigned: 0,
          auntSigned: 0,
          dockCompany: REAL_NAME,
          contractDutySide: template.contractDutySide,
          configType: 1,
          pdfUrl: stage.lockedStatus ? 'sim://objectStore/contract/signed.pdf' : '',
          customerName: contract.customerName,
          auntName: contract.auntName,
          addUserId: author.id,
          addUserName: author.name,
          addTime: contract.addTime + index * HOUR,
          ...(stage as Partial<Document>),
          contractSignStatus: stage.contractSignStatus!,
          lockedStatus: stage.lockedStatus ?? 0,
        };
      }),
    ),
);

/**
 * Returns the stored row itself, not a copy, so what sign writes to it lands in the list.
 */
export function findDocument(db: Database, id: any): Document {
  const found = documents(db).find(({ lqContractId }) => isSame(lqContractId, id));
  if (!found) throw new ApiFailure('电子合同不存在或已删除');
  return found;
}

/**
 * Maps the userType of a signing call to the field it sets. sign turns the value into a string
 * first, so 6 and "6" lead to the same party.
 */
const parties: Record<string, 'customerSigned' | 'auntSigned' | 'companySigned'> = {
  1: 'customerSigned',
  6: 'auntSigned',
  90: 'companySigned',
};

/** A party signs; with the last one the document is locked. */
export function sign(db: Database, id: any, userType: unknown): void {
  const document = findDocument(db, id);
  const { customerName, contractDutySide, dockCompany } = document;
  const party = parties[String(userType)]!;
  // Customer and worker have to wait for the company, except on ARCHIVED documents. The test
  // stands before the first write, so a refused signature leaves the document as it was.
  if (party !== 'companySigned' && dockCompany !== ARCHIVED && !document.companySigned)
    throw new ApiFailure('请等待门店签署后再签');
  document[party] = 1;
  // A worker's own contract has no customer.
  const isDone =
    document.companySigned &&
    (document.customerSigned || !customerName) &&
    (document.auntSigned || (customerName && contractDutySide !== 3));
  // Status, lock and file change together, so a locked document has a PDF. With a customer and
  // contractDutySide 2, company and customer are enough for status 1; with 3 the status stays 2
  // until the worker has signed too.
  Object.assign(document, {
    contractSignStatus: isDone ? 1 : 2,
    lockedStatus: isDone ? 1 : 0,
    pdfUrl: isDone ? 'sim://objectStore/contract/signed.pdf' : '',
  });
}

const otherNames: Record<string, string> = { '127.0.0.1': 'localhost', localhost: '127.0.0.1' };

/** Signing pages are another service's: this machine's other name keeps the login from them. */
function signingHost(host = ''): string {
  // A missing header counts as an empty name. The port is kept and just the name is swapped, so
  // the page still comes from this server but counts as another origin.
  const [name = '', port] = host.split(':');
  const other = otherNames[name];
  // For hosts other than the two local names there is no second name, so the simulator's own
  // scheme is used.
  return other ? `http://${other}:${port}/hosts/platform` : 'sim://platform';
}

/**
 * A string names the field to compare; a function decides for itself from the wanted value and the
 * row.
 */
const templateFilters: Filters<Template> = {
  type: 'type',
  // Rows of the system (0) and of the company (1) pass whatever is wanted. A shop's rows (2) pass
  // when 2 is wanted, so asking for 1 hides them.
  organizationType: (wanted, { organizationType }) =>
    organizationType === 0 || isSame(wanted, 2) || organizationType === 1,
  itemId: 'itemIdList',
};

/**
 * Sent in itemIdList in place of single services; entered then lists the names of them all.
 */
const ALL_SERVICES = -1;

/**
 * The fields sent come first and are overruled by the ones below. A caller can therefore not
 * approve a template, and an edited one goes back to waiting even if it was approved before.
 */
const entered = ({ body }: ApiCall): Partial<Template> => {
  const isFor = (id: any) =>
    body.itemIdList.some((wanted: any) => isSame(wanted, id) || isSame(wanted, ALL_SERVICES));
  // Names are taken from serviceProducts by id, in that list's order, and replace any names that
  // were sent. itemIdList has to be an array, or the search in it throws.
  return {
    ...body,
    itemNameList: serviceProducts.filter(({ id }) => isFor(id)).map(({ name }) => name),
    status: 0,
    makeState: 2,
    examineTime: '3个工作日内',
  };
};

export const findTemplate = (db: Database, id: any) => {
  const found = templates(db).find(({ lqTemplateId }) => isSame(lqTemplateId, id));
  if (!found) throw new ApiFailure('合同模板不存在或已删除');
  return found;
};

export const eleccontract: Handlers = {
  '/b/eleccontract/signValid': ({ db }) => {
    // The balance is read here but not reduced. At zero the state is 0, with the reason as text
    // and showSetting switched on.
    const hasAny = balanceOf(db) > 0;
    return {
      state: hasAny ? 1 : 0,
      description: hasAny ? '' : NONE_LEFT,
      showSetting: hasAny ? 0 : 1,
      linkPage: 1,
    };
  },
  '/b/eleccontract/containRealSign': ({ db, body }) =>
    documents(db).some(
      ({ contractId, companySigned, dockCompany }) =>
        isSame(contractId, body.id) && isSame(companySigned, 1) && dockCompany !== ARCHIVED,
    ),
  '/b/eleccontract/queryElecContractPageList': listing(
    documents as unknown as (db: Database) => (Document & { id: string })[],
    { contractId: 'contractId' },
  ),
  '/b/eleccontract/company/queryContract': ({ db, body }) => findDocument(db, body.lqContractId),
  '/b/eleccontract/findSignAddress': ({ db, body, headers }) => {
    // The id comes from the row that was found, so an unknown one fails here and no link is made
    // for it.
    const { lqContractId } = findDocument(db, body.lqContractId);
    return `${signingHost(headers.host)}/contractSign/index.html?lqContractId=${lqContractId}&userType=${body.userType}`;
  },
  '/b/eleccontract/obsoleteContract': (call) => {
    const rows = documents(call.db);
    const { lqContractId } = call.body;
    // Tested before the search, so a document without an id gets its own message instead of the
    // one for a missing document.
    if (!lqContractId) throw new ApiFailure('合同尚未保存，无需删除');
    const document = findDocument(call.db, lqContractId);
    // indexOf compares by identity, which works because findDocument returns an element of this
    // same list.
    rows.splice(rows.indexOf(document), 1);
    // The log is kept per contract, so a document without one is removed without an entry.
    if (document.contractId) logAction(call, document.contractId, '删除了电子合同');
    return null;
  },
  '/b/eleccontract/reCreateContract': ({ db, body, user }) => {
    const document = findDocument(db, body.id);
    // The copy comes first and the resets after it, so signatures, lock and file start afresh
    // while contract, template, names and dockCompany stay. The old document remains in the list
    // beside the new one.
    const again: Document = {
      ...document,
      lqContractId: newId(db),
      contractSignStatus: 0,
      companySigned: 0,
      customerSigned: 0,
      auntSigned: 0,
      lockedStatus: 0,
      configType: 1,
      pdfUrl: '',
      addTime: Date.now(),
      addUserId: user.id,
      addUserName: user.name,
    };
    // Put in front, so the newest document leads the list.
    documents(db).unshift(again);
    return again;
  },

  '/b/eleccontract/queryTplListForType': (call) =>
    pageOf(matching(templates(call.db), { type: 'type', itemId: 'itemIdList' }, call), call.body),
  '/b/eleccontract/queryCompanyTemplates': listing(templates, templateFilters),
  '/b/eleccontract/custom/create': (call) => {
    const id = newId(call.db);
    // The fields sent are spread first, so id, type and owner cannot be set from outside.
    // organizationType is not overruled and stays as it was sent.
    const template = {
      ...entered(call),
      id,
      lqTemplateId: id,
      type: 2,
      belongComponyCode: COMPANY_ID,
      companyId: COMPANY_ID,
      addTime: Date.now(),
    };
    templates(call.db).unshift(template as Template);
    return null;
  },
  '/b/eleccontract/custom/updateTpl': (call) => {
    // The search runs first and throws for an unknown id, before anything is changed. The row
    // keeps its place in the list.
    Object.assign(findTemplate(call.db, call.body.lqTemplateId), entered(call));
    return null;
  },
  '/b/eleccontract/custom/deleteTpl': ({ db, body }) => {
    const rows = templates(db);
    // findTemplate throws when nothing matches, so indexOf does not give -1, with which splice
    // would remove the last row.
    rows.splice(rows.indexOf(findTemplate(db, body.id)), 1);
    return true;
  },
};
