import { type Icon, motif, plain, stroked } from '../motif.ts';
import { add, area, box, corner, cut, disc, figure, keep, line, mirror, outline, type Point, pill, scale, solid, turn } from '../shapes.ts';

/** A house with a pointed roof: its sides, ridge, eaves and floor. */
const house = ([x0, x1, ridge, eaves, floor]: readonly number[], r = 0) => {
  const [left = 0, right = 0, top = 0, y = 0, low = 0] = [x0, x1, ridge, eaves, floor];
  return area([[(left + right) / 2, top, r], [right, y, r], [right, low], [left, low], [left, y, r]]);
};
/** Windows by their left upper corner: holes, or frames around a small opening. */
const panes = (isFill: boolean, places: readonly (readonly [number, number])[]) =>
  add(places.map(([x, y]) => (isFill ? box(x, y, x + 3, y + 3) : outline(box(x, y, x + 3, y + 3, 0.5)))));

/** Arms of the snowflake, root and reach of their twigs; the dots around it by angle and distance. */
const FLAKES = { 18: [6, 3, 1.5, 1.5, 1.5], 24: [8, 4, 2, 2, 1.75], 30: [10.5, 5.5, 3, 2.5, 2] } as const;
const DOTS = [[180, 8.6], [-7, 9.6], [-117, 11], [-62, 9.8], [122, 10], [45, 11.3]] as const;
const winter = (subject: string, styles: string[], drawnAt: (n: number) => number) =>
  motif(subject, { 18: 18, 24: 24, 30: 30 }, (size, isFill) => {
    const n = drawnAt(size);
    const [arm, root, across, along, weight] = FLAKES[n as 18];
    const [c, w] = [n / 2, isFill ? weight : 1];
    const branch = add(line([[c, c], [c, c - arm]], w), line([[c - across, c - root - along], [c, c - root], [c + across, c - root - along]], w));
    const dots = DOTS.map(([angle, away]) => {
      const [a, d] = [(angle * Math.PI) / 180, (away * n) / 24];
      return plain(disc(c + d * Math.cos(a), c + d * Math.sin(a), n === 30 ? 0.625 : 0.5));
    });
    return [add([0, 60, 120, 180, 240, 300].map((angle) => turn(branch, angle, c, c))), ...dots];
  }, { styles, canvas: (n) => [drawnAt(n), drawnAt(n)] });

