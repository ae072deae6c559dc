/*
 * Paints a whole map anew on one canvas whenever the centre, the zoom, the size of the box or the
 * things laid over it change. Pointer and wheel handlers turn movements into a new centre and
 * zoom, and `sight` bundles these with the size of the box for the projection and the drawing
 * functions. The handlers share `fingers` and `travelled`, while a glide is held in `frame` so
 * that a touch, a new glide or the removal can stop it. Whoever creates a map must call `remove`
 * at the end, or the observer and a running glide live on.
 */
import { homeCity, type Point } from '../../backend/places';
import { drawMarker, drawNames, drawOwnPosition, type MapMarker } from './labels';
import { toPoint, toView, type Sight } from './projection';
import { drawGround } from './scenery';

const MOVE_TIME = 350;
/** Farther than this a finger drags; nearer it taps. */
const TAP_RANGE = 6;

/** A map in a box of the page: it is dragged, pinched and turned by the wheel, and tells taps. */
export class DrawnMap {
  center: Point = homeCity;
  zoom = 14;
  markers: MapMarker[] = [];
  ownPosition?: Point;
  onTap?: (point: Point) => void;
  /** The map lies still after a finger has moved it. */
  onMoved?: () => void;
  private readonly canvas = document.createElement('canvas');
  /**
   * Last known place of each finger that is down, by pointer id, in units from the canvas corner.
   */
  private readonly fingers = new Map<number, [number, number]>();
  private readonly resized = new ResizeObserver(() => this.draw());
  /**
   * Length of the path of all fingers since the first came down, not the distance from its start,
   * so going out and back also counts as a drag.
   */
  private travelled = 0;
  private frame = 0;

  constructor(private readonly box: HTMLElement) {
    const { canvas } = this;
    Object.assign(canvas.style, {
      position: 'absolute',
      inset: '0',
      width: '100%',
      height: '100%',
      touchAction: 'none',
    });
    canvas.setAttribute('role', 'img');
    canvas.setAttribute('aria-label', '地图');
    canvas.addEventListener('pointerdown', this.touch);
    canvas.addEventListener('pointermove', this.drag);
    canvas.addEventListener('pointerup', this.release);
    canvas.addEventListener('pointercancel', this.release);
    // Not passive, since `turn` must be able to keep the page from scrolling.
    canvas.addEventListener('wheel', this.turn, { passive: false });
    box.prepend(canvas);
    // Observing also reports the size at the start, which brings the first drawing without a call
    // here.
    this.resized.observe(box);
  }

  remove() {
    cancelAnimationFrame(this.frame);
    this.resized.disconnect();
    this.canvas.remove();
  }

  /** Lays other things over the ground, or listens to taps. */
  show(parts: Partial<Pick<DrawnMap, 'markers' | 'ownPosition' | 'onTap'>>) {
    Object.assign(this, parts);
    this.draw();
  }

  /** Glides to a point; from afar it jumps. */
  moveTo(center: Point, zoom = this.zoom) {
    cancelAnimationFrame(this.frame);
    const from = { center: this.center, zoom: this.zoom };
    // Measured at the zoom before the move, in units from the top left corner of the view.
    const [x, y] = toView(center, this.sight);
    const isFar = Math.hypot(x, y) > 4000;
    const start = performance.now();
    const step = (now: number) => {
      // A frame's time may lie before `start`, hence the lower bound. A far target has time 1 at
      // once, so the first step is also the last.
      const time = isFar ? 1 : Math.min(1, Math.max(0, (now - start) / MOVE_TIME));
      // Fast at first and slow at the end: at half the time 1 - 0.5 ** 3 = 0.875 of the way is
      // done.
      const part = 1 - (1 - time) ** 3;
      const between = (a: number, b: number) => a + (b - a) * part;
      this.zoom = between(from.zoom, zoom);
      this.center = {
        longitude: between(from.center.longitude, center.longitude),
        latitude: between(from.center.latitude, center.latitude),
      };
      this.draw();
      if (time < 1) this.frame = requestAnimationFrame(step);
    };
    step(start);
  }

