import { motif } from '../motif.ts';
import { add, line, mirror, move, turn } from '../shapes.ts';

/** Half the length, half the height of the head, and the weight of the Fill. */
const ARROWS = {
  18: { long: 5.5, h: 3.5, w: 1.5 },
  24: { long: 8, h: 5.5, w: 2 },
  30: { long: 10.25, h: 7, w: 2 },
};
type Arrow = (typeof ARROWS)[18];

const shaft = ({ long }: Arrow, w: number, c: number) => line([[c - long, c], [c + long, c]], w);
const head = ({ long, h }: Arrow, w: number, c: number) =>
  line([[c + long - h, c - h], [c + long, c], [c + long - h, c + h]], w);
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

/** Reach of a chevron's arms along each axis, and their weight. */
const CHEVRONS = { 18: { arm: 4, w: 1.5 }, 24: { arm: 6, w: 2 }, 30: { arm: 9, w: 3 } };
type Chevron = (typeof CHEVRONS)[18];
/** A chevron that points down, turned about its tip, which stands at a place of its own in each size. */
const dropdown =
  (angle: number, tips: Record<number, [number, number]>) =>
  ({ arm, w }: Chevron, _isFill: boolean, n: number) => {
    const [x, y] = tips[n] as [number, number];
    return turn(line([[x - arm, y - arm], [x, y], [x + arm, y - arm]], w), angle, x, y);
  };
const fillOnly = { styles: ['Fill'] };

export const motifs = [
  motif('ArrowRight', ARROWS, right),
  motif('ArrowLeft', ARROWS, (k, isFill, n) => mirror(right(k, isFill, n), n / 2)),
  motif('ArrowDown', ARROWS, upright(90), taller),
  motif('ArrowUp', ARROWS, upright(-90), taller),

  motif('DropdownDown', CHEVRONS, dropdown(0, { 18: [9, 11], 24: [12, 15], 30: [15, 20] }), fillOnly),
  motif('DropdownUp', CHEVRONS, dropdown(180, { 18: [9, 7], 24: [12, 9], 30: [15, 10] }), fillOnly),
  motif('DropdownLeft', CHEVRONS, dropdown(90, { 18: [7, 9], 24: [8.5, 12.5], 30: [10, 15] }), fillOnly),
  motif('DropdownRight', CHEVRONS, dropdown(-90, { 18: [11, 9], 24: [15.5, 12.5], 30: [20, 15] }), fillOnly),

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

  // the frame and its corners, where its open sides end, where the arrow starts and ends, and the arms of its head
  motif(
    'LinkOut',
    {
      18: { frame: [2.5, 4.5, 13.5, 15], r: 0.75, w: 1.5, ends: [[8, 10], [8.5, 9.5]], from: [[9.5, 8.5], [9.5, 8.5]], tip: [15.5, 2.5], arm: 4 },
      24: { frame: [4, 6, 18, 20], r: 1, w: 1.75, ends: [[12, 12], [13.5, 10.5]], from: [[12, 12], [12.5, 11.5]], tip: [20.5, 3.5], arm: 5 },
      30: { frame: [5, 7.5, 22.5, 25], r: 1.25, w: 2, ends: [[15.5, 14.5], [16.5, 13.5]], from: [[14.5, 15.5], [14.5, 15.5]], tip: [25.5, 4.5], arm: 6 },
    } as const,
    ({ frame: [x0, y0, x1, y1], r, w: heavy, ends, from, tip, arm }, isFill) => {
      const w = isFill ? heavy : 1;
      const [[x, y], start] = isFill ? [ends[0], from[0]] : [ends[1], from[1]];
      const head = line([[tip[0] - arm, tip[1]], tip, [tip[0], tip[1] + arm]], w, { join: 'ROUND' });
      return add(line([[x, y0], [x0, y0], [x0, y1], [x1, y1], [x1, y]], w, { r }), line([start, tip], w), head);
    },
  ),
];
