/*
 * Turns a lead into the words that leave the app: an array of lines to be drawn on a picture, one
 * text for chats and messages, and a full text for colleagues. The first two share `demandLines`
 * and `remarkOf`, put their own order and lengths around them, and drop the facts that are not
 * known by filtering out false. Door numbers and customer data are removed before anything is
 * shortened.
 */
import { fullAddress, productNames } from '../../shared/lead/clueTexts';
import type { UserInfo } from '../../services/login/loginRecord';
import { getAuntCallName } from '../../services/login/auntCallName';
import { joined } from '../../services/values/joined';
import { timeTool } from '../../services/publicTool/timeTool';
import type { SentText } from '../../services/request/sent';
import { isEmpty } from '../../services/values/checks';
import { initialOf, firstGraphemes, graphemesOf } from '../../services/values/graphemes';
import { isSame } from '../../services/values/isSame';
import type { ClueInfo } from '../../shared/lead/records';
import { wageText } from '../../shared/lead/wage';
import { withoutCustomer, withoutDoor } from '../../shared/address/withoutDoor';
import type { Requirement } from '../form/clueDraft';
import { ANY_MORE } from '../form/requirementTexts';

type Value = SentText | undefined;

const LINE = 20;
const SHORT = 13;

/**
 * The text '0' counts as not given, like an empty value.
 */
const has = (value: Value) => !isEmpty(value) && value !== '0';
const productsOf = (clue: ClueInfo) => productNames(clue, ' | ');

/**
 * The remark is cleaned first and cut to 13 characters afterwards. The other way round, a phone
 * number cut in the middle might no longer be recognised and its first digits would stay.
 */
const remarkOf = ({ remark, address, houseNumber, customerName, customerParam }: ClueInfo) =>
  firstGraphemes(
    withoutCustomer(remark, address, [houseNumber, customerName, customerParam?.customerName]),
    SHORT,
  );

/** A long text in lines of twenty characters. A short rest stands at the right, as far as it is long. */
export function splitShareLine(text: string): string[] {
  // Counting graphemes keeps an emoji or a combined character whole at the end of a line.
  const graphemes = graphemesOf(text);
  const pieces: string[] = [];
  for (let from = 0; from < graphemes.length; from += LINE) {
    const piece = graphemes.slice(from, from + LINE);
    // The first line is never moved, however short. With 45 characters the third piece has 5, gets
    // 5 spaces before it and so ends at column 10. An empty text gives no lines at all.
    const isRest = from > 0 && piece.length < LINE;
    pieces.push((isRest ? ' '.repeat(piece.length) : '') + piece.join(''));
  }
  return pieces;
}

/**
 * A floor of 5 with the ceiling `ANY_MORE` gives "5年以上"; a floor of 3 without a ceiling gives
 * "3-年".
 */
function yearsText({ workingLifeFloor, workingLifeCeil }: Partial<Requirement>): string {
  const least = workingLifeFloor ?? '';
  return isSame(workingLifeCeil, ANY_MORE)
    ? `${least}年以上`
    : `${least}-${workingLifeCeil ?? ''}年`;
}

/** What is asked of the worker and told of the family, for texts and pictures alike. */
function demandLines({ requireParam, customerParam }: ClueInfo) {
  const wanted = requireParam ?? {};
  const family = customerParam ?? {};
  // Gives false for an unknown value, which `isLine` filters out later. A text passed as third
  // argument is built in any case, but then goes unused.
  const line = (title: string, value: Value, text = String(value)) =>
    has(value) && `【${title}】: ${text}`;
  const { ageFloor, ageCeil, salaryFloor, homeRequire } = wanted;
  return {
    hours: `【上班时间】: ${has(homeRequire) && homeRequire !== 'null' ? homeRequire : '均可'}`,
    family: line('家庭人口', family.familyPopulation),
    area: line('家庭面积', family.houseArea),
    // A function, because the callers decide differently on the experience line: the picture by
    // the upper bound, the text by the lower one.
    requirements: (hasExperience: boolean) => [
      line('学历要求', wanted.education),
      line('籍贯要求', wanted.birthPlace),
      line('年龄要求', ageFloor, `${ageFloor}-${ageCeil ?? ''}岁`),
      line('服务时长', wanted.workLen),
      line('预产期', family.predicted, timeTool.YYYY_MM_DD(family.predicted)),
      hasExperience && `【经验要求】: ${yearsText(wanted)}`,
      line('薪资标准', salaryFloor, wageText(wanted)),
    ],
  };
}

const isLine = (line: string | false): line is string => !!line;

/** The lines of the picture. The customer's name, phone and door stay with the company. */
export function buildClueSharePicture(clue: ClueInfo, employee?: UserInfo | null): string[] {
  const { hours, family, area, requirements } = demandLines(clue);
  const remark = remarkOf(clue);
  // City and district stand here uncut, since `splitShareLine` below wraps a long place instead of
  // shortening it.
  const place = joined([clue.city, clue.district, withoutDoor(clue.address)], '');
  const initial = initialOf(employee?.name);
  return [
    ...splitShareLine(`【客户需求】: ${productsOf(clue)}`),
    hours,
    ...splitShareLine(`【客户地址】: ${place}`),
    family,
    area,
    has(remark) && `【备   注】: ${remark}`,
    ...requirements(has(clue.requireParam?.workingLifeCeil)),
    `【联系电话】: ${employee?.phone ?? ''},${initial ? `${initial}老师` : ''}`,
  ].filter(isLine);
}

/** The same for chats and messages, shorter. */
export function buildClueShareText(clue: ClueInfo, employee?: UserInfo | null): string {
  const { hours, family, area, requirements } = demandLines(clue);
  const remark = remarkOf(clue);
  // Chats get no wrapped lines, so products and town are cut to 13 characters each.
  const products = firstGraphemes(productsOf(clue), SHORT);
  const town = firstGraphemes(joined([clue.city, clue.district], ''), SHORT);
  // Town and street are limited separately, so a long town cannot push the street out; together
  // they reach 33 characters at most.
  const place = town + firstGraphemes(withoutDoor(clue.address), 20);
  return [
    !!products && `【客户需求】: ${products}`,
    hours,
    !!place && `【客户地址】: ${place}`,
    family,
    area,
    has(remark) && `【备    注】: ${remark}`,
    ...requirements(has(clue.requireParam?.workingLifeFloor)),
    `【联系电话】: ${employee?.phone ?? ''},${employee?.shopName ?? ''}${getAuntCallName()}`,
  ]
    .filter(isLine)
    .map((line) => `${line}\n`)
    .join('');
}

/** For a colleague who is to find the customer: nothing is left out. */
export function buildMapText(clue: ClueInfo): string {
  const { customerPhone, customerName } = clue;
  // Nothing is filtered here: the three lines stand even when a value is empty.
  return [
    `【客户需求】${productsOf(clue)}`,
    `【客户地址】${fullAddress(clue)}`,
    `【联系电话】${customerPhone ?? ''},${customerName ?? ''}`,
  ].join(' \n');
}
