import { NO_CODE } from '../../kit/usePoster';
import { Failure } from '../../services/failure';
import { me } from '../../services/login/session';
import { settings } from '../../config/settings';
import { storeKey } from '../../services/pictures/storeKey';
import { urlSafeBase64 } from '../../services/values/urlSafeBase64';
import { initialOf, graphemesOf } from '../../services/values/graphemes';
import { createTrainingCode } from './api';

/** How the picture store puts a screen's posters together. Pixels, from the lower corners. */
export interface PosterLayout {
  resize: string;
  /** A strip below code and texts. */
  band?: string;
  codeResize: string;
  codePlace: string;
  company: string;
  teacher: string;
  lines: [string, string];
}

const PROCESS = '?x-oss-process=image/resize,';
const NAMES = ',color_13AC72,size_28,g_sw,x_96,';
const LINES = ',color_666666,size_24,g_sw,x_96,';

export const schoolLayout: PosterLayout = {
  resize: `${PROCESS}m_fill,w_750,h_1256`,
  codeResize: `${PROCESS}m_fill,w_110,h_110`,
  codePlace: ',x_96,y_90',
  company: `${NAMES}y_220`,
  teacher: `${NAMES}y_180`,
  lines: [`${LINES}y_140`, `${LINES}y_100`],
};

export const courseLayout: PosterLayout = {
  resize: `${PROCESS}w_750,h_1250`,
  band: `${settings.trainingPosterBand}${PROCESS}w_750,h_240`,
  codeResize: `${PROCESS}m_fill,w_160,h_160`,
  codePlace: ',x_96,y_40',
  company: `${NAMES}y_158`,
  teacher: `${NAMES}y_118`,
  lines: [`${LINES}y_80`, `${LINES}y_45`],
};

const LONGEST = 13;
const invitation = ['邀请您一起学习,掌握好知识,', '拿下好工作!'] as const;

function shortened(name: string): string {
  const graphemes = graphemesOf(name);
  return graphemes.length > LONGEST ? `${graphemes.slice(0, LONGEST - 1).join('')}...` : name;
}

const text = (content: string, look: string) =>
  content && `/watermark,text_${urlSafeBase64(content)}${look}`;
const picture = (key: string, place: string) => `/watermark,image_${urlSafeBase64(key)}${place}`;

interface Composition {
  layout: PosterLayout;
  companyName: string;
  /** What the code tells the mini program, and the page it opens. */
  content: string;
  page: string;
}

/** Whether these are still the posters that the back end hands out. */
const isPlain = ([first]: readonly string[]) => !!first && !first.includes('?x-oss-process');

/**
 * The posters with the employee's code, name and company on them: the picture
 * store draws them when their addresses are loaded.
 */
export async function composePosters(
  posters: readonly string[],
  { layout, companyName, content, page }: Composition,
): Promise<readonly string[]> {
  if (!isPlain(posters)) return posters;
  const code = await createTrainingCode(page, content);
  if (!code) throw new Failure(NO_CODE);
  const { name, phone } = me();
  const teacher = `${initialOf(name) || '-'}老师 ${phone ?? ''}`;
  const steps = [
    layout.resize,
    layout.band && picture(layout.band, ',x_0,y_0'),
    picture(storeKey(code) + layout.codeResize, layout.codePlace),
    text(shortened(companyName), layout.company),
    text(teacher, layout.teacher),
    ...invitation.map((line, index) => text(line, layout.lines[index]!)),
  ];
  const chain = steps.filter(Boolean).join('');
  return posters.map((poster) => poster + chain);
}
