/*
 * Tests Expandable's spoken label and its open state, with and without an owner, and then the
 * height animation of ExpandableBox. The height test plays the part of the layout system: it fires
 * layout events by hand and steps through the animation with fake timers.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { setLanguage } from '../core/texts/currentLanguage';
import { renderWithApp } from '../testing/renderWithApp';
import { Expandable } from './Expandable';
import { ExpandableBox } from './ExpandableBox';

// The expected labels end in the Norwegian word for collapsed.
beforeAll(() => setLanguage('no'));

test.each([
  ['Seter', undefined, 'Seter. Kollapset'],
  ['Seter', 'Velg seter', 'Velg seter. Kollapset'],
  [
    <Text key="title">
      {'Seter'}
      {12}
    </Text>,
    undefined,
    'Seter  12. Kollapset',
  ],
])('title %p and label %p are spoken as "%s"', async (title, accessibilityLabel, spoken) => {
  await renderWithApp(<Expandable title={title} {...(accessibilityLabel && { accessibilityLabel })} />);
  expect(screen.getByRole('button').props.accessibilityLabel).toBe(spoken);
});

test('opens and closes by itself unless isExpanded is given', async () => {
  const onToggle = jest.fn();
  // The key changes with `isExpanded`, so the rerender mounts a new Expandable instead of handing
  // the state over.
  const draw = (isExpanded?: boolean) => (
    <Expandable key={String(isExpanded)} title="Seter" isExpanded={isExpanded} onToggle={onToggle}>
      <Text>Vindu</Text>
    </Expandable>
  );
  await renderWithApp(draw());
  await userEvent.press(screen.getByRole('button'));
  expect(screen.getByText('Vindu')).toBeOnTheScreen();
  await screen.rerender(draw(false));
  await userEvent.press(screen.getByRole('button'));
  await userEvent.press(screen.getByRole('button'));
  expect(screen.queryByText('Vindu')).toBeNull();
  // The first call comes from the row that opened by itself. The other two are both `true` because
  // the owner keeps the row closed, so each press asks to open it.
  expect(onToggle.mock.calls).toEqual([[true], [true], [true]]);
});

describe('the height of the content', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const draw = (isExpanded: boolean) => (
    <ExpandableBox isExpanded={isExpanded}>
      <Text>Vindu</Text>
    </ExpandableBox>
  );
  const layOut = (height: number) => {
    const [content] = screen.container.queryAll(({ props }) => Boolean(props.onLayout));
    if (!content) throw new Error('nothing is measured');
    return fireEvent(content, 'layout', { nativeEvent: { layout: { height } } });
  };
  // Finds the spacer, the first view with a height in its style.
  const getHeight = () => {
    const [room] = screen.container.queryAll(({ props }) => StyleSheet.flatten(props.style)?.height !== undefined);
    return StyleSheet.flatten(room?.props.style).height;
  };

  test('is full at once if open from the start, and shrinks to 0 when closed', async () => {
    await renderWithApp(draw(true));
    await layOut(120);
    expect(getHeight()).toBe(120);
    await screen.rerender(draw(false));
    expect(screen.queryByText('Vindu')).toBeNull();
    // Closing unmounts the content, so its view now measures 0.
    await layOut(0);
    expect(getHeight()).toBeGreaterThan(0);
    // Covers the height's 300 ms and the fade, which takes 300 ms after a delay of 100.
    await act(() => jest.advanceTimersByTime(400));
    expect(getHeight()).toBe(0);
  });
});
