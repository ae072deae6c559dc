import { validator } from '../../services/validator';

/** Placeholders stand while `value`, mostly the id of the screen's record, is empty. */
export const usePreviewMode = (value: unknown): boolean => validator.isEmpty(value);
