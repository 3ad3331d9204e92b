import { fireEvent, screen } from '@testing-library/react-native';
import { Keyboard, StyleSheet, Text, type ViewStyle } from 'react-native';
import { renderWithApp } from '../../testing/renderWithApp';
import { Page } from './Page';

test('a busy page closes the keyboard and ignores presses, except in its header', async () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const [goBack, change] = [jest.fn(), jest.fn()];
  const draw = (isBusy: boolean) => (
    <Page isBusy={isBusy} header={<Text onPress={goBack}>Tilbake</Text>}>
      <Text onPress={change}>Endre</Text>
    </Page>
  );
  const { rerender } = await renderWithApp(draw(false));
  expect(dismiss).not.toHaveBeenCalled();
  await rerender(draw(true));
  for (const name of ['Tilbake', 'Endre']) await fireEvent.press(screen.getByText(name));
  expect([goBack, change, dismiss].map(({ mock }) => mock.calls.length)).toEqual([1, 0, 1]);
});

test('in a browser, ignores presses inside a parent that ignores them', async () => {
  await renderWithApp(<Page>{null}</Page>);
  // In a browser, a view with "auto" accepts presses even if its parent ignores them.
  const takes = (style: ViewStyle) => StyleSheet.flatten(style)?.pointerEvents === 'auto';
  expect(screen.container.queryAll(({ props }) => takes(props.style))).toEqual([]);
});
