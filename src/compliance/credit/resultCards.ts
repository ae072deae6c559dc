import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import {
  CheckItem,
  CheckResult,
  type CreditReport,
  type CreditReportItem,
} from '../../shared/credit/records';

const { colours, font } = viewStyle;

const POLICE = '该数据连接公安官方数据中心，覆盖全国，实时返回核查结果，保证100%数据准确。';
const COURT = '该数据来源于“全国法院被执行人信息查询”平台，数据及时准确。';
const BLACKLISTED = '该阿姨被家政公司列入黑名单的数量';

const checks: Record<number, { title: string; note: string; passed: string } | undefined> = {
  [CheckItem.blacklist]: { title: '行业黑名单', note: '', passed: BLACKLISTED },
  [CheckItem.identity]: {
    title: '身份信息（身份证真实性、一致性）',
    note: POLICE,
    passed: '',
  },
  [CheckItem.dishonesty]: {
    title: '失信信息（查询是否有老赖、失信记录）',
    note: COURT,
    passed: '查询成功 无失信记录',
  },
  [CheckItem.lawsuit]: {
    title: '涉诉信息（查询是否有法院判决记录）',
    note: COURT,
    passed: '查询成功 无涉诉信息',
  },
  [CheckItem.badRecord]: {
    title: '不良记录（查询是否有犯罪记录，在逃、前科、涉毒等）',
    note: POLICE,
    passed: '查询成功 无不良信息',
  },
  [CheckItem.mobile]: {
    title: '手机信息（查询手机号是否是本人常用）',
    note: POLICE,
    passed: '',
  },
};

const unfit = { ground: colours.unverifiedBand, glyph: glyphs.warned, color: colours.unverified };

const outcomes = {
  [CheckResult.passed]: {
    ground: colours.verifiedBand,
    glyph: glyphs.verified,
    color: colours.verified,
    heading: '验证成功',
    usual: '',
    stamp: { glyph: glyphs.passedStamp, color: colours.verifiedMark },
  },
  [CheckResult.failed]: {
    ...unfit,
    heading: '验证异常',
    usual: '',
    stamp: { glyph: glyphs.warnedStamp, color: colours.unverified },
  },
  [CheckResult.notRun]: {
    ...unfit,
    heading: '查询失败',
    usual: '查询失败',
    stamp: { glyph: glyphs.failedStamp, color: colours.unverified },
  },
  [CheckResult.nothing]: {
    ...unfit,
    color: font.color.c666,
    heading: '查无结果',
    usual: '查无结果',
    stamp: { glyph: glyphs.nothingStamp, color: font.color.c666 },
  },
};

/** The report's items, and before them the blacklist, which the report only counts. */
export const withBlacklist = (report: CreditReport): CreditReportItem[] =>
  report.apiBillPoList
    ? [
        {
          itemId: CheckItem.blacklist,
          blacklistCount: report.blacklistCount ?? 0,
          commonBo: { checkResult: CheckResult.passed },
        },
        ...report.apiBillPoList,
      ]
    : [];

/** What the card of an item shows; nothing for an outcome that is unknown here. */
export function cardOf({ itemId, commonBo, blacklistCount }: CreditReportItem) {
  const { checkResult, des, contentList } = commonBo ?? {};
  const outcome = outcomes[Number(checkResult ?? -1) as keyof typeof outcomes];
  if (!outcome) return undefined;
  const check = checks[Number(itemId)];
  const isBlacklist = Number(itemId) === CheckItem.blacklist;
  const hasPassed = Number(checkResult) === CheckResult.passed;
  const hasDetails = Number(checkResult) !== CheckResult.nothing;
  return {
    ...outcome,
    title: check?.title || '-',
    note: isBlacklist ? undefined : check?.note || '-',
    line: des || (hasPassed && check?.passed) || outcome.usual || '-',
    details: hasDetails ? (contentList ?? []).map((detail) => detail || '-') : [],
    ...(isBlacklist && {
      ground: viewStyle.background.F7F7F7,
      heading: '记录',
      count: blacklistCount ?? 0,
      stamp: undefined,
    }),
  };
}
