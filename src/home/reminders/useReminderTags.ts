/*
 * Loads the reminder labels into state, which stays empty until they arrive and after a failure.
 */
import { useEffect, useState } from 'react';
import { LabelType, queryLabels, type Label } from '../../app/labelLibrary';
import { useNewest } from '../../kit/useNewest';
import { MessageTips } from '../../services/MessageTips';

/** The shop's tags for reminders, loaded once. */
export function useReminderTags(failureText: string): Label[] {
  const [tags, setTags] = useState<Label[]>([]);
  const newest = useNewest();
  useEffect(() => {
    // A changed failureText loads again, as the effect depends on it.
    newest(queryLabels(LabelType.reminder)).then(setTags, () => MessageTips.showTips(failureText));
  }, [newest, failureText]);
  return tags;
}
