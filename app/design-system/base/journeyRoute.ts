type Point = readonly [x: number, y: number];

/** The route drawn by the loaders: 246 by 78 units, with a winding line between two stops. */
export const FIRST_STOP: Point = [13.8, 34.7];
export const LAST_STOP: Point = [225.8, 34.7];
/** Bends of the line, from the last stop to the first. */
const BENDS: readonly Point[] = [
  [204.7, 38.6],
  [157.4, 29.9],
  [110.1, 47.1],
  [67.7, 47.1],
  [35.9, 36.7],
];
const STEPS = 16;

export const journeyColors = { firstStop: '#FFB466', lastStop: '#688CBA', track: '#B2DFD7', train: '#00957A' } as const;

/** A smooth curve between b and c that also passes through a and d. `t` is 0 at b and 1 at c. */
const curve = (a: number, b: number, c: number, d: number, t: number) =>
  b + (t / 2) * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));

/** Points of a smooth line through the given ones, close enough to be joined by straight lines. */
function trace(points: readonly Point[]): Point[] {
  const at = (index: number) => points[Math.max(0, Math.min(points.length - 1, index))] as Point;
  return Array.from({ length: (points.length - 1) * STEPS + 1 }, (_, step) => {
    const index = Math.floor(step / STEPS);
    const [a, b, c, d] = [at(index - 1), at(index), at(index + 1), at(index + 2)];
    const t = (step % STEPS) / STEPS;
    return [curve(a[0], b[0], c[0], d[0], t), curve(a[1], b[1], c[1], d[1], t)];
  });
}

const line = trace(BENDS);
const wholeWay = trace([FIRST_STOP, ...BENDS.toReversed(), LAST_STOP]);

export const linePath = `M${line.map(([x, y]) => `${x.toFixed(2)} ${y.toFixed(2)}`).join('L')}`;

export const lineLength = line.reduce((sum, [x, y], index) => {
  const [beforeX, beforeY] = line[index - 1] ?? [x, y];
  return sum + Math.hypot(x - beforeX, y - beforeY);
}, 0);

/** The train's position after a fraction of the way from the first stop to the last. */
export function getPlaceOnWay(share: number): Point {
  const steps = share * (wholeWay.length - 1);
  const [x, y] = wholeWay[Math.floor(steps)] as Point;
  const [nextX, nextY] = wholeWay[Math.ceil(steps)] as Point;
  const rest = steps % 1;
  return [x + rest * (nextX - x), y + rest * (nextY - y)];
}
