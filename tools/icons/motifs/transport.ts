/*
 * Draws the icons of vehicles, a walker and a bicycle at sizes 18, 24 and 30, filled or as lines.
 * A table holds the measures by size, and motif hands the matching entry to a drawing function
 * together with isFill and the size n. That function builds a silhouette, derives openings and
 * frames from the same numbers, then joins, cuts and trims them into one path or a list of shapes.
 * Train and tram share the helpers for body, windscreen and frames. The order of the steps
 * matters, because a part added after a cut covers the opening again.
 */
import { motif, plain, stroked } from '../motif.ts';
import type { SkPath } from '../pathKit.ts';
import { add, area, box, cut, disc, inner, keep, line, mirror, outline, pill, ring, scale, solid, soft, turn } from '../shapes.ts';

/** An opening by its left, top, right and bottom edge; a windscreen by its rear edge, top, bottom and round corner. */
type Opening = readonly [number, number, number, number];

/**
 * Buses face right. Body with its rear, nose and lower corners, wheels, side windows, and the windscreen with its round
 * lower corner; the Outline's windows stand in a band that begins at the rear.
 */
const BUSES = {
  18: { body: [1, 4, 17, 13.5], corners: [1, 2.5], wheels: [4.75, 13.25], R: 1.75, q: 1.5,
    Fill: { windows: [[2, 4.5], [5.5, 8], [9, 11.5]], y: [6.5, 9.5], screen: [13.5, 6.5, 16, 10.5] },
    Outline: { windows: [[2, 4.5], [5.5, 8], [9, 11]], y: [7, 9.5], screen: [14, 7, 16, 10] } },
  24: { body: [1.5, 6, 22.5, 18], corners: [1, 2.5], wheels: [6.5, 17.5], R: 2, q: 1.5,
    Fill: { windows: [[2.5, 6], [7, 10.5], [11.5, 15]], y: [9, 13], screen: [18, 9, 21.5, 14.5] },
    Outline: { windows: [[2.5, 6], [7, 10.5], [11.5, 15]], y: [9, 13], screen: [18.5, 9, 21.5, 14] } },
  30: { body: [2, 7, 28, 22], corners: [1.5, 3.5], wheels: [8.5, 21.5], R: 2.5, q: 2.5,
    Fill: { windows: [[3, 7.5], [8.5, 13.5], [14.5, 19]], y: [10.5, 16], screen: [23, 10.5, 27, 17.5] },
    Outline: { windows: [[3, 7.5], [8.5, 13.5], [14.5, 19]], y: [11, 16], screen: [23, 11, 27, 17] } },
} as const;

/**
 * Coaches lean forward. The windows' left and right ends along their upper and along their lower edge; the windscreen's
 * rear edge from its top to its bottom with the rounding of its two corners. In the Outline, band and frame likewise.
 */
