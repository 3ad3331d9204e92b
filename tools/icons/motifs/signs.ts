import { coloured, motif, plain } from '../motif.ts';
import { add, area, cut, disc, line, pill, ring } from '../shapes.ts';

/** Centre and radius of the round signs by size, and the weight of what is cut out of them. */
const ROUND = {
  12: { c: 6, r: 5, w: 1.25 },
  18: { c: 9, r: 7.5, w: 1.5 },
  24: { c: 12, r: 9, w: 1.75 },
  30: { c: 15, r: 12, w: 2 },
};
type Round = (typeof ROUND)[12];
const { 12: _small, ...ROUND_FROM_18 } = ROUND;

/** White below a cut-out sign, so that it shows white on any ground. */
const backing = ({ c, r }: Round) => ({ type: 'circle', cx: c, cy: c, r: r - 1, fill: 'white' }) as const;

const cross = ({ c, r }: Round, w: number) => {
  const a = r * 0.36;
  return add(
    line(
      [[c - a, c - a], [c + a, c + a]],
      w,
    ),
    line(
      [[c + a, c - a], [c - a, c + a]],
      w,
    ),
  );
};
const tick = ({ c, r }: Round, w: number) =>
  line(
    [[c - r * 0.44, c + r * 0.04], [c - r * 0.12, c + r * 0.36], [c + r * 0.46, c - r * 0.3]],
    w,
    { join: 'ROUND' },
  );
const letter = ({ c, r }: Round, w: number) =>
  add(disc(c, c - r * 0.47, w * 0.62), pill(c - w / 2, c - r * 0.18, c + w / 2, c + r * 0.56));
const question = ({ c, r }: Round, w: number) => {
  const [x, y, b] = [c, c - r * 0.17, r * 0.29];
  const hook = `M${x - b} ${y}A${b} ${b} 0 1 1 ${x + b * 0.62} ${y + b * 0.78}C${x + b * 0.1} ${y + b * 1.2} ${x} ${y + b * 1.3} ${x} ${y + b * 1.95}`;
  return add(line(hook, w, { join: 'ROUND' }), disc(x, c + r * 0.56, w * 0.62));
};
const bars = ({ c, r }: Round, w: number, hasUpright: boolean) => {
  const a = r * 0.5 + w / 2;
  return add(pill(c - a, c - w / 2, c + a, c + w / 2), hasUpright && pill(c - w / 2, c - a, c + w / 2, c + a));
};

const disk = (k: Round) => disc(k.c, k.c, k.r);
const rim = (k: Round) => ring(k.c, k.c, k.r);
const whiteDisk = (k: Round) => plain(disc(k.c, k.c, k.r - 1), 'white');

export const motifs = [
  motif('Error', ROUND, (k, isFill) => (isFill ? [backing(k), cut(disk(k), cross(k, k.w))] : add(rim(k), cross(k, 1)))),

  motif('Question', ROUND, (k, isFill, n) => {
    if (!isFill) return add(rim(k), question(k, 1));
    const r = { 12: 3, 18: 5, 24: 6, 30: 8 }[n];
    return [{ ...backing(k), ...(r && { r }) }, cut(disk(k), question(k, k.w))];
  }),

  motif('Information', ROUND, (k, isFill, n) => {
    if (isFill) return [n === 12 ? whiteDisk(k) : backing(k), cut(disk(k), letter(k, k.w))];
    const sign = add(rim(k), letter(k, n === 12 ? 1 : 1.2));
    if (n !== 18) return sign;
    const canvas = { type: 'rect', width: n, height: n, fill: 'white' } as const;
    const [shape] = motif('', { 18: 0 }, () => sign, { styles: [''] }).flatMap((icon) => icon.shapes);
    return [
      { type: 'g', clipPath: 'canvas', shapes: shape ? [shape] : [] },
      { type: 'defs', shapes: [{ type: 'clipPath', id: 'canvas', shapes: [canvas] }] },
    ];
  }),

  motif('Success', ROUND, (k, isFill, n) => {
    if (isFill) return [n === 18 ? whiteDisk(k) : backing(k), cut(disk(k), tick(k, k.w))];
    return n === 24 ? [rim(k), tick(k, 1)] : add(rim(k), tick(k, 1));
  }),

  motif('Add', ROUND, (k, isFill) => (isFill ? cut(disk(k), bars(k, k.w, true)) : add(rim(k), bars(k, 1, true)))),
  motif('Subtract', ROUND_FROM_18, (k, isFill) =>
    isFill ? cut(disk(k), bars(k, k.w, false)) : add(rim(k), bars(k, 1, false)),
  ),

  // left, top, right and bottom of the triangle and the rounding of its corners
  motif(
    'Warning',
    {
      12: { box: [0.85, 0.6, 11.15, 10.5], r: 1, w: 1.1 },
      18: { box: [1, 0.8, 17, 16], r: 1.4, w: 1.5 },
      24: { box: [1.7, 2.1, 22.3, 21], r: 1.7, w: 1.75 },
      30: { box: [2.5, 2.6, 27.5, 26], r: 2, w: 2 },
    },
    ({ box: [x0 = 0, y0 = 0, x1 = 0, y1 = 0], r, w }, isFill) => {
      const [c, h] = [(x0 + x1) / 2, y1 - y0];
      // The corners are rounded, so the points stand a little beyond what the triangle covers.
      const triangle = area([[c, y0 - r * 0.98, r], [x1 + r * 0.72, y1, r], [x0 - r * 0.72, y1, r]]);
      const mark = (width: number) =>
        add(pill(c - width / 2, y0 + h * 0.34, c + width / 2, y0 + h * 0.66), disc(c, y0 + h * 0.8, width * 0.62));
      if (isFill) return [mark(w), coloured(cut(triangle, mark(w)), '#E5A80C')];
      const inside = area([[c, y0 - r * 0.98 + 2.1, r * 0.5], [x1 + r * 0.72 - 1.75, y1 - 1, r * 0.5], [x0 - r * 0.72 + 1.75, y1 - 1, r * 0.5]]);
      return add(cut(triangle, inside), mark(1));
    },
  ),
];
