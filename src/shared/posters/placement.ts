/** Where an element lies on the poster, how large it is, and how far it is turned in degrees. */
export interface Placement {
  top: number;
  left: number;
  scale: number;
  rotation: number;
}

export interface Touch {
  identifier: string | number;
  pageX: number;
  pageY: number;
}

export interface Size {
  width: number;
  height: number;
}

export const START: Placement = { top: 30, left: 30, scale: 1, rotation: 0 };

const degrees = (x: number, y: number) => (Math.atan2(y, x) / 3.14) * 180;

/** From one of two touches to the other. */
function span([first, second]: readonly Touch[]) {
  const x = first!.pageX - second!.pageX;
  const y = first!.pageY - second!.pageY;
  return { length: Math.hypot(x, y), angle: degrees(x, y) };
}

/**
 * The placement after a step of the touches: one finger moves the element, two
 * scale and turn it. A finger that has only just come changes nothing.
 */
export function afterStep(
  placement: Placement,
  before: readonly Touch[],
  now: readonly Touch[],
): Placement {
  const earlier = now.flatMap(({ identifier }) =>
    before.filter((touch) => touch.identifier === identifier),
  );
  if (!now.length || earlier.length < now.length) return placement;
  if (now.length === 1) {
    return {
      ...placement,
      left: placement.left + now[0]!.pageX - earlier[0]!.pageX,
      top: placement.top + now[0]!.pageY - earlier[0]!.pageY,
    };
  }
  if (now.length !== 2) return placement;
  const [from, to] = [span(earlier), span(now)];
  return {
    ...placement,
    scale: from.length ? (placement.scale * to.length) / from.length : placement.scale,
    rotation: placement.rotation + to.angle - from.angle,
  };
}

/**
 * The element's middle stays on the poster: nothing beyond it can be touched again. That of an
 * enlarged one may lie so far beside it that the element still reaches the poster, however it is turned.
 */
export function onPoster(placement: Placement, element: Size, poster: Size): Placement {
  const beside = (Math.max(placement.scale - 1, 0) * Math.min(element.width, element.height)) / 3;
  const within = (start: number, own: number, whole: number) =>
    Math.min(Math.max(start, -own / 2 - beside), whole - own / 2 + beside);
  return {
    ...placement,
    left: within(placement.left, element.width, poster.width),
    top: within(placement.top, element.height, poster.height),
  };
}