export const motifs: Icon[][] = [
  // a seedling
  motif('Spring', { 18: 0.75, 24: 1, 30: 1.25 }, (k, isFill, n) => {
    const small = scale('M13.6 17.6C13.4 15.2 15.2 13.8 17.9 14.2C18 16.4 16 18 13.6 17.6Z', k);
    const big = scale('M12.3 11C11.6 7.4 14.6 3.6 19.9 3.7C20.4 8.6 16.6 11.6 12.3 11ZM10.4 14.3C6.6 14.9 3.6 12.6 3.5 9.4C7.2 8.6 10 10.6 10.4 14.3Z', k);
    const stem = line(scale('M12.4 19.8C12.6 18.8 13 18.2 13.6 17.6', k));
    const ground = line(scale('M10.6 19.4C10.2 15.6 10.6 13 12.3 11M5 19.2C8 18 10 20.4 12.5 20.2C15 20 16.5 18.4 19 19.2', k));
    const veins = isFill || line(scale(`M12.3 11L16.2 7.2M10.4 14.3L7 11.9${n === 30 ? 'M13.6 17.6L15.6 16' : ''}`, k));
    const rest = add(figure(isFill, big), ground, veins);
    return isFill && n === 18 ? [stem, stroked(small, { fill: 'theme' }), rest] : add(stem, figure(isFill, small), rest);
  }),

  // the sun behind waves: its radius; where the upright ray begins and its length
  motif('Summer', { 18: [4, 5, 2], 24: [5, 6, 3], 30: [6.125, 7.5, 4] } as const, ([r, near, long], isFill, n) => {
    const [c, k] = [n / 2, n / 24];
    const sea = area(scale('M2 16.6C5 16.6 5.8 14.9 8.3 14.9C10 14.9 11.2 15.8 12.25 16.75C13.2 15.8 14.2 15.2 15.8 14.9L23 14.9V24H2Z', k));
    const waves = line(scale('M2.5 16.6C5 16.6 5.8 14.9 8.3 14.9C11.8 14.9 12.6 18.6 16.5 18.6H18.8M21.5 15.2C19 15.2 17.5 14.6 15.8 14.9C14.4 15.2 13.2 15.8 12.25 16.75M4 19.5C5.6 19.5 6.6 18.4 8 18.6C9.6 18.8 10.2 20.2 11.6 21', k));
    const rays = [-78, -45, 0, 45, 78].map((angle) => turn(pill(c - 0.5, c - near - long + (angle ? 0.5 : 0), c + 0.5, c - near), angle, c, c));
    return add(cut(solid(isFill, disc(c, c, r)), sea), waves, rays);
  }),

  winter('Winter', ['Fill'], (n) => n),
  // the smallest line drawing is that of 24
  winter('Winter', ['Outline'], (n) => Math.max(n, 24)),

  // the book: left edge of its cover, of a page; top of page and cover, their lower outer corners, the spine's ends; the ribbon
  motif(
    'School',
    {
      18: { x: [1.5, 3], top: [3, 5.2], low: [11.5, 13.2], spine: [4.8, 15.2, 15.8], ribbon: [11.5, 2.5, 9.5] },
      24: { x: [2.5, 4], top: [4, 7], low: [15.5, 17.6], spine: [6.4, 20.2, 21], ribbon: [15.5, 3.5, 13] },
      30: { x: [2.5, 4], top: [5, 8.5], low: [19.5, 22], spine: [7.8, 25.3, 26.2], ribbon: [19.5, 4.5, 16] },
    } as const,
    ({ x: [cover, left], top: [top, edge], low: [foot, corner], spine: [s0, s1, point], ribbon: [rx, r0, r1] }, isFill, n) => {
      const c = n / 2;
      const inside = c + 0.5;
      const page = area(`M${left} ${top + 0.5}Q${left} ${top} ${left + 0.5} ${top}C${(left + c) / 2} ${top} ${c - 2} ${top + 0.5} ${inside} ${s0}V${s1}L${left} ${foot}Z`);
      const pages = add(outline(page), mirror(outline(page), c));
      const ribbon = pill(rx - 0.5, r0, rx + 0.5, r1);
      const binding: Point[] = [[cover, edge], [cover, corner], [c, point], [n - cover, corner], [n - cover, edge]];
      if (!isFill) return add(pages, line(binding, 1, { join: 'ROUND' }), ribbon);
      const rim: Point[] = [[left + 0.5, edge + 0.5], ...binding, [n - left - 0.5, edge + 0.5]];
      const bothPages = add(page, mirror(page, c));
      return [stroked(rim), add(cut(area(rim), bothPages), pages, ribbon)];
    },
  ),

  // the tall house behind with its wing; the block and the gabled house in front; the windows of the houses in front and of the tall one
  motif(
    'Town',
    {
      18: { tall: [8, 17, 1, 5.5, 17], gable: [1, 11.5, 9, 12, 17], front: [[4, 12]], back: [[11, 5.5]] },
      24: { tall: [8, 17, 3, 7.5, 22], wing: [3, 12, 17], block: [2, 17, 9], gable: [10, 21, 12.8, 16, 22], front: [[16, 16.5]], back: [[11, 7.5]] },
      30: { tall: [10, 19, 3, 8.6, 27], wing: [3, 13, 18], block: [3, 18, 12], gable: [13, 27, 15, 19, 27], front: [[6, 21], [16, 20], [21, 20]], back: [[13, 9]] },
    } as const,
    ({ tall, wing, block, gable, front, back }, isFill, n) => {
      const floor = gable[4];
      // in lines the houses in front share a wall
      const wall = !block || isFill ? 0 : 1;
      const side = house([gable[0] - wall / 2, gable[1] + wall / 2, gable[2], gable[3], floor], isFill ? 0 : 0.5);
      const low = block && box(block[0], block[1], block[2] + wall * 1.5, floor, [0.75, 0, 0, 0.75]);
      const annex = wing && box(wing[0], wing[1], tall[0] + 1, wing[2] + 1, [0.75, 0, 0, 0]);
      const behind = add(house(tall, n === 18 ? 0 : 0.5), annex);
      const near = add(side, low);
      const [windows, upper] = [panes(isFill, front), panes(isFill, back)];
      if (isFill) {
        const far = cut(behind, near, line(near, 2, { join: 'MITER' }), upper);
        if (n === 18) return [far, cut(side, windows)];
        return n === 24 ? [far, add(low), cut(side, windows)] : [cut(near, windows), far];
      }
      const walls = add(outline(side), low && outline(low));
      const lines = cut(outline(behind), near);
      if (n === 18) return [plain(add(windows, upper)), add(walls, lines)];
      if (n === 24) return add(walls, lines, windows, upper);
      const right = box(tall[1] - 1, tall[3] + 0.3, tall[1], floor);
      return [windows, add(walls, cut(lines, right)), add(keep(lines, right), upper)];
    },
    { canvas: (n, isFill) => [isFill && n > 18 ? n + 1 : n, n] },
  ),

  // the body's edges; half the handle, its top; the clasp's middle, width and rounding in the Fill, its width in the Outline
  motif(
    'Work',
    {
      18: { body: [2, 4.5, 14.5], grip: [3, 2], clasp: [10, 3, 0.7, 3] },
      24: { body: [3, 6, 19], grip: [3.5, 3], clasp: [13.5, 3, 0.5, 4] },
      30: { body: [4, 7.5, 24], grip: [4.5, 3.5], clasp: [17, 4, 0.5, 5] },
    } as const,
    ({ body: [x, top, low], grip: [half, peak], clasp: [y, wide, r, frame] }, isFill, n) => {
      const [c, R] = [n / 2, corner(n)];
      const handle = cut(box(c - half, peak, c + half, top + 0.5, [R, R, 0, 0]), box(c - half + 1, peak + 1, c + half - 1, top, [R - 1, R - 1, 0, 0]));
      const side = top + 0.36 * (low - top);
      const flap = line(`M${x - 1} ${side - 0.4}Q${(x + c) / 2 - 0.5} ${y} ${c} ${y}Q${(n - x + c) / 2 + 0.5} ${y} ${n - x + 1} ${side - 0.4}`);
      const body = box(x, top, n - x, low, R);
      const square = (size: number, round: number) => box(c - size / 2, y - size / 2, c + size / 2, y + size / 2, round);
      if (isFill) return add(handle, cut(body, flap, square(wide, r)));
      return add(handle, outline(body), cut(keep(body, flap), square(frame, 0)), outline(square(frame, 0.5)));
    },
  ),

  motif('Scooter', { 18: 0.75, 24: 1, 30: 1.25 }, (k, isFill, n) => {
    const [r, y, back, front] = [2.5 * k, 17 * k, 4.5 * k, 19.5 * k];
    const wheels = [back, front].map((x) => solid(isFill, disc(x, y, r)));
    const column = line([[11 * k, 4.6 * k], [14.5 * k, 4.6 * k, k], [front, y]], 1);
    const deck = line([[back, y], [13 * k, y]], isFill ? 2 : 1);
    const brace = line(scale('M12.5 17C15.6 17 16.8 15.6 17.6 12.4', k));
    const frame = cut(add(column, deck, brace), [back, front].map((x) => disc(x, y, r - 0.5)));
    return !isFill && n === 30 ? [...wheels, frame] : add(wheels, frame);
  }),

  // a ski's edges, its top and foot, height of the binding; the pole and its ends
  motif(
    'SkiStorage',
    {
      18: { ski: [5.5, 8.5, 1, 15.5], tip: 3.5, binding: [9], pole: [4, 6, 16] },
      24: { ski: [7.5, 11.5, 2, 21], tip: 4.5, binding: [13], pole: [6, 8, 21] },
      30: { ski: [9, 14, 2, 27], tip: 5.5, binding: [15, 19], pole: [6.5, 10, 27] },
    } as const,
    ({ ski: [x0, x1, top, low], tip, binding, pole: [x, p0, p1] }, isFill, n) => {
      const [c, middle] = [n / 2, (x0 + x1) / 2];
      const ski = area(`M${x0} ${low - 0.5}V${top + tip}Q${x0} ${top + 0.3 * tip} ${middle} ${top}Q${x1} ${top + 0.3 * tip} ${x1} ${top + tip}V${low - 0.5}Q${x1} ${low} ${x1 - 0.5} ${low}H${x0 + 0.5}Q${x0} ${low} ${x0} ${low - 0.5}Z`);
      const bars = binding.map((y) => box(x0, y, x1, y + 1));
      const split = n === 30 && box(middle - 0.5, 15.5, middle + 0.5, 19.5);
      const strap = n === 18 ? pill(x - 1, p0, x + 1, p0 + 1) : outline(box(x - 2, p0, x + 0.5, p0 + 3.5, 0.5));
      const basket = p1 - (n === 30 ? 3 : 2);
      const stick = add(pill(x - 0.5, p0, x + 0.5, p1), strap, pill(x - (n === 30 ? 1.5 : 1), basket, x + (n === 30 ? 1.5 : 1), basket + 1));
      const left = add(solid(isFill, ski, bars, split), stick);
      return add(left, mirror(left, c));
    },
  ),

  // the cabinet's edges; the window; the buttons' left edge, size, tops; the slot
  motif(
    'VendingMachine',
    {
      18: { edges: [3, 1, 15.125, 17], pane: [5, 3, 9.5, 12], keys: [10.5, 2.5, 1], tops: [3, 5, 7, 9], slot: [5, 13, 14] },
      24: { edges: [4, 2, 20, 22], pane: [6, 4, 14, 15], keys: [15, 3, 3], tops: [4, 8, 12], slot: [6, 18, 18] },
      30: { edges: [4.5, 2.5, 25.5, 27.5], pane: [7, 4.5, 16.5, 21.5], keys: [18, 4, 4], tops: [4.5, 9.5, 14.5], slot: [7, 22, 24] },
    } as const,
    ({ edges: [x0, y0, x1, y1], pane: [p0, p1, p2, p3], keys: [left, wide, high], tops, slot: [s0, s1, y] }, isFill, n) => {
      const cabinet = outline(box(x0, y0, x1, y1, 0.5));
      const keys = tops.map((top) => (n === 18 ? pill(left, top, left + wide, top + high) : outline(box(left, top, left + wide, top + high))));
      const waves = n === 30 && [12, 15].map((top) => line(`M${p0 + 0.5} ${top}C${p0 + 3.5} ${top - 3} ${p0 + 5} ${top + 2} ${p2 - 0.5} ${top - 1}`, 1, { cap: 'BUTT' }));
      const details = add(outline(box(p0, p1, p2, p3, 0.5)), keys, pill(s0, y - 0.5, s1, y + 0.5), waves);
      return isFill ? [cabinet, cut(box(x0 + 0.5, y0 + 0.5, x1 - 0.5, y1 - 0.5), details)] : add(cabinet, details);
    },
  ),

  // the bottle's sides, top and foot, cap, label and waist; the glass, how much narrower its foot is, and its water
  motif(
    'Water',
    {
      18: { bottle: [2, 9, 2, 16], cap: [1.5, 3], label: [6, 10], waist: 0.6, r: 1.5, glass: [10, 16, 8], foot: 0.5, water: 12 },
      24: { bottle: [3.5, 12, 3, 21], cap: [1.75, 3.5], label: [8, 13], waist: 1, r: 1.5, glass: [13.5, 20.5, 12], foot: 0.5, water: 16 },
      30: { bottle: [3.5, 14.5, 3, 27], cap: [2, 4], label: [10, 17], waist: 1, r: 2, glass: [16.5, 26.5, 15], foot: 1, water: 20 },
    } as const,
    ({ bottle: [x0, x1, top, low], cap: [half, high], label: [l0, l1], waist, r, glass: [g0, g1, rim], foot, water }, isFill) => {
      const [c, neck, step] = [(x0 + x1) / 2, top + high - 1, (low - l1) / 6];
      const right = `C${c + half + 1} ${neck} ${x1} ${neck + 1} ${x1} ${l0 + 0.5}V${l1}C${x1} ${l1 + step} ${x1 - waist} ${l1 + step} ${x1 - waist} ${l1 + 2 * step}C${x1 - waist} ${l1 + 3 * step} ${x1} ${l1 + 3 * step} ${x1} ${l1 + 4 * step}V${low - r}A${r} ${r} 0 0 1 ${x1 - r} ${low}`;
      const side = area(`M${c - 0.1} ${neck}${right}H${c - 0.1}Z`);
      const body = add(side, mirror(side, c));
      const cap = solid(isFill, box(c - half, top, c + half, top + high, [0.5, 0.5, 0, 0]));
      const band = solid(isFill, keep(body, box(x0, l0, x1, l1)));
      const glass = area([[g0, rim, 0.5], [g1, rim, 0.5], [g1 - foot, low, 0.5], [g0 + foot, low, 0.5]]);
      const reach = (g1 - g0) * 0.4;
      const surface = `M${g0} ${water}C${g0 + reach} ${water - 2} ${g1 - reach} ${water + 2} ${g1} ${water}`;
      const air = isFill ? area(`${surface}V${rim}H${g0}Z`) : line(surface);
      return add(outline(body), cap, band, outline(glass), keep(glass, air));
    },
  ),
];
