import { CommonActions } from '@react-navigation/native';
import { act, screen, waitFor } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { userIdAtom } from '../../core/session/userIdAtom';
import { appStore } from '../../core/state/appStore';
import { setLanguage } from '../../core/texts/currentLanguage';
import { boughtTrip, validation } from '../../testing/boughtTrip';
import { fakeNetwork, jsonResponse } from '../../testing/fakeNetwork';
import { PHONES, poseAs, readAloud } from '../../testing/readAloud';
import { renderInStack } from '../../testing/renderInStack';
import { renderWithApp } from '../../testing/renderWithApp';
import { emptyTicketValidationDataDatabase } from '../../travel/trips/on-this-phone/validationDataTable';
import { NO_TICKETS_AND_TRIPS } from '../../travel/trips/ticketListItem';
import type { TicketValidation, Trip } from '../../travel/trips/trip';
import { activeTripsAtom } from '../../travel/trips/trips-state/activeTrips';
import { lowercaseZoneInfo } from '../../travel/trips/validationJourney';
import { openInspection } from './entry/openInspection';
import { MultimodalTicketHeader } from './headers/MultimodalTicketHeader';
import { TicketInspectionItem } from './TicketInspectionItem';
import { findFirstValid, TicketInspectionScreen } from './TicketInspectionScreen';

jest.mock('expo-screen-capture', () => ({ addScreenshotListener: () => ({ remove() {} }) }));
jest.mock('bwip-js', () => ({ raw: () => JSON.parse('too much data') }));

beforeEach(() => {
  setLanguage('no');
  return emptyTicketValidationDataDatabase();
});

afterEach(() => jest.restoreAllMocks());

test('a ticket with parts that can’t be drawn still shows its traveller and its number', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const today = moment().subtract(4, 'hours').format('YYYY-MM-DD');
  fakeNetwork(() => jsonResponse([{ ticketId: '900123', validationDataValidDate: today, qrCode: btoa('code') }]));
  const ticket = validation({
    journey: { journeyType: 'MULTIMODAL', line: null },
    distributionReference: { id: '55120098' },
  }) as TicketValidation;
  const { findByText, getByText } = await renderWithApp(
    <TicketInspectionItem ticketValidation={ticket} onClose={() => {}} accessibilityLabel="" />,
  );
  await findByText(/^Vi klarer ikke å hente QR-koden/);
  await waitFor(() => getByText('55120098'));
  getByText('Voksen');
  getByText('Tavo - Fleksibel');
});

test.each([
  ['a bed', 'SECOND_CLASS_BED_IN_SMALL_SLEEP_COMPARTMENT', 'Seng 11'],
  ['a whole compartment', 'SLEEP', 'Kupé 11'],
  ['a seat', 'SEAT', 'Sete 11'],
])('the ticket names %s as the details of the trip do', async (_name, accommodationType, expected) => {
  const reservation = { carNumber: '5', seat: '11', accommodationType };
  const ticketValidation = validation({ journey: { journeyType: 'MULTIMODAL', reservation } }) as TicketValidation;
  await renderWithApp(<MultimodalTicketHeader ticketValidation={ticketValidation} onTicketStateChange={() => {}} />);
  screen.getByText(expected);
});

test.each([
  ['before the first train', [1, 2], 0],
  ['after a change of trains', [-1, 1, 2], 1],
  ['on a late last train', [-2, -1], 1],
  ['of a family that has arrived', [-2, -1, -1], 1],
])('opens the ticket that is needed now: %s', (_name, ends, expected) => {
  const tickets = ends.map((hours) => validation({ validTo: moment().add(hours, 'hours').format() }));
  expect(findFirstValid(tickets as TicketValidation[])).toBe(expected);
});

