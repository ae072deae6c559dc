import { MessageTips } from '../../services/MessageTips';
import { umeng } from '../../services/nativeAPI/umeng';
import { NETWORK_FAILURE } from '../../services/request/envelope';
import { request } from '../../services/request/request';
import type { AuntRecord } from '../records';
import type { DocumentKind, WizardType } from './steps/stepProps';
import { missingText, savePathOf, wizardSteps } from './wizardSteps';
import type { WorkingAunt } from './workingAunt';

interface SaveOptions {
  type: WizardType;
  documentKind: DocumentKind;
  working: WorkingAunt;
  /** Seconds that the wizard has been open. */
  duration: () => number;
}

/**
 * Checks what the step asks for and saves the whole record. Gives what is
 * stored now, or nothing when it was not saved; the user has then been told.
 */
export async function saveStep(
  step: number,
  { type, documentKind, working, duration }: SaveOptions,
): Promise<AuntRecord | undefined> {
  const aunt = working.take();
  const missing = missingText(step, aunt, documentKind);
  if (missing) {
    MessageTips.showTips(missing);
    return undefined;
  }
  const { saveClick, saved } = wizardSteps[step]!;
  umeng.onEventWithMap(saveClick, {});
  let stored: AuntRecord | null;
  try {
    stored = await request.post(savePathOf(step, documentKind), aunt, true);
  } catch {
    return undefined;
  }
  // Taking over an empty answer would wipe what was typed.
  if (!stored?.id) {
    MessageTips.showTips(NETWORK_FAILURE);
    return undefined;
  }
  const isNew = step === 0 && type === 'add';
  MessageTips.showTips(isNew ? '保存家政员信息成功' : '更新家政员信息成功');
  if (saved) umeng.onEventWithMap(saved, { duration: duration() });
  working.settle(stored);
  return stored;
}
