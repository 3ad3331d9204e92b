/*
 * Tests the helpers that the components are built on: splitting props, merging style rules,
 * resolving theme names, controlled state, children and safe areas. Hooks run on their own through
 * `renderHook`, and the text component is rendered within the app's providers. The last test goes
 * through the theme itself and guards the contrast of its line colours.
 */
import { act, renderHook, screen } from '@testing-library/react-native';
import { Platform, StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { renderWithApp } from '../testing/renderWithApp';
import { createStyleHelpers } from './createStyleHelpers';
import { getValidChildren } from './getValidChildren';
import { pickProps } from './pickProps';
import { unknownThemeName, useRestyleValues } from './styleProps';
import { Text } from './Text';
import { theme } from './theme';
import { useControllableState } from './useControllableState';
import { type FallbackInsets, type SafeEdge, useSafeAreaInsetsWithFallback } from './useSafeAreaInsetsWithFallback';

test('pickProps splits props by full name or by prefix', () => {
  const props = { marginTop: 1, leftIcon: 'x', padding: 2 };
  expect(pickProps(props, ['margin', 'left'], true)).toEqual([{ marginTop: 1, leftIcon: 'x' }, { padding: 2 }]);
  // Without the last argument a name must match in full, and no prop is called just "margin" or
  // "left", so nothing is picked.
  expect(pickProps<typeof props, never>(props, ['margin' as never, 'left' as never])).toEqual([{}, props]);
  expect(pickProps(props, [], true)).toEqual([{}, props]);
});

test('later style rules override single properties of earlier ones', () => {
  const { createStyleConfig, createGetStyles } = createStyleHelpers<{ isOn: boolean }, 'box' | 'text'>();
  const getStyles = createGetStyles(
    createStyleConfig(() => ({ box: { padding: 1, margin: 1 } })),
    createStyleConfig(({ isOn }) =>
      isOn ? { box: { padding: 2, margin: undefined }, text: { opacity: 1 } } : undefined,
    ),
  );
  // The second rule changes the padding, but its undefined margin leaves the earlier 1 in place.
  expect(getStyles({ isOn: true })).toEqual({ box: { padding: 2, margin: 1 }, text: { opacity: 1 } });
  expect(getStyles({ isOn: false })).toEqual({ box: { padding: 1, margin: 1 } });
  expect(createGetStyles(createStyleConfig(() => undefined))({ isOn: true })).toEqual({});
});

test('resolves theme names in style props; reports and drops unknown ones', async () => {
  const report = jest.spyOn(unknownThemeName, 'report');
  // Covers a short name, a negative spacing given as text, an unknown name, a named layer, a plain
  // percentage and an undefined value. The last is dropped without a report, and the percentage
  // passes through unchanged.
  const props = { mr: 2, padding: '-0.5', borderRadius: 'nope', zIndex: 'popover', width: '50%', opacity: undefined };
  const { result } = await renderHook(() => useRestyleValues(props as never));
  expect(result.current).toEqual({ marginRight: 12, padding: -3, zIndex: 400, width: '50%' });
  // One call alone: the percentage isn't taken for a misspelt theme name.
  expect(report.mock.calls).toEqual([['borderRadii', 'nope']]);
  report.mockRestore();
});

test('style overrides props and props override the variant; a nested text inherits its colour', async () => {
  await renderWithApp(
    <Text variant="md" fontSize={30} color="white" style={{ lineHeight: 50 }}>
      {'Outer '}
      <Text fontWeight="bold">inner</Text>
    </Text>,
  );
  const style = (text: string | RegExp) => StyleSheet.flatten(screen.getByText(text).props.style);
  expect(style(/Outer/)).toMatchObject({ fontFamily: 'TavoSans-Regular', fontSize: 30, lineHeight: 50 });
  // The inner text must set no colour at all, not even a default one, or it would cover the white
  // of the outer text.
  expect(style('inner').color).toBeUndefined();
});

test('useControllableState keeps its own value only if none is given', async () => {
  const onChange = jest.fn();
  const toggle = (isOn: boolean) => !isOn;
  const draw = (value?: boolean) => renderHook(() => useControllableState({ value, onChange, defaultValue: true }));
  const own = await draw();
  // The setter also takes a function of the current value: here it turns the default true into
  // false.
  await act(() => own.result.current[1](toggle));
  expect(own.result.current[0]).toBe(false);
  const owned = await draw(true);
  await act(() => owned.result.current[1](toggle));
  expect(owned.result.current[0]).toBe(true);
  // Both hooks share this mock. The owned one reports false as well, though its value stays at the
  // true it was given.
  expect(onChange.mock.calls).toEqual([[false], [false]]);
});

test('getValidChildren returns only elements', () => {
  expect(getValidChildren([null, 'text', <Text key="a" />, false, <Text key="b" />])).toHaveLength(2);
});

// Numbers are in the order top, bottom, left, right, whatever the order of the edges asked for.
// The device reports 1 at the top and 0 elsewhere. Without a threshold a fallback replaces just a
// missing inset, so the top stays 1 and the left becomes 6; with a threshold of 2, the 1 at the
// top is too small and becomes 6.
test.each<[string, 'ios' | 'android', SafeEdge[], FallbackInsets, number[]]>([
  ['edges not asked for', 'ios', ['top'], {}, [1, 0, 0, 0]],
  ['the bottom on Android', 'android', ['bottom'], {}, [0, 18, 0, 0]],
  [
    'a fallback without a threshold',
    'ios',
    ['left', 'top'],
    { left: { fallback: 6 }, top: { fallback: 6 } },
    [1, 0, 6, 0],
  ],
  ['a threshold', 'ios', ['left', 'top'], { top: { fallback: 6, threshold: 2 } }, [6, 0, 0, 0]],
])('insets with %s', async (_case, system, edges, fallbacks, expected) => {
  const platform = jest.replaceProperty(Platform, 'OS', system);
  const metrics = { frame: { x: 0, y: 0, width: 1, height: 1 }, insets: { top: 1, bottom: 0, left: 0, right: 0 } };
  const { result } = await renderHook(() => useSafeAreaInsetsWithFallback(edges, fallbacks), {
    wrapper: ({ children }) => <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>,
  });
  const { top, bottom, left, right } = result.current;
  expect([top, bottom, left, right]).toEqual(expected);
  platform.restore();
});

/**
 * Relative luminance as defined by WCAG, from 0 for black to 1 for white. Needs six hex digits
 * after the "#".
 */
const getLuminance = (hex: string) => {
  const [r = 0, g = 0, b = 0] = [1, 3, 5]
    .map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255)
    .map((part) => (part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4));
  return 0.2126 * r + 0.7152 * g + 0.0722 * b;
};
const getContrast = (one: string, other: string) => {
  // Sorted with the lighter one first, so the order of the arguments doesn't matter. White on
  // black gives 1.05 / 0.05 = 21.
  const [light, dark] = [getLuminance(one), getLuminance(other)].sort((a, b) => b - a);
  return ((light ?? 0) + 0.05) / ((dark ?? 0) + 0.05);
};

test('every line colour has enough contrast with white icons, and its tint with dark text', () => {
  const { white, darkGrey } = theme.colors;
  for (const [name, color] of Object.entries(theme.colors)) {
    if (!name.startsWith('linjetag.') || name.includes('altTransport')) continue;
    // Text needs a higher contrast than icons: 4.5 against 3.
    const isReadable = name.endsWith('Light') ? getContrast(color, darkGrey) >= 4.5 : getContrast(color, white) >= 3;
    // The name is compared too, so that a failure tells which colour it was.
    expect([name, isReadable]).toEqual([name, true]);
  }
});
