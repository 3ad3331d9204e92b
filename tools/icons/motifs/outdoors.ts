/*
 * Draws a cottage, city blocks, mountains, trees and a falling leaf as icons, in Fill and Outline
 * at the sizes 18, 24 and 30. A motif pairs a table of coordinates per size with a drawing
 * function, which receives the entry, the style and the size n. The function adds, cuts and
 * intersects simple shapes, then returns one shape or a list that may also hold strokes. Order
 * matters inside a drawing: what lies behind is cut before the front is added, and early returns
 * for one size keep its empty entries away from later steps.
 */
import type { IconShape } from '../../../app/design-system/icons/IconShape.ts';
import { type Icon, motif, plain, stroked } from '../motif.ts';
import type { SkPath } from '../pathKit.ts';
import { add, area, box, boxOf, cut, figure, inner, keep, line, move, outline, type Point, pill, ring, scale, toPath, turn } from '../shapes.ts';

/** The right half of an outline, from the top down, with its mirror image. */
const symmetric = (x: number, half: readonly Point[]): Point[] => {
  // The cast promises at least one point; an empty half would fail on the next line, where
  // first[0] is read.
  const [first] = half as readonly [Point];
  // A first point on the axis is its own mirror image, so it is taken out here and put back once.
  // Only the first is tested: a last point on the axis comes out twice.
  const right = first[0] === x ? half.slice(1) : half;
  // The mirrored points run from the bottom up, so the result is one continuous loop. For x = 11.5
  // the eave [16.2, 13, 0.5] returns as [6.8, 13, 0.5]. A missing radius becomes 0.
  return [...(first[0] === x ? [first] : []), ...right, ...right.toReversed().map(([px, py, r = 0]): Point => [2 * x - px, py, r])];
};

/** The broad-leaved tree's crown through its ends, its outermost points and the notches between its lobes. */
type Crown = readonly [start: Point, left: Point, notch: Point, top: Point, second: Point, right: Point, end: Point];
/**
 * Six cubic curves joined end to end. Their handles are vertical on both sides of the left and
 * right points and horizontal on both sides of the top, so the line is smooth there; at the two
 * notches the direction changes from one axis to the other, which makes the corners. The path
 * stays open, and a caller that needs an area has to close it.
 */
const crownOf = ([s, l, a, t, b, r, e]: Crown): string =>
  `M${s[0]} ${s[1]}C${s[0] - 0.58 * (s[0] - l[0])} ${s[1]} ${l[0]} ${l[1] + 0.55 * (s[1] - l[1])} ${l[0]} ${l[1]}` +
  `C${l[0]} ${l[1] - 0.6 * (l[1] - a[1])} ${l[0] + 0.5 * (a[0] - l[0])} ${a[1]} ${a[0]} ${a[1]}` +
  `C${a[0]} ${a[1] - 0.6 * (a[1] - t[1])} ${t[0] - 0.6 * (t[0] - a[0])} ${t[1]} ${t[0]} ${t[1]}` +
  `C${t[0] + 0.6 * (b[0] - t[0])} ${t[1]} ${b[0]} ${b[1] - 0.6 * (b[1] - t[1])} ${b[0]} ${b[1]}` +
  `C${b[0] + 0.6 * (r[0] - b[0])} ${b[1]} ${r[0]} ${r[1] - 0.6 * (r[1] - b[1])} ${r[0]} ${r[1]}` +
  `C${r[0]} ${r[1] + 0.55 * (e[1] - r[1])} ${e[0] + 0.58 * (r[0] - e[0])} ${e[1]} ${e[0]} ${e[1]}`;

