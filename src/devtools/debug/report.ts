import { me } from '../../services/login/session';

type Report = <Answer>(
  title: string,
  call: Promise<Answer>,
  then?: (answer: Answer) => void,
) => void;

/** Writes to the console what a call of a demonstration gives. What the user is told is the call's own matter. */
export const reportAnswer: Report = (title, call, then) =>
  void call.then(
    (answer) => {
      console.log(`${title}--成功`, answer);
      then?.(answer);
    },
    () => {},
  );

/** Writes a failure as well. */
export const report: Report = (title, call, then) => {
  call.catch((failure: unknown) => console.log(`${title}--失败`, failure));
  reportAnswer(title, call, then);
};

/** The signed-in user without what would let a reader of the log in. */
export function reportUser() {
  const { token: _, ...user } = me();
  console.log('使用全局用户信息', JSON.stringify(user));
}