const COACHES = {
  18: { body: [1, 4, 17, 13.5], corners: [1.5, 3.5, 1, 1], wheels: [4.25, 7.25, 13.25], R: 1.75,
    Fill: { y: [6, 9], windows: [[2, 4.86, 2, 4.11], [5.89, 8.36, 5.14, 7.61], [9.39, 11.86, 8.64, 11.11]], screen: [13.91, 6, 13.11, 10, 0.5, 0.5] },
    Outline: { y: [7, 9], windows: [[2, 4.41, 2, 4.08], [5.42, 7.91, 5.09, 7.58], [8.92, 11.41, 8.59, 11.08]], screen: [14.43, 7, 14.08, 9.5, 0, 0],
      band: [12.59, 6, 11.92, 10, 1, 1], frame: [13.57, 6, 12.92, 10.5, 1, 1] } },
  24: { body: [1.5, 6, 22.5, 18], corners: [1.5, 4.5, 1, 1], wheels: [5, 9, 18], R: 2,
    Fill: { y: [8.5, 12.5], windows: [[2.5, 6.39, 2.5, 5.59], [7.41, 11.39, 6.61, 10.59], [12.41, 15.89, 11.61, 15.09]], screen: [18.42, 8.5, 17.59, 13.5, 0.5, 0.5] },
    Outline: { y: [9, 12.5], windows: [[2.5, 6.88, 2.5, 6.1], [7.9, 11.38, 7.12, 10.6], [12.4, 15.88, 11.62, 15.1]], screen: [19.42, 9, 18.6, 13.5, 0, 0.5],
      band: [17.12, 8, 15.9, 13.5, 1, 1], frame: [18.58, 8, 17.4, 14.5, 1, 1.5] } },
  30: { body: [2, 7, 28, 22], corners: [1.5, 5.5, 1.5, 1.5], wheels: [6, 11, 23], R: 2.5,
    Fill: { y: [10.5, 15], windows: [[3, 8.4, 3, 7.58], [9.42, 14.4, 8.6, 13.58], [15.42, 19.9, 14.6, 19.08]], screen: [22.94, 10, 22.07, 16.5, 1, 1] },
    Outline: { y: [10.5, 15], windows: [[3, 8.4, 3, 7.58], [9.42, 14.4, 8.6, 13.58], [15.42, 19.9, 14.6, 19.08]], screen: [23.93, 10.5, 23.08, 16, 0, 0.5],
      band: [21.1, 9.5, 19.92, 16, 1, 1], frame: [23.07, 9.5, 21.92, 17, 1, 1.5] } },
} as const;
/**
 * The edge runs from (x0, y0) at the top to (x1, y1) at the bottom, and r0 and r1 round these two
 * ends. In the coaches' tables x0 is the larger x, so the edge leans towards the front: the Fill's
 * windscreen at 18 starts at 13.91 above and at 13.11 below.
 */
type Slant = readonly [x0: number, y0: number, x1: number, y1: number, r0: number, r1: number];

/** What lies in front of a slanting edge, or behind it. */
const ahead = ([x0, y0, x1, y1, r0, r1]: Slant, to: number) => area([[x0, y0, r0], [to, y0], [to, y1], [x1, y1, r1]]);

/**
 * Train and tram share rear end, roof, floor and rail. The front slants by `angle`, with the given rounding at the roof
 * and at the floor. Openings of the Fill, then of the Outline, whose frames take the body's walls as theirs.
 */
const TRAINS = {
  18: { x: [1, 17], y: [4, 13], angle: 45, bend: 4, nose: 3, rail: 15, arm: 2.5,
    Fill: { windows: [[2, 6.5, 5, 9.5], [6, 6.5, 9, 9.5]], screen: [10.5, 6, 9.5, 0.5] },
    Outline: { windows: [[2, 7, 5, 9.5], [6, 7, 9, 9.5]], screen: [12, 7, 9.5, 0.5] } },
  24: { x: [2, 22.5], y: [6, 17], angle: 38, bend: 4.5, nose: 3.9, rail: 19, arm: 3,
    Fill: { windows: [[3, 9, 7, 13], [8, 9, 12, 13]], screen: [14.5, 8.5, 13, 0.5] },
    Outline: { windows: [[3, 9, 7, 13], [8, 9, 12, 13]], screen: [15, 9, 13, 1] } },
  30: { x: [2, 28], y: [7, 22], angle: 45, bend: 5, nose: 4.7, rail: 24, arm: 3.5,
    Fill: { windows: [[3, 11, 8.5, 16.5], [9.5, 11, 15, 16.5]], screen: [17.5, 10.5, 16.5, 0.5] },
    Outline: { windows: [[3, 11, 8, 16.5], [9, 11, 14, 16.5]], screen: [18, 11, 16.5, 1] } },
} as const;
/**
 * Window and door are left, top, right, bottom, but the screen is left, top, bottom, rounding, as
 * the body sets its right side. The door ends 1 above the floor at every size (12 against 13 at
 * 18), which leaves a sill.
 */
