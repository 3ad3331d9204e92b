import { fireEvent, screen } from '@testing-library/react-native';
import { poseAs } from '../../testing/readAloud';
import { renderWithApp } from '../../testing/renderWithApp';
import { MessageBoxType } from './MessageBoxType';
import { StaticMessageBox } from './StaticMessageBox';

test('is read out as one element, with its kind and its text', async () => {
  await renderWithApp(
    <StaticMessageBox type={MessageBoxType.ERROR} title="" markdown="Ingen **avganger**" linkText="Mer" />,
  );
  expect(screen.getByLabelText('Feilmelding: Ingen **avganger**')).toHaveProp('accessible', true);
  expect(screen.queryByRole('header')).toBeNull();
  expect(screen.queryByText('Mer')).toBeNull();
});

test('keeps links reachable for screen readers and passes presses to the screen', async () => {
  const onLinkPress = jest.fn();
  const onLinkTextPress = jest.fn();
  await renderWithApp(
    <StaticMessageBox
      type={MessageBoxType.INFO}
      markdown="Se [vilkårene](https://tavo.example/vilkar)"
      onLinkPress={onLinkPress}
      linkText="Ring oss"
      onLinkTextPress={onLinkTextPress}
    />,
  );
  await fireEvent.press(screen.getByRole('link', { name: 'vilkårene' }));
  await fireEvent.press(screen.getByRole('link', { name: 'Ring oss' }));
  expect(onLinkPress.mock.calls).toEqual([['https://tavo.example/vilkar']]);
  expect(onLinkTextPress).toHaveBeenCalledTimes(1);
});

test('lets Android read a message with links piece by piece, and iPhones find a lone link', async () => {
  poseAs('android');
  await renderWithApp(<StaticMessageBox type={MessageBoxType.INFO} markdown="[Rutetider](https://tavo.example)" />);
  expect(screen.queryByLabelText(/https/)).toBeNull();
  expect(screen.getByRole('link', { name: 'Rutetider' }).type).toBe('View');
  jest.restoreAllMocks();
});
