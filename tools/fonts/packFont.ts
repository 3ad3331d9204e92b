import { brotliCompressSync } from 'node:zlib';
import { readTables } from './fontTables.ts';

const OTHER_TAG = 63;
/** Marks the outlines' tables as not transformed. For all other tables this is the default. */
const AS_IT_IS = 3 << 6;

/** Encodes a number in groups of seven bits, the highest first. */
function writeNumber(value: number): Buffer {
  const bytes = [value & 127];
  for (let rest = value >>> 7; rest; rest >>>= 7) bytes.unshift((rest & 127) | 128);
  return Buffer.from(bytes);
}

/** Converts a font to WOFF2 for browsers, a third of its size. */
export function packFont(font: Buffer): Buffer {
  const tables = [...readTables(font)];
  const directory = tables.map(([tag, table]) => {
    const flags = OTHER_TAG | (tag === 'glyf' || tag === 'loca' ? AS_IT_IS : 0);
    return Buffer.concat([Buffer.from([flags]), Buffer.from(tag, 'latin1'), writeNumber(table.length)]);
  });
  const data = brotliCompressSync(Buffer.concat(tables.map(([, table]) => table)));
  const header = Buffer.alloc(48);
  const length = header.length + Buffer.concat(directory).length + data.length;
  const padding = Buffer.alloc((4 - (length % 4)) % 4);
  header.write('wOF2', 'latin1');
  font.copy(header, 4, 0, 4);
  header.writeUInt32BE(length + padding.length, 8);
  header.writeUInt16BE(tables.length, 12);
  header.writeUInt32BE(font.length, 16);
  header.writeUInt32BE(data.length, 20);
  return Buffer.concat([header, ...directory, data, padding]);
}