const TRAMS = {
  18: { x: [1, 17], y: [4, 13], angle: 76, bend: 2.5, nose: 2.3, rail: 15, bar: 4.5, arm: 1.5,
    Fill: { window: [2, 6, 6, 9.5], door: [7, 6, 10, 12], screen: [11, 6, 9.5, 0.5] },
    Outline: { window: [2, 7, 5, 9.5], door: [8, 6.5, 10, 12], screen: [13, 7, 9.5, 0.5] } },
  24: { x: [2, 22], y: [6, 17], angle: 78, bend: 2.5, nose: 2.5, rail: 20, bar: 5.5, arm: 2,
    Fill: { window: [3, 9, 9, 13], door: [10.5, 9, 13.5, 16], screen: [15, 8.5, 13, 1] },
    Outline: { window: [3, 9, 8, 13], door: [11, 9, 14, 16], screen: [17, 9, 13, 1] } },
  30: { x: [2, 28], y: [7, 22], angle: 75, bend: 2.5, nose: 3.2, rail: 24, bar: 6.5, arm: 3,
    Fill: { window: [3, 11, 11, 17], door: [12.5, 11, 17.5, 21], screen: [19, 11, 17, 1.5] },
    Outline: { window: [3, 11, 10, 17], door: [13, 11, 17, 21], screen: [20, 11, 17, 1.5] } },
} as const;

/**
 * What carriage needs from a train's or tram's entry. The second x is the foremost point after
 * rounding, not the corner before it; angle is in degrees between floor and front and must not be
 * 0, as the code divides by its tangent.
 */
interface Carriage {
  x: readonly [number, number];
  y: readonly [number, number];
  angle: number;
  bend: number;
  nose: number;
}
/**
 * Builds the body as four corners, of which the front two are derived, so that the rounded nose
 * ends exactly at x1 whatever the angle and rounding are.
 */
function carriage({ x: [x0, x1], y: [y0, y1], angle, bend, nose }: Carriage): SkPath {
  const slope = (angle * Math.PI) / 180;
  // A rounding of radius r in a corner of this angle has its middle r / tan(angle / 2) behind the
  // corner and reaches r forward again, so the corner must lie beyond x1 by the difference. For
  // the train at 18 that is 3 * (2.414 - 1) = 4.24, which puts it at 21.24.
  const foot = x1 + nose * (1 / Math.tan(slope / 2) - 1);
  // The roof's corner lies behind the foot by height / tan(angle). For the train at 18 the height
  // is 9 and the tangent 1, so it stands at 21.24 - 9 = 12.24.
  return area([[x0, y0, 1], [foot - (y1 - y0) / Math.tan(slope), y0, bend], [foot, y1, nose], [x0, y1, 1]]);
}
/** The windscreen reaches to the front, which the body cuts off. */
const screenOf = ([x0, y0, y1, r]: Opening, n: number) => box(x0, y0, n, y1, [r, 0, 0, 0]);
/**
 * A rim 1 wide to the left, above and below the windscreen. It has no right side: both boxes run
 * on to n, and the caller trims the rim to the body, whose outline closes it. The inner rounding
 * is 1 less than the outer one and stops at 0, so 0.5 gives a square inner corner.
 */
const screenFrame = ([x0, y0, y1, r]: Opening, n: number) =>
  cut(box(x0 - 1, y0 - 1, n, y1 + 1, [r, 0, 0, 0.5]), box(x0, y0, n, y1, [Math.max(0, r - 1), 0, 0, 0]));
/**
 * Here the four numbers are left, top, right, bottom, unlike in the two windscreen helpers. The
 * frame below reaches 1 further on each side and is still full; callers cut the openings out after
 * joining the frames. The train's windows stand 1 apart, so neighbouring frames overlap into a
 * single bar.
 */
const open = ([x0, y0, x1, y1]: Opening) => box(x0, y0, x1, y1);
const frame = ([x0, y0, x1, y1]: Opening) => box(x0 - 1, y0 - 1, x1 + 1, y1 + 1, 0.5);

