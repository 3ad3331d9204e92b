import { motif } from '../motif.ts';
import { add, line, mirror, move, turn } from '../shapes.ts';

/** Start, end and half height of the head; weight of the Fill. */
const ARROWS = {
  18: { a: 2.5, b: 15, h: 4, w: 1.5 },
  24: { a: 3.5, b: 20.5, h: 6, w: 2 },
  30: { a: 3.9, b: 26.2, h: 7.9, w: 2 },
};
type Arrow = (typeof ARROWS)[18];

const shaft = ({ a, b }: Arrow, w: number, c: number) =>
  line(
    [[a + w / 2, c], [b - w / 2, c]],
    w,
  );
const head = ({ b, h }: Arrow, w: number, c: number) => {
  const x = b - w / 2;
  return line(
    [[x - h + w / 2, c - h + w / 2], [x, c], [x - h + w / 2, c + h - w / 2]],
    w,
    { join: 'ROUND' },
  );
};
const right = (k: Arrow, isFill: boolean, n: number) => {
  const w = isFill ? k.w : 1;
  return add(shaft(k, w, n / 2), head(k, w, n / 2));
};
/** Shaft and head apart, on a canvas one unit taller than wide. */
const upright = (angle: number) => (k: Arrow, isFill: boolean, n: number) => {
  const w = isFill ? k.w : 1;
  const place = (part: ReturnType<typeof shaft>) => move(turn(part, angle, n / 2, n / 2), 0, 0.5);
  return [place(shaft(k, w, n / 2)), place(head(k, w, n / 2))];
};
const taller = { canvas: (n: number) => [n, n + 1] as const };

/** Left, top, right and bottom of the open chevrons that point down. */
const CHEVRONS = {
  18: { half: 4.75, depth: 5.81, w: 1.5 },
  24: { half: 7, depth: 8.41, w: 2 },
  30: { half: 10.5, depth: 12.62, w: 3 },
};
type Chevron = (typeof CHEVRONS)[18];
/** Where the middle of the chevron's two arms stands, by size. */
const dropdown =
  (angle: number, middles: Record<number, [number, number]>) => (k: Chevron, _isFill: boolean, n: number) => {
    const [x, y] = middles[n] as [number, number];
    const [half, depth] = [k.half - k.w / 2, k.depth - k.w];
    const way = [[x - half, y - depth / 2], [x, y + depth / 2], [x + half, y - depth / 2]] as const;
    return turn(line(way, k.w, { join: 'ROUND' }), angle, x, y);
  };
const fillOnly = { styles: ['Fill'] };

export const motifs = [
  motif('ArrowRight', ARROWS, right),
  motif('ArrowLeft', ARROWS, (k, isFill, n) => mirror(right(k, isFill, n), n / 2)),
  motif('ArrowDown', ARROWS, upright(90), taller),
  motif('ArrowUp', ARROWS, upright(-90), taller),

  motif('DropdownDown', CHEVRONS, dropdown(0, { 18: [9, 9.15], 24: [12, 12.2], 30: [15, 15.81] }), fillOnly),
  motif('DropdownUp', CHEVRONS, dropdown(180, { 18: [9, 8.85], 24: [12, 11.8], 30: [15, 14.19] }), fillOnly),
  motif('DropdownLeft', CHEVRONS, dropdown(90, { 18: [8.85, 9], 24: [11.3, 12.5], 30: [14.19, 15] }), fillOnly),
  motif('DropdownRight', CHEVRONS, dropdown(-90, { 18: [9.15, 9], 24: [12.7, 12.5], 30: [15.81, 15] }), fillOnly),

  // two crossing bars from a to b
  motif(
    'Close',
    { 18: [5, 12.91, 1.5], 24: [6, 17.87, 1.75], 30: [6.5, 23.5, 2] },
    ([a = 0, b = 0, heavy = 0], isFill) => {
      const w = isFill ? heavy : 1;
      return add(
        line(
          [[a, a], [b, b]],
          w,
        ),
        line(
          [[b, a], [a, b]],
          w,
        ),
      );
    },
  ),

  // left, top, right and bottom of the Outline; its frame is open where the arrow leaves
  motif(
    'LinkOut',
    {
      18: { e: [2, 2, 16, 15.5], w: 1.5 },
      24: { e: [3.5, 3, 21, 20.5], w: 1.25 },
      30: { e: [4.5, 4, 26, 25.5], w: 2 },
    },
    ({ e: [x0 = 0, y0 = 0, x1 = 0, y1 = 0], w: heavy }, isFill) => {
      const w = isFill ? heavy : 1;
      const size = x1 - x0;
      const [l, t, r, b] = [x0 + 0.5, y0 + 0.5, x1 - 0.5, y1 - 0.5];
      const frame = line([[l + size * 0.42, t + 1.5], [l, t + 1.5], [l, b], [r - 1.5, b], [r - 1.5, t + size * 0.56]], w, { r: 1 });
      const arrow = line([[l + size * 0.43, b - size * 0.42], [r - 0.05, t + 0.05]], w);
      const tip = line([[r - size * 0.34, t], [r, t], [r, t + size * 0.34]], w, { join: 'ROUND' });
      return add(frame, arrow, tip);
    },
  ),
];
