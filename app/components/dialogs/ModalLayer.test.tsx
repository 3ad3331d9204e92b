import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Platform, Pressable, Text, type TextInputInstance } from 'react-native';
import { KeyboardController } from 'react-native-keyboard-controller';
import { windowsOverApp } from '../../platform/windowsOverApp';
import { renderWithApp } from '../../testing/renderWithApp';
import { FramedInput } from '../fields/FramedInput';
import { ModalLayer, type ModalLayerProps } from './ModalLayer';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const layer = (props: ModalLayerProps) => (
  <ModalLayer {...props}>
    <Text>Content</Text>
  </ModalLayer>
);

test('content comes, stays while it leaves, and has gone when the owner is told so', async () => {
  const onModalShow = jest.fn();
  const onModalHide = jest.fn();
  const calls = { onModalShow, onModalHide };
  const { rerender, unmount } = await renderWithApp(layer({ isVisible: false, ...calls }));
  expect(screen.queryByText('Content')).toBeNull();

  await rerender(layer({ isVisible: true, ...calls }));
  await act(() => jest.advanceTimersByTime(400));
  expect(onModalShow).toHaveBeenCalledTimes(1);

  await rerender(layer({ isVisible: false, ...calls }));
  expect(screen.getByText('Content')).toBeOnTheScreen();
  expect(onModalHide).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(400));
  expect(screen.queryByText('Content')).toBeNull();
  await unmount();
  expect(onModalHide).toHaveBeenCalledTimes(1);
});

