import { motif, plain } from '../motif.ts';
import type { SkPath } from '../pathKit.ts';
import { add, area, box, cut, disc, inner, keep, line, outline, type Point, pill, ring, scale, solid, toPath } from '../shapes.ts';

/** Radius of the round frame by size. */
const ROUND = { 18: 7.5, 24: 9, 30: 12 } as const;

/** A bell: middle and radius of the dome, end of its sides, rim, half the rim, radius of the clapper; the dot of what is new. */
const BELLS = {
  18: { y: 5.5, r: 4, side: 8.4, rim: 14, half: 6.5, clapper: 2.5, dot: [12.5, 5.5, 3.5] },
  24: { y: 7.5, r: 5, side: 10.9, rim: 18, half: 8, clapper: 3.5, dot: [17, 7, 4] },
  30: { y: 9, r: 6, side: 13.4, rim: 23, half: 10, clapper: 4, dot: [21.5, 8.5, 5.5] },
} as const;
type Bell = (typeof BELLS)[18 | 24 | 30];
const dome = ({ y, r, side, rim, half }: Bell, c: number) =>
  area([[c - r, y - r, r], [c + r, y - r, r], [c + r, side], [c + half - 0.6, rim], [c - half + 0.6, rim], [c - r, side]]);
const bell = (k: Bell, isFill: boolean, n: number): SkPath => {
  const { rim, half, clapper } = k;
  const c = n / 2;
  return add(solid(isFill, dome(k, c)), pill(c - half, rim - 1, c + half, rim), keep(ring(c, rim, clapper), box(0, rim - 0.1, n, n)));
};

/** The state of a journey: a dot in a paler one. */
const status = (subject: string, pale: string, strong: string) =>
  motif(subject, { 12: 6, 18: 9 }, (c) => [[7, pale], [3, strong]].map(([r, fill]) => ({ type: 'circle', cx: c, cy: c, r: (Number(r) * c) / 9, fill: String(fill) })), { styles: [''] });

/** A bird that looks to the right, on a canvas of 24. */
const BIRD = 'M17.4 9.1C17 9.8 16.6 10.2 16 10.6C16 14 13.4 16.3 10.1 16.3C8.8 16.3 7.6 16 6.7 15.4C8 15.4 9 15.1 9.8 14.5C8.8 14.4 8.1 13.8 7.8 12.9H8.6C7.6 12.5 7 11.7 7 10.7L7.9 10.9C7 10.1 6.8 9 7.4 8.1C8.5 9.5 10 10.3 11.8 10.4C11.5 8.9 12.5 7.7 13.9 7.7C14.6 7.7 15.1 8 15.5 8.4L17 7.9L16.3 9.1Z';

