/** A font file's tables, each with the tag that finds it. */
type Tables = Map<string, Buffer>;

const FAMILY = 1;
const STYLE = 2;
const FULL_NAME = 4;
const POSTSCRIPT_NAME = 6;
const TYPOGRAPHIC = [16, 17, 21, 22, 25];

/** The font under another name, which iOS finds it by. Licence, designer and the like stay. */
export function renameFont(font: Buffer, family: string, style: string): Buffer {
  const tables = readTables(font);
  const names = new Map([
    [FAMILY, family],
    [STYLE, style],
    [FULL_NAME, `${family} ${style}`],
    [POSTSCRIPT_NAME, `${family}-${style.replaceAll(' ', '')}`],
  ]);
  tables.set('name', writeNames(tables.get('name') as Buffer, names));
  return writeTables(font.subarray(0, 4), tables);
}

function readTables(font: Buffer): Tables {
  const tables: Tables = new Map();
  for (let index = 0; index < font.readUInt16BE(4); index += 1) {
    const at = 12 + 16 * index;
    const offset = font.readUInt32BE(at + 8);
    const tag = font.toString('latin1', at, at + 4);
    tables.set(tag, Buffer.from(font.subarray(offset, offset + font.readUInt32BE(at + 12))));
  }
  return tables;
}

function writeNames(table: Buffer, names: Map<number, string>): Buffer {
  const texts = table.readUInt16BE(4);
  const records: { head: Buffer; text: Buffer }[] = [];
  for (let index = 0; index < table.readUInt16BE(2); index += 1) {
    const at = 6 + 12 * index;
    const [platform, id] = [table.readUInt16BE(at), table.readUInt16BE(at + 6)];
    if (platform !== 3 || TYPOGRAPHIC.includes(id)) continue;
    const start = texts + table.readUInt16BE(at + 10);
    const given = names.get(id);
    const text = given
      ? Buffer.from(given, 'utf16le').swap16()
      : table.subarray(start, start + table.readUInt16BE(at + 8));
    records.push({ head: Buffer.from(table.subarray(at, at + 8)), text });
  }
  const head = Buffer.alloc(6 + 12 * records.length);
  head.writeUInt16BE(records.length, 2);
  head.writeUInt16BE(head.length, 4);
  let offset = 0;
  for (const [index, record] of records.entries()) {
    record.head.copy(head, 6 + 12 * index);
    head.writeUInt16BE(record.text.length, 14 + 12 * index);
    head.writeUInt16BE(offset, 16 + 12 * index);
    offset += record.text.length;
  }
  return Buffer.concat([head, ...records.map(({ text }) => text)]);
}

const pad = (table: Buffer) => Buffer.concat([table, Buffer.alloc((4 - (table.length % 4)) % 4)]);

function checksum(bytes: Buffer): number {
  let sum = 0;
  for (let at = 0; at < bytes.length; at += 4) sum = (sum + bytes.readUInt32BE(at)) >>> 0;
  return sum;
}

function writeTables(version: Buffer, tables: Tables): Buffer {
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