test('what is on its way out takes no second press', async () => {
  const onPress = jest.fn();
  const dialog = (isVisible: boolean) => (
    <ModalLayer isVisible={isVisible}>
      <Pressable onPress={onPress}>
        <Text>Slett</Text>
      </Pressable>
    </ModalLayer>
  );
  const { rerender } = await renderWithApp(dialog(true));
  await act(() => jest.advanceTimersByTime(400));
  await fireEvent.press(screen.getByText('Slett'));
  await rerender(dialog(false));
  await fireEvent.press(screen.getByText('Slett'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a layer that follows another one comes when that has gone', async () => {
  const layers = (first: boolean) => (
    <>
      <ModalLayer isVisible={!first}>
        <Text>Second</Text>
      </ModalLayer>
      <ModalLayer isVisible={first}>
        <Text>First</Text>
      </ModalLayer>
    </>
  );
  const { rerender } = await renderWithApp(layers(true));
  await act(() => jest.advanceTimersByTime(400));
  await rerender(layers(false));
  expect(screen.getByText('First')).toBeOnTheScreen();
  expect(screen.queryByText('Second')).toBeNull();
  await act(() => jest.advanceTimersByTime(400));
  expect(screen.queryByText('First')).toBeNull();
  expect(screen.getByText('Second')).toBeOnTheScreen();
});

test('a layer beside an open one waits for its end, one in it comes at once', async () => {
  const layers = (isFirstOpen: boolean, isNextOpen: boolean) => (
    <>
      <ModalLayer isVisible={isFirstOpen}>
        <ModalLayer isVisible={isNextOpen}>
          <Text>On top</Text>
        </ModalLayer>
      </ModalLayer>
      <ModalLayer isVisible={isNextOpen}>
        <Text>Beside</Text>
      </ModalLayer>
    </>
  );
  const { rerender } = await renderWithApp(layers(true, false));
  const modal = screen.getByTestId('backdrop').parent?.parent;
  if (modal) await fireEvent(modal, 'show');
  await rerender(layers(true, true));
  expect(screen.getByText('On top')).toBeOnTheScreen();
  expect(screen.queryByText('Beside')).toBeNull();
  await rerender(layers(false, true));
  await act(() => jest.advanceTimersByTime(400));
  expect(screen.queryByText('On top')).toBeNull();
  expect(screen.getByText('Beside')).toBeOnTheScreen();
});

test('below a window of the phone no layer comes and none goes, until the window has gone or the app is touched', async () => {
  const layers = (isFirstOpen: boolean) => (
    <>
      <ModalLayer isVisible={isFirstOpen}>
        <Text>Below</Text>
      </ModalLayer>
      <ModalLayer isVisible={!isFirstOpen}>
        <Text>New</Text>
      </ModalLayer>
    </>
  );
  const { rerender } = await renderWithApp(layers(true));
  await act(() => jest.advanceTimersByTime(400));
  let tellEnd = () => {};
  await act(() => {
    tellEnd = windowsOverApp.add();
  });
  await rerender(layers(false));
  await act(() => jest.advanceTimersByTime(5000));
  expect(screen.getByText('Below')).toBeOnTheScreen();
  expect(screen.queryByText('New')).toBeNull();
  tellEnd();
  await act(() => jest.advanceTimersByTime(700));
  await act(() => jest.advanceTimersByTime(400));
  expect(screen.queryByText('Below')).toBeNull();
  expect(screen.getByText('New')).toBeOnTheScreen();

  await act(() => void windowsOverApp.add());
  await rerender(layers(true));
  await act(() => windowsOverApp.noticeTouch()); // the press that opens the window
  await act(() => jest.advanceTimersByTime(5000));
  expect(screen.queryByText('Below')).toBeNull();
  await act(() => windowsOverApp.noticeTouch());
  await act(() => jest.advanceTimersByTime(400));
  expect(screen.getByText('Below')).toBeOnTheScreen();
});

test('backdrop and back button only call the owner; the second press of a double tap doesn’t', async () => {
  const onBackdropPress = jest.fn();
  const onBackButtonPress = jest.fn();
  const calls = { onBackdropPress, onBackButtonPress };
  const { rerender } = await renderWithApp(layer({ isVisible: true, ...calls }));
  const backdrop = screen.getByTestId('backdrop');
  await fireEvent.press(backdrop);
  expect(onBackdropPress).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(400));
  await fireEvent.press(backdrop);
  if (backdrop.parent) await fireEvent(backdrop.parent, 'requestClose');
  expect([onBackdropPress, onBackButtonPress].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  await act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('Content')).toBeOnTheScreen();

  await rerender(layer({ isVisible: false, ...calls }));
  if (backdrop.parent) await fireEvent(backdrop.parent, 'requestClose');
  expect(onBackButtonPress).toHaveBeenCalledTimes(1);
});

test('of two layers that waited for the same, one comes after the other', async () => {
  const layers = (isFirstOpen: boolean) => (
    <>
      <ModalLayer isVisible={isFirstOpen}>
        <Text>First</Text>
      </ModalLayer>
      <ModalLayer isVisible>
        <Text>Second</Text>
      </ModalLayer>
    </>
  );
  const tellEnd = windowsOverApp.add();
  const { rerender } = await renderWithApp(layers(true));
  tellEnd();
  await act(() => jest.advanceTimersByTime(700));
  expect(screen.getByText('First')).toBeOnTheScreen();
  expect(screen.queryByText('Second')).toBeNull();
  await rerender(layers(false));
  await act(() => jest.advanceTimersByTime(400));
  await act(() => jest.advanceTimersByTime(400));
  expect(screen.queryByText('First')).toBeNull();
  expect(screen.getByText('Second')).toBeOnTheScreen();
});

test('a press beside the field closes the keyboard first, and keeps what was typed', async () => {
  const onBackdropPress = jest.fn();
  await renderWithApp(layer({ isVisible: true, onBackdropPress }));
  await act(() => jest.advanceTimersByTime(400));
  jest.mocked(KeyboardController.isVisible).mockReturnValueOnce(true);
  await fireEvent.press(screen.getByTestId('backdrop'));
  expect(KeyboardController.dismiss).toHaveBeenCalledTimes(1);
  expect(onBackdropPress).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByTestId('backdrop'));
  expect(onBackdropPress).toHaveBeenCalledTimes(1);
});

test('on Android a field takes the focus when its dialog has come, or no keyboard would', async () => {
  const platform = jest.replaceProperty(Platform, 'OS', 'android');
  const field = createRef<TextInputInstance>();
  await renderWithApp(
    <ModalLayer isVisible>
      <FramedInput ref={field} accessibilityLabel="Kode" autoFocus />
    </ModalLayer>,
  );
  expect(screen.getByLabelText('Kode').props.autoFocus).toBe(false);
  expect(field.current?.focus).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(400));
  expect(field.current?.focus).toHaveBeenCalledTimes(1);
  platform.restore();
});
