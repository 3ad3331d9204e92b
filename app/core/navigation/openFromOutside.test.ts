import { getDestination } from './deepLinks';
import { isReadyRef, navigationRef } from './navigationRef';
import { openFromOutside, pendingDestination } from './openFromOutside';
import { forgetTypedText, noteTypedText } from './typedTexts';

const route = (name: string, ...routes: object[]) => ({
  key: `${name} key`,
  name,
  ...(routes.length > 0 && { state: { type: 'stack', routes } }),
});
const form = route('AddEditPassengerScreen');
const home = { ...route('HomeScreenStack', route('HomeScreen')) };
const tabs = { ...route('BottomTabNavigator'), state: { type: 'tab', routes: [home, route('SearchAndBuyStack')] } };
const tabsWithForm = {
  ...tabs,
  state: { type: 'tab', routes: [route('HomeScreenStack', route('HomeScreen'), form), route('SearchAndBuyStack')] },
};
const menu = route('MenuStack', route('MenuScreen'), form);
const claim = (...steps: string[]) =>
  route(
    'TripStack',
    route('TripDetailsScreen'),
    route('CompensationAndDiscountStack', ...steps.map((step) => route(step))),
  );

const ride = (...steps: string[]) => route('MultiModalBookingStack', ...steps.map((step) => route(step)));
const taxi = (...steps: string[]) => route('TaxiStack', ...steps.map((step) => route(step)));

/** Open screens, the link, where text has been typed, and whether the traveller is asked first. */
test.each([
  ['tabs', [tabs], 'hjem', undefined, false],
  ['a form in which nothing was typed', [tabs, menu], 'hjem', undefined, false],
  ['a form', [tabs, menu], 'hjem', { screen: form.key, isInLayer: false }, true],
  ['a form below what the link opens', [tabs, menu], 'taxi', { screen: form.key, isInLayer: false }, false],
  [
    'a form above what the link opens',
    [tabs, route('TaxiStack'), menu],
    'taxi',
    { screen: form.key, isInLayer: false },
    true,
  ],
  ['a form of the tab that is opened', [tabsWithForm], 'hjem/ABC', { screen: form.key, isInLayer: false }, true],
  ['a form of the other tab', [tabsWithForm], 'sok-og-kjop', { screen: form.key, isInLayer: false }, false],
  ['a sheet', [tabs], 'taxi', { screen: undefined, isInLayer: true }, true],
  ['the first step of a claim', [tabs, claim('WhatProblem')], 'hjem', undefined, false],
  ['a later step of a claim', [tabs, claim('WhatProblem', 'DidYouArrive')], 'hjem', undefined, true],
  ['a claim that a push leaves open', [tabs, claim('WhatProblem', 'DidYouArrive')], 'lokalbillett', undefined, false],
  [
    'a taxi that is about to be ordered',
    [tabs, taxi('TaxiOffersScreen', 'TaxiConfirmationScreen')],
    'hjem',
    undefined,
    true,
  ],
  ['a taxi that is on its way', [tabs, taxi('TaxiSummaryScreen', 'TaxiTrackingScreen')], 'hjem', undefined, false],
  ['a purchase', [tabs, route('BookingStack', route('TicketType'), route('Seat'))], 'sok-og-kjop', undefined, true],
  ['a receipt', [tabs, ride('OrderSummary', 'FlexRideReceiptScreen')], 'hjem', undefined, false],
  [
    'a receipt above a form',
    [tabs, ride(form.name, 'FlexRideReceiptScreen')],
    'hjem',
    { screen: form.key, isInLayer: false },
    false,
  ],
])('a link asks first only if something would be lost: %s', (_what, routes, path, typed, isAsked) => {
  isReadyRef.current = true;
  const state = { type: 'stack', routes };
  Object.assign(navigationRef, { current: { getRootState: () => state }, getRootState: () => state });
  const field = {};
  if (typed) noteTypedText(field, typed);
  const open = jest.fn();
  const destination = getDestination(path);
  if (!destination) throw new Error(path);
  openFromOutside(destination, open);
  expect([pendingDestination.get() !== null, open.mock.calls.length]).toEqual(isAsked ? [true, 0] : [false, 1]);
  pendingDestination.get()?.open();
  expect([pendingDestination.get(), open.mock.calls.length]).toEqual([null, 1]);
  forgetTypedText(field);
});
