import type { IconShape } from '../../../app/design-system/icons/IconShape.ts';
import { type Icon, motif, stroked } from '../motif.ts';
import type { SkPath } from '../pathKit.ts';
import { add, area, box, boxOf, cut, disc, inner, keep, line, outline, type Point, pill, ring, solid } from '../shapes.ts';
import { heart } from './emblems.ts';

/** Shoulders, legs and end of a standing figure: its axis and top, how far its shoulders stand apart and their radius, the radius of its round foot and its end. */
type Figure = readonly [x: number, top: number, apart: number, r: number, foot: number, end: number];
const figure = ([x, top, a, r, foot, end]: Figure): SkPath =>
  add(
    area([[x - a, top], [x + a, top], [x + a + r, top + r], [x + foot, end - foot], [x - foot, end - foot], [x - a - r, top + r]]),
    [disc(x - a, top + r, r), disc(x + a, top + r, r), disc(x, end - foot, foot)],
  );

export const motifs: Icon[][] = [
  // head; the backrest's left edge, its top and the height from which it leans; thigh, its thickness, knee and toe; foot of the cushion, the shell's front; stem, half the foot bar and its lower edge
  motif(
    'CapacitySeat',
    {
      18: { head: [6.5, 3.25, 1.75], back: [2.5, 3, 6], thigh: [11.5, 2.5, 11], toe: 13.1, shell: [13.5, 10.6], stem: [7.5, 3, 16] },
      24: { head: [9, 4.5, 2], back: [4.5, 4, 8], thigh: [15, 3, 15.3], toe: 17.8, shell: [17.5, 15], stem: [11, 3.5, 21] },
      30: { head: [10, 5.5, 2.5], back: [5, 5, 10], thigh: [18.5, 3.5, 19.3], toe: 23, shell: [22, 18.6], stem: [13.5, 4, 26] },
    } as const,
    ({ head: [hx, hy, r], back: [x, top, bend], thigh: [under, thick, knee], toe, shell: [floor, front], stem: [stem, half, low] }, isFill, n) => {
      const at = (y: number) => x + 0.5 + 0.364 * (y - bend);
      const [hip, neck, aside] = [under - thick / 2, hy + r + 0.75 + thick / 2, thick / 2 + 1.3];
      const body = keep(line([[at(neck) + aside, neck], [at(hip) + aside, hip], [knee, hip], [toe, low + 0.5]], thick, { join: 'ROUND' }), box(0, 0, n, low));
      const seat = line([[x + 0.5, top + 0.5], [x + 0.5, bend], [at(floor - 0.5), floor - 0.5], [front, floor - 0.5, 0.5], [front, under]], 1, { join: 'ROUND' });
      const base = [box(stem - 0.5, floor - 0.5, stem + 0.5, low - 0.5), pill(stem - half, low - 1, stem + half, low)];
      return add(solid(isFill, body), cut(seat, body), base, solid(isFill, disc(hx, hy, r)));
    },
  ),

  // the shell's edges; the rail's height and left end; the post, half the foot bar and its lower edge
  motif(
    'ChildSeat',
    {
      18: { shell: [4.5, 2, 13.5, 10.5], rail: [12, 3.5, 3.4], post: [9.9, 3, 16] },
      24: { shell: [6.5, 3, 18, 14], rail: [15.5, 5.5, 4.9], post: [12.8, 3.5, 21] },
      30: { shell: [8, 4, 22.5, 17.5], rail: [19.5, 6.5, 5.8], post: [16, 4.875, 26] },
    } as const,
    ({ shell: [x0, y0, x1, y1], rail: [y, left, top], post: [x, half, low] }, isFill, n) => {
      const [w, h, k] = [x1 - x0, y1 - y0, n / 18];
      const at = (u: number, v: number, r: number): Point => [x0 + u * w, y0 + v * h, r * k];
      const shell = area([at(0, 0, 0.4), at(0.44, 0, 1.2), at(0.52, 0.25, 0.8), at(0.42, 0.37, 0.4), at(0.52, 0.66, 0.3), at(1, 0.58, 1), at(1, 1, 0.4), at(0.344, 1, 0.4)]);
      const rail = line([[left, top], [left + 0.364 * (y - top), y], [x1 - 1, y]]);
      const base = [box(x - 0.5, y, x + 0.5, low - 0.5), pill(x - half, low - 1, x + half, low)];
      return add(isFill && n !== 18 ? shell : outline(shell), rail, base);
    },
  ),

  // the pillow's edges, radius of its knobs, how far its sides lie inside them; the crease, its ends and bow; hearts by middle, top, tip and half their width
  motif(
    'Comfort',
    {
      18: { pillow: [1.8, 6.5, 16.06], knob: [1.5, 0.75], crease: [5.5, 9, 13, 0.3], hearts: [[6.5, 2.25, 6.9, 2.55], [11, 4.25, 8.9, 2.55]] },
      24: { pillow: [2.5, 8.5, 20.91], knob: [1.9, 0.9], crease: [6.5, 11, 17.5, 0.4], hearts: [[8.5, 3.25, 7.9, 2.5], [14, 5.9, 11.9, 3.4]] },
      30: { pillow: [3, 9.5, 25.92], knob: [2.4, 1.2], crease: [8.5, 12.5, 21.5, 0.95], hearts: [[11, 2.95, 8.4, 3.05], [17.5, 6.05, 14, 4.4]] },
    } as const,
    ({ pillow: [x0, top, low], knob: [r, dent], crease: [x, y0, y1, bow], hearts }, isFill, n) => {
      const [c, left, right, end] = [n / 2, x0 + dent, n - x0 - dent, low - r];
      const middle = (top + end + r) / 2;
      const body = area(`M${x0 + r} ${top}H${n - x0 - r}L${right} ${top + r}Q${right + 2 * bow} ${middle} ${right} ${end}L${n - x0 - r} ${low - 0.5}Q${c} ${low - 0.1} ${x0 + r} ${low - 0.5}L${left} ${end}Q${left - 2 * bow} ${middle} ${left} ${top + r}Z`);
      const knobs = [x0 + r, n - x0 - r].flatMap((at) => [disc(at, top + r, r), disc(at, end, r)]);
      const pillow = add(body, knobs);
      const fold = line(`M${x} ${y0}Q${x + 2 * bow} ${(y0 + y1) / 2} ${x} ${y1}`);
      const shapes = hearts.map(([at, high, tip, half]) => heart(at, high, tip, half, half * 0.54));
      return cut(add(solid(isFill, pillow, fold), shapes), shapes.map((one) => inner(one)));
    },
  ),

  // the grown-ups and the child between them; heads by height and radius; hands of the left side; where the upper body ends
  motif(
    'Family',
    {
      18: {
        figures: [[4, 5.5, 0.71, 1.25, 1.55, 16], [9, 8, 0.2, 1.25, 1.04, 16], [14, 5.5, 0.71, 1.25, 1.55, 16]], heads: [[3.5, 1.5], [6.19, 1.44], [3.5, 1.5]], waists: [10.38, 11.5, 10],
        arms: [[2.5, 7, 1.5, 11.5], [5.5, 7, 6.5, 11.5], [8, 9, 6.5, 11.5]],
      },
      24: {
        figures: [[5.5, 8, 0.96, 1.5, 2.06, 21], [12, 10.5, 0.45, 1.5, 1.55, 21], [18.5, 8, 0.96, 1.5, 2.06, 21]], heads: [[5, 2], [8.25, 1.75], [5, 2]], waists: [14, 15.5, 14],
        arms: [[3.5, 9.5, 2, 15.5], [7.5, 9.5, 8.5, 15.5], [10.5, 12, 8.5, 15.5]],
      },
      30: {
        figures: [[7, 10, 1.16, 1.75, 2.1, 26.13], [15, 13.5, 0.64, 1.75, 1.59, 26], [23, 10, 1.16, 1.75, 2.1, 26]], heads: [[6.5, 2.5], [10.5, 2], [6.5, 2.5]], waists: [17, 19, 17],
        arms: [[4.5, 12, 2.5, 18.5], [9.5, 12, 10.5, 18.5], [13.13, 15, 10.5, 18.5]],
      },
    } as const,
    ({ figures, heads, waists, arms }, isFill, n): SkPath | (SkPath | IconShape)[] => {
      const bodies = figures.map((one) => figure(one));
      const hands = arms.flatMap(([x0, y0, x1, y1]) => [line([[x0, y0], [x1, y1]]), line([[n - x0, y0], [n - x1, y1]])]);
      const openings = bodies.flatMap((body, index) => {
        const [hollow, y] = [inner(body), waists[index] as number];
        return [keep(hollow, box(0, 0, n, y)), !isFill && keep(hollow, box(0, y + 1, n, n))];
      });
      const people = cut(add(bodies, hands), openings);
      const [left, child, right] = heads.map(([y, r], index) => (isFill ? disc : ring)((figures[index] as Figure)[0], y, r)) as [SkPath, SkPath, SkPath];
      if (isFill || n !== 18) return add(people, left, child, right);
      return [stroked(disc(9, 6.19, 0.94)), add(people, left, right)];
    },
  ),

  // the table's ends and top; the baby's head, the ends of its body and its top; the grown-up's head; back, hip and legs; the arm
  motif(
    'BabyChanging',
    {
      18: { table: [2, 9.5, 11.5], baby: [4, 11, 1.5], mound: [5.9, 9, 9.7], head: [9.75, 2.75, 1.75], back: [[10.9, 5.4, 1.3], [14.2, 4.2, 2.8], [16, 10.2], [12.9, 10.2]], legs: [12.9, 16, 9.2, 16], arm: [[12, 6.6], [12, 9], [10.5, 10.2]] },
      24: { table: [3, 13, 15.5], baby: [5.75, 14.65, 1.75], mound: [8, 12, 13.1], head: [13.25, 4.25, 2.25], back: [[14.5, 7.5, 1.7], [18.5, 5.9, 3.6], [21, 13.4], [17.2, 13.4]], legs: [17.2, 21, 12.4, 21], arm: [[15.7, 8.9], [15.7, 12.2], [14, 13.6]] },
      30: { table: [4, 16.3, 20.3], baby: [7, 19, 2], mound: [9.6, 14.8, 17.2], head: [15.75, 5.75, 2.75], back: [[17.4, 9.8, 2.1], [22.6, 7.9, 4.4], [25.5, 17], [20.6, 17]], legs: [20.5, 25.5, 16, 26.5], arm: [[18.8, 11.6], [18.8, 16], [16.5, 17.9]] },
    } as const,
    ({ table: [x0, x1, y], baby: [bx, by, r], mound: [m0, m1, top], head: [hx, hy, hr], back, legs: [l0, l1, hip, low], arm }, isFill, n) => {
      const mound = area(`M${m0} ${y + 0.5}C${m0 + 0.3} ${top + 0.6} ${(m0 + m1) / 2} ${top} ${m1 - 0.9} ${top}Q${m1} ${top} ${m1} ${top + 0.9}V${y + 0.5}Z`);
      const baby = add(cut(pill(x0, y, x1, y + 1), disc(bx, by, r - 0.5)), ring(bx, by, r), solid(isFill, mound));
      const half = (l1 - l0) / 2;
      const lower = area([[l0, hip, 0.4], [l1, hip, 0.4], [l1 - 0.25, low, half - 0.4], [l0 + 0.25, low, half - 0.4]]);
      const adult = add(outline(area(back)), solid(isFill, lower), line(arm, 1, { r: 0.5, join: 'ROUND' }));
      const face = solid(isFill, disc(hx, hy, hr));
      return n === 18 ? [baby, face, adult] : n === 24 ? [baby, adult, face] : [face, baby, adult];
    },
  ),

  // the device's edges and corner, its slot and light; streams of air by their middle, and their ends
  motif(
    'Aircondition',
    {
      18: { device: [2, 3, 16, 8.5], slot: [4.5, 11.5, 6], air: [5.5, 9, 12.5], y: [10.2, 15.5], bow: 1.2 },
      24: { device: [3, 4, 21, 11], slot: [6, 16, 8], air: [7.5, 12, 16.5], y: [13, 20], bow: 1.6 },
      30: { device: [4, 5, 26, 13.5], slot: [7, 20, 10], air: [9.5, 15, 20.5], y: [16, 25], bow: 2 },
    } as const,
    ({ device, slot: [s0, s1, y], air, y: [top, low], bow }, isFill, n) => {
      const slot = [pill(s0, y, s1, y + 1), disc(s1 + n / 12, y + 0.5, 0.5)];
      const streams = air.map((x) => line(`M${x} ${top}C${x - bow} ${(2 * top + low) / 3} ${x + bow} ${(top + 2 * low) / 3} ${x} ${low}`));
      return add(solid(isFill, boxOf(device, n / 24 + 0.5), slot), streams);
    },
  ),
];
