/*
 * Paints the ground of a map from fixed outlines and from streets and greens computed out of
 * coordinates. Nothing computed is stored: the same coordinates give the same streets at each
 * drawing, so the ground holds still while the map is dragged. `drawGround` lays everything in
 * layers from the bottom up, and the order of its calls decides what covers what. Outlines go
 * through `trace`, streets through `streetPoint`, and both reach the view by way of `toView`.
 */
import type { Point } from '../../backend/places';
import { degreesPerUnit, toPoint, toView, type Sight } from './projection';

/*
 * What lies on the ground: the lake, the river and the hills of the sample city
 * where they are, and streets that follow from the coordinates anywhere else.
 */
type Outline = [number, number][];

/**
 * Corners as longitude and latitude. They pull the curve towards them but do not lie on it, so the
 * drawn shore runs a little inside them.
 */
const LAKE: Outline = [
  [120.1395, 30.2585],
  [120.151, 30.259],
  [120.1585, 30.2555],
  [120.158, 30.244],
  [120.1535, 30.2335],
  [120.142, 30.23],
  [120.134, 30.2345],
  [120.1325, 30.247],
];
const CAUSEWAYS: Outline[] = [
  [
    [120.1365, 30.2565],
    [120.137, 30.247],
    [120.141, 30.231],
  ],
  [
    [120.143, 30.2525],
    [120.149, 30.254],
    [120.154, 30.2578],
  ],
];
const HILLS: Outline[] = [
  [
    [120.085, 30.245],
    [120.118, 30.256],
    [120.128, 30.243],
    [120.132, 30.222],
    [120.148, 30.214],
    [120.125, 30.2],
    [120.09, 30.205],
  ],
  [
    [120.126, 30.262],
    [120.139, 30.2645],
    [120.147, 30.262],
    [120.139, 30.2598],
  ],
  [
    [120.045, 30.278],
    [120.083, 30.276],
    [120.088, 30.258],
    [120.05, 30.255],
  ],
];
const RIVER: Outline = [
  [119.96, 30.05],
  [120.06, 30.14],
  [120.1, 30.18],
  [120.15, 30.194],
  [120.19, 30.212],
  [120.218, 30.234],
  [120.25, 30.257],
  [120.3, 30.272],
  [120.37, 30.292],
  [120.5, 30.34],
  [120.72, 30.36],
];
const CANAL: Outline = [
  [120.146, 30.36],
  [120.139, 30.325],
  [120.149, 30.303],
  [120.166, 30.283],
  [120.181, 30.286],
  [120.196, 30.27],
  [120.2, 30.224],
];

const GREEN = '#CFE8BF';
const WATER = '#A9D2F0';

/** Always the same number from 0 to 1 for the same place. */
function chance(a: number, b = 0): number {
  // Rounding down, not towards zero, keeps the result from 0 to below 1 for negative values too:
  // -2.3 - (-3) = 0.7.
  const value = Math.sin(a * 127.1 + b * 311.7) * 43758.5453;
  return value - Math.floor(value);
}

/**
 * Widths are in units of the view and are scaled by the zoom when drawn.
 */
interface StreetKind {
  /** Degrees between two of them. */
  every: number;
  width: number;
  color: string;
  edge: string;
  fromZoom: number;
}

/**
 * Other functions pick these by index, so their order must stay: the greens take their size from
 * the second, the street names follow the third.
 */
const streetKinds: StreetKind[] = [
  { every: 0.0016, width: 3, color: '#FFFFFF', edge: '#E3E0D8', fromZoom: 14.6 },
  { every: 0.0052, width: 5, color: '#FFFFFF', edge: '#DAD7CE', fromZoom: 13 },
  { every: 0.0182, width: 7, color: '#FCE9A9', edge: '#E8CF7E', fromZoom: 10.8 },
  { every: 0.118, width: 7, color: '#F9C98B', edge: '#E3A762', fromZoom: 7.5 },
];

const roadNames = [
  '人民路',
  '解放路',
  '文一路',
  '学院路',
  '建设路',
  '天目山路',
  '滨河路',
  '和平路',
];

