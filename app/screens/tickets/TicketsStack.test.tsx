import { CommonActions } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { TicketsStackRoute } from '../../core/navigation/routes/TicketsStackRoute';
import { endedLoginAtom } from '../../core/session/endedLogin';
import { appStore } from '../../core/state/appStore';
import { renderInStack } from '../../testing/renderInStack';
import { TicketsStack } from './TicketsStack';

const { V2_TICKETS, MY_TRIPS, CHANGE_TICKET } = TicketsStackRoute;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['without a screen', undefined, V2_TICKETS],
  ['with the list of tickets', { screen: MY_TRIPS }, MY_TRIPS],
])('opened %s, returns to the list once the ended login has been forgotten', async (_how, params, list) => {
  let store = appStore;
  const { navigation } = await renderInStack({ TicketsStack }, params, (own) => {
    store = own;
  });
  const getRoutes = () => navigation.getRootState()?.routes[0]?.state?.routes.map(({ name }) => name);
  await act(async () => store.set(endedLoginAtom, 'kari'));
  await act(async () => navigation.dispatch(CommonActions.navigate(CHANGE_TICKET)));
  expect(getRoutes()).toEqual([list, CHANGE_TICKET]);
  await act(async () => store.set(endedLoginAtom, null));
  expect(getRoutes()).toEqual([list]);
});
