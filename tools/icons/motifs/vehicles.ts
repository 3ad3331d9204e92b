/*
 * Draws side views of road vehicles and a three-car train at canvas sizes 18, 24 and 30 and hands
 * them to `motif`. Cars and minibuses are tables of measures, which `car` and `minibus` turn into
 * paths: for the Fill, details are cut out of a solid body; for the Outline, lines one unit wide
 * are joined. The taxi reuses the minibus table and drawing and adds a roof sign. The train
 * instead scales one set of coordinates.
 */
import type { IconShape } from '../../../app/design-system/icons/IconShape.ts';
import { evenOdd, type Icon, motif, stroked } from '../motif.ts';
import type { SkPath } from '../pathKit.ts';
import { add, area, box, cut, disc, inner, keep, line, mirror, move, outline, type Point, pill, solid } from '../shapes.ts';

/**
 * A car that faces right: body, the line below its windows, the left edges of the posts between them, wheels with their
 * height and radius, lamp with its end in the Fill and in the Outline, and door handles.
 */
interface Car {
  /**
   * Starts at the lower left corner and goes up, over the roof and down the front. `minibus` takes
   * the left edge from point 0 and the taxi the roof's height from point 1, so this order must
   * stay.
   */
  body: readonly Point[];
  /**
   * Height at the canvas's left edge. The line falls by 3% of the canvas width on its way to the
   * right: 9.5 at size 24 ends at 10.22.
   */
  belt: number;
  posts: readonly number[];
  wheels: readonly [rear: number, front: number, y: number, r: number];
  lamp: readonly [y: number, fill: number, outline: number];
  handles: readonly (readonly [x: number, length: number])[];
}

/**
 * In the Outline, cutting the windows and the lower cabin out of the shell leaves its rim, the
 * posts and the strip between `above(0)` and `above(1)`. The wheel centres are cut last, after the
 * disks are added, or the disks would fill them again.
 */
function car({ body, belt, posts, wheels: [rear, front, y, r], lamp: [level, fillEnd, end], handles }: Car, isFill: boolean, n: number): SkPath {
  const shell = area(body);
  const cabin = inner(shell);
  /** What lies above the line below the windows, moved down by `by`. */
  const above = (by: number) => area([[0, 0], [n, 0], [n, belt + by + n * 0.03], [0, belt + by]]);
  // A post is a strip one unit wide taken out of the window area: 6.75 keeps 6.75 to 7.75 solid.
  const panes = cut(keep(cabin, above(0)), posts.map((x) => box(x, 0, x + 1, n)));
  const disks = (radius: number) => [rear, front].map((x) => disc(x, y, radius));
  const knobs = handles.map(([x, long]) => pill(x, level - 0.5, x + long, level + 0.5));
  // The round cap reaches half a unit beyond the line's start, hence the 0.5: for an end of 19.75
  // the line starts at 20.25. It runs on to the canvas edge so that it crosses the front of the
  // body.
  const lamp = line([[(isFill ? fillEnd : end) + 0.5, level], [n, level]]);
  if (isFill) return cut(add(shell, disks(r)), panes, knobs, lamp, disks(r - 1));
  return cut(add(cut(shell, panes, cut(cabin, above(1))), keep(lamp, shell), knobs, disks(r)), disks(r - 1));
}

/** A minibus by its body, three windows, the left edge of the driver's, their top and lower edge; the rest as for cars. */
interface Minibus extends Omit<Car, 'belt' | 'posts'> {
  windows: readonly (readonly [x0: number, x1: number])[];
  driver: number;
  rows: readonly [top: number, low: number];
}