  draw() {
    const { canvas, sight } = this;
    const scale = window.devicePixelRatio;
    if (!sight.width || !sight.height) return;
    // Setting the size also clears the canvas and resets its scale, so the scaling below does not
    // add up from drawing to drawing.
    canvas.width = sight.width * scale;
    canvas.height = sight.height * scale;
    const draw = canvas.getContext('2d')!;
    draw.scale(scale, scale);
    drawGround(draw, sight);
    drawNames(draw, sight);
    if (this.ownPosition) drawOwnPosition(draw, this.ownPosition, sight);
    this.markers.forEach((marker) => drawMarker(draw, marker, sight));
  }

  private get sight(): Sight {
    const { clientWidth: width, clientHeight: height } = this.box;
    return { center: this.center, zoom: this.zoom, width, height };
  }

  private placeOf({ clientX, clientY }: MouseEvent): [number, number] {
    const { left, top } = this.canvas.getBoundingClientRect();
    return [clientX - left, clientY - top];
  }

  private readonly touch = (event: PointerEvent) => {
    cancelAnimationFrame(this.frame);
    // Only the first finger starts the count anew; a second one joins it, so a pinch does not end
    // as a tap.
    if (!this.fingers.size) this.travelled = 0;
    this.fingers.set(event.pointerId, this.placeOf(event));
    // Keeps moves and the release coming here when the finger leaves the canvas.
    this.canvas.setPointerCapture(event.pointerId);
  };

  private readonly drag = (event: PointerEvent) => {
    const before = this.fingers.get(event.pointerId);
    if (!before) return;
    const now = this.placeOf(event);
    const other = [...this.fingers].find(([id]) => id !== event.pointerId)?.[1];
    // Stored even while the map still holds still, so the next move is measured from here and the
    // first few units are not made up for later.
    this.fingers.set(event.pointerId, now);
    this.travelled += Math.hypot(now[0] - before[0], now[1] - before[1]);
    if (this.travelled <= TAP_RANGE) return;
    if (other) {
      const apart = (at: [number, number]) => Math.hypot(at[0] - other[0], at[1] - other[1]);
      // Twice the distance is one level: from 100 to 200 units apart gives log2(2) = 1. The finger
      // at rest is the held place.
      this.zoomBy(Math.log2(apart(now) / Math.max(1, apart(before))), other);
    } else {
      const { width, height } = this.sight;
      // The centre goes against the finger: 10 units to the right bring the point 10 units left of
      // the middle into the middle.
      this.center = toPoint(
        width / 2 + before[0] - now[0],
        height / 2 + before[1] - now[1],
        this.sight,
      );
      this.draw();
    }
  };

  private readonly release = (event: PointerEvent) => {
    // Nothing is told until the last finger is up. A cancelled touch may still end a drag, but is
    // no tap.
    if (!this.fingers.delete(event.pointerId) || this.fingers.size) return;
    if (this.travelled > TAP_RANGE) this.onMoved?.();
    else if (event.type === 'pointerup') this.onTap?.(toPoint(...this.placeOf(event), this.sight));
  };

  private readonly turn = (event: WheelEvent) => {
    event.preventDefault();
    this.zoomBy(-event.deltaY / 400, this.placeOf(event));
  };

  /** The point under `held` stays where it is. */
  private zoomBy(levels: number, held: [number, number]) {
    // Taken before the zoom changes. If the point held at x 100 lies at 150 afterwards, the centre
    // moves 50 units right and brings it back to 100.
    const under = toPoint(...held, this.sight);
    this.zoom = Math.min(18, Math.max(4, this.zoom + levels));
    const [x, y] = toView(under, this.sight);
    const { width, height } = this.sight;
    this.center = toPoint(width / 2 + x - held[0], height / 2 + y - held[1], this.sight);
    this.draw();
  }
}
