import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useRef, useState } from 'react';
import { isContested, mergedRecord } from '../../services/mergedRecord';
import { MessageTips } from '../../services/MessageTips';
import { isLeaving, leaveWhenShown, leaveWith, type Navigation } from '../../services/navigation';
import { isSameRecord } from '../../services/isSameRecord';
import { useAskToLeave } from '../useAskToLeave';
import { idOrItself } from '../usePending';
import { useSend, type SendPlan } from '../useSend';
import { useLatest } from '../useLatest';
import type { Load } from '../useLoad';
import { useTypedRefusal } from './items/typedTexts';
import { useFilling } from './useFilling';

/** What was loaded for a form. */
export type StoredRecord = Pick<Load<unknown>, 'read'>;

type Change<Values> = Partial<Values> | ((held: Values) => Partial<Values>);

interface FormPlan<Values, Args extends unknown[], Answer> extends Omit<
  SendPlan<Args, Answer>,
  'typed' | 'read' | 'missing' | 'send' | 'then' | 'tell' | 'next'
> {
  /** What tells one record from another, after a lost answer: by default all that was typed. */
  typed?: (values: Values) => object;
  /**
   * What the form opens with. A record may still change, as when it is loaded
   * anew: what the user has not touched follows it. A function is asked once.
   */
  start: Values | (() => Values);
  /**
   * The stored record that `start` is made of. It is read once more before it is changed: what the
   * user has not touched goes out as it is stored by then.
   */
  record?: StoredRecord;
  /**
   * The names of the fields whose user is told, once, that a colleague has changed them as well. A
   * function says what has become of one whose value is no text for users, as `状态改为“禁用”`.
   */
  labels?: { readonly [Name in keyof Values]?: string | ((now: Values[Name]) => string) };
  /** Why the form can't be sent yet, in words for the user. */
  refusal?: (values: Values, ...args: Args) => string | undefined;
  /** Left out by a form that only answers its opener, or leads to a next step. */
  send?: (values: Values, ...args: Args) => Promise<Answer>;
  /** The second half, where one request does not do it all: see `useSend`. */
  then?: {
    send: (values: Values, answer: Answer, ...args: Args) => Promise<unknown> | undefined;
    lacks: NonNullable<SendPlan<Args, Answer>['lacks']>;
  };
  /** Tells others what has changed, such as a callback of the opener: always, wherever the user is by then. */
  tell?: (values: Values, answer: Answer, ...args: Args) => void;
  /** What opens, closes or asks then, with the form in front. Without it the form closes. */
  next?: (values: Values, answer: Answer, ...args: Args) => void;
  /** Milliseconds in which the toast is read before the form closes. */
  pause?: number;
  /** Asked before a changed form is left. */
  question?: string;
  /** Whether the user would lose something, where that is not simply any change. */
  isBegun?: (values: Values) => boolean;
}

/** The fields that the user has changed: what he has made, and of what. */
type Entered<Values> = {
  [Name in keyof Values]?: { mine: Values[Name]; base: Values[Name] };
};

/** What stands in the form: the user's changes, over what is stored. */
function withEntered<Values extends object>(kept: Values, entered: Entered<Values>): Values {
  const values = { ...kept };
  for (const name in entered) {
    const { mine, base } = entered[name]!;
    values[name] = mergedRecord(base, mine, kept[name]);
  }
  return values;
}

/** What was stored meanwhile, and what the form had opened with by then. */
type Stored<Values> = {
  [Name in keyof Values]?: { value: Values[Name]; over: Values[Name] };
};

/** A field that was read anew since is shown as it was read. */
function withStored<Values extends object>(opened: Values, stored: Stored<Values>): Values {
  const kept = { ...opened };
  for (const name in stored) {
    const { value, over } = stored[name]!;
    if (isSameRecord(opened[name], over)) kept[name] = value;
  }
  return kept;
}

/**
 * A form: what it holds, the question before it is left, what it refuses, and
 * its sending and closing:
 *
 *     const { values, enter, submit } = useForm(navigation, {
 *       start: { name: shop.name ?? '', phone: shop.phone ?? '' },
 *       refusal: ({ name }) => (name.trim() ? undefined : '请输入门店简称'),
 *       send: (shopFields) => saveShop({ id: shop.id, ...shopFields }),
 *       loading: '保存中...',
 *       done: '保存成功',
 *       tell: () => callback?.(),
 *     });
 *     <FormPage footer={<PublicPageBtn btnConfig={[{ text: '保存', click: submit }]} />}>
 *       <FormRows>
 *         <TextRow label="门店简称" required value={values.name} onChange={(name) => enter({ name })} />
 *
 * An upload or look-up that the form needs goes through `hold`, and a save
 * waits for it: `hold(lookUp(phone)).then((name) => enter({ name }), () => {})`.
 * Pictures and files are taken by `useTaking`.
 * `enter` and `submit` never change, so that later screens may call them back.
 */
