import { act, fireEvent, waitFor } from '@testing-library/react-native';
import useSWR from 'swr';
import * as identityFlows from '../../../core/auth/identityFlows';
import { useAttempt } from '../../../core/remoteData/failedReads';
import { Text } from '../../../design-system/Text';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { AuthMigrationPrompt } from './AuthMigrationPrompt';

const onMoved = jest.fn();
const readDiscount = jest.fn().mockRejectedValueOnce('refused').mockResolvedValue('20 %');

function Home() {
  const { data = 'Ingen' } = useSWR('discount', readDiscount, { shouldRetryOnError: false });
  return (
    <>
      <Text>{`${useAttempt()}. forsøk`}</Text>
      <Text>{`${data} rabatt`}</Text>
      <AuthMigrationPrompt userId="42" onMoved={onMoved} />
    </>
  );
}

test('after the new login, repeats the requests that were refused before', async () => {
  fakeNetwork();
  let end = (_hasSucceeded: boolean) => {};
  jest.spyOn(identityFlows, 'doLogin').mockReturnValue(
    new Promise((resolve) => {
      end = resolve;
    }),
  );
  const { findByRole, findByText, getByText } = await renderInStack({ Home });
  await fireEvent.press(await findByRole('button', { name: 'Logg inn' }));
  getByText('0. forsøk');
  await act(async () => end(true));
  await waitFor(() => expect(onMoved).toHaveBeenCalled());
  getByText('1. forsøk');
  await findByText('20 % rabatt');
});
