import { getAuntCallName } from '../../services/login/auntCallName';
import { joined } from '../../services/values/joined';
import { initialOf, firstGraphemes } from '../../services/values/graphemes';
import { ageText } from '../worker/ageText';
import type { AuntRecord } from '../worker/records';

const SHARED_DESCRIPTION = 30;

/**
 * The worker's name as the shop lets it be shared: her surname and the
 * company's word for workers, or her whole name; the first character alone
 * without the shop's information. Empty while the shop's setting is not known.
 */
export function shownName(
  { identity }: AuntRecord,
  isSurnameOnly: boolean | undefined,
  showShopInfo: boolean,
): string {
  const name = identity?.name ?? '';
  if (isSurnameOnly === undefined) return '';
  if (!showShopInfo) return initialOf(name);
  return isSurnameOnly ? initialOf(name) + getAuntCallName() : name;
}

/** "8年的月嫂", of which only what is known is told; 0 years are a value. */
function experienceOf({ skills, jobIntensionsList }: AuntRecord, separator = ''): string {
  const years = skills?.workingLife ?? '';
  return joined([years !== '' && `${years}年的`, jobIntensionsList?.join(',')], separator);
}

/** The words around a shared résumé page. */
export function pageTexts(aunt: AuntRecord, name: string) {
  const { identity, description } = aunt;
  const nativePlaceProvince = identity?.nativePlaceProvince;
  const age = ageText(identity?.age);
  const jobs = aunt.jobIntensionsList ?? [];
  const experience = experienceOf(aunt);
  const about = description?.description;
  const text = [
    `HI,我是${name},`,
    age ? `今年${age},` : '',
    experience && `有${experience}工作经验,`,
    nativePlaceProvince ? `籍贯${nativePlaceProvince},` : '',
    about ? `自我介绍：${firstGraphemes(about, SHARED_DESCRIPTION)}。` : '',
  ].join('');
  return {
    title: `[${name}]${jobs.join('|')}`,
    description: joined([name, age && `今年${age}`, experience && `有${experience}经验`], ','),
    text,
  };
}

/** The whole résumé as a text, to be pasted beside what is shared. */
export function resumeText(aunt: AuntRecord, name: string): string {
  const { identity, skills, description } = aunt;
  const experience = experienceOf(aunt, '，');
  const lines = [
    `姓名：${name}`,
    `籍贯：${identity?.nativePlaceProvince ?? ''}`,
    `年龄：${ageText(identity?.age)}`,
    !!experience && `有${experience}工作经验。`,
    !!skills?.composite?.length && `掌握${skills.composite.join(',')}等技能。`,
    !!skills?.auntCert?.length && `有${skills.auntCert.join(',')}。`,
    !!skills?.sittingMonthNum && `带过${skills.sittingMonthNum}个新生儿`,
    !!description?.description && `自我介绍：${description.description}`,
    '客户好评不错哟',
  ];
  return lines.filter((line) => line !== false).join('\n');
}