/** Of the ship: its outline without the keel, the keel's and the wave's crests and troughs, the deck and what it carries. */
const FERRIES = {
  18: {
    stern: 'M1 8V10.88C1 12.2 1.6 13 2.6 13', keel: [[2.6, 13], [4.4, 12.7], [8.2, 13.58], [11.8, 12.75], [13.74, 13]],
    rest: 'C15 13 16.05 12.3 16.41 10.92L16.99 8.62C17.08 8.3 16.85 8 16.5 8H14.86L13.56 4.1C13.44 3.73 13.1 3.5 12.73 3.5H9.15C7.95 3.5 8.6 5.5 7 5.5H5.5C5.37 5.5 5.24 5.55 5.15 5.65L3.29 7.5H1.5C1.22 7.5 1 7.72 1 8Z',
    masts: [[9.5, 1], [11.5, 2]], roof: 4, deck: [10, 9.5, 12, 8], ports: [7.5, 9.5, 8, 0.5],
    wave: [[1.5, 14.5], [4.05, 14.03], [8, 14.84], [12.04, 14.09], [14.1, 14.5]],
  },
  24: {
    stern: 'M2 11.5V14.5C2 16 2.6 17 3.6 17', keel: [[3.6, 17], [5.7, 16.74], [11, 17.89], [16.3, 16.78], [18.27, 17]],
    rest: 'C20 17 21.15 16.1 21.62 14.51L22.48 11.64C22.58 11.32 22.34 11 22 11H19.5L17.59 5.66C17.45 5.26 17.08 5 16.65 5H12.7C11.2 5 12 7.5 10 7.5H7.5C7.34 7.5 7.19 7.58 7.09 7.71L4.74 11H2.5C2.22 11 2 11.22 2 11.5Z',
    masts: [[13, 2], [15, 3]], roof: 5.5, deck: [13, 13, 16, 11], ports: [8.8, 11.8, 11, 0.8], window: [15, 8, 9],
    wave: [[2.5, 19], [5.5, 18.4], [11, 19.44], [16.5, 18.4], [19.5, 19]],
  },
  30: {
    stern: 'M2 14.5V19.5C2 21.3 2.7 22.47 3.84 22.47', keel: [[3.84, 22.47], [7.7, 21.89], [13.7, 23], [19.5, 21.92], [22.8, 22.5]],
    rest: 'C24.9 22.5 26.25 21.6 26.83 19.59L28.47 14.66C28.58 14.33 28.34 14 28 14H24.85L22.12 6.73C21.95 6.29 21.54 6 21.07 6H16.25C14.3 6 15.3 9.5 13 9.5H9C8.87 9.5 8.74 9.55 8.65 9.65L5.29 13H3.5C2.67 13 2 13.67 2 14.5Z',
    masts: [[17, 2.5], [19, 4]], roof: 6.5, deck: [16.5, 16.5, 20, 14], ports: [10.5, 14.5, 13.5, 1], window: [18.5, 9.5, 11.5],
    wave: [[3.5, 24.5], [7.7, 23.53], [13.5, 24.84], [19.5, 23.65], [23, 24.5]],
  },
} as const;

/**
 * Small cars that face right: body, its floor, the line below the windows, the post between them, wheels, lamp with its end
 * in the Fill and in the Outline, door handle, and a taxi's sign on the roof.
 */
