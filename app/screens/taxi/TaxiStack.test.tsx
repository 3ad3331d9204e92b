import { act, screen } from '@testing-library/react-native';
import { Provider } from 'jotai';
import { Text } from 'react-native';
import { useAlertState } from '../../components/dialogs/useAlertState';
import { userIdAtom } from '../../core/session/userIdAtom';
import { appStore } from '../../core/state/appStore';
import { fakeNetwork, jsonResponse } from '../../testing/fakeNetwork';
import { renderInStack } from '../../testing/renderInStack';
import { settle } from '../../testing/settle';
import { TaxiContextProvider } from './order/TaxiContextProvider';
import { TaxiStack } from './TaxiStack';

const WhyItEnded = () => <Text>{useAlertState().alertState?.title}</Text>;
const Search = () => (
  <Provider store={appStore}>
    <WhyItEnded />
  </Provider>
);
const Taxi = () => (
  <Provider store={appStore}>
    <TaxiContextProvider>
      <TaxiStack />
    </TaxiContextProvider>
  </Provider>
);

test('returns to the search with a message if the login ends during an order', async () => {
  fakeNetwork(() => jsonResponse({}));
  appStore.set(userIdAtom, '1');
  const { navigation, getRouteName } = await renderInStack({ Search, Taxi });
  await act(async () => navigation.navigate('Taxi'));
  await act(settle);
  expect(getRouteName()).toBe('TaxiSelectionScreen');
  await act(async () => appStore.set(userIdAtom, null));
  expect(getRouteName()).toBe('Search');
  screen.getByText('Du er logget ut');
});
