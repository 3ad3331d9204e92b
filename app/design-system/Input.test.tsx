import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { Activity, createRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { isTypedTextInLayer } from '../core/navigation/typedTexts';
import { renderWithApp } from '../testing/renderWithApp';
import { IsInDialog } from './base/FocusedScreenTitle';
import { Input, type InputProps } from './Input';
import { theme } from './theme';

const { colors } = theme;
const field = () => screen.getByLabelText('Name');

const Icon = (props: { color?: string }) => <View testID="icon" {...props} />;

/** An input whose owner keeps what is typed. */
function OwnedInput({ value: initial = '', ...props }: InputProps) {
  const [value, setValue] = useState(initial);
  return <Input testID="frame" label="Name" value={value} onChange={setValue} {...props} />;
}

function frame() {
  const { borderWidth, borderColor, backgroundColor } = StyleSheet.flatten(screen.getByTestId('frame').props.style);
  return [borderWidth, borderColor, backgroundColor];
}

test.each<[string, InputProps, rested: unknown[], focused: unknown[]]>([
  ['empty', {}, [1, colors['blackAlpha.400'], colors.white], [2, colors.greenHaze, colors.white]],
  ['filled', { value: ' ' }, [2, colors.darkGrey, colors.white], [2, colors.greenHaze, colors.white]],
  [
    'invalid',
    { value: 'x', isInvalid: true },
    [2, colors.brightRed, colors.white],
    [2, colors.greenHaze, colors.white],
  ],
])('the border of a field that is %s', async (_state, props, rested, focused) => {
  await renderWithApp(<OwnedInput {...props} />);
  expect(frame()).toEqual(rested);
  await fireEvent(field(), 'focus');
  expect(frame()).toEqual(focused);
  await fireEvent(field(), 'blur');
  expect(frame()).toEqual(rested);
});

test.each<[InputProps, string]>([
  [{ autoComplete: 'family-name' }, 'words'],
  [{ inputMode: 'email' }, 'none'],
  [{}, 'sentences'],
])('a field with %j capitalises %s', async (props, capitals) => {
  await renderWithApp(<OwnedInput {...props} />);
  expect(field().props.autoCapitalize).toBe(capitals);
});

test('a disabled field is grey, even when invalid and filled, and cannot be edited', async () => {
  const onChange = jest.fn();
  await renderWithApp(
    <OwnedInput isDisabled isInvalid value="x" onChange={onChange} leftIcon={<Icon color="pine" />} />,
  );
  await userEvent.type(field(), 'y');
  expect(onChange).not.toHaveBeenCalled();
  expect(frame()).toEqual([1, colors.steel, colors.lightGrey]);
  expect(field()).toHaveStyle({ color: colors.dimGrey });
  expect(screen.getByTestId('icon').props.color).toBe('dimGrey');
  expect(field()).toBeDisabled();
});

test('passes typed text to the owner and moves it down to make room for the label', async () => {
  const onFocus = jest.fn();
  const onBlur = jest.fn();
  await renderWithApp(<OwnedInput onFocus={onFocus} onBlur={onBlur} />);
  const resting = StyleSheet.flatten(field().props.style).top;
  await userEvent.type(field(), 'Kari');
  expect(field()).toHaveDisplayValue('Kari');
  expect(StyleSheet.flatten(field().props.style).top).toBeGreaterThan(Number(resting));
  expect([onFocus.mock.calls.length, onBlur.mock.calls.length]).toEqual([1, 1]);
});

test('puts label, role and ref on the field itself', async () => {
  const ref = createRef<TextInputInstance>();
  await renderWithApp(
    <Input
      ref={ref}
      label="Phone"
      accessibilityLabel="Phone 12345678"
      accessibilityRole="search"
      autoFocus
      value="12345678"
    />,
  );
  const found = screen.getByRole('search', { name: 'Phone 12345678' });
  expect(found).toHaveDisplayValue('12345678');
  expect(ref.current?.focus).toBeDefined();
});

test('notes typed text until the field is emptied or removed, but not in a search field', async () => {
  const view = await renderWithApp(
    <IsInDialog value>
      <OwnedInput value="Kari" />
      <OwnedInput label="Search" accessibilityRole="search" />
    </IsInDialog>,
  );
  const type = async (label: string, text: string) => {
    await fireEvent.changeText(screen.getByLabelText(label), text);
    return isTypedTextInLayer();
  };
  expect([isTypedTextInLayer(), await type('Search', 'Oslo'), await type('Name', 'Ola')]).toEqual([false, false, true]);
  expect([await type('Name', ''), await type('Name', 'Ola')]).toEqual([false, true]);
  await view.unmount();
  expect(isTypedTextInLayer()).toBe(false);
});

test('still notes typed text while its screen is hidden and after it is shown again', async () => {
  const draw = (mode: 'visible' | 'hidden') => (
    <IsInDialog value>
      <Activity mode={mode}>
        <OwnedInput />
      </Activity>
    </IsInDialog>
  );
  const view = await renderWithApp(draw('visible'));
  await fireEvent.changeText(field(), 'Kari');
  await view.rerender(draw('hidden'));
  expect(isTypedTextInLayer()).toBe(true);
  await view.rerender(draw('visible'));
  expect(isTypedTextInLayer()).toBe(true);
  await view.unmount();
  expect(isTypedTextInLayer()).toBe(false);
});
