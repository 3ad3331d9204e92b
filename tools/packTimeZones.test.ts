import moment from 'moment-timezone';
import world from 'moment-timezone/data/packed/latest.json';
import known from '../app/core/formatting/timeZones.json';

const unpack = ({ zones, links }: { zones: string[]; links: string[] }) => {
  const byName = new Map(zones.map((packed) => moment.tz.unpack(packed)).map((zone) => [zone.name, zone]));
  for (const [from = '', to = ''] of links.map((link) => link.split('|'))) byName.set(to, byName.get(from) as never);
  return byName;
};

const [FIRST, LAST] = [Date.UTC(1900, 0), Date.UTC(2101, 0)];

test('contains all time zones of Europe, with every clock change from 1900 to 2100', () => {
  const [ours, full] = [unpack(known), unpack(world)];
  const names = [...full.keys()].filter((name) => name.startsWith('Europe/') || name === 'UTC');
  expect(names.length).toBeGreaterThan(60);
  const wrong = names.filter((name) => {
    const changes = full.get(name)?.untils.filter((time) => time > FIRST && time < LAST) ?? [];
    const moments = [FIRST, ...changes.flatMap((time) => [time - 1, time]), LAST - 1];
    const read = (zones: typeof ours) =>
      moments.map((time) => {
        const zone = zones.get(name);
        const at = zone?.untils.findIndex((until) => until === null || time < until) ?? -1;
        return `${zone?.offsets[at]} ${zone?.abbrs[at]}`;
      });
    return read(ours).join() !== read(full).join();
  });
  expect(wrong).toEqual([]);
});
