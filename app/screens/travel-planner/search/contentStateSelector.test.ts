import { RESET } from 'jotai/utils';
import moment from 'moment-timezone';
import { appStore } from '../../../core/state/appStore';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { toPlace } from '../../../testing/plannerService';
import { getDisplayTextOfDepartureSelection } from '../../../travel/search/departureSelection';
import { getDisplayAccessibilityLabelOfDepartureSelection } from '../../../travel/search/departureSelectionLabels';
import type { PlaceInputSelection } from '../../../travel/search/placeInputSelection';
import { roundTripItinerarySelectionsAtom } from '../../../travel/search/roundTripItinerarySelectionsAtom';
import {
  focusedInputAtom,
  fromAtom,
  journeyStateAtom,
  searchQueryState,
  toAtom,
} from '../../../travel/search/searchAtoms';
import { contentStateSelector } from './contentStateSelector';

const chosen = (key: string): PlaceInputSelection => ({ type: 'selected-place', value: toPlace(key) });
const typed = (value: string): PlaceInputSelection => ({ type: 'not-selected-place', value });
const [outward, back] = ['2026-12-22T09:00', '2026-12-23T14:00'].map(
  (time) => ({ type: 'departAfter', datetime: moment(time) }) as const,
);

beforeEach(() => {
  appStore.set(searchQueryState, RESET);
  appStore.set(focusedInputAtom, RESET);
});

test.each([
  ['nothing chosen', typed('Os'), typed(''), undefined, { field: 'from', value: 'Os' }],
  ['typing the second before the first', typed('Os'), typed('Be'), 'to', { field: 'to', value: 'Be' }],
  ['the first chosen, the focus still there', chosen('OSL'), typed('Be'), 'from', { field: 'to', value: 'Be' }],
] as const)('selects the field to search places for: %s', (_name, from, to, focus, expected) => {
  appStore.set(fromAtom, from);
  appStore.set(toAtom, to);
  appStore.set(focusedInputAtom, focus);
  expect(appStore.get(contentStateSelector)).toMatchObject(expected);
});

test('searches the return journey with swapped places and its own time', () => {
  appStore.set(fromAtom, chosen('OSL'));
  appStore.set(toAtom, chosen('BRG'));
  appStore.set(journeyStateAtom, {
    type: 'RoundTrip',
    departureSearchTime: outward ?? { type: 'departNow' },
    returnSearchTime: back ?? { type: 'departNow' },
  });
  expect(appStore.get(contentStateSelector)).toMatchObject({
    searchQuery: { from: { name: 'Oslo S' }, searchTime: outward },
  });
  appStore.set(roundTripItinerarySelectionsAtom, { selectedOutbound: { itinerary: {} as never } });
  expect(appStore.get(contentStateSelector)).toMatchObject({
    searchQuery: { from: { name: 'Bergen stasjon' }, to: { name: 'Oslo S' }, searchTime: back },
  });
  // After a purchase, the next search must not start with the return.
  appStore.set(searchQueryState, RESET);
  expect(appStore.get(roundTripItinerarySelectionsAtom)).toEqual({});
});

test('formats the chosen time for the screen and for screen readers', () => {
  setLanguage('no');
  const now = { type: 'departNow' } as const;
  const later = { type: 'arriveBefore', datetime: moment('2026-12-22T09:00') } as const;
  expect([now, later].map(getDisplayTextOfDepartureSelection)).toEqual(['Reis nå', 'Ankomst 22. des., 09:00']);
  const labels = [now, later].map(getDisplayAccessibilityLabelOfDepartureSelection);
  expect(labels).toEqual(['Avreise nå', 'Ankomst 22. des., 09:00']);
});
