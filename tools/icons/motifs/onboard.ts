import { type Icon, motif } from '../motif.ts';
import type { SkPath } from '../pathKit.ts';
import { add, area, box, corner, cut, disc, keep, line, mirror, outline, pill, ring, solid, strike } from '../shapes.ts';

/** A seat from the side: the backrest's left edge, thickness, top, and the height from which it leans; top, bottom and front of the cushion; the stem, half the foot and its lower edge. */
interface Seat {
  back: readonly [x: number, thick: number, top: number, bend: number];
  cushion: readonly [top: number, low: number, front: number];
  stem: readonly [x: number, half: number, low: number];
}
const LEAN = 0.37;
const seat = ({ back: [x, t, top, bend], cushion: [y0, y1, front] }: Seat, isFill: boolean): SkPath => {
  const at = (y: number) => LEAN * (y - bend);
  const r = Math.min(t / 2, 1.5);
  const body = area([[x, top, Math.min(r, 1)], [x + t, top, r], [x + t, bend], [x + t + at(y0), y0], [front, y0, 0.4], [front - 0.5, y1, 1.5], [x + at(y1), y1, 0.75], [x, bend]]);
  return solid(isFill, body, !isFill && keep(body, box(0, y0, front, y0 + 1)));
};
const stand = ({ cushion: [, y], stem: [x, half, low] }: Seat) => add(box(x - 0.5, y - 0.5, x + 0.5, low - 0.5), pill(x - half, low - 1, x + half, low));

/** Single seats with the end of the armrest and its height; where a bar through the seat begins and ends. */
const SEATS = {
  18: { back: [4, 1, 2, 6], cushion: [10, 13.5, 14], stem: [9.5, 3.5, 16], arm: [11.5, 8.5], more: 1.5, bar: [[3.5, 15.5], [14.4, 2.5]] },
  24: { back: [6, 1, 3, 8], cushion: [14, 17.5, 18], stem: [13.5, 4.5, 21], arm: [15.5, 12], more: 1.9, bar: [[5.5, 20.5], [18.9, 4.5]] },
  30: { back: [7.5, 2.5, 4, 10], cushion: [17.5, 22, 22.5], stem: [17.5, 5.5, 26], arm: [19.5, 15.5], more: 1.5, bar: [[8, 25.5], [24.8, 5.5]] },
} as const;
const single = (k: (typeof SEATS)[18 | 24 | 30], isFill: boolean, more = 0): SkPath => {
  const { back: [x, t, , bend], arm: [end, y] } = k;
  return add(seat(k, isFill), line([[x + t - 0.5 + LEAN * (y - bend), y], [end - 0.5 + more, y]]));
};

/** A berth: its edges, the height of its frame, top of the blanket and its rounding, radius of the head. */
interface Berth {
  edges: readonly [x0: number, x1: number, low: number];
  frame: number;
  blanket: readonly [high: number, r: number];
  head: number;
}
const berth = ({ edges: [x0, x1, low], frame, blanket: [high, round], head }: Berth, isFill: boolean, rail = 1): SkPath => {
  const y = low - frame;
  const bed = frame > 1 ? cut(box(x0, y, x1, low, 0.5), box(x0 + 1, y + rail, x1 - 1, low - 1)) : pill(x0, y, x1, low);
  const blanket = box(x0 + 2 * head + 2, y - high, x1 - 1, y + 0.5, [0.5, round, 0, 0]);
  return add(bed, pill(x0, y - 2 * head, x0 + 1, low), ring(x0 + 1.5 + head, y - head, head), solid(isFill, blanket));
};

/** The letter Z within a square. */
const letter = (x: number, y: number, size: number) => line([[x + 0.5, y + 0.5], [x + size - 0.5, y + 0.5], [x + 0.5, y + size - 0.5], [x + size - 0.5, y + size - 0.5]], 1, { join: 'ROUND' });

