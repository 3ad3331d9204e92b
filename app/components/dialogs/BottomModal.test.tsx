import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithApp } from '../../testing/renderWithApp';
import { BottomModal } from './BottomModal';

test('shows the header, close button and action button that its props ask for', async () => {
  const onClose = jest.fn();
  const onSend = jest.fn();
  const sheet = { isVisible: true, onClose, headerText: 'Kvittering' };
  const { rerender } = await renderWithApp(<BottomModal {...sheet} buttonText="Send" onButtonPressed={onSend} />);
  expect(screen.getByRole('header', { name: 'Kvittering' })).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Send'));
  await fireEvent.press(screen.getByLabelText('Lukk skuff'));

  await rerender(<BottomModal {...sheet} showModalHandle={false} headerComponent={<Text>Egen</Text>} />);
  expect(screen.queryByText('Kvittering')).toBeNull();
  expect(screen.getByText('Egen')).toBeOnTheScreen();
  expect(screen.queryByText('Send')).toBeNull();

  await rerender(<BottomModal {...sheet} showModalHandle={false} />);
  await fireEvent.press(screen.getByRole('button', { name: 'Lukk' }));
  await rerender(<BottomModal {...sheet} showModalHandle={false} hideHeader />);
  expect(screen.queryByText('Kvittering')).toBeNull();
  expect([onSend, onClose].map(({ mock }) => mock.calls.length)).toEqual([1, 2]);
});
