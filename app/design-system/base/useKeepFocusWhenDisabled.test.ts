import { renderHook } from '@testing-library/react-native';
import type { ViewInstance } from 'react-native';
import type { useKeepFocusWhenDisabled as OnPhones } from './useKeepFocusWhenDisabled';

jest.mock('./usePassFocusOnUnmount', () => ({ usePassFocusOnUnmount: () => {} }), { virtual: true });

// Types are checked as phones see them.
const { useKeepFocusWhenDisabled } = jest.requireActual<{ useKeepFocusWhenDisabled: typeof OnPhones }>(
  './useKeepFocusWhenDisabled.web',
);

/** A focused button, and how it leaves the focus: in a redraw, or after it. */
async function press() {
  const button = Object.assign(new EventTarget(), { disabled: false, focus: () => {} });
  Object.assign(globalThis, { document: { activeElement: button } });
  const area = { current: button as unknown as ViewInstance };
  const loseFocus = () => void button.dispatchEvent(new Event('blur'));
  const { rerender } = await renderHook(
    ({ isDisabled, isLeft }: { isDisabled: boolean; isLeft?: boolean }) => {
      useKeepFocusWhenDisabled(area, isDisabled);
      if (isLeft) loseFocus();
    },
    { initialProps: { isDisabled: false } },
  );
  await rerender({ isDisabled: true });
  return { button, rerender, loseFocus };
}

afterEach(() => void Reflect.deleteProperty(globalThis, 'document'));

test('a busy button is disabled only once it has lost the focus', async () => {
  const { button, loseFocus } = await press();
  expect(button.disabled).toBe(false);
  loseFocus();
  expect(button.disabled).toBe(true);
});

test('a button that is ready again when it loses the focus stays enabled', async () => {
  const { button, rerender } = await press();
  await rerender({ isDisabled: false, isLeft: true });
  expect(button.disabled).toBe(false);
});
