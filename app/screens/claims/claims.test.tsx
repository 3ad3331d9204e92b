import { act, fireEvent, screen } from '@testing-library/react-native';
import type { createStore } from 'jotai';
import { BottomSnackbar } from '../../components/messages/BottomSnackbar';
import { clearLoginState, setUserProfileState } from '../../core/session/loginState';
import type { UserProfile } from '../../core/session/UserProfile';
import { userIdAtom } from '../../core/session/userIdAtom';
import { setLanguage } from '../../core/texts/currentLanguage';
import { boughtTrip } from '../../testing/boughtTrip';
import { fakeNetwork, jsonResponse } from '../../testing/fakeNetwork';
import { renderInStack } from '../../testing/renderInStack';
import { CompensationAndDiscountStack } from './CompensationAndDiscountStack';
import { compensationAndDiscountDataAtom } from './claimRecord';

const kari = { firstName: 'Kari', lastName: 'Nordmann', email: 'kari@example.com' };

beforeAll(() => setLanguage('en'));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const Claim = () => (
  <>
    <CompensationAndDiscountStack />
    <BottomSnackbar />
  </>
);

async function openClaim(profile?: Partial<UserProfile>) {
  await (profile ? setUserProfileState(profile as UserProfile) : clearLoginState());
  const stores: ReturnType<typeof createStore>[] = [];
  const view = await renderInStack({ Trip: () => null, Claim }, undefined, (store) => stores.push(store));
  await act(async () =>
    view.navigation.navigate('Claim', { screen: 'WHAT_PROBLEM_SCREEN', params: { trip: boughtTrip() } }),
  );
  const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
  const press = async (...names: (string | RegExp)[]) => {
    for (const name of names) {
      await settle();
      const found = [...screen.queryAllByRole('button', { name }), ...screen.queryAllByRole('radio', { name })];
      const last = found.at(-1);
      if (!last) throw new Error(`There is no ${name}`);
      await fireEvent.press(last);
    }
    await settle();
  };
  return { ...view, settle, press, store: stores[0] as (typeof stores)[0] };
}

const isDisabled = (name: string) => screen.getAllByRole('button', { name }).at(-1)?.props.accessibilityState.disabled;

test('changing an answer in the summary reopens its step with the steps before it', async () => {
  const { press, settle, navigation, getRouteName } = await openClaim(kari);
  await press('Delay or cancellation', 'Start', /^Yes, I arrived/, 'Continue', /^No, I had no/, 'Continue', 'Continue');
  await fireEvent.changeText(screen.getByLabelText(/^Norwegian bank account/), '1234.56 78903');
  await press('Continue');
  expect(getRouteName()).toBe('SUMMARY_SCREEN');
  await press(/^Change response. Did you arrive/);
  expect(getRouteName()).toBe('DID_YOU_ARRIVE_SCREEN');
  await act(async () => navigation.goBack());
  await settle();
  expect(getRouteName()).toBe('DELAY_CANCELLATION_SCREEN');
  await act(async () => navigation.goBack());
  await press('Other');
  await act(async () => navigation.goBack());
  await press('Delay or cancellation', 'Start');
  expect(isDisabled('Choose an option')).toBe(true);
});

test('after the claim is sent, going back leads to the trip, not to the steps of the claim', async () => {
  fakeNetwork(() => jsonResponse({ caseNumber: '4711' }));
  const { press, navigation, getRouteName } = await openClaim(kari);
  await press('Delay or cancellation', 'Start', /^No, I did not/, 'Continue', /^No, I had no/, 'Continue', 'Continue');
  await fireEvent.changeText(screen.getByLabelText(/^Norwegian bank account/), '12345678903');
  await press('Continue', 'Submit claim');
  expect(screen.getByText('Your case number is 4711')).toBeTruthy();
  await act(async () => navigation.goBack());
  expect(getRouteName()).toBe('Trip');
});

test('closes the claim and deletes its answers if the traveller is signed out', async () => {
  const { press, settle, store, getRouteName } = await openClaim(kari);
  store.set(userIdAtom, 'kari');
  await press('Delay or cancellation', 'Start', /^Yes, I arrived/);
  await act(async () => store.set(userIdAtom, null));
  await settle();
  expect(getRouteName()).toBe('Trip');
  expect(store.get(compensationAndDiscountDataAtom)).toBeNull();
});

test('asks for contact and bank data if there is no profile or Norwegian account', async () => {
  const { press, getRouteName } = await openClaim();
  await press('Payment problems', 'Start', 'Continue');
  const type = (label: string | RegExp, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
  await type(/^Please briefly/, ' ');
  await press('Continue');
  expect(isDisabled('Add contact info')).toBe(true);
  await type('First name', 'Sven');
  await type('Last name', 'Svensson');
  await type('Email', 'sven@example');
  expect(isDisabled('Add contact info')).toBe(true);
  await type('Email', 'sven@example.com ');
  await press('Continue');
  await fireEvent.press(screen.getByRole('checkbox'));
  await press('Continue');
  expect(getRouteName()).toBe('FOREIGN_ACCOUNT_SCREEN');
  for (const [label, wrong, error, right] of [
    ['Your postal address', '', 'The address is invalid', 'Gate 1'],
    ['Enter your IBAN', 'NO93', 'You have entered an invalid IBAN.', 'no93 86 '],
    [/^BIC/, 'abcdse22', 'The BIC/Swift code is invalid', 'ABCDSE22'],
    [/^Your bank's contact/, '', 'The contact information for the bank is invalid', 'Banken'],
  ] as const) {
    await type(label, wrong);
    await fireEvent(screen.getByLabelText(label), 'blur');
    expect(screen.getByText(error)).toBeTruthy();
    expect(isDisabled('Fill in the fields')).toBe(true);
    await type(label, right);
    expect(screen.queryByText(error)).toBeNull();
  }
  await press('Continue');
  expect(getRouteName()).toBe('SUMMARY_SCREEN');
  expect(screen.queryByText('Questions about your journey')).toBeNull();
  expect(screen.queryByText('Account number')).toBeNull();
  expect(screen.getByText('no9386')).toBeTruthy();
});
