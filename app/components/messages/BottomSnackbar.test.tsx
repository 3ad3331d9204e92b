import { act, screen } from '@testing-library/react-native';
import { AccessibilityInfo, type Animated, Text } from 'react-native';
import { useKeyboardContext } from 'react-native-keyboard-controller';
import { clearLoginState, setUserProfileState } from '../../core/session/loginState';
import type { UserProfile } from '../../core/session/UserProfile';
import { appStore } from '../../core/state/appStore';
import { renderWithApp } from '../../testing/renderWithApp';
import {
  BottomSnackbar,
  bottomSnackbarStateAtom,
  inspectionButton,
  usePositionAdjustedToInspectionButton,
} from './BottomSnackbar';

const show = (text: string) => act(() => appStore.set(bottomSnackbarStateAtom, { text, variant: 'success' }));
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

afterEach(() => jest.useRealTimers());

test('a second message replaces the first and is shown for its full time', async () => {
  jest.useFakeTimers();
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  await renderWithApp(<BottomSnackbar />);
  await show('Lagt til');
  await wait(2900);
  await show('Fjernet');
  expect(screen.queryByText('Lagt til')).toBeNull();
  await wait(2900);
  expect(screen.getByText('Fjernet')).toBeOnTheScreen();
  await wait(600);
  expect(screen.queryByText('Fjernet')).toBeNull();
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['Lagt til', 'Fjernet']);
});

test.each([
  [300, -222],
  [0, 0],
])('a keyboard %s high moves the snackbar by %s', async (height, expected) => {
  jest.useFakeTimers();
  inspectionButton.useIsShown = () => false;
  (useKeyboardContext().animated.height as Animated.Value).setValue(-height);
  await renderWithApp(<BottomSnackbar />);
  await show('Lagt til');
  const [, lift] = /"bottom":90,.*?"translateY":(-?\d+)/.exec(JSON.stringify(screen.toJSON())) ?? [];
  expect(Number(lift)).toBe(expected);
});

const Position = ({ yPosition }: { yPosition?: number }) => (
  <Text>{usePositionAdjustedToInspectionButton(yPosition)}</Text>
);

test.each([
  ['above the tab bar', undefined, false, 90],
  ['above the inspection button', undefined, true, 160],
  ['where the screen wants it', 100, true, 124],
  ['at its usual place for a position of 0', 0, false, 90],
])('appears %s', async (_name, yPosition, hasTicket, expected) => {
  inspectionButton.useIsShown = () => true;
  if (hasTicket) await setUserProfileState({ userId: '1' } as UserProfile);
  else await clearLoginState();
  await renderWithApp(<Position yPosition={yPosition} />);
  expect(screen.getByText(String(expected))).toBeOnTheScreen();
});
