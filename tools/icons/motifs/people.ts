import type { IconShape } from '../../../app/design-system/icons/IconShape.ts';
import { coloured, type Icon, motif, plain } from '../motif.ts';
import type { SkPath } from '../pathKit.ts';
import { add, area, cut, disc, ellipse, keep, line, mirror, outline, type Point, ring, solid, strike, turn } from '../shapes.ts';

/** A paw by its left and top edge, width and height; width and height of the pad; the streak of light on it, seen from the paw's corner. */
interface Paw {
  x: number;
  y: number;
  size: readonly [number, number];
  pad: readonly [number, number];
  light?: readonly [x0: number, y0: number, x1: number, y1: number];
}
const PAWS = {
  18: { size: [14.73, 12.66], pad: [10.22, 7.45] },
  24: { size: [19.92, 16.91], pad: [13.3, 9.6], light: [5.94, 9.5, 9.09, 12.53] },
  30: { size: [25.16, 21.21], pad: [16.4, 11.77], light: [7.7, 11.73, 11.42, 15.27] },
} as const;
function paw({ x, y, size: [w, h], pad: [pw, ph], light }: Paw, isFill: boolean, n: number) {
  const [c, k, top] = [x + w / 2, w / 14.73, y + h - ph];
  const at = (u: number, v: number) => `${c + (u * pw) / 2} ${top + v * ph}`;
  const pad = area(`M${at(-1, 0.76)}C${at(-1, 0.42)} ${at(-0.55, 0)} ${at(0, 0)}C${at(0.55, 0)} ${at(1, 0.42)} ${at(1, 0.76)}C${at(1, 1.1)} ${at(0.55, 0.92)} ${at(0, 0.92)}C${at(-0.55, 0.92)} ${at(-1, 1.1)} ${at(-1, 0.76)}Z`);
  const toe = (dx: number, dy: number, rx: number, ry: number, lean: number) => {
    const oval = turn(ellipse(c + dx * k, y + dy * k, rx * k, ry * k), lean, c + dx * k, y + dy * k);
    return isFill ? oval : outline(oval, { 18: 0.9, 24: 0.96, 30: 1 }[n]);
  };
  const inner = toe(2.3, 2.2, 1.55, 2.2, 9);
  const outer = toe(5.86, 5.6, 1.35, 1.9, 30);
  const shine = light && line(`M${x + light[0] + 0.5} ${y + light[3] - 0.5}Q${x + light[0] + 1} ${y + light[1] + 1.2} ${x + light[2] - 0.5} ${y + light[1] + 0.5}`);
  return { pad: solid(isFill, pad), inner, toes: add(mirror(inner, c), outer, mirror(outer, c)), shine };
}

/** A bear's face, its parts seen from its middle line: head and ear, eye, nose, smile, and the line in the ear. */
const BEARS = {
  18: { head: [10.1, 6.136], ear: [-4.43, 6.36, 3.068], eye: [-3.795, 8, -1.045, 9.53], nose: [1.25, 10.08, 11.41], smile: [2.495, 12.1, 13.78] },
  24: { head: [12.44, 8.181], ear: [-5.9, 7.46, 4.09], eye: [-5.52, 9.68, -1.8, 11.59], nose: [2.32, 12.34, 15], smile: [3.22, 15.83, 17.66], fold: [-8.03, 5.18, -5.87, 7.33] },
  30: { head: [15.59, 10.555], ear: [-7.62, 9.14, 5.277], eye: [-6.99, 12.16, -2.47, 14.33], nose: [2.845, 15.26, 18.61], smile: [4.01, 20.08, 22.16], fold: [-10.22, 6.34, -7.72, 8.83] },
} as const;
const SLIM_BEAR = { head: [15.57, 10.227], ear: [-7.38, 9.32, 5.113], eye: [-6.79, 12.23, -2.38, 14.36], nose: [2.775, 15.55, 18.82], smile: [3.9, 19.9, 21.95], fold: [-9.92, 6.59, -7.44, 9.03] } as const;