function minibus({ body, windows, driver, rows: [y0, y1], wheels: [rear, front, y, r], lamp: [level, fillEnd, end], handles }: Minibus, isFill: boolean, n: number): SkPath {
  const shell = area(body);
  // The driver's box also runs to the canvas edge; the inner shell trims it to the slope of the
  // front, one unit from the body's edge.
  const panes = [windows.map(([x0, x1]) => box(x0, y0, x1, y1)), keep(inner(shell), box(driver, y0, n, y1))];
  const disks = (radius: number) => [rear, front].map((x) => disc(x, y, radius));
  const knobs = handles.map(([x, long]) => pill(x, level - 0.5, x + long, level + 0.5));
  const lamp = line([[(isFill ? fillEnd : end) + 0.5, level], [n, level]]);
  if (isFill) return cut(add(shell, disks(r)), panes, knobs, lamp, disks(r - 1));
  const last = windows.at(-1)?.[1] ?? 0;
  // Each frame is one unit larger than its windows, which are cut out afterwards. At 18 the rear
  // frame ends at 11 and the driver's starts at 10, so they share a post; at 24 they end at 13.5
  // and start at 14.5, which leaves a gap.
  const frames = keep(shell, add(box(body[0]?.[0] ?? 0, y0 - 1, last + 1, y1 + 1, [0, 0.5, 0.5, 0]), box(driver - 1, y0 - 1, n, y1 + 1, [0.5, 0, 0, 0.5])));
  return cut(add(outline(shell), frames, keep(lamp, shell), knobs, disks(r)), panes, disks(r - 1));
}

const MINIBUSES = {
  18: {
    body: [[1, 13.25, 0.75], [1, 4, 1.25], [13.3, 4, 1], [15, 8.9, 0.75], [17, 9.7, 0.75], [17, 13.25, 0.5]],
    windows: [[2, 4], [5, 7], [8, 10]], driver: 11, rows: [5, 8.5], wheels: [5, 13, 13.25, 1.75], lamp: [11.2, 15.25, 14.5], handles: [],
  },
  24: {
    body: [[2, 17, 1], [2, 5.5, 1.5], [17.2, 5.5, 1.5], [19.4, 11.6, 1], [22, 12.7, 1], [22, 17, 0.75]],
    windows: [[3, 5.5], [6.5, 9], [10, 12.5]], driver: 15.5, rows: [8.5, 12], wheels: [6.5, 17.5, 17, 2], lamp: [14.5, 19.75, 19.5], handles: [[10, 2.5]],
  },
  30: {
    body: [[2, 21.5, 1.25], [2, 7, 1.75], [22.3, 7, 2], [25, 14.8, 1], [28, 16, 1.25], [28, 21.5, 1]],
    windows: [[3, 6.5], [7.5, 11], [12, 15.5]], driver: 18.5, rows: [10, 15], wheels: [7.5, 22.5, 21.5, 2.5], lamp: [18.25, 25.25, 25], handles: [[12.5, 2.875]],
  },
} as const;
/** A taxi's sign on the roof: its ends and its height. */
const SIGNS = { 18: [5, 9.5, 2], 24: [7.5, 13, 2.5], 30: [9.5, 16.5, 3.5] } as const;

