import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithApp } from '../../../testing/renderWithApp';
import { DateSelectionHeader } from './DateSelectionHeader';

test('opens the information about flex tickets by a link, which Android’s screen reader finds', async () => {
  const onOpen = jest.fn();
  await renderWithApp(<DateSelectionHeader onOpenReadMoreModal={onOpen} />);
  await fireEvent.press(screen.getByRole('link'));
  expect(onOpen).toHaveBeenCalledTimes(1);
});
