import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Platform, Pressable, Text, type TextInputInstance } from 'react-native';
import { KeyboardController } from 'react-native-keyboard-controller';
import { systemWindows } from '../../platform/systemWindows';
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

test('shows its content until it has closed, then calls onModalHide once', async () => {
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

test('a closing layer ignores further presses', async () => {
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

test('opens the next layer only after the one before has closed', async () => {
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

test('opens a layer inside an open one at once, but one beside it only after it closes', async () => {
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

test('no layer opens or closes under a system window until that closes or the app is touched', async () => {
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
    tellEnd = systemWindows.add();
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

  await act(() => void systemWindows.add());
  await rerender(layers(true));
  await act(() => systemWindows.noticeTouch()); // the press that opens the window
  await act(() => jest.advanceTimersByTime(5000));
  expect(screen.queryByText('Below')).toBeNull();
  await act(() => systemWindows.noticeTouch());
  await act(() => jest.advanceTimersByTime(400));
  expect(screen.getByText('Below')).toBeOnTheScreen();
});

test('backdrop and back button call the owner, but not for the second press of a double tap', async () => {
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

test('opens two waiting layers one after the other', async () => {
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
  const tellEnd = systemWindows.add();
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

test('a press on the backdrop first closes only the keyboard', async () => {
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

test('on Android, focuses a field only once its dialog is open, so that the keyboard appears', async () => {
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
