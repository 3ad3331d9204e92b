import { act, fireEvent, screen } from '@testing-library/react-native';
import { SWRConfigProvider } from '../../../core/remoteData/SWRConfigProvider';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { renderWithApp } from '../../../testing/renderWithApp';
import { settle } from '../../../testing/settle';
import { createStepfarePeriod } from '../../../testing/stepfarePeriods';
import { StepfareTransferPeriodButton } from './StepfareTransferPeriodButton';

test('doesn’t move a period twice if the answer to the first move was lost', async () => {
  const period = createStepfarePeriod({ belongsToCurrentDevice: false });
  let isHere = false;
  let isOffline = false;
  const network = fakeNetwork(({ method, url }) => {
    if (method === 'POST') isHere = isOffline = true;
    if (isOffline) return networkFailure();
    if (url.endsWith('/transfer')) return jsonResponse({ availableTransfersLeft: 2 });
    const now = { ...period, belongsToCurrentDevice: isHere };
    return jsonResponse(url.includes('/periods?') ? [now] : now);
  });
  appStore.set(userIdAtom, '7');
  await renderWithApp(
    <SWRConfigProvider>
      <StepfareTransferPeriodButton period={period} />
    </SWRConfigProvider>,
  );
  await act(settle);
  for (const isBack of [false, false, true]) {
    if (isBack) isOffline = false;
    await fireEvent.press(screen.getByRole('button', { name: 'Hent perioden hit' }));
    await fireEvent.press(screen.getByRole('button', { name: /^Ja/ }));
    await act(settle);
  }
  expect(network.requests.filter(({ method }) => method === 'POST')).toHaveLength(1);
});