const playRoom = (k: (typeof BEARS)[18 | 24 | 30] | typeof SLIM_BEAR, isFill: boolean, n: number): SkPath | (SkPath | IconShape)[] => {
  const c = n === 18 ? (isFill ? 9.395 : 9.5) : n === 24 && !isFill ? 12.5 : n / 2;
  const { head: [hy, hr], ear: [ex, ey, er], eye: [e0, top, e1, low], nose: [half, n0, n1], smile: [s, s0, s1] } = k;
  const arch = (x0: number, y0: number, x1: number, y1: number) => line(`M${x0 + 0.5} ${y1 - 0.5}Q${(x0 + x1) / 2} ${2 * y0 + 1.5 - y1} ${x1 - 0.5} ${y1 - 0.5}`);
  const ear = disc(c + ex, ey, er);
  const bear = add(disc(c, hy, hr), ear, mirror(ear, c));
  const eye = arch(c + e0, top, c + e1, low);
  const left = line(`M${c - s + 0.5} ${s0 + 0.5}C${c - s + 0.8} ${s1 - 0.3} ${c - 0.4} ${s1 - 0.3} ${c} ${s0 + 0.5}`);
  const right = mirror(left, c);
  const bridge = line([[c, n1 - 0.5], [c, s0 + 0.5]]);
  if (!('fold' in k)) {
    const nose = arch(c - half, n0, c + half, n1);
    if (isFill) return cut(bear, eye, mirror(eye, c), nose, bridge, left, right);
    return [outline(bear), add(eye, mirror(eye, c), left), right, bridge, nose];
  }
  const { fold: [f0, f1, f2, f3] } = k;
  const fold = line(`M${c + f0 + 0.5} ${f3 - 0.5}A${f2 - f0 - 1} ${f3 - f1 - 1} 0 0 1 ${c + f2 - 0.5} ${f1 + 0.5}`);
  const side = add(eye, fold);
  const dome = area([[c - half, n1, 0.8], [c - half, n0, half * 0.7], [c + half, n0, half * 0.7], [c + half, n1, 0.8]]);
  const [rim, mouth] = [outline(dome), add(bridge, left, right)];
  if (!isFill) return n === 24 ? [outline(bear), left, add(bridge, right), add(rim, side, mirror(side, c))] : [add(rim, mouth), plain(add(side, mirror(side, c))), outline(bear)];
  if (n === 24) return [bear, plain(side, '#fff'), coloured(add(rim, mouth), '#fff'), plain(mirror(side, c), '#fff')];
  return [plain(cut(dome, rim)), cut(bear, dome, mouth, side, mirror(side, c))];
};

/** Surfaces a little wider or higher than their size. */
const wider = (n: number, isFill: boolean) => (n === 18 || (n === 24 && !isFill) ? n + 1 : n);

