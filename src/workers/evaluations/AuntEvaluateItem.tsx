import type { AuntComment } from '../records';

export interface AuntEvaluateItemProps {
  item: AuntComment;
  type?: 'auntDetail' | 'evaluateList';
  /** Draws the footer: a link in the résumé, the controls in the evaluation list. */
  isMore?: boolean;
  /** Draws the first row's right end: the time in the résumé, a link in the evaluation list. */
  isMoreOne?: boolean;
  onMore?: (item: AuntComment) => void;
  onDisplay?: () => void;
  onDelete?: () => void;
  onShowImage?: (urls: string[], index: number) => void;
}

/** One evaluation of a worker. */
export function AuntEvaluateItem(_props: AuntEvaluateItemProps) {
  return null;
}
