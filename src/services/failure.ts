/** A change without an answer: it may have been made all the same. */
interface LostChange {
  /** It leaves the same when it is sent again. */
  isRepeatable: boolean;
}

type Fact = 'isTold' | 'saysWhy' | 'isUnheard' | 'isUnanswered' | 'rescode' | 'published';

/**
 * Why something did not succeed, or is not known to have:
 *
 *     throw new Failure('二维码生成失败，请重试');
 *
 * Nothing else is thrown. Whoever catches one tells it by `tellFailure`, or throws it on.
 */
export class Failure extends Error {
  /** The user has read why, or has cancelled it himself. */
  isTold = false;
  /** Its words stand, whatever a screen says of failures as such. */
  saysWhy = false;
  /** Whoever has asked closed the module since. In its next instance he is told nothing of it. */
  isUnheard = false;
  /** Nobody waits for it any more: a newer question was asked, the screen has gone, or somebody else is signed in. */
  isStale = false;
  /** No usable answer came, which is no refusal. */
  isUnanswered = false;
  lostChange?: LostChange;
  /** The back end's code. */
  rescode?: number;
  /** With what the operations for the hosts' other modules reject in its place: by default the text. */
  published: unknown;

  /** The message is what the user reads. */
  constructor(message = '', facts: Partial<Pick<Failure, Fact>> = {}) {
    super(message);
    this.published = message;
    Object.assign(this, facts);
  }

  toJSON(): unknown {
    return this.published;
  }
}

/** A failure of which there is nothing to tell: the user knows, or has cancelled it himself. */
export const silentFailure = (): Failure => new Failure('', { isTold: true, published: undefined });

/** In place of an answer that nobody waits for any more. */
export const staleFailure = (): Failure => Object.assign(silentFailure(), { isStale: true });

/**
 * What follows a failure, but not a stale one: by then somebody else may be signed in.
 *
 *     const shop = await getShopInfo().catch(unlessStale(() => undefined));
 */
export const unlessStale =
  <Next>(next: (failure: Failure) => Next) =>
  (thrown: unknown): Next => {
    const failure = failureOf(thrown);
    if (failure.isStale) throw failure;
    return next(failure);
  };

/** Of whatever was thrown: a host's text or {error}, a package's exception. */
export function failureOf(thrown: unknown): Failure {
  if (thrown instanceof Failure) return thrown;
  const { error, message } = Object(thrown) as { error?: unknown; message?: unknown };
  const text = [thrown, error, message].find((each) => typeof each === 'string');
  return new Failure(text as string | undefined, { published: thrown });
}
