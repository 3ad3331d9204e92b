import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { isTypedTextIn } from '../../../core/navigation/typedTexts';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { settle } from '../../../testing/settle';
import { createDefaultSubscriptionV2 } from '../subscription/SubscriptionV2';
import { SubscriptionSettingsScreen } from './SubscriptionSettingsScreen';

const subscription = {
  ...createDefaultSubscriptionV2({ code: '1', name: 'Oslo S' }, { code: '2', name: 'Hamar' }),
  id: 7,
  lineIds: ['RE10'],
};
const line = { id: 'RE10', name: 'RE10', finalDestination: 'Lillehammer', colors: { background: '00685e' } };

const Notifications = () => null;

afterEach(() => jest.restoreAllMocks());

test('one press saves a time that is still being typed, once its lines have loaded', async () => {
  const network = fakeNetwork(() => jsonResponse([line]));
  const getSaved = () => network.requests.filter(({ method }) => method === 'PUT').map(({ body }) => body);
  const { getRouteName } = await renderInStack(
    { Settings: SubscriptionSettingsScreen, Notifications },
    { subscription, isNewSubscription: false },
  );
  const button = () => screen.getByRole('button', { name: 'Lagre togvarselet' });
  await waitFor(() => expect(button()).toBeEnabled());

  const hour = screen.getByLabelText('Fra, time');
  await fireEvent.changeText(hour, '08');
  jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => hour.props.onBlur({ nativeEvent: {} }));
  await fireEvent.press(button());
  await waitFor(() => expect(getRouteName()).toBe('Notifications'));
  expect(getSaved()).toMatchObject([{ startTime: '08:00', endTime: '09:00', lineIds: ['RE10'] }]);
});

test('treats changed settings as typed text, so that links ask first', async () => {
  fakeNetwork(() => jsonResponse([line]));
  const { navigation } = await renderInStack({ SubscriptionSettingsScreen }, { subscription });
  const isHeld = () => isTypedTextIn(navigation.getCurrentRoute()?.key ?? '');
  await screen.findByText('RE10');
  expect(isHeld()).toBe(false);
  await fireEvent.press(screen.getByText('lør'));
  expect(isHeld()).toBe(true);
  await act(settle);
});
