import { insetsOfPhone } from '../phone/iphones';
import type { Clock } from './clock';
import type { Layout, Place } from './layout';

/** A native view as the toolkit describes it. */
export interface NativeView {
  tag: number;
  name: string;
  props: Record<string, any>;
  children: NativeView[];
  /** The toolkit's own record of the view, to which events go. */
  handle: unknown;
}

/** On the screen. */
export interface Edges {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

type Tell = (handle: unknown, event: string, payload: object) => void;

interface StackRecord {
  /** Every route that it can show. */
  routeNames: string[];
  /** Those that it shows; `Home` has a stack of its own. */
  routes: { name: string; state?: StackRecord }[];
}

/** Points that the module has on the phone, which is folded after each screen has opened. */
export const SCREEN = { width: 360, height: 720 };
export const FOLDED = 360;
export const UNFOLDED = 720;

const NOWHERE: Place = { x: 0, y: 0, width: 0, height: 0, pageX: 0, pageY: 0 };

/**
 * The native side that draws: it keeps what the toolkit tells it to show, and
 * tells each view its room.
 */
export class Views {
  shown: NativeView[] = [];
  private tell: Tell = () => {};
  private places = new Map<number, Place>();
  /** How far each view was scrolled down. */
  private scrolled = new Map<number, number>();
  /** Until then the views of an iPhone are on their way from their former places. */
  private moving = { until: 0, from: this.places };
  private isWaiting = false;

  constructor(
    private clock: Clock,
    private layout: Layout,
  ) {}

  placeOf = ({ tag }: NativeView) => this.places.get(tag) ?? NOWHERE;

  edgesOf(view: NativeView): Edges {
    const { pageX, pageY, width, height } = this.placeOf(view);
    return { left: pageX, right: pageX + width, top: pageY, bottom: pageY + height };
  }

  private clone = (view: NativeView, props?: object, children = view.children): NativeView => ({
    ...view,
    props: props ? { ...view.props, ...props } : view.props,
    children: [...children],
  });

  /** What a phone offers the toolkit as `nativeFabricUIManager`. */
  readonly manager = {
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    // What comes from a finger is drawn at once.
    unstable_getCurrentEventPriority: () => 2,
    registerEventHandler: (tell: Tell) => void (this.tell = tell),
    createNode: (tag: number, name: string, _: number, props: object, handle: unknown) =>
      ({ tag, name, props: { ...props }, children: [], handle }) satisfies NativeView,
    cloneNode: (view: NativeView) => this.clone(view),
    cloneNodeWithNewChildren: (view: NativeView, children: NativeView[] = []) =>
      this.clone(view, undefined, children),
    cloneNodeWithNewProps: (view: NativeView, props: object) => this.clone(view, props),
    cloneNodeWithNewChildrenAndProps: (view: NativeView, ...given: object[]) =>
      this.clone(view, given.at(-1), given.length > 1 ? (given[0] as NativeView[]) : []),
    createChildSet: () => [],
    appendChild: (parent: NativeView, child: NativeView) => {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set: NativeView[], child: NativeView) => void set.push(child),
    completeRoot: (_: number, set: NativeView[]) => {
      this.shown = set;
      if (this.isWaiting) return;
      this.isWaiting = true;
      this.clock.globals.setTimeout(this.layOut);
    },
    measure: (view: NativeView, answer: Function) => {
      const { x, y, width, height, pageX, pageY } = this.placeOf(view);
      answer(x, y, width, height, pageX, pageY);
    },
    measureInWindow: (view: NativeView, answer: Function) =>
      answer(...this.manager.getBoundingClientRect(view)),
    measureLayout: (view: NativeView, from: NativeView, _: Function, answer: Function) => {
      const { width, height, pageX, pageY } = this.placeOf(view);
      const start = this.placeOf(from);
      answer(pageX - start.pageX, pageY - start.pageY, width, height);
    },
    getBoundingClientRect: (view: NativeView): number[] => {
      const { width, height, pageX, pageY } = this.placeOf(view);
      return [pageX, pageY, width, height];
    },
    findShadowNodeByTag_DEPRECATED: () => null,
    compareDocumentPosition: () => 0,
    configureNextLayoutAnimation: ({ duration }: { duration: number }) => {
      this.moving = { until: this.clock.now + duration, from: this.places };
    },
    sendAccessibilityEvent() {},
    setNativeProps() {},
    dispatchCommand: (view: NativeView, command: string, [, y]: number[] = []) => {
      if (command !== 'scrollTo') return;
      const isMoving = this.clock.now < this.moving.until;
      const { height: room } = (isMoving && this.moving.from.get(view.tag)) || this.placeOf(view);
      // On iPhones the pull's indicator stands before it.
      const content = view.children.at(-1);
      this.scrolled.set(view.tag, Math.max(0, Math.min(y!, this.placeOf(content!).height - room)));
      this.places = this.layout(this.shown, this.scrolled);
    },
    setIsJSResponder() {},
  };

  layOut = () => {
    this.isWaiting = false;
    const before = this.places;
    this.places = this.layout(this.shown, this.scrolled);
    const tell = (view: NativeView) => {
      const { x, y, width, height } = this.placeOf(view);
      const old = before.get(view.tag);
      const isNew =
        !old || [x - old.x, y - old.y, width - old.width, height - old.height].some(Boolean);
      if (isNew && view.props.onLayout) {
        this.tell(view.handle, 'topLayout', { layout: { x, y, width, height } });
      }
      if (!old && view.name === 'RCTModalHostView') this.tell(view.handle, 'topShow', {});
      // As in no window, where a host may load the module ahead: no edges to begin with.
      if (old && isNew && view.name === 'RNCSafeAreaProvider') {
        this.tell(view.handle, 'topInsetsChange', {
          insets: insetsOfPhone(),
          frame: { x, y, width, height },
        });
      }
      view.children.forEach(tell);
    };
    this.shown.forEach(tell);
  };

  /** A tap on a button, as a screen reader makes it. */
  press({ handle }: NativeView) {
    this.tell(handle, 'topClick', {});
  }

  /** The text of a field after another letter. */
  type({ tag, handle }: NativeView, text: string) {
    this.tell(handle, 'topChange', { target: tag, text, eventCount: 1 });
  }

  /** A tap into a field. */
  focus({ tag, handle }: NativeView) {
    this.tell(handle, 'topFocus', { target: tag });
  }

  /** The stack's own record: the toolkit's records above any view hold it. */
  get stack(): StackRecord {
    let view = this.shown[0];
    while (view?.children.length) view = view.children[0];
    let found: StackRecord = { routeNames: [], routes: [] };
    for (let record: any = view?.handle; record; record = record.return) {
      const state = record.memoizedProps?.state;
      if (state?.routeNames) found = state;
    }
    return found;
  }

  /** Every view of the screen in front. */
  inFront(): NativeView[] {
    const all = (view: NativeView): NativeView[] =>
      view.props.activityState === 0 || view.props.accessibilityRole === 'header'
        ? []
        : [view, ...view.children.flatMap(all)];
    return this.shown.flatMap(all);
  }
}
