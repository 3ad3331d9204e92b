import { act, fireEvent, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet, Text } from 'react-native';
import { theme } from '../../design-system/theme';
import { renderWithApp } from '../../testing/renderWithApp';
import { BottomDrawer } from './BottomDrawer';
import { DrawerHeader } from './DrawerHeader';
import { SideDrawer } from './SideDrawer';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['bottom', BottomDrawer],
  ['side', SideDrawer],
])('a %s drawer calls onClose but doesn’t close by itself', async (_side, Drawer) => {
  const onClose = jest.fn();
  await renderWithApp(
    <Drawer isVisible onClose={onClose}>
      <Text>Content</Text>
    </Drawer>,
  );
  await act(() => jest.advanceTimersByTime(450));
  await fireEvent.press(screen.getByTestId('backdrop'));
  if (Drawer === BottomDrawer) await fireEvent.press(screen.getByLabelText('Lukk skuff'));
  expect(onClose).toHaveBeenCalledTimes(Drawer === BottomDrawer ? 2 : 1);
  expect(screen.getByText('Content')).toBeOnTheScreen();
});

test('a swipe on the handle or header closes a drawer; its content scrolls', async () => {
  await renderWithApp(
    <BottomDrawer isVisible onClose={() => {}}>
      <DrawerHeader>Om prisen</DrawerHeader>
      <Text>Content</Text>
    </BottomDrawer>,
  );
  const takesSwipe = (element: ReturnType<typeof screen.getByText> | null): boolean =>
    element !== null && (Boolean(element.props.onMoveShouldSetResponder) || takesSwipe(element.parent));
  const elements = [screen.getByLabelText('Lukk skuff'), screen.getByText('Om prisen'), screen.getByText('Content')];
  expect(elements.map(takesSwipe)).toEqual([true, true, false]);
});

test('draws nothing while hidden', async () => {
  await renderWithApp(
    <BottomDrawer isVisible={false} onClose={() => {}}>
      <Text>Content</Text>
    </BottomDrawer>,
  );
  expect(screen.queryByText('Content')).toBeNull();
});

test('the header uses the text alignment of its drawer', async () => {
  await renderWithApp(
    <BottomDrawer isVisible onClose={() => {}} textAlign="left">
      <DrawerHeader size="small">Om prisen</DrawerHeader>
    </BottomDrawer>,
  );
  expect(screen.getByRole('header', { name: 'Om prisen' })).toHaveStyle({
    textAlign: 'left',
    fontSize: theme.textVariants.md.fontSize,
  });
});

test('DrawerHeader throws outside of a drawer', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await expect(renderWithApp(<DrawerHeader>Om prisen</DrawerHeader>)).rejects.toThrow(
    'All calls to useDrawer must be within a DrawerProvider.',
  );
});

test.each([
  ['as wide as on the phone upright', 1, 390],
  ['wider with large letters', 2, 640],
])('in landscape, a drawer is %s', async (_name, fontScale, width) => {
  const window = Dimensions.get('window');
  Dimensions.set({ window: { ...window, width: 844, height: 390, fontScale } });
  await renderWithApp(
    <BottomDrawer isVisible onClose={() => {}}>
      <Text>Content</Text>
    </BottomDrawer>,
  );
  const findWidth = (element: ReturnType<typeof screen.getByText> | null): unknown =>
    element &&
    (StyleSheet.flatten(element.props.style)?.alignSelf === 'center'
      ? StyleSheet.flatten(element.props.style).width
      : findWidth(element.parent));
  expect(findWidth(screen.getByText('Content'))).toBe(width);
  Dimensions.set({ window });
});
