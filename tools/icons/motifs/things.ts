import { motif, stroked } from '../motif.ts';
import type { SkPath } from '../pathKit.ts';
import { add, area, box, corner, cut, disc, figure, inner, keep, line, move, outline, type Point, pill, ring, scale, soft, solid, toPath, turn } from '../shapes.ts';

/** The ticket lying, then turned; length, width, corner; notch depth and radius; tear line, its dashes and bars. */
const TICKETS = {
  18: { l: 15.1, w: 9.5, r: 1.5, notch: [0.5, 0.9], tear: 2, dash: 2, step: 3, bar: 0.7 },
  24: { l: 18, w: 10.9, r: 1.5, notch: [0.5, 0.9], tear: 2.5, dash: 2.4, step: 3.4, bar: 1 },
  30: { l: 23.6, w: 15.1, r: 2, notch: [0.85, 1.3], tear: 3.5, dash: 2.5, step: 3.5, bar: 2.1 },
};

/** The ticket; a print on it takes the place of its tear line. */
export function ticket(isFill: boolean, n: number, print?: SkPath): SkPath {
  const { l, w, r, notch: [deep = 0, q = 0], tear, dash, step, bar } = TICKETS[n as 18];
  const c = n / 2;
  const x = c + tear * Math.SQRT2;
  const at = (y: number, long: number) => pill(x - 0.5, c + y - long / 2, x + 0.5, c + y + long / 2);
  const notches = [-1, 1].map((s) => line([[c + s * (l / 2 - deep), c], [c + s * (l / 2 + 1), c]], 2 * q));
  const holes = (n === 30 ? [-1.5, -0.5, 0.5, 1.5] : [-1, 0, 1]).map((i) => at(i * step, dash));
  const marks = [-1, 1].flatMap((s) => [at(s * step * 0.55, dash - 0.2), at(s * (w / 2 - 0.75 - bar / 2), bar + 0.5)]);
  const paper = soft(cut(box(c - l / 2, c - w / 2, c + l / 2, c + w / 2, r), notches));
  return turn(solid(isFill, paper, print ?? (isFill ? holes : marks)), 45, c, c);
}

/** Radius of the round frame by size. */
const ROUND = { 18: 7.5, 24: 9, 30: 12 } as const;

/** The handset as a closed line at 24; it is scaled, its line 1 wide at every size. */
const HANDSET = 'M6.3 3.1L10.1 5.1C10.5 5.3 10.6 5.9 10.3 6.2L8.5 8.8C9.7 11.8 12.2 14.3 15.2 15.5L17.8 13.7C18.1 13.4 18.7 13.5 18.9 13.9L20.9 17.7C20 19.4 18.6 19.9 16.8 19.6C10.3 18.4 5.6 13.7 4.4 7.2C4.1 5.4 4.6 4 6.3 3.1Z';
const handset = (isFill: boolean, n: number): SkPath => figure(isFill, scale(HANDSET, n / 24));

/** A sheet by its edges, the ends of its cut corner, and where the corner that is turned down there points to. */
interface Sheet {
  edges: readonly [number, number, number, number];
  ends: readonly [x: number, y: number];
  fold: readonly [x: number, y: number];
}
const contour = ({ edges: [x0, y0, x1, y1], ends: [x, y] }: Sheet, r: number): SkPath => area([[x0, y0, r], [x, y0, 0.5], [x1, y, 0.5], [x1, y1, r], [x0, y1, r]]);
function sheet(k: Sheet, isFill: boolean, n: number, ...text: SkPath[]): SkPath {
  const { edges: [, y0, x1], fold: [x, y] } = k;
  const r = corner(n);
  const paper = contour(k, r);
  if (isFill) return cut(paper, keep(inner(paper), box(x, y0, x1, y, [0, 0, 0, r - 1])), text);
  return add(outline(paper), keep(paper, line([[x, y0], [x, y, r - 0.5], [x1, y]])), text);
}

/** P, D and F. */
const LETTERS = add(
  ['M0.3 0V3M0.3 0.3H1.3A0.75 0.75 0 0 1 1.3 1.8H0.3', 'M3.2 0.3H4A1.2 1.2 0 0 1 4 2.7H3.2Z', 'M6.5 3V0.3H8M6.5 1.6H7.7'].map((way) => line(way, 0.6, { cap: 'BUTT' })),
);

