import { urlsOf, urlRow } from '../../services/navigation/urlTable';
import { appConfig } from '../../config/appConfig';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { given } from '../../services/request/envelope';
import type { Page, SortInfo } from '../../services/request/page';
import { queryPageCode } from '../../services/publicTool/qrCodeTool';
import { ask, change } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import { isSame } from '../../services/values/isSame';
import { queryNewestReport } from '../../shared/credit/api';
import { isPaid, type CreditReport } from '../../shared/credit/records';

export const URLConfig_QueryCredit = [
  urlRow(
    'queryResPackAndBalance',
    '/b/resourceCenter/queryResPackAndBalance',
    '查询剩余免费查询次数',
    'creditEnquiry',
  ),
  urlRow(
    'queryReportPageList',
    '/b/report/queryPageList',
    '查询查询报告列表（带分页）',
    'queryRecord',
  ),
  urlRow('queryReport', '/b/report/query', '查询报告返回数据', 'queryRecord'),
  urlRow('createResource', '/b/order/createResource', '商户下单购买资源类商品', 'creditEnquiry'),
  urlRow('create', '/b/report/create', '新增查询报告', 'creditEnquiry'),
  urlRow('integralExchange', '/b/report/integralExchange', '积分兑换查询报告', 'creditEnquiry'),
  urlRow('queryCreditReport', '/b/report/query', '查询征信报告', 'queryRecord'),
];

const urls = urlsOf(URLConfig_QueryCredit);

/** Whom a report is about. */
export interface ReportPerson {
  mobile?: string | null;
  cardNo?: string | null;
  name?: string | null;
}

const BASIC = 5;
const ADVANCED = 4;

/** Basic reports that the company may still have for nothing. */
export const queryFreeReports = async (): Promise<number> => {
  const held = await ask<Sent<{ remainNum: number }> | null>(urls.queryResPackAndBalance, {
    isPack: 0,
    productId: 'CX5',
  });
  return Number(given(held).remainNum ?? 0);
};

type Ordered = Sent<{ payState: number; code: string }> | null;

export const createFreeReport = (person: ReportPerson) =>
  change<Ordered>(urls.create, { ...person, groupId: BASIC });

export const createReportForPoints = (person: ReportPerson) =>
  change<Ordered>(urls.integralExchange, { ...person, groupId: BASIC });

/** What `orderResource` takes for an advanced report. */
export const advancedReport = (person: ReportPerson): [Id, number, object] => [
  'CX4',
  1,
  { appId: appConfig.wxAppId, personReportCreateForm: { ...person, groupId: ADVANCED } },
];

/** Picture with the code of the page where anybody can pay that order. */
export const queryPaymentCode = (orderId: Id) =>
  queryPageCode(`${globalValueConfig.h5Route.queryCreditProxyPay}/?orderNm=${orderId}`, 300);

export const queryReport = (query: { code: string; idCard?: string | null }) =>
  ask<CreditReport | null>(urls.queryCreditReport, query, { method: 'GET' });

/** The newest report on that number, once it is paid for and no longer the `former` one. */
export async function queryBoughtReport(cardNo: string, former?: string) {
  const report = await queryNewestReport(cardNo);
  return isPaid(report) && !isSame(report.code, former) ? report : null;
}

/** Which reports the company can order. */
export const queryReportGroups = () =>
  ask('/b/report/queryGroupAndAvailableNum', {}, { method: 'GET' });

export interface ReportListQuery {
  likeParam: { name: string };
  absoluteParam: { phone: string };
  pageNum: number;
  pageSize: number;
  sortInfos: SortInfo[];
}

export const queryReports = (query: ReportListQuery) =>
  ask<Page<CreditReport>>(urls.queryReportPageList, query);
