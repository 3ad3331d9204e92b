/*
 * Checks that the stop list survives a failed read: planned stops are shown while the network is
 * down, and live times replace them after a retry. The fake network first fails each request and
 * is then switched to late answers, so the order of the steps is the test itself.
 */
import { act } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { fakeNetwork, jsonResponse, networkFailure, type SentRequest } from '../../../testing/fakeNetwork';
import { answerPlanner, findItinerary } from '../../../testing/plannerService';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { ServiceJourneyStop } from '../../../travel/legs/ServiceJourney';
import { ItineraryStops } from './ItineraryStops';

/** In the live data, every vehicle is late. */
async function answerLate(request: SentRequest) {
  // The planner's normal answer is changed only in departureExpected, so ids and names still match
  // the leg.
  const run = (await (await answerPlanner(request)).json()) as { stops: ServiceJourneyStop[] };
  const stops = run.stops.map((stop) => ({ ...stop, departureExpected: '2026-12-22T23:33:00+01:00' }));
  return jsonResponse({ ...run, stops });
}

test('shows the stops as planned without network, and live times once the network is back', async () => {
  moment.tz.setDefault('Europe/Oslo');
  setLanguage('no');
  const itinerary = await findItinerary();
  const network = fakeNetwork(networkFailure);
  const { getByText, queryAllByText } = await renderWithApp(
    <ItineraryStops itinerary={itinerary} selectedLeg={undefined} onNavigateBack={jest.fn()} />,
  );
  await act(async () => network.settle());
  getByText('Hamar');
  // Proves that 23:33 is not a planned time, so the matches further down can only come from the
  // live answer.
  expect(queryAllByText('23:33')).toHaveLength(0);
  network.answer = answerLate;
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  await act(async () => retryFailedReads());
  await act(async () => network.settle());
  getByText('Hamar');
  expect(queryAllByText('23:33')).toHaveLength(2);
});
