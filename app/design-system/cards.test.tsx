/*
 * Renders the two kinds of cards and reads the resolved style of their frame, found by its test
 * ID, while presses go to the element with the button or radio role. Colours are compared with the
 * theme's values, so a changed palette doesn't break the tests, but a different choice of colour
 * does.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { renderWithApp } from '../testing/renderWithApp';
import { PressableCard } from './PressableCard';
import { RadioCard } from './RadioCard';
import { theme } from './theme';

const { colors } = theme;
const frame = () => StyleSheet.flatten(screen.getByTestId('frame').props.style);

test.each([
  ['floating', colors.white, colors.silver, 2],
  ['base', colors.white, colors.osloGrey, undefined],
  ['accent', colors.coralGreen, colors.greenHaze, 2],
] as const)('a pressable card "%s" has no shadow while pressed', async (variant, ground, border, elevation) => {
  await renderWithApp(<PressableCard testID="frame" variant={variant} />);
  // "base" has no elevation in the table, so nothing is claimed about its shadow at rest.
  expect(frame()).toMatchObject({ backgroundColor: ground, borderColor: border, ...(elevation && { elevation }) });
  // Without a "pressOut" the card stays pressed while its frame is read.
  await fireEvent(screen.getByRole('button'), 'pressIn');
  expect(frame()).toMatchObject({ backgroundColor: colors.mint, borderColor: border });
  // A flat card may either lack an elevation or set it to 0.
  expect(frame().elevation ?? 0).toBe(0);
});

test('a disabled card is flat and grey and ignores presses', async () => {
  const onPress = jest.fn();
  await renderWithApp(<PressableCard testID="frame" variant="floating" isDisabled onPress={onPress} />);
  await userEvent.press(screen.getByRole('button'));
  expect(onPress).not.toHaveBeenCalled();
  expect(frame()).toMatchObject({
    backgroundColor: colors['blackAlpha.100'],
    borderColor: colors['blackAlpha.200'],
    elevation: 0,
  });
});

test('a chosen card looks chosen also when disabled, and reports false when pressed', async () => {
  const onChange = jest.fn();
  const draw = (isDisabled: boolean) => (
    <RadioCard testID="frame" variant="floating" isSelected isDisabled={isDisabled} onChange={onChange}>
      <Text>Window</Text>
    </RadioCard>
  );
  await renderWithApp(draw(true));
  expect(frame()).toMatchObject({ backgroundColor: colors.mint, borderColor: colors.greenHaze });
  // The same card is drawn again as enabled, so the press below reaches it.
  await screen.rerender(draw(false));
  expect(frame()).toMatchObject({ elevation: 2, shadowOpacity: 0 });
  await userEvent.press(screen.getByRole('radio'));
  // Comparing the whole list of calls also proves that there was one call with a single argument.
  // It is false because the card was already selected.
  expect(onChange.mock.calls).toEqual([[false]]);
});
