import { type Icon, motif, plain } from '../motif.ts';
import type { SkPath } from '../pathKit.ts';
import { add, area, disc, keep, line, mirror, move, ring, scale } from '../shapes.ts';

/** Radius of the face by size. */
const RADII = { 18: 7.5, 24: 9, 30: 12, 60: 12 } as const;
type Size = 18 | 24 | 30;
interface Features {
  lines: SkPath;
  /** What is white in the Fill. */
  mouth?: SkPath;
}

/** A face to rate by; the Fill lays a pale disc below it. That of 60 is that of 30 twice as large, which may sit lower. */
function face(subject: string, draw: (c: number, size: Size) => Features, low = 0): Icon[] {
  return motif(subject, RADII, (r, isFill, n) => {
    const size = Math.min(n, 30) as Size;
    const c = size / 2;
    const place = (shape: SkPath) => scale(move(shape, 0, n === 30 ? low : 0), n / size);
    const { lines, mouth } = draw(c, size);
    const drawing = place(add(ring(c, c, r), lines));
    if (!isFill) return drawing;
    return [plain(place(disc(c, c, r - 0.5)), '#B2DFD7'), ...(mouth ? [plain(place(mouth), 'white')] : []), drawing];
  });
}

/** An arch about (c, y) that goes on straight at both ends. */
function arch(c: number, [y, r, degrees, more]: readonly [number, number, number, number]): SkPath {
  const [s, k] = [Math.sin((degrees * Math.PI) / 180), Math.cos((degrees * Math.PI) / 180)];
  const [x, foot] = [r * s, y - r * k];
  return line(`M${c - x - k * more} ${foot + s * more}L${c - x} ${foot}A${r} ${r} 0 0 1 ${c + x} ${foot}L${c + x + k * more} ${foot + s * more}`);
}
/** An arc between two points on one level, bowed down or up. */
const bow = (x0: number, x1: number, y: number, r: number, isUp = false) => line(`M${x0} ${y}A${r} ${r} 0 0 ${isUp ? 1 : 0} ${x1} ${y}`);

export const motifs = [
  face('Frown', (c, n) => {
    const mouths = { 18: [13.3, 2.8, 56.31, 0.3], 24: [18, 4, 53.13, 0.5], 30: [22.12, 4.62, 56.89, 0.93] } as const;
    const eyes = { 18: 'M7.5 6.5L7.34 6.97A1.5 1.5 0 0 1 5.92 8H5.5', 24: 'M10 9.5A2 2 0 0 1 7.5 11', 30: 'M12.5 12A2.5 2.5 0 0 1 9.375 13.875' };
    const eye = line(eyes[n]);
    const other = move(mirror(eye, c), 0, n === 30 ? 0.25 : 0);
    return { lines: add(eye, other, arch(c, mouths[n]), n === 30 && arch(c, [21.74, 2, 26.57, 0.12])) };
  }),

  // inner and outer end of an eye, its height and radius; half the mouth and its height
  face(
    'Neutral',
    (c, n) => {
      const [near, far, y, r, half, low] = { 18: [2, 4, 7, 1.5, 2.5, 12], 24: [2, 5, 10, 1.8, 3.5, 15.5], 30: [3, 6.75, 12.5, 2.3, 4, 20] }[n] as [number, number, number, number, number, number];
      const eye = bow(c - far, c - near, y, r);
      const tick = n === 30 && line(`M${c - half - 0.5} ${low - 1.25}A2 2 0 0 1 ${c - half - 0.5} ${low + 1.25}`);
      return { lines: add(eye, mirror(eye, c), line([[c - half, low], [c + half, low]]), tick, tick && mirror(tick, c)) };
    },
    0.5,
  ),

  // inner and outer end of an eye, its height and radius; radius of the mouth
  face('Smile', (c, n) => {
    const [near, far, y, r, R] = { 18: [1.75, 3.75, 6, 1.1, 4.25], 24: [2, 4.75, 8.5, 1.5, 5], 30: [2.75, 6.5, 10.75, 2, 6.75] }[n] as [number, number, number, number, number];
    const half = (radius: number, top: number) => `M${c - radius} ${top}H${c + radius}A${radius} ${radius} 0 0 1 ${c - radius} ${top}Z`;
    const eye = bow(c - far, c - near, y, r, true);
    const mouth = line(half(R - 0.5, c + 0.5), 1, { join: 'ROUND' });
    const tongue = n === 30 && keep(line(`M${c - 4.6} ${c + 5.2}A5 5 0 0 1 ${c + 4.6} ${c + 5.2}`), add(mouth, disc(c, c + 0.5, R - 0.5)));
    return { lines: add(eye, mirror(eye, c), mouth, tongue), mouth: area(half(R - 0.5, c + 0.5)) };
  }),
];
