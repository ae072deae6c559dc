import { phone } from './phone';

type Choice<T> = { android?: T; ios?: T; native?: T; default?: T };

/** Answers for the phone that the page plays, at every access. */
export const Platform = {
  get OS() {
    return phone.os;
  },
  get Version() {
    return phone.os === 'ios' ? '18.0' : 34;
  },
  isTV: false,
  isPad: false,
  isTesting: false,
  constants: {},
  select: <T>(choice: Choice<T>): T | undefined =>
    phone.os in choice ? choice[phone.os] : 'native' in choice ? choice.native : choice.default,
};
