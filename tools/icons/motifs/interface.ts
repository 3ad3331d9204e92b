import { type Part, join, sketch } from '../sketch.ts';
import { cut, outline, solid } from '../shapes.ts';

const heavy = (isFill: boolean, n: number) => (isFill ? { 18: 1.5, 24: 1.75, 30: 2 }[n] ?? 1.5 : 1);
const square = { 18: [2, 2, 16, 16], 24: [3, 3, 21, 21], 30: [4, 4, 26, 26] } as const;
const round = { 18: [1.5, 1.5, 16.5, 16.5], 24: [3, 3, 21, 21], 30: [3, 3, 27, 27] } as const;
const twoPaths = { Fill18: 'ee', Fill24: 'ee', Fill30: 'ee' };

export const motifs = [
  sketch('Checkmark', { 18: [3.4, 4.4, 14.6, 13.6], 24: [3.3, 4.3, 20.7, 19.7], 30: [3.3, 4.3, 26.7, 24.7] }, (f, isFill, n) =>
    f.line([[0, 55], [34, 100], [100, 0]], heavy(isFill, n))),

  sketch('Hamburger', { 18: [3, 4, 15, 14], 24: [4, 5.5, 20, 18.5], 30: [5, 7, 25, 23] }, (f, isFill, n) =>
    [0, 50, 100].map((v) => f.line([[0, v], [100, v]], heavy(isFill, n)))),

  sketch('List', { 18: [1, 3, 17, 15], 24: [2, 4, 22, 20], 30: [2.5, 5, 27.5, 25] }, (f, isFill) =>
    [8, 50, 92].map((v) => [isFill ? f.disc(6.5, v, 6.5) : f.ring(6.5, v, 6.5), f.line([[24, v], [100, v]])])),

  sketch('Options', { 18: [1, 7, 17, 11], 24: [2, 9.5, 22, 14.5], 30: [3, 12, 27, 18] }, (f, isFill) =>
    [12.5, 50, 87.5].map((u) => (isFill ? f.disc(u, 50, 12.5) : f.ring(u, 50, 12.5)))),

  sketch('Grid', square, (f, isFill) =>
    [[0, 0], [57, 0], [0, 57], [57, 57]].map(([u = 0, v = 0]) => {
      const tile = f.box(u, v, u + 43, v + 43, 1);
      return isFill ? tile : outline(tile);
    })),

  sketch('Filter', { 18: [2, 2.5, 16, 15.5], 24: [3, 3.5, 21, 20.5], 30: [4, 4.5, 26, 25.5] }, (f, isFill) =>
    [[30, 13], [70, 50], [42, 87]].map(([u = 0, v = 0]) => {
      const track = cut(join(f.line([[0, v], [100, v]])), f.disc(u, v, 12));
      return [track, isFill ? f.disc(u, v, 12.5) : f.ring(u, v, 12.5)];
    })),

  sketch('Expand', { 18: [1.9, 1.9, 16.1, 16.1], 24: [3, 3, 21, 21], 30: [3.75, 3.75, 26.25, 26.25] }, (f, isFill, n) => {
    const w = heavy(isFill, n);
    return [f.line([[62, 0], [100, 0], [100, 38]], w), f.line([[100, 0], [60, 40]], w), f.line([[0, 62], [0, 100], [38, 100]], w), f.line([[0, 100], [40, 60]], w)];
  }),

  sketch('ChangeDirection', { 18: [3.1, 1.9, 14.9, 16.1], 24: [4, 2.9, 20, 21.1], 30: [3.9, 3.75, 26.1, 26.25] }, (f, isFill, n) => {
    const w = heavy(isFill, n);
    return [f.line([[27, 100], [27, 0]], w), f.line([[0, 24], [27, 0], [54, 24]], w), f.line([[73, 0], [73, 100]], w), f.line([[46, 76], [73, 100], [100, 76]], w)];
  }),

  sketch('Download', { 18: [2.1, 1.9, 16.4, 15.6], 24: [2.75, 2.75, 21.25, 20.75], 30: [3.75, 3.75, 26.25, 26.25] }, (f, isFill, n) => {
    const w = heavy(isFill, n);
    return [f.line([[50, 0], [50, 74]], w), f.line([[22, 46], [50, 74], [78, 46]], w), f.line([[0, 100], [100, 100]], w)];
  }, { elements: { Fill30: 'ee', Outline30: 'ee' } }),

  sketch('Share', { 18: [2.5, 1.5, 15.5, 16.5], 24: [4, 2.5, 20, 21.5], 30: [5, 3, 25, 27] }, (f, isFill) => {
    const knots = [[80, 17], [19, 50], [80, 83]].map(([u = 0, v = 0]) => (isFill ? f.disc(u, v, 19) : f.ring(u, v, 19)));
    const holes = [[80, 17], [19, 50], [80, 83]].map(([u = 0, v = 0]) => f.disc(u, v, 18));
    const ways = join(f.line([[80, 17], [19, 50], [80, 83]]));
    return [knots, isFill ? ways : cut(ways, holes)];
  }),

  sketch('Refresh', { 18: [2, 2, 16, 16], 24: [3, 3, 21, 21], 30: [4, 4, 26, 26] }, (f, isFill, n) => {
    const w = heavy(isFill, n);
    return [f.line('M100 50A50 50 0 1 1 82 12', w), f.line([[86, -1], [84, 14], [66, 14]], w)];
  }),

  sketch('Update', { 18: [2, 2, 16, 16], 24: [3, 3, 21, 21], 30: [4, 4, 26, 26] }, (f, isFill, n) => {
    const w = heavy(isFill, n);
    return [f.line('M4 38A48 48 0 0 1 94 30', w), f.line('M96 62A48 48 0 0 1 6 70', w), f.line([[97, 6], [95, 31], [70, 30]], w), f.line([[3, 94], [5, 69], [30, 70]], w)];
  }),

  sketch('History', { 18: [1.4, 1.4, 16.6, 16.6], 24: [2.75, 2.75, 21.25, 21.25], 30: [2.75, 2.75, 27.25, 27.25] }, (f, isFill, n) => {
    const w = heavy(isFill, n);
    return [f.line('M0 50A50 50 0 1 0 14 15L8 22', w), f.line([[6, 2], [7, 24], [29, 24]], w), f.line([[50, 24], [50, 53], [70, 64]], w)];
  }),

  sketch('Delete', { 18: [3.5, 1, 14.5, 17], 24: [5.5, 2, 18.5, 22], 30: [7, 3, 23, 27] }, (f, isFill) => {
    const bin = f.area([[8, 20], [92, 20], [86, 100, 1.5], [14, 100, 1.5]]);
    const slots = [35, 65].map((u) => join(f.line([[u, 38], [u, 82]])));
    return [solid(isFill, bin, slots), f.line([[0, 14], [100, 14]]), f.line([[32, 14], [32, 0], [68, 0], [68, 14]], 1, 1)];
  }),

  sketch('DeleteCircle', round, (f, isFill, n) => {
    const cross = join(f.line([[34, 34], [66, 66]], heavy(isFill, n)), f.line([[66, 34], [34, 66]], heavy(isFill, n)));
    return isFill ? [cut(f.disc(50, 50, 50), cross)] : [f.ring(50, 50, 50), cross];
  }, { elements: { Fill18: 'ee', Fill24: 'ee' } }),

  sketch('Edit', { 18: [2, 1.47, 16.53, 16], 24: [3, 2.62, 21.38, 21], 30: [4, 3.28, 26.72, 26] }, (f, isFill) => {
    const pencil = f.area([[78, 0, 1], [100, 22, 1], [28, 94], [0, 100, 0.6], [6, 72]]);
    const joints = [f.line([[66, 13], [87, 34]]), f.line([[6, 72], [28, 94]])].map((one) => join(one));
    return isFill ? cut(pencil, joints) : [outline(pencil), joints];
  }),

  sketch('Copy', { 18: [3, 1, 15, 17], 24: [4, 2, 20, 22], 30: [5, 3, 25, 27] }, (f, isFill) => {
    const front = f.area([[0, 22, 1.5], [50, 22, 0.5], [76, 42, 0.5], [76, 100, 1.5], [0, 100, 1.5]]);
    const gap = f.area([[-8, 14], [60, 14], [86, 36], [86, 110], [-8, 110]]);
    const back = f.area([[24, 0, 1.5], [74, 0, 0.5], [100, 20, 0.5], [100, 78, 1.5], [24, 78, 1.5]]);
    return isFill ? [front, cut(back, gap)] : [outline(front), cut(outline(back), front), f.line([[50, 22], [50, 42], [76, 42]])];
  }),

  sketch('Discount', round, (f, isFill) => {
    const sign = join(f.line([[66, 34], [34, 66]]), f.ring(36, 36, 9), f.ring(64, 64, 9));
    return isFill ? [f.ring(50, 50, 50), cut(f.disc(50, 50, 50), sign)] : [f.ring(50, 50, 50), sign];
  }, { elements: twoPaths }),

  sketch('Kroner', round, (f, isFill) => {
    const letters: Part[] = [f.line([[30, 30], [30, 70]]), f.line([[50, 42], [30, 58]]), f.line([[36, 53], [52, 70]]), f.line([[63, 44], [63, 70]]), f.line('M63 54C63 47 68 44 75 45')];
    const sign = join(letters);
    return isFill ? [f.ring(50, 50, 50), cut(f.disc(50, 50, 50), sign)] : [f.ring(50, 50, 50), sign];
  }, { elements: twoPaths }),

  sketch('Time', { 18: [2, 2, 16, 16], 24: [3, 3, 21, 21], 30: [3, 3, 27, 27] }, (f, isFill) =>
    solid(isFill, f.disc(50, 50, 50), join(f.line([[50, 22], [50, 52], [68, 64]])))),

  sketch('Stopwatch', { 18: [2.5, 1, 15.5, 17], 24: [4, 2, 20, 22], 30: [5, 3, 25, 28] }, (f, isFill) => [
    solid(isFill, f.disc(50, 60, 50), join(f.line([[50, 40], [50, 61]]))),
    f.line([[36, 0], [64, 0]]), f.line([[50, 0], [50, 18]]), f.line([[86, 20], [94, 27]]),
  ]),

  sketch('Qr', square, (f, isFill) => {
    const eyes = [[0, 0], [60, 0], [0, 60]].map(([u = 0, v = 0]) => {
      const eye = f.box(u, v, u + 40, v + 40, 1);
      return isFill ? cut(eye, f.box(u + 13, v + 13, u + 27, v + 27)) : [outline(eye), f.box(u + 14, v + 14, u + 26, v + 26)];
    });
    const dots = [[60, 60], [86, 60], [73, 73], [60, 86], [86, 86]].map(([u = 0, v = 0]) => f.box(u, v, u + 14, v + 14));
    return [eyes, dots];
  }),

  sketch('Wifi', { 18: [1.5, 3, 16.5, 15], 24: [2, 4, 22, 20], 30: [2.5, 5, 27.5, 25] }, (f, isFill, n) => {
    const w = heavy(isFill, n);
    return [f.line('M0 28C28 -10 72 -10 100 28', w), f.line('M17 52C36 26 64 26 83 52', w), f.line('M34 74C44 60 56 60 66 74', w), f.disc(50, 92, isFill ? 7 : 5)];
  }, { elements: { Fill24: 'ee' } }),

  sketch('NoWifi', { 18: [1.7, 2.5, 16.3, 15.5], 24: [2.4, 2.5, 21.6, 21], 30: [3.1, 3.5, 26.9, 26.5] }, (f, isFill, n) => {
    const w = heavy(isFill, n);
    const waves = join(f.line('M0 34C28 4 72 4 100 34', w), f.line('M17 56C36 34 64 34 83 56', w), f.line('M34 76C44 64 56 64 66 76', w), f.disc(50, 92, 6));
    const slash: Part = f.line([[8, 0], [92, 100]], w);
    return [cut(waves, join(f.line([[8, 0], [92, 100]], w + 2))), slash];
  }),
];