export const motifs: Icon[][] = [
  // middle and radius of the head; half the shoulders, their height; half the width at the hands, their height; the hem; half the waist of the shirt and the top of the lines along its arms
  motif(
    'Person',
    {
      18: { head: [4.5, 3.5], bust: [4.6, 9, 2], hands: [6.75, 15.9, 1.1], hem: 17.1 },
      24: { head: [6.5, 4.5], bust: [5.2, 12, 2.5], hands: [8.1, 20, 0.9], hem: 22.1, shirt: [5.5, 18] },
      30: { head: [8, 5.5], bust: [6.4, 15, 3], hands: [9.7, 24.4, 1.1], hem: 27.1, shirt: [6.5, 22] },
    } as const,
    ({ head: [y, r], bust: [b, top, round], hands: [h, low, tip], hem, shirt }, isFill, n) => {
      const c = n / 2;
      const half: Point[] = [[b, top, round], [h, low, tip]];
      if (shirt) half.push([shirt[0], low + 0.3], [shirt[0], hem - 0.8, 0.5]);
      const body = area([...half.map(([x, py, pr = 0]): Point => [c + x, py, pr]), [c, hem, 15], ...half.toReversed().map(([x, py, pr = 0]): Point => [c - x, py, pr])]);
      const arm = shirt && line([[c + shirt[0] - 0.5, shirt[1] + 0.5], [c + shirt[0] - 0.5, hem - 1.3]]);
      return add(ring(c, y, r), solid(isFill, body), !isFill && arm && [arm, mirror(arm, c)]);
    },
  ),

  motif(
    'PetAllowed',
    { 18: { Fill: [2.03, 2.04], Outline: [2.14, 2.04] }, 24: { Fill: [2.04, 3.57], Outline: [2.54, 2.97] }, 30: { Fill: [2.42, 3.62], Outline: [2.42, 3.87] } } as const,
    (k, isFill, n) => {
      const [x, y] = isFill ? k.Fill : k.Outline;
      const { pad, inner, toes, shine } = paw({ x, y, ...PAWS[n as 18] }, isFill, n);
      const all = add(pad, toes, inner);
      if (!shine) return isFill ? plain(all) : all;
      if (isFill) return [plain(all), coloured(shine, '#fff')];
      return n === 24 ? [inner, plain(shine), add(pad, toes)] : [all, shine];
    },
    { canvas: (n, isFill) => [wider(n, isFill), n === 24 && isFill ? 25 : n], isScaled: false },
  ),

  // the paw's corner, and the ends of the bar through it
  motif(
    'PetNotAllowed',
    {
      18: { Fill: [2.03, 2.04, 1.85, 16.13], Outline: [2.14, 2.04, 1.85, 16.13] },
      24: { Fill: [2.04, 2.95, 2.49, 21.52], Outline: [2.54, 2.97, 2.54, 21.59] },
      30: { Fill: [2.42, 3.7, 3.09, 26.93], Outline: [2.42, 3.87, 3.16, 26.99] },
    } as const,
    (k, isFill, n) => {
      const [x, y, top, low] = isFill ? k.Fill : k.Outline;
      const size = PAWS[n as 18];
      const { pad, inner, toes } = paw({ x, y, ...size }, isFill, n);
      const [scale, steep] = [size.size[0] / 14.73, 1.28];
      const end = x + 10.3 * scale + (y + 2.2 * scale - top) / steep;
      const bar = [[end - (low - top) / steep, low], [end, top]] as const;
      const [struck] = strike(add(pad, inner), ...bar);
      const [, rest] = strike(pad, ...bar);
      return isFill ? add(struck, rest, toes) : [struck, plain(rest), toes];
    },
    { canvas: (n, isFill) => [wider(n, isFill), n], isScaled: false },
  ),

  motif('PlayRoom', BEARS, (k, isFill, n) => playRoom(!isFill && n === 30 ? SLIM_BEAR : k, isFill, n), { canvas: (n, isFill) => [wider(n, isFill), n === 18 ? 19 : n], isScaled: false }),

  // radius of the wheels, their lowest point, and the end of the grip
  motif('Stroller', { 18: [2, 16, [3.7, 7.2]], 24: [3, 21, [2.6, 5.6]], 30: [3.5, 27, [3, 6]] } as const, ([r, low, [gx, gy]], isFill, n) => {
    const k = n / 24;
    const at = (x: number, y: number, round = 0): Point => [x * k, y * k, round * k];
    const right = n - 3 * k;
    const wheels = [at(7, 0)[0], right - r].map((x) => ({ x, y: low - r }));
    const [back, front] = wheels as [{ x: number; y: number }, { x: number; y: number }];
    const [top, floor] = [Math.round(0.39 * n), Math.round(0.6 * n)];
    // the bar at 45 degrees, which is the body's left side too
    const lean = front.x - front.y;
    const basket = area([[top + lean - 0.2, top], [right, top], [right, floor, 4 * k], [floor + lean - 0.7, floor]]);
    const hood = area([[at(13, 0)[0], top + 1], at(13, 2.6, 0.5), at(18, 3.4, 0.5), [right, 6.4 * k, 0.5], [right, top + 1]]);
    const start = 4.4 * k;
    const bar = line([at(gx, gy), [start + lean / 2, start - lean / 2, n === 30 ? 1 : 0], [front.x, front.y]], 1, { join: 'ROUND' });
    const leg = line([[right - 4 * k, floor - 0.5], [back.x, back.y]]);
    return add(outline(hood), solid(isFill, basket), cut(add(bar, leg), wheels.map(({ x, y }) => disc(x, y, r - 0.5))), wheels.map(({ x, y }) => ring(x, y, r)));
  }),

  // middle and radius of the wheel; the bar in it; the head
  motif(
    'Wheelchair',
    {
      18: { wheel: [6.5, 13, 4], bar: [[-1.6, -3.5], [0.5, -0.2]], head: [10.6, 4.2, 2] },
      24: { wheel: [8.5, 16.5, 5.5], bar: [[-1.7, -5], [0.6, -0.5]], head: [14, 5.6, 2] },
      30: { wheel: [10, 21, 7], bar: [[-1.4, -6.5], [0.7, -0.7]], head: [17, 6.6, 3] },
    } as const,
    ({ wheel: [x, y, r], bar: [from, to], head: [hx, hy, hr] }, isFill) => {
      const k = r / 5.5;
      const at = (u: number, v: number, round = 0): Point => [x + u * k, y + v * k, round * k];
      const body = area([at(-3, -3.5), at(-1.2, -8.4, 3), at(4.2, -9.4, 1.5), at(3.2, -4), at(8, -4, 1), [x + 11.4 * k, y + r - 2, 0.6], [x + 8.6 * k, y + r - 2], at(6.4, -0.8, 1), at(2, -0.8)]);
      const bar = line([[x + from[0], y + from[1]], [x + to[0], y + to[1]]]);
      return add(cut(solid(isFill, body), disc(x, y, r - 0.5)), ring(x, y, r), keep(bar, disc(x, y, r)), ring(hx, hy, hr));
    },
  ),
];
