import { motif, stroked } from '../motif.ts';
import { add, area, box, cut, disc, figure, inner, keep, line, outline, type Point, pill, ring, scale, soft, solid, toPath, turn } from '../shapes.ts';

/** The ticket lying, then turned; length, width, corner; notch depth and radius; tear line, its dashes and bars. */
const TICKETS = {
  18: { l: 15.1, w: 9.5, r: 1.5, notch: [0.5, 0.9], tear: 2, dash: 2, step: 3, bar: 0.7 },
  24: { l: 18, w: 10.9, r: 1.5, notch: [0.5, 0.9], tear: 2.5, dash: 2.4, step: 3.4, bar: 1 },
  30: { l: 23.6, w: 15.1, r: 2, notch: [0.85, 1.3], tear: 3.5, dash: 2.5, step: 3.5, bar: 2.1 },
};

/** Radius of the round frame by size. */
const ROUND = { 18: 7.5, 24: 9, 30: 12 };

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

  // envelope and its flap
  motif('EMail', { 18: [1, 3, 17, 15, 2], 24: [2, 4.5, 22, 19.5, 2], 30: [2.5, 6, 27.5, 24, 2.5] }, ([x0 = 0, y0 = 0, x1 = 0, y1 = 0, r = 0], isFill) => {
    const [c, h] = [(x0 + x1) / 2, y1 - y0];
    const paper = box(x0, y0, x1, y1, r);
    const flap = line([[x0 + 0.9, y0 + 0.9], [c, y0 + h * 0.6, 2], [x1 - 0.9, y0 + 0.9]], 1);
    const folds = [line([[x0 + 1, y1 - 1], [c - h * 0.32, y0 + h * 0.5]]), line([[x1 - 1, y1 - 1], [c + h * 0.32, y0 + h * 0.5]])];
    return isFill ? cut(paper, flap, folds) : keep(paper, add(outline(paper), flap, folds));
  }),

  // one figure in proportion, its line 1 wide at every size
  motif('Phone', { 18: 0.75, 24: 1, 30: 1.25 }, (k, isFill) =>
    figure(isFill, scale('M6.3 3.1L10.1 5.1C10.5 5.3 10.6 5.9 10.3 6.2L8.5 8.8C9.7 11.8 12.2 14.3 15.2 15.5L17.8 13.7C18.1 13.4 18.7 13.5 18.9 13.9L20.9 17.7C20 19.4 18.6 19.9 16.8 19.6C10.3 18.4 5.6 13.7 4.4 7.2C4.1 5.4 4.6 4 6.3 3.1Z', k)),
  ),

  // a person in a circle
  motif('Profile', ROUND, (r, isFill, n) => {
    const c = n / 2;
    const disk = disc(c, c, r);
    const head = disc(c, c - r * 0.26, r * 0.31);
    const body = keep(disc(c, c + r * 0.98, r * 0.72), inner(disk, isFill ? 1 : 0.5));
    return isFill ? cut(disk, head, body) : add(outline(disk), outline(head), keep(disk, outline(disc(c, c + r * 0.98, r * 0.72))));
  }),

  // shackle, lock and keyhole
  motif(
    'Password',
    {
      18: { x: [3, 15], y: [1.5, 7.5, 16.5], r: 1.5, arch: 3.25, hole: 1.25 },
      24: { x: [4, 20], y: [2, 10, 22], r: 2, arch: 4.5, hole: 1.5 },
      30: { x: [5.5, 24.5], y: [3, 12.5, 27], r: 2.5, arch: 5.5, hole: 2 },
    },
    ({ x: [x0 = 0, x1 = 0], y: [top = 0, middle = 0, y1 = 0], r, arch, hole }, isFill, n) => {
      const c = n / 2;
      const lock = box(x0, middle, x1, y1, r);
      const shackle = `M${c - arch} ${middle + 0.5}V${top + 0.5 + arch}A${arch} ${arch} 0 0 1 ${c + arch} ${top + 0.5 + arch}V${middle + 0.5}`;
      const at = middle + (y1 - middle) * 0.42;
      const slot = [[c, at + hole], [c, at + hole + 1.75]] as const;
      if (isFill) return add(line(shackle), cut(lock, disc(c, at, hole), line(slot)));
      if (n !== 18) return add(line(shackle), outline(lock), ring(c, at, hole), line(slot));
      return [add(line(shackle), outline(lock)), stroked(`M${c - 0.75} ${at}A.75 .75 0 1 1 ${c + 0.75} ${at}A.75 .75 0 1 1 ${c - 0.75} ${at}Z`), stroked(slot)];
    },
  ),

  // a sheet with a folded corner and three lines of text
  motif(
    'Pdf',
    { 18: { x: [3, 15], y: [1, 17], fold: 4.5, rows: [9, 11.5, 14] }, 24: { x: [5, 19], y: [2, 22], fold: 5, rows: [11.5, 15, 18.5] }, 30: { x: [6, 24], y: [2, 28], fold: 6.5, rows: [14, 18.5, 23] } },
    ({ x: [x0 = 0, x1 = 0], y: [y0 = 0, y1 = 0], fold, rows }, isFill) => {
      const sheet = area([[x0, y0, 1.5], [x1 - fold, y0, 0.5], [x1, y0 + fold, 0.5], [x1, y1, 1.5], [x0, y1, 1.5]]);
      const corner = [[x1 - fold - 0.5, y0 + 0.5], [x1 - fold - 0.5, y0 + fold + 0.5, 1], [x1 - 0.5, y0 + fold + 0.5]] as const;
      const text = rows.map((y) => line([[x0 + 3, y], [x1 - 3, y]]));
      if (!isFill) return add(outline(sheet), line(corner), text);
      return [stroked([[x1 - fold, y0 + 0.5], [x1 - 0.5, y0 + fold]]), cut(sheet, line(corner), text)];
    },
  ),

  // a bubble with its tail and two lines of text
  motif('SpeechBubble', { 18: [1.5, 2, 16.5, 12.5, 2], 24: [2.5, 3.5, 21.5, 17, 2.5], 30: [3, 4, 27, 21, 3] }, ([x0 = 0, y0 = 0, x1 = 0, y1 = 0, r = 0], isFill) => {
    const w = x1 - x0;
    const bubble = area([[x0, y0, r], [x1, y0, r], [x1, y1, r], [x0 + w * 0.52, y1, 0.4], [x0 + w * 0.24, y1 + w * 0.23, 0.4], [x0 + w * 0.24, y1, 0.4], [x0, y1, r]]);
    const h = y1 - y0;
    const text = [line([[x0 + w * 0.24, y0 + h * 0.36], [x1 - w * 0.24, y0 + h * 0.36]]), line([[x0 + w * 0.24, y0 + h * 0.64], [x1 - w * 0.42, y0 + h * 0.64]])];
    return solid(isFill, bubble, text);
  }),

  // a payment card in a circle
  motif('Card', ROUND, (r, isFill, n) => {
    const c = n / 2;
    const [half, high] = [r * 0.56, r * 0.4];
    const card = box(c - half, c - high, c + half, c + high, 1);
    const stripe = box(c - half, c - high * 0.42, c + half, c - high * 0.42 + 1.25);
    if (!isFill) return add(ring(c, c, r), outline(card), keep(card, stripe));
    return [ring(c, c, r), cut(disc(c, c, r), cut(card, stripe))];
  }),

  // head of the pin, its point and the hole
  motif(
    'Destination',
    { 18: [7.5, 6.5, 17.11, 3], 24: [10, 8, 22.62, 4], 30: [12.5, 10.5, 28.63, 5], 42: [17.5, 14.5, 39.62, 7.5] },
    ([y = 0, r = 0, tip = 0, hole = 0], isFill, n) => {
      const c = n / 2;
      const pin = add(disc(c, y, r), area([[c - r * 0.86, y + r * 0.51], [c + r * 0.86, y + r * 0.51], [c, tip + 0.3, 1]]));
      return isFill ? cut(pin, disc(c, y, hole)) : add(outline(pin), ring(c, y, hole + 0.5));
    },
  ),

  motif('Ticket', TICKETS, ({ l, w, r, notch: [deep = 0, q = 0], tear, dash, step, bar }, isFill, n) => {
    const c = n / 2;
    const x = c + tear * Math.SQRT2;
    const at = (y: number, long: number) => pill(x - 0.5, c + y - long / 2, x + 0.5, c + y + long / 2);
    const notches = [-1, 1].map((s) => line([[c + s * (l / 2 - deep), c], [c + s * (l / 2 + 1), c]], 2 * q));
    const holes = (n === 30 ? [-1.5, -0.5, 0.5, 1.5] : [-1, 0, 1]).map((i) => at(i * step, dash));
    const marks = [-1, 1].flatMap((s) => [at(s * step * 0.55, dash - 0.2), at(s * (w / 2 - 0.75 - bar / 2), bar + 0.5)]);
    const paper = soft(cut(box(c - l / 2, c - w / 2, c + l / 2, c + w / 2, r), notches));
    return turn(solid(isFill, paper, isFill ? holes : marks), 45, c, c);
  }),
];
