import { dayjs } from '../../services/values/dates';
import { fenToSend, readSum } from '../../services/values/typedNumber';
import { TOO_FINE } from '../coursePrice';
import type { NewLiveCourse } from './api';

export interface FormLesson {
  /** Its own for good: what is typed in one must not show in the next when it goes. */
  key: number;
  /** "YYYY-MM-DD HH:mm" */
  beginTime: string;
  name: string;
}

export interface LiveCourseForm {
  coverUrl: string;
  name: string;
  saleMode: 1 | 2;
  /** Yuan as typed. */
  salePrice: string;
  marketPrice: string;
  lessons: FormLesson[];
}

const FREE = 1;

function missingPrice(prices: string[]): string | undefined {
  if (prices.some((price) => !price.trim())) return '请设置价格';
  if (prices.some((price) => /\.\d{3}/.test(price))) return TOO_FINE;
  return prices.some((price) => !readSum(price)) ? '价格不能设置为0元' : undefined;
}

function missingInLesson({ beginTime, name }: FormLesson): string | undefined {
  if (!beginTime) return '请选择开播时间';
  if (!dayjs(beginTime).isAfter(dayjs())) return '开播时间不能早于当前时间';
  return name ? undefined : '请输入你的课时内容标题';
}

/** The first thing that a new course lacks, in the words for the user. */
export function missingIn(form: LiveCourseForm): string | undefined {
  const { coverUrl, name, saleMode, salePrice, marketPrice, lessons } = form;
  if (!coverUrl) return '请设定直播课程的封面';
  if (!name) return '给直播起个响亮的标题~';
  const price = saleMode === FREE ? undefined : missingPrice([salePrice, marketPrice]);
  return price ?? lessons.map(missingInLesson).find(Boolean);
}

export function courseOf(form: LiveCourseForm): NewLiveCourse {
  const { coverUrl, name, saleMode, lessons } = form;
  const priceOf = (yuan: string) => (saleMode === FREE ? 0 : (fenToSend(yuan) ?? 0));
  return {
    coverUrl,
    name,
    saleMode,
    marketPrice: priceOf(form.marketPrice),
    salePrice: priceOf(form.salePrice),
    lessons: lessons.map(({ key: _key, ...lesson }) => lesson),
  };
}
