import type { IconShape } from '../../../app/design-system/icons/IconShape.ts';
import { coloured, motif, plain } from '../motif.ts';
import type { SkPath } from '../pathKit.ts';
import { add, area, box, cut, disc, line, mirror, outline, type Point, pill, ring, solid, toPath } from '../shapes.ts';

/** A heart by its middle, top and tip, half its width, and the radius of its lobes. */
export function heart(c: number, top: number, tip: number, half: number, r: number, round = 0): SkPath {
  const [x, y] = [c - half + r, top + r];
  const [dx, dy] = [c - x, tip - y];
  // where the line from the tip touches the left lobe
  const angle = Math.atan2(dy, dx) + Math.acos(r / Math.hypot(dx, dy));
  const [tx, ty] = [x + r * Math.cos(angle), y + r * Math.sin(angle)];
  return add(disc(x, y, r), disc(2 * c - x, y, r), area([[x, y], [2 * c - x, y], [2 * c - tx, ty], [c, tip, round], [tx, ty]]));
}

/** Points of a seal with `count` tips, the first straight up. */
const tips = (c: number, y: number, count: number, R: number, dent: number) =>
  Array.from({ length: 2 * count }, (_, index): Point => {
    const [angle, radius] = [(index * Math.PI) / count, index % 2 ? dent : R + 0.3];
    return [c + radius * Math.sin(angle), y - radius * Math.cos(angle), index % 2 ? 0 : 0.5];
  });

const plus = (x: number, y: number) => add(pill(x - 1.5, y - 0.5, x + 1.5, y + 0.5), pill(x - 0.5, y - 1.5, x + 0.5, y + 1.5));
const sparkle = (x: number, y: number, r: number) => {
  const q = 0.2 * r;
  return area(`M${x} ${y - r}Q${x + q} ${y - q} ${x + r} ${y}Q${x + q} ${y + q} ${x} ${y + r}Q${x - q} ${y + q} ${x - r} ${y}Q${x - q} ${y - q} ${x} ${y - r}Z`);
};

