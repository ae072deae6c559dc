import { setUpTests } from 'react-native-reanimated';
import type { Component } from 'react';
import {
  Alert,
  BackHandler,
  Image,
  Linking,
  NativeModules,
  UIManager,
  type ImageProps,
  type ImageURISource,
} from 'react-native';
import { BackHandler as SimulatedBackHandler } from './BackHandler';
import { Linking as SimulatedLinking } from './Linking';
import { NativeModules as hostModules } from './NativeModules';
import { phone } from './phone';
import '../../src/kit/feedback/drawForServices';

setUpTests();

jest.mock('react-native/Libraries/Modal/Modal', () => {
  const { default: Base } = jest.requireActual('@react-native/jest-preset/jest/mocks/Modal');
  return { __esModule: true, default: jest.requireActual('./Modal').modalOver(Base) };
});

// As on a phone, where the toolkit defines it.
(globalThis as { self?: unknown }).self = globalThis;

// A phone's form holds its files as records {uri, type, name}.
// eslint-disable-next-line @typescript-eslint/no-require-imports
globalThis.FormData = require('react-native/Libraries/Network/FormData').default;

// The toolkit's own records are kept, so that every importer sees the simulated phone.
Object.defineProperties(NativeModules, Object.getOwnPropertyDescriptors(hostModules));
Object.assign(Linking, SimulatedLinking);
// An Android host lends these.
const hostViews = ['CustomMapView', 'CustomPdfView', 'CustomPopTabView'];
UIManager.hasViewManagerConfig = (name) =>
  phone.os === 'android' && hostViews.includes(name) && !phone.lack.includes(name);
Object.assign(BackHandler, SimulatedBackHandler);
Alert.alert = (...args) => {
  phone.calls.push({ operation: 'alert', args });
};

// Pictures come at once, or fail with "picture.load".
const uriOf = ({ source }: ImageProps) => (source as ImageURISource | undefined)?.uri;
function load({ props }: Component<ImageProps>) {
  const uri = uriOf(props);
  void Promise.resolve().then(() => {
    if (!uri) return;
    if ('picture.load' in phone.failures) props.onError?.({ nativeEvent: {} } as never);
    props.onLoadEnd?.();
  });
}
Object.assign((Image as unknown as { prototype: Component<ImageProps> }).prototype, {
  componentDidMount(this: Component<ImageProps>) {
    load(this);
  },
  componentDidUpdate(this: Component<ImageProps>, last: ImageProps) {
    if (uriOf(last) !== uriOf(this.props)) load(this);
  },
});

// What the toolkit reports as an error fails the test that caused it.
const errors: string[] = [];
console.error = (...args: unknown[]) => {
  const text = args.map(String).join(' ');
  // A long list draws its further rows by a timer of its own, also after a test has ended.
  if (!/not wrapped in act[^]*VirtualizedList/.test(text)) errors.push(text);
};
if (!process.env.LOG) for (const name of ['log', 'info', 'warn'] as const) console[name] = () => {};

afterEach(() => {
  const found = errors.splice(0);
  if (found.length) throw new Error(`Errors were written to the console:\n${found.join('\n')}`);
});