export const motifs = [
  motif('Notification', BELLS, (k, isFill, n) => (isFill && n === 24 ? [plain(inner(dome(k, 12), 0.5)), bell(k, false, n)] : bell(k, isFill, n))),

  motif('NotificationReceived', BELLS, (k, isFill, n) => {
    const [x, y, r] = k.dot;
    const dot = !isFill && n === 30 ? ({ type: 'circle', cx: x, cy: y, r, fill: '#ED0000' } as const) : plain(disc(x, y, r), '#ED0000');
    return [dot, cut(bell(k, isFill, n), disc(x, y, r + 1))];
  }),

  // the P: its stem, top and foot; middle and radius of its bowl
  motif('Parking', { 18: [7.5, 5.5, 12.5, 9.5, 2], 24: [10, 7.5, 16.5, 12.5, 2.5], 30: [12, 9, 21.5, 16, 3.5] } as const, ([x, top, foot, bowl, r], isFill, n) => {
    const [c, R] = [n / 2, ROUND[n as 18]];
    const letter = line(`M${x} ${foot}V${top}H${bowl}A${r} ${r} 0 0 1 ${bowl} ${top + 2 * r}H${x}`);
    if (isFill) return cut(disc(c, c, R), letter);
    return n === 30 ? [ring(c, c, R), letter] : add(ring(c, c, R), letter);
  }),

  // an arrowhead by the middles of its round corners and its notch, mirrored about the rising diagonal
  motif('Position', { 18: [[14.5, 3.5], [2.5, 8.5], 7.1], 24: [[19, 5], [3.5, 11.5], 9.6], 30: [[25, 5], [3.5, 14.5], 11.6] } as const, ([tip, [x, y], notch], isFill, n) => {
    const inside = notch + 0.375;
    const core = toPath([tip, [x, y], [inside, n - inside], [n - y, n - x]], 0, true);
    return solid(isFill, add(area(core), line(core, 1, { join: 'ROUND' })));
  }),

  // a pin: half its width, top, height of its widest place, tip, and the ring in it; the ground's corners
  motif(
    'PositionOnMap',
    {
      18: { pin: [4.5, 1, 6, 12.6], eye: [5.5, 2.5], ground: [3, 12, 17] },
      24: { pin: [5.5, 2, 8, 16.6], eye: [7.5, 3], ground: [4, 16, 22] },
      30: { pin: [7, 2, 9.5, 20.6], eye: [9, 4], ground: [4, 20, 28] },
    } as const,
    ({ pin: [r, top, y, tip], eye: [at, R], ground: [left, side, low] }, isFill, n) => {
      const c = n / 2;
      const [x0, x1, bend, near] = [c - r, c + r, y + 0.4 * (tip - y), tip - 0.35 * r];
      const pin = area(`M${x0} ${y}A${r} ${y - top} 0 0 1 ${x1} ${y}C${x1} ${bend} ${c + 0.52 * r} ${near} ${c} ${tip}C${c - 0.52 * r} ${near} ${x0} ${bend} ${x0} ${y}Z`);
      const ground = area([[c, 2 * side - low], [n - left, side, 0.4], [c, low, 0.6], [left, side, 0.4]]);
      return add(cut(solid(isFill, ground), pin), outline(pin), ring(c, at, R));
    },
  ),

  // middle and radii
  motif('PositionDot', { 18: [8.5, 7.5, 4.5], 24: [12, 9, 5.4], 30: [15, 12, 7.2] } as const, ([y, r, dot], _isFill, n) => {
    const c = n / 2;
    return [plain(disc(c, y, r), 'white'), n === 18 ? plain(disc(c, y, dot), '#4285F4') : { type: 'circle', cx: c, cy: y, r: dot, fill: '#4285F4' }];
  }, { styles: ['Fill'] }),

  status('RealtimeCancelled', '#FBCCCC', '#ED0000'),
  status('RealtimeDelay', '#FDF3BA', '#F1C400'),
  status('RealtimeNotStarted', '#D7D8D9', '#888B8E'),
  status('RealtimeOnRoute', '#B2DFD7', '#00957A'),

  // weight of the Fill
  motif('Vovav', { 18: 1.5, 24: 2, 30: 2 }, (w, isFill, n) => {
    const [c, a] = [n / 2, n / 10 + w / 2];
    const lean = Math.tan(Math.PI / 18) * (c - a);
    const strokes = [-0.16, 0.16].map((s): Point[] => [[c + s * n + lean, a], [c + s * n - lean, n - a]]);
    const bars: Point[][] = [[[a + 1, n * 0.36], [n - a, n * 0.36]], [[a, n * 0.64], [n - a - 1, n * 0.64]]];
    return add([...strokes, ...bars].map((way) => line(way, isFill ? w : 1)));
  }),

  motif('Twitter', { 18: 0.75, 24: 1, 30: 1.25 }, (k) => scale(cut(box(3.5, 3.5, 20.5, 20.5, 2.125), area(BIRD)), k), { styles: [''] }),

  motif('Youtube', { 18: 0.75, 24: 1, 30: 1.25 }, (k) => {
    const screen = area('M3.3 4.7Q12 3.8 20.7 4.7Q22.4 4.9 22.6 6.7Q23.4 12 22.6 17.3Q22.4 19.1 20.7 19.3Q12 20.2 3.3 19.3Q1.6 19.1 1.4 17.3Q0.6 12 1.4 6.7Q1.6 4.9 3.3 4.7Z');
    return scale(cut(screen, area([[9.75, 8.73], [15.5, 12], [9.75, 15.27]])), k);
  }, { styles: [''] }),
];