type Draw = CanvasRenderingContext2D;

/**
 * Only lays the path; the caller fills or strokes it. Each corner bends a curve that ends halfway
 * to the next corner, which leaves no sharp angles.
 */
function trace(draw: Draw, outline: Outline, sight: Sight, closed: boolean) {
  const at = outline.map(([longitude, latitude]) => toView({ longitude, latitude }, sight));
  const between = (a: number, b: number) =>
    [(at[a]![0] + at[b]![0]) / 2, (at[a]![1] + at[b]![1]) / 2] as const;
  const last = at.length - 1;
  draw.beginPath();
  // A closed outline begins halfway between its last and first corner, where its last curve ends.
  // For (0,0), (10,0), (10,10) it starts at (5,5) and passes (5,0) and (10,5) on the way back. An
  // open one begins and ends at its own end points.
  draw.moveTo(...(closed ? between(last, 0) : at[0]!));
  at.forEach((corner, index) => {
    if (index < last) draw.quadraticCurveTo(...corner, ...between(index, index + 1));
    else if (closed) draw.quadraticCurveTo(...corner, ...between(last, 0));
    else draw.lineTo(...corner);
  });
}

/** The course of one street: nearly straight, and the same at every drawing. */
function streetPoint(kind: StreetKind, index: number, along: number, isNorth: boolean): Point {
  // Moves a street from its even place by at most 0.175 of the spacing, so neighbours are at least
  // 0.65 of it apart before they bend. At a spacing of 0.0182 the shift is at most about 0.0032
  // degrees.
  const place = (index + 0.35 * (chance(index, kind.every * 1000) - 0.5)) * kind.every;
  // A slow wave of 0.18 of the spacing to either side; the index shifts its start, so neighbours
  // do not bend alike.
  const bend = kind.every * 0.18 * Math.sin(along / (kind.every * 3) + index * 1.7);
  return isNorth
    ? { longitude: place + bend, latitude: along }
    : { longitude: along, latitude: place + bend };
}

function drawStreets(draw: Draw, sight: Sight, kind: StreetKind) {
  if (sight.zoom < kind.fromZoom) return;
  const topLeft = toPoint(0, 0, sight);
  const bottomRight = toPoint(sight.width, sight.height, sight);
  // All streets of a kind share one path, stroked first in the edge colour and then narrower in
  // its own. Stroked one by one, their edges would cut through the crossings.
  const path = new Path2D();
  for (const isNorth of [true, false]) {
    // Streets to the north are counted along the longitude and followed along the latitude, the
    // others the other way round. Latitude grows upwards, so its lower bound comes from the bottom
    // corner.
    const [from, to] = isNorth
      ? [topLeft.longitude, bottomRight.longitude]
      : [bottomRight.latitude, topLeft.latitude];
    const [start, end] = isNorth
      ? [bottomRight.latitude, topLeft.latitude]
      : [topLeft.longitude, bottomRight.longitude];
    const step = kind.every / 2;
    // Begins one street early and goes half a spacing too far, because shift and bend can bring a
    // street from outside into view.
    for (let index = Math.floor(from / kind.every) - 1; index * kind.every < to + step; index++) {
      for (let part = Math.floor(start / step) - 1; part * step < end + step; part++) {
        const point = toView(streetPoint(kind, index, part * step, isNorth), sight);
        // Points before the view only move the pen, so no line joins this street to the one
        // before. With a start of 1.0 and steps of 0.4, 0.4 and 0.8 move and 1.2 draws the first
        // line.
        if (part * step < start) path.moveTo(...point);
        else path.lineTo(...point);
      }
    }
  }
  // Doubles with every two levels of zoom, between half and 1.6 times: 1 at 14.5, 0.5 at 12.5, and
  // 1.6 from about 15.9 on.
  const width = kind.width * Math.min(1.6, Math.max(0.5, 2 ** ((sight.zoom - 14.5) / 2)));
  draw.lineJoin = 'round';
  draw.strokeStyle = kind.edge;
  // The edge shows 0.75 units on each side.
  draw.lineWidth = width + 1.5;
  draw.stroke(path);
  draw.strokeStyle = kind.color;
  draw.lineWidth = width;
  draw.stroke(path);
}

