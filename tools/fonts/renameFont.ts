import { readTables, writeTables } from './fontTables.ts';

const FAMILY = 1;
const STYLE = 2;
const FULL_NAME = 4;
const POSTSCRIPT_NAME = 6;
const TYPOGRAPHIC = [16, 17, 21, 22, 25];

/** Renames a font, as iOS finds fonts by their internal name. Licence, designer and so on are kept. */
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
