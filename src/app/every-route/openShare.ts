import { readdirSync } from 'node:fs';
import { basename } from 'node:path';
import { screen } from '@testing-library/react-native';
import { parse } from 'acorn';
import { ScrollView } from 'react-native';
import { after, openScreen, routes, type OpenOptions } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import samples from '../../../simulator/phone/routeSamples.json';
import type { RouteName } from '../../services/navigation/routeGroup';
import { Text } from '../../look/primitives';
import { homeTabs } from '../homeTabs';
import { navigationScreens } from '../screenList';

/*
 * Opens every screen as a host would, on both platforms, over a back end that
 * answers, that answers oddly, that has no data and that fails. No screen may throw, write an
 * error, leave a rejection behind or ask for what the back end does not have.
 *
 * Each test file beside this one opens its share of the screens, so that all
 * cores work. A further file, a copy of another, makes every share smaller.
 */
const shares = readdirSync(__dirname).filter((name) => name.includes('.test.'));

const built = navigationScreens.map(({ name }) => name as RouteName);

const variants: OpenOptions[] = (['android', 'ios'] as const).flatMap((os) =>
  (['ok', 'empty', 'error', 'odd'] as const).map((state) => ({ os, state })),
);

/** What the module runs in a web page. */
const scriptsIn = ({ source, ...page }: Record<string, any>): string[] => [
  ...(source?.html?.match(/(?<=<script nonce[^>]*>).*?(?=<\/script>)/gs) ?? []),
  page.injectedJavaScriptBeforeContentLoaded ?? '',
  page.injectedJavaScript ?? '',
];

function checkPages() {
  const pages = screen.queryAllByTestId('web-view');
  // Nobody translates these scripts, and some phones never got a newer web view.
  for (const script of pages.flatMap(({ props }) => scriptsIn(props))) {
    parse(script, { ecmaVersion: 2015 });
  }
  // A tapped page takes the focus, and Android would scroll to its edge.
  const jumping = screen
    .UNSAFE_queryAllByType(ScrollView)
    .filter(({ props }) => props.scrollsChildToFocus !== false)
    .filter((around) => around.findAllByProps({ testID: 'web-view' }).length);
  expect(jumping).toHaveLength(0);
}

async function open(route: RouteName, options: OpenOptions) {
  const params = (samples as Record<string, any>)[route];
  const backend = await openScreen(route, params, options);
  // Some screens leave again when they cannot load.
  expect(routes()).toContain(homeTabs.some(({ name }) => name === route) ? 'Home' : route);
  await after(2500);
  expect(phone.callsOf('extra.recordError')).toEqual([]);
  expect(backend.refused).toEqual([]);
  checkPages();
  if (options.state !== 'odd') return;
  const texts = screen
    .UNSAFE_queryAllByType(Text)
    .map(({ props }) => [props.children].flat().join(''));
  expect(texts.filter((text) => /null|undefined|NaN|出错了|1799|1899-12/.test(text))).toEqual([]);
}

export function openShare(file: string) {
  const share = shares.indexOf(basename(file));
  const own = built.filter((_, index) => index % shares.length === share);
  describe.each(own)('%s', (route) => {
    test.each(variants)('$os, back end: $state', (options) => open(route, options));
  });
}
