import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { processColor, StyleSheet } from 'react-native';
import { setLanguage } from '../core/texts/currentLanguage';
import { renderWithApp } from '../testing/renderWithApp';
import { BackButton } from './BackButton';
import { Button, type ButtonProps } from './Button';
import { CloseButton } from './CloseButton';
import { IconButton } from './IconButton';
import { CloseFill18Icon } from './icons';
import { theme } from './theme';

const { colors, spacing } = theme;
const area = () => screen.getByRole('button');
const box = () => StyleSheet.flatten(screen.getByTestId('box').props.style);
const label = () => StyleSheet.flatten(screen.getByText('Buy').props.style);
const draw = (props: ButtonProps) => (
  <Button testID="box" {...props}>
    Buy
  </Button>
);

beforeAll(() => setLanguage('en'));

// Ground, border width, border colour, label colour; at rest and while a finger is down.
test.each<[ButtonProps, rest: unknown[], pressed: unknown[]]>([
  [{ variant: 'primary' }, [colors.pine, 0, undefined, colors.white], [colors.greenHaze, 0, undefined, colors.white]],
  [
    { variant: 'tertiary' },
    [colors.transparent, 1, colors['blackAlpha.400'], colors.darkGrey],
    [colors.mint, 1, colors.darkGrey, colors.darkGrey],
  ],
  [
    { variant: 'tertiary', colorMode: 'dark' },
    [colors.transparent, 1, colors['whiteAlpha.400'], colors.white],
    [colors.mint, 1, colors['whiteAlpha.400'], colors.darkGrey],
  ],
  [
    { variant: 'floating' },
    [colors.white, 1, colors.transparent, colors.darkGrey],
    [colors.mint, 1, colors.silver, colors.darkGrey],
  ],
])('has the right colours for %p', async (props, rest, pressed) => {
  await renderWithApp(draw(props));
  const look = () => [box().backgroundColor, box().borderWidth, box().borderColor, label().color];
  expect(look()).toEqual(rest);
  await fireEvent(area(), 'pressIn');
  expect(look()).toEqual(pressed);
});

test('a disabled loading button is grey, shows the loader and ignores presses', async () => {
  const onPress = jest.fn();
  await renderWithApp(draw({ variant: 'secondary', isDisabled: true, isLoading: true, marginTop: 1, onPress }));
  await userEvent.press(area());
  expect(onPress).not.toHaveBeenCalled();
  expect(area().props.accessibilityState).toMatchObject({ disabled: true, busy: true });
  expect(box()).toMatchObject({ backgroundColor: colors.silver, borderWidth: 0 });
  expect(box().marginTop).toBeUndefined();
  expect(StyleSheet.flatten(area().parent?.props.style)).toMatchObject({ marginTop: spacing[1] });
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
});

test.each<[string, ButtonProps, object]>([
  ['a disabled floating button keeps its shadow', { variant: 'floating', isDisabled: true }, { elevation: 2 }],
  ['a small ghost has a padding', { variant: 'ghost', size: 'xs' }, { paddingHorizontal: 12, minHeight: 30 }],
  ['other ghosts have none', { variant: 'ghost' }, { paddingHorizontal: 0, minHeight: 42 }],
  ['a loading ghost stays as it is', { variant: 'ghost', isLoading: true }, { backgroundColor: colors.transparent }],
  ['the caller has the last word', { variant: 'primary', backgroundColor: 'ocean' }, { backgroundColor: colors.ocean }],
])('%s', async (_case, props, expected) => {
  await renderWithApp(draw(props));
  expect(box()).toMatchObject(expected);
});

test('doesn’t look pressed after a press has started loading', async () => {
  await renderWithApp(draw({ variant: 'primary' }));
  await fireEvent(area(), 'pressIn');
  await screen.rerender(draw({ variant: 'primary', isLoading: true }));
  expect(box().backgroundColor).toBe(colors.pine);
  await screen.rerender(draw({ variant: 'primary' }));
  expect(box().backgroundColor).toBe(colors.pine);
});

test('an icon takes the colour of the label unless it names its own', async () => {
  const getColors = () => screen.container.queryAll(({ type }) => type === 'RNSVGPath').map(({ props }) => props.fill);
  await renderWithApp(
    <>
      <IconButton variant="primary" icon={<CloseFill18Icon />} />
      <CloseButton isDisabled color="ocean" />
    </>,
  );
  const fills = getColors().map((fill) => fill.payload);
  expect(fills).toEqual([processColor(colors.white), processColor(colors.ocean)]);
});

test.each<[string, () => React.ReactElement, number]>([
  ['Back', () => <BackButton />, 14],
  ['Close', () => <CloseButton />, 10],
  ['Close', () => <CloseButton size="md" />, 0],
  ['Close', () => <CloseButton size="md" hitSlop={8} />, 8],
])('a button named "%s" has the right touch margin (%#)', async (name, element, margin) => {
  await renderWithApp(element());
  expect(screen.getByRole('button', { name }).props.hitSlop).toBe(margin);
});

test.each([
  ['the rest of a double tap', { pageX: 203, pageY: 700, timestamp: 1150 }, 0],
  ['a press elsewhere', { pageX: 80, pageY: 700, timestamp: 1150 }, 1],
  ['a press of its own', { pageX: 203, pageY: 700, timestamp: 1400 }, 1],
])('a new button under the finger ignores only the rest of a double tap: %s', async (_name, nativeEvent, presses) => {
  const onPress = jest.fn();
  const view = await renderWithApp(<Button key="first" onPress={() => {}} />);
  await fireEvent.press(area(), { nativeEvent: { pageX: 200, pageY: 700, timestamp: 1000 } });
  await view.rerender(<Button key="next" onPress={onPress} />);
  await fireEvent.press(area(), { nativeEvent });
  expect(onPress).toHaveBeenCalledTimes(presses);
});

test('Android’s screen reader skips a button with accessible={false}', async () => {
  await renderWithApp(draw({ accessible: false, onPress: jest.fn() }));
  expect(screen.container.queryAll(({ props }) => props.accessible || props.focusable)).toHaveLength(0);
});
