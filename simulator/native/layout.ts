/*
 * Computes where each native view lies on the screen by handing its style to Yoga. Loading
 * prepares one table of setters and one configuration, which every later layout shares. Each
 * layout then builds a fresh tree of nodes that mirrors the views, lets Yoga calculate it, and
 * walks both trees in step to turn relative places into places on the page. Texts end the tree:
 * their size comes from measuring their words.
 */
import { loadYoga, type Node, type Yoga } from 'yoga-layout/load';
import { isText, measureText } from './text';
import { SCREEN, type NativeView } from './views';

/** A view's place in the one around it, and its corner on the screen. */
export interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
  pageX: number;
  pageY: number;
}

type Setter = (node: any, value: unknown) => void;

const capital = (word: string) => word[0]!.toUpperCase() + word.slice(1);
/**
 * Turns a style's word into the tail of a Yoga constant: 'space-between' becomes SPACE_BETWEEN.
 * Only the first hyphen is replaced.
 */
const constant = (word: string) => word.replace(/[A-Z]/g, '_$&').replace('-', '_').toUpperCase();

const SIZES = `width height minWidth minHeight maxWidth maxHeight
  flex flexGrow flexShrink flexBasis aspectRatio`.split(/\s+/);
/**
 * Each property with the prefix of its constants: alignItems 'center' looks up ALIGN_CENTER and
 * passes it to setAlignItems.
 */
const CHOICES = {
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  alignContent: 'ALIGN',
  justifyContent: 'JUSTIFY',
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  overflow: 'OVERFLOW',
  display: 'DISPLAY',
};
const SIDES = ['left', 'right', 'top', 'bottom', 'start', 'end'];

/** How the engine is told each property of a style. */
function settersOf(yoga: Yoga) {
  const values = yoga as unknown as Record<string, number>;
  const setters = new Map<string, Setter>();
  for (const name of SIZES) {
    setters.set(name, (node, value) => node[`set${capital(name)}`](value));
  }
  for (const [name, kind] of Object.entries(CHOICES)) {
    setters.set(name, (node, value) =>
      node[`set${capital(name)}`](values[`${kind}_${constant(String(value))}`]),
    );
  }
  setters.set('position', (node, value) =>
    node.setPositionType(values[`POSITION_TYPE_${constant(String(value))}`]),
  );
  // The empty side stands for all edges and yields margin, padding and borderWidth; 'left' yields
  // marginLeft, paddingLeft, borderLeftWidth and left itself. The empty side gets no position, and
  // must not reach capital, which needs a first letter.
  for (const side of ['', 'horizontal', 'vertical', ...SIDES]) {
    const edge = values[`EDGE_${constant(side || 'all')}`];
    const end = side && capital(side);
    setters.set(`margin${end}`, (node, value) => node.setMargin(edge, value));
    setters.set(`padding${end}`, (node, value) => node.setPadding(edge, value));
    setters.set(`border${end}Width`, (node, value) => node.setBorder(edge, value));
    if (side) setters.set(side, (node, value) => node.setPosition(edge, value));
  }
  setters.set('gap', (node, value) => node.setGap(yoga.GUTTER_ALL, value));
  setters.set('rowGap', (node, value) => node.setGap(yoga.GUTTER_ROW, value));
  setters.set('columnGap', (node, value) => node.setGap(yoga.GUTTER_COLUMN, value));
  return setters;
}

/** How far a view is drawn from where it was laid out. */
const shift = ({ transform = [] }: NativeView['props'], along: 'translateX' | 'translateY') =>
  [transform].flat().reduce((sum, step) => sum + (step?.[along] ?? 0), 0);

/** Sizes that a phone's own views have without a style. */
const OWN_SIZES: Record<string, { width: number; height: number }> = {
  AndroidSwitch: { width: 51, height: 31 },
  RCTSwitch: { width: 51, height: 31 },
  RCTModalHostView: SCREEN,
};

/** The second tells how far views were scrolled down, by their tags. */
export type Layout = (views: NativeView[], scrolled: Map<number, number>) => Map<number, Place>;

/** The engine that lays out on phones: it gives each view's place, by its tag. */
export async function loadLayout(): Promise<Layout> {
  const yoga = await loadYoga();
  const setters = settersOf(yoga);
  const config = yoga.Config.create();
  // As the toolkit has it.
  config.setErrata(yoga.ERRATA_ALL);
  // Rounds places to thirds of a point, the pixels of a screen with three to a point.
  config.setPointScaleFactor(3);

  function build({ name, props, children }: NativeView): Node {
    const node = yoga.Node.create(config);
    // A view's own props come last and so override the built-in sizes. SCREEN is spread anew at
    // each build, so a modal follows a changed window.
    const given = { ...OWN_SIZES[name], ...props };
    for (const key in given) {
      const value = given[key as keyof typeof given];
      // Props that are no style have no setter and are passed over, as are objects, null and
      // undefined.
      if (typeof value === 'string' || typeof value === 'number') setters.get(key)?.(node, value);
    }
    if (isText(name)) {
      // Yoga allows no children on a node that measures itself, so the text's nested views get no
      // nodes. Without a given width the words are measured as if there were endless room.
      node.setMeasureFunc((width, mode) =>
        measureText(
          { name, props, children },
          mode === yoga.MEASURE_MODE_UNDEFINED ? Infinity : width,
        ),
      );
    } else children.forEach((child, index) => node.insertChild(build(child), index));
    return node;
  }

  return (views, scrolled) => {
    const places = new Map<number, Place>();
    const root = yoga.Node.create(config);
    root.setWidth(SCREEN.width);
    root.setHeight(SCREEN.height);
    views.forEach((view, index) => root.insertChild(build(view), index));
    root.calculateLayout(SCREEN.width, SCREEN.height);

    // Node and view must be of the same pair, since children are matched by index. A shift moves
    // the page corner but not x and y, and children inherit it. With a parent at pageY 100 that is
    // scrolled by 40, a child at y 70 lands at 130.
    const read = (view: NativeView, node: Node, left: number, top: number) => {
      const { left: x, top: y, width, height } = node.getComputedLayout();
      const pageX = left + x + shift(view.props, 'translateX');
      const pageY = top + y + shift(view.props, 'translateY');
      const place = { x, y, width, height, pageX, pageY };
      places.set(view.tag, place);
      // The views inside a text have no nodes to read, and so no places.
      if (isText(view.name)) return;
      const start = place.pageY - (scrolled.get(view.tag) ?? 0);
      view.children.forEach((child, index) =>
        read(child, node.getChild(index), place.pageX, start),
      );
    };
    views.forEach((view, index) => read(view, root.getChild(index), 0, 0));
    // Yoga's nodes lie outside the garbage collector's reach, so the tree is freed by hand, and
    // only after the last read. The places are plain objects and outlive it.
    root.freeRecursive();
    return places;
  };
}
