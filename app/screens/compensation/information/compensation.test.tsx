import { screen } from '@testing-library/react-native';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { validation } from '../../../testing/boughtTrip';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { Trip } from '../../../travel/trips/trip';
import { getTermsText } from './CompensationAndDiscountSeasonAndZoneTicketScreen';
import { mapTripToOtherOperator } from './mapTripToOtherOperator';
import { TripCompensation } from './TripCompensation';

afterEach(() => setLanguage('no'));

const GOA = { id: 'GOA:Authority:GOA', name: 'Go-Ahead' };
const VOVAV = { id: 'RUT:Authority:RUT', name: 'Vovav' };
const SKYSS = { id: 'SKY:Authority:SKY', name: 'Skyss' };
const TAVO = { id: 'NSB:Authority:NSB', name: 'Tavo' };
const BRAKAR = { id: 'BRA:Authority:BRA', name: 'Brakar' };

const createTrip = (authorities: object[], mode = 'TRAIN', validations: object[] = []) =>
  ({ itinerary: { legs: authorities.map((authority) => ({ mode, authority })) }, validations }) as unknown as Trip;

test.each([
  [[VOVAV, GOA], 'goa'],
  [[SKYSS, VOVAV], 'rut'],
  [[BRAKAR], 'goa'],
])('the other company of a trip with %j is %s', (authorities, expected) =>
  expect(mapTripToOtherOperator(createTrip(authorities))).toBe(expected),
);

const byBrakar = [validation({ operator: { id: 'BRAKAR', displayName: 'Brakar' } })];

test.each([
  ['an own train', createTrip([VOVAV, TAVO]), 'Gå til skjemaet'],
  ['a company that the app sells for', createTrip([SKYSS]), 'Søk hos Skyss'],
  ['a walk to somebody else’s bus', createTrip([TAVO, BRAKAR], 'WALK', byBrakar), 'Gå til brakar.example'],
  ['nobody who is known', createTrip([]), 'Gå til skjemaet'],
])('shows where to ask for compensation for a trip with %s', async (_name, trip, expected) => {
  await renderWithApp(<TripCompensation trip={trip} isVisible onClose={jest.fn()} />);
  expect(screen.getByText(expected)).toBeOnTheScreen();
});

test.each([
  ['no', 'Brakar', / Brakar\.$/],
  ['sv', 'Kolumbus', / Kolumbus webbplats\.$/],
  ['sv', 'Brakar', / Brakars webbplats\.$/],
  ['en', 'Brakar', /operator’s website\.$/],
] as const)('in the language %s, the text about the terms of %s ends with %s', (language, name, expected) => {
  setLanguage(language);
  expect(getTermsText(name)).toMatch(expected);
});
