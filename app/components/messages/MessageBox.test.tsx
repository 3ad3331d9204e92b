import { act, screen } from '@testing-library/react-native';
import { AccessibilityInfo, StyleSheet, Text } from 'react-native';
import { setLanguage } from '../../core/texts/currentLanguage';
import { images } from '../../images';
import { renderWithApp } from '../../testing/renderWithApp';
import { colors } from '../colors';
import { MessageBox, type MessageBoxLevel } from './MessageBox';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['info', colors.blueGrey20, images.greyInformation],
  ['error', colors.orange40, images.warning],
  ['unheard-of', colors.yellow40, images.smallWarning],
])('shows the colour and icon of level %s', async (level, backgroundColor, icon) => {
  await renderWithApp(<MessageBox level={level as MessageBoxLevel} message="Feil" />);
  const findOne = (key: string, value: unknown) =>
    screen.container.queryAll(({ props }) => ({ ...props, ...StyleSheet.flatten(props.style) })[key] === value);
  expect(findOne('backgroundColor', backgroundColor)).toHaveLength(1);
  expect(findOne('source', icon)).toHaveLength(1);
});

test('moves the screen reader to a box that stays, not to one that vanishes at once', async () => {
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation(() => {});
  const first = await renderWithApp(<MessageBox message="Feil" />);
  await act(() => jest.advanceTimersByTime(149));
  await first.unmount();
  await act(() => jest.advanceTimersByTime(10));
  expect(focus).not.toHaveBeenCalled();
  await renderWithApp(
    <MessageBox message="Feil" hideIcon>
      <Text>Eget innhold</Text>
    </MessageBox>,
  );
  await act(() => jest.advanceTimersByTime(150));
  expect(focus).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Feil')).toBeNull();
});

test('iPhones read the box in the app’s language', async () => {
  setLanguage('sv');
  await renderWithApp(<MessageBox message="Fel" />);
  const [box] = screen.container.queryAll(({ props }) => props.accessibilityLiveRegion === 'assertive');
  expect(box).toHaveProp('accessibilityLanguage', 'sv');
});
