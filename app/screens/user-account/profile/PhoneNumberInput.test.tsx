import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import type { PhoneNumber } from '../../../core/session/UserProfile';
import { renderWithApp } from '../../../testing/renderWithApp';
import { PhoneNumberInput } from './PhoneNumberInput';

function Field({ first, onChange }: { first: PhoneNumber; onChange: (phoneNumber: PhoneNumber) => void }) {
  const [value, setValue] = useState(first);
  const change = (changed: PhoneNumber) => {
    setValue(changed);
    onChange(changed);
  };
  return <PhoneNumberInput label="Mobilnummer" value={value} onChange={change} errorMessage={undefined} />;
}

const renderField = async (first: PhoneNumber = {}) => {
  const onChange = jest.fn();
  await renderWithApp(<Field first={first} onChange={onChange} />);
  return onChange;
};

test('shows the region’s calling code, and keeps the number when a country is chosen', async () => {
  const onChange = await renderField();
  await fireEvent.changeText(screen.getByLabelText('Mobilnummer'), '2012');
  expect(onChange).toHaveBeenLastCalledWith({ nationalNumber: '2012' });
  await fireEvent.press(screen.getByRole('button', { name: 'Endre din landkode Din nåværende landkode er: +47' }));
  await fireEvent.changeText(screen.getByLabelText('Søk etter land'), 'denm');
  await fireEvent.press(screen.getByRole('button', { name: 'Danmark, +45' }));
  expect(onChange).toHaveBeenLastCalledWith({ nationalNumber: '2012', countryCode: '45' });
  expect(screen.getByRole('button', { name: /er: \+45$/ })).toBeOnTheScreen();
});

test('a stored calling code selects its country', async () => {
  await renderField({ countryCode: '46', nationalNumber: '701234567' });
  await fireEvent.press(screen.getByRole('button', { name: /\+46$/ }));
  expect(screen.getByRole('button', { name: 'Sverige, +46' })).toBeSelected();
});
