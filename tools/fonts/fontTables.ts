/** A font file's tables by tag. */
export type FontTables = Map<string, Buffer>;

export function readTables(font: Buffer): FontTables {
  const tables: FontTables = new Map();
  for (let index = 0; index < font.readUInt16BE(4); index += 1) {
    const at = 12 + 16 * index;
    const offset = font.readUInt32BE(at + 8);
    const tag = font.toString('latin1', at, at + 4);
    tables.set(tag, Buffer.from(font.subarray(offset, offset + font.readUInt32BE(at + 12))));
  }
  return tables;
}

const pad = (table: Buffer) => Buffer.concat([table, Buffer.alloc((4 - (table.length % 4)) % 4)]);

function checksum(bytes: Buffer): number {
  let sum = 0;
  for (let at = 0; at < bytes.length; at += 4) sum = (sum + bytes.readUInt32BE(at)) >>> 0;
  return sum;
}

export function writeTables(version: Buffer, tables: FontTables): Buffer {
  tables.get('head')?.writeUInt32BE(0, 8);
  const count = tables.size;
  const range = 2 ** Math.floor(Math.log2(count)) * 16;
  const directory = Buffer.alloc(12 + 16 * count);
  version.copy(directory);
  for (const [index, value] of [count, range, Math.log2(range / 16), count * 16 - range].entries()) {
    directory.writeUInt16BE(value, 4 + 2 * index);
  }
  let offset = directory.length;
  const bodies: Buffer[] = [];
  for (const [index, [tag, table]] of [...tables].entries()) {
    const at = 12 + 16 * index;
    directory.write(tag, at, 'latin1');
    directory.writeUInt32BE(checksum(pad(table)), at + 4);
    directory.writeUInt32BE(offset, at + 8);
    directory.writeUInt32BE(table.length, at + 12);
    bodies.push(pad(table));
    offset += pad(table).length;
  }
  const font = Buffer.concat([directory, ...bodies]);
  const head = directory.readUInt32BE(12 + 16 * [...tables.keys()].indexOf('head') + 8);
  font.writeUInt32BE((0xb1b0afba - checksum(font) + 2 ** 32) % 2 ** 32, head + 8);
  return font;
}
