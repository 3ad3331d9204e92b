import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderWithApp } from '../../../../testing/renderWithApp';
import { AgeInputModal } from './AgeInputModal';

jest.mock('react-native-date-picker', () => {
  const { View } = jest.requireActual('react-native');
  return { __esModule: true, default: (props: object) => <View testID="wheel" {...props} /> };
});

test('on Android, confirms a birth date only once the wheel has stopped', async () => {
  const onSelectionConfirmed = jest.fn();
  const modal = (isVisible: boolean) => (
    <AgeInputModal
      isVisible={isVisible}
      onClose={() => {}}
      confirmedAgeSelection={{ type: 'BIRTHDATE', datetime: '2006-05-17T00:00:00.000Z' }}
      onSelectionConfirmed={onSelectionConfirmed}
    />
  );
  const { rerender } = await renderWithApp(modal(true));
  const turn = () => fireEvent(screen.getByTestId('wheel'), 'stateChange', 'spinning');
  const confirm = () => fireEvent.press(screen.getByRole('button', { name: 'Bekreft' }));
  await turn();
  await confirm();
  expect(onSelectionConfirmed).not.toHaveBeenCalled();
  const datetime = '2012-05-17T00:00:00.000Z';
  await fireEvent(screen.getByTestId('wheel'), 'dateChange', new Date(datetime));
  await fireEvent(screen.getByTestId('wheel'), 'stateChange', 'idle');
  expect(onSelectionConfirmed.mock.calls).toEqual([[{ type: 'BIRTHDATE', datetime }]]);
  await turn();
  await confirm();
  await rerender(modal(false)); // the traveller goes back before the wheel has stopped
  await waitFor(() => expect(screen.queryByTestId('wheel')).toBeNull());
  expect(onSelectionConfirmed).toHaveBeenCalledTimes(1);
});
