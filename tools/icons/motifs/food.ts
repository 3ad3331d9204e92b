/*
 * Builds six food and drink icons from tables of measurements by size, each drawn as Fill or
 * Outline. Each callback turns its row into a few key positions, makes whole silhouettes from
 * them, and then either cuts details out of the solid shape or adds them to its outline.
 * Neighbouring parts often overlap on purpose, so that joining them leaves no gap. A callback
 * returns one path or a list of them, and the split and order can depend on size and style.
 */
import { type Icon, motif, plain, stroked } from '../motif.ts';
import { add, area, box, boxOf, cut, disc, inner, keep, line, outline, type Point, pill, ring, soft, solid } from '../shapes.ts';

/** A level line with a number of dips. */
const wave = (x0: number, x1: number, y: number, dips: number, deep: number): string => {
  // One dip is two half waves, down and up again: from 12 to 22 with 2 dips, each half is 2.5
  // wide.
  const step = (x1 - x0) / dips / 2;
  const half = (_: unknown, index: number) => {
    const [x, from, to] = [x0 + index * step, y + (index % 2) * deep, y + ((index + 1) % 2) * deep];
    // Both control points sit midway across, at the heights of the two ends, so every half starts
    // and ends level and joins the next without a kink.
    return `C${x + step / 2} ${from} ${x + step / 2} ${to} ${x + step} ${to}`;
  };
  // The result stays a string so that a caller can stroke it or carry it on into a closed area. It
  // ends at the height where it began.
  return `M${x0} ${y}${Array.from({ length: 2 * dips }, half).join('')}`;
};

