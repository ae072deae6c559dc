/*
 * Draws what lies above the ground of a map: names, the user's own position and markers with their
 * windows. Each function gets a context already scaled to units of the view, and those given a
 * point turn it into a place with `toView`. They set the fonts, colours and alignment they need on
 * the shared context, so none relies on what was left by another. Pins can also be drawn without a
 * map, at a bare place.
 */
import { cities, placesAround, type Point } from '../../backend/places';
import { toView, type Sight } from './projection';

export interface MapMarker extends Point {
  title?: string;
  description?: string;
}

type Draw = CanvasRenderingContext2D;

const kindColors: Record<string, string> = {
  风景名胜: '#4E9A51',
  交通设施: '#4B7FC4',
  购物服务: '#D9813B',
  医疗保健: '#D05A5A',
};

/** Writes the names that have room, most important first. */
export function drawNames(draw: Draw, sight: Sight): void {
  // Far out the cities are named, nearer the places around the centre. The order of the list
  // decides who gets the room.
  const names =
    sight.zoom < 10.5
      ? cities.map((city) => ({ ...city, color: '#555555' }))
      : placesAround(sight.center).map((place) => ({
          ...place,
          color: kindColors[place.type] ?? '#6C6F7D',
        }));
  // Left edge, height and right end of each name already written.
  const taken: [number, number, number][] = [];
  draw.font = '12px sans-serif';
  draw.textAlign = 'left';
  draw.textBaseline = 'middle';
  for (const { name, color, ...point } of names) {
    const [x, y] = toView(point, sight);
    const end = x + 10 + draw.measureText(name).width;
    // A dot up to 80 units off the left edge is kept, because its name runs to the right into
    // view.
    const isHidden = x < -80 || y < 0 || x > sight.width || y > sight.height;
    // Two names clash when they are less than 18 units apart in height and their spans overlap.
    // With one from 100 to 160 at height 50, another starting at 150 is left out at height 60 but
    // written at 70.
    if (isHidden || taken.some(([a, b, c]) => Math.abs(b - y) < 18 && x < c && end > a)) continue;
    taken.push([x, y, end]);
    draw.beginPath();
    // An angle of 7 is more than a full turn, which closes the circle.
    draw.arc(x, y, 4, 0, 7);
    draw.fillStyle = color;
    draw.fill();
    draw.strokeStyle = '#FFFFFF';
    draw.lineWidth = 3;
    // The white outline comes first, or it would cover the letters.
    draw.strokeText(name, x + 8, y);
    draw.fillText(name, x + 8, y);
  }
}

export function drawOwnPosition(draw: Draw, point: Point, sight: Sight): void {
  const [x, y] = toView(point, sight);
  // From the largest to the smallest, as each disc covers the middle of the one before.
  for (const [radius, color] of [
    [20, 'rgba(50, 113, 246, 0.18)'],
    [9, '#FFFFFF'],
    [6.5, '#3271F6'],
  ] as const) {
    draw.beginPath();
    draw.arc(x, y, radius, 0, 7);
    draw.fillStyle = color;
    draw.fill();
  }
}

/**
 * The given place is the tip. The head is a circle of radius 12 whose centre lies 23 units higher,
 * so the pin reaches 35 units up.
 */
export function drawPin(draw: Draw, x: number, y: number): void {
  draw.beginPath();
  draw.moveTo(x, y);
  draw.bezierCurveTo(x - 4, y - 10, x - 12, y - 14, x - 12, y - 23);
  draw.arc(x, y - 23, 12, Math.PI, 0);
  draw.bezierCurveTo(x + 12, y - 14, x + 4, y - 10, x, y);
  draw.fillStyle = '#E8483F';
  draw.fill();
  draw.strokeStyle = '#FFFFFF';
  draw.lineWidth = 1.5;
  draw.stroke();
  draw.beginPath();
  draw.arc(x, y - 23, 4.5, 0, 7);
  draw.fillStyle = '#FFFFFF';
  draw.fill();
}

/** Cuts a text where it would leave the window of a marker. */
function fit(draw: Draw, text: string, width: number): string {
  if (draw.measureText(text).width <= width) return text;
  let length = text.length;
  // Measured with the dots and in the font now set on the context. If not even one letter fits,
  // the dots alone remain.
  while (length && draw.measureText(`${text.slice(0, length)}…`).width > width) length -= 1;
  return `${text.slice(0, length)}…`;
}

/** A pin with its opened window. */
export function drawMarker(draw: Draw, marker: MapMarker, sight: Sight): void {
  const [x, y] = toView(marker, sight);
  drawPin(draw, x, y);
  // The index is taken before empty texts drop out, so a description without a title keeps its
  // lighter look.
  const lines = [marker.title, marker.description].flatMap((text, index) =>
    text ? [{ text, font: index ? '12px sans-serif' : 'bold 13px sans-serif', light: index }] : [],
  );
  if (!lines.length) return;
  const room = Math.min(sight.width - 48, 240);
  const fitted = lines.map((line) => {
    // The font has to be set before measuring, since the lines differ in theirs.
    draw.font = line.font;
    const text = fit(draw, line.text, room);
    return { ...line, text, width: draw.measureText(text).width };
  });
  const width = Math.max(...fitted.map((line) => line.width)) + 20;
  // Two lines give 2 * 18 + 12 = 48, so the window spans from 92 to 44 units above the tip and
  // clears the pin's head.
  const height = lines.length * 18 + 12;
  const top = y - 44 - height;
  // The shadow belongs to the window only; restoring keeps it off the text.
  draw.save();
  draw.shadowColor = 'rgba(0, 0, 0, 0.25)';
  draw.shadowBlur = 6;
  draw.fillStyle = '#FFFFFF';
  draw.beginPath();
  draw.roundRect(x - width / 2, top, width, height, 6);
  draw.moveTo(x - 6, top + height);
  draw.lineTo(x, top + height + 6);
  draw.lineTo(x + 6, top + height);
  draw.fill();
  draw.restore();
  draw.textAlign = 'center';
  draw.textBaseline = 'middle';
  fitted.forEach(({ text, font, light }, index) => {
    draw.font = font;
    draw.fillStyle = light ? '#777777' : '#222222';
    draw.fillText(text, x, top + 15 + index * 18);
  });
}
