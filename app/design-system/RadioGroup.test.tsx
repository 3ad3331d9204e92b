import { screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithApp } from '../testing/renderWithApp';
import { Radio, RadioGroup } from './RadioGroup';

const radio = (name: string) => screen.getByRole('radio', { name });

test('a group shows its value and reports the pressed one', async () => {
  const onChange = jest.fn();
  await renderWithApp(
    <RadioGroup name="Transport" value="bus" onChange={onChange}>
      <Radio value="bus">
        <Text>Bus</Text>
      </Radio>
      <Radio value="train">
        <Text>Train</Text>
      </Radio>
      <Radio value="ferry" isDisabled>
        <Text>Ferry</Text>
      </Radio>
    </RadioGroup>,
  );
  expect(screen.getByLabelText('Transport').props.accessibilityRole).toBe('radiogroup');
  await userEvent.press(radio('Train'));
  await userEvent.press(radio('Ferry'));
  expect(onChange.mock.calls).toEqual([['train']]);
  expect(radio('Bus')).toBeChecked();
  expect(radio('Train')).not.toBeChecked();
});

test('a disabled group disables every radio', async () => {
  const onChange = jest.fn();
  await renderWithApp(
    <RadioGroup name="Transport" onChange={onChange} isDisabled>
      <Radio value="bus" isDisabled={false} accessibilityLabel="Bus" />
    </RadioGroup>,
  );
  await userEvent.press(radio('Bus'));
  expect(onChange).not.toHaveBeenCalled();
  expect(radio('Bus')).toBeDisabled();
});

test('a radio outside of a group reports its own value', async () => {
  const onChange = jest.fn();
  await renderWithApp(<Radio value="bus" accessibilityLabel="Bus" isChecked onChange={onChange} />);
  expect(radio('Bus')).toBeChecked();
  await userEvent.press(radio('Bus'));
  expect(onChange).toHaveBeenCalledWith('bus');
});
