import { screen, userEvent } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { Share } from 'react-native';
import { boughtTrip } from '../../../testing/boughtTrip';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { SendTicketToUser } from './SendTicketToUser';

const leavingIn = (days: number) => {
  const { itinerary, ...trip } = boughtTrip();
  const departureTime = moment().add(days, 'days').toISOString();
  return { ...trip, itinerary: { ...itinerary, departureTime } } as unknown as ItineraryTrip;
};

test('until the day before departure, a ticket can be sent as a link with its code', async () => {
  const share = jest.spyOn(Share, 'share').mockRejectedValue(new Error('No sheet'));
  const { rerender } = await renderWithApp(<SendTicketToUser trip={leavingIn(0)} />);
  expect(screen.queryByRole('button')).toBeNull();
  await rerender(<SendTicketToUser trip={leavingIn(-1)} />);
  expect(screen.queryByRole('button')).toBeNull();
  await rerender(<SendTicketToUser trip={leavingIn(1)} />);
  const user = userEvent.setup();
  await user.press(screen.getByRole('button', { name: 'Send billetten til en annen' }));
  await user.press(screen.getByRole('button', { name: 'Send billetten' }));
  expect(share).toHaveBeenCalledWith({ message: expect.stringMatching(/\n\nhttps?:\/\/\S+\/hjem\/ABC-123-DEF\n\n/) });
});
