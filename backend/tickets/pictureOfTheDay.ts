import { crc32, deflateSync } from 'node:zlib';

const SIZE = 480;
const PALETTES = [
  ['#00453E', '#CCEBE4'],
  ['#B23A48', '#FCDADB'],
  ['#2F5D8C', '#D6E8F7'],
  ['#7A5C00', '#FFF3C4'],
  ['#5B3A8C', '#E8DDF7'],
];

/** A base64 PNG that all tickets show on the same day, so that inspectors recognise it at a glance. */
export function drawPictureOfTheDay(date: string): string {
  const day = Math.round(Date.parse(date) / 86_400_000);
  const [dark = '', light = ''] = PALETTES[day % PALETTES.length] ?? [];
  const [inside, outside] = [dark, light].map((color) => Buffer.from(color.slice(1), 'hex')) as [Buffer, Buffer];
  const petals = 3 + (day % 6);
  const pixels = Buffer.alloc(SIZE * (SIZE * 3 + 1));
  for (let y = 0; y < SIZE; y += 1) {
    for (let x = 0; x < SIZE; x += 1) {
      const [dx, dy] = [x - SIZE / 2, y - SIZE / 2];
      const edge = SIZE * (0.28 + 0.14 * Math.cos(petals * Math.atan2(dy, dx)));
      (Math.hypot(dx, dy) < edge ? inside : outside).copy(pixels, y * (SIZE * 3 + 1) + 1 + x * 3);
    }
  }
  return encodePng(pixels).toString('base64');
}

function encodePng(pixels: Buffer): Buffer {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(SIZE, 0);
  header.writeUInt32BE(SIZE, 4);
  header.set([8, 2, 0, 0, 0], 8); // 8 bits per colour, RGB
  const signature = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
  return Buffer.concat([
    signature,
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(pixels)),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

function chunk(type: string, data: Buffer): Buffer {
  const content = Buffer.concat([Buffer.from(type), data]);
  const [length, sum] = [Buffer.alloc(4), Buffer.alloc(4)];
  length.writeUInt32BE(data.length);
  sum.writeUInt32BE(crc32(content));
  return Buffer.concat([length, content, sum]);
}
