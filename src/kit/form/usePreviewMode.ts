import { isEmpty } from '../../services/values/checks';

/** Placeholders stand while `value`, mostly the id of the screen's record, is empty. */
export const usePreviewMode = (value: unknown): boolean => isEmpty(value);