export function useForm<Values extends object, Answer, Args extends unknown[] = []>(
  navigation: Navigation,
  plan: FormPlan<Values, Args, Answer>,
) {
  const { start, refusal, found, then, tell, next, isBegun, typed } = plan;
  const [first] = useState(start);
  const [stored, setStored] = useState<Stored<Values>>({});
  const [entered, setEntered] = useState<Entered<Values>>({});
  const opened: Values = start instanceof Function ? first : start;
  const kept = withStored(opened, stored);
  const values = withEntered(kept, entered);

  const enter = useLatest((change: Change<Values>) =>
    setEntered((held) => {
      const fields = change instanceof Function ? change(withEntered(kept, held)) : change;
      const next = { ...held };
      for (const name in fields) {
        const last = held[name];
        // He is still to be told of a colleague's change.
        const isUntold = last && isContested(last.base, last.mine, kept[name]);
        next[name] = { mine: fields[name]!, base: isUntold ? last.base : kept[name] };
      }
      return next;
    }),
  );
  /** Takes over what is stored by now, which is no change of the user's. */
  const settle = useLatest((fields: Partial<Values>) => {
    const names = Object.keys(fields) as (keyof Values)[];
    const now = names.map((name) => [name, { value: fields[name], over: opened[name] }]);
    setStored((held) => ({ ...held, ...Object.fromEntries(now) }));
    setEntered((held) => {
      const left = { ...held };
      const shown = withEntered(kept, held);
      for (const name of names) {
        if (isSameRecord(shown[name], fields[name])) delete left[name];
        else if (held[name]) left[name] = { mine: shown[name], base: fields[name]! };
      }
      return left;
    });
  });

  const nothing = undefined as Answer;
  const sent = useRef<Values>(undefined);
  const { name, params } = useContext(NavigationRouteContext) ?? {};
  /** The form, and the record that it was opened for. */
  const subject = [name, ...Object.values(params ?? {}).map(idOrItself)];
  /** What a colleague has changed as well. Once the user knows it, his own takes its place. */
  function contested(): string | undefined {
    const labels: typeof plan.labels = plan.labels ?? {};
    const names = (Object.keys(labels) as (keyof Values)[]).filter((field) => {
      const own = entered[field];
      // What he has sent himself, though the answer was lost, is no colleague's.
      const isOwn = isSameRecord(sent.current?.[field], kept[field]);
      return own && !isOwn && isContested(own.base, own.mine, kept[field]);
    });
    if (!names.length) return undefined;
    setEntered((held) => {
      const known = names.map((field) => [field, { mine: values[field], base: kept[field] }]);
      return { ...held, ...Object.fromEntries(known) };
    });
    const changes = names.map((field) => {
      const now = kept[field];
      const label = labels[field];
      if (typeof label === 'function') return label(now);
      return `${label}${now && !(now instanceof Object) ? `改为“${now}”` : '修改过'}`;
    });
    return `同事刚刚把${changes.join('，')}，请核对后再保存`;
  }
  const {
    send,
    hold: holdSave,
    maySend,
    isUnknown,
  } = useSend({
    what: (...args) => [...subject, ...args],
    ...plan,
    send: async (...args: Args) => {
      sent.current = values;
      return plan.send ? plan.send(values, ...args) : nothing;
    },
    // What was corrected since is not done by what went out before.
    found:
      found &&
      (async (...args) =>
        isSameRecord(values, (sent.current ??= values)) ? found(...args) : undefined),
    then: then && {
      ...then,
      send: (answer, ...args) => then.send(sent.current!, answer, ...args),
    },
    typed: typed ? typed(values) : values,
    read: plan.record?.read,
    missing: (...args) => refusal?.(values, ...args) ?? contested(),
    next: (answer, ...args) => {
      if (next) next(sent.current!, answer, ...args);
      // What was typed since is not saved: the form stays, and says so.
      else if (isSameRecord(values, sent.current)) {
        leaveWhenShown(navigation, plan.send ? plan.pause : 0);
      }
    },
    tell: (answer, ...args) => {
      // Also under another screen: nobody is asked there about what is saved.
      if (plan.send) settle(sent.current!);
      tell?.(sent.current!, answer, ...args);
    },
  });
  const { hold, isFilling } = useFilling(holdSave);
  const typedRefusal = useTypedRefusal();

  const isChanged = isFilling || (isBegun ? isBegun(values) : !isSameRecord(values, kept));
  const asked = isUnknown
    ? `上次提交可能已经成功，${plan.check ?? '退出后请核对'}。确认要退出吗？`
    : plan.question;
  const back = useAskToLeave(navigation, { isChanged }, asked, { isChanged: false });

  /** Tells why the form can't be sent yet. Also for a step that comes before the sending, as a payment by code. */
  const isRefused = useLatest((...args: Args): boolean => {
    // What is missing may be the very file that is awaited: it is asked for once that is there.
    const refused = isFilling ? undefined : (refusal?.(values, ...args) ?? typedRefusal());
    if (refused) MessageTips.showTips(refused);
    return !!refused;
  });
  const submit = useLatest((...args: Args) => {
    if (isLeaving(navigation) || isRefused(...args)) return;
    if (plan.send || isFilling) void send(...args);
    else if (next) next(values, nothing, ...args);
    else leaveWith(navigation, () => tell?.(values, nothing, ...args));
  });

  return { values, enter, settle, submit, isRefused, hold, back, maySend };
}
