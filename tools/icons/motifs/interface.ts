import { motif, plain } from '../motif.ts';
import type { SkPath } from '../pathKit.ts';
import { add, area, box, corner, cut, disc, flip, keep, line, mirror, outline, type Point, pill, ring, scale, solid, strike, toPath, turn, move } from '../shapes.ts';

/** Radius of the round frame by size. */
const ROUND = { 18: 7.5, 24: 9, 30: 12 } as const;
const LETTERS = add(
  // K, then r
  box(0, 0, 0.8, 4),
  area([[2.4, 0], [3.4, 0], [1.9, 1.75], [3.6, 4], [2.6, 4], [1.35, 2.35], [0.7, 3.1], [0.7, 2]]),
  box(4.1, 1.1, 4.85, 4),
  line('M4.48 2.7C4.48 1.8 4.95 1.4 5.8 1.5', 0.75, { cap: 'BUTT' }),
);

/** A ring that turns back from the point of an arrow above nine o'clock; `arms` reach to the right of the point and up. */
const turning = (c: number, r: number, width: number, angle: number, [level, up]: readonly [number, number]): SkPath => {
  const [x, y] = [c - r * Math.cos((angle * Math.PI) / 180), c - r * Math.sin((angle * Math.PI) / 180)];
  return add(line(`M${c - r} ${c}A${r} ${r} 0 1 0 ${x} ${y}`, width), line([[x + level, y], [x, y], [x - up * 0.2, y - up]], width));
};

/** The arcs of a wireless signal about its dot, all as wide as the outermost, which reaches `half` to either side. */
const waves = (c: number, y: number, radii: readonly [number, number, number], half: number, width: number): SkPath => {
  const [s, k] = [half / radii[2], Math.sqrt(1 - (half / radii[2]) ** 2)];
  return add(radii.map((r) => line(`M${c - r * s} ${y - r * k}A${r} ${r} 0 0 1 ${c + r * s} ${y - r * k}`, width)));
};

/**
 * The pencil lies along the rising diagonal: half its width, how far cap, joints and point are from the middle, all
 * measured as a difference of x and y, and the rounding of the cap.
 */
const PENCILS = {
  18: { half: 3, cap: 12, joints: [9], foot: -8, tip: -13, r: 1.125 },
  24: { half: 4, cap: 15, joints: [11], foot: -11, tip: -17, r: 1.5 },
  30: { half: 5, cap: 19, joints: [15, 12], foot: -14, tip: -21, r: 1.875 },
} as const;
function pencil({ half, cap, joints, foot, tip, r }: Omit<(typeof PENCILS)[18 | 24 | 30], 'joints'> & { joints: readonly number[] }, isFill: boolean, n: number): SkPath {
  const at = (side: number, along: number): readonly [number, number] => [(n + side * half + along) / 2, (n + side * half - along) / 2];
  const contour = toPath([at(-1, foot), [...at(-1, cap), r], [...at(1, cap), r], at(1, foot), at(0, tip)], 0, true);
  const edge = line(contour, 1, { join: 'ROUND' });
  const body = add(edge, area(contour));
  const steps = [[10.5, 26], [10.5, 22], [8, 22], [8, 19.5], [4, 19.5]] as const;
  const across = [...joints, ...(n === 30 ? [] : [foot])].map((along) => line([at(-1.4, along), at(1.4, along)]));
  const seams = add(across, n === 30 && line(steps, 1, { join: 'ROUND' }));
  return isFill ? cut(body, seams) : add(edge, keep(body, seams));
}

