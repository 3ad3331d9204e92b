import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithApp } from '../../testing/renderWithApp';
import { InputField, type InputFieldProps } from './InputField';

const field = () => screen.getByLabelText('Til');
const clearButton = () => screen.queryByLabelText('Fjern tekst fra feltet');
const draw = (props: Partial<InputFieldProps>) => (
  <InputField value="Bergen" onChange={() => {}} placeholder="Til" {...props} />
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('shows the clear button only in a focused field with text and onClear', async () => {
  const onClear = jest.fn();
  const { rerender } = await renderWithApp(draw({ onClear }));
  expect(clearButton()).toBeNull();
  await fireEvent(field(), 'focus');
  await fireEvent.press(screen.getByLabelText('Fjern tekst fra feltet'));
  expect(onClear).toHaveBeenCalledTimes(1);
  await rerender(draw({ onClear, value: '' }));
  expect(clearButton()).toBeNull();
  await rerender(draw({}));
  expect(clearButton()).toBeNull();
});

test('is announced as a search field with its placeholder unless told otherwise', async () => {
  const { rerender } = await renderWithApp(draw({}));
  expect(field().props.accessibilityRole).toBe('search');
  await rerender(draw({ accessibilityRole: 'none', accessibilityLabel: 'Gavekort' }));
  expect(screen.getByLabelText('Gavekort').props.accessibilityRole).toBe('none');
});
