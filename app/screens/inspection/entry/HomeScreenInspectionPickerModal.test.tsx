import { act, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { boughtTrip, validation } from '../../../testing/boughtTrip';
import { exampleOlderTicket } from '../../../testing/exampleOlderTicket';
import { renderWithApp } from '../../../testing/renderWithApp';
import { settle } from '../../../testing/settle';
import type { InspectableItem } from './getValidTickets';
import { HomeScreenInspectionPickerModal } from './HomeScreenInspectionPickerModal';

const trip = (ticketId: string, departureTime: string, more: object = {}) =>
  ({
    ...boughtTrip({ validations: [validation({ ticketId })] }),
    type: 'trip',
    itinerary: { ...boughtTrip().itinerary, departureTime, ...more },
  }) as unknown as InspectableItem;

const seasonTicket = (ticketId: string, earliestValidFrom: string, latestValidTo: string) =>
  ({
    ...boughtTrip({ validations: [validation({ ticketId })], earliestValidFrom, latestValidTo }),
    type: 'trip',
    itinerary: undefined,
    seasonAndZoneTicketInformation: {
      type: 'SEASON_TICKET_STATION_BASED',
      ticketDescription: '30-dagersbillett',
      from: 'Asker',
      to: 'Oslo S',
      passengerDescription: '1 voksen',
    },
  }) as unknown as InspectableItem;

test('tells tickets for the same route apart by traveller and by train or time', async () => {
  moment.tz.setDefault('Europe/Oslo');
  setLanguage('no');
  const items = [
    exampleOlderTicket({ ticketId: '1' }),
    exampleOlderTicket({ ticketId: '2', passengerCategoryDescription: 'Barn' }),
    trip('3', '2026-03-05T14:00:00+01:00'),
    trip('4', '2026-03-05T16:30:00+01:00'),
    trip('5', '2026-03-05T16:30:00+01:00', { to: { displayName: 'Asker' } }),
    seasonTicket('6', '2026-03-05T14:00:00+01:00', '2099-03-05T14:00:00+01:00'),
    seasonTicket('7', '2099-03-05T14:00:00+01:00', '2099-04-04T14:00:00+02:00'),
  ];
  await renderWithApp(
    <HomeScreenInspectionPickerModal
      isVisible
      onClose={() => {}}
      ticketsAndTrips={items}
      handleNavigateToInspection={() => {}}
    />,
  );
  await act(settle);
  const rows = screen.getAllByText(/^(Enkeltbillett|Reise|30-dagersbillett): /).map(({ props }) => props.children);
  expect(rows.map((row) => row.replaceAll('\u200B', ''))).toEqual([
    'Enkeltbillett: Oslo S–Hamar, Voksen, kl.\u00A010:00',
    'Enkeltbillett: Oslo S–Hamar, Barn, kl.\u00A010:00',
    'Reise: Oslo S–Drammen, Voksen, kl.\u00A014:00',
    'Reise: Oslo S–Drammen, Voksen, kl.\u00A016:30',
    'Reise: Oslo S–Asker',
    '30-dagersbillett: Asker–Oslo S, 1 voksen, Gyldig til 5. mars 2099, kl.\u00A014:00',
    '30-dagersbillett: Asker–Oslo S, 1 voksen, Starter 5. mars 2099, kl.\u00A014:00',
  ]);
});