const CARS = {
  18: {
    body: [[1, 12.5, 0.5], [1, 7.9, 0.8], [2.6, 7.1], [3.9, 4, 0.8], [10.75, 4, 1], [13.4, 7.4, 0.5], [17, 8, 1.4], [17, 12.5, 0.5]],
    floor: 12.5, belt: 7, post: 6.25, wheels: [4.5, 13, 2], lamp: [9.5, 15.25, 14.5], handle: [], sign: [5, 9.5, 2, 4],
  },
  24: {
    body: [[2, 16.5, 0.75], [2, 10.8, 1], [3.7, 9.9], [5.3, 5.5, 1], [14.15, 5.5, 1.5], [17.7, 10, 0.75], [22, 10.6, 1.6], [22, 16.5, 0.75]],
    floor: 16.5, belt: 9.5, post: 8.5, wheels: [6.5, 17.5, 2.5], lamp: [12.5, 19.75, 19.5], handle: [[9.5, 2.5]], sign: [7, 12.5, 3, 5.5],
  },
  30: {
    body: [[2, 20, 1], [2, 13.2, 1.2], [4.2, 12.1], [6, 6.5, 1.2], [17.05, 6.5, 2], [22.95, 12.4, 1], [28, 13, 2], [28, 20, 1]],
    floor: 20, belt: 11.8, post: 11, wheels: [7, 22, 3], lamp: [15, 25.25, 25], handle: [[12.5, 3]], sign: [8.5, 15, 3.5, 6.5],
  },
} as const;

/** A curve that runs level through every crest and trough. */
const swell = (points: readonly (readonly [number, number])[]) =>
  points.slice(1).map(([x, y], index) => {
    // Because the first point is sliced off, the same index in the full list is the point before.
    // The fallbacks only satisfy the type; a list of one point gives an empty string.
    const [px = 0, py = 0] = points[index] ?? [];
    // Both control points lie halfway across, each at the height of its own end, which makes the
    // curve level at both ends. From (2.6, 13) to (4.4, 12.7) this gives C3.5 13 3.5 12.7 4.4
    // 12.7. There is no M, so the path before it must already end at the first point.
    return `C${(px + x) / 2} ${py} ${(px + x) / 2} ${y} ${x} ${y}`;
  }).join('');

/**
 * A motif call yields a list, which is why its result can be filtered by name. Car and Taxi come
 * from one map and are spread here, so that they sit in this array like the other subjects.
 */
