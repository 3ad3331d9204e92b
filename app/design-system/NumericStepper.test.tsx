import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { setLanguage } from '../core/texts/currentLanguage';
import { renderWithApp } from '../testing/renderWithApp';
import { NumericStepper } from './NumericStepper';

const button = (name: string) => screen.queryByRole('button', { name });
beforeAll(() => setLanguage('en'));

test.each<[string, object, proposed: number[], shown: string | null]>([
  ['between the ends', { value: 5 }, [4, 6], '5'],
  ['at the minimum', { value: 1, minValue: 1 }, [2], null],
  ['below the minimum', { value: 0, minValue: 1 }, [1], null],
  ['at the maximum', { value: 9, maxValue: 9 }, [8], '9'],
  ['above the maximum', { value: 12, maxValue: 9 }, [11], '12'],
  ['disabled', { value: 5, isDisabled: true }, [], '5'],
])('%s, buttons and screen reader actions offer the same values', async (_case, props: object, proposed, shown) => {
  const onChange = jest.fn();
  await renderWithApp(<NumericStepper name="adult" value={0} {...props} onChange={onChange} />);
  expect(screen.queryByText(/^\d+$/)?.props.children ?? null).toEqual(shown === null ? null : Number(shown));

  for (const name of ['Remove one adult', 'Add one adult']) {
    const found = button(name);
    if (found) await userEvent.press(found);
  }
  expect(onChange.mock.calls.flat()).toEqual(proposed);

  onChange.mockClear();
  for (const actionName of ['decrement', 'increment']) {
    await fireEvent(screen.getByLabelText('adult'), 'accessibilityAction', { nativeEvent: { actionName } });
  }
  expect(onChange.mock.calls.flat()).toEqual(proposed);
});
