import moment from 'moment-timezone';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { BoughtLeg, BoughtSeat } from '../../../travel/trips/boughtLeg';
import { References } from '../../../travel/trips/card-parts/References';
import type { OrderExternalReference } from '../../../travel/trips/trip';
import { getSeatReservationText } from './reservedPlaceLabels';
import { ZoneInfo } from './ZoneInfo';

beforeEach(() => {
  moment.tz.setDefault('Europe/Oslo');
  jest.useFakeTimers({ now: new Date('2026-03-05T11:00:00Z') });
  setLanguage('no');
});

const family = { accommodationType: 'FAMILY', accommodationDisplayName: 'Familievogn' };

test.each<[Partial<BoughtSeat>, string]>([
  [{ carNumber: '5', seats: ['23', '24'] }, 'Vogn 5, sete 23, 24'],
  [{ floorNumber: '2', seats: ['14'] }, '2. etasje, sete 14'],
  [{ seats: ['23'] }, 'Sete 23'],
  [{ carNumber: '5', seats: ['23'], ...family }, 'Vogn 5 – Familievogn, sete 23'],
  [{ seats: ['23'], ...family }, 'Sete 23'],
  [{ carNumber: '5', seats: ['Fritt valg', '1'], accommodationType: 'FREE_SEATING' }, 'Vogn 5, Fritt valg'],
  [{ carNumber: '3', seats: ['11'], accommodationType: 'SLEEP' }, 'Vogn 3, kupé 11'],
  [{ seats: ['11'], accommodationType: 'SECOND_CLASS_BED_IN_SMALL_SLEEP_COMPARTMENT' }, 'Seng 11'],
  [{ carNumber: '5' }, 'Vogn 5'],
])('describes the seat %j', (reservation, expected) => {
  expect(getSeatReservationText({ seats: [], ...reservation })).toBe(expected);
});

const ride = (zones: string[] | null, operator?: string, endTime = '2026-03-05T13:30:00+01:00') =>
  ({
    mode: 'BUS',
    zoneInfo: zones ? { operator, zones, startTime: '2026-03-05T11:30:00+01:00', endTime } : undefined,
  }) as unknown as BoughtLeg;
const walk = { mode: 'WALK' } as BoughtLeg;

test.each([
  [
    'one operator',
    [walk, ride(['1', '2'], 'RUTER'), ride(['2', '3'], 'RUTER')],
    ['Ruter 1, 2, 3', 'Gyldig 11:30–13:30'],
  ],
  ['two operators', [ride(['1'], 'RUTER'), ride(['1'], 'BRAKAR')], []],
  ['a ride without zones', [ride(['1'], 'RUTER'), ride(null)], []],
  ['only walks', [walk], []],
  [
    'zones that were valid',
    [ride(['1'], 'RUTER', '2026-03-05T11:59:59+01:00')],
    ['Ruter 1', 'Utløpt torsdag, 5. mars, kl.\u00A011:59'],
  ],
  ['zones that end now', [ride(['1'], 'RUTER', '2026-03-05T12:00:00+01:00')], ['Ruter 1', 'Gyldig 11:30–12:00']],
])('shows the zones of %s', async (_name, legs, expected) => {
  const { queryAllByText } = await renderWithApp(<ZoneInfo legs={legs} />);
  expect(queryAllByText(/./).map(({ children }) => children.join(''))).toEqual(expected);
});

test.each<[string, OrderExternalReference[], string[]]>([
  [
    'A',
    [
      { id: 'A', source: 'ENTUR' },
      { id: 'B', source: 'ENTUR' },
    ],
    ['Referansekode: ', 'A', 'Entur-referanse: ', 'B'],
  ],
  ['', [{ id: 'A', source: 'TURNIT' }, { id: 'B' }], ['Bestillingsnummer: ', 'A', 'Referansekode: ', 'B']],
])('shows the references of order "%s"', async (orderId, externalReferences, expected) => {
  const { queryAllByText } = await renderWithApp(
    <References orderId={orderId} externalReferences={externalReferences} />,
  );
  expect(queryAllByText(/./).map(({ children }) => children.join(''))).toEqual(expected);
});
