import { fireEvent } from '@testing-library/react-native';
import { clearUserId, setUserId } from '../../../core/session/userId';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { AddEditPassengerScreen } from './AddEditPassengerScreen';

afterEach(clearUserId);

test('only a senior who travels so regardless of age is saved without a birth date', async () => {
  setUserId('7');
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
