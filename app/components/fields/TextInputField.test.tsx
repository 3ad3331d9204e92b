import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { renderWithApp } from '../../testing/renderWithApp';
import { colors } from '../colors';
import { PasswordInputField } from './PasswordInputField';
import { TextInputField, type TextInputFieldProps } from './TextInputField';

const field = () => screen.getByLabelText('Fornavn');
const props = { label: 'Fornavn', value: 'Kari', onChange: () => {} };

/** Shows its error once the traveller has left it, as forms do. */
function CheckedField(given: Partial<TextInputFieldProps>) {
  const [errorMessage, setErrorMessage] = useState<string>();
  return <TextInputField {...props} {...given} errorMessage={errorMessage} onBlur={() => setErrorMessage('Feil')} />;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a focused field with an error has a green label and still shows the error', async () => {
  await renderWithApp(<CheckedField />);
  const label = () => screen.getByText('Fornavn');
  expect(label()).toHaveStyle({ color: colors.darkGrey });
  await fireEvent(field(), 'focus');
  await fireEvent(field(), 'blur');
  expect(label()).toHaveStyle({ color: colors.errorRed });
  await fireEvent(field(), 'focus');
  expect(label()).toHaveStyle({ color: colors.actionGreen });
  expect(screen.getByText('Feil')).toBeOnTheScreen();
});

test('a password is hidden until its button is pressed', async () => {
  await renderWithApp(<PasswordInputField {...props} />);
  expect(field().props.secureTextEntry).toBe(true);
  await fireEvent.press(screen.getByText('Vis'));
  expect(field().props.secureTextEntry).toBe(false);
  expect(screen.getByText('Skjul')).toBeOnTheScreen();
});
