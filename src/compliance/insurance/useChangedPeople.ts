import { useState } from 'react';
import { MessageTips } from '../../services/MessageTips';
import { failureText } from '../../services/hostCall';
import { leaveWhenShown, type Navigation } from '../../services/navigation';
import { useSend } from '../../kit/useSend';
import type { InsuredChangeCallBack } from './routes';
import type { ChosenAunt } from '../../shared/worker/records';

/** A worker as the chooser gives her, with the number under the name that the insurer reads. */
export type ChosenPerson = ChosenAunt & { insuredCardNo: string };

/** Those who were chosen, the latest first. */
export function useChosenPeople() {
  const [people, setPeople] = useState<ChosenPerson[]>([]);
  const take = (chosen: ChosenAunt[]) =>
    setPeople((last) => [
      ...chosen.map((person) => ({ ...person, insuredCardNo: person.insuredNo })),
      ...last,
    ]);
  return { people, take };
}

interface Change {
  navigation: Navigation;
  run: () => Promise<unknown>;
  loading: string;
  done: string;
  callBack?: InsuredChangeCallBack;
}

/** Sends a change of the insured people, and tells the opener how it ended. */
export function useInsuredChange({ navigation, run, loading, done, callBack }: Change) {
  return useSend(
    async () => {
      try {
        return await run();
      } catch (failure) {
        callBack?.(false, failureText(failure));
        throw failure;
      }
    },
    { loading },
    (answer) => {
      leaveWhenShown(navigation, 0);
      MessageTips.showTips(done);
      callBack?.(true, answer);
    },
  ).send;
}
