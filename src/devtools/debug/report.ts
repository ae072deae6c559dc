import { globalValueConfig } from '../../services/globalValueConfig';

/** Writes to the console how a call of a demonstration ends. What the user is told is the call's own matter. */
export const report = <Answer>(
  title: string,
  call: Promise<Answer>,
  then?: (answer: Answer) => void,
) =>
  void call.then(
    (answer) => {
      console.log(`${title}--成功`, answer);
      then?.(answer);
    },
    (failure: unknown) => console.log(`${title}--失败`, failure),
  );

/** The signed-in user without what would let a reader of the log in. */
export function reportUser() {
  const { token: _, ...user } = globalValueConfig.userInfo ?? {};
  console.log('使用全局用户信息', JSON.stringify(user));
}
