import { motif, plain, stroked } from '../motif.ts';
import { add, area, box, cut, disc, inner, keep, line, mirror, move, outline, pill, ring, scale, solid, soft, turn } from '../shapes.ts';

/** A train from the side: body with a slanting nose, windows, a door and the rail below it. */
const TRAINS = {
  18: { x: [1, 17], y: [1.5, 12], r: 1.5, nose: 5, band: [4.5, 7], windows: [2.5, 5, 6, 8.5], rail: 14.5 },
  24: { x: [2, 22.5], y: [3, 15.5], r: 1.5, nose: 6.5, band: [6, 9.5], windows: [4, 7, 8.5, 11.5], rail: 18.5 },
  30: { x: [2, 28], y: [3.5, 20], r: 2, nose: 8.5, band: [7.5, 12], windows: [4.5, 8.5, 10.5, 14.5], rail: 23.5 },
};

/** A vehicle from the front: body, window, lamps and what it stands on. */
interface Front {
  x: [number, number];
  y: [number, number];
  top: number;
  low: number;
  window: [number, number];
  lamp: number;
}

const frontOf = ({ x: [x0, x1], y: [y0, y1], top, low, window: [w0, w1], lamp }: Front, isFill: boolean) => {
  const body = box(x0, y0, x1, y1, [top, top, low, low]);
  const pane = box(x0 + 2, w0, x1 - 2, w1, 0.5);
  const lamps = [x0 + 2 + lamp, x1 - 2 - lamp].map((x) => disc(x, (w1 + y1) / 2, lamp));
  return isFill ? cut(body, pane, lamps) : add(outline(body), outline(box(x0 + 1, w0 - 1, x1 - 1, w1 + 1, 0.5)), lamps);
};

const legs = (x: number, y: number, spread: number, bottom: number) =>
  [-1, 1].map((side) => line([[x + side * spread * 0.6, y], [x + side * spread, bottom]]));

/** A body on wheels, drawn once for the coaches and the car's taller relatives. */
const BUSES = {
  18: { body: [1, 4, 17, 13.5], r: 1, nose: 2.5, wheels: [4.75, 13.25], R: 1.75, y: [6.5, 9.5], win: [[2, 4.5], [5.5, 8], [9, 11.5]], screen: [13.5, 16, 10.5], q: 1.5 },
  24: { body: [1.5, 6, 22.5, 18], r: 1, nose: 2.5, wheels: [6.5, 17.5], R: 2, y: [9, 13], win: [[2.5, 6], [7, 10.5], [11.5, 15]], screen: [18, 21.5, 14.5], q: 1.5 },
  30: { body: [2, 7, 28, 22], r: 1.5, nose: 3.5, wheels: [8.5, 21.5], R: 2.5, y: [10.5, 16], win: [[3, 7.5], [8.5, 13.5], [14.5, 19]], screen: [23, 27, 17.5], q: 2.5 },
};
const COACHES = {
  18: { ...BUSES[18], nose: 4.5, wheels: [4, 7.5, 13.5], R: 1.5, lean: 0.6, base: 13.25 },
  24: { ...BUSES[24], nose: 6, wheels: [5.5, 10, 18], R: 1.75, lean: 1, base: 17.75 },
  30: { ...BUSES[30], nose: 8, wheels: [7, 13, 23], R: 2.25, lean: 1.3, base: 21.75 },
};
type Bus = (typeof BUSES)[18] & { lean?: number; base?: number };

function drawBus({ body: [x0 = 0, y0 = 0, x1 = 0, y1 = 0], r, nose, wheels, R, y, win, screen, q, lean = 0, base }: Bus, isFill: boolean) {
  const [top = 0, bottom = 0] = y;
  const [s0 = 0, s1 = 0, sill = 0] = screen;
  const body = box(x0, y0, x1, y1, [r, nose, r, r]);
  const at = base ?? y1 - 0.5;
  const tyres = wheels.map((x) => disc(x, at, R));
  const hubs = wheels.map((x) => disc(x, at, R - 1));
  const panes = win.map(([a = 0, b = 0]) => area([[a + lean, top], [b + lean, top], [b, bottom], [a, bottom]], 0.2));
  const front = keep(box(s0, top, s1, sill, [0, 0, 0, q]), inner(body));
  if (isFill) return cut(add(body, tyres), panes, front, hubs);
  const band = box(x0, top - 1, (win.at(-1)?.[1] ?? 0) + 1, bottom + 1, [0, 0.5, 0.5, 0]);
  const frame = keep(body, box(s0 - 1, top - 1, s1 + 1, sill + 1, [0, 0, 0, q + 1]));
  return cut(add(outline(body), band, frame, tyres), panes, front, hubs);
}

