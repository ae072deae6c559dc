/*
 * Answers picture requests with drawings chosen by file name. The name without its extension is
 * looked up among the fixed drawings, then the tab icons, then the patterns, and whatever is left
 * gets a titled drawing. The same drawing serves both kinds of answer, the SVG itself or a JSON
 * description of its size, so the two agree.
 */
import { icons, tabIcon } from './drawings/icons';
import { portrait, silhouette } from './drawings/people';
import { resumeBarPictures } from './drawings/resumeBar';
import { cleaningPictures, serviceIcon } from './drawings/cleaning';
import { compliancePictures } from './drawings/compliance';
import { contractPictures } from './drawings/contracts';
import { examPictures } from './drawings/exams';
import { leadPictures } from './drawings/leads';
import { siteBanner, siteExample } from './drawings/microsite';
import { resumePictures } from './drawings/resumes';
import { resumePage, settingPictures } from './drawings/settings';
import {
  background,
  code,
  emptyBox,
  guide,
  launchPage,
  lostCloud,
  paper,
  pictureFrame,
  rewardCard,
  room,
  titled,
  poster,
} from './drawings/scenes';
import { toSvg, type Drawing } from './drawings/svg';
import { courseCover, trainingPictures } from './drawings/training';
import { banner, launchAdvertisement, workbenchPictures } from './drawings/workbench';

/**
 * Takes the first run of digits, as 12 from woman-12, and 0 when there is none.
 */
const numberIn = (name: string) => Number(/\d+/.exec(name)?.[0] ?? 0);

/** Drawings by a piece of the file's name; the first that fits is taken. */
const drawings: [RegExp, (name: string) => Drawing][] = [
  [/^woman-|^employee-/, (name) => portrait('woman', numberIn(name))],
  [/^man-/, (name) => portrait('man', numberIn(name))],
  [/gender_woman|defaultAunt|defaultAvatar/, () => silhouette('woman')],
  [/gender_man/, () => silhouette('man')],
  [/^service-\d/, serviceIcon],
  [/^room-/, (name) => room(numberIn(name))],
  [/qrcode-|^qrcode$|^qrcode_blue$/i, code],
  [/^course-/, courseCover],
  [/^resume-page-/, resumePage],
  [/^paper-/, (name) => paper(name.slice(6))],
  [/_example$/, siteExample],
  [/^guide_/, guide],
  [/^Slice-bac/, rewardCard],
  [/^poster-/, poster],
  [/^launch_page/, launchPage],
  [/^launch-/, launchAdvertisement],
  [/^shoptempbanner-/, siteBanner],
  [/^banner-/, banner],
  [/placeHolder|^voice|toolbar_/, () => pictureFrame()],
  [/image_error/, () => pictureFrame(true)],
  [/empty_error/, lostCloud],
  [/empty|nodata|systemUpgrade/i, emptyBox],
  [/bg|btn|_head$|header|background/i, background],
];

/**
 * Where two sets share a name, the later one wins. The entries are functions, so a drawing is only
 * made when it is asked for.
 */
const fixed = {
  ...icons,
  ...workbenchPictures,
  ...resumePictures,
  ...settingPictures,
  ...resumeBarPictures,
  ...leadPictures,
  ...contractPictures,
  ...examPictures,
  ...compliancePictures,
  ...cleaningPictures,
  ...trainingPictures,
};

function drawingOf(stem: string): Drawing {
  const icon = fixed[stem]?.() ?? tabIcon(stem);
  // Patterns are tried in order, so narrow ones must precede broad ones: empty_error reaches
  // lostCloud only because its row stands before the one for any name with empty in it.
  return icon ?? (drawings.find(([pattern]) => pattern.test(stem))?.[1] ?? titled)(stem);
}

/** What the picture store tells of a picture. */
export const pictureInfo = ({ width, height }: Pick<Drawing, 'width' | 'height'>) => ({
  type: 'application/json',
  body: JSON.stringify({
    FileSize: { value: '48210' },
    Format: { value: 'png' },
    ImageHeight: { value: String(height) },
    ImageWidth: { value: String(width) },
  }),
});

/**
 * The stand-in for a picture of any host, whatever processing its address
 * asks for. Nothing when the path names no picture.
 */
export function picture(path: string, query: Record<string, string>) {
  const process = query['x-oss-process'] ?? '';
  // A path such as /a/woman-3.jpg gives the stem woman-3. When nothing matches, the empty array
  // leaves the stem undefined.
  const [, stem] = /([^/]*)\.(?:png|jpe?g|gif|bmp|webp)$/i.exec(path) ?? [];
  if (stem === undefined && !process.startsWith('video/snapshot')) return undefined;
  // A snapshot of a video has no picture name, so the length of its path picks the room; the same
  // path keeps the same drawing.
  const drawing = stem === undefined ? room(path.length) : drawingOf(stem);
  if (process.startsWith('image/info')) return pictureInfo(drawing);
  return { type: 'image/svg+xml', body: toSvg(drawing) };
}
