import { screen, userEvent } from '@testing-library/react-native';
import { setLanguage } from '../core/texts/currentLanguage';
import { renderWithApp } from '../testing/renderWithApp';
import { SearchInput } from './SearchInput';

const resetButton = () => screen.queryByRole('button', { name: 'Empty the search field' });
beforeAll(() => setLanguage('en'));

test('shows the reset button only with text and onReset', async () => {
  const onReset = jest.fn();
  await renderWithApp(<SearchInput label="To" value="Oslo S" onReset={onReset} isDisabled />);
  expect(screen.getByRole('search', { name: 'To' })).toHaveDisplayValue('Oslo S');
  await userEvent.press(resetButton() as never);
  expect(onReset).toHaveBeenCalledTimes(1);

  await screen.rerender(<SearchInput label="To" value="" onReset={onReset} />);
  expect(resetButton()).toBeNull();
  await screen.rerender(<SearchInput label="To" value="Oslo S" />);
  expect(resetButton()).toBeNull();
});
