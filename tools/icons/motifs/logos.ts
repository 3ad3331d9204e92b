/*
 * Draws brand logos for canvases of 18, 24 and 30. Facebook, Instagram and Linkedin are drawn once
 * in the units of 18, and logo passes them the factor k for the size. The other marks don't grow
 * in step with the canvas, so they bring their own numbers for each size.
 */
import { type Icon, motif, plain } from '../motif.ts';
import type { SkPath } from '../pathKit.ts';
import { add, area, box, cut, disc, ellipse, keep, line, move, ring, scale } from '../shapes.ts';

/** Drawings of one size that the others scale. */
const SCALES = { 18: 1, 24: 4 / 3, 30: 5 / 3 } as const;
const logo = (subject: string, draw: (k: number) => SkPath) => motif(subject, SCALES, draw, { styles: [''] });

/**
 * Drawn in the units of 18. The body runs down to y 16.3, past the lower edge at 16 of Github's
 * disc, so the cut there opens that edge, while the Outline has to trim the cat with keep.
 */
const CAT = add(
  area(
    'M7.3 16.3V13C7.3 12.5 7.45 12.1 7.77 11.76C5.9 11.5 4.68 10.4 4.68 8.3C4.68 7.4 5 6.8 5.45 6.3C5.25 5.7 5.25 5.1 5.44 4.68C6.1 4.6 6.9 4.95 7.6 5.4C8.5 5.1 9.5 5.1 10.4 5.4C11.1 4.95 11.9 4.6 12.57 4.68C12.75 5.1 12.75 5.7 12.55 6.3C13 6.8 13.33 7.4 13.33 8.3C13.33 10.4 12.1 11.5 10.24 11.76C10.55 12.1 10.69 12.5 10.69 13V16.3Z',
  ),
  line('M7.6 13.2C5.2 13.7 5.7 12 4.4 11.7', 0.85),
);

/** A part of the mark within its cell: round on the left, all round, or square at its upper right corner. */
const cell = (x: number, y: number, w: number, h: number, square: '' | 'right' | 'left' | 'corner') => {
  // The ellipse touches all four edges of the cell; the boxes below only fill in corners, so the
  // bounds are the same for each kind.
  const round = ellipse(x + w / 2, y + h / 2, w / 2, h / 2);
  if (square === 'right') return add(round, box(x + w / 2, y, x + w, y + h));
  if (square === 'left') return add(round, box(x, y, x + w / 2, y + h));
  return square ? add(round, box(x + w / 2, y, x + w, y + h / 2)) : round;
};

