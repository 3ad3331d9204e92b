import type { IconShape } from '../../../app/design-system/icons/IconShape.ts';
import { type Icon, motif, plain } from '../motif.ts';
import type { SkPath } from '../pathKit.ts';
import { add, area, box, corner, cut, disc, inner, keep, line, mirror, move, outline, pill, ring, solid, strike } from '../shapes.ts';
import { sketch } from '../sketch.ts';

/**
 * Phones and tablets: half their width, top and bottom edge, the line across them; half the slot, its height, and the dot
 * beside it as seen from the middle.
 */
interface Device {
  half: number;
  y: readonly [number, number];
  rule: number;
  slot: readonly [half: number, y: number];
  dot?: readonly [x: number, y: number];
}
const PHONES: Record<number, Record<'Fill' | 'Outline', Device>> = {
  18: { Fill: { half: 4, y: [2, 16], rule: 13, slot: [1.5, 4] }, Outline: { half: 4, y: [2, 16], rule: 13, slot: [1.5, 4.5] } },
  24: { Fill: { half: 5, y: [3, 21], rule: 18, slot: [1.5, 5], dot: [3, 5] }, Outline: { half: 5, y: [3, 21], rule: 18, slot: [1.5, 5.5], dot: [2.5, 5.5] } },
  30: { Fill: { half: 6.5, y: [3, 27], rule: 23.5, slot: [2, 5.5], dot: [3.5, 5.5] }, Outline: { half: 6.5, y: [3, 27], rule: 23.5, slot: [2, 5.5], dot: [3.5, 5.5] } },
};
const TABLETS: typeof PHONES = {
  18: { Fill: { half: 5.5, y: [2, 16], rule: 13, slot: [1, 4], dot: [3.5, 4] }, Outline: { half: 5.5, y: [2, 16], rule: 13, slot: [1, 4.5], dot: [3.5, 4.5] } },
  24: { Fill: { half: 7, y: [3, 21], rule: 18, slot: [1.5, 5], dot: [4.5, 5] }, Outline: { half: 7, y: [3, 21], rule: 18, slot: [1.5, 5.5], dot: [4.5, 5.5] } },
  30: { Fill: { half: 9.5, y: [3, 27], rule: 24, slot: [2, 5.5], dot: [7, 5.5] }, Outline: { half: 9.5, y: [3, 27], rule: 23.5, slot: [2, 5.5], dot: [7, 5.5] } },
};
const device = ({ half, y: [y0, y1], rule, slot: [s, sy], dot }: Device, isFill: boolean, n: number, c = n / 2): SkPath =>
  solid(isFill, box(c - half, y0, c + half, y1, corner(n)), box(c - half, rule, c + half, rule + 1), pill(c - s, sy - 0.5, c + s, sy + 0.5), dot && disc(c + dot[0], dot[1], 0.5));

/** The Outline's dot is a circle of its own. */
const withDot = ({ dot, ...k }: Device, isFill: boolean, n: number): SkPath | [IconShape, SkPath] => {
  if (isFill || !dot) return device({ ...k, ...(dot && { dot }) }, isFill, n);
  return [{ type: 'circle', cx: n / 2 + dot[0], cy: dot[1], r: 0.5 }, device(k, isFill, n)];
};

/** A loudspeaker: its box, then the cone with its left and right half height, about the height `y`; the bar through it. */
const SPEAKERS = {
  18: { y: 9, box: [2.5, 5.5, 2.75], cone: [6.5, 13, 2.75, 5.5], bar: [[3, 15.5], [14.5, 2.5]] },
  24: { y: 12, box: [3.5, 7.5, 3.5], cone: [8.5, 17, 3.5, 7], bar: [[4, 20.5], [19, 3.5]] },
  30: { y: 15, box: [4.5, 9.5, 4.5], cone: [10.5, 21, 4.5, 9], bar: [[4.5, 26], [23.5, 4]] },
} as const;
const speaker = ({ y, box: [x0, x1, h], cone: [x2, x3, low, high] }: (typeof SPEAKERS)[18 | 24 | 30], isFill: boolean, n: number): SkPath => {
  const r = corner(n);
  if (isFill) return add(box(x0, y - h, x1, y + h, [r, 0, 0, r]), area([[x2, y - low], [x3, y - high, 1], [x3, y + high, 1], [x2, y + low]]));
  const body = area([[x0, y - h, r], [x1, y - h], [x3, y - high, 1], [x3, y + high, 1], [x1, y + h], [x0, y + h, r]]);
  return add(outline(body), keep(body, box(x1, 0, x1 + 1, n)));
};

