import moment from 'moment-timezone';
import { getPlaceFromSelectablePlace } from './getPlaceFromSelectablePlace';
import { getSendToOthersShareOptions } from './getSendToOthersShareOptions';
import { getValidityLine } from './TicketInformation';

const inHours = (hours: number) => moment().add(hours, 'hours').toISOString();
const DAY = 24;

test.each([
  ['a month, in its tenth day', -10 * DAY, 20 * DAY, undefined],
  ['90 minutes, in use', -0.5, 1, /^Gyldig til /],
  ['a day, in use', -2, 22, undefined],
  ['a month that ended 30 hours ago', -32 * DAY, -30, /^Utløpt /],
  ['a month that ended 2 hours ago', -30 * DAY, -2, undefined],
  ['a month, from tomorrow', DAY, 31 * DAY, /^Starter /],
])('shows the validity only where no countdown does: a ticket for %s', (_name, from, to, expected) => {
  const line = getValidityLine({ earliestValidFrom: inHours(from), latestValidTo: inHours(to) });
  if (expected) expect(line).toMatch(expected);
  else expect(line).toBeUndefined();
});

const stop = { id: 'NSR:StopPlace:1', origin: 'NSR' };
const zone = { id: 'RUT:TariffZone:1', origin: 'ENTUR' };

test.each([
  [[stop, zone], { nsrCode: stop.id, zoneNsrCode: zone.id, categories: ['bus'] }],
  [[stop], { nsrCode: stop.id, zoneNsrCode: stop.id, categories: ['bus'] }],
  [[], undefined],
])('reads a place with the references %j', (externalReferences, expected) =>
  expect(getPlaceFromSelectablePlace({ externalReferences, categories: [{ id: 'bus' }] })).toEqual(expected),
);

test('puts the link between the two texts of the message', () =>
  expect(getSendToOthersShareOptions('A B').message).toMatch(/:\n\nhttps?:\/\/\S+\/hjem\/A B\n\nVirker/));
