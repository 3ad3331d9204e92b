import { fireEvent, screen } from '@testing-library/react-native';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { recordedAnalytics } from '../../../platform/analytics';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { ServicesContainer } from './ServicesContainer';

const Front = () => <ServicesContainer />;
const Taxi = () => null;

test('lists the taxi beside the departures and logs where it was opened from', async () => {
  jest.useFakeTimers();
  setLanguage('no');
  const { logs, settle } = fakeNetwork();
  const { getRouteName } = await renderInStack({ Front, TaxiStack: Taxi });
  screen.getByRole('header', { name: 'Tjenester' });
  screen.getByText('Avganger og ankomster');
  recordedAnalytics.length = 0;
  await fireEvent.press(screen.getByRole('button', { name: /Taxi/ }));
  await settle();
  expect(getRouteName()).toBe('TaxiStack');
  expect(recordedAnalytics.map(({ name }) => name)).toEqual(['SB_TAXI_BUTTON', 'SEARCH_AND_BUY_SCREEN_BUTTON']);
  expect(logs).toMatchObject([{ message: 'Taxi opened from entrance', data: { entrance: 'SEARCH-AND-BUY' } }]);
});