export const motifs = [
  // radii of the ring; those that the Outline's lines follow
  motif('Departure', { 18: [4, 7.5, 3.5], 24: [5, 9, 4.5], 30: [6, 12, 6], 42: [9.2, 16.5, 9.2] } as const, ([r, R, hole], isFill, n): IconShape | IconShape[] => {
    const c = n / 2;
    if (isFill) return { type: 'circle', cx: c, cy: c, r: (r + R) / 2, stroke: 'theme', strokeWidth: +(R - r).toFixed(1) };
    if (n === 42) return plain(add(ring(c, c, R), ring(c, c, hole + 1)));
    // two lines twice as wide, of which the mask leaves what lies within the ring
    const mask = { type: 'mask', id: 'ring', shapes: [coloured(cut(disc(c, c, R), disc(c, c, hole)), 'white')] } as const;
    return [{ ...mask, shapes: [...mask.shapes] }, { ...plain(add(ring(c, c, R + 1, 2), ring(c, c, hole + 1, 2))), mask: 'ring' }];
  }),

  // tips and dents from the top clockwise, and their rounding
  motif(
    'Favourite',
    {
      18: { r: 0.375, star: [[9, 2], [11, 7], [16, 7.5], [12, 10.5], [13.5, 16], [9, 13], [4.5, 16], [6, 10.5], [2, 7.5], [7, 7]] },
      24: { r: 0.5, star: [[12, 2.5], [14.5, 9.5], [21, 10], [16, 14], [18, 21], [12, 17.5], [6, 21], [8, 14], [3, 10], [9.5, 9.5]] },
      30: { r: 0.625, star: [[15, 2.5], [18.5, 11.5], [27, 12.5], [20.5, 18], [23, 27], [15, 22.5], [7, 27], [9.5, 18], [3, 12.5], [11.5, 11.5]] },
    } as const,
    ({ r, star }, isFill, n) => {
      const core = toPath(star, r, true);
      const rim = line(core);
      if (!isFill) return rim;
      return n === 18 ? [plain(area(core)), rim] : add(rim, area(core));
    },
  ),

  // top, tip and half the width; radius of the lobes; where the dot stands
  motif('Like', { 18: [2.46, 16.9, 6.97, 3.75, []], 24: [3.36, 21.9, 9.12, 4.9, [8, 6]], 30: [3.75, 28.3, 11.85, 6.3, [9, 7]] } as const, ([top, tip, half, r, dot], isFill, n) => {
    const c = n / 2;
    const [x, y, q] = [c - half + r, top + r, r - 2];
    const at = (degrees: number) => `${x - q * Math.cos((degrees * Math.PI) / 180)} ${y - q * Math.sin((degrees * Math.PI) / 180)}`;
    const glint = line(`M${at(-5)}A${q} ${q} 0 0 1 ${at(n === 18 ? 70 : 50)}`);
    return solid(isFill, heart(c, top, tip, half, r, n / 15), glint, dot.length > 0 && disc(dot[0] as number, dot[1] as number, 0.5));
  }),

  // middle, tips, their radius and that of the dents; top, half the width and end of the bar; the dot
  motif(
    'Campaign',
    { 18: [9, 10, 7.6, 5.75, 5.5, 1, 10, 11.5, 1], 24: [12.15, 13, 9.75, 7.7, 7, 1.5, 13.5, 16, 1.5], 30: [15.2, 13, 12.8, 10, 8.5, 2, 18, 20.6, 1.5] } as const,
    ([y, count, R, dent, top, half, end, low, r], isFill, n) => {
      const c = n / 2;
      const seal = area(tips(c, y, count, R, dent));
      const [bar, dot] = [area([[c - half, top, 0.5], [c + half, top, 0.5], [c + 0.35, end, 0.3], [c - 0.35, end, 0.3]]), disc(c, low, r)];
      if (n === 30 && !isFill) return [plain(dot), add(outline(seal), bar)];
      return solid(isFill, seal, bar, dot);
    },
  ),

  // left edge, peak, tops of the corners, ends of the straight sides and point; the tick
  motif(
    'Insurance',
    {
      18: { edges: [2.5, 1, 2.2, 3.2, 9, 17], tick: [[6.5, 8.5], [8.5, 10.5], [12, 7]] },
      24: { edges: [3.5, 2, 3.3, 4.4, 11.5, 22], tick: [[8.5, 11], [11.5, 14], [16.5, 9]] },
      30: { edges: [5, 3, 4.3, 5.6, 14.4, 26.9], tick: [[10, 13.5], [14, 17.5], [21, 10.5]] },
    } as const,
    ({ edges: [x, peak, top, y0, y1, low], tick }, isFill, n) => {
      const [c, r] = [n / 2, y0 - top];
      const [half, high] = [c - x, low - y1];
      const side = (s: 1 | -1) => ({ edge: c + s * half, corner: c + s * (half - r), sag: c + s * half * 0.45, bend: c + s * half * 0.35 });
      const [left, right] = [side(-1), side(1)];
      const shield = area(
        `M${c} ${peak}C${right.bend} ${top - 0.1} ${right.sag} ${top + 0.15} ${right.corner} ${top}Q${right.edge} ${top - 0.1} ${right.edge} ${y0}V${y1}C${right.edge} ${y1 + high * 0.5} ${right.sag} ${low - high * 0.15} ${c} ${low}` +
          `C${left.sag} ${low - high * 0.15} ${left.edge} ${y1 + high * 0.5} ${left.edge} ${y1}V${y0}Q${left.edge} ${top - 0.1} ${left.corner} ${top}C${left.sag} ${top + 0.15} ${left.bend} ${top - 0.1} ${c} ${peak}Z`,
      );
      return solid(isFill, shield, line(tick));
    },
  ),

  // middle and radius of the moon, how far its hollow's middle lies to the upper left, radius of the hollow; the stars
  motif(
    'Night',
    {
      18: { moon: [8.5, 9, 7.5], hollow: [2.8, 7.1], small: [[3.5, 3.5], [8, 7.75]], large: [0, 0, 0] },
      24: { moon: [11.5, 11.5, 9], hollow: [3.4, 8.6], small: [[4.9, 4.9]], large: [10.5, 10, 3] },
      30: { moon: [14, 14.5, 12], hollow: [4.4, 11.3], small: [[6, 5]], large: [12.5, 12.5, 4] },
    } as const,
    ({ moon: [x, y, R], hollow: [away, r], small, large: [u, v, reach] }, isFill, n) => {
      const moon = cut(disc(x, y, R), disc(x - away, y - away, r));
      const dark = cut(disc(x, y, R - 1), disc(x - away, y - away, r + 1));
      const star = n !== 18 && sparkle(u, v, reach);
      return add(isFill ? moon : cut(moon, dark), small.map(([px, py]) => plus(px, py)), star && solid(isFill, star));
    },
  ),

  // the left plates by their edges, the inner one first; half the bar; its end
  motif(
    'Gym',
    {
      18: { plates: [[3, 3.5, 6], [1, 5.5, 4]], half: 0.5, end: 0 },
      24: { plates: [[4.5, 5, 8], [2.5, 7.5, 5.5]], half: 1.5, end: 0 },
      30: { plates: [[6, 6.5, 10], [3.5, 10, 7]], half: 1.5, end: 2 },
    } as const,
    ({ plates, half, end }, isFill, n) => {
      const c = n / 2;
      const [inside, outside] = plates.map(([x, y, x1]) => pill(x, y, x1, n - y)) as [SkPath, SkPath];
      const slots = plates.map(([x, y, x1], index) => pill(x + 1, y + 1, index ? (plates[0][0]) : x1 - 1, n - y - 1));
      const weight = isFill ? add(inside, outside) : cut(add(inside, outside), slots);
      const [x0, x1] = [plates[0][2] - 0.5, plates[1][0]];
      const bar = cut(box(x0, c - half, n - x0, c + half), half > 1 && box(x0, c - 0.5, n - x0, c + 0.5));
      const stub = end > 0 && cut(box(end, c - half, x1 + 0.3, c + half, [0.5, 0, 0, 0.5]), box(x1 - 0.5, c - 0.5, x1 + 0.3, c + 0.5));
      const side = add(weight, stub && cut(stub, add(inside, outside)));
      return add(side, mirror(side, c), cut(bar, inside, mirror(inside, c)));
    },
  ),
];
