import { glyphs, type Glyph } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import {
  CheckItem,
  CheckResult,
  type CreditReport,
  type CreditReportItem,
} from '../../shared/credit/records';

const { colours, font } = viewStyle;

const passedTexts: Record<number, string | undefined> = {
  [CheckItem.identity]: '恭喜！身份证号码与姓名核对一致',
  [CheckItem.dishonesty]: '信用查询正常，没有失信数据',
  [CheckItem.lawsuit]: '涉诉信息查询正常，无涉诉数据',
  [CheckItem.badRecord]: '不良信息查询正常，无不良信息',
  [CheckItem.mobile]: '手机查询结果一致',
};

const usualNames: Record<number, string | undefined> = {
  [CheckItem.identity]: '身份信息',
  [CheckItem.dishonesty]: '失信信息',
  [CheckItem.lawsuit]: '涉诉信息',
  [CheckItem.badRecord]: '不良记录',
  [CheckItem.mobile]: '手机信息',
};

const comparesData: (number | undefined)[] = [CheckItem.identity, CheckItem.mobile];

/** What the report itself calls a check; some reports leave the names out. */
export const nameOfCheck = (report: CreditReport, itemId?: number | null): string =>
  report.itemVoList?.find(({ id }) => isSame(id, itemId))?.name ?? usualNames[Number(itemId)] ?? '';

const stamps: Record<number, { glyph: Glyph; color: string } | undefined> = {
  [CheckResult.notRun]: { glyph: glyphs.checkRunning, color: colours.badStamp },
  [CheckResult.passed]: { glyph: glyphs.checkPassed, color: colours.goodStamp },
  [CheckResult.failed]: { glyph: glyphs.checkFailed, color: colours.badStamp },
  [CheckResult.nothing]: { glyph: glyphs.checkRunning, color: colours.badStamp },
};

/** How a check ended. One without any outcome says nothing against the worker: it was not run. */
export function outcomeOf({ itemId, commonBo }: CreditReportItem, name: string) {
  const result = Number(commonBo?.checkResult ?? CheckResult.notRun);
  const stamp = commonBo ? stamps[result] : undefined;
  if (result === CheckResult.notRun) {
    return { text: '未查询,请点击查询', color: font.color.cccc, stamp };
  }
  if (result === CheckResult.passed) {
    return { text: passedTexts[Number(itemId)] ?? '', color: font.color.main, stamp };
  }
  const isCompared = comparesData.includes(Number(itemId));
  const found =
    result === CheckResult.nothing ? '查询无结果' : `查询${isCompared ? '不一致' : '不正常'}`;
  return { text: name + found, color: font.color.red, stamp };
}