export const motifs = [
  motif('Bus', BUSES, drawBus),
  motif('ExpressBus', COACHES, drawBus),

  motif('Train', TRAINS, ({ x, y, r, nose, band, windows, rail }, isFill) => {
    const [x0 = 0, x1 = 0] = x;
    const [y0 = 0, y1 = 0] = y;
    const [b0 = 0, b1 = 0] = band;
    const [a = 0, b = 0, c = 0, d = 0] = windows;
    const body = area([[x0, y0, r], [x1 - nose, y0, nose * 0.7], [x1, y1 - 2, r * 1.6], [x1 - 0.5, y1, r], [x0, y1, r]]);
    const screen = keep(box(x1 - nose * 1.05, b0, x1, b1, 0.4), inner(body, isFill ? 1 : 0.5));
    const panes = [box(a, b0, b, b1, 0.4), box(c, b0, d, b1, 0.4), screen];
    const track = pill(x0, rail - 0.5, x1, rail + 0.5);
    return isFill ? add(cut(body, panes), track) : add(outline(body), panes.map((pane) => outline(soft(pane, 0.3))), track);
  }),

  motif<Front & { c: number; foot: number }>(
    'Tram',
    {
      18: { c: 9, x: [4, 14], y: [4, 14], top: 2, low: 1.5, window: [6.5, 9.5], lamp: 0.75, foot: 16.5 },
      24: { c: 12, x: [5.5, 18.5], y: [5.5, 18.5], top: 2.5, low: 2, window: [8.5, 12.5], lamp: 0.9, foot: 21.5 },
      30: { c: 15, x: [7, 23], y: [7, 23], top: 3, low: 2.5, window: [10.5, 15.5], lamp: 1.1, foot: 27 },
    },
    (k, isFill) => {
      const [y0, y1] = k.y;
      const wire = line([[k.c - 2.5, y0 - 2.5], [k.c + 2.5, y0 - 2.5]]);
      return add(frontOf(k, isFill), wire, line([[k.c, y0 - 2.5], [k.c, y0 + 0.5]]), legs(k.c, y1 - 0.5, (k.x[1] - k.x[0]) / 2, k.foot - 0.5));
    },
  ),

  motif<Front & { c: number; R: number }>(
    'Subway',
    {
      18: { c: 9, R: 7.5, x: [5, 13], y: [4, 12.5], top: 2, low: 1, window: [6, 8.5], lamp: 0.65 },
      24: { c: 12, R: 9, x: [7.5, 16.5], y: [6.5, 16], top: 2.5, low: 1, window: [9, 11.5], lamp: 0.75 },
      30: { c: 15, R: 12, x: [9, 21], y: [7.5, 20], top: 3, low: 1.5, window: [10.5, 14.5], lamp: 1 },
    },
    (k, isFill) => {
      const feet = legs(k.c, k.y[1] - 0.5, (k.x[1] - k.x[0]) / 2, k.y[1] + 1.6);
      const disk = disc(k.c, k.c, k.R);
      return isFill ? cut(disk, add(frontOf(k, true), feet)) : add(outline(disk), frontOf(k, false), feet);
    },
  ),

  // hull, house and masts on a wave; drawn at 24 and scaled, then moved
  motif('Ferry', { 18: [0.776, -0.55, -0.55], 24: [1, 0, 0], 30: [1.286, -0.572, -0.072] }, ([k = 1, dx = 0, dy = 0], isFill, n) => {
    const place = (way: string) => move(scale(way, k), dx, dy);
    const hull = place('M2 11.5H22.6L19.6 17.2C17.6 17.2 17.2 16.2 15.2 16.2C13.2 16.2 12.8 17.2 10.8 17.2C8.8 17.2 8.4 16.2 6.4 16.2C5.2 16.2 4.6 16.6 3.8 16.9Z');
    const house = place('M5 12V7.5H8.5V4.5H14.5L17.8 12Z');
    const masts = line(place('M10 2.6V5M12.5 2.6V5'));
    const holes = [7.8, 11.2].map((x) => disc(x * k + dx, 9.4 * k + dy, 0.85 * k));
    const wave = line(place('M2.5 19C5 18 6 18.6 8 19.2C11 19.9 13 18 15 18.6C17 19.2 19 19.6 21.5 18.8'));
    if (!isFill) return add(outline(hull), outline(house), masts, holes, wave);
    const ship = add(hull, outline(house), masts);
    return [...(n === 18 ? [ship, wave] : [plain(ship), plain(wave)]), ...holes.map((hole) => plain(hole))];
  }),

  // seen from above, flying to the upper right; drawn at 24 and scaled
  motif('Airplane', { 18: 0.75, 24: 1, 30: 1.25 }, (k, isFill) => {
    const half = 'M12 1.8C13 1.8 13.6 3 13.6 4.6V9L21.6 14.2V16.2L13.6 13.6V18.2L16.2 20.2V21.8L12 20.6V1.8Z';
    const plane = add(scale(half, k), mirror(scale(half, k), 12 * k));
    const turned = turn(plane, 45, 12 * k, 12 * k);
    const body = turn(scale('M11.3 4.6C11.3 3.6 11.6 2.9 12 2.9C12.4 2.9 12.7 3.6 12.7 4.6V18.8H11.3Z', k), 45, 12 * k, 12 * k);
    return isFill ? cut(soft(turned, 0.35), body) : outline(soft(turned, 0.35));
  }),

  // a vehicle with a warning sign rising through its roof
  motif(
    'AltTransport',
    {
      18: { x: [1, 17], y: [7.5, 14], wheels: [4.5, 13.5], R: 1.75, peak: 1.2, half: 5, low: 10.2 },
      24: { x: [1.5, 22.5], y: [10.5, 19], wheels: [6, 18], R: 2, peak: 2.4, half: 6.5, low: 14 },
      30: { x: [2, 28], y: [13, 24], wheels: [7.5, 22.5], R: 2.5, peak: 2.6, half: 8.5, low: 17.6 },
    },
    ({ x, y, wheels, R, peak, half, low }, isFill, n) => {
      const [x0 = 0, x1 = 0] = x;
      const [y0 = 0, y1 = 0] = y;
      const c = n / 2;
      const sign = area([[c, peak, 1], [c + half, low, 1], [c - half, low, 1]]);
      const gap = area([[c, peak - 2.4, 1.5], [c + half + 1.9, low + 1, 1.5], [c - half - 1.9, low + 1, 1.5]]);
      const tyres = wheels.map((at) => ring(at, y1 - 0.25, R));
      const shell = cut(outline(box(x0, y0, x1, y1 - 0.25, [1.5, 2.5, 1, 1])), gap, wheels.map((at) => disc(at, y1 - 0.25, R)));
      const height = low - peak;
      const stem = pill(c - 0.5, peak + height * 0.36, c + 0.5, peak + height * 0.66);
      const dot = disc(c, peak + height * 0.82, 0.62);
      if (isFill) return add(shell, tyres, cut(sign, stem, dot));
      if (n !== 30) return add(shell, tyres, outline(sign), stem, dot);
      const spot = stroked([[c, peak + height * 0.8], [c, peak + height * 0.8 + 0.5]]);
      return [spot, add(shell, tyres, outline(sign), stem)];
    },
  ),

  // head, then legs and arms; drawn at 24 and scaled, lines 1 wide at every size
  motif('Walk', { 18: [0.75, 10, 3, 1.5], 24: [1, 13.3, 4.5, 2], 30: [1.25, 16.6, 6, 2.5] }, ([k = 1, x = 0, y = 0, r = 0], isFill) => {
    const stride = 'M10 13.6H14.1L15.2 16.2L16.1 20.4A.5 .5 0 0 1 15.7 21L14.5 21.2A.5 .5 0 0 1 13.9 20.8L13.1 17.1L12 15.5L10.5 20.7A.5 .5 0 0 1 9.9 21.1L8.7 20.8A.5 .5 0 0 1 8.3 20.2Z';
    return add(
      isFill ? disc(x, y, r) : ring(x, y, r),
      solid(isFill, scale(stride, k)),
      line(scale('M10.5 14V9.6A1.55 1.6 0 0 1 13.6 9.6V14', k)),
      line(scale('M10.7 8.8L8.3 10.9L7.9 13.8M13.4 8.8L14.7 11.4L16.4 12.5', k), 1, { join: 'ROUND' }),
    );
  }),

  // wheels; grip, saddle and post as lines; the frame's band
  motif(
    'Bicycle',
    {
      18: { wheels: [[4, 11.5], [14, 11.5]], R: 3, grip: [[10, 4], [11.3, 4]], saddle: [[5, 6.6], [5.6, 6], [7.5, 6]], post: [[6.6, 6], [7.3, 8.4]], band: 'M6.9 8.4C8.2 9.2 10.4 9.2 12.8 7.8L13.6 9.8C10.8 12.4 8.4 12.2 6.2 10.2Z' },
      24: { wheels: [[6, 15], [18, 15]], R: 4, grip: [[13, 5.5], [14.8, 5.5]], saddle: [[7, 8.2], [7.6, 7.5], [9.5, 7.5]], post: [[8.6, 7.5], [9.4, 10.4]], band: 'M8.6 10.6C10.6 11.8 13.4 11.6 16.4 9.8L17.2 12C14 15.4 10.8 15.2 7.9 12.4Z' },
      30: { wheels: [[7, 19], [23, 19]], R: 5, grip: [[15.5, 6.5], [18.4, 6.5]], saddle: [[8.5, 10.8], [9.4, 10], [11.5, 10]], post: [[10.4, 10], [11.5, 13.4]], band: 'M11 13.6C13 15 16.6 14.8 20.4 12.4L21.4 15.2C17.4 19.4 13.4 19.2 9.6 15.8Z' },
    } as Record<number, { wheels: [number, number][]; R: number; grip: [number, number][]; saddle: [number, number][]; post: [number, number][]; band: string }>,
    ({ wheels, R, grip, saddle, post, band }, isFill) => {
      const [rear, front] = wheels as [[number, number], [number, number]];
      const rods = [[...grip, front], saddle, [...post, rear]].map((way) => line(way, 1, { join: 'ROUND' }));
      return add(wheels.map(([x, y]) => ring(x, y, R)), solid(isFill, area(band)), rods);
    },
  ),

  ...['Car', 'Taxi'].map((subject) =>
    // a small car from the side, facing right; a taxi has its sign on the roof. Drawn at 24 and scaled
    motif(
      subject,
      { 18: [0.8, -0.6, -0.4], 24: [1, 0, 0], 30: [1.3, -0.6, -1.1] },
      ([k = 1, dx = 0, dy = 0], isFill) => {
        const at = (x: number, y: number, r?: number): [number, number, number?] => [x * k + dx, y * k + dy, r];
        const body = area([at(2, 11.5, 1), at(4.2, 5.5, 1.6), at(13.6, 5.5, 2), at(17.4, 10.4, 1), at(22, 11.6, 2), at(22, 16.8, 1), at(2, 16.8, 1)]);
        const panes = [
          area([at(4.9, 10.2, 0.3), at(5.9, 7, 0.4), at(9, 7, 0.3), at(9, 10.2, 0.3)]),
          area([at(10.4, 10.2, 0.3), at(10.4, 7, 0.3), at(13, 7, 0.6), at(15.4, 10.2, 0.3)]),
        ];
        const wheels = [6.6, 17.4].map((x) => disc(x * k + dx, 16.4 * k + dy, 2.1 * k));
        const hubs = [6.6, 17.4].map((x) => disc(x * k + dx, 16.4 * k + dy, 2.1 * k - 1));
        const sign = subject === 'Taxi' && box(8 * k + dx, 3 * k + dy, 12 * k + dx, 5.8 * k + dy, 0.5);
        if (isFill) return cut(add(body, wheels, sign), panes, hubs);
        return cut(add(outline(body), panes.map((pane) => outline(pane, 0.9)), wheels, sign && outline(sign)), hubs);
      },
      { styles: ['Fill', 'Outline'] },
    ).filter(({ name }) => name !== 'TaxiFill30Icon'),
  ),
];
