import type { Navigation } from '../../../services/navigation/navigation';
import type { Hold } from '../../../kit/form/useFilling';
import type { AuntCommonOption } from '../../../shared/worker/AuntCommonOption';
import type { AuntRecord } from '../../../shared/worker/records';
import type { AuntChange } from '../auntChange';

export type WizardType = 'add' | 'edit' | 'snapshot';

/** Identity document of a résumé. */
export const DocumentKind = { ID_CARD: 0, PASSPORT: 1 } as const;
export type DocumentKind = (typeof DocumentKind)[keyof typeof DocumentKind];

/**
 * What the wizard hands to each of its steps, all of which live as long as it
 * does: `StepProps<'skills'>` for one that reads the skills.
 */
export interface StepProps<Field extends keyof AuntRecord = never> {
  navigation: Navigation;
  type: WizardType;
  /** The working record, of which a step sees what it names: it is drawn anew for nothing else. */
  aunt: Pick<AuntRecord, Field>;
  /**
   * Changes the working record, from the newest state on. Hand over new lists
   * and never change one in place, or the wizard does not see the change.
   */
  dispatch: (change: AuntChange) => void;
  /** Has the next save wait for an upload or a look-up. */
  hold: Hold;
}

export interface OptionStepProps<Field extends keyof AuntRecord = never> extends StepProps<Field> {
  /** Empty until it is loaded, and for good when that fails. */
  auntCommonOption: Partial<AuntCommonOption>;
}

export interface IdentityStepProps extends OptionStepProps<'id' | 'phone' | 'identity'> {
  currentPage: DocumentKind;
  currentPageChange: (kind: DocumentKind) => void;
}
