import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from '../../../components/dialogs/Alert';
import { clearLoginState, setUserProfileState } from '../../../core/session/loginState';
import { getUserStateFromAsyncStorage } from '../../../core/session/storedUser';
import type { UserProfile } from '../../../core/session/UserProfile';
import { Text } from '../../../design-system/Text';
import { fakeNetwork, jsonResponse, type SentRequest } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { settle } from '../../../testing/settle';
import { NewProfileStack } from './NewProfileStack';

const user = { userId: '42', email: 'a@example.com', birthdate: '1900-01-01', address: { zipCode: '0000' } };
const consent = {
  code: 'TAVO_MARKETING',
  summary: 'Tilbud på e-post',
  description: '',
  moreInfoPart1TavogruppenConsistOf: '',
  moreInfoPart2CompanyList: '',
  moreInfoPart3PrivacyPolicy: '',
  moreInfoPart4CustomizedInformation: '',
  moreInfoPart5PrivacyPolicyUrl: '',
  moreInfoPart6ChangingConsentText: '',
  state: false,
};

const answer = ({ url, body }: SentRequest) =>
  jsonResponse(url.endsWith('/consents') ? [consent] : { ...user, ...(body as object) });

jest.mock('react-native-date-picker', () => () => null);

const Tabs = () => <Text>tabs</Text>;
const Registration = () => (
  <>
    <NewProfileStack />
    <Alert />
  </>
);

async function openRegistration(screenName: string, params?: object) {
  const network = fakeNetwork(answer);
  const view = await renderInStack({ BottomTabNavigator: Tabs, NewProfileStack: Registration, Ticket: Tabs });
  await act(() => view.navigation.navigate('NewProfileStack', { screen: screenName, params }));
  return { ...view, network };
}

const press = async (name: string) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1) as never);

beforeEach(() =>
  setUserProfileState({ ...user, firstName: '', lastName: '', address: {}, cellphone: '' } as unknown as UserProfile),
);
afterEach(() => jest.useRealTimers());

test('asks for missing data, keeps the entries if saving fails, and can then be skipped', async () => {
  const { network, getRouteName, queryByRole } = await openRegistration('UpdatePersonalInformationScreen');
  await press('Neste');
  expect(screen.getAllByText('Skriv inn navnet ditt.')).toHaveLength(2);
  expect(screen.getByText('Velg fødselsdatoen din.')).toBeOnTheScreen();

  await fireEvent.changeText(screen.getByLabelText('Fornavn'), 'Åse');
  await fireEvent.changeText(screen.getByLabelText('Etternavn'), 'Dahl');
  await fireEvent.changeText(screen.getByLabelText('Mobilnummer'), '912 34 567');
  await fireEvent.press(screen.getByRole('button', { name: /^Fødselsdag/ }));
  await press('Bekreft');
  network.answer = () => jsonResponse({}, 500);
  await press('Neste');
  await screen.findByText(/Vi fikk ikke lagret opplysningene dine/);
  await press('OK');
  expect(screen.getByDisplayValue('Åse')).toBeOnTheScreen();
  expect(queryByRole('button', { name: 'Hopp over' })).toBeOnTheScreen();

  network.answer = answer;
  await press('Neste');
  await waitFor(() => expect(getRouteName()).toBe('UpdateConsentsScreen'));
  const updates = network.requests.filter(({ method }) => method === 'POST');
  expect(updates.at(-1)?.body).toEqual({
    userId: '42',
    firstName: 'Åse',
    lastName: 'Dahl',
    birthdate: '1990-01-01',
    cellphone: '91234567',
    phoneNumber: { countryCode: '47', nationalNumber: '91234567' },
    email: 'a@example.com',
    address: {},
  });
});

test.each([
  ['goes back to the purchase', async () => {}, '42'],
  ['signs out', clearLoginState, undefined],
])('ignores the first step’s late answer if the traveller %s', async (_, end, userId) => {
  const { network, navigation, getRouteName } = await openRegistration('UpdatePersonalInformationScreen');
  await fireEvent.changeText(screen.getByLabelText('Fornavn'), 'Åse');
  await fireEvent.changeText(screen.getByLabelText('Etternavn'), 'Dahl');
  await fireEvent.press(screen.getByRole('button', { name: /^Fødselsdag/ }));
  await press('Bekreft');
  let finish = () => {};
  network.answer = (request) =>
    request.method === 'POST' ? new Promise((resolve) => (finish = () => resolve(answer(request)))) : answer(request);
  await press('Neste');
  await act(settle);
  await act(() => navigation.goBack());
  await act(end);
  finish();
  await act(settle);
  expect(getRouteName()).toBe('BottomTabNavigator');
  expect((await getUserStateFromAsyncStorage())?.userId).toBe(userId);
});