export const motifs: Icon[][] = [
  motif('Seat', SEATS, (k, isFill) => add(single(k, isFill), stand(k))),

  motif('SeatNotAvailable', SEATS, (k, isFill) => add(strike(single(k, isFill, k.more), k.bar[0], k.bar[1]), stand(k)), { canvas: (n) => [n, n === 18 ? 19 : n], isScaled: false }),

  // the post's left edge and its ends; the tray's left end, top and height; the cup's edges; the bracket
  motif(
    'PlussSeat',
    {
      18: { back: [2, 1, 2, 6], cushion: [10, 13.5, 11], stem: [7.5, 3, 16], post: [15, 3, 3, 13], tray: [7.5, 7, 1], cup: [9.5, 4.5, 12.5], bracket: [13.5, 8] },
      24: { back: [3, 3, 3, 8], cushion: [14, 17.5, 14.5], stem: [10, 3.5, 21], post: [20, 6, 6, 17], tray: [11, 11, 1], cup: [13, 8, 16.5], bracket: [18.5, 12] },
      30: { back: [5.5, 3.25, 3.5, 9], cushion: [17.5, 22, 20], stem: [14, 3.5, 26], post: [24, 6, 9, 21], tray: [14, 12.5, 3], cup: [16.5, 9, 20.5], bracket: [22.5, 15.5] },
    } as const,
    ({ post: [x, fillTop, top, low], tray: [end, y, high], cup: [x0, y0, x1], bracket: [b, under], ...k }, isFill, n) => {
      const table = high === 1 ? pill(end, y, x + 0.5, y + 1) : outline(box(end, y, x + 1, y + high, [1.25, 0, 0, 1.25]));
      const drop = !isFill && n === 18 ? 1.5 : 2;
      const bracket = line(`M${b} ${under - 0.5}V${under + drop - 1.5}A1.5 1.5 0 0 0 ${b + 1.5} ${under + drop}`);
      const cup = solid(isFill, box(x0, y0, x1, y + 0.5, [0, 0, 1.25, 1.25]));
      const pillow = n === 30 && box(5.5, 3.5, 10, 8.36, [1, 1.5, 2, 0]);
      const post = pill(x, isFill ? fillTop : top, x + 1, low);
      const chair = pillow && !isFill ? add(cut(seat(k, false), pillow), cut(outline(pillow), box(6.5, 7, 7.75, 9))) : add(seat(k, isFill), pillow);
      return add(chair, stand(k), post, table, bracket, cup);
    },
  ),

  // someone lies on the chair: their outline shares its lower edge with the chair
  motif('RecliningSeat', { 18: 0.75, 24: 1, 30: 1.25 }, (k, isFill, n) => {
    const way = (...points: [number, number][]) => line(points.map(([x, y]) => [x * k, y * k] as const), 1 + n / 12, { join: 'ROUND' });
    const chair = way([4.8, 6.5], [8.8, 15.2], [16.5, 15.2], [20, 13.6]);
    const body = way([8.7, 10.2], [10.05, 13.2], [16.1, 13.2], [19.3, 11.7]);
    const post = add(box(12.5 * k - 0.5, 16 * k, 12.5 * k + 0.5, 20.5 * k), pill(9 * k, 21 * k - 1, 16 * k, 21 * k));
    return add(cut(solid(isFill, chair), body), outline(body), ring(9 * k, 5.3 * k, 2.5 * k), post);
  }),

  // the backrest, its top and the height from which it leans; the seat; the sitter's hips, knees and soles; the head; the foot bar; the clock and its hands
  motif(
    'Wait',
    {
      18: { back: [2.5, 3, 5.5], chair: 13, hip: 10.25, knee: 11.2, sole: 13.4, head: [6, 4.75, 1.75], foot: [4.5, 10.5, 16], clock: [13.5, 4.5, 3.5, 1] },
      24: { back: [3.5, 4, 7.5], chair: 17, hip: 13.5, knee: 14.5, sole: 17.3, head: [7.5, 6, 2], foot: [6, 13, 21], clock: [17.5, 6.5, 4.5, 1.25] },
      30: { back: [4.5, 5, 9.5], chair: 21, hip: 16.25, knee: 18.5, sole: 22.3, head: [9, 7.5, 2.5], foot: [8, 16, 26], clock: [22, 8, 5, 1.5] },
    } as const,
    ({ back: [x, top, bend], chair, hip, knee, sole, head: [hx, hy, r], foot: [f0, f1, low], clock: [cx, cy, R, short] }, isFill, n) => {
      const thick = 1 + n / 12;
      const at = (y: number) => x + 0.364 * (y - bend);
      const aside = 1.06 * (1.5 + thick / 2);
      const neck = hy + r + 0.75 + thick / 2;
      const body = keep(line([[at(neck) + aside, neck], [at(hip) + aside, hip], [knee, hip], [sole, low + 0.5]], thick, { join: 'ROUND' }), box(0, 0, n, low));
      const backrest = line([[x, top + 0.5], [x, bend], [at(chair), chair]], 1, { join: 'ROUND' });
      const bench = line(`M${at(chair)} ${chair}H${knee - 2}Q${knee - 0.4} ${chair} ${knee} ${chair - 1.2}`);
      const link = pill(at(hip + 0.75), hip + 0.25, at(hip) + aside, hip + 1.25);
      const middle = (f0 + f1) / 2;
      const base = add(box(middle - 0.5, chair, middle + 0.5, low - 0.5), pill(f0, low - 1, f1, low));
      const hands = line([[cx, cy - R + 2], [cx, cy], [cx + short, cy + short]], 1, { join: 'ROUND' });
      return add(solid(isFill, body), cut(link, body), backrest, bench, base, solid(isFill, disc(hx, hy, r)), ring(cx, cy, R), hands);
    },
  ),

  // the lower edges of both berths
  motif(
    'Sleep6Beds',
    {
      18: { lows: [8, 16], edges: [1, 17], frame: 1, blanket: [5, 2], head: 2 },
      24: { lows: [11, 21], edges: [3, 21], frame: 3, blanket: [5, 2], head: 2.25 },
      30: { lows: [13.5, 27], edges: [3, 27], frame: 3, blanket: [7.5, 3], head: 3 },
    } as const,
    ({ lows, edges: [x0, x1], ...k }, isFill) => add(lows.map((low) => berth({ ...k, edges: [x0, x1, low] }, isFill))),
  ),

  // the letters, and the upper rail of the Fill
  motif(
    'Sleep',
    {
      18: { edges: [1, 17, 16], frame: 3, blanket: [5, 3.3], head: 2, letters: [[3, 5, 3], [7.5, 1.5, 4]], rail: 1.5 },
      24: { edges: [3, 21, 21], frame: 3, blanket: [6, 4], head: 2.5, letters: [[5, 8, 3.5], [10, 3, 5]], rail: 1.5 },
      30: { edges: [3, 27, 26], frame: 4, blanket: [7.5, 5], head: 3, letters: [[6, 10, 4.5], [12.5, 4, 6]], rail: 2 },
    } as const,
    ({ letters, rail, ...k }, isFill) => add(berth(k, isFill, isFill ? rail : 1), letters.map(([x, y, size]) => letter(x, y, size))),
  ),

  // the left seat: outer edge, top and floor; right edge of the back above and below; front, top and foot of the cushion; front of the base; half the table and its top
  motif(
    'Sofa',
    {
      18: { edges: [1, 4, 14], back: [4, 4], cushion: [6, 8, 11], base: 5, table: [3, 6] },
      24: { edges: [2, 5, 19], back: [5, 5.5], cushion: [8, 11, 15], base: 7, table: [4, 8] },
      30: { edges: [2, 6, 24], back: [6, 7], cushion: [10.5, 14, 19], base: 10, table: [5, 10] },
    } as const,
    ({ edges: [x, top, low], back: [b0, b1], cushion: [front, y0, y1], base, table: [half, y] }, isFill, n) => {
      const [c, r] = [n / 2, corner(n) - 0.25];
      const upper = area([[x, top, r], [b0, top, r], [b1, y0], [front, y0, r], [front, y1], [x, y1]]);
      const chair = add(solid(isFill, upper), cut(box(x, y1 - 0.5, base, low), box(x + 1, y1, base - 1, low - 1)));
      const slab = n === 30 ? solid(isFill, box(c - half, y, c + half, y + 3, [0, 0, 1.5, 1.5])) : pill(c - half, y, c + half, y + 1);
      const leg = n === 30 ? add(box(c - 0.5, y + 2.5, c + 0.5, low), pill(c - 2.5, low - 1, c + 2.5, low)) : pill(c - 0.5, y, c + 0.5, low);
      return add(chair, mirror(chair, c), slab, leg);
    },
  ),

  // the wall's right edge and its ends; the table's free end, top and height, and the rounding below; the cup's left edge, width and height; the handle; radii of the struts
  motif(
    'Table',
    {
      18: { wall: [15.5, 2, 16], top: [2, 8, 3, 1.25], cup: [4, 4, 4], handle: 1.25, struts: [4] },
      24: { wall: [20, 3, 21], top: [3, 10.5, 4, 1.5], cup: [5.5, 5, 4.5], handle: 1.5, struts: [5.5, 3.5] },
      30: { wall: [25, 4, 26], top: [4, 13, 5, 2.5], cup: [7, 5.5, 5.5], handle: 1.5, struts: [7, 5] },
    } as const,
    ({ wall: [x, w0, w1], top: [end, y, high, r], cup: [left, wide, tall], handle, struts }, isFill) => {
      const [hinge, under] = [x - 0.5, y + high];
      const cup = box(left, y - tall, left + wide, y, [0, 0, 1.5, 1.5]);
      const grip = cut(ring(left + wide + handle - 1, y - tall + handle + 0.25, handle), cup);
      const brackets = struts.map((R) => line(`M${hinge - R} ${under - 0.5}V${under}A${R} ${R} 0 0 0 ${hinge} ${under + R}`));
      return add(pill(x - 1, w0, x, w1), solid(isFill, box(end, y, x, under, [0.5, 0, 0, r])), outline(cup), grip, brackets);
    },
  ),

  // W and C: height; half the width of both and the weight of the C
  motif(
    'Toilet',
    {
      18: { high: 6.2, Fill: [7.75, 1.6], Outline: [7.45, 1.1] },
      24: { high: 8.2, Fill: [10.35, 2.1], Outline: [9.95, 1.5] },
      30: { high: 10.3, Fill: [12.9, 2.6], Outline: [12.45, 1.8] },
    } as const,
    ({ high, ...k }, isFill, n) => {
      const [half, weight] = isFill ? k.Fill : k.Outline;
      const c = (n === 18 || (n === 24 && !isFill) ? n + 1 : n) / 2;
      const [R, left, top, low] = [high / 2 + 0.05, c - half, (n - high) / 2, (n + high) / 2];
      const x = c + half - 0.8 * R;
      const [bar, end] = [weight, x - R - 0.08 * high];
      const step = (end - left - bar) / 4;
      const stroke = (from: number, to: number) => area([[left + from * step, top], [left + from * step + bar, top], [left + to * step + bar, low], [left + to * step, low]]);
      const gap = area([[x, n / 2], [x + 2 * R, n / 2 - 1.5 * R], [x + 2 * R, n / 2 + 1.5 * R]]);
      return add(stroke(0, 1), stroke(2, 1), stroke(2, 3), stroke(4, 3), cut(ring(x, n / 2, R, weight), gap));
    },
    { canvas: (n, isFill) => [n === 18 || (n === 24 && !isFill) ? n + 1 : n, n], isScaled: false },
  ),

  // the body's edges; the windows' top, lower edge and sides; the arm on the roof; how much shorter the rail is
  motif(
    'Wagon',
    {
      18: { body: [1, 4, 13], rows: [7, 9.5], panes: [[2, 6], [7, 11], [12, 16]], arm: [[7, 2], [9.5, 4.5]], rail: 1.5 },
      24: { body: [2, 6, 17], rows: [9, 13], panes: [[3, 8], [9, 15], [16, 21]], arm: [[8.7, 3.5], [12.3, 6.5]], rail: 1 },
      30: { body: [2, 7, 22], rows: [11, 16.5], panes: [[3, 10.5], [11.5, 18.5], [19.5, 27]], arm: [[11, 4], [15.2, 7.5]], rail: 1.5 },
    } as const,
    ({ body: [x, top, low], rows: [y0, y1], panes, arm, rail }, isFill, n) => {
      const body = box(x, top, n - x, low, 1);
      const windows = panes.map(([x0, x1]) => box(x0, y0, x1, y1));
      const side = isFill ? cut(body, windows) : add(outline(body), cut(box(x + 0.5, y0 - 1, n - x - 0.5, y1 + 1), windows));
      return add(side, cut(line(arm), body), pill(x + rail, low + 1, n - x - rail, low + 2));
    },
  ),
];