export const motifs: Icon[][] = [
  // edges of the lid's cap and rim; top, foot and half widths of the cup; the muffin, the height of its dome, the ends of its foot; sprinkles
  motif(
    'Cafe',
    {
      18: { cap: [3, 3.5, 8.5, 5], rim: [2, 5, 9.5, 8], cup: [15, 3.2, 2.25], muffin: [9.5, 7, 16.5], dome: 3.5, foot: [10.5, 15.5], dots: [] },
      24: { cap: [3.5, 4.5, 11.5, 6.5], rim: [2.5, 6.5, 12.5, 9.5], cup: [20, 4, 3], muffin: [12, 9.5, 22], dome: 5, foot: [13.5, 20.5], dots: [[15.5, 12.5], [18, 12]] },
      30: { cap: [5, 5, 13.5, 7.5], rim: [3, 7.5, 15.5, 11], cup: [25, 5.25, 3.75], muffin: [16, 13, 28], dome: 6, foot: [18, 26], dots: [[19.5, 16.5], [22, 15.5], [24, 17]] },
    } as const,
    ({ cap, rim, cup: [low, wide, narrow], muffin: [x0, y0, x1], dome, foot: [f0, f1], dots }, isFill, n) => {
      const [c, y] = [(rim[0] + rim[2]) / 2, y0 + dome];
      // The rim's top is the cap's lower edge. In the Outline the cap goes 1 further down, so that
      // their lines coincide instead of lying side by side.
      const lid = isFill ? [boxOf(cap, 0.5), boxOf(rim, 0.5)] : [outline(box(cap[0], cap[1], cap[2], cap[3] + 1, 0.5)), outline(boxOf(rim, 0.5))];
      const body = area([[c - wide, rim[3] - 1], [c + wide, rim[3] - 1], [c + narrow, low, 0.75], [c - narrow, low, 0.75]]);
      // The cup starts 1 above the rim's foot and loses what the rim covers. In the Fill a strip
      // across the seam closes the notches that the rounded corners of cap and rim leave.
      const cup = add(lid, cut(outline(body), boxOf(rim)), isFill && box(cap[0], cap[3] - 0.5, cap[2], cap[3] + 0.5));
      // Dome and foot overlap by 1 and so merge into a single silhouette.
      const whole = add(box(x0, y0, x1, y, [dome - 1, dome - 1, 1, 1]), area([[x0 + 0.4, y - 1], [x1 - 0.4, y - 1], [f1, low, 0.75], [f0, low, 0.75]]));
      const edge = wave(x0, x1, y - 0.7, n === 18 ? 1 : 2, n === 18 ? 1.2 : 1.4);
      // In the Fill all within the muffin above the wave is hollowed, by closing the wave up to 0
      // and back; what lies below stays solid. The Outline only adds the wave, clipped to the
      // muffin.
      const muffin = isFill ? cut(whole, keep(inner(whole), area(`${edge}V0H${x0}Z`))) : add(outline(whole), keep(whole, line(edge)));
      // Size 18 has no dots, so `first` is undefined there and both spreads below yield nothing.
      const [first, ...others] = dots.map(([x, top]) => ({ cx: x, cy: top, r: 0.5 }));
      const sprinkles = [...(first ? [{ type: 'circle', ...first } as const] : []), ...others.map(({ cx, cy, r }) => plain(disc(cx, cy, r)))];
      if (n === 30) return [...sprinkles, add(cup, muffin)];
      return n === 24 && !isFill ? [cup, ...sprinkles, muffin] : [...sprinkles, cup, muffin];
    },
  ),

  // cup, its round foot, handle; ends of the saucer; strands of steam by their middle, top and foot
  motif(
    'Coffee',
    {
      18: { cup: [2, 7, 13, 14], r: 3.5, handle: [14.5, 9, 2], dish: [2, 14], steam: [[6.3, 3.1, 6], [8.7, 1.4, 6]] },
      24: { cup: [3.5, 10, 18, 19], r: 4.5, handle: [19.5, 12.5, 2.5], dish: [3, 18.5], steam: [[9.5, 4.7, 8.5], [12, 2.3, 8.5]] },
      30: { cup: [4.5, 13, 22.5, 24], r: 5.5, handle: [24.5, 16, 3], dish: [3, 25.5], steam: [[10.5, 5.7, 10.5], [13.5, 2.8, 10.5], [16.5, 5.7, 10.5]] },
    } as const,
    ({ cup: [x0, y0, x1, y1], r, handle: [hx, hy, hr], dish, steam }, isFill, n) => {
      const cup = area([[x0, y0, 0.5], [x1, y0, 0.5], [x1 - 0.7, y1, r], [x0 + 0.7, y1, r]]);
      // The control points swing 1.6 left at a third of the way up and 1.6 right at two thirds,
      // which makes an S. From 8.5 up to 4.7 they lie at about 7.23 and 5.97.
      const strands = steam.map(([x, top, foot]) => line(`M${x} ${foot}C${x - 1.6} ${(top + 2 * foot) / 3} ${x + 1.6} ${(2 * top + foot) / 3} ${x} ${top}`));
      // Cutting the ring by the cup leaves the handle only outside it, and the saucer starts 1
      // below the cup.
      const rest = [cut(ring(hx, hy, hr), cup), pill(dish[0], y1 + 1, dish[1], y1 + 2), strands];
      return isFill && n === 30 ? [outline(cup), add(inner(cup, 0.5), rest)] : add(isFill ? cup : outline(cup), rest);
    },
  ),

  // edges; the column's left side at the top, its right side, arm and base; depth of the brew head and half its widths; the cup's edges and its handle; the dot
  motif(
    'CoffeeMachine',
    {
      18: { edges: [2, 2, 16, 16], column: [3, 6], arm: 2.5, base: 3, head: [2, 1.9, 1], cup: [7.5, 8, 12.5, 1.5], dot: [0.5, 0.5] },
      24: { edges: [3, 3, 20.5, 21], column: [4.5, 8], arm: 3, base: 4, head: [2.5, 2.85, 1.5], cup: [10.5, 11, 16.5, 1.75], dot: [0.75, 0.5] },
      30: { edges: [4, 4, 26, 26], column: [6, 10], arm: 3.5, base: 4.5, head: [3, 3.3, 1.5], cup: [13, 14, 20, 2], dot: [0.75, 0.75] },
    } as const,
    ({ edges: [x0, y0, x1, y1], column: [left, right], arm, base, head: [deep, wide, narrow], cup: [c0, rim, c1, handle], dot }, isFill, n) => {
      // With half the arm's depth as radius, the two corners at its free end meet in a half
      // circle.
      const [under, top, axis, r] = [y0 + arm, y1 - base, (c0 + c1) / 2, arm / 2];
      // The back splays outwards to the foot at the same slope in all sizes, since its rise is
      // tied to its run: at 24, 1.5 aside times 5.67 puts the bend at about 12.5.
      const body = area([[left, y0, 0.5], [x1, y0, r], [x1, under, r], [right, under], [right, top], [x1, top, 0.5], [x1, y1, 0.5], [x0, y1, 0.3], [left, y1 - (left - x0) * 5.67, 2]]);
      const funnel = area([[axis - wide, under - 0.5], [axis + wide, under - 0.5], [axis + narrow, under + deep], [axis - narrow, under + deep]]);
      // The mug sinks 0.5 into the base, so that it stands on it without a gap.
      const mug = box(c0, rim, c1, top + 0.5, [0.5, 0.5, 2, 2]);
      // Both boxes begin 1 inside the mug; taking the smaller from the larger leaves a band 1
      // wide, and the last cut removes what would show within the mug.
      const grip = cut(box(c1 - 1, rim + 1, c1 + handle, top - 1, [0, handle, handle, 0]), box(c1 - 1, rim + 2, c1 + handle - 1, top - 2, [0, handle - 1, handle - 1, 0]), mug);
      const rest = [pill(axis - 0.5, under + deep - 0.5, axis + 0.5, rim + 0.5), outline(mug), grip];
      const light = disc(x0 + 2 - (n === 18 ? 0.25 : 0), y1 - base / 2 - (isFill ? 0 : 0.5 - dot[1] / 2), dot[isFill ? 0 : 1]);
      // Carries the arm's lower line on across the column, which the body's contour alone leaves
      // open.
      const shelf = n !== 18 && box(left, under - 1, right, under);
      const machine = isFill ? cut(add(body, funnel), light) : add(outline(body), shelf, outline(funnel), light);
      const drawing = add(machine, rest);
      return isFill && n === 30 ? [drawing, stroked([[right - 0.5, top + 0.5], [right - 0.5, y1 - 0.5]])] : drawing;
    },
  ),

  // radius; the bite's middle point lies inside the rim; chips by their place from the middle and their radius in the Fill and in the Outline
  motif(
    'Cookies',
    {
      18: { r: 7.5, bite: 1.2, chips: [[-1.5, -3, 1, 1], [-2.5, 1.5, 1, 1], [3, 2, 1, 1]] },
      24: { r: 9, bite: 1.55, chips: [[-2, -4, 1, 1.5], [-4, 2, 1, 1.5], [2, 5, 1, 1.5], [1.75, -0.25, 0.75, 0.75]] },
      30: { r: 12, bite: 2.1, chips: [[-2, -5.5, 1.5, 2], [4, -1, 1.25, 1.5], [-5.5, 4.5, 1.75, 2], [3.75, 6.25, 1.25, 1.75], [-6.25, -1.25, 0.75, 0.75]] },
    } as const,
    ({ r, bite, chips }, isFill, n) => {
      const c = n / 2;
      // Degrees run clockwise from three o'clock because y grows downwards, so -90 is the top.
      const at = (degrees: number, radius: number): Point => [c + radius * Math.cos((degrees * Math.PI) / 180), c + radius * Math.sin((degrees * Math.PI) / 180)];
      const ends = [at(-90, r), at(-55, r - bite), at(-20, r)] as const;
      // The two bites share the middle end, which lies inside the rim, and so a point of dough is
      // left between them.
      const bites = [0, 1].map((index) => {
        const [[ax, ay], [bx, by]] = [ends[index] as Point, ends[index + 1] as Point];
        const [x, y] = [(ax + bx) / 2, (ay + by) / 2];
        // Moving the middle outwards by 12% of its distance from the centre makes the bite
        // shallower than a half circle. At 24 the first has its middle near (14.4, 3.5) and a
        // radius of about 2.66.
        return disc(x + 0.12 * (x - c), y + 0.12 * (y - c), 1.03 * Math.hypot(ax - x, ay - y));
      });
      const cookie = soft(cut(disc(c, c, r), bites));
      // A chip whose last number is 1 or less is a dot in the Outline too, as a ring that small
      // would have next to no hole.
      const drawn = chips.map(([x, y, small, large]) => (isFill || large <= 1 ? disc(c + x, c + y, small) : ring(c + x, c + y, large)));
      return solid(isFill, cookie, drawn);
    },
  ),

  // a fork and a knife: edges and width of both, tines, foot of the yoke, half the handle above and below
  motif(
    'CoffeeCart',
    {
      18: { Fill: [3.7, 1.9, 14.6, 16.1], Outline: [3.9, 3, 14.9, 16.8], fork: 5, knife: 3.6, tines: 3, yoke: 6.5, handle: [0.8, 1.2] },
      24: { Fill: [4.5, 2.7, 19, 21.3], Outline: [5.3, 2.9, 19.3, 21], fork: 7, knife: 4.5, tines: 4, yoke: 8.5, handle: [0.9, 1.5] },
      30: { Fill: [5.8, 3.4, 23.7, 26.6], Outline: [6.1, 4.7, 23.4, 27.2], fork: 8.2, knife: 5.5, tines: 4, yoke: 10.5, handle: [1.1, 1.8] },
    } as const,
    ({ fork, knife, tines, yoke, handle: [narrow, wide], ...k }, isFill, n) => {
      const [x0, y0, x1, y1] = isFill ? k.Fill : k.Outline;
      const [c, r, bend] = [x0 + fork / 2, fork / 2 - 0.2, y0 + yoke];
      const more = isFill ? 0 : 0.5;
      const stem = area([[c - narrow - more, bend - 1], [c + narrow + more, bend - 1], [c + wide + more / 2, y1, 1], [c - wide - more / 2, y1, 1]]);
      const head = box(x0, y0, x0 + fork, bend, [0.5, 0.5, r, r]);
      // The gap starts above the fork so that it is open at the top, and is 1 narrower on each
      // side, which leaves the outer tines.
      const gap = box(x0 + 1, y0 - 1, x0 + fork - 1, bend - (isFill ? 2 : 1), [0, 0, r - 1, r - 1]);
      // Spreads the left edges evenly, the last tine ending at the fork's right edge: 7 wide with
      // 4 tines gives steps of 2. The inner ones stop short of the yoke and float.
      const step = (fork - 1) / (tines - 1);
      const free = Array.from({ length: tines - 2 }, (_, index) => pill(x0 + (index + 1) * step, y0, x0 + (index + 1) * step + 1, bend - (isFill ? 3 : 2.5)));
      const whole = add(head, stem);
      const top = box(x0 + 1, y0 - 1, x0 + fork - 1, y0 + 1.5);
      // The outline of the closed head has a bar along its top. It is cut away with the upper 1.5
      // of the sides, and two pills of length 3 bring the outer tines back with round ends.
      const prongs = isFill ? add(cut(head, gap), stem) : add(cut(outline(whole), top), pill(x0, y0, x0 + 1, y0 + 3), pill(x0 + fork - 1, y0, x0 + fork, y0 + 3));
      const [left, shoulder, grip] = [x1 - knife, y0 + 0.55 * (y1 - y0), x1 - knife * 0.62];
      const edge = `M${x1} ${y0}C${x1 - knife * 0.6} ${y0 + 1} ${left} ${y0 + 0.25 * (y1 - y0)} ${left} ${shoulder}H${grip}`;
      const blade = soft(area(`${edge}L${grip - 0.4} ${y1}H${x1}Z`), 0.4);
      // Only the blade is hollowed, down to 1 above the shoulder, so the handle stays solid in the
      // Fill.
      const hollow = keep(inner(blade), box(0, 0, n, shoulder - 1));
      const knives = isFill ? cut(blade, hollow) : outline(blade);
      if (!isFill) return [add(knives, prongs), add(free)];
      const parts = [plain(add(free)), plain(prongs)];
      return n === 30 ? [knives, ...parts] : [...parts, knives];
    },
    { isScaled: false, canvas: (n, isFill) => (isFill ? [n === 18 ? 19 : n, n] : [n === 30 ? n : n + 1, n === 24 ? n : n + 1]) },
  ),
];
