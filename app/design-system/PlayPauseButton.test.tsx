import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { processColor } from 'react-native';
import { setLanguage } from '../core/texts/currentLanguage';
import { renderWithApp } from '../testing/renderWithApp';
import { JumpButton } from './JumpButton';
import { PlayPauseButton } from './PlayPauseButton';
import { SkipButton } from './SkipButton';
import { theme } from './theme';

const { primaryGreen, greenHaze, white, silver } = theme.colors;
const button = () => screen.getByRole('button');
beforeAll(() => setLanguage('en'));

/** The diameter and the colour of the disc. */
function disc() {
  const [drawing] = screen.container.queryAll(({ props }) => props.bbWidth !== undefined);
  const [path] = screen.container.queryAll(({ type }) => type === 'RNSVGPath');
  return [drawing?.props.bbWidth, path?.props.fill.payload];
}

test.each<[string, Parameters<typeof PlayPauseButton>[0], resting: [number, string], pressed: [number, string]]>([
  ['green', { colorScheme: 'green' }, [60, primaryGreen], [60, greenHaze]],
  ['small and white', { colorScheme: 'white', size: 'sm' }, [36, white], [36, silver]],
  ['disabled', { colorScheme: 'green', isDisabled: true }, [60, silver], [60, silver]],
])('the size and colour of a button that is %s', async (_look, props, resting, pressed) => {
  await renderWithApp(<PlayPauseButton {...props} />);
  expect(disc()).toEqual([resting[0], processColor(resting[1])]);
  await fireEvent(button(), 'pressIn');
  expect(disc()).toEqual([pressed[0], processColor(pressed[1])]);
});

test.each<[string, (props: { onPress: () => void; isDisabled?: boolean }) => ReactElement]>([
  ['Play', (props) => <PlayPauseButton {...props} />],
  ['Pause', (props) => <PlayPauseButton isPlaying {...props} />],
  ['Skip to next', (props) => <SkipButton direction="next" {...props} />],
  ['Skip to previous', (props) => <SkipButton direction="previous" {...props} />],
  ['Jump 15 seconds forward', (props) => <JumpButton direction="forward" {...props} />],
  ['Jump 15 seconds backward', (props) => <JumpButton direction="backward" {...props} />],
])('a button named "%s" ignores presses when disabled', async (name, draw) => {
  const onPress = jest.fn();
  await renderWithApp(draw({ onPress, isDisabled: true }));
  await userEvent.press(button());
  expect(onPress).not.toHaveBeenCalled();
  await screen.rerender(draw({ onPress }));
  await userEvent.press(screen.getByRole('button', { name }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
