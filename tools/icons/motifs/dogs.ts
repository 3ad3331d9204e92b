/*
 * Draws three dog icons at 18, 24 and 30, each as Fill and Outline. Ways are written once at 24,
 * and a placer shifts and stretches their points before anything is stroked, so line widths are
 * set apart from that scale. Two icons share one head and differ in where their arrow starts; the
 * third adds ear, harness and mouth to a body that also clips some of them.
 */
import { type Icon, motif } from '../motif.ts';
import { add, area, keep, line, outline, toPath } from '../shapes.ts';

/** Ways are drawn at 24; each size places them by its left and top edge and its scale, lines 1 wide. */
type Place = readonly [x: number, y: number, kx: number, ky: number];
/**
 * Only pairs of numbers parted by a space are rewritten, so a way must keep to commands made of
 * points, such as M, L and C; the lone number of an H or V would stay unplaced. The place [2, 4,
 * 1.33, 1.375] turns 0.5 15.5 into 2.665 25.3125.
 */
const placer = ([x, y, kx, ky]: Place) => (way: string) => way.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_all, a: string, b: string) => `${x + Number(a) * kx} ${y + Number(b) * ky}`);

/** A head in profile and an arrow beside it, which tells the height by where it begins. */
const measured = (subject: string, tops: Record<number, number>): Icon[] =>
  motif(subject, { 18: [1, 2.9, 0.78, 0.755], 24: [2, 4, 1, 1], 30: [2, 4, 1.33, 1.375] } as Record<number, Place>, (place, isFill, n) => {
    const at = placer(place);
    const head = line(at('M0.5 15.5L4.6 3.1C5.2 1.3 6.3 0.5 7.9 0.5C9.4 0.5 10 1.2 10.5 2.3C11 3.4 11.6 3.8 12.7 4.3L14.2 5C15.2 5.5 14.9 7.2 13.8 7.6L9.7 9'));
    const throat = line(at('M10.6 8.7C10.6 10.6 9.2 11.4 9.2 13.2L9.2 15.5'));
    const flap = area(at('M6.6 1L7.3 7.2C7.4 8.6 5.9 8.9 4.9 8.5C4 8.1 3.2 7.7 3.1 7.6L4.6 3.1C5.1 1.7 5.8 1.1 6.6 1Z'));
    const ear = add(line(flap, 1, { join: 'ROUND' }), isFill && flap);
    const collar = line(at(isFill ? 'M1.6 11.5C3.6 13.3 6.4 13.8 9.2 13' : 'M1.4 12.4C3.6 14.2 6.4 14.4 9.2 13.4'), isFill ? 0.5 + n / 14 : 1, { cap: isFill ? 'BUTT' : 'ROUND' });
    // The shaft at 24 runs from 4.5 to 19.5 for a top of 4, and from 11 for 10.5.
    const [x, arm, top, low] = [{ 18: 15.5, 24: 20, 30: 25.5 }[n] ?? 0, { 18: 1, 24: 1.5, 30: 2 }[n] ?? 0, (tops[n] ?? 0) + 0.5, { 18: 14.5, 24: 19.5, 30: 25.5 }[n] ?? 0];
    const tip = (y: number, by: number) => line([[x - arm, y + by], [x, y], [x + arm, y + by]]);
    // The sign of the arm turns the tip: positive hangs the arms below the upper end, negative
    // lifts them above the lower one.
    return add(head, throat, ear, collar, line([[x, top], [x, low]]), tip(top, arm), tip(low, -arm));
  });

export const motifs: Icon[][] = [
  measured('LargeDog', { 18: 3, 24: 4, 30: 4 }),
  measured('SmallDog', { 18: 7.5, 24: 10.5, 30: 13.5 }),

  motif('GuideDog', { 18: [2, 1.97, 0.778, 0.778], 24: [3, 2.96, 1, 1], 30: [4, 3.34, 1.278, 1.312] } as Record<number, Place>, (place, isFill, n) => {
    const at = placer(place);
    const body = toPath(
      at(
        'M13 0L14.2 0C14.9 0 15.2 0.4 15.4 0.9L15.7 1.6C15.8 1.9 16 2 16.4 2L17 2C17.6 2 18 2.4 18 3C18 4.6 17.2 5.5 16 6L16 9.5C16 10.8 14.6 10.9 14 12L14 16.5C14 18.5 11 18.5 11 16.5L11 12L5 12C4 12.2 3.3 13 3 14L3 16.5C3 18.5 0 18.5 0 16.5L0 9C0 7.2 1.2 6 3 6L8.5 6C9.6 6 10 5.2 10 4L10 2.5C10 1 11.2 0 13 0Z',
      ),
      0,
      true,
    );
    const way = (path: string, width = 1) => line(at(path), width, { join: 'ROUND' });
    // The flap starts at -1, above the crown at 0, so clipping gives it the body's own contour
    // there.
    const flap = keep(body, area(at('M9 -1L12.6 -1L13.4 4.4C13.5 5 13.2 5.1 12.8 5.1C11.6 5 10.8 4.7 9 4.2Z')));
    const heavy = isFill ? n / 12 : 1;
    const [strip, band] = isFill ? [11, 8] : [11.5, 8.5];
    // The level strap runs on to 17, past the chest at 16, and is trimmed to the body below.
    const straps = [`M${strip} ${band}L17 ${band}`, `M${strip} ${band}L${strip} 12`].map((path) => line(at(path), heavy, { cap: 'BUTT' }));
    const harness = [way('M5.6 5.7L3 3L6 3L11.4 8.5'), keep(body, add(straps))];
    const grip = isFill && way('M3.4 3.4L6 3.4', n === 18 ? 1 : 1.4);
    const mouth = way('M15.2 5.5L16.2 5.5');
    return add(outline(body), isFill ? flap : outline(flap), harness, grip, mouth);
  }),
];