function nameStreets(draw: Draw, sight: Sight) {
  const kind = streetKinds[2]!;
  if (sight.zoom < 13) return;
  const from = toPoint(0, sight.height, sight).latitude;
  const to = toPoint(0, 0, sight).latitude;
  draw.font = '11px sans-serif';
  draw.fillStyle = '#8A7A4A';
  for (let index = Math.floor(from / kind.every); index * kind.every < to; index++) {
    const every = kind.every * 1.5;
    // Counted from the coordinates and not from the view, so the names travel with the ground.
    // Each street gets 12 of them from the left edge on.
    const first = Math.floor(toPoint(0, 0, sight).longitude / every);
    for (let part = first; part < first + 12; part++) {
      const [x, y] = toView(streetPoint(kind, index, (part + 0.4) * every, false), sight);
      // Indexes are negative south of the equator, where the remainder alone would fall outside
      // the list.
      draw.fillText(roadNames[Math.abs(index) % roadNames.length]!, x, y);
    }
  }
}

/** Small greens between the streets, so that no quarter is bare. */
function drawGreens(draw: Draw, sight: Sight) {
  const size = streetKinds[1]!.every;
  if (sight.zoom < 12.5) return;
  const topLeft = toPoint(0, 0, sight);
  const bottomRight = toPoint(sight.width, sight.height, sight);
  draw.fillStyle = GREEN;
  for (let x = Math.floor(topLeft.longitude / size); x * size < bottomRight.longitude; x++) {
    for (let y = Math.floor(bottomRight.latitude / size); y * size < topLeft.latitude; y++) {
      // Leaves about 9 of 100 squares green.
      if (chance(x, y) > 0.09) continue;
      // The upper edge of a square is its northern one, hence y + 1, as the rectangle is filled
      // downwards.
      const [left, top] = toView({ longitude: x * size, latitude: (y + 1) * size }, sight);
      const side = size / degreesPerUnit(sight.zoom);
      // On this projection a degree of latitude is drawn 1 / cos(latitude) times as tall as one of
      // longitude, some 1.15 at latitude 30.
      draw.fillRect(left, top, side, side * 1.15);
    }
  }
}

export function drawGround(draw: Draw, sight: Sight): void {
  const fill = (outline: Outline, color: string) => {
    trace(draw, outline, sight, true);
    draw.fillStyle = color;
    draw.fill();
  };
  const line = (outline: Outline, color: string, degrees: number) => {
    trace(draw, outline, sight, false);
    draw.strokeStyle = color;
    // The width is given in degrees and so grows with the map: 0.0115 degrees are about 134 units
    // at zoom 14. Far out the line stays at least 1.5 units wide.
    draw.lineWidth = Math.max(1.5, degrees / degreesPerUnit(sight.zoom));
    draw.lineCap = 'round';
    draw.stroke();
  };
  draw.fillStyle = '#F4F1EA';
  draw.fillRect(0, 0, sight.width, sight.height);
  drawGreens(draw, sight);
  drawStreets(draw, sight, streetKinds[0]!);
  drawStreets(draw, sight, streetKinds[1]!);
  // Hills cover the small streets, and the water covers both.
  HILLS.forEach((hill) => fill(hill, GREEN));
  line(CANAL, WATER, 0.0009);
  line(RIVER, WATER, 0.0115);
  // The larger streets come after the canal and the river, so they cross them like bridges.
  drawStreets(draw, sight, streetKinds[2]!);
  drawStreets(draw, sight, streetKinds[3]!);
  nameStreets(draw, sight);
  // Covers the streets and names that were computed across the lake; the causeways then go on top
  // of the water.
  fill(LAKE, WATER);
  CAUSEWAYS.forEach((causeway) => line(causeway, GREEN, 0.0006));
}
