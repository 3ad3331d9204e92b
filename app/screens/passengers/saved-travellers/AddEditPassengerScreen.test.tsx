import { StackActions } from '@react-navigation/native';
import { act, fireEvent } from '@testing-library/react-native';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { signIn } from '../../../testing/signIn';
import { passengersTravelPlannerAtom } from '../../../travel/passengers/planner-passengers/passengersTravelPlannerAtom';
import { AddEditPassengerScreen } from './AddEditPassengerScreen';
import { useSavedTraveller } from './useSavedTraveller';

afterEach(() => signIn(null));

test('lists what is missing before a traveller can be saved', async () => {
  const { getByText, queryByText, getByLabelText } = await renderInStack({ AddEditPassengerScreen });
  getByText('Mangler: navn, fødselsdato, kategori');
  await fireEvent.changeText(getByLabelText('Skriv inn navn'), 'Kari');
  getByText('Mangler: fødselsdato, kategori');
  expect(queryByText(/navn,/)).toBeNull();
});

test('requires a birth date, except from seniors who qualify regardless of age', async () => {
  signIn('7');
  const { requests } = fakeNetwork(() => jsonResponse({}, 500));
  const { getByRole, getByLabelText } = await renderInStack(
    { AddEditPassengerScreen },
    { passenger: { id: '17', displayName: 'Kari', categories: [{ type: 'senior_citizen' }] } },
  );
  const save = () => getByRole('button', { name: 'Lagre' });
  expect(getByRole('radio', { name: 'På grunn av alder' })).toBeChecked();
  expect(save()).toBeDisabled();
  await fireEvent.press(getByRole('radio', { name: 'Uavhengig av alder' }));
  expect(save()).toBeEnabled();
  await fireEvent.changeText(getByLabelText('Skriv inn navn'), '');
  expect(save()).toBeDisabled();
  await fireEvent.changeText(getByLabelText('Skriv inn navn'), 'Kari Moe');
  await fireEvent.press(save());
  expect(requests.find(({ method }) => method === 'PUT')).toMatchObject({
    method: 'PUT',
    body: { name: 'Kari Moe', categories: [{ type: 'senior_citizen', hasDiscountCard: true }], isUser: false },
  });
  expect(getByLabelText('Skriv inn navn').props.value).toBe('Kari Moe');
});

const Elsewhere = () => null;

test('removes the form after saving, even if another screen is on top', async () => {
  signIn('7');
  const saved = Promise.withResolvers<void>();
  fakeNetwork(async ({ method }) => {
    if (method === 'PUT') await saved.promise;
    return jsonResponse(method === 'PUT' ? { id: 17, name: 'Kari', categories: [], isUser: false } : {});
  });
  const passenger = { id: '17', displayName: 'Kari', birthdate: '1990-01-01', categories: [{ type: 'adult' }] };
  const { getByRole, navigation, getRouteName } = await renderInStack({ Elsewhere, AddEditPassengerScreen });
  await act(async () => navigation.dispatch(StackActions.push('AddEditPassengerScreen', { passenger })));
  await fireEvent.press(getByRole('button', { name: 'Lagre' }));
  await act(async () => navigation.dispatch(StackActions.push('Elsewhere')));
  await act(async () => saved.resolve());
  await act(async () => navigation.goBack());
  expect([getRouteName(), navigation.canGoBack()]).toEqual(['Elsewhere', false]);
});

const forms: ReturnType<typeof useSavedTraveller>[] = [];
const Form = () => {
  forms.push(useSavedTraveller());
  return null;
};

test('adds a traveller once if the form is left and the same one is saved again', async () => {
  signIn('7');
  const saved = Promise.withResolvers<void>();
  const { requests } = fakeNetwork(async ({ method }) => {
    if (method !== 'POST') return jsonResponse([]);
    await saved.promise;
    return jsonResponse({
      id: 17,
      name: 'Kari',
      birthdate: '1990-01-01',
      categories: [{ type: 'adult' }],
      isUser: false,
    });
  });
  let getTravellers = () => [''];
  const { navigation } = await renderInStack({ Elsewhere, Form }, undefined, (store) => {
    getTravellers = () => store.get(passengersTravelPlannerAtom).passengers.map(({ id }) => id);
  });
  const kari = { id: '', displayName: 'Kari', birthdate: '1990-01-01', categories: [{ type: 'adult' as const }] };
  for (let tries = 0; tries < 2; tries += 1) {
    await act(async () => navigation.dispatch(StackActions.push('Form')));
    await act(async () => void forms.at(-1)?.add(kari));
    if (tries === 0) await act(async () => navigation.goBack());
  }
  await act(async () => saved.resolve());
  expect(requests.filter(({ method, url }) => method === 'POST' && url.includes('travellers'))).toHaveLength(1);
  expect(getTravellers().filter((id) => id === '17')).toHaveLength(1);
});