export const motifs = [
  // tip of the roof and the rounding there; end and underside of the eaves; walls, foot, chimney and door
  motif(
    'Home',
    {
      18: { top: 1.27, ridge: 0.5, eave: [17.28, 10, 0.59], wall: 14.5, foot: [16, 0.5], chimney: [11.5, 2.5], door: [7, 10], r: 0.3 },
      24: { top: 2.27, ridge: 0.5, eave: [22.18, 13, 0.51], wall: 19, foot: [21, 1], chimney: [15.5, 4], door: [9.5, 13], r: 0.5 },
      30: { top: 2.28, ridge: 1, eave: [28.02, 16, 0.39], wall: 24, foot: [26, 1], chimney: [19.5, 4], door: [12, 16.5], r: 0.5 },
    },
    ({ top, ridge, eave: [end = 0, y = 0, tip = 0], wall, foot: [low = 0, corner = 0], chimney: [x = 0, peak = 0], door: [d = 0, lintel = 0], r }, isFill, n) => {
      const half: Point[] = [[end, y, tip], [wall, y], [wall, low, corner]];
      const house = area([[n / 2, top, ridge], ...half, ...half.toReversed().map(([px, py, pr]): Point => [n - px, py, pr])]);
      const stack = cut(box(x, peak, wall, y, [0.5, 0.5, 0, 0]), box(x + 1, peak + 1, wall - 1, y), inner(house, 0.5));
      const floor = low - 1;
      if (!isFill) return add(outline(house), stack, cut(box(d, lintel, n - d, low, [0.5, 0.5, 0, 0]), box(d + 1, lintel + 1, n - d - 1, floor)));
      const opening = box(d + 0.5, lintel + 0.5, n - d - 0.5, floor, n === 18 ? 0 : [r, r, 0, 0]);
      const solidHouse = cut(add(house, stack), opening);
      if (n !== 18) return solidHouse;
      const { strokeLinecap: _butt, ...frame } = stroked(toPath([[n - d, floor], [n - d, lintel], [d, lintel], [d, floor]], 0.8));
      return [frame, solidHouse];
    },
  ),

  // middle and radius of the lens, and the end of the handle
  motif('Search', { 18: [8, 6, 14.75], 24: [10.5, 7.5, 19.75], 30: [13, 10, 25.75] }, ([c = 0, r = 0, end = 0], isFill, n) => {
    const handle = cut(line([[c, c], [end, end]], 2.5), disc(c, c, r - 0.5));
    const glint = (radius: number, angle: number) => {
      const at = (degrees: number) => `${c + radius * Math.cos((degrees * Math.PI) / 180)} ${c - radius * Math.sin((degrees * Math.PI) / 180)}`;
      return line(`M${at(45 + angle / 2)}A${radius} ${radius} 0 0 1 ${at(45 - angle / 2)}`);
    };
    if (isFill) return add(ring(c, c, r), handle, cut(disc(c, c, r - 2), glint(r - 3.5, 90)));
    const slot = c + (r + 0.9) * Math.SQRT1_2;
    return add(ring(c, c, r), cut(handle, line([[slot, slot], [end, end]], 0.45)), glint(r - 2.5, n === 18 ? 45 : 90));
  }),

  /**
   * The envelope's edges; where the flap begins and its tip, rounded there; where the folds meet the flap, and their feet.
   */
  motif(
    'EMail',
    {
      18: { edges: [1, 3, 17, 15], tip: [9, 11.5, 1.5], fold: [6.68, 9.32], Fill: [0.5, 3.5, 1, 17], Outline: [1.5, 4.5, 1.5, 16.5] },
      24: { edges: [2, 4.5, 22, 19.5], tip: [12, 15.5, 2], fold: [9.18, 12.82], Fill: [1.5, 5.5, 2, 22], Outline: [2.5, 6.5, 3, 21] },
      30: { edges: [2.5, 6, 27.5, 24], tip: [15, 18.5, 2.5], fold: [11.6, 15.4], Fill: [2.5, 6.5, 2.5, 27.5], Outline: [3, 7.5, 4, 26.5] },
    } as const,
    ({ edges: [x0, y0, x1, y1], tip, fold: [x, y], ...k }, isFill, n) => {
      const [left, top, foot, end] = isFill ? k.Fill : k.Outline;
      const floor = isFill ? y1 + 0.5 : y1 - 0.5;
      const ways: Point[][] = [[[left, top], tip, [n - left, top]], [[x, y], [foot, floor]], [[n - x, y], [end, floor]]];
      const paper = box(x0, y0, x1, y1, corner(n));
      const seams = ways.map((way) => line(way, 1, { cap: isFill ? 'SQUARE' : 'ROUND' }));
      return isFill ? cut(paper, seams) : add(outline(paper), keep(paper, add(seams)));
    },
  ),

  motif('Phone', { 18: 18, 24: 24, 30: 30 }, (n, isFill) => handset(isFill, n)),

  // radii of the arcs, in the order in which they are drawn above the handset
  motif('PhoneSignal', { 18: [2.5, 5], 24: [6, 3.5], 30: [7, 4, 10] }, (radii, isFill, n) => {
    const [x, y] = [n / 2 + 0.5, n / 2 - 0.5];
    const parts = [handset(isFill, n), ...radii.map((r) => line(`M${x} ${y - r}A${r} ${r} 0 0 1 ${x + r} ${y}`))];
    return n === 18 ? add(parts) : parts;
  }),

  // height and radius of the head; the shoulders' height, left end and rounding; where the side meets the frame
  motif(
    'Profile',
    {
      18: { Fill: [6.5, 2.5], Outline: [6.25, 2.75], bust: [10, 5, 2.5], foot: [4.22, 13.4] },
      24: { Fill: [8.75, 3.25], Outline: [8.75, 3.25], bust: [13, 7, 2.6], foot: [6.19, 17.5] },
      30: { Fill: [10.5, 4.5], Outline: [10.5, 4.5], bust: [16.5, 8.5, 4], foot: [7.24, 22.8] },
    } as const,
    ({ bust: [top, left, r], foot: [fx, fy], ...k }, isFill, n) => {
      const [c, R] = [n / 2, ROUND[n as 18]];
      const [y, head] = isFill ? k.Fill : k.Outline;
      // the sides run on below the frame
      const [x, low] = [left + 3 * (fx - left), top + 3 * (fy - top)];
      const body = area([[left, top, r], [n - left, top, r], [n - x, low], [x, low]]);
      return add(ring(c, c, R), keep(solid(isFill, body), disc(c, c, R - 0.5)), solid(isFill, disc(c, y, head)));
    },
  ),

  // the lock's left and top edge, its bottom; height of the shackle's middle, radii of its edges; the keyhole's height, radius and end
  motif(
    'Password',
    {
      18: { lock: [3, 7.5, 16.5], arch: [6, 4.5, 3.5, 2.5, 1.5], hole: [11, 1, 13.5], w: 1 },
      24: { lock: [4, 10, 22], arch: [8, 6, 5, 4, 3], hole: [15, 1.5, 18.5], w: 1 },
      30: { lock: [5.5, 13, 27], arch: [10.5, 7.5, 6.5, 5, 4], hole: [18.5, 2, 23.5], w: 2 },
    } as const,
    ({ lock: [x, top, low], arch: [y, ...radii], hole: [at, r, end], w }, isFill, n) => {
      const c = n / 2;
      const [a, b, d, e] = radii.map((R) => area(`M${c - R} ${top}V${y}A${R} ${R} 0 0 1 ${c + R} ${y}V${top}Z`)) as [SkPath, SkPath, SkPath, SkPath];
      const lock = box(x, top, n - x, low, corner(n));
      const shackle = add(cut(a, b), cut(d, e));
      const keyhole = (more: number) => add(disc(c, at, r + more), line([[c, at], [c, end + more - w / 2 - more]], w + 2 * more));
      if (isFill) return add(shackle, cut(lock, keyhole(0)));
      const frame = add(shackle, outline(lock));
      if (n === 30) return add(frame, outline(keyhole(0.5)));
      if (n === 24) return add(frame, ring(c, at, 2), line([[c, at + 1.5], [c, 18.5]]));
      return [frame, stroked('M8 11.5A1 1 0 1 1 10 11.5A1 1 0 1 1 8 11.5Z'), stroked([[c, 12.5], [c, 13.5]])];
    },
  ),

  // scale and place of the letters; the line of the fold, which shows at its corner alone
  motif(
    'Pdf',
    {
      18: { edges: [3, 1, 15, 17], ends: [10.66, 5.78], fold: [10.5, 5.5], letters: [1, 5, 8], under: [10, 1.5, 6, 14, 0.75] },
      24: { edges: [5, 2, 19, 22], ends: [13.55, 7.88], fold: [13.5, 8], letters: [1.25, 7, 10.24], under: [13, 3, 8.5, 18, 1] },
      30: { edges: [6, 2, 24, 28], ends: [16.98, 9.02], fold: [17, 9], letters: [1.75, 8, 12.74], under: [16.5, 2.5, 9.5, 23, 1.25] },
    } as const,
    ({ letters: [k, x, y], under: [u, u0, v, v1, r], ...page }, isFill, n) => {
      const paper = sheet(page, isFill, n, move(scale(LETTERS, k), x, y));
      if (!isFill) return paper;
      const { strokeLinecap: _butt, ...fold } = stroked(toPath([[u, u0], [u, v], [v1, v]], r));
      return [fold, paper];
    },
  ),

  // the back sheet's edges; left end, heights and lengths of the text
  motif(
    'Copy',
    {
      18: { edges: [6, 1, 15, 14], ends: [11.5, 4.5], fold: [11.5, 4.5], back: [3, 5, 12, 17], text: [] },
      24: { edges: [7, 2, 20, 19], ends: [15.5, 6.5], fold: [15.5, 6.5], back: [4, 6, 17, 22], text: [[10, 8.5, 5], [10, 11.5, 7], [10, 14.5, 7]] },
      30: { edges: [9, 3, 25, 24], ends: [19.5, 8.5], fold: [19.5, 8.5], back: [5, 7, 21, 27], text: [[12, 10.5, 7], [12, 14.5, 10], [12, 18.5, 10]] },
    } as const,
    ({ back: [x0, y0, x1, y1], text, ...front }, isFill, n) => {
      const rows = text.map(([x, y, long]) => pill(x, y - 0.5, x + long, y + 0.5));
      return add(sheet(front, isFill, n, ...rows), cut(outline(box(x0, y0, x1, y1, corner(n))), contour(front, corner(n))));
    },
  ),

  // the bubble's edges; the tail's left side, tip and right end; left end, heights and lengths of the text
  motif(
    'SpeechBubble',
    {
      18: { edges: [2, 2.5, 16, 12.5], tail: [9, 17, 13.5], text: [[4.5, 6, 9], [4.5, 9, 5.5]] },
      24: { edges: [3, 3.5, 21, 16.5], tail: [12, 22, 17.5], text: [[6, 7, 12], [6, 10, 12], [6, 13, 8]] },
      30: { edges: [3, 4, 27, 21], tail: [15, 28, 22], text: [[7, 8.5, 16], [7, 12.5, 16], [7, 16.5, 9]] },
    } as const,
    ({ edges: [x0, y0, x1, y1], tail: [x, tip, end], text }, isFill) => {
      const bubble = area([[x0, y0, 1.5], [x1, y0, 1.5], [x1, y1, 1.5], [end, y1], [x, tip, 0.5], [x, y1], [x0, y1, 1.5]]);
      return solid(isFill, bubble, text.map(([left, y, long]) => pill(left, y - 0.5, left + long, y + 0.5)));
    },
  ),

  // half the card's width and height, top of its stripe
  motif('Card', { 18: [4, 3, 9], 24: [5, 3.5, 12.5], 30: [7, 5, 16] } as const, ([half, high, stripe], isFill, n) => {
    const [c, r] = [n / 2, ROUND[n as 18]];
    const card = add(outline(box(c - half, c - high, c + half, c + high, corner(n))), box(c - half + 0.5, stripe, c + half - 0.5, stripe + 1));
    return isFill ? [ring(c, c, r), cut(disc(c, c, r), card)] : add(ring(c, c, r), card);
  }),

  // middle and radius of the head, the point; middle and radius of the hole, outer radius of the Outline's ring
  motif(
    'Destination',
    { 18: [7.5, 6.5, 17.11, 7, 3, 3.5], 24: [10, 8, 22.62, 9.5, 4, 4.5], 30: [12.5, 10.5, 28.63, 12, 5, 6], 42: [17.5, 14.5, 39.62, 16, 7.5, 8.5] } as const,
    ([y, r, tip, at, hole, rim], isFill, n) => {
      const c = n / 2;
      const [x0, x1, bend, low] = [c - r, c + r, y + 0.55 * r, tip - 0.35 * r];
      const pin = area(`M${x0} ${y}A${r} ${r} 0 0 1 ${x1} ${y}C${x1} ${bend} ${c + 0.49 * r} ${low} ${c} ${tip}C${c - 0.49 * r} ${low} ${x0} ${bend} ${x0} ${y}Z`);
      return isFill ? cut(pin, disc(c, at, hole)) : add(outline(pin), ring(c, at, rim));
    },
  ),

  motif('Ticket', TICKETS, (_k, isFill, n) => ticket(isFill, n)),
];
