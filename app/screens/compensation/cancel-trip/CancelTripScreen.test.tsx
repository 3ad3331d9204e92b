import { act, screen, userEvent } from '@testing-library/react-native';
import { boughtTrip } from '../../../testing/boughtTrip';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { refundOptions } from '../../../testing/refundOptions';
import { renderInStack } from '../../../testing/renderInStack';
import { signIn } from '../../../testing/signIn';
import { CancelTripResultScreen } from './CancelTripResultScreen';
import { CancelTripScreen } from './CancelTripScreen';

test.each([
  ['doesn’t know who asks', 401, 'Vi får ikke hentet hva du får tilbake'],
  ['has too much to do', 429, 'Vi får ikke hentet hva du får tilbake'],
  ['says no', 409, 'Reisen kan ikke avbestilles i appen'],
])('shows the right heading if the backend %s', async (_name, status, heading) => {
  fakeNetwork(({ url }) =>
    url.includes('refund') ? jsonResponse({}, status) : jsonResponse({ tickets: [], trips: [] }),
  );
  const { navigation } = await renderInStack({ Trip: () => null, CancelTrip: CancelTripScreen });
  await act(async () => navigation.navigate('CancelTrip', { trip: boughtTrip(), userProfile: { userId: '42' } }));
  expect(await screen.findByRole('header', { name: heading })).toBeOnTheScreen();
});

test.each([
  ['keeps the trip if the traveller changes their mind while the refund is checked again', ['Nei, behold'], 'Trip', []],
  ['cancels only this trip of its order', [], 'CancelTripResult', ['?itineraryId=i1']],
])('%s', async (_name, secondThoughts, route, refunded) => {
  signIn('42');
  const network = fakeNetwork(() => jsonResponse(refundOptions));
  const { navigation, getRouteName } = await renderInStack({
    Trip: () => null,
    CancelTrip: CancelTripScreen,
    CancelTripResult: CancelTripResultScreen,
  });
  await act(async () => navigation.navigate('CancelTrip', { trip: boughtTrip(), userProfile: { userId: '42' } }));
  const cancel = await screen.findByRole('button', { name: 'Avbestill reisen' });
  const answer = Promise.withResolvers<Response>();
  network.answer = () => answer.promise;
  await userEvent.setup().press(cancel);
  for (const name of secondThoughts) await userEvent.setup().press(screen.getByRole('button', { name }));
  await act(async () => answer.resolve(jsonResponse(refundOptions)));
  expect(getRouteName()).toBe(route);
  const refunds = network.requests.filter(({ method }) => method === 'POST');
  expect(refunds.map(({ url }) => new URL(url).search)).toEqual(refunded);
  signIn(null);
});
