import { fireEvent, screen } from '@testing-library/react-native';
import { theme } from '../../design-system/theme';
import { renderWithApp } from '../../testing/renderWithApp';
import { colors } from '../colors';
import { Toggle, ToggleColorTheme } from './Toggle';

const custom = {
  backgroundColorSwitchRight: 'red',
  backgroundColorSwitchLeft: 'blue',
  borderColorSwitchRight: 'red',
  borderColorSwitchLeft: 'blue',
};

test.each([
  ['dark and on', { side: 'right' }, colors.darkGreenContrast],
  ['light and off', { side: 'left', colorTheme: ToggleColorTheme.Light }, colors.blueGrey10],
  ['custom and off', { side: 'left', customColorTheme: custom }, 'blue'],
  ['custom, on and disabled', { side: 'right', customColorTheme: custom, isDisabled: true }, theme.colors.silver],
] as const)('has the right colour and state when %s', async (_name, props, backgroundColor) => {
  const onValueChange = jest.fn();
  await renderWithApp(<Toggle {...props} accessibilityHint="Varsler" onValueChange={onValueChange} />);
  const toggle = screen.getByRole('switch', { name: 'Varsler', checked: props.side === 'right' });
  expect(toggle).toHaveStyle({ backgroundColor });
  await fireEvent.press(toggle);
  expect(onValueChange).toHaveBeenCalledTimes('isDisabled' in props ? 0 : 1);
});
