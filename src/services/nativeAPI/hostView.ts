import {
  findNodeHandle,
  Platform,
  requireNativeComponent,
  UIManager,
  type HostComponent,
  type ViewProps,
} from 'react-native';

/** What the Android host's map shows: a point, or an address that it has to find. */
export interface HostMapPlace {
  latitude?: number;
  longitude?: number;
  city?: string;
  address?: string;
  title?: string;
  snippet?: string;
  zoom?: number;
  /** Tells the place that was found by the event `location`. */
  needGeocoderLocation?: boolean;
  zoomControlsEnabled?: boolean;
}

interface HostOption {
  text?: string | number | null;
  value?: unknown;
}

/** A tab of the condition bar: a list of options, or groups of them with one choice in all. */
export type HostTab = { groupName: string } & (
  | { type: 'single'; selectType: 1; dataItems: HostOption[] }
  | {
      type: 'sort';
      selectType: 2;
      dataItems: { groupName?: string | null; dataItems: HostOption[] }[];
    }
);

/** The views that Android hosts lend, each with its own properties and the commands that it gets. */
export interface HostViews {
  /** Needed: a PDF file. Without it the page of a file is white. */
  CustomPdfView: { props: unknown; commands: { init(address: string): void } };
  /** Needed in China: a map that shows a place or where the phone is. The module's own is Google's. It tells by the events `location` and `initError`. */
  CustomMapView: {
    props: { onceLocation: boolean };
    commands: {
      show(place: HostMapPlace): void;
      location(place: HostMapPlace): void;
      clear(): void;
    };
  };
  /** Better left out: the module draws its own. A bar of tabs over a list; `top` is where their panel begins. It tells by `onPopTabSet` and `onPopTabSetInitError`. */
  CustomPopTabView: {
    props: { onceLocation: boolean };
    commands: {
      init(top: number, tabs: HostTab[]): void;
      settingTabName(tab: number, name?: string): void;
    };
  };
}

type CommandsOf<Commands> = {
  [Name in keyof Commands]: Commands[Name] extends (...given: infer Given) => void
    ? [command: Name, ...given: Given]
    : never;
}[keyof Commands];

/** A command with what it is given. */
type Command = {
  [Name in keyof HostViews]: CommandsOf<HostViews[Name]['commands']>;
}[keyof HostViews];

export type HostView<Name extends keyof HostViews> = HostComponent<
  ViewProps & HostViews[Name]['props']
>;

const views = new Map<string, HostComponent<any>>();

/** A view that the Android host draws, or nothing where this host lacks it. */
export function hostView<Name extends keyof HostViews>(name: Name): HostView<Name> | undefined {
  if (Platform.OS !== 'android' || !UIManager.hasViewManagerConfig(name)) return undefined;
  // The toolkit takes each name once.
  if (!views.has(name)) views.set(name, requireNativeComponent(name));
  return views.get(name) as HostView<Name>;
}

/** Sends a command to a drawn host view. False when the host has drawn none. */
export function tellView(
  view: React.ComponentRef<HostComponent<any>> | null,
  ...[command, ...args]: Command
): boolean {
  const handle = findNodeHandle(view);
  if (handle) UIManager.dispatchViewManagerCommand(handle, command, args);
  return !!handle;
}