test.each([
  ['', 2, 'Billett 1 av 2'],
  [', though the list has left it out', 1, 'Billettkontroll'],
])('shows the ticket of a late train as still valid%s', async (_, count, title) => {
  fakeNetwork(() => jsonResponse([]));
  const at = (minutes: number) => moment().add(minutes, 'minutes').format();
  const ride = (departure: number, arrival: number, delay: number) => ({
    ...{ departureScheduled: at(departure), arrivalScheduled: at(arrival), arrivalRealTime: at(arrival + delay) },
  });
  const tickets = [validation({ ticketId: '1', validTo: at(-40) }), validation({ ticketId: '2', validTo: at(90) })];
  const validations = tickets.slice(0, count);
  const itinerary = { arrivalTime: at(90), legs: [ride(-99, -40, 60.5), ride(30, 90, 0)] };
  const trip = { ...boughtTrip({ validations, itinerary }), type: 'trip' } as unknown as Trip;
  const trips = count === 2 ? [trip] : [];
  appStore.set(userIdAtom, '42');
  appStore.set(activeTripsAtom, { state: 'hasValue', contents: { ...NO_TICKETS_AND_TRIPS, trips } });
  await renderInStack({ TicketInspectionScreen }, { validations, itinerary });
  await screen.findByText(title);
  screen.getByLabelText(/^Nedtelling: 00:20/);
});

const Other = () => null;

test('closes a ticket that has left the list, but not the message above the ticket', async () => {
  fakeNetwork(() => jsonResponse([]));
  const validTo = moment().add(1, 'hour').format();
  const trip = { ...boughtTrip({ latestValidTo: validTo, validations: [validation({ validTo })] }), type: 'trip' };
  const hold = (...trips: object[]) =>
    appStore.set(activeTripsAtom, {
      state: 'hasValue',
      contents: { ...NO_TICKETS_AND_TRIPS, trips: trips as Trip[] },
    });
  appStore.set(userIdAtom, '42');
  hold(trip);
  const { navigation } = await renderInStack({ Home: Other, TicketInspectionScreen, Message: Other });
  await act(async () => navigation.dispatch(CommonActions.navigate('TicketInspectionScreen', trip)));
  await act(async () => navigation.dispatch(CommonActions.navigate('Message')));
  await act(async () => hold());
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(['Home', 'Message']);
});

test('shows a ticket whose number changed just before its screen opened', async () => {
  fakeNetwork(() => jsonResponse([]));
  const validTo = moment().add(1, 'hour').format();
  const [known, fresh] = ['1', '2'].map((ticketId) => ({
    ...boughtTrip({ latestValidTo: validTo, validations: [validation({ ticketId, validTo })] }),
    type: 'trip',
  })) as unknown as [Trip, Trip];
  appStore.set(userIdAtom, '42');
  appStore.set(activeTripsAtom, { state: 'hasValue', contents: { ...NO_TICKETS_AND_TRIPS, trips: [fresh] } });
  const open = jest.fn();
  openInspection({ navigate: open } as never, known, 'home-screen');
  const [[, params]] = open.mock.calls;
  await renderInStack({ TicketInspectionScreen }, params);
  await screen.findByText('Billettkontroll');
});

test.each([
  ['Sone 1A, Sone 2', 'sone 1A, sone 2'],
  ['Drammen', 'Drammen'],
])('the zones %s are called %s in a sentence', (zones, expected) => expect(lowercaseZoneInfo(zones)).toBe(expected));

test.each(PHONES)('a screen reader reads a ticket without a code: %s', async (phone) => {
  poseAs(phone);
  fakeNetwork(() => jsonResponse([]));
  const ticket = validation({ distributionReference: { id: '55120098' } }) as TicketValidation;
  const { findByText } = await renderWithApp(
    <TicketInspectionItem ticketValidation={ticket} onClose={() => {}} accessibilityLabel="" />,
  );
  await findByText('55120098');
  const { lines, faults } = readAloud();
  expect([lines[0], ...lines.slice(-3)]).toEqual([
    'button: Lukk',
    'Referansenummer: 55120098',
    expect.stringMatching(/^Vi klarer ikke å hente QR-koden/),
    'button: Prøv på nytt',
  ]);
  expect(faults).toEqual([]);
});