test('the first step can be skipped if its answer never arrives', async () => {
  const person = { ...user, firstName: 'Åse', lastName: 'Dahl', birthdate: '1990-01-01', address: {} };
  await setUserProfileState(person as unknown as UserProfile);
  const { network, getRouteName } = await openRegistration('UpdatePersonalInformationScreen');
  network.answer = () => Object.assign(jsonResponse({}), { json: () => new Promise(() => {}) });
  jest.useFakeTimers();
  await press('Neste');
  await act(() => jest.advanceTimersByTimeAsync(26_000));
  await press('OK');
  await press('Hopp over');
  expect(getRouteName()).toBe('UpdateConsentsScreen');
});

test('“Next” works again after going back, and a late failure changes no screen', async () => {
  const { network, navigation, getRouteName } = await openRegistration('UpdateConsentsScreen');
  await fireEvent(await screen.findByRole('switch'), 'valueChange', true);
  network.answer = () => jsonResponse({}, 500);
  await press('Neste');
  expect(getRouteName()).toBe('JoinCanopyScreen');
  await screen.findByText(/Vi fikk ikke hentet eller lagret samtykket ditt/);
  await press('Neste');
  expect(getRouteName()).toBe('NewProfileFinishScreen');
  await press('OK');
  expect(getRouteName()).toBe('NewProfileFinishScreen');

  await act(() => navigation.goBack());
  await act(() => navigation.goBack());
  expect(getRouteName()).toBe('UpdateConsentsScreen');
  expect(screen.getByRole('button', { name: 'Neste' })).toBeEnabled();
});

test('shows an error if the consents can’t be loaded, then opens the next step', async () => {
  const { network, getRouteName } = await openRegistration('NewProfileWithVippsOnboardingScreen');
  const { moreInfoPart6ChangingConsentText: _, ...incomplete } = consent;
  network.answer = () => jsonResponse([incomplete]);
  await press('Fortsett');
  await screen.findByText(/Vi fikk ikke hentet eller lagret samtykket ditt/);
  await press('OK');
  expect(getRouteName()).toBe('JoinCanopyScreen');
});

test('skips the consents step without a profile', async () => {
  await clearLoginState();
  const { network, getRouteName } = await openRegistration('UpdateConsentsScreen');
  expect(getRouteName()).toBe('JoinCanopyScreen');
  expect(network.requests).toEqual([]);
});

test('continues an interrupted task once the registration has closed', async () => {
  const routes: (string | undefined)[] = [];
  const onRegistrationCompleted = () => routes.push(view.getRouteName());
  const view = await openRegistration('UpdateConsentsScreen', { onRegistrationCompleted });
  await screen.findByRole('switch');
  await press('Hopp over');
  await press('Neste');
  expect(routes).toEqual(['BottomTabNavigator']);
});

test.each([
  [200, 'create-profile-user-signed-up'],
  [500, 'create-profile-user-signed-up-failed'],
])('continues to the purchase after joining Canopy, whatever the answer: %i', async (status, message) => {
  const onRegistrationCompleted = jest.fn();
  const { network } = await openRegistration('JoinCanopyScreen', { onRegistrationCompleted, origin: 'new-profile' });
  network.answer = ({ method }) => jsonResponse({ isMember: method === 'PUT' }, method === 'PUT' ? status : 200);
  await fireEvent(await screen.findByRole('switch'), 'valueChange', true);
  await press('Neste');
  await waitFor(() => expect(onRegistrationCompleted).toHaveBeenCalledTimes(1));
  await waitFor(() => expect(network.logs.map((log) => log.message)).toContain(message));
});

test('opens the home screen by itself after the welcome', async () => {
  jest.useFakeTimers();
  const { getRouteName } = await openRegistration('NewProfileFinishScreen', { firstName: 'Åse' });
  expect(screen.getByText('Velkommen Åse')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTime(3249));
  expect(getRouteName()).toBe('NewProfileFinishScreen');
  await act(() => jest.advanceTimersByTime(1));
  expect(getRouteName()).toBe('BottomTabNavigator');
});

test('the welcome doesn’t close a screen that was opened above', async () => {
  jest.useFakeTimers();
  const { navigation, getRouteName } = await openRegistration('NewProfileFinishScreen');
  await act(() => navigation.navigate('Ticket'));
  await act(() => jest.advanceTimersByTime(10_000));
  expect(getRouteName()).toBe('Ticket');
  await act(() => navigation.goBack());
  await act(() => jest.advanceTimersByTime(3250));
  expect(getRouteName()).toBe('BottomTabNavigator');
});