export const motifs: Icon[][] = [
  motif(
    'LargeCar',
    {
      18: {
        body: [[1, 12.5, 0.75], [1, 7.2, 0.8], [2.2, 3.5, 1.2], [11.4, 3.5, 1.2], [14.3, 7.7, 0.6], [17, 8.3, 1.3], [17, 12.5, 0.5]],
        belt: 7, posts: [4.75, 8.5], wheels: [4.5, 13.5, 12.5, 2], lamp: [9.5, 15.25, 14.5], handles: [],
      },
      24: {
        body: [[2, 16.5, 1], [2, 10, 1], [3.6, 5, 1.5], [14.8, 5, 1.5], [18.4, 10.2, 0.8], [22, 11, 1.6], [22, 16.5, 0.75]],
        belt: 9.5, posts: [6.75, 11.5], wheels: [6.5, 17.5, 16.5, 2.5], lamp: [12.5, 19.75, 19.5], handles: [[6.75, 2], [11.5, 2]],
      },
      30: {
        body: [[2, 20.5, 1.25], [2, 12.6, 1.2], [4, 6.5, 1.8], [18.6, 6.5, 2], [23.2, 13, 1], [28, 14, 2], [28, 20.5, 1]],
        belt: 12, posts: [8.5, 14.5], wheels: [7, 22, 20.5, 3], lamp: [15.5, 25.25, 25], handles: [[8.5, 2.5], [14.5, 2.5]],
      },
    } as Record<number, Car>,
    (k, isFill, n): (SkPath | IconShape)[] => {
      const drawing = car(k, isFill, n);
      if (n === 18 && isFill) return [{ type: 'circle', cx: 13.5, cy: 12.5, r: 1.5, stroke: 'theme' }, drawing];
      if (n !== 30) return [drawing];
      // Covers the whole canvas. The group finds it through the id `canvas`, so both mentions must
      // change together.
      const canvas = { type: 'rect', width: n, height: n, fill: 'white' } as const;
      return [
        { type: 'g', clipPath: 'canvas', shapes: [evenOdd(drawing)] },
        { type: 'defs', shapes: [{ type: 'clipPath', id: 'canvas', shapes: [canvas] }] },
      ];
    },
  ),

  motif(
    'SmallCar',
    {
      18: {
        body: [[2, 12.5, 1], [2, 7.6, 0.8], [4, 3.8, 1.8], [9.6, 3.8, 2.8], [13, 7.8, 1], [16, 8.6, 1.5], [16, 12.5, 0.75]],
        belt: 7.2, posts: [6.5], wheels: [5.25, 12.5, 12.25, 2], lamp: [9.75, 14.25, 13.5], handles: [],
      },
      24: {
        body: [[3, 16.5, 1.25], [3, 10, 1], [5.4, 5, 2.4], [12.8, 5, 3.6], [17.4, 10.4, 1.2], [21, 11.4, 2], [21, 16.5, 1]],
        belt: 9.5, posts: [8.75], wheels: [7, 16.75, 16.25, 2.5], lamp: [12.75, 18.75, 18.5], handles: [[9.25, 2]],
      },
      30: {
        body: [[4, 20.5, 1.5], [4, 12.6, 1.2], [6.8, 6.5, 3], [16, 6.5, 4.5], [21.6, 13, 1.5], [26, 14.2, 2.5], [26, 20.5, 1.25]],
        belt: 12, posts: [11], wheels: [8.75, 20.75, 20.25, 3], lamp: [15.75, 23.25, 23], handles: [[11.5, 2.5]],
      },
    } as Record<number, Car>,
    car,
  ),

  motif('Minibuss', MINIBUSES as Record<number, Minibus>, minibus),

  motif('Maxitaxi', MINIBUSES as Record<number, Minibus>, (k, isFill, n) => {
    const [x0, x1, top] = SIGNS[n as 18];
    // The sign reaches one unit below the roof, so that in the Outline its lower line falls on the
    // roof's line: at 24 both span 5.5 to 6.5.
    const roof = k.body[1]?.[1] ?? 0;
    const sign = solid(isFill, box(x0, top, x1, roof + 1, [1, 1, 0, 0]));
    return add(minibus(k, isFill, n), sign);
  }).filter(({ name }) => !/Fill(24|30)/.test(name)),

  // the first car's left edge and the roof, all from left to right; the measures of the train of 24 by which it grows
  motif(
    'CapacityCarriage',
    { 18: [3, 5, 0.7598, 0.75], 24: [3, 6, 1, 1], 30: [5, 8, 1.25, 1.25] } as const,
    ([left, top, kx, ky], isFill, n) => {
      const gap = n === 30 ? 3 : 3 * kx;
      const at = (x: number, y: number) => `${left + x * kx} ${top + y * ky}`;
      const end = area(`M${at(8.8, 0)}C${at(7.6, 0)} ${at(7, 0.4)} ${at(6.2, 1.1)}L${at(2.1, 4.8)}C${at(0.7, 6)} ${at(0, 7.1)} ${at(0, 8.4)}C${at(0, 10.6)} ${at(1.7, 12)} ${at(4, 12)}H${left + 14.84 * kx}Q${at(16, 12)} ${at(16, 10.84)}V${top + 1.16 * ky}Q${at(16, 0)} ${at(14.84, 0)}Z`);
      const x = left + 16 * kx + gap;
      const [width, height] = [12 * kx, 12 * ky];
      // Mirroring about the middle car's centre repeats the gap on the other side. At 24 the cars
      // span 3 to 19, 22 to 34 and 37 to 53.
      const cars = [end, box(x, top, x + width, top + height, 1.16 * ky), mirror(end, x + width / 2)];
      // at 30 the Outline lies a little higher and further left
      const shift = n === 30 ? -1 : 0;
      // Shrunk by half a unit, so that a line one unit wide centred on the new edge stays within
      // the original contour.
      return isFill ? cars : cars.map((one) => stroked(move(inner(one, 0.5), shift, shift)));
    },
    { canvas: (n) => [{ 18: 44, 24: 56, 30: 70 }[n] ?? n, n] },
  ),
];
