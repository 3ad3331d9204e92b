import type { IconShape } from '../../app/design-system/icons/IconShape.ts';
import { evenOdd, type Icon, motif, plain, stroked } from './motif.ts';
import type { SkPath } from './pathKit.ts';
import { add, area, box, disc, isShape, line, type Point, pieces, ring, toPath } from './shapes.ts';

type Extent = readonly [left: number, top: number, right: number, bottom: number];

/** A line that isn't an area yet, so that the renderer can stroke it itself. */
export interface Line {
  way: string | readonly Point[];
  width: number;
  radius: number;
}
/** A disc that the renderer can draw as a circle. */
export interface Dot {
  cx: number;
  cy: number;
  r: number;
}
export type Part = SkPath | Line | Dot | boolean | undefined | readonly Part[];

/** Creates shapes from percentages of the drawing's extent, measured from its upper left corner. */
export type Frame = ReturnType<typeof createFrame>;

function createFrame([x0, y0, x1, y1]: Extent, size: number) {
  const [w, h, k] = [x1 - x0, y1 - y0, size / 24];
  const mapper = (inset: number) => ({
    x: (u: number) => x0 + inset + (u / 100) * (w - 2 * inset),
    y: (v: number) => y0 + inset + (v / 100) * (h - 2 * inset),
  });
  const points = (way: readonly Point[], inset: number) => {
    const { x, y } = mapper(inset);
    return way.map(([u, v, r]): Point => (r === undefined ? [x(u), y(v)] : [x(u), y(v), r * k]));
  };
  const place = (way: string | readonly Point[], inset: number) =>
    typeof way === 'string' ? mapPath(way, mapper(inset), (w - 2 * inset) / 100) : points(way, inset);
  const { x, y } = mapper(0);
  return {
    x,
    y,
    /** The length of one unit on a canvas of size 24. */
    k,
    area: (way: string | readonly Point[], radius = 0) => area(place(way, 0), radius * k),
    /** The line stays within the extent: its outer edge touches the frame where `way` does. */
    line: (way: string | readonly Point[], width = 1, radius = 0): Line => ({
      way: place(way, width / 2),
      width,
      radius: radius * k,
    }),
    box: (u0: number, v0: number, u1: number, v1: number, radius = 0) => box(x(u0), y(v0), x(u1), y(v1), radius * k),
    /** The radius in percent of the width. */
    disc: (u: number, v: number, r: number) => disc(x(u), y(v), (r / 100) * w),
    dot: (u: number, v: number, r: number): Dot => ({ cx: x(u), cy: y(v), r: (r / 100) * w }),
    ring: (u: number, v: number, r: number, width = 1) => ring(x(u), y(v), (r / 100) * w, width),
  };
}

function mapPath(way: string, { x, y }: Pick<Frame, 'x' | 'y'>, scale: number): string {
  return way.replace(/([MLCQHVAZ])([^A-Z]*)/g, (_all, letter: string, rest: string) => {
    const numbers = rest.match(/-?\d*\.?\d+/g)?.map(Number) ?? [];
    const mapped = numbers.map((value, index) => {
      if (letter === 'H') return x(value);
      if (letter === 'V') return y(value);
      if (letter !== 'A') return index % 2 ? y(value) : x(value);
      const place = index % 7;
      if (place < 2) return value * scale;
      return place === 5 ? x(value) : place === 6 ? y(value) : value;
    });
    return letter + mapped.join(' ');
  });
}

const flatten = (part: Part): (SkPath | Line | Dot)[] => {
  if (part === undefined || typeof part === 'boolean') return [];
  if (isShape(part) || 'way' in part || 'cx' in part) return [part as SkPath | Line | Dot];
  return (part as readonly Part[]).flatMap(flatten);
};
const toShape = (part: SkPath | Line | Dot): SkPath => {
  if (isShape(part)) return part;
  return 'cx' in part ? disc(part.cx, part.cy, part.r) : line(part.way, part.width, { r: part.radius, join: 'ROUND' });
};

/** Joins parts, including lines, into one shape. */
export const join = (...parts: Part[]): SkPath => add(flatten(parts).map(toShape));

interface SketchOptions {
  styles?: readonly string[];
  canvas?: (size: number, isFill: boolean) => readonly [number, number];
  isScaled?: boolean;
  /**
   * The elements of icons that need more than one even-odd path, in drawing order, for example {Fill18: 'se'}: e is an
   * even-odd path, n a non-zero one, s a line and c a circle that the renderer draws itself.
   */
  elements?: Record<string, string>;
}

/** Like `motif`, for icons that cover given extents: sketch('Gym', {18: […], …}, (frame, isFill, size) => parts) */
export function sketch(
  subject: string,
  extents: Record<number, Extent>,
  draw: (frame: Frame, isFill: boolean, size: number) => Part,
  { elements = {}, ...options }: SketchOptions = {},
): Icon[] {
  const drawMember = (extent: Extent, isFill: boolean, size: number): IconShape[] | SkPath => {
    const parts = flatten(draw(createFrame(extent, size), isFill, size));
    const wanted = elements[`${isFill ? 'Fill' : 'Outline'}${size}`];
    return wanted ? arrange(parts, wanted) : join(parts);
  };
  return motif(subject, extents, drawMember as never, options);
}

/** Distributes the parts over the wanted elements. The last path gets all that are left. */
function arrange(parts: (SkPath | Line | Dot)[], wanted: string): IconShape[] {
  const rest = [...parts];
  const takeLine = () => {
    const at = rest.findIndex((part) => 'way' in part);
    if (at < 0) throw new Error('There are too few lines');
    const [{ way, width, radius }] = rest.splice(at, 1) as [Line];
    return stroked(toPath(way, radius), width === 1 ? {} : { strokeWidth: width });
  };
  const strokes = [...wanted].filter((letter) => letter === 's').map(takeLine);
  const takeDot = (): IconShape => {
    const [dot] = rest.splice(
      rest.findIndex((part) => 'cx' in part),
      1,
    ) as [Dot];
    return { type: 'circle', ...dot };
  };
  const dots = [...wanted].filter((letter) => letter === 'c').map(takeDot);
  const single = rest.length ? pieces(add(rest.map(toShape))) : [];
  const count = wanted.length - strokes.length - dots.length;
  // If there are fewer pieces than paths, one is drawn twice, which is invisible.
  const paths = Array.from({ length: count }, (_, index) => {
    if (index < count - 1) return (single.length > 1 ? single.shift() : single[0]) as SkPath;
    return add(single);
  });
  return [...wanted].map((letter) => {
    if (letter === 's') return strokes.shift() as IconShape;
    if (letter === 'c') return dots.shift() as IconShape;
    const shape = paths.shift() as SkPath;
    return letter === 'n' ? plain(shape) : evenOdd(shape);
  });
}
