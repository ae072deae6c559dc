import type { Point } from '../../backend/places';

/** What part of the world a drawn map shows. */
export interface Sight {
  center: Point;
  zoom: number;
  width: number;
  height: number;
}

const TILE = 256;
const RADIAN = Math.PI / 180;
const worldSize = (zoom: number) => TILE * 2 ** zoom;

function toWorld({ longitude, latitude }: Point, zoom: number) {
  const sine = Math.sin(latitude * RADIAN);
  return {
    x: ((longitude + 180) / 360) * worldSize(zoom),
    y: (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * worldSize(zoom),
  };
}

function fromWorld(x: number, y: number, zoom: number): Point {
  const angle = Math.PI * (1 - (2 * y) / worldSize(zoom));
  return {
    longitude: (x / worldSize(zoom)) * 360 - 180,
    latitude: Math.atan(Math.sinh(angle)) / RADIAN,
  };
}

/** Where a point lies on the view, in units from its top left corner. */
export function toView(point: Point, { center, zoom, width, height }: Sight): [number, number] {
  const at = toWorld(point, zoom);
  const middle = toWorld(center, zoom);
  return [at.x - middle.x + width / 2, at.y - middle.y + height / 2];
}

/** The point below a place on the view. */
export function toPoint(x: number, y: number, { center, zoom, width, height }: Sight): Point {
  const middle = toWorld(center, zoom);
  const { longitude, latitude } = fromWorld(
    middle.x + x - width / 2,
    middle.y + y - height / 2,
    zoom,
  );
  return { longitude: Number(longitude.toFixed(6)), latitude: Number(latitude.toFixed(6)) };
}

export const degreesPerUnit = (zoom: number): number => 360 / worldSize(zoom);

/** The zoom level at which a width shows so many degrees of longitude. */
export const zoomFor = (degrees: number, width: number): number =>
  Math.log2((360 * width) / (TILE * degrees));
