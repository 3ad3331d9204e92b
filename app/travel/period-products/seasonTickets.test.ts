import type { SelectablePlace } from '../places/selectablePlace';
import { getPassengersFromProducts, getPassengersFromRights } from './SeasonTicketPassenger';
import { getExternalRefIdForSelectablePlaceBus, getStopPlaceForSelectablePlace } from './seasonStops';
import { filterTickets, getDurationText } from './seasonTicketList';
import type { AvailableSeasonTicket } from './seasonTicketProducts';

const toPlace = (id: string, ...references: [id: string, origin?: string][]) =>
  ({
    type: 'autosuggest-place',
    id,
    name: 'Stord',
    externalReferences: references.map(([reference, origin = '']) => ({ id: reference, origin })),
  }) as unknown as SelectablePlace;

test.each([
  ['a zone goes by its own id', toPlace('RUT:TariffZone:1', ['x', 'NSR']), 'RUT:TariffZone:1', 'x'],
  ['a stop by its national number', toPlace('1', ['x'], ['NSR:StopPlace:1', 'NSR']), 'NSR:StopPlace:1', 'x'],
  ['or by what there is', toPlace('1', ['x', 'OTHER']), 'x', 'x'],
  [
    'the bus sale by its own',
    toPlace('1', ['NSR:StopPlace:1', 'NSR'], ['x:TURNIT:77']),
    'NSR:StopPlace:1',
    'x:TURNIT:77',
  ],
  ['an address by nothing', toPlace('1'), undefined, undefined],
])('the ID sent for a place: %s', (_name, place, id, busId) => {
  expect(getStopPlaceForSelectablePlace(place)?.id).toBe(id);
  expect(getExternalRefIdForSelectablePlaceBus(place)).toBe(busId);
});

const product = (id: string, days: number, totalPrice: number, passengerType = 'ADULT') =>
  ({
    id,
    totalPrice,
    passengerType,
    passengerTypeName: passengerType,
    duration: { validFor: days, validForTimeUnit: 'DAYS' },
  }) as AvailableSeasonTicket;

const products = [
  product('year', 365, 800),
  product('staff', 30, 0, 'EMPLOYEE_DISCOUNT'),
  product('week', 7, 500),
  product('student', 30, 300, 'STUDENT'),
  product('month', 30, 650),
];

test('shows only tickets of the passenger’s type, the cheapest first', () => {
  const adult = filterTickets(products, { type: 'ADULT' });
  expect(adult.map(({ id }) => id)).toEqual(['week', 'month', 'year']);
  expect(getPassengersFromProducts(products).map(({ type }) => type)).toEqual([
    'ADULT',
    'EMPLOYEE_DISCOUNT',
    'STUDENT',
  ]);
});

test('offers one passenger type for each personnel contract', () => {
  const contract = { description: '', type: '', typeShortName: '' };
  const contractsForUser = [
    { ...contract, uuid: 'a', name: 'Tjenestereise' },
    { ...contract, uuid: 'b', name: 'Privat reise' },
  ];
  const passengers = getPassengersFromRights([
    { name: 'Anne', typeOfContract: 'Ansatt', isUser: true, contractsForUser },
  ]);
  expect(
    passengers.map(({ typeName, personnelTicketRight }) => [typeName, personnelTicketRight?.contractsForUser]),
  ).toEqual([
    ['Tjenestereise', [contractsForUser[0]]],
    ['Privat reise', [contractsForUser[1]]],
  ]);
});

test.each([
  [30, 'DAYS', '30 dager'],
  [1, 'MONTH', '1 måned'],
  [24, 'HOURS', '24 timer'],
  [2, 'DECADES', '2 decades'],
])('writes %s %s as %s', (validFor, validForTimeUnit, text) =>
  expect(getDurationText({ validFor, validForTimeUnit })).toBe(text),
);
