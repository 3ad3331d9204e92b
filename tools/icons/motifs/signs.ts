import { coloured, evenOdd, motif, plain } from '../motif.ts';
import type { SkPath } from '../pathKit.ts';
import { add, area, cut, disc, line, pill, ring, turn } from '../shapes.ts';

/** Centre and radius of the round signs by size. */
const ROUND = {
  12: { c: 6, r: 5 },
  18: { c: 9, r: 7.5 },
  24: { c: 12, r: 9 },
  30: { c: 15, r: 12 },
};
type Round = (typeof ROUND)[12];
const { 12: _small, ...ROUND_FROM_18 } = ROUND;

/** White below a cut-out sign, so that it shows white on any ground. */
const backing = ({ c, r }: Round, radius = r - 0.5) => ({ type: 'circle', cx: c, cy: c, r: radius, fill: 'white' }) as const;

const disk = (k: Round) => disc(k.c, k.c, k.r);
const rim = (k: Round) => ring(k.c, k.c, k.r);
const whiteDisk = ({ c }: Round, radius: number) => plain(disc(c, c, radius), 'white');

/** How far the arms of the cross reach, and the white below it. */
const CROSSES = { 12: [1.5, 3], 18: [2.5, 5], 24: [3, 6.5], 30: [4.5, 8] } as const;
/** Middle and width of the dot, then the stem of the letter i. */
const LETTERS = { 12: [4, 1, 5, 8.5], 18: [5.625, 1.25, 7.5, 12.5], 24: [7.75, 1.5, 10, 16.5], 30: [9.75, 1.5, 12, 20.5] } as const;
/** Reach of the tick's short and long arm. */
const TICKS = { 12: [1.5, 2.5], 18: [2.25, 4.5], 24: [2.75, 5.5], 30: [4, 8] } as const;
const BARS = { 12: 5, 18: 7, 24: 9, 30: 12 } as const;
type Size = keyof typeof ROUND;

const bar = ({ c }: Round, n: number) => pill(c - BARS[n as Size] / 2, c - 0.5, c + BARS[n as Size] / 2, c + 0.5);
/** A detail cut out of the disc (Fill) or standing in a ring (Outline). */
const sign = (k: Round, isFill: boolean, detail: SkPath) => (isFill ? cut(disk(k), detail) : add(rim(k), detail));

/** A triangle whose corners are rounded about the points of `core`. */
const rounded = (core: string, r: number) => (r ? add(area(core), line(core, 2 * r, { join: 'ROUND' })) : area(core));

export const motifs = [
  motif('Error', ROUND, (k, isFill, n) => {
    const [a, white] = CROSSES[n as Size];
    const cross = add(line([[k.c - a, k.c - a], [k.c + a, k.c + a]]), line([[k.c + a, k.c - a], [k.c - a, k.c + a]]));
    return [isFill && backing(k, white), sign(k, isFill, cross)].filter((shape) => shape !== false);
  }),

  // radius and top of the hook, end of its stem; the dot and the white below the sign
  motif(
    'Question',
    { 12: [1, 3.5, 6.6, 8, 0.5, 3], 18: [1.5, 5, 10, 11.875, 0.625, 5], 24: [2, 7, 13.2, 15.75, 0.75, 6], 30: [2.5, 9, 16.8, 19.75, 0.75, 8] },
    ([r = 0, top = 0, end = 0, y = 0, dot = 0, white = 0], isFill, n) => {
      const k = ROUND[n as Size];
      const m = top + 0.5 + r;
      const hook = `M${k.c - r} ${m}A${r} ${r} 0 1 1 ${k.c + r * 0.7} ${m + r * 0.71}C${k.c + r * 0.2} ${m + r * 1.2} ${k.c} ${m + r * 1.3} ${k.c} ${end}`;
      const shape = sign(k, isFill, add(line(hook, 1, { join: 'ROUND' }), disc(k.c, y, dot)));
      return isFill ? [backing(k, white), shape] : shape;
    },
  ),

  motif('Information', ROUND, (k, isFill, n) => {
    const [y, width, top, bottom] = LETTERS[n as Size];
    const letter = add(disc(k.c, y, width / 2), pill(k.c - 0.5, top, k.c + 0.5, bottom));
    if (isFill) return [n === 12 ? whiteDisk(k, k.r - 0.5) : backing(k), sign(k, true, letter)];
    if (n !== 18) return sign(k, false, letter);
    const canvas = { type: 'rect', width: n, height: n, fill: 'white' } as const;
    return [
      { type: 'g', clipPath: 'canvas', shapes: [evenOdd(sign(k, false, letter))] },
      { type: 'defs', shapes: [{ type: 'clipPath', id: 'canvas', shapes: [canvas] }] },
    ];
  }),

  motif('Success', ROUND, (k, isFill, n) => {
    const [short, long] = TICKS[n as Size];
    const [x, y] = [k.c - (long - short) / 2, k.c + long / 2];
    const tick = line([[x - short, y - short], [x, y], [x + long, y - long]], 1, { join: 'ROUND' });
    if (!isFill) return n === 24 ? [rim(k), tick] : sign(k, false, tick);
    const white = { 12: backing(k), 18: whiteDisk(k, 5.5), 24: { ...backing(k, 6.5), cx: 12.5, cy: 12.5 }, 30: backing(k, 9) };
    return [white[n as Size], sign(k, true, tick)];
  }),

  motif('Add', ROUND, (k, isFill, n) => sign(k, isFill, add(bar(k, n), turn(bar(k, n), 90, k.c, k.c)))),
  motif('Subtract', ROUND_FROM_18, (k, isFill, n) => sign(k, isFill, bar(k, n))),

  // the metro's T: its width, which is its height, and how far below the middle it hangs
  motif('Subway', { 18: [7, 0.5], 24: [8, 1], 30: [12, 1] }, ([size = 0, low = 0], isFill, n) => {
    const k = ROUND[n as Size];
    const [left, top] = [k.c - size / 2, k.c + low - size / 2];
    return sign(k, isFill, add(pill(left, top, left + size, top + 1), pill(k.c - 0.5, top, k.c + 0.5, top + size)));
  }),

  // half the triangle's width, its top and bottom, the radius of its corners; top and bottom of the bar, gap and dot
  motif(
    'Warning',
    {
      12: { half: 5.15, top: 0.6, low: 10.5, r: 1, bar: [4, 7], gap: 0.5, dot: 1 },
      18: { half: 8, top: 0.8, low: 16, r: 1.25, bar: [6, 11], gap: 0.75, dot: 1.25 },
      24: { half: 10.3, top: 2.1, low: 21, r: 1.5, bar: [8, 15], gap: 1, dot: 1.5 },
      30: { half: 12.5, top: 2.6, low: 26, r: 2, bar: [9.5, 18.5], gap: 1.5, dot: 1.75 },
    },
    ({ half, top, low, r, bar: [y0 = 0, y1 = 0], gap, dot }, isFill, n) => {
      const c = n / 2;
      const core = `M${c} ${top + r}L${c + half - r} ${low - r}H${c - half + r}Z`;
      const mark = add(pill(c - 0.5, y0, c + 0.5, y1), disc(c, y1 + gap + dot / 2, dot / 2));
      const triangle = rounded(core, r);
      // The icon's colour lies below and shows through the mark alone.
      return isFill ? [triangle, coloured(cut(triangle, mark), '#E5A80C')] : add(cut(triangle, rounded(core, r - 1)), mark);
    },
  ),
];
