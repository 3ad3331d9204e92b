// Shapes for the icons. They are joined and cut here, so that every drawing becomes plain path data. Lengths are in
// canvas units, y grows downwards, and angles are in degrees, clockwise from three o'clock.
import { pathKit, type SkPath } from './pathKit.ts';

export type Point = readonly [x: number, y: number, radius?: number];
/** Path data, a list of points, or a finished shape. */
export type Way = string | readonly Point[] | SkPath;
/** Lists are joined. Booleans are ignored, so that `isFill && shape` can be used as a shape. */
export type Shapes = SkPath | boolean | undefined | readonly Shapes[];

/** Paths are calculated this much larger, so that the edges of curved lines become smooth. */
export const SCALE = 64;

export const isShape = (value: unknown): value is SkPath => value instanceof pathKit.SkPath;

const matrix = (shape: SkPath, a: number, b: number, c: number, d: number, e: number, f: number) =>
  shape.copy().transform(a, c, e * SCALE, b, d, f * SCALE, 0, 0, 1);

/** Connects points by straight lines. A point's third number or else `radius` rounds its corner. */
function joinPoints(points: readonly Point[], radius: number, isClosed: boolean): string {
  const draw = ([x, y, own]: Point, index: number) => {
    const r = own ?? radius;
    const before = points[(index + points.length - 1) % points.length] as Point;
    const after = points[(index + 1) % points.length] as Point;
    if (!r || (!isClosed && (index === 0 || index === points.length - 1))) return `L${x} ${y}`;
    const [ax, ay, bx, by] = [before[0] - x, before[1] - y, after[0] - x, after[1] - y];
    const [la, lb] = [Math.hypot(ax, ay), Math.hypot(bx, by)];
    const cosine = Math.max(-1, Math.min(1, (ax * bx + ay * by) / la / lb));
    const t = r / Math.tan(Math.acos(cosine) / 2);
    const sweep = ax * by < ay * bx ? 1 : 0;
    const start = `L${x + (ax / la) * t} ${y + (ay / la) * t}`;
    return `${start}A${r} ${r} 0 0 ${sweep} ${x + (bx / lb) * t} ${y + (by / lb) * t}`;
  };
  return points.map(draw).join('').replace('L', 'M');
}

export function toPath(way: Way, radius = 0, isClosed = false): SkPath {
  if (isShape(way)) return way.copy();
  const data =
    typeof way === 'string' ? way : joinPoints(way as readonly Point[], radius, isClosed) + (isClosed ? 'Z' : '');
  return matrix(pathKit.FromSVGString(data), SCALE, 0, 0, SCALE, 0, 0);
}

// ---- areas

/** The area within path data or a polygon. */
export const area = (way: Way, radius = 0) => toPath(way, radius, true);

type Corners = number | readonly [topLeft: number, topRight: number, bottomRight: number, bottomLeft: number];

export function box(x0: number, y0: number, x1: number, y1: number, corners: Corners = 0): SkPath {
  const [a, b, c, d] = typeof corners === 'number' ? [corners, corners, corners, corners] : corners;
  return area([
    [x0, y0, a],
    [x1, y0, b],
    [x1, y1, c],
    [x0, y1, d],
  ]);
}

export type Edges = readonly [x0: number, y0: number, x1: number, y1: number];
/** A box from a list of its edges. */
export const boxOf = ([x0, y0, x1, y1]: Edges, corners: Corners = 0) => box(x0, y0, x1, y1, corners);

/** A bar with round ends, given by its edges. */
export const pill = (x0: number, y0: number, x1: number, y1: number) =>
  box(x0, y0, x1, y1, Math.min(x1 - x0, y1 - y0) / 2);

export const ellipse = (x: number, y: number, rx: number, ry: number) =>
  area(`M${x - rx} ${y}A${rx} ${ry} 0 1 1 ${x + rx} ${y}A${rx} ${ry} 0 1 1 ${x - rx} ${y}Z`);
export const disc = (x: number, y: number, r: number) => ellipse(x, y, r, r);
export const ring = (x: number, y: number, r: number, width = 1) => cut(disc(x, y, r), disc(x, y, r - width));

/** The usual radius of corners on a canvas of the given size. */
export const corner = (size: number) => 0.5 + size / 24;

// ---- joining and cutting

function fail(action: string): never {
  throw new Error(`These shapes are too odd to ${action}: move one of them a little`);
}

const flatten = (shapes: Shapes): SkPath[] => {
  if (isShape(shapes)) return [shapes];
  return Array.isArray(shapes) ? shapes.flatMap(flatten) : [];
};

type Operation = keyof typeof pathKit.PathOp;

/** The path library fails for some positions of two edges. Then a shape is moved by a hundredth of a unit. */
const apply = (a: SkPath, b: SkPath, kind: Operation): SkPath =>
  a.op(b, pathKit.PathOp[kind]) ??
  a.op(matrix(b, 1, 0, 0, 1, 0.01, 0.007), pathKit.PathOp[kind]) ??
  fail('join or cut');

