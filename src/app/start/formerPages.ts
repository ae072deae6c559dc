import { CommonActions } from '@react-navigation/native';
import { frontInstance, stackOf, watchInstances, type Instance } from '../../look/layer/instances';
import { message } from '../../services/eventChannel';
import { isSame } from '../../services/isSame';
import { isSignedOut } from '../../services/loginAgain';
import { fetchMissingToken } from '../../services/request/request';
import { isTokenSure, me } from '../../services/session';
import { beforeLosing } from '../../services/unsaved';

/** A page that the host opens. It has no key while the user is asked what it may close. */
interface Arrival {
  page?: string;
}

/** Closes all below the next user's first page; where he has none, he begins with `Home`. */
function closeFormer(instance: Instance, first?: string): void {
  const close = () => {
    const state = stackOf(instance)!;
    const at = state.routes.findIndex(({ key }) => key === first);
    const routes = at < 0 ? [{ name: 'Home' }] : state.routes.slice(at);
    const reset = CommonActions.reset({ ...state, routes, index: routes.length - 1 } as never);
    instance.container!.dispatch({ ...reset, target: state.key });
  };
  if (stackOf(instance)?.routes[0]?.key !== first) beforeLosing(close, instance, first);
}

/** The user as the back end knows him. A launch may name him in another way. */
const userRead = () => (me().companyName ? me().id : undefined);

/**
 * An Android host may sign somebody else in while an instance is open. Its former user's pages
 * close as soon as the back end has said who that is.
 */
export function followUser(instance: Instance) {
  let userId = userRead();
  let arrival: Arrival | undefined;

  function check() {
    const id = userRead();
    if (!id || !isTokenSure() || frontInstance() !== instance) return;
    const isNext = !!userId && !isSame(id, userId);
    const from = arrival;
    // A question about what closes is a change of the instance, too.
    userId = id;
    arrival = undefined;
    const isAsked = !!from && !from.page;
    // A login within the module leads on by itself.
    if (isNext && !isAsked && !isSignedOut()) closeFormer(instance, from?.page);
  }
  const ends = [message.subscribe('login', check), watchInstances(check)];

  return {
    /** The host comes back with a page, and perhaps with another user. */
    expect(): Arrival {
      arrival = {};
      fetchMissingToken().then(check, () => {});
      return arrival;
    },
    end: () => ends.forEach((end) => end()),
  };
}