export const motifs = [
  // weight of the Fill, end of the short arm, corner, end of the long arm
  motif('Checkmark', { 18: [1.5, [4, 9.44], [7.08, 13], [14, 5]], 24: [2, [4, 12.78], [8.92, 19], [20, 5]], 30: [2, [4, 15.56], [10.77, 24], [26, 5]] } as const, ([w, ...way], isFill) =>
    line(way, isFill ? w : 1, { join: 'ROUND' })),

  motif('Hamburger', { 18: 1.5, 24: 1.75, 30: 2 }, (w, isFill, n) => {
    const half = isFill ? w / 2 : 0.5;
    return add([n / 4, n / 2, (n * 3) / 4].map((y) => pill(n / 6, y - half, (n * 5) / 6, y + half)));
  }),

  // radius and middle of the dots, ends of the bars
  motif('List', { 18: [1.5, 2.5, 5.5, 17], 24: [2, 4, 8, 22], 30: [2.5, 5, 10, 27.5] } as const, ([r, x, x0, x1], isFill, n) =>
    solid(isFill, add([n / 4, n / 2, (n * 3) / 4].map((y) => [disc(x, y, r), pill(x0, y - r, x1, y + r)])))),

  motif('Options', { 18: [6, 2], 24: [7.5, 2.5], 30: [9, 3] } as const, ([step, r], isFill, n) =>
    solid(isFill, add([-step, 0, step].map((x) => disc(n / 2 + x, n / 2, r))))),

  motif('Grid', { 18: 2, 24: 3, 30: 4 }, (a, isFill, n) => {
    const tile = box(a, a, n / 2 - 1, n / 2 - 1, corner(n));
    const column = add(tile, flip(tile, n / 2));
    return solid(isFill, add(column, mirror(column, n / 2)));
  }),

  // ends of the tracks; radius of the knobs and where they stand
  motif('Filter', { 18: [2, 2, 5.5, 12.5, 7.5], 24: [3, 2.5, 7.5, 16.5, 10], 30: [4, 3, 9.375, 20.625, 12.5] } as const, ([a, r, ...knobs], isFill, n) => {
    const rows = knobs.map((x, index) => ({ x, y: ((index + 1) * n) / 4 }));
    const sliders = add(rows.map(({ x, y }) => [pill(a, y - 0.5, n - a, y + 0.5), disc(x, y, r)]));
    return isFill ? sliders : cut(sliders, rows.map(({ x, y }) => disc(x, y, r - 1)));
  }),

  // weight of the Fill; distance of the tip from the edges, length of the arms, reach of the shaft
  motif(
    'Expand',
    {
      18: { w: 1.5, Fill: [2.5, 4.5, 5], Outline: [2.5, 4.5, 5] },
      24: { w: 1.75, Fill: [4, 5.5, 6.5], Outline: [3.5, 6, 7] },
      30: { w: 2, Fill: [4.5, 7.5, 8.5], Outline: [4.5, 7.5, 8.5] },
    } as const,
    ({ w, ...k }, isFill, n) => {
      const [m, arm, shaft] = isFill ? k.Fill : k.Outline;
      const width = isFill ? w : 1;
      const arrow = add(line([[n - m - arm, m], [n - m, m], [n - m, m + arm]], width, { join: 'ROUND' }), line([[n - m, m], [n - m - shaft, m + shaft]], width));
      return add(arrow, turn(arrow, 180, n / 2, n / 2));
    },
  ),

  // weight of the Fill; tip of the upper arrow, how far its arms reach back and aside
  motif('ChangeDirection', { 18: [1.5, 4, 5.5, 3, 3], 24: [1.5, 5, 7.5, 4.5, 4], 30: [2, 5, 9, 4.5, 4.5] } as const, ([w, x, y, back, aside], isFill, n) => {
    const width = isFill ? w : 1;
    const arrow = add(line([[x, y], [n - x, y]], width), line([[x + back, y - aside], [x, y], [x + back, y + aside]], width));
    return add(arrow, turn(arrow, 180, n / 2, n / 2));
  }),

  // top of the shaft and height of the base line; weight, tip and the base line's ends
  motif(
    'Download',
    {
      18: { top: 2.5, base: 15, Fill: [1.5, 12.5, 3, 16], Outline: [1, 13, 2.5, 15.5] },
      24: { top: 3.5, base: 20, Fill: [2, 16.5, 3.5, 20.5], Outline: [1, 17.5, 3.5, 20.5] },
      30: { top: 4.5, base: 25.5, Fill: [2, 22, 4.5, 25.5], Outline: [1, 22, 4.5, 25.5] },
    } as const,
    ({ top, base, ...k }, isFill, n) => {
      const [w, tip, x0, x1] = isFill ? k.Fill : k.Outline;
      const [c, arm] = [n / 2, n / 4];
      const arrow = add(line([[c, top], [c, tip]], w), line([[c - arm, tip - arm], [c, tip], [c + arm, tip - arm]], w));
      const ground = line([[x0, base], [x1, base]], w);
      return n === 30 ? [ground, arrow] : add(arrow, ground);
    },
  ),

  // weight of the Fill, radius, and the arms of the Fill and of the Outline
  motif('Refresh', { 18: [1.5, 6.5, 3, 2.5], 24: [2, 8.5, 3.75, 3], 30: [2, 11, 4.5, 3.75] } as const, ([w, r, long, short], isFill, n) => {
    const arm = isFill ? long : short;
    return mirror(turning(n / 2, r, isFill ? w : 1, 42, [arm, arm]), n / 2);
  }),

  // radius, then weight, angle of the point, arms, top of the long hand and reach of the short one
  motif(
    'History',
    {
      18: { r: 7, angle: 32, hand: 2.5, Fill: { w: 1.5, arms: [2.2, 2.4], top: 4 }, Outline: { w: 1, arms: [2.2, 2.4], top: 4 } },
      24: { r: 8.5, angle: 32, hand: 3.5, Fill: { w: 2, arms: [2.7, 2.7], top: 6 }, Outline: { w: 1, arms: [2.25, 2.25], top: 5.5 } },
      30: { r: 11.5, angle: 38, hand: 4, Fill: { w: 2, arms: [3.5, 3.5], top: 6.5 }, Outline: { w: 1, arms: [3, 3], top: 6.5 } },
    } as const,
    ({ r, angle, hand, ...k }, isFill, n) => {
      const { w, arms, top } = isFill ? k.Fill : k.Outline;
      const c = n / 2;
      return add(turning(c, r, w, angle, arms), line([[c, top], [c, c], [c + hand, c + hand]]));
    },
  ),

  // weight of the Fill, radius and arms; two arrows chase each other
  motif('Update', { 18: [1.5, 6, 1.75], 24: [1.75, 8, 2.25], 30: [2, 10, 2.75] } as const, ([w, r, arm], isFill, n) => {
    const [c, width] = [n / 2, isFill ? w : 1];
    const arc = `M${c + r * Math.cos(Math.PI / 6)} ${c - r / 2}A${r} ${r} 0 0 0 ${c - r} ${c}`;
    const arrow = add(line(arc, width), line([[c - r - arm, c - arm], [c - r, c], [c - r + arm, c - arm]], width));
    return add(arrow, turn(arrow, 180, c, c));
  }),

  // left and top edge of the handle; left, top and bottom edge and corner of the lid; left and bottom edge of the body; a slot
  motif(
    'Delete',
    {
      18: { handle: [6, 1], lid: [3.5, 3, 6.5, 0.875], body: [4.5, 17], slot: [7, 8, 14.5] },
      24: { handle: [8.5, 2], lid: [5.5, 4, 8, 1], body: [6.5, 22], slot: [10, 10, 19] },
      30: { handle: [11, 3], lid: [7, 5, 10, 1.125], body: [8.5, 27], slot: [12.5, 12.5, 23.5] },
    } as const,
    ({ handle: [h, top], lid: [l, y0, y1, r], body: [b, low], slot: [s, s0, s1] }, isFill, n) => {
      const R = corner(n);
      const grip = cut(box(h, top, n - h, y0, [R, R, 0, 0]), box(h + 1, top + 1, n - h - 1, y0, [R - 1, R - 1, 0, 0]));
      const lid = cut(box(l, y0, n - l, y1, r), box(l + 1, y0 + 1, n - l - 1, y1 - 1, Math.max(0, r - 1)));
      const slots = [pill(s, s0, s + 1, s1), pill(n - s - 1, s0, n - s, s1)];
      const bin = box(b, y1, n - b, low, [0, 0, R, R]);
      return add(grip, lid, isFill ? cut(bin, slots) : [cut(bin, box(b + 1, y1, n - b - 1, low - 1, [0, 0, R - 1, R - 1])), ...slots]);
    },
  ),

  // reach of the cross
  motif('DeleteCircle', { 18: 2.5, 24: 3, 30: 4.5 }, (a, isFill, n) => {
    const [c, r] = [n / 2, ROUND[n as 18]];
    const cross = add(line([[c - a, c - a], [c + a, c + a]]), line([[c + a, c - a], [c - a, c + a]]));
    if (!isFill) return add(ring(c, c, r), cross);
    return n === 30 ? cut(disc(c, c, r), cross) : [ring(c, c, r), cut(disc(c, c, r - 0.5), cross)];
  }),

  motif('Edit', PENCILS, pencil),

  // a ruler, its corners and the ends of its ticks; it covers the middle of the pencil
  motif(
    'Guidelines',
    {
      18: { ruler: [[5.5, 2.5], [15.5, 12.5], [12.5, 15.5], [2.5, 5.5]], ticks: [[6, 6], [7.125, 7.875], [9, 9], [10.125, 10.875], [12, 12]], joint: 9 },
      24: { ruler: [[7, 3], [21, 16.5], [17, 20.5], [3, 7]], ticks: [[8, 8], [9.5, 10.5], [12, 12], [13.5, 14.5], [16, 16]], joint: 11 },
      30: { ruler: [[9.5, 4.5], [25.5, 20.5], [20.5, 25.5], [4.5, 9.5]], ticks: [[8, 10], [10.5, 11.5], [12, 14], [14.5, 15.5], [16, 18], [18.5, 19.5], [20, 22]], joint: 14 },
    } as const,
    ({ ruler, ticks, joint }, isFill, n) => {
      const k = PENCILS[n as 18];
      const edge = toPath(ruler, 0, true);
      const rim = line(edge, 1, { join: 'ROUND' });
      const marks = ticks.map(([x, y]) => {
        const long = (k.half - 0.6 + x - y) / 2;
        return line([[x, y], [x - long, y + long]]);
      });
      return add(cut(pencil({ ...k, joints: [joint] }, isFill, n), rim, area(edge)), rim, marks);
    },
  ),

  // middle and radius of the small rings, ends of the slash
  motif(
    'Discount',
    {
      18: { rings: [[7, 7.5], [11, 10.5]], r: 1.5, slash: [[7, 11], [11, 7]] },
      24: { rings: [[9, 10], [14.6, 14]], r: 2, slash: [[8.6, 15.2], [15, 8.8]] },
      30: { rings: [[11.5, 12.5], [18.5, 17.5]], r: 2.5, slash: [[11, 19], [19, 11]] },
    } as const,
    ({ rings, r, slash }, isFill, n) => {
      const [c, R] = [n / 2, ROUND[n as 18]];
      const sign = add(line(slash), rings.map(([x, y]) => ring(x, y, r)));
      return isFill ? [ring(c, c, R), cut(disc(c, c, R), sign)] : add(ring(c, c, R), sign);
    },
  ),

  // scale and left upper corner of the letters
  motif('Kroner', { 18: [1, 6.5, 7], 24: [1.5, 8, 9], 30: [1.75, 10.5, 11.5] } as const, ([k, x, y], isFill, n) => {
    const [c, r] = [n / 2, ROUND[n as 18]];
    const letters = move(scale(LETTERS, k), x, y);
    return isFill ? [cut(disc(c, c, r), letters), ring(c, c, r)] : add(ring(c, c, r), letters);
  }),

  // radius; reach of the long hand up and of the short one aside and down, and of the dots
  motif(
    'Time',
    { 18: { r: 7, Fill: [5, 2, 0], Outline: [5, 2.5, 0] }, 24: { r: 9, Fill: [7, 3, 0], Outline: [7, 3, 0] }, 30: { r: 12, Fill: [10, 4, 6.5], Outline: [9, 3.5, 6] } } as const,
    ({ r, ...k }, isFill, n) => {
      const [long, short, dot] = isFill ? k.Fill : k.Outline;
      const c = n / 2;
      const hour = pill(c + 8, c - 0.5, c + 10, c + 0.5);
      const dial = n === 30 && [
        [0, 90, 180].map((angle) => turn(hour, angle, c, c)),
        [[-dot, -dot], [dot, -dot], [dot, dot], [-dot, dot]].map(([x = 0, y = 0]) => disc(c + x, c + y, 0.5)),
      ];
      return solid(isFill, disc(c, c, r), line([[c, c - long + 0.5], [c, c], [c + short, c + short]], 1, { join: 'ROUND' }), dial);
    },
  ),

  // radius; half the push button, its top; half the neck; radius of the hub; half a side button
  motif(
    'Stopwatch',
    { 18: { r: 7, button: [1.75, 0.5], neck: 0.5, hub: 1, side: 0 }, 24: { r: 8.5, button: [2.5, 1.5], neck: 1.5, hub: 1.5, side: 1 }, 30: { r: 12, button: [3, 1], neck: 1.5, hub: 2, side: 1.5 } } as const,
    ({ r, button: [half, top], neck, hub, side }, isFill, n) => {
      const c = n / 2;
      const face = disc(c, c, r);
      const hand = turn(line([[c, c], [c + r * 0.72 - 0.5, c]]), -45, c, c);
      const pointer = n === 18 ? add(hand, disc(c, c, hub)) : add(cut(hand, disc(c, c, hub - 0.5)), ring(c, c, hub));
      const stem = cut(box(c - neck, top + 0.5, c + neck, c - r + 0.5), n !== 18 && box(c - 0.5, top + 1, c + 0.5, c - r));
      const knob = n === 30 ? outline(box(c - side, c - r - 2 * side + 0.5, c + side, c - r + 0.5)) : box(c - side, c - r - side, c + side, c - r + side);
      const knobs = n !== 18 && [-45, 45].map((angle) => cut(turn(knob, angle, c, c), face));
      const inside = n === 30 && ring(c, c, r - (isFill ? 1.5 : 2));
      return add(solid(isFill, face, pointer, inside), pill(c - half, top, c + half, top + 1), stem, knobs);
    },
  ),

  // arms of the corner brackets; a finder's edges, the others follow from them; the lines of the code; dot, block and its notch
  motif(
    'Qr',
    {
      18: { m: 2, arm: 4, eye: [4, 8], q: 0.5, dot: [13.5, 9], block: [11, 12, 14, 14], notch: [12, 12, 13, 13],
        ways: [[[9, 4.5], [9, 9], [4.5, 9]], [[13.5, 10.5], [9.5, 10.5], [9.5, 13.5]], [[11, 9], [11, 10.5]]] },
      24: { m: 3, arm: 5, eye: [5.5, 10.5], q: 0.5, dot: [18, 12], block: [15, 15.5, 18.5, 18.5], notch: [16, 15.5, 17.5, 17.5],
        ways: [[[12, 6], [12, 12], [9.5, 12]], [[6, 12], [7.5, 12]], [[16, 12], [14.5, 12], [14.5, 14]], [[18, 14], [12, 14], [12, 18]], [[14, 18], [15.5, 18]]] },
      30: { m: 4, arm: 6, eye: [7, 13], q: 1, dot: [22.5, 15], block: [19, 19.5, 23, 23], notch: [20, 19.5, 22, 22],
        ways: [[[15, 7.5], [15, 15], [11.5, 15]], [[7.5, 15], [9.5, 15]], [[20.5, 15], [18, 15], [18, 17.5]], [[22.5, 17.5], [15, 17.5], [15, 22.5]], [[17.5, 22.5], [19.5, 22.5]]] },
    } as const,
    ({ m, arm, eye: [e0, e1], q, dot: [x, y], block: [b0, b1, b2, b3], notch: [n0, n1, n2, n3], ways }, isFill, n) => {
      const c = n / 2;
      const bracket = line([[m + arm - 0.5, m + 0.5], [m + 0.5, m + 0.5, corner(n) - 0.5], [m + 0.5, m + arm - 0.5]]);
      const middle = (e0 + e1) / 2;
      const pupil = n === 30 ? box(middle - 1, middle - 1, middle + 1, middle + 1, 0.5) : disc(middle, middle, 0.5);
      const square = box(e0, e0, e1, e1, q);
      const eye = isFill ? cut(square, pupil) : add(cut(square, box(e0 + 1, e0 + 1, e1 - 1, e1 - 1)), pupil);
      const block = box(b0, b1, b2, b3, 0.5);
      return add(
        [0, 90, 180, 270].map((angle) => turn(bracket, angle, c, c)),
        [0, 90, 270].map((angle) => turn(eye, angle, c, c)),
        ways.map((way: readonly Point[]) => line(way, 1, { join: 'ROUND' })),
        disc(x, y, 0.5),
        isFill ? block : cut(block, box(n0, n1, n2, n3)),
      );
    },
  ),

  // weight of the Fill, height and radius of the dot, half the width of the signal; its arcs
  motif(
    'Wifi',
    {
      18: { w: 1.5, r: 1.5, half: 6.7, Fill: [13.5, 4, 7, 10], Outline: [13, 3.5, 6, 8.5] },
      24: { w: 1.75, r: 2, half: 8.9, Fill: [17, 4.5, 8, 11.5], Outline: [17, 4.5, 8, 11.5] },
      30: { w: 2, r: 2.5, half: 11.1, Fill: [22, 6, 11, 16], Outline: [21.5, 6, 10.5, 15] },
    } as const,
    ({ w, r, half, ...k }, isFill, n) => {
      const [y, ...radii] = isFill ? k.Fill : k.Outline;
      const dot = solid(isFill, disc(n / 2, y, r));
      const arcs = waves(n / 2, y, radii, half, isFill ? w : 1);
      return isFill && n === 24 ? [plain(dot), arcs] : add(dot, arcs);
    },
  ),

  motif(
    'NoWifi',
    {
      18: { w: 1.5, dot: [13, 1.5], half: 6.7, arcs: [3.5, 6, 8.5], bar: [[3.5, 15], [13, 3]] },
      24: { w: 1.75, dot: [17, 2], half: 8.95, arcs: [4.5, 8, 11.5], bar: [[4.5, 20.5], [18, 3]] },
      30: { w: 2, dot: [21.5, 2.5], half: 11.2, arcs: [6, 10.5, 15], bar: [[6, 26], [22.5, 4]] },
    } as const,
    ({ w, dot: [y, r], half, arcs, bar: [from, to] }, isFill, n) =>
      add(...strike(waves(n / 2, y, arcs, half, isFill ? w : 1), from, to), solid(isFill, disc(n / 2, y, r))),
  ),
];
