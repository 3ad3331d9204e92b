import type { IconShape } from '../../app/design-system/icons/IconShape.ts';
import { toPathData } from './pathData.ts';
import type { SkPath } from './pathKit.ts';
import { isShape, toPath, type Way } from './shapes.ts';

export interface Icon {
  name: string;
  width: number;
  height: number;
  /** Missing for the few icons that always keep their natural size. */
  viewBox?: string;
  shapes: IconShape[];
}

type Drawing = SkPath | IconShape;

interface MotifOptions {
  styles?: readonly string[];
  /** Width and height by nominal size. */
  canvas?: (size: number, isFill: boolean) => readonly [number, number];
  isScaled?: boolean;
}

/**
 * Creates the icons of a motif, one for each style and size. `draw` gets the measures for the size and returns one
 * shape, or several in drawing order: motif('Close', {18: …, 24: …, 30: …}, (measures, isFill, size) => …)
 */
export function motif<Measures>(
  subject: string,
  sizes: Record<number, Measures>,
  draw: (measures: Measures, isFill: boolean, size: number) => Drawing | Drawing[],
  { styles = ['Fill', 'Outline'], canvas = (size) => [size, size], isScaled = true }: MotifOptions = {},
): Icon[] {
  return styles.flatMap((style) =>
    Object.entries(sizes).map(([key, measures]) => {
      const size = Number(key);
      const [width, height] = canvas(size, style === 'Fill');
      const drawn = [draw(measures, style === 'Fill', size)].flat();
      const shapes = drawn.map((one): IconShape => (isShape(one) ? evenOdd(one) : one));
      return {
        name: `${subject}${style}${size}Icon`,
        width,
        height,
        ...(isScaled && { viewBox: `0 0 ${width} ${height}` }),
        shapes,
      };
    }),
  );
}

/** The usual element: an even-odd path in the icon's colour. */
export const evenOdd = (shape: SkPath): IconShape => ({ type: 'path', d: toPathData(shape), fillRule: 'evenodd' });

/** A shape filled by the non-zero rule, which few drawings need. Without `fill` it has the icon's colour. */
export const plain = (shape: SkPath, fill?: string): IconShape => ({
  type: 'path',
  d: toPathData(shape, true),
  ...(fill && { fill }),
});
/** An even-odd shape in a colour of its own. */
export const coloured = (shape: SkPath, fill: string): IconShape => ({ ...evenOdd(shape), fill });
/** A line in the icon's colour that the renderer strokes itself. */
export const stroked = (way: Way, more: Partial<IconShape> = {}): IconShape => ({
  type: 'path',
  d: toPathData(toPath(way)),
  stroke: 'theme',
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
  ...more,
});
