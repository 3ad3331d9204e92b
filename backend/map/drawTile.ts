import { lines } from '../travel/lines.ts';
import { type Position, type Stop, stops } from '../travel/stops.ts';
import { getTrack } from '../travel/track.ts';
import { borders, coast } from './outlines.ts';
import { streets, TOWN_RADIUS } from './streets.ts';

/** A point on the map of the world, from 0 to 1 in both directions. */
type Point = readonly [x: number, y: number];

interface Shape {
  points: Point[];
  /** The smallest x and y, then the largest. */
  box: readonly [number, number, number, number];
}

export interface TileAddress {
  zoom: number;
  x: number;
  y: number;
}

const SIZE = 256;
const FIRST_ZOOM_WITH_STREETS = 14;

export function project({ latitude, longitude }: Position): Point {
  const sine = Math.sin((latitude * Math.PI) / 180);
  return [longitude / 360 + 0.5, 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)];
}

function toShape(points: Point[]): Shape {
  const [xs, ys] = [points.map(([x]) => x), points.map(([, y]) => y)];
  return { points, box: [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)] };
}

const readOutline = (text: string): Shape[] =>
  text
    .trim()
    .split('\n')
    .map((row) => {
      const numbers = (row.match(/-?\d+/g) ?? []).map(Number);
      let [longitude, latitude] = [0, 0];
      const points: Point[] = [];
      for (let index = 0; index < numbers.length; index += 2) {
        longitude += numbers[index] ?? 0;
        latitude += numbers[index + 1] ?? 0;
        points.push(project({ latitude: latitude / 1000, longitude: longitude / 1000 }));
      }
      return toShape(points);
    });

/** Created with the first tile, since most backends never draw any. */
const createGround = () => ({
  land: readOutline(coast),
  borders: readOutline(borders),
  tracks: [...new Set(lines.flatMap(({ mode, stops: calls }) => (mode === 'TRAIN' ? getParts(calls) : [])))].map(
    (track) => toShape(track.map(project)),
  ),
  streets: streets.map(({ name, from, to }) => ({ name, ...toShape([project(from), project(to)]) })),
  stops: stops.map((stop) => ({ stop, point: project(stop), isLarge: isLarge(stop) })),
});

const getParts = (calls: readonly { stop: Stop }[]) =>
  calls.slice(1).map(({ stop }, index) => getTrack((calls[index] as { stop: Stop }).stop, stop, 'TRAIN'));

/** Whether a long-distance train starts or ends there. */
export const isLarge = (stop: Stop): boolean =>
  lines.some(({ mode, stops: calls }) => {
    const length = calls.at(-1)?.minute ?? 0;
    return mode === 'TRAIN' && length > 180 && (calls[0]?.stop === stop || calls.at(-1)?.stop === stop);
  });

let ground: ReturnType<typeof createGround> | undefined;

const LOOKS = {
  map: { sea: '#cfe3ec', land: '#f4f2ec', town: '#e9e5da', street: '#ffffff', border: '#b9a9b5', text: '#4a5054' },
  satellite: {
    sea: '#16323f',
    land: '#3f5a3c',
    town: '#66685a',
    street: '#8b8c80',
    border: '#c9c3a5',
    text: '#ffffff',
  },
};

export type TileLook = keyof typeof LOOKS;

/** How far beyond its edge a tile draws, as a part of its width. */
const MARGIN = 0.5;

