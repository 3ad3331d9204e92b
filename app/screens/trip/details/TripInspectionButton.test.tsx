import { fireEvent } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { boughtTrip, validation } from '../../../testing/boughtTrip';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { TripInspectionButton } from './TripInspectionButton';

const inHours = (hours: number) => moment().add(hours, 'hours').format();

const createTrip = (direction: string) => {
  const trip = boughtTrip({ earliestValidFrom: inHours(-1), latestValidTo: inHours(1) });
  const validations = [validation({ ticketId: direction })];
  return { ...trip, type: 'trip', itinerary: { ...trip.itinerary, id: direction }, validations };
};
const mockTrips = ['there', 'back'].map(createTrip);
const mockNavigate = jest.fn();

jest.mock('../../../travel/trips/trips-state/activeTrips', () => ({
  useActiveTrips: () => ({ state: 'hasValue', contents: { trips: mockTrips, tickets: [], contracts: [] } }),
}));
jest.mock('../../../core/navigation/useNavigation', () => ({ useNavigation: () => ({ navigate: mockNavigate }) }));

test('shows the return journey’s own ticket, though both directions share an order', async () => {
  const back = mockTrips[1] as unknown as ItineraryTrip;
  const { getByRole } = await renderWithApp(<TripInspectionButton trip={back} scrollIsOnTop />);
  await fireEvent.press(getByRole('button'));
  expect(mockNavigate).toHaveBeenCalledWith('TicketInspectionScreen', back);
});
