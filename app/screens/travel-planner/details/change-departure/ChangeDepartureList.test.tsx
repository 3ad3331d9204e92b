import { act, fireEvent, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { useRouteParams } from '../../../../core/navigation/useRouteParams';
import { setLanguage } from '../../../../core/texts/currentLanguage';
import { fakeNetwork, jsonResponse } from '../../../../testing/fakeNetwork';
import { findItinerary } from '../../../../testing/plannerService';
import { renderInStack } from '../../../../testing/renderInStack';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { isPublicTransportLeg } from '../../../../travel/legs/legPredicates';
import { ItineraryOfferProvider } from '../../../../travel/offers/ItineraryOfferProvider';
import { ChangeDepartureList } from './ChangeDepartureList';

function Departures() {
  const { itinerary } = useRouteParams<{ itinerary: ItineraryV2 }>();
  const ride = itinerary?.legs.find(isPublicTransportLeg);
  if (!itinerary || !ride) return null;
  return (
    <ItineraryOfferProvider>
      <ChangeDepartureList {...{ itinerary, leg: ride, setItineraryState: jest.fn() }} />
    </ItineraryOfferProvider>
  );
}

afterEach(() => jest.useRealTimers());

test('updates the next departures while the list is open', async () => {
  const itinerary = await findItinerary();
  jest.useFakeTimers();
  moment.tz.setDefault('Europe/Oslo');
  setLanguage('no');
  const ride = itinerary.legs.find(isPublicTransportLeg);
  const next = { ...ride, id: 'next', departureScheduled: '2026-12-22T14:20:00+01:00', departureRealTime: undefined };
  let late = {};
  fakeNetwork(() => jsonResponse({ alternatives: [{ itineraryId: 'other', leg: { ...next, ...late } }] }));
  await renderInStack({ Departures }, { itinerary });
  await fireEvent.press(screen.getByRole('button', { name: 'Velg en annen avgang' }));
  await act(() => jest.advanceTimersByTimeAsync(0));
  screen.getByText('14:20');
  late = { departureRealTime: '2026-12-22T14:45:00+01:00' };
  await act(() => jest.advanceTimersByTimeAsync(61_000));
  screen.getByText('14:45');
});