/** One square of the map as an SVG picture. */
export function drawTile({ zoom, x, y }: TileAddress, look: TileLook): string {
  ground ??= createGround();
  const colours = LOOKS[look];
  const count = 2 ** zoom;
  const place = ([a, b]: Point) => [(a * count - x) * SIZE, (b * count - y) * SIZE] as const;
  const view = [x - MARGIN, y - MARGIN, x + 1 + MARGIN, y + 1 + MARGIN].map((side) => side / count) as [
    number,
    number,
    number,
    number,
  ];
  const isNear = ({ box }: Shape) => box[0] < view[2] && box[2] > view[0] && box[1] < view[3] && box[3] > view[1];
  const toPath = (points: Point[]) =>
    points.map((point, index) => `${index ? 'L' : 'M'}${place(point).map((value) => value.toFixed(1))}`).join('');
  const drawLines = (shapes: Shape[], style: string) =>
    `<path fill="none" stroke-linejoin="round" ${style} d="${shapes
      .filter(isNear)
      .map(({ points }) => toPath(points))
      .join('')}"/>`;

  const land = ground.land.filter(isNear).map(({ points }) => clip(points, view));
  const near = ground.stops.filter(({ point }) => isNear({ points: [], box: [...point, ...point] }));
  const parts = [
    `<rect width="${SIZE}" height="${SIZE}" fill="${colours.sea}"/>`,
    `<path fill="${colours.land}" fill-rule="evenodd" d="${land.map((points) => `${toPath(points)}Z`).join('')}"/>`,
    drawLines(ground.borders, `stroke="${colours.border}" stroke-dasharray="6 4"`),
    ...ground.stops.map(({ stop, point }) => drawTown(stop, place(point), count, colours.town)),
  ];
  if (zoom >= FIRST_ZOOM_WITH_STREETS) {
    const width = 2 ** (zoom - 13.5);
    parts.push(
      drawLines(ground.streets, `stroke="${colours.street}" stroke-width="${Math.min(width, 16).toFixed(1)}"`),
    );
  }
  parts.push(drawLines(ground.tracks, `stroke="#8f9a9e" stroke-width="${zoom < 9 ? 1 : 2}"`));
  if (zoom > FIRST_ZOOM_WITH_STREETS + 1) {
    parts.push(
      ...ground.streets.filter(isNear).map(({ name, points }) => nameStreet(name, points.map(place), colours)),
    );
  }
  parts.push(
    ...near
      .filter(({ isLarge }) => isLarge || zoom > 9)
      .map(({ stop, point }) => nameStop(stop.name, place(point), zoom, colours)),
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}" viewBox="0 0 ${SIZE} ${SIZE}" font-family="sans-serif">${parts.join('')}</svg>`;
}

/** Cuts the shape to the box: with the whole coast in every tile, browsers would be too slow. */
function clip(points: Point[], [left, top, right, bottom]: Shape['box']): Point[] {
  const sides = [
    [0, left, 1],
    [0, right, -1],
    [1, top, 1],
    [1, bottom, -1],
  ] as const;
  return sides.reduce<Point[]>((ring, [axis, limit, sign]) => {
    const isInside = (point: Point) => sign * (point[axis] - limit) >= 0;
    return ring.flatMap((point, index) => {
      const before = ring.at(index - 1) as Point;
      if (isInside(before) === isInside(point)) return isInside(point) ? [point] : [];
      const part = (limit - before[axis]) / (point[axis] - before[axis]);
      const crossing: Point = [before[0] + part * (point[0] - before[0]), before[1] + part * (point[1] - before[1])];
      return isInside(point) ? [crossing, point] : [crossing];
    });
  }, points);
}

const EARTH = 40_075_017;

function drawTown({ latitude }: Stop, [x, y]: readonly [number, number], count: number, colour: string): string {
  const radius = ((TOWN_RADIUS * 1.1) / (EARTH * Math.cos((latitude * Math.PI) / 180))) * count * SIZE;
  const isSeen =
    radius > 1.5 && Math.abs(x - SIZE / 2) < SIZE / 2 + radius && Math.abs(y - SIZE / 2) < SIZE / 2 + radius;
  return isSeen ? `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${radius.toFixed(1)}" fill="${colour}"/>` : '';
}

type Colours = (typeof LOOKS)[TileLook];

const label = (x: number, y: number, size: number, colours: Colours, text: string, more = '') =>
  `<text x="${x.toFixed(1)}" y="${y.toFixed(1)}" font-size="${size}" fill="${colours.text}" stroke="${colours.land}" stroke-width="3" paint-order="stroke" ${more}>${text}</text>`;

/** The name is placed below the app's own marker. */
const nameStop = (name: string, [x, y]: readonly [number, number], zoom: number, colours: Colours) =>
  `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${zoom < 9 ? 2.5 : 4}" fill="${colours.text}"/>${label(x, y + 25, zoom < 9 ? 11 : 13, colours, name, 'text-anchor="middle"')}`;

/** Repeats the name along the street, so that it is always visible somewhere. */
function nameStreet(name: string, [from, to]: (readonly [number, number])[], colours: Colours): string {
  if (!from || !to) return '';
  const [width, height] = [to[0] - from[0], to[1] - from[1]];
  const isUpright = Math.abs(height) > Math.abs(width);
  const count = Math.max(1, Math.floor(Math.hypot(width, height) / 400));
  const names = Array.from({ length: count }, (_, index) => {
    const part = (index + 0.5) / count;
    const [x, y] = [from[0] + part * width, from[1] + part * height];
    const isSeen = [x, y].every((value) => value > -SIZE / 2 && value < SIZE * 1.5);
    const turn = isUpright ? `transform="rotate(-90 ${x.toFixed(1)} ${y.toFixed(1)})" ` : '';
    return isSeen ? label(x, y + (isUpright ? 0 : 4), 11, colours, name, `${turn}text-anchor="middle"`) : '';
  });
  return names.join('');
}
