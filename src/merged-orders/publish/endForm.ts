import { StackActions } from '@react-navigation/native';
import { frontOwn, isOpen, watchInstances, type Instance } from '../../look/layer/instances';
import { replaceScreen } from '../../services/navigation/navigation';
import { getRoutes, navigationRef } from '../../services/navigation/navigationRef';
import { ownRoutes } from '../../services/navigation/outside';
import { pageTool } from '../../services/publicTool/pageTool';

/** Back to the square. Where none is open, one takes the place of the sent form. */
function openSquare(): void {
  const open = ownRoutes();
  if (open.some(({ name }) => name === 'TorvinHetan')) {
    pageTool.navigate(navigationRef, 'TorvinHetan');
    return;
  }
  if (open.length > 1 && open.at(-1)?.name !== 'THPublish') {
    navigationRef.dispatch(StackActions.pop());
  }
  replaceScreen(navigationRef, 'TorvinHetan');
}

/** Key of the form from which the last step in front was opened, or of that step alone. */
export function keyOfForm(): string | undefined {
  const [form, step] = getRoutes().slice(-2);
  return (form?.name === 'THPublish' ? form : (step ?? form))?.key;
}

/**
 * Leaves the form of a sent order, and a step opened from it: whoever found it still
 * open would send the order again. Under another page it waits until the user is back.
 */
export function endForm(key: string | undefined, instance: Instance | undefined): void {
  const end = () => {
    if (isOpen(instance) && frontOwn() !== instance) return;
    const routes = getRoutes();
    const at = routes.findIndex((route) => route.key === key);
    const isLeft = at < 0;
    if (!isLeft && routes.slice(at + 1).some(({ name }) => name !== 'JointOrder')) return;
    stop();
    if (!isLeft) openSquare();
  };
  const stop = watchInstances(end);
  end();
}
