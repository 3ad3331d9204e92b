import { act, screen } from '@testing-library/react-native';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { clearLoginState, setUserProfileState } from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { boughtTrip } from '../../../testing/boughtTrip';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { refundOptions as options } from '../../../testing/refundOptions';
import { renderWithApp } from '../../../testing/renderWithApp';
import { settle } from '../../../testing/settle';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { CancelTripRow } from './CancelTripRow';

jest.mock('../../../core/navigation/useNavigation', () => ({ useNavigation: () => ({ navigate: jest.fn() }) }));

const show = () => renderWithApp(<CancelTripRow trip={boughtTrip() as unknown as ItineraryTrip} />);
const isShown = () => screen.queryByRole('button', { name: 'Avbestill' }) !== null;

beforeEach(() => setUserProfileState({ userId: '42' } as UserProfile));
afterEach(clearLoginState);

test.each([
  ['a refund', {}, true],
  ['help from customer service', { action: 'CONTACT_CUSTOMER_SERVICE' }, true],
  ['nothing', { action: 'HIDE_CANCELLATION' }, false],
  ['something unknown', { action: 'ASK_AGAIN' }, false],
  ['an amount in another currency', { currency: 'USD' }, false],
  ['an item without a name', { nonRefundableItems: [{ amount: 1 }] }, false],
])('shows the row to cancel only if that is possible: the backend offers %s', async (_name, more, expected) => {
  const { requests } = fakeNetwork(() => jsonResponse({ ...options, ...more }));
  await show();
  await act(settle);
  expect(isShown()).toBe(expected);
  const { pathname, search } = new URL(requests[0]?.url ?? '');
  expect(pathname + search).toBe('/ticket/v2/users/42/orders/ABC-123-DEF/refund-options?itineraryId=i1');
});

test('loads the refund options again when the network returns', async () => {
  const network = fakeNetwork(networkFailure);
  await show();
  await act(settle);
  expect(isShown()).toBe(false);
  network.answer = () => jsonResponse(options);
  await act(async () => retryFailedReads());
  await act(settle);
  expect(isShown()).toBe(true);
});
