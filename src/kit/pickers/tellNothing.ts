import { tellWords } from '../../services/feedback/tellFailure';

/** In place of a choice without options. `emptyText` names the page where these are made. */
export const tellNothing = (emptyText = '暂无可选内容'): void => tellWords(emptyText);
