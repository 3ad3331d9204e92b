import { screen, userEvent } from '@testing-library/react-native';
import { renderWithApp } from '../testing/renderWithApp';
import { Checkbox } from './Checkbox';
import { CheckboxGroup } from './CheckboxGroup';

const box = () => screen.getByRole('checkbox');

test('keeps its own state without isChecked', async () => {
  const onChange = jest.fn();
  await renderWithApp(<Checkbox defaultChecked onChange={onChange} />);
  expect(box()).toBeChecked();
  await userEvent.press(box());
  expect(box()).not.toBeChecked();
  expect(onChange.mock.calls).toEqual([[false]]);
});

test('shows the state given by isChecked and reports the opposite when pressed', async () => {
  const onChange = jest.fn();
  await renderWithApp(<Checkbox isChecked={false} onChange={onChange} />);
  await userEvent.press(box());
  expect(box()).not.toBeChecked();
  expect(onChange.mock.calls).toEqual([[true]]);
});

test('a group reports each change once, after the checkbox itself', async () => {
  const heard: unknown[] = [];
  await renderWithApp(
    <CheckboxGroup onChange={(change) => heard.push(change)}>
      <Checkbox name="tog" onChange={(isChecked) => heard.push(isChecked)} accessibilityLabel="Tog" />
      <Checkbox name="buss" accessibilityLabel="Buss" />
    </CheckboxGroup>,
  );
  await userEvent.press(screen.getByLabelText('Tog'));
  await userEvent.press(screen.getByLabelText('Buss'));
  expect(heard).toEqual([true, { tog: true }, { buss: true }]);
});

test.each<[boolean | undefined, boolean]>([
  [undefined, true],
  [false, false],
])('in a disabled group, a checkbox with isDisabled={%s} is disabled: %s', async (isDisabled, expected) => {
  const onChange = jest.fn();
  await renderWithApp(
    <CheckboxGroup isDisabled onChange={onChange}>
      <Checkbox name="tog" isDisabled={isDisabled} />
    </CheckboxGroup>,
  );
  await userEvent.press(box());
  expect(onChange).toHaveBeenCalledTimes(expected ? 0 : 1);
  expect(box().props.accessibilityState.disabled).toBe(expected);
});