export const motifs: Icon[][] = [
  logo('Facebook', (k) => {
    const letter = area('M9.38 15.6V10.37H7.71V8.44H9.38V7C9.38 5.4 10.4 4.48 11.95 4.48C12.6 4.48 13.1 4.52 13.34 4.56V6.28H12.3C11.6 6.28 11.36 6.6 11.36 7.2V8.44H13.27L13.02 10.37H11.36V15.6Z');
    return scale(cut(box(2.57, 2.56, 15.32, 15.31, 0.7), letter), k);
  }),

  logo('Instagram', (k) => {
    // The inner box is 0.9 smaller on each side and in its radius, 2.6 to 1.7, which keeps the
    // frame equally thick round its corners.
    const camera = cut(box(4.6, 4.6, 13.4, 13.4, 2.6), box(5.5, 5.5, 12.5, 12.5, 1.7));
    return scale(cut(box(2.625, 2.625, 15.375, 15.375, 1.5), camera, ring(9, 9, 2.3, 0.85), disc(11.35, 6.65, 0.52)), k);
  }),

  logo('Linkedin', (k) => {
    const letters = add(disc(5.65, 5.75, 1), box(4.8, 7.4, 6.5, 13), area('M7.8 7.4H9.45V8.2C9.8 7.6 10.5 7.25 11.25 7.25C12.7 7.25 13.3 8.2 13.3 9.8V13H11.6V10.1C11.6 9.2 11.35 8.7 10.65 8.7C9.9 8.7 9.5 9.2 9.5 10.1V13H7.8Z'));
    // The box is multiplied by hand and not by scale, so that its corners keep the radius 2.5;
    // scale would make them 4.17 at 30.
    return cut(box(2.625 * k, 2.625 * k, 15.375 * k, 15.375 * k, 2.5), scale(letters, k));
  }),

  // left upper corner and side of the mark
  motif('Github', { 18: [2, 14], 24: [2, 20], 30: [3, 24] } as const, ([at, side], isFill, n) => {
    // The mark's corner goes to zero first, so that scaling doesn't shift it. At 24 the middle 9
    // becomes (9 - 2) * 20 / 14 + 2 = 12.
    const place = (shape: SkPath) => move(scale(move(shape, -2, -2), side / 14), at, at);
    if (!isFill) return place(add(ring(9, 9, 7, 0.875), keep(CAT, disc(9, 9, 6.6))));
    const mark = place(cut(disc(9, 9, 7), CAT));
    return n === 18 ? mark : plain(mark);
  }),

  // left edge of the Fill and of the Outline; width and height of a cell in both
  motif('Figma', { 18: [3.5, 5, 14 / 3, 4, 5, 14 / 3], 24: [4.5, 7, 20 / 3, 5, 7, 20 / 3], 30: [6, 9, 8.5, 6, 9, 26 / 3] } as const, ([left, w, h, x, wide, high], isFill) => {
    if (isFill) {
      const top = add(cell(left, 2, w, h, 'right'), cell(left + w, 2, w, h, 'left'));
      const [middle, round, drop] = [cell(left, 2 + h, w, h, 'right'), cell(left + w, 2 + h, w, h, ''), cell(left, 2 + 2 * h, w, h, 'corner')];
      return [plain(middle, '#AFB2B3'), plain(round, '#AFB2B3'), plain(drop, '#D7D8D9'), plain(top, '#888B8E')];
    }
    // neighbours share the wall between them
    const parts = (wall: 0 | 1) => {
      // Cells are 1.106 * wide across but 0.894 * wide apart, so they overlap by about one wall.
      // With wide = 5 a cell of 5.53 loses 1.05 on each side, which leaves a hollow of 3.43.
      const [dx, dy] = [0.21 * wide * wall, 0.219 * high * wall];
      const at = (column: number, row: number, square: Parameters<typeof cell>[4]) =>
        cell(x + column * 0.894 * wide + dx, 2 + row * 0.9265 * high + dy, 1.106 * wide - 2 * dx, 1.147 * high - 2 * dy, square);
      return [at(0, 0, 'right'), at(1, 0, 'left'), at(0, 1, 'right'), at(1, 1, ''), at(0, 2, 'corner')];
    };
    return plain(cut(add(parts(0)), parts(1)));
  }),

  // middle and radius of the ring, scale of the leaf; drawn about the ring's middle at 24
  motif(
    'Canopy',
    { 18: [9, 9, 8, 0.71], 24: [12, 12.665, 10, 1], 30: [15, 15, 13, 1.365] } as const,
    ([x, y, r, k]) => {
      const blade = 'M-7 -2.97C-6.2 -2.5 -5.3 -2.36 -4.47 -2.36C-2.6 -2.36 -1.4 -3 0.68 -3C3.5 -3 5.32 -1.3 5.32 0.58C5.32 1.3 5.2 1.8 4.9 2.3C5.1 3.1 5.5 3.6 5.88 4.15A0.5 0.5 0 0 1 5.1 4.8C4.3 3.9 3.9 2.9 3 2.1C1.6 1.1 -1 1.3 -2.6 0.85C-5 0.2 -6.4 -1 -7 -2.97Z';
      const crescent = 'M-5.27 0.6C-3.6 1.6 -1.4 1.7 0.6 1.85C2.2 2 3.3 2.6 4.02 3.42C1.4 4.1 -3.1 4 -5.27 0.6Z';
      // The leaf is drawn about zero, so it must be scaled before it is moved, or its middle would
      // leave that of the ring.
      return add(ring(x, y, r), move(scale(add(area(blade), area(crescent)), k), x, y));
    },
    { styles: ['Outline'], canvas: (n) => [n, n === 24 ? 25 : n] },
  ),
];