const operation =
  (kind: Operation) =>
  (...shapes: Shapes[]): SkPath => {
    const [first, ...rest] = flatten(shapes);
    if (!first) throw new Error('There is nothing to join or cut');
    return rest.reduce((a, b) => apply(a, b, kind), first.copy());
  };

/** Joins all shapes. */
export const add = operation('UNION');
/** Cuts the other shapes out of the first. */
export const cut = operation('DIFFERENCE');
/** The area that all shapes have in common. */
export const keep = operation('INTERSECT');

// ---- lines

type Cap = keyof typeof pathKit.StrokeCap;
type Join = keyof typeof pathKit.StrokeJoin;

function stroke(shape: SkPath, width: number, cap: Cap, join: Join): SkPath {
  const options = { width: width * SCALE, cap: pathKit.StrokeCap[cap], join: pathKit.StrokeJoin[join], miter_limit: 8 };
  return shape.copy().stroke(options).simplify() ?? fail('draw as a line');
}

/** A line with round ends and sharp corners, unless the options say otherwise. `r` is the radius of its turns. */
export const line = (way: Way, width = 1, { r = 0, cap = 'ROUND' as Cap, join = 'MITER' as Join } = {}) =>
  stroke(toPath(way, r), width, cap, join);

/** A line along the inner edge of an area. */
export const outline = (shape: SkPath, width = 1) => keep(shape, stroke(shape, 2 * width, 'BUTT', 'MITER'));
/** The area inside of that line. */
export const inner = (shape: SkPath, width = 1) => cut(shape, stroke(shape, 2 * width, 'BUTT', 'MITER'));
/** An area with its sharp outer corners rounded. */
export const soft = (shape: SkPath, r = 0.5) => {
  const core = inner(shape, r);
  return add(core, stroke(core, 2 * r, 'ROUND', 'ROUND'));
};

/** For Fill, the body with the details cut out. For Outline, the body's edge as a line, with solid details. */
export const solid = (isFill: boolean, body: SkPath, ...details: Shapes[]) =>
  isFill ? cut(body, details) : add(outline(body), details);
/** A closed line with rounded corners. For Fill, the area inside is filled as well. */
export const figure = (isFill: boolean, way: Way, width = 1) =>
  add(line(way, width, { join: 'ROUND' }), isFill && area(way));

/** Splits a shape into the parts that don't touch each other, each with its holes. */
export function pieces(shape: SkPath): SkPath[] {
  const loops: SkPath[] = [];
  for (const [verb = 0, ...p] of shape.toCmds()) {
    if (verb === 0) {
      const loop = new pathKit.SkPath();
      loop.setFillType(pathKit.FillType.EVENODD);
      loops.push(loop);
    }
    const loop = loops.at(-1) as SkPath;
    if (verb === 5) loop.close();
    else [loop.moveTo, loop.lineTo, loop.quadTo, loop.conicTo, loop.cubicTo][verb]?.call(loop, ...p);
  }
  const isEmpty = (path: SkPath | null) => !path || path.toCmds().length === 0;
  const contains = (outer: SkPath, loop: SkPath) => isEmpty(loop.op(outer, pathKit.PathOp.DIFFERENCE));
  const outermost = loops.filter((loop) => !loops.some((other) => other !== loop && contains(other, loop)));
  return outermost.map((loop) => keep(shape, loop)).filter((piece) => piece.toCmds().length > 3);
}

// ---- placing

export const move = (shape: Way, x: number, y: number) => matrix(toPath(shape), 1, 0, 0, 1, x, y);
export const scale = (shape: Way, factor: number) => matrix(toPath(shape), factor, 0, 0, factor, 0, 0);
/** Mirrored about a vertical line. */
export const mirror = (shape: Way, x: number) => matrix(toPath(shape), -1, 0, 0, 1, 2 * x, 0);
/** Mirrored about a horizontal line. */
export const flip = (shape: Way, y: number) => matrix(toPath(shape), 1, 0, 0, -1, 0, 2 * y);
export function turn(shape: Way, angle: number, x: number, y: number): SkPath {
  const [c, s] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
  return matrix(toPath(shape), c, s, -s, c, x - c * x + s * y, y - s * x - c * y);
}

/**
 * Strikes a shape through with a bar, given by its lower and its upper end. Returns the bar with everything to its
 * left, and everything to its right except for a gap beside the bar.
 */
export function strike(shape: SkPath, [x0, y0]: Point, [x1, y1]: Point): [struck: SkPath, rest: SkPath] {
  const length = Math.hypot(x1 - x0, y1 - y0);
  const [u, v] = [(x1 - x0) / length, (y1 - y0) / length];
  const at = (along: number, aside: number) => [x0 + along * u - aside * v, y0 + along * v + aside * u] as const;
  const beyond = (aside: number) => area([at(-50, aside), at(50, aside), at(50, 50), at(-50, 50)]);
  return [
    add(
      cut(shape, beyond(0.5)),
      line([
        [x0, y0],
        [x1, y1],
      ]),
    ),
    keep(shape, beyond(1.5)),
  ];
}
