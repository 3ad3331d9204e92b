import { renderHook } from '@testing-library/react-native';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { settle } from '../../../testing/settle';
import { seasonTicketPurchaseTimer, useTimer, zoneTicketPurchaseTimer } from './purchaseDuration';

test('times each kind of purchase separately, from its start to its end', async () => {
  const { logs } = fakeNetwork();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(1000);
  const { result } = await renderHook(() => [useTimer(zoneTicketPurchaseTimer), useTimer(seasonTicketPurchaseTimer)]);
  const [zone, season] = result.current;
  season?.stopTimer('train'); // never started
  zone?.startTimer();
  clock.mockReturnValue(4000);
  zone?.logTimerCheckpoint('toPaymentPress');
  clock.mockReturnValue(9000);
  zone?.stopTimer('zone-ticket');
  zone?.logTimerCheckpoint('tooLate');
  jest.restoreAllMocks();
  await settle();
  expect(logs.map(({ source, message, data }) => [source, message, data])).toEqual([
    ['Tidtakning', 'zone-ticket-purchase-timer', { toPaymentPress: 3000 }],
    ['Tidtakning', 'zone-ticket-purchase-timer', { timeSpentOnPurchase: 8000, originLabel: 'zone-ticket' }],
  ]);
});
