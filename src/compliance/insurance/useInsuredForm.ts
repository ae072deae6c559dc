import { useForm } from '../../kit/form/useForm';
import { failureOf } from '../../services/failure';
import type { Navigation } from '../../services/navigation/navigation';
import { leaveIfChanged, stillAs } from '../../services/request/stillAs';
import type { ChosenAunt } from '../../shared/worker/records';
import { queryPolicy } from './api';
import { inForce, type InsuranceOrderRecord } from './records';
import type { InsuredChangeCallBack } from './routes';

interface InsuredChange<Values> {
  start: Values;
  refusal: (values: Values) => string | undefined;
  /** Refuses what would do harm by now. By default the policy must insure those whom the form has shown. */
  check?: (values: Values) => Promise<void>;
  send: (values: Values) => Promise<unknown>;
  loading: string;
  done: string;
}

const insuredNow = (policy: InsuranceOrderRecord) =>
  inForce(policy)
    .map(({ insuredNo }) => String(insuredNo))
    .sort();

/** The list from which a policy was opened may be hours old, and a colleague has changed its people since. */
const stillInsured = (policy: InsuranceOrderRecord) =>
  stillAs(
    policy,
    async () => {
      const now = await queryPolicy(policy.orderNo ?? '');
      return now?.orderGoodsBoList && policy.orderGoodsBoList ? now : policy;
    },
    insuredNow,
    '保单人员已有变化，请核对',
  );

/** A form that changes the people of a policy, and tells the opener how that ended. */
export const useInsuredForm = <Values extends object>(
  navigation: Navigation,
  policy: InsuranceOrderRecord,
  callBack: InsuredChangeCallBack | undefined,
  { check, send, ...change }: InsuredChange<Values>,
) =>
  useForm(navigation, {
    ...change,
    what: () => ['insured', policy.orderNo],
    async send(values: Values) {
      try {
        if (check) await check(values);
        else await stillInsured(policy).catch(leaveIfChanged(navigation));
        return await send(values);
      } catch (failure) {
        callBack?.(false, failureOf(failure).message);
        throw failure;
      }
    },
    tell: (_, answer) => callBack?.(true, answer),
    pause: 0,
  });

/** A worker as the chooser gives her, with the number under the name that the insurer reads. */
type ChosenPerson = ChosenAunt & { insuredCardNo: string };

export const nobody = { people: [] as ChosenPerson[] };

/** Puts those who were chosen before the others. */
export const withChosen =
  (chosen: ChosenAunt[]) =>
  ({ people }: typeof nobody) => ({
    people: [
      ...chosen.map((person) => ({ ...person, insuredCardNo: person.insuredNo })),
      ...people,
    ],
  });
