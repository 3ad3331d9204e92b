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

test.each([
  ['TaxiSelectionScreen', 'TaxiSelectionScreen', 0],
  ['TaxiSummaryScreen', 'Search', 1],
])('if the login ends, only closes screens that need it: %s', async (opened, expected, messages) => {
  fakeNetwork(() => jsonResponse({}));
  appStore.set(userIdAtom, '1');
  const { navigation, getRouteName } = await renderInStack({ Search, Taxi });
  await act(async () => navigation.navigate('Taxi', { screen: opened }));
  await act(settle);
  expect(getRouteName()).toBe(opened);
  await act(async () => appStore.set(userIdAtom, null));
  expect(getRouteName()).toBe(expected);
  expect(screen.queryAllByText('Du er logget ut')).toHaveLength(messages);
});