export const motifs = [
  motif('Bus', BUSES, ({ body: [x0, y0, x1, y1], corners: [r, nose], wheels, R, q, ...k }, isFill) => {
    const { windows, y, screen: [s0, s1, s2, s3] } = isFill ? k.Fill : k.Outline;
    const body = box(x0, y0, x1, y1, [r, nose, r, r]);
    // The middle of a wheel lies 0.5 above the body's lower edge. Called with R for the tyre and
    // with R - 1 for the hole in it, this leaves a tyre 1 wide.
    const disks = (radius: number) => wheels.map((x) => disc(x, y1 - 0.5, radius));
    // The windscreen is trimmed to the inside of the body so that the front wall survives around
    // the rounded nose.
    const openings = [windows.map(([a, b]) => box(a, y[0], b, y[1])), keep(box(s0, s1, s2, s3, [0, 0, 0, q]), inner(body)), disks(R - 1)];
    if (isFill) return cut(add(body, disks(R)), openings);
    // One plate behind all side windows, 1 larger above, below and in front. Once the windows are
    // cut out, its remains are the frames: at 18 the gap from 4.5 to 5.5 becomes a bar 1 wide.
    const band = box(x0, y[0] - 1, windows[2][1] + 1, y[1] + 1, [0, 0.5, 0.5, 0]);
    // The rounding grows by 1 along with the edges, so the frame keeps its width around the
    // corner.
    const pane = keep(body, box(s0 - 1, s1 - 1, s2 + 1, s3 + 1, [0, 0, 0, q + 1]));
    // The openings go last: the holes of the wheels must also remove the floor line of the
    // outline, which runs straight through them.
    return cut(add(outline(body), band, pane, disks(R)), openings);
  }),

  motif('ExpressBus', COACHES, ({ body: [x0, y0, x1, y1], corners, wheels, R, ...k }, isFill) => {
    const { windows, y, screen } = isFill ? k.Fill : k.Outline;
    const body = box(x0, y0, x1, y1, corners);
    const disks = (radius: number) => wheels.map((x) => disc(x, y1 - 0.5, radius));
    // The table gives the upper ends, then the lower ones, but the corners must go round the pane,
    // hence d before c. Otherwise the sides would cross.
    const panes = windows.map(([a, b, c, d]) => area([[a, y[0]], [b, y[0]], [d, y[1]], [c, y[1]]]));
    const openings = [panes, keep(ahead(screen, x1), inner(body)), disks(R - 1)];
    if (isFill) return cut(add(body, disks(R)), openings);
    // Given the rear end x0 as its target, ahead fills the part behind the edge instead of the
    // part in front. Band and frame exist only in the Outline's entry and leave a slanting gap
    // between them, from 12.59 to 13.57 along the top at 18.
    return cut(add(outline(body), ahead(k.Outline.band, x0), keep(ahead(k.Outline.frame, x1), body), disks(R)), openings);
  }),

  motif('Train', TRAINS, ({ rail, arm, ...k }, isFill, n) => {
    const { windows, screen } = isFill ? k.Fill : k.Outline;
    const [body, [x0], [y0]] = [carriage(k), k.x, k.y];
    // The collector stands above the middle of the second window, so moving that window moves it
    // too.
    const foot = (windows[1][0] + windows[1][2]) / 2;
    // Both ends differ by arm in x and in y, which gives 45 degrees. At 18 it runs from (5, 2) to
    // (7.5, 4.5), ending 0.5 below the roof's edge so that it joins the body.
    const collector = line([[foot - arm, y0 - arm + 0.5], [foot, y0 + 0.5]]);
    const track = pill(x0, rail - 1, n === 18 ? 15 : n === 24 ? 19 : 24, rail);
    const panes = windows.map(open);
    // The track is added after the cut, while the collector belongs to the shape that is cut.
    if (isFill) return add(cut(add(body, collector), panes, keep(screenOf(screen, n), inner(body))), track);
    const frames = cut(add(windows.map(frame)), panes);
    return add(outline(body), collector, frames, keep(screenFrame(screen, n), body), track);
  }),

  motif('Tram', TRAMS, ({ rail, arm, bar, ...k }, isFill, n) => {
    const { window, door, screen } = isFill ? k.Fill : k.Outline;
    const [body, [x0], [y0, y1]] = [carriage(k), k.x, k.y];
    const foot = (door[0] + door[2]) / 2;
    // The arm rises by arm + 1 and goes back by 0.84 of that, so its slope is the same at every
    // size. In the Outline at 18 it leads from (9, 4.5) to (6.9, 2), where the bar is centred.
    const [middle, top] = [foot - (arm + 1) * 0.84, y0 - arm - 0.5];
    const collector = [pill(middle - bar / 2, top - 0.5, middle + bar / 2, top + 0.5), line([[middle, top], [foot, y0 + 0.5]])];
    const track = pill(x0, rail - 1, n === 18 ? 15 : n === 24 ? 20 : 24, rail);
    const openings = [open(window), open(door)];
    if (isFill) return add(cut(add(body, collector), openings, keep(screenOf(screen, n), inner(body))), track);
    // The entrance runs down to the floor and merges with the body's outline there, unlike the
    // window's frame, which closes below.
    const entrance = box(door[0] - 1, door[1] - 1, door[2] + 1, y1, [0.5, 0.5, 0, 0]);
    const frames = cut(add(frame(window), entrance), openings);
    return add(outline(body), collector, frames, keep(screenFrame(screen, n), body), track);
  }),

  motif('Ferry', FERRIES, ({ stern, keel, rest, masts, roof, deck: [aft, low, fore, high], ports: [rear, front, y, r], wave, ...k }, isFill, n) => {
    // The three pieces form one closed contour. The stern must end at the keel's first point, and
    // the rest starts from its last one, so a change to either end of the keel needs the
    // neighbouring piece changed too.
    const hull = area(`${stern}${swell(keel)}${rest}`);
    const [inside, middle] = [inner(hull), (aft + fore) / 2];
    /** What lies above the deck line, moved down by `by`. */
    const above = (by: number) => area(`M0 0H${n}V${high + by}H${fore}C${middle} ${high + by} ${middle} ${low + by} ${aft} ${low + by}H0Z`);
    // At 18 there is no window. The fallback gives a pane without area, and the frame around it
    // falls outside the hull, so both have no effect.
    const [left, top, bottom] = 'window' in k ? k.window : [n, 0, 0];
    const pane = box(left, top, n, bottom);
    // The space above the deck that is to be opened, less a border 1 wide around the window. That
    // border stays standing when the ship is cut, and the pane is then cut out of it separately.
    const cabin = cut(keep(inside, above(0)), box(left - 1, top - 1, n, bottom + 1, [1, 0, 0, 1]));
    // Masts end 0.5 below the given roof height, which is the middle of the roof's line, so they
    // are joined to it.
    const ship = cut(add(hull, masts.map(([x, peak]) => pill(x, peak, x + 1, roof + 0.5))), cabin, keep(pane, inside));
    const [back, forward] = [disc(rear, y, r), disc(front, y, r)];
    const water = line(`M${wave[0].join(' ')}${swell(wave)}`);
    // The cabin is already open. Taking away the inside below the deck line moved down by 1 leaves
    // a strip between the two, which is the deck's line.
    if (!isFill) return add(cut(ship, cut(inside, above(1))), back, forward, water);
    // The portholes stand in the opened cabin and are handed on as shapes of their own in the
    // Fill; the Outline joins everything into one path.
    if (n === 18) return [ship, water, plain(back), plain(forward)];
    return (n === 24 ? [forward, back, ship, water] : [ship, back, water, forward]).map((shape) => plain(shape));
  }),

  // seen from above, flying to the upper right; drawn at 24 and scaled
  motif('Airplane', { 18: 0.75, 24: 1, 30: 1.25 }, (k, isFill) => {
    const half = 'M12 1.8C13 1.8 13.6 3 13.6 4.6V9L21.6 14.2V16.2L13.6 13.6V18.2L16.2 20.2V21.8L12 20.6V1.8Z';
    // Only the right half is written out. Its straight edge lies at x = 12, so the mirror axis and
    // the centre of the turn scale along with it: 9 at 18 and 15 at 30.
    const plane = add(scale(half, k), mirror(scale(half, k), 12 * k));
    const turned = turn(plane, 45, 12 * k, 12 * k);
    // The fuselage gets the same scale and turn as the plane, or the slit in the Fill would not
    // lie along its axis.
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
      // A larger triangle that keeps the vehicle's lines clear of the sign: 2.4 more above, 1.9 on
      // either side and 1 below. It is cut from the shell alone.
      const gap = area([[c, peak - 2.4, 1.5], [c + half + 1.9, low + 1, 1.5], [c - half - 1.9, low + 1, 1.5]]);
      const tyres = wheels.map((at) => ring(at, y1 - 0.25, R));
      // The discs remove the shell's floor line inside the wheels; the tyres are added afterwards
      // and cover the cut ends.
      const shell = cut(outline(box(x0, y0, x1, y1 - 0.25, [1.5, 2.5, 1, 1])), gap, wheels.map((at) => disc(at, y1 - 0.25, R)));
      const height = low - peak;
      // The mark is placed by shares of the sign's height. At 18 the height is 9, so the stem runs
      // from 4.44 to 7.14 and the dot sits at 8.58.
      const stem = pill(c - 0.5, peak + height * 0.36, c + 0.5, peak + height * 0.66);
      const dot = disc(c, peak + height * 0.82, 0.62);
      if (isFill) return add(shell, tyres, cut(sign, stem, dot));
      if (n !== 30) return add(shell, tyres, outline(sign), stem, dot);
      // In the Outline at 30 the dot is a stroke 0.5 long instead of a disc, from 14.6 to 15.1,
      // and stays a separate shape.
      const spot = stroked([[c, peak + height * 0.8], [c, peak + height * 0.8 + 0.5]]);
      return [spot, add(shell, tyres, outline(sign), stem)];
    },
  ),

  // head, then legs and arms; drawn at 24 and scaled, lines 1 wide at every size
  motif('Walk', { 18: [0.75, 10, 3, 1.5], 24: [1, 13.3, 4.5, 2], 30: [1.25, 16.6, 6, 2.5] }, ([k = 1, x = 0, y = 0, r = 0], isFill, n) => {
    const stride = 'M10 13.6H14.1L15.2 16.2L16.1 20.4A.5 .5 0 0 1 15.7 21L14.5 21.2A.5 .5 0 0 1 13.9 20.8L13.1 17.1L12 15.5L10.5 20.7A.5 .5 0 0 1 9.9 21.1L8.7 20.8A.5 .5 0 0 1 8.3 20.2Z';
    return add(
      isFill ? disc(x, y, r) : ring(x, y, r),
      // at 18 the legs are too slender for two lines
      n === 18 && !isFill ? cut(scale(stride, k), line(scale('M11.2 15L9.6 20M13.3 15L14 16.5L14.7 20', k), 0.5)) : solid(isFill, scale(stride, k)),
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
    ({ wheels, R, grip, saddle, post, band }, isFill, n) => {
      // The table's type does not fix the number of wheels, so the cast relies on exactly two, the
      // rear one first.
      const [rear, front] = wheels as [[number, number], [number, number]];
      // Grip and post each end in the middle of a wheel, front and rear, while the saddle stands
      // alone.
      const rods = [[...grip, front], saddle, [...post, rear]].map((way) => line(way, 1, { join: 'ROUND' }));
      const hubs = n === 30 && wheels.map(([x, y]) => disc(x, y, 1));
      return add(wheels.map(([x, y]) => ring(x, y, R)), solid(isFill, area(band)), rods, hubs);
    },
  ),

  ...['Car', 'Taxi'].map((subject) =>
    motif(subject, CARS, ({ body, floor, belt, post, wheels: [rear, front, r], lamp: [y, x, inside], handle, sign: [s0, s1, top, roof] }, isFill, n) => {
      const shell = area(body);
      const [level, cabin] = [floor - 0.5, inner(shell)];
      /** What lies above the line below the windows, moved down by `by`. */
      const above = (by: number) => area([[0, 0], [n, 0], [n, belt + by + n * 0.03], [0, belt + by]]);
      // The line below the windows falls by 0.03 * n towards the front, at 18 from 7 to 7.54. The
      // post is left standing by cutting a strip 1 wide out of the glass.
      const panes = cut(keep(cabin, above(0)), box(post, 0, post + 1, n));
      const disks = (radius: number) => [rear, front].map((at) => disc(at, level, radius));
      const knob = handle.map(([left, long]) => pill(left, y - 0.5, left + long, y + 0.5));
      // The lamp runs on to n, past the car's front. The Fill cuts it from the body, and the
      // Outline trims it to the shell, so the car's contour ends it in both.
      const lamp = line([[(isFill ? x : inside) + 0.5, y], [n, y]]);
      // The sign reaches 1 below the roof's edge to join the car. For a Car this is false and adds
      // nothing.
      const light = subject === 'Taxi' && solid(isFill, box(s0, top, s1, roof + 1, [1, 1, 0, 0]));
      if (isFill) return add(cut(add(shell, disks(r)), panes, knob, lamp, disks(r - 1)), light);
      // Removing the panes and the cabin from 1 below the window line downwards leaves walls, post
      // and that line. The holes of the wheels are cut last, since the floor's wall and the tyres
      // cover them until then.
      return cut(add(cut(shell, panes, cut(cabin, above(1))), keep(lamp, shell), knob, disks(r), light), disks(r - 1));
    }).filter(({ name }) => name !== 'TaxiFill30Icon'),
  ),
];
