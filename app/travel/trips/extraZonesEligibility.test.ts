import moment from 'moment-timezone';
import { exampleOlderTicket } from '../../testing/exampleOlderTicket';
import { isEligibleForZoneExtension } from './extraZonesEligibility';

const inDays = (days: number) => moment().add(days, 'days').toISOString();

const createTicket = (more: object) =>
  exampleOlderTicket({
    ticketType: 'PERIODEBILLETT',
    operator: 'VOVAV',
    validFrom: inDays(-10),
    validTo: inDays(20),
    topologyReferenceCode: 't1',
    ...more,
  });

test.each([
  ['a season ticket', {}, true],
  ['a single ticket', { ticketType: 'ENKELTBILLETT' }, true],
  ['another company’s', { operator: 'KOLUMBUS' }, false],
  ['one without zones that are known', { topologyReferenceCode: null }, false],
  ['one on another phone', { belongsToThisDevice: false }, false],
  ['one that hasn’t begun', { validFrom: inDays(1) }, false],
  ['an extension itself', { ticketType: 'SONEUTVIDELSE' }, false],
])('whether zones can be added to a ticket: %s', (_name, more, expected) =>
  expect(isEligibleForZoneExtension(createTicket(more))).toBe(expected),
);
