import { screen } from '@testing-library/react-native';
import { setLanguage } from '../../../../core/texts/currentLanguage';
import { exampleOlderTicket } from '../../../../testing/exampleOlderTicket';
import { renderWithApp } from '../../../../testing/renderWithApp';
import { OlderTicketLeg } from './OlderTicketLeg';

const train = {
  ...{ departureTime: '2026-12-22T10:00:00', arrivalTime: '2026-12-22T12:00:00' },
  ...{ scheduledTrack: '4', currentTrack: '9' },
};
const bus = { departureTime: '2026-12-22T10:20:00', arrivalTime: '2026-12-22T13:00:00', stationTo: 'Hamar' };

test.each([
  ['a train', {}, ['9']],
  ['the bus that runs instead', { alternativeTransport: bus }, []],
])('shows the current track of a train, but none for a replacement bus: %s', async (_name, more, expected) => {
  setLanguage('no');
  const [leg] = exampleOlderTicket({ legs: [{ ...train, ...more }] }).legs ?? [];
  if (!leg) throw new Error('The leg was not read');
  await renderWithApp(<OlderTicketLeg leg={leg} from="Oslo S" to="Hamar" isBusTicket={false} />);
  expect(screen.queryAllByText(/^[49]$/).map(({ props }) => props.children)).toEqual(expected);
});