/** The bell: middle and radius of the dome, end of its sides, rim, half the rim, radius of the clapper; the bar through it. */
const BELLS = {
  18: { y: 5.5, r: 4, side: 8.4, rim: 14, half: 6.5, clapper: 2.5, Fill: [[3.5, 16], [14.5, 2]], Outline: [[3.5, 16], [14.5, 2]] },
  24: { y: 7.5, r: 5, side: 10.9, rim: 18, half: 8, clapper: 3.5, Fill: [[4.5, 21], [19, 3]], Outline: [[4.5, 21], [19, 3]] },
  30: { y: 9, r: 6, side: 13.4, rim: 23, half: 10, clapper: 4, Fill: [[6, 27], [25, 3.5]], Outline: [[6, 26.5], [24.5, 3.5]] },
} as const;

/** A cog wheel with eight teeth. */
const cog = (x: number, y: number, r: number): SkPath => {
  const at = (radius: number, degrees: number) => `${x + radius * Math.cos((degrees * Math.PI) / 180)} ${y + radius * Math.sin((degrees * Math.PI) / 180)}`;
  const valley = r * 0.8;
  const teeth = [0, 45, 90, 135, 180, 225, 270, 315].map(
    (a) => `L${at(valley, a - 13)}L${at(r, a - 9.5)}A${r} ${r} 0 0 1 ${at(r, a + 9.5)}L${at(valley, a + 13)}A${valley} ${valley} 0 0 1 ${at(valley, a + 32)}`,
  );
  return area(`${teeth.join('').replace('L', 'M')}Z`);
};

/** A star by the tip of its points before they are rounded. */
const star = (x: number, y: number, reach: number, r: number): SkPath => {
  const [tip, dent] = [reach + 1.57 * r, (reach + 1.57 * r) * 0.42 * Math.SQRT1_2];
  return area([[x, y - tip, r], [x + dent, y - dent], [x + tip, y, r], [x + dent, y + dent], [x, y + tip, r], [x - dent, y + dent], [x - tip, y, r], [x - dent, y - dent]]);
};

const podcast = sketch('Podcast', { 18: [3, 1.5, 15, 16.5], 24: [4, 2, 20, 22], 30: [5, 3, 25, 27] }, (f, isFill) => {
  const microphone = f.box(32, 0, 68, 60, 3);
  return [isFill ? microphone : outline(microphone), f.line('M8 44C8 66 26 78 50 78C74 78 92 66 92 44'), f.line([[50, 78], [50, 100]]), f.line([[28, 100], [72, 100]])];
});

