// Writes the time zones that the app uses: Europe for 200 years, a tenth of the whole data. Run it after updating
// moment-timezone: node tools/packTimeZones.ts
import { writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import moment from 'moment-timezone/moment-timezone-utils.js';

const YEARS = [1900, 2100] as const;
const isKnown = (name: string) => /^(Europe\/|Etc\/UTC$)/.test(name);

const world = createRequire(import.meta.url)('moment-timezone/data/packed/latest.json');
const links: string[] = world.links.filter((link: string) => link.split('|').some(isKnown));
const zones: moment.UnpackedZone[] = world.zones
  .map(moment.tz.unpack)
  .filter(({ name }: moment.UnpackedZone) => isKnown(name) || links.some((link) => link.startsWith(`${name}|`)));
const packed = moment.tz.filterLinkPack({ version: world.version, zones, links }, ...YEARS);
writeFileSync(
  join(import.meta.dirname, '../app/core/formatting/timeZones.json'),
  `${JSON.stringify({ version: packed.version, zones: packed.zones, links: packed.links }, null, 2)}\n`,
);