export const motifs: Icon[][] = [
  // tree: middle, apex, ends of its tiers with half their widths; house: apex, eaves and walls; ground, chimney, joints between the logs and window
  motif(
    'Cottage',
    {
      18: { tree: [4.5, 2.7], tiers: [[5.5, 1.5], [8, 2.05], [10.5, 2.5]], house: [11.5, 7, 13], eave: 16.2, wall: 14.5, ground: [2, 16], chimney: [0, 0, 0], joints: [], tip: 0, window: [0, 0, 0, 0] },
      24: { tree: [6.5, 3.7], tiers: [[7.5, 2.2], [10.5, 2.9], [13.5, 3.5]], house: [15, 9.6, 17], eave: 21.4, wall: 19.5, ground: [3, 21], chimney: [16.5, 10.5, 19.5], joints: [13, 15, 17, 19], tip: 12, window: [13.5, 14, 16.5, 19] },
      30: { tree: [8, 3.2], tiers: [[8, 2.7], [12.5, 3.4], [17, 3.95]], house: [18.5, 11.6, 21], eave: 26.4, wall: 24, ground: [4, 26], chimney: [20.5, 12.5, 24], joints: [16, 18.5, 21, 23.5], tip: 15, window: [16.5, 17.5, 20.5, 23.5] },
    } as const,
    ({ tree: [x, top], tiers, house: [c, peak, y], eave, wall, ground: [x0, low], chimney: [left, lid, right], joints, tip, window: [w0, w1, w2, w3] }, isFill, n) => {
      // Each tier gives its widest point, and the first two also a step inwards at the same
      // height, where the next tier begins. At 18 the first tier gives [6, 5.5] and [5.1, 5.5].
      // The last tier needs no step, since its foot is the line across to the mirror image.
      const steps = tiers.flatMap(([end, half], index): Point[] => [[x + half, end], ...(index < 2 ? [[x + half - n / 20, end] as Point] : [])]);
      const crown = toPath(symmetric(x, [[x, top], ...steps]), 0, true);
      // Ends halfway into the floor, which is 1 high, so the two overlap instead of merely
      // touching.
      const trunk = box(x - 0.5, tiers[2][0], x + 0.5, low - 0.5);
      const floor = pill(x0, low - 1, n - x0, low);
      const house = area(symmetric(c, [[c, peak, 0.6], [eave, y, 0.5], [wall, y], [wall, low]]));
      const trees = add(figure(isFill, crown), trunk, floor);
      // Has to come before the details below: at 18 the chimney, joints and window are only zeros
      // and empty lists.
      if (n === 18) return add(trees, isFill ? house : outline(house));
      // The chimney is a wall 1 thick, open at the bottom. Cutting the inner part of the house
      // from it makes it end at the sloping roof.
      const stack = cut(box(left, lid, right, y, [0.5, 0.5, 0, 0]), box(left + 1, lid + 1, right - 1, y), inner(house, 0.5));
      // Clears all of the inside above tip and a band at each joint. A band is n / 12 - 1 high, 1
      // at 24 and 1.5 at 30; with joints 2 and 2.5 apart, the logs between them stay 1 high at
      // both sizes.
      const gaps = keep(inner(house), add(box(0, 0, n, tip), joints.map((at) => box(0, at, n, at + n / 12 - 1))));
      const frame = isFill ? box(w0, w1, w2, w3) : cut(box(w0 - 0.5, w1, w2 + 0.5, w3), box(w0 + 0.5, w1 + 1, w2 - 0.5, w3 - 1));
      // The Outline's window is open, so the logs must be cleared from its whole outer box before
      // the frame goes in; otherwise they would show through the opening.
      const cabin = isFill ? add(cut(house, gaps), frame) : add(cut(house, gaps, box(w0 - 0.5, w1, w2 + 0.5, w3)), frame);
      return add(trees, stack, cabin);
    },
  ),

  // the tall, the right and the low building by their edges, first of the Fill, then of the Outline; the notch in the tall one; slots or stripes
  motif(
    'City',
    {
      18: {
        Fill: [[4, 1, 12, 10], [9, 8, 17, 17], [1, 11, 8, 17]], Outline: [[4, 1, 12, 12], [8, 8, 17, 17], [1, 11, 9, 17]], notch: [8, 7],
        slots: [[6, 3, 12]], windows: [],
      },
      24: {
        Fill: [[5, 2, 15, 14], [12, 11, 22, 22], [2, 15, 11, 22]], Outline: [[5, 2, 15, 16], [11, 11, 22, 22], [2, 15, 12, 22]], notch: [11, 10],
        slots: [[8, 4, 16], [11, 4, 12]], windows: [],
      },
      30: {
        Fill: [[7, 2, 20, 19], [14, 13, 27, 28], [3, 20, 16, 28]], Outline: [[7, 2, 20, 21], [13, 13, 27, 28], [3, 20, 16, 28]], notch: [13, 12],
        slots: [[10, 4, 21], [13, 4, 14]], windows: [[20, 16, 3], [23, 16, 3], [20, 21, 3], [23, 21, 3], [6, 23, 2], [9, 23, 2]],
      },
    } as const,
    ({ notch: [nx, ny], slots, windows, ...k }, isFill, n) => {
      const [tall, right, low] = isFill ? k.Fill : k.Outline;
      const stripes = slots.map(([x, y0, y1]) => box(x, y0, x + 1, y1));
      const panes = windows.map(([x, y, long]) => box(x, y, x + 1, y + long));
      if (isFill) {
        // The notch removes everything right of nx and below ny. It lies 1 left of and 1 above the
        // right building, at 18 [8, 7] against [9, 8], so a gap of 1 separates the two.
        const tower = cut(boxOf(tall, [0.5, 0.5, 0, 0]), box(nx, ny, n, n), stripes);
        // Only at 30 do the low and the right building overlap, from x 14 to 16. There the right
        // one gives way to the low one with a margin of 1.
        const house = cut(boxOf(right, [0, 0.5, 0.5, 0]), n === 30 && box(0, low[1] - 1, low[2] + 1, n), panes);
        const hall = cut(boxOf(low, [0.5, 0, 0, 0.5]), panes);
        if (n === 30) return [plain(tower), house, hall];
        return (n === 18 ? [tower, house, hall] : [tower, hall, house]).map((one) => plain(one));
      }
      // The building in front differs by size. These are the same arrays as right and low, not
      // copies, because shape below tells the buildings apart by reference.
      const [front, back] = n === 30 ? [low, right] : [right, low];
      // only the corners of the whole are round, and the upper one of the building in front
      const shape = (edges: typeof right | typeof low) => boxOf(edges, edges === low ? [1, n === 30 ? 1 : 0, 0, 1] : [n === 18 ? 1 : 0, 1, 1, 0]);
      // Cut with the whole front shape, not just its outline, so no line of the rear building
      // shows through.
      const behind = cut(outline(shape(back)), shape(front));
      // The tower loses only the inner parts of the other two, so its lines run into their walls
      // and join them.
      const tower = cut(add(outline(boxOf(tall, [1, 1, 0, 0])), stripes), inner(shape(front), 0.5), inner(shape(back), 0.5));
      const walls = add(tower, behind, outline(shape(front)));
      return n === 30 ? [...panes.map((one) => plain(one)), walls] : walls;
    },
  ).map((icon) => (icon.name === 'CityFill24Icon' ? { ...icon, name: 'CityFill24x24Icon' } : icon)),

  // feet, apex and snow line of the large peak, then of the small one, which begins on the flank of the large; the sun
  motif(
    'Mountain',
    {
      18: { base: 14.5, large: [3.6, [9.91, 3.4], 16.2], snow: [[6.6, 8.6], [8.3, 10.2], [9.9, 8.3], [11.5, 10], [12.8, 8]], small: [], cap: [], sun: [15.41, 3.5, 2] },
      24: { base: 20.5, large: [3.08, [10.9, 5.8], 18.72], snow: [[7.4, 12.4], [9.2, 14.6], [10.9, 12.2], [12.8, 14.2], [14, 11.6]], small: [[15.41, 14.5], [17.89, 10.3], [22.91, 20.5]], cap: [[16.4, 12.9], [18.3, 15.4], [20.3, 14.8]], sun: [19.91, 5, 2.5] },
      30: { base: 24.5, large: [4.06, [12.41, 7.81], 21.1], snow: [[8.7, 14.6], [10.7, 17.2], [12.6, 14.4], [14.7, 16.9], [16.1, 14]], small: [[17.91, 18], [20.92, 12.76], [27.91, 24.5]], cap: [[19.1, 15.9], [21.1, 18.4], [23.7, 17.6]], sun: [23.41, 6.5, 3] },
    } as Record<number, { base: number; large: [number, Point, number]; snow: Point[]; small: Point[]; cap: Point[]; sun: [number, number, number] }>,
    ({ base, large: [left, apex, right], snow, small, cap, sun: [cx, cy, r] }, isFill, n): (SkPath | IconShape)[] => {
      // Closed across the base; only the apex is rounded, by 0.4.
      const peak = toPath([[apex[0], apex[1], 0.4], [right, base], [left, base]], 0, true);
      const sun = { type: 'circle', cx, cy, r, stroke: 'theme' } as const;
      // Dropping the cap and join attributes leaves the snow line to SVG's defaults, butt ends and
      // mitred corners, unless a parent sets them.
      const { strokeLinecap: _round, strokeLinejoin: _joined, ...butt } = stroked(toPath(snow));
      if (n === 18) {
        // The snow line is kept within the peak, so that its ends don't stick out past the flanks.
        const rim = add(line(peak, 1, { join: 'ROUND' }), keep(line(snow), area(peak)));
        // The body below the snow, filled in the theme colour. It follows the three middle snow
        // points and ends short of the rim: 0.7 in from either foot and 0.2 above the base, at 18
        // from x 4.3 to 15.5 at y 14.3.
        const { strokeLinecap: _cap, strokeLinejoin: _join, ...patch } = stroked(area([[6.95, 9.1], ...snow.slice(1, 4), [12.85, 8.9], [right - 0.7, base - 0.2], [left + 0.7, base - 0.2]]), { fill: 'theme' });
        return isFill ? [rim, sun, patch] : [rim, sun];
      }
      // Valid only past the return for 18, whose small peak is an empty list.
      const [start, top, end] = small as [Point, Point, Point];
      if (!isFill) {
        const { strokeLinecap: _flat, strokeLinejoin: _sharp, ...second } = stroked(toPath(cap));
        // The first stroke starts at the far foot of the small peak, so one path draws the common
        // ground as well as the large peak. The small one is then just an open line from the
        // flank.
        return [stroked(toPath([end, [left, base], [apex[0], apex[1], 0.4], [right, base]])), stroked(toPath([start, [top[0], top[1], 0.4], end])), butt, second, sun];
      }
      /** The inside of a peak above its snow line. */
      const white = (whole: SkPath, way: readonly Point[]) => keep(inner(whole), area([[0, 0], [0, way[0]?.[1] ?? 0], ...way, [n + 1, way.at(-1)?.[1] ?? 0], [n + 1, 0]]));
      const first = add(area(peak), line(peak, 1, { join: 'ROUND' }));
      // In Fill the small peak is a full triangle, its left foot mirrored from the right one: at
      // 24, 2 * 17.89 - 22.91 = 12.87. The part behind the large peak is cut away next.
      const other = toPath([[top[0], top[1], 0.4], end, [2 * top[0] - end[0], base]], 0, true);
      const behind = cut(add(area(other), line(other, 1, { join: 'ROUND' })), line(peak, 3, { join: 'ROUND' }), area(peak));
      return [add(cut(first, white(first, snow)), cut(behind, white(behind, cap)), ring(cx, cy, r + 0.5))];
    },
    { canvas: (n) => [n + 1, n] },
  ),

  // the leafy tree's trunk, its twigs and its crown; the conifer's middle, the right half of its outline, and its foot
  motif(
    'Forest',
    {
      18: {
        trunk: [6.41, 6, 14.5], twigs: [[[6.41, 9], [4.66, 7.5]], [[6.41, 9], [7.91, 8]]],
        crown: [[4.75, 10.47], [1.93, 7.62], [4.04, 5.35], [6.41, 2.5], [9.47, 5.63], [11.39, 8.19], [8.43, 10.5]],
        fir: [[13.41, 0.61, 0.6], [16.92, 5.78, 0.6], [15.77, 6.08], [17.89, 8.86, 0.6], [16.33, 9.18], [18.83, 13, 0.6]], foot: 14.5,
      },
      24: {
        trunk: [9.41, 8.5, 20.5], twigs: [[[9.41, 13], [6.41, 11]], [[9.41, 14.18], [12.91, 11.5]]],
        crown: [[7.42, 15.48], [2.91, 11.35], [5.8, 8.1], [9.41, 4], [13.2, 8.2], [16.39, 12.2], [12.3, 15.6]],
        fir: [[16.615, 2.395, 0.7], [21.16, 9.13, 0.6], [19.54, 9.54], [22.47, 13.41, 0.6], [20.35, 13.84], [23.8, 19, 0.6]], foot: 20.5,
      },
      30: {
        trunk: [11.41, 9.5, 24.5], twigs: [[[11.41, 15.5], [7.91, 13]], [[11.41, 17.27], [15.41, 14.5]]],
        crown: [[8.91, 18.5], [3.38, 13.5], [6.9, 9.5], [10.91, 4.5], [15.9, 10], [19.94, 14.5], [14.91, 18.5]],
        fir: [[20.41, 2.62, 0.6], [25.73, 10.31, 0.6], [23.78, 10.8], [27.3, 15.33, 0.6], [24.74, 15.84], [28.84, 22, 0.6]], foot: 24.5,
      },
    } as Record<number, { trunk: [number, number, number]; twigs: [Point[], Point[]]; crown: Crown; fir: Point[]; foot: number }>,
    ({ trunk: [x, y0, y1], twigs, crown, fir, foot }, isFill, n): (SkPath | IconShape)[] => {
      const [way, middle] = [crownOf(crown), fir[0]?.[0] ?? 0];
      const low = (fir.at(-1)?.[1] ?? 0) - 0.5;
      // Closing the crown gives the mask that hides the conifer behind it; the visible crown line
      // stays open between its ends.
      const hidden = area(`${way}Z`);
      const conifer = area(symmetric(middle, fir));
      const [left, right] = twigs.map((one) => line(one)) as [SkPath, SkPath];
      const trunk = line([[x, y0], [x, y1]]);
      const behind = cut(isFill && n !== 18 ? conifer : outline(conifer), hidden);
      // Begins 0.5 above the conifer's lowest edge, so that the stem overlaps it.
      const stem = line([[middle, low], [middle, foot]]);
      // At 24 both styles share this one shape; they differ only in whether the conifer behind is
      // solid or an outline.
      if (n === 24) return [add(line(way), behind, stem, trunk, left, right)];
      if (n === 30) {
        const front = add(line(way), trunk, left);
        return isFill ? [add(behind, stem), add(front, right)] : [add(behind, stem), front, stroked(toPath(twigs[1]))];
      }
      const { strokeLinejoin: _join, ...edge } = stroked(toPath(way));
      const pole: IconShape = { type: 'line', x1: middle, y1: foot, x2: middle, y2: low, stroke: 'theme', strokeLinecap: 'round' };
      // Only at 18 is the Fill's conifer drawn as an outline with a separate inner area, which
      // needs the same crown mask as the outline.
      return [add(trunk, left, right), edge, behind, ...(isFill ? [plain(cut(inner(conifer, 0.5), hidden))] : []), pole];
    },
    { canvas: (n) => [n + 1, n] },
  ),

  // scale and place of the leaf; the line of its movement, and the dash below
  motif(
    'Autumn',
    {
      18: { k: 0.77, at: [9.6, 8.8], drift: 'M6.5 2.5C5.6 3.1 5.3 4 5.3 5', dash: '' },
      24: { k: 1, at: [13.05, 11.6], drift: 'M9 3.5C7.9 4.2 7.5 5.3 7.5 6.5', dash: 'M15.5 20.5C16.5 20.5 17.2 20.4 18 20' },
      30: { k: 1.3, at: [16.05, 14.6], drift: 'M11.5 3.5C9.7 4.6 9 6.2 9 8', dash: 'M19.5 25.5C20.8 25.5 21.9 25.2 23 24.5' },
    } as const,
    ({ k, at: [x, y], drift, dash }, isFill, n) => {
      const half: Point[] = [[0, -10, 0.9], [2.3, -3.4, 0.3], [4.4, -4.8, 0.5], [8.9, -5, 0.9], [5.3, 0.2, 0.5], [7.2, 4.2, 0.9], [2.2, 3.6, 0.5], [0, 4.6, 0]];
      // Scaling has to come before moving, or the offset would be scaled too. The place is thus
      // where the leaf's origin lands, in icon units.
      const place = (shape: SkPath) => move(scale(shape, k), x, y);
      // Only the blade is turned; the stem and midrib are given in their final slant.
      const leaf = place(turn(area(symmetric(0, half)), -12, 0, 0));
      // Drawn 1 / k wide, so the stroke is 1 again after scaling: at k = 1.3 about 0.77 * 1.3.
      const stem = place(line([[0.8, 3.5], [0.2, 8.9]], 1 / k));
      // An empty path is dropped here, before line has to read it.
      const lines = [drift, dash].filter(Boolean).map((way) => line(way));
      if (!isFill) return add(outline(leaf), stem, place(line([[-0.6, -3], [0.8, 3.5]], 1 / k)), lines);
      if (n !== 24) return [add(leaf, stem), ...lines];
      // The stem is cut by the leaf, since the inner area is a shape of its own here and the stem
      // would otherwise cross it.
      return [plain(inner(leaf, 0.5)), add(outline(leaf), cut(stem, leaf)), ...lines];
    },
  ),
];