export const motifs: Icon[][] = [
  // the body's edges; the terminal's end and half its height; length of the charge
  motif('Battery', { 18: [1, 4, 15.5, 14, 17, 2.5, 8], 24: [2, 6, 20, 18, 22, 3, 11], 30: [2, 7.5, 26, 22.5, 28, 3.5, 15] } as const, ([x0, y0, x1, y1, end, half, long], isFill, n) => {
    const c = n / 2;
    const terminal = cut(box(x1, c - half, end, c + half, [0, 0.5, 0.5, 0]), box(x1, c - half + 1, end - 1, c + half - 1));
    return add(outline(box(x0, y0, x1, y1, corner(n))), terminal, solid(isFill, box(x0 + 2, y0 + 2, x0 + 2 + long, y1 - 2, 0.5)));
  }),

  // the screen's edges, bottom of the chin and of the legs; half the gap between the legs above and below, half the foot
  motif('Pc', { 18: [1, 3, 11, 14, 15, 1.09, 1.29, 4], 24: [2, 4, 15, 18, 20, 1.14, 1.8, 4.5], 30: [3, 5, 19, 22, 25, 1.11, 1.86, 5] } as const, ([x, top, low, chin, floor, a, b, foot], isFill, n) => {
    const [c, r] = [n / 2, corner(n)];
    const legs = cut(area([[c - a - 1, chin], [c + a + 1, chin], [c + b + 1, floor], [c - b - 1, floor]]), area([[c - a, chin], [c + a, chin], [c + b, floor], [c - b, floor]]));
    const slit = box(x, low, n - x, low + 1);
    const body = box(x, top, n - x, chin, r);
    return add(isFill ? cut(body, slit) : [outline(body), slit], legs, pill(c - foot, floor, c + foot, floor + 1));
  }),

  motif('Mobile', PHONES, (k, isFill, n) => withDot(isFill ? k.Fill : k.Outline, isFill, n)),
  motif('Tablet', TABLETS, (k, isFill, n) => withDot(isFill ? k.Fill : k.Outline, isFill, n)),

  // middle of the phone, tip of the arrow that leaves it, the head's reach back and aside
  motif('Share', { 18: [7, 14.5, 2.5, 2.75], 24: [9, 19.5, 3.25, 3.75], 30: [10.5, 25.5, 4, 4.5] } as const, ([x, tip, back, aside], isFill, n) => {
    const [phone, y] = [device(PHONES[n]?.[isFill ? 'Fill' : 'Outline'] as Device, isFill, n, x), n / 2];
    const arrow = [line([[x, y], [tip, y]]), line([[tip - back, y - aside], [tip, y], [tip - back, y + aside]], 1, { join: 'ROUND' })];
    return add(isFill ? cut(phone, line([[x, y], [tip, y]], 3)) : phone, arrow);
  }),

  // the body's edges; left edges of the keys, their width, top edges of both rows; the space bar
  motif(
    'Keyboard',
    {
      18: { body: [1, 3], keys: [3, 6.5, 10, 13.5], w: 1.5, Fill: [5, 8], Outline: [5.5, 8.5], bar: [5.5, 11.5, 12.5] },
      24: { body: [1.5, 5], keys: [4.5, 8, 11.25, 14.5, 18], w: 1.5, Fill: [8.03, 11.53], Outline: [8.03, 11.53], bar: [7.5, 15, 16] },
      30: { body: [2, 6], keys: [5, 9.5, 14, 18.5, 23], w: 2, Fill: [9.5, 14], Outline: [9.5, 14], bar: [9.5, 19, 20.5] },
    } as const,
    ({ body: [x, y], keys, w, bar: [b, b0, b1], ...k }, isFill, n) => {
      /** At 30 the Outline draws the edges of keys and bar. */
      const wide = !isFill && n === 30 ? 0.5 : 0;
      const rows = isFill ? k.Fill : k.Outline;
      const caps = rows.flatMap((top) => keys.map((left) => box(left - wide, top - wide, left + w + wide, top + w + wide, 0.5 + wide)));
      const parts = [...caps, pill(b - wide, b0 - wide, n - b + wide, b1 + wide)];
      return solid(isFill, box(x, y, n - x, n - y, corner(n)), wide ? parts.map((part) => outline(part)) : parts);
    },
  ),

  // a cup's left and right edge, top and bottom, its outer corners; radius and weight of the arch
  motif('Headphones', { 18: [2, 6, 8, 14.5, 2, 4.5, 1], 24: [3, 8, 11, 19.5, 2.5, 6, 1.5], 30: [3, 10, 13.5, 25.5, 3, 8.5, 1.75] } as const, ([x0, x1, y0, y1, r, R, w], isFill, n) => {
    const c = n / 2;
    const cup = solid(isFill, box(x0, y0, x1, y1, [r, 0, 0, r]));
    const foot = isFill || n === 18 ? y0 + 0.5 : y0;
    const top = { 18: 7.5, 24: 11, 30: 13.5 }[n];
    const arch = line(`M${c - R} ${foot}V${top}A${R} ${R} 0 0 1 ${c + R} ${top}V${foot}`, isFill ? w : 1, { cap: 'BUTT' });
    const parts = [arch, cup, mirror(cup, c)];
    return isFill || n === 18 ? add(parts) : parts;
  }),

  // middle and radius of the headband; a cup's edges and outer corners; end of the boom's upright part; the microphone
  motif(
    'CustomerService',
    {
      18: { band: [7, 5], cup: [2.5, 6.5, 6, 11.5, 1.625], boom: [13.5, 12.5], mouth: [8, 13, 11, 16] },
      24: { band: [9, 6], cup: [4, 9, 8, 15, 2], boom: [17.5, 17], mouth: [11, 18, 14, 21] },
      30: { band: [11, 8], cup: [5, 11, 10, 19, 2.375], boom: [22.5, 21.5], mouth: [13.5, 23, 17.5, 27] },
    } as const,
    ({ band: [y, r], cup: [x0, y0, x1, y1, R], boom: [x, low], mouth: [m0, m1, m2, m3] }, isFill, n) => {
      const c = n / 2;
      const cup = solid(isFill, box(x0, y0, x1, y1, [R, 0.5, 0.5, R]));
      const level = (m1 + m3) / 2;
      const boom = line([[x, y1 - 0.5], [x, low], [x - level + low, level], [m2 - 0.5, level]], 1, { cap: 'BUTT', join: 'ROUND' });
      return add(keep(ring(c, y, r), box(0, 0, n, y0 + 0.25)), cup, mirror(cup, c), boom, solid(isFill, box(m0, m1, m2, m3, 0.5)));
    },
  ),

  motif('SoundOn', SPEAKERS, speaker),
  motif(
    'SoundOff',
    SPEAKERS,
    (k, isFill, n) => {
      const [from, to] = k.bar;
      const [struck, rest] = strike(speaker(k, isFill, n), from, to);
      if (isFill) return add(struck, rest);
      return n === 30 ? [plain(rest), struck] : [struck, plain(rest)];
    },
    { canvas: (n, isFill) => [n, isFill ? n : n + 1] },
  ),

  podcast.filter(({ name }) => !['PodcastFill24Icon', 'PodcastOutline30Icon'].includes(name)),

  // two layers of a map, the lower one seen below the upper
  motif('Satellite', { 18: 18, 24: 24, 30: 30 }, (size, isFill, n) => {
    const [c, top, half, high] = [n / 2, size * 0.1, size * 0.36, size * 0.315];
    const sheet = area([[c, top, 0.75], [c + half, top + high, 0.75], [c, top + 2 * high, 0.75], [c - half, top + high, 0.75]]);
    const low = n - top - 0.7;
    return add(solid(isFill, sheet), line([[c - half + 0.5, low - high + 0.45], [c, low, 0.5], [c + half - 0.5, low - high + 0.45]]));
  }),

  // inset of the frame; where the ridge begins, its peaks and valley, and its end; rounding of the peaks; the sun
  motif(
    'Picture',
    {
      18: { a: 2, ridge: [[3, 11.29], [5.5, 8.79], [8, 11.29], [12.5, 6.79], [15, 9.29]], r: 0.9, sun: [7, 6, 2] },
      24: { a: 3, ridge: [[4, 15.29], [7.5, 11.79], [10.5, 14.79], [16.5, 8.79], [20, 12.29]], r: 1, sun: [9.5, 8.5, 2.5] },
      30: { a: 4, ridge: [[5, 19.29], [9.5, 14.79], [13.5, 18.79], [20.5, 11.79], [25, 16.29]], r: 1.13, sun: [12, 10, 3] },
    } as const,
    ({ a, ridge: [[x0, y0], [x1, y1], [x2, y2], [x3, y3], [x4, y4]], r, sun: [x, y, R] }, isFill, n) => {
      const frame = box(a, a, n - a, n - a, corner(n));
      const land = area([[x0 - 1, y0 + 1], [x1, y1, r], [x2, y2], [x3, y3, r], [x4 + 1, y4 + 1], [n, n], [0, n]]);
      return add(outline(frame), keep(frame, isFill ? land : cut(land, move(land, 0, Math.SQRT2))), solid(isFill, disc(x, y, R)));
    },
  ),

  // inset, right edge of the front page, top of the back page; long lines with their left and right end, short lines, the picture
  motif(
    'Newspaper',
    {
      18: { a: 2, x: 13, back: 4.5, long: [4.5, 6.75], ends: [4, 11], short: [9.5, 12.5], end: 6, frame: [7, 9, 11, 14] },
      24: { a: 3, x: 17, back: 6, long: [6, 8.5, 18], ends: [5, 15], short: [11.5, 15], end: 9, frame: [10, 11, 15, 15.5] },
      30: { a: 4, x: 21, back: 7.5, long: [7.5, 10.5, 23], ends: [7, 18], short: [14, 17, 20], end: 11, frame: [12, 13.5, 18, 20.5] },
    } as const,
    ({ a, x, back, long, ends: [x0, x1], short, end, frame: [f0, f1, f2, f3] }, isFill, n) => {
      const [r, low] = [corner(n), n - a];
      const page = box(a, a, x, low, [0.5, 0.5, 0, r + 0.5]);
      const text = [...long.map((y) => pill(x0, y - 0.5, x1, y + 0.5)), ...short.map((y) => pill(x0, y - 0.5, end, y + 0.5))];
      const behind = cut(box(x - 1, back, low, low, [0, 0.5, r + 0.5, 0]), box(x, back + 1, low - 1, low - 1, [0, 0, r - 0.5, r - 0.5]));
      return add(solid(isFill, page, text, outline(box(f0, f1, f2, f3))), behind);
    },
  ),

  // left edge, left fold, right fold, right edge: each with its top and bottom
  motif(
    'Map',
    {
      18: [[2, 4.67, 15.5], [7, 2.5, 13.55], [11.5, 4.45, 15.5], [16, 2.5, 13.35]],
      24: [[3, 6.15, 20.5], [9.5, 3.5, 18.04], [15.5, 5.95, 20.5], [21, 3.7, 17.95]],
      30: [[3, 7.05, 26.5], [11.5, 3.5, 23.05], [19, 6.46, 26.5], [27, 3.5, 22.95]],
    } as const,
    ([[x0, a0, b0], [x1, a1, b1], [x2, a2, b2], [x3, a3, b3]], isFill, n) => {
      const sheet = area([[x0, a0, 0.5], [x1, a1], [x2, a2], [x3, a3, 0.5], [x3, b3, 0.5], [x2, b2], [x1, b1], [x0, b0, 0.5]]);
      const folds = [!isFill && box(x1 + 0.5, 0, x2 - 0.5, n), box(0, 0, x1 - 0.5, n), box(x2 + 0.5, 0, n, n)];
      return cut(sheet, keep(inner(sheet), add(folds)));
    },
  ),

  // radius; distance of the parallels from the equator and of the meridians from the axis
  motif(
    'Language',
    { 18: { r: 7.5, Fill: [3.7, 2.5], Outline: [3.4, 2.5] }, 24: { r: 9, Fill: [4.25, 4.1], Outline: [3.9, 3.6] }, 30: { r: 12, Fill: [6.3, 4.45], Outline: [5.5, 4.5] } } as const,
    ({ r, ...k }, isFill, n) => {
      const [p, m] = isFill ? k.Fill : k.Outline;
      const [c, pole] = [n / 2, isFill ? r : r - 0.5];
      const sag = r * 0.27;
      const R = (pole ** 2 + m ** 2) / (2 * m);
      const parallel = (s: number) => line(`M${c - r} ${c + s * (p + sag)}Q${c} ${c + s * (p - sag)} ${c + r} ${c + s * (p + sag)}`);
      const meridian = line(`M${c} ${c - pole}A${R} ${R} 0 0 1 ${c} ${c + pole}`);
      const net = [line([[0, c], [n, c]]), parallel(1), meridian, mirror(meridian, c)];
      const globe = disc(c, c, r);
      if (isFill) return cut(globe, net, parallel(-1));
      if (n !== 18) return add(outline(globe), keep(globe, add(net, parallel(-1))));
      return [{ type: 'path', d: 'M3.5 4.5Q9 6.7 14.5 4.5', stroke: 'theme' }, add(outline(globe), keep(globe, add(net)))];
    },
  ),

  // inset of the window, height of its title band; arm of the brackets and how far their points are from the middle; height of the slash
  motif('Code', { 18: [2, 1, 10, 2, 4.5, 7], 24: [3, 1, 13, 3, 6, 9], 30: [4, 2, 16.5, 4, 7.5, 12] } as const, ([a, band, y, arm, x, high], isFill, n) => {
    const [c, r] = [n / 2, corner(n) - 1];
    const bracket = line([[x + arm, y - arm], [x, y], [x + arm, y + arm]], 1, { join: 'ROUND' });
    const sign = [bracket, mirror(bracket, c), line([[c + arm / 2, y - high / 2], [c - arm / 2, y + high / 2]])];
    const window = box(a, a, n - a, n - a, corner(n));
    if (isFill) return cut(window, box(a + 1, a + 1, n - a - 1, a + 1 + band, [r, r, 0, 0]), sign);
    return add(outline(window), box(a + 0.5, a + 1 + band, n - a - 0.5, a + 2 + band), sign);
  }),

  // radius, the ticks' distance from the rim and length; the letter's edges; tip, foot and half the width of the arrow, its rounding
  motif(
    'Compass',
    {
      18: { r: 7.5, tick: [1.5, 1.5], letter: [2, 8, 12.5], Fill: [3.25, 6.5, 1.325, 0.4], Outline: [3, 7, 1.5, 0.5], hole: [5.1, 6, 0.3] },
      24: { r: 9, tick: [1.5, 2], letter: [2, 11, 16], Fill: [4.7, 9, 1.8, 0.4], Outline: [4.5, 9.5, 2, 0.5], hole: [6.4, 8.5, 0.775] },
      30: { r: 12, tick: [2, 3], letter: [2.5, 13.5, 20], Fill: [5, 11, 2.3, 0.5], Outline: [5, 11.5, 2.5, 0.5], hole: [6.95, 10.5, 1.3] },
    } as const,
    ({ r, tick: [gap, long], letter: [half, y0, y1], hole: [h0, h1, h], ...k }, isFill, n) => {
      const c = n / 2;
      const [tip, foot, w, q] = isFill ? k.Fill : k.Outline;
      const core = `M${c} ${tip + q}L${c + w - q} ${foot - q}H${c - w + q}Z`;
      const arrow = add(area(core), line(core, 2 * q, { join: 'ROUND' }));
      const ticks = [pill(c - r + gap, c - 0.5, c - r + gap + long, c + 0.5), pill(c + r - gap - long, c - 0.5, c + r - gap, c + 0.5), pill(c - 0.5, c + r - gap - long, c + 0.5, c + r - gap)];
      const [a, b, x] = [y0 + 0.5, y1 - 0.5, half - 0.5];
      const marks = [...ticks, line([[c - x, b], [c - x, a], [c + x, b], [c + x, a]], 1, { join: 'ROUND' })];
      if (isFill) return cut(disc(c, c, r), arrow, marks);
      const inside = add(cut(arrow, area([[c, h0], [c + h, h1], [c - h, h1]])), marks);
      return n === 30 ? [ring(c, c, r), inside] : add(ring(c, c, r), inside);
    },
  ),

  // radius of the hub; the discs about it: where from the hub, and radius
  motif(
    'Components',
    {
      18: [2.75, [3, -5.25, 2], [-3, 5.25, 2], [-4.25, -4, 1.75], [4.25, 4, 1.75], [5.5, 0, 1.5], [-5.25, 0, 1.5]],
      24: [3.5, [4, -7, 2.5], [-4, 7, 2.5], [-5.25, -5.25, 2], [5.25, 5.25, 2], [7.5, 0, 1.5], [-7, 0, 1.5]],
      30: [4.5, [5.25, -9, 3], [-5.25, 8.75, 3], [-6.75, -6.75, 2.5], [6.75, 6.75, 2.5], [9.5, 0, 2], [-8.5, 0, 2]],
    } as const,
    ([r, ...around], isFill, n) => {
      const c = n / 2;
      const discs = [disc(c, c, r), ...around.map(([x, y, R]) => disc(c + x, c + y, R))];
      const spokes = add(around.map(([x, y]) => line([[c, c], [c + x, c + y]])));
      return isFill ? add(spokes, discs) : add(cut(spokes, discs), discs.map((one) => outline(one)));
    },
  ),

  // middle, reach and rounding of each star
  motif(
    'Icons',
    { 18: [[8, 8, 6.57, 0.57], [14, 14, 3.02, 0.52]], 24: [[9, 12, 7.5, 0.5], [17.5, 6.5, 4, 0.5], [17.5, 17.5, 4, 0.5]], 30: [[12, 15, 10.5, 0.5], [21.5, 7.75, 4.5, 0.5], [21.5, 22.5, 4.5, 0.5]] } as const,
    (stars, isFill, n) => {
      const shape = add(stars.map(([x, y, reach, r]) => star(x, y, reach, r)));
      return isFill ? shape : keep(shape, line(shape, n === 18 ? 2.28 : 2, { join: 'ROUND' }));
    },
  ),

  motif('SettingsX1', { 18: 8, 24: 10, 30: 13 }, (r, isFill, n) => {
    const [c, wheel] = [n / 2, cog(n / 2, n / 2, r)];
    if (isFill) return cut(wheel, disc(c, c, r * 0.4));
    return n === 24 ? [outline(wheel), ring(c, c, r * 0.4)] : add(outline(wheel), ring(c, c, r * 0.4));
  }),

  // middle and radius of the large wheel; middle, half width and half a tooth of the small one
  motif('SettingsX2', { 18: [7, 11, 5, 13.25, 4.75, 2.75, 1], 24: [9.5, 14.5, 7, 18.5, 5.5, 3.5, 1.25], 30: [12, 18, 9, 22.5, 7.5, 4.5, 1.5] } as const, ([x, y, r, u, v, a, b], isFill) => {
    const q = b + (a - b) * 0.3;
    const way = [[b, -a, 0.4], [b, -q], [q, -b], [a, -b, 0.4], [a, b, 0.4], [q, b], [b, q], [b, a, 0.4], [-b, a, 0.4], [-b, q], [-q, b], [-a, b, 0.4], [-a, -b, 0.4], [-q, -b], [-b, -q], [-b, -a, 0.4]] as const;
    const wheel = cog(x, y, r);
    const large = isFill ? cut(wheel, disc(x, y, r * 0.4)) : add(outline(wheel), ring(x, y, r * 0.4));
    return add(large, outline(move(area(way), u, v)));
  }),

  // the socket's edges, radius of its face, its pin holes; the cord; the plug's edges and its prongs
  motif(
    'PowerOutlet',
    {
      18: { plate: [4, 1, 14, 11], face: 2.5, pin: [1, 0.5], cord: 'M4.3 6.2C2.8 7.4 2.1 8.6 2.1 10.2C2.1 12.8 3.6 14.5 6.2 14.5', plug: [6, 12, 11, 17, 2], prongs: [13, 13.5, 15.5] },
      24: { plate: [6, 2, 18, 14], face: 3, pin: [1, 0.5], cord: 'M6.2 8.1C4.5 8.2 3.55 8.9 3.55 10C3.55 11.6 4.6 12.2 4.6 13.8C4.6 15.2 3.85 15.7 3.85 17C3.85 18.4 5.6 19 8.2 19', plug: [8, 16, 14, 22, 2.5], prongs: [17, 17.5, 20.5] },
      30: { plate: [7.5, 3, 22.5, 18], face: 4, pin: [1.75, 0.75], cord: 'M7.7 10.5C5 10.5 3.5 10.9 3.5 12.2C3.5 14 6 14.6 6 16.5C6 18.6 3.6 19 3.6 20.9C3.6 22.8 6 23.5 10.2 23.5', plug: [10, 20, 17, 27, 3], prongs: [20, 22, 25] },
    } as const,
    ({ plate: [x0, y0, x1, y1], face, pin: [apart, q], cord, plug: [p0, p1, p2, p3, r], prongs: [end, ...levels] }, isFill, n) => {
      const [x, y] = [(x0 + x1) / 2, (y0 + y1) / 2];
      const pins = [disc(x - apart, y, q), disc(x + apart, y, q)];
      const plate = box(x0, y0, x1, y1, corner(n));
      const socket = isFill ? cut(plate, disc(x, y, face)) : add(outline(plate), ring(x, y, n === 30 ? face + 1 : face + 0.5));
      const plug = [outline(box(p0, p1, p2, p3, [r, 0.5, 0.5, r])), levels.map((level) => line([[p2 - 0.5, level], [end - 0.5, level]]))];
      return add(socket, pins, line(cord, 1, { cap: 'BUTT' }), plug);
    },
  ),

  // the ribbon's edges, the depth of its notch and its rounding; the tab's end, foot and corner; left end and heights of the text, its length
  motif(
    'Bookmark',
    {
      18: { body: [4.5, 2, 11.5, 16, 2, 1.5], tab: [13.5, 9.5, 1], text: [0, 0] },
      24: { body: [6, 2, 17, 22, 2.9, 2.5], tab: [20, 13, 2], text: [8, 7, 6.5, 10] },
      30: { body: [7, 2, 21, 28, 2.9, 3], tab: [25, 16.125, 2.5], text: [9.5, 9, 7.5, 11.5] },
    } as const,
    ({ body: [x0, y0, x1, y1, notch, r], tab: [end, foot, R], text: [left, long, ...rows] }, isFill, n) => {
      const c = (x0 + x1) / 2;
      if (n === 18) {
        const d = `M${x1} ${foot}H${end}V${y0 + R}A${R} ${R} 0 0 0 ${end - R} ${y0}H${x0 + r}A${r} ${r} 0 0 0 ${x0} ${y0 + r}V${y1}L${c} ${y1 - notch}L${x1} ${y1}V${y0 + R}A${R} ${R} 0 0 1 ${end - R} ${y0}`;
        const edge: IconShape = { type: 'path', d, stroke: 'theme', strokeLinecap: 'round', strokeLinejoin: 'round' };
        return isFill ? [edge, plain(area([[x0, y0, r], [x1, y0], [x1, y1], [c, y1 - notch], [x0, y1]]))] : edge;
      }
      const ribbon = area([[x0, y0, r], [x1, y0], [x1, y1 + 0.4, 0.5], [c, y1 - notch], [x0, y1 + 0.4, 0.5]]);
      const slot = (end - 1 - x1) / 2;
      const tab = cut(box(x1 - 0.5, y0, end, foot, [0, R, 0.5, 0]), box(x1, y0 + 1, end - 1, foot - 1, [slot, slot, 0, 0]));
      return add(solid(isFill, ribbon, rows.map((y) => pill(left, y - 0.5, left + long, y + 0.5))), tab);
    },
  ),

  motif('NotificationMute', BELLS, ({ y, r, side, rim, half, clapper, ...k }, isFill, n) => {
    const c = n / 2;
    const body = area([[c - r, y - r, r], [c + r, y - r, r], [c + r, side], [c + half - 0.6, rim], [c - half + 0.6, rim], [c - r, side]]);
    const bell = add(solid(isFill, body), pill(c - half, rim - 1, c + half, rim), keep(ring(c, rim, clapper), box(0, rim - 0.1, n, n)));
    const [from, to] = isFill ? k.Fill : k.Outline;
    const parts = strike(bell, from, to);
    return isFill ? add(parts) : parts;
  }),
];
