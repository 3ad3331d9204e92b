/*
 * Checks which values ChoiceButton reports when pressed, and which option it marks as selected.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { renderWithApp } from '../testing/renderWithApp';
import { ChoiceButton } from './ChoiceButton';

const values = [
  { value: 'yes', label: 'Yes' },
  { value: 'no', label: 'No' },
  { value: 'perhaps', label: 'Perhaps' },
] as const;

test('reports the pressed value, also when it is selected already', async () => {
  const onChange = jest.fn();
  await renderWithApp(<ChoiceButton values={values} selectedValue="yes" onChange={onChange} />);
  await userEvent.press(screen.getByText('No'));
  await userEvent.press(screen.getByText('Yes'));
  expect(onChange.mock.calls).toEqual([['no'], ['yes']]);
  // `selectedValue` stays 'yes' because nothing redraws the button with the reported value, so the
  // first option is still the selected one.
  expect(screen.getAllByRole('togglebutton').map(({ props }) => props.accessibilityState.selected)).toEqual([
    true,
    false,
    false,
  ]);
});
