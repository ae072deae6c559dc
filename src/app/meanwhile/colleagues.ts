import { StackActions } from '@react-navigation/native';
import { resources } from '../../../simulator/backend/resources';
import { after, openScreen, tap, type OpenOptions } from '../../../simulator/phone/openScreen';
import samples from '../../../simulator/phone/routeSamples.json';
import { navigationRef } from '../../services/navigation/navigationRef';
import type { RouteName } from '../../services/navigation/routeGroup';
import { laidOver } from '../every-form/keepRecords';

/*
 * Opens a screen, has a colleague change its record, and saves untouched, at once or after a return
 * from another screen: the colleague's values must stand. A screen on which one acts on a record gets a line
 * in the table of its feature beside this file.
 */
export interface Meanwhile {
  route: RouteName;
  /** Laid over those of the samples. */
  params?: object;
  /** The path that the record comes from. */
  from: string;
  /** What the record holds from the start on. */
  sample?: object;
  /** What the colleague changes in it. */
  changed: object;
  /** What is pressed then, one after the other. The last one saves. */
  press: (string | RegExp)[];
  /** The path that it goes to, and what must go there at least. Without it, nothing may go. */
  to: string;
  sent?: object;
  answers?: OpenOptions['answers'];
  /** What is pressed is there only once the change is shown. */
  mustBeShown?: boolean;
}

/** How the user is with the screen while the record changes. */
const ways = {
  'another screen was in front': async () => {
    await after(500, () => navigationRef.dispatch(StackActions.push('EmptyPageHint')));
    await after(2500, () => navigationRef.goBack());
  },
  'the screen stays open': () => after(3000),
};

async function keep(way: () => Promise<void>, meanwhile: Meanwhile) {
  const { route, from, sample, changed, press, to, sent, ...rest } = meanwhile;
  let isChanged = false;
  const params = { ...(samples as Record<string, any>)[route], ...rest.params };
  const backend = await openScreen(route, params, {
    answers: {
      [from]: async (call) => {
        const answer = await resources[from]!(call);
        const record = sample ? laidOver(answer, sample) : answer;
        return isChanged ? laidOver(record, changed) : record;
      },
      [to]: () => true,
      ...rest.answers,
    },
  });
  await after(2000);
  isChanged = true;
  await way();
  for (const each of press) await tap(each, 1500);
  // Who has been told of the change goes on.
  if (sent && !backend.bodiesTo(to).length) await tap(press.at(-1)!, 1500);
  const bodies = backend.bodiesTo(to);
  expect(bodies).toHaveLength(sent ? 1 : 0);
  if (sent) expect(bodies[0]).toMatchObject(sent);
}

export const keepColleaguesValues = (screens: Meanwhile[]): void =>
  describe.each(Object.entries(ways))('what a colleague has changed stands, %s:', (name, way) => {
    const isShown = name === 'another screen was in front';
    const tried = screens.filter(({ mustBeShown }) => isShown || !mustBeShown);
    test.each(tried)('$route, $press', (screen) => keep(way, screen));
  });
