import { cut, outline, solid } from '../shapes.ts';
import { join, sketch } from '../sketch.ts';

const square = { 18: [2, 2, 16, 16], 24: [3, 3, 21, 21], 30: [4, 4, 26, 26] } as const;
const round = { 18: [1.5, 1.5, 16.5, 16.5], 24: [3, 3, 21, 21], 30: [3, 3, 27, 27] } as const;

export const motifs = [
  sketch('Battery', { 18: [1, 4, 17, 14], 24: [2, 6, 22, 18], 30: [2, 7.5, 28, 22.5] }, (f, isFill) => {
    const body = f.box(0, 0, 92, 100, 1.5);
    return [outline(body), f.box(90, 30, 100, 70, 0.5), isFill ? f.box(10, 18, 66, 82, 0.4) : f.box(10, 18, 34, 82, 0.4)];
  }),

  sketch('Pc', { 18: [1, 3, 17, 16], 24: [2, 4, 22, 21], 30: [3, 5, 27, 26] }, (f, isFill) => {
    const screen = f.box(0, 0, 100, 76, 1.5);
    return [isFill ? cut(screen, f.box(6, 60, 94, 66)) : [outline(screen), f.line([[0, 60], [100, 60]])], f.line([[50, 74], [50, 100]]), f.line([[28, 100], [72, 100]])];
  }),

  sketch('Mobile', { 18: [5, 2, 13, 16], 24: [7, 3, 17, 21], 30: [8.5, 3, 21.5, 27] }, (f, isFill) => {
    const body = f.box(0, 0, 100, 100, 1.5);
    return isFill ? cut(body, f.disc(50, 88, 8), f.box(10, 12, 90, 76)) : [f.dot(50, 88, 7), outline(body)];
  }, { elements: { Outline24: 'ce', Outline30: 'ce' } }),
  sketch('Tablet', { 18: [3.5, 2, 14.5, 16], 24: [5, 3, 19, 21], 30: [5.5, 3, 24.5, 27] }, (f, isFill) => {
    const body = f.box(0, 0, 100, 100, 1.5);
    return isFill ? cut(body, f.disc(50, 90, 5), f.box(9, 9, 91, 80)) : [f.dot(50, 89, 5), outline(body)];
  }, { elements: { Outline18: 'ce', Outline24: 'ce', Outline30: 'ce' } }),

  sketch('Keyboard', { 18: [1, 3, 17, 15], 24: [1.5, 5, 22.5, 19], 30: [2, 6, 28, 24] }, (f, isFill) => {
    const keys = [20, 40, 60, 80].flatMap((u) => [28, 50].map((v) => f.box(u - 4, v - 5, u + 4, v + 5)));
    return solid(isFill, f.box(0, 0, 100, 100, 1.5), keys, join(f.line([[30, 75], [70, 75]])));
  }),

  sketch('Headphones', { 18: [2, 2.5, 16, 14.5], 24: [3, 4.4, 21, 19.5], 30: [3, 4.3, 27, 25.5] }, (f, isFill) => {
    const cups = [f.box(0, 58, 24, 100, 1.5), f.box(76, 58, 100, 100, 1.5)];
    return [f.line('M0 76V58C0 20 24 0 50 0C76 0 100 20 100 58V76', isFill ? 1.5 : 1), cups.map((cup) => (isFill ? cup : outline(cup)))];
  }, { elements: { Outline24: 'eee', Outline30: 'eee' } }),

  sketch('CustomerService', { 18: [2.5, 2, 15.5, 16], 24: [4, 3, 20, 21], 30: [5, 3, 25, 27] }, (f, isFill) => {
    const cups = [f.box(0, 40, 22, 76, 1.5), f.box(78, 40, 100, 76, 1.5)];
    return [f.line('M0 50C0 16 24 0 50 0C76 0 100 16 100 50'), cups.map((cup) => (isFill ? cup : outline(cup))), f.line('M94 74C94 92 80 96 62 96'), isFill ? f.disc(54, 94, 9) : f.ring(54, 93, 9)];
  }),

  sketch('SoundOn', { 18: [1.5, 3, 16.5, 15], 24: [2.5, 4, 21.5, 20], 30: [3, 5, 27, 25] }, (f, isFill) => {
    const horn = f.area([[0, 30, 1], [22, 30], [52, 2, 1], [52, 98, 1], [22, 70], [0, 70, 1]]);
    return [isFill ? horn : outline(horn), f.line('M68 30C78 40 78 60 68 70'), f.line('M82 14C103 34 103 66 82 86')];
  }),
  sketch('SoundOff', { 18: [1.5, 3, 16.5, 15], 24: [2.5, 4, 21.5, 20], 30: [3, 5, 27, 25] }, (f, isFill) => {
    const horn = f.area([[0, 30, 1], [22, 30], [52, 2, 1], [52, 98, 1], [22, 70], [0, 70, 1]]);
    return [isFill ? horn : outline(horn), f.line([[68, 34], [100, 66]]), f.line([[100, 34], [68, 66]])];
  }, { elements: { Outline18: 'en', Outline24: 'en', Outline30: 'ne' }, canvas: (n, isFill) => [n, isFill ? n : n + 1] }),

  sketch('Podcast', { 18: [3, 1.5, 15, 16.5], 24: [4, 2, 20, 22], 30: [5, 3, 25, 27] }, (f, isFill) => {
    const microphone = f.box(32, 0, 68, 60, 3);
    return [isFill ? microphone : outline(microphone), f.line('M8 44C8 66 26 78 50 78C74 78 92 66 92 44'), f.line([[50, 78], [50, 100]]), f.line([[28, 100], [72, 100]])];
  }).filter(({ name }) => !['PodcastFill24Icon', 'PodcastOutline30Icon'].includes(name)),

  sketch('Satellite', { 18: [2, 2, 16, 16], 24: [3, 3, 21, 21], 30: [4, 4, 26, 26] }, (f, isFill) => {
    const wings = [f.area([[30, 2, 0.5], [46, 18, 0.5], [24, 40, 0.5], [8, 24, 0.5]]), f.area([[82, 54, 0.5], [98, 70, 0.5], [76, 92, 0.5], [60, 76, 0.5]])];
    const body = f.area([[52, 30, 1], [72, 50, 1], [52, 70, 1], [32, 50, 1]]);
    const parts = [...wings, body];
    return [parts.map((part) => (isFill ? part : outline(part))), f.line([[35, 29], [42, 40]]), f.line([[62, 60], [71, 65]]), f.line('M0 66C4 86 14 96 34 100'), f.line('M14 68C16 78 22 84 32 86')];
  }),

  sketch('PhoneSignal', { 18: [2.71, 1.9, 16.1, 15.27], 24: [3.82, 2.57, 21.43, 20.17], 30: [4.82, 3.24, 26.76, 25.18] }, (f, isFill) => {
    const phone = f.area('M14 8L34 18C37 20 38 24 36 27L28 40C34 56 46 68 62 74L75 66C78 64 82 65 84 68L94 88C90 98 82 101 72 100C34 94 6 64 0 28C-1 18 4 10 14 8Z');
    return [isFill ? phone : outline(phone), f.line('M56 22C68 24 77 33 79 45'), f.line('M56 0C80 2 98 21 100 45')];
  }, { elements: { Fill24: 'eee', Fill30: 'eeee', Outline24: 'eee' } }),

  sketch('Picture', square, (f, isFill) => {
    const frame = f.box(0, 0, 100, 100, 1.5);
    const hills = join(f.line([[4, 80], [34, 48], [58, 72], [72, 58], [96, 82]]));
    return solid(isFill, frame, f.disc(68, 30, 9), hills);
  }),

  sketch('Newspaper', square, (f, isFill) => {
    const paper = f.area([[0, 0, 1], [82, 0, 1], [82, 100], [10, 100, 2], [0, 90, 1]]);
    const text = [join(f.line([[14, 22], [68, 22]], 1.25)), ...[58, 76].map((v) => join(f.line([[14, v], [68, v]]))), f.box(13, 34, 38, 48), join(f.line([[46, 41], [68, 41]]))];
    return [solid(isFill, paper, text), f.line([[82, 24], [100, 24], [100, 90], [91, 100], [82, 90]], 1, 1), f.line([[10, 100], [90, 100]])];
  }),

  sketch('Map', { 18: [2, 2.5, 16, 15.5], 24: [3, 3.5, 21, 20.5], 30: [3, 3.5, 27, 26.5] }, (f, isFill) => {
    const sheet = f.area([[0, 12, 0.6], [33, 0, 0.6], [67, 14, 0.6], [100, 0, 0.6], [100, 88, 0.6], [67, 100, 0.6], [33, 86, 0.6], [0, 100, 0.6]]);
    const folds = [join(f.line([[33, 6], [33, 82]])), join(f.line([[67, 18], [67, 94]]))];
    return solid(isFill, sheet, folds);
  }),

  sketch('Language', round, (f, isFill) => {
    const globe = [f.line('M4 33H96'), f.line('M4 67H96'), f.line('M50 0C20 26 20 74 50 100'), f.line('M50 0C80 26 80 74 50 100')];
    return isFill ? cut(f.disc(50, 50, 50), join(globe)) : [f.ring(50, 50, 50), globe];
  }, { elements: { Outline18: 'se' } }),

  sketch('Code', square, (f, isFill) =>
    solid(isFill, f.box(0, 0, 100, 100, 1.5), join(f.line([[34, 32], [17, 50], [34, 68]]), f.line([[66, 32], [83, 50], [66, 68]]), f.line([[57, 26], [43, 74]])))),

  sketch('Compass', round, (f, isFill) => {
    const face = [f.line([[92, 50], [80, 50]]), f.line([[8, 50], [20, 50]]), f.line([[50, 92], [50, 82]]), f.line([[42, 24], [42, 8], [58, 24], [58, 8]])];
    const needle = f.area([[50, 34], [62, 74], [50, 66], [38, 74]], 0.3);
    return isFill ? cut(f.disc(50, 50, 50), join(face), needle) : [f.ring(50, 50, 50), join(face), needle];
  }, { elements: { Outline30: 'ee' } }),

  sketch('Components', { 18: [2.25, 1.75, 16, 16.25], 24: [3.5, 2.5, 21, 21.5], 30: [4.5, 3, 26.5, 26.75] }, (f, isFill) => {
    const around = [[50, 10], [88, 30], [88, 70], [50, 90], [12, 70], [12, 30]] as const;
    const spokes = join(around.map(([u, v]) => f.line([[50, 50], [u, v]])));
    const discs = around.map(([u, v]) => (isFill ? f.disc(u, v, 11) : f.ring(u, v, 11)));
    const holes = [f.disc(50, 50, 13), ...around.map(([u, v]) => f.disc(u, v, 10))];
    return [cut(spokes, isFill ? undefined : holes), discs, isFill ? f.disc(50, 50, 16) : f.ring(50, 50, 15)];
  }),

  sketch('Guidelines', { 18: [2, 1.47, 16.53, 16], 24: [2.5, 2.5, 21.5, 21], 30: [4, 3.28, 26.72, 26] }, (f, isFill) => {
    const ruler = f.area([[22, 0, 0.6], [100, 78, 0.6], [78, 100, 0.6], [0, 22, 0.6]]);
    const ticks = [[38, 16], [52, 30], [66, 44], [80, 58]].map(([u = 0, v = 0]) => join(f.line([[u, v], [u - 9, v + 9]])));
    const pencil = f.area([[82, 0, 1], [100, 18, 1], [24, 94], [2, 98, 0.5], [6, 76]]);
    const gap = f.area([[22, -8], [108, 78], [78, 108], [-8, 22]]);
    return [solid(isFill, ruler, ticks), cut(isFill ? pencil : outline(pencil), gap)];
  }),

  sketch('Icons', { 18: [1.43, 1.43, 17.02, 17.02], 24: [1.5, 2.5, 21.5, 21.5], 30: [1.5, 3.25, 26, 27] }, (f, isFill) => {
    const star = (u: number, v: number, r: number) =>
      f.area(`M${u} ${v - r}C${u + r * 0.18} ${v - r * 0.36} ${u + r * 0.36} ${v - r * 0.18} ${u + r} ${v}C${u + r * 0.36} ${v + r * 0.18} ${u + r * 0.18} ${v + r * 0.36} ${u} ${v + r}C${u - r * 0.18} ${v + r * 0.36} ${u - r * 0.36} ${v + r * 0.18} ${u - r} ${v}C${u - r * 0.36} ${v - r * 0.18} ${u - r * 0.18} ${v - r * 0.36} ${u} ${v - r}Z`);
    const stars = [star(38, 62, 38), star(78, 22, 22)];
    return stars.map((one) => (isFill ? one : outline(one)));
  }),

  sketch('SettingsX1', { 18: [1, 1, 17, 17], 24: [2, 2, 22, 22], 30: [2, 2, 28, 28] }, (f, isFill) => {
    const teeth = Array.from({ length: 8 }, (_, index) => {
      const [c, s] = [Math.cos((index * Math.PI) / 4), Math.sin((index * Math.PI) / 4)];
      const at = (r: number, side: number): [number, number, number] => [50 + r * c - side * s, 50 + r * s + side * c, 0.6];
      return f.area([at(30, -11), at(50, -8), at(50, 8), at(30, 11)]);
    });
    const wheel = join(f.disc(50, 50, 38), teeth);
    return isFill ? cut(wheel, f.disc(50, 50, 16)) : [outline(wheel), f.ring(50, 50, 17)];
  }, { elements: { Outline24: 'ee' } }),

  sketch('SettingsX2', { 18: [1, 1, 17, 17], 24: [2, 2, 22, 22], 30: [2, 2, 28, 28] }, (f, isFill) => {
    const wheel = (u: number, v: number, r: number) => {
      const teeth = Array.from({ length: 8 }, (_, index) => {
        const [c, s] = [Math.cos((index * Math.PI) / 4), Math.sin((index * Math.PI) / 4)];
        const at = (k: number, side: number): [number, number] => [u + r * (k * c - side * s), v + r * (k * s + side * c)];
        return f.area([at(0.6, -0.22), at(1, -0.16), at(1, 0.16), at(0.6, 0.22)], 0.2);
      });
      const gear = join(f.disc(u, v, r * 0.76), teeth);
      return isFill ? cut(gear, f.disc(u, v, r * 0.3)) : [outline(gear, 0.9), f.disc(u, v, r * 0.22)];
    };
    return [wheel(35, 35, 35), wheel(76, 76, 24)];
  }),

  sketch('PowerOutlet', { 18: [1.58, 1, 14, 17], 24: [3.05, 2, 18, 22], 30: [3, 3, 22.5, 27] }, (f, isFill) => {
    const plug = f.area([[22, 22], [100, 22], [100, 46], [86, 62, 2], [36, 62, 2], [22, 46]], 0.8);
    return [f.line([[42, 0], [42, 24]]), f.line([[80, 0], [80, 24]]), isFill ? plug : outline(plug), f.line('M61 62V82C61 106 0 106 0 82')];
  }),

  sketch('Bookmark', { 18: [4, 1.5, 14, 16.5], 24: [6, 2, 20, 22], 30: [7, 2, 25, 28] }, (f, isFill, n) => {
    const text = n === 18 ? [] : [join(f.line([[18, 28], [58, 28]])), join(f.line([[18, 44], [58, 44]]))];
    const tab = f.line('M76 4C96 -4 100 8 100 16V52H77', 1);
    const body = f.area([[0, 0, 2], [78, 0], [78, 100, 0.2], [39, 78], [0, 100, 0.2]]);
    if (n === 18 && !isFill) return f.line('M76 4C96 -4 100 8 100 16V52H78V100L39 80L0 100V10C0 3 5 0 16 0H88');
    return isFill ? [tab, cut(body, text)] : [tab, outline(body), text];
  }, { elements: { Fill18: 'sn', Outline18: 's' } }),

  sketch('NotificationMute', { 18: [2.5, 1.5, 15.5, 16.5], 24: [4, 2.5, 20, 21.5], 30: [5, 3, 25.2, 27.2] }, (f, isFill) => {
    const bell = f.area('M50 0C72 0 84 18 84 38C84 62 92 68 100 80H0C8 68 16 62 16 38C16 18 28 0 50 0Z');
    const clapper = f.line('M34 89C38 103.5 62 103.5 66 89');
    const slash = f.line([[4, 2], [96, 96]]);
    const gap = join(f.line([[4, 2], [96, 96]], 3));
    return [cut(join(isFill ? bell : outline(bell), clapper), gap), slash];
  }, { elements: { Outline18: 'ee', Outline24: 'ee', Outline30: 'ee' } }),
];
