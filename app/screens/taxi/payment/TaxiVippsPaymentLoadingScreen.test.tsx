import { act, screen } from '@testing-library/react-native';
import { Provider } from 'jotai';
import { Text } from 'react-native';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { fakeNetwork, networkFailure } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { TaxiVippsPaymentLoadingScreen } from './TaxiVippsPaymentLoadingScreen';

const Payment = () => (
  <Provider store={appStore}>
    <TaxiVippsPaymentLoadingScreen />
  </Provider>
);
const BottomTabNavigator = () => <Text>Hjem</Text>;

test('whoever is signed out while they wait isn’t held by a question that nobody answers any more', async () => {
  fakeNetwork(networkFailure);
  appStore.set(userIdAtom, '1');
  await renderInStack({ Payment, BottomTabNavigator }, { offer: { id: 'o1' } });
  expect(screen.queryByText('Hjem')).toBeNull();
  await act(async () => appStore.set(userIdAtom, null));
  await screen.findByText('Hjem');
});
