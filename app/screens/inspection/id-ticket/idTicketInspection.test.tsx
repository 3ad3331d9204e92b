import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import { getContracts } from '../../../../backend/id-tickets/contracts';
import { retryAfterReturn } from '../../../core/remoteData/failedReads';
import { clearUserId, setUserId } from '../../../core/session/userId';
import { getRunningInspection } from '../../../platform/mobileTokenStandIn';
import { networkFailure } from '../../../testing/fakeNetwork';
import { idTicketService } from '../../../testing/idTicketService';
import { renderInStack } from '../../../testing/renderInStack';
import type { IdTicketContract } from '../../../travel/trips/id-tickets/idTicketContract';
import { createToken } from '../../../travel/trips/id-tickets/phoneToken';
import { AbtScreen } from '../developer/AbtScreen';
import { IdTicketInspectionScreen } from './IdTicketInspectionScreen';
import { useTokenInspection } from './useTokenInspection';

jest.mock('expo-screen-capture', () => ({ addScreenshotListener: () => ({ remove() {} }) }));

beforeEach(async () => {
  await AsyncStorage.clear();
  setUserId('100001');
});
afterEach(clearUserId);

const code = 'Billettkontroll';

test('shows codes with the contract’s nonces while the screen is open', async () => {
  const { world, getLiveTokens } = idTicketService();
  const [contract] = getContracts(world);
  const { unmount } = await renderInStack({ IdTicketInspectionScreen }, { contract });
  await waitFor(() => expect(screen.getAllByLabelText(code)).toHaveLength(2));
  const nonces = contract?.nonces as { nonce: string; validFrom: string }[];
  expect(getRunningInspection()).toMatchObject({
    tokenId: getLiveTokens()[0]?.tokenId,
    encryptedNonces: nonces.map(({ nonce, validFrom }) => ({ nonce, validFrom: Date.parse(validFrom) })),
  });
  expect(screen.getByText('1/2')).toBeOnTheScreen();
  await userEvent.setup().press(screen.getByRole('button', { name: 'Neste billett' }));
  // After a rotation, the screen is briefly wider than the pages, which scrolls them back to the start.
  const nativeEvent = { contentOffset: { x: 0, y: 0 }, layoutMeasurement: { width: 5000, height: 390 } };
  const [pager] = screen.container.queryAll(({ type, props }) => type === 'RCTScrollView' && props.horizontal === true);
  await fireEvent(pager as never, 'scroll', { nativeEvent });
  expect(screen.getByText('2/2')).toBeOnTheScreen();
  const newer = await act(createToken);
  await waitFor(() => expect(getRunningInspection()?.tokenId).toBe(newer.tokenId));
  await unmount();
  expect(getRunningInspection()).toBeUndefined();
});

test('closing one ticket doesn’t stop the codes of the next', async () => {
  const { world } = idTicketService();
  const [first, second] = getContracts(world) as [IdTicketContract, IdTicketContract];
  const closing = await renderHook(() => useTokenInspection(first));
  await waitFor(() => expect(closing.result.current.state).toBe('running'));
  const next = await renderHook(() => useTokenInspection(second));
  await waitFor(() => expect(next.result.current.state).toBe('running'));
  await closing.unmount();
  expect(getRunningInspection()?.encryptedNonces).toMatchObject(second.nonces.map(({ nonce }) => ({ nonce })));
  await next.unmount();
  expect(getRunningInspection()).toBeUndefined();
});

test('shows an error without a token, and tries again when network or traveller return', async () => {
  const { world, answers } = idTicketService();
  answers.push(networkFailure, networkFailure);
  const contract = getContracts(world)[1];
  await renderInStack({ IdTicketInspectionScreen }, { contract });
  await waitFor(() => expect(screen.getByText(/^Vi klarer ikke å hente QR-koden/)).toBeOnTheScreen());
  expect(screen.getByText(String(contract?.enturId))).toBeOnTheScreen();
  expect(screen.queryByText('1/1')).toBeNull();
  await userEvent.setup().press(screen.getByRole('button', { name: 'Prøv på nytt' }));
  await waitFor(() => expect(answers).toEqual([]));
  await waitFor(() => expect(screen.getByText(/^Vi klarer ikke å hente QR-koden/)).toBeOnTheScreen());
  await act(async () => retryAfterReturn());
  await waitFor(() => expect(screen.getByLabelText(code)).toBeOnTheScreen());
});

test('starts no inspection if the traveller leaves before the token arrives', async () => {
  const { world, answers, getLiveTokens } = idTicketService();
  let letAnswer = () => {};
  const waiting = new Promise<void>((resolve) => {
    letAnswer = resolve;
  });
  answers.push(() => waiting.then(networkFailure));
  const { unmount } = await renderInStack({ IdTicketInspectionScreen }, { contract: getContracts(world)[0] });
  await waitFor(() => expect(answers).toEqual([]));
  await unmount();
  await act(async () => letAnswer());
  expect(getLiveTokens()).toEqual([]);
  expect(getRunningInspection()).toBeUndefined();
});

test('the developers’ screen shows the token and its code, and removes all tokens', async () => {
  const { getLiveTokens } = idTicketService();
  await renderInStack({ AbtScreen });
  const user = userEvent.setup();
  await waitFor(() => expect(screen.getByText(String(getLiveTokens()[0]?.tokenId))).toBeOnTheScreen());
  await user.press(screen.getByRole('button', { name: 'Show secure container' }));
  await waitFor(() => expect(screen.getByText('Secure container')).toBeOnTheScreen());
  await waitFor(() => expect(screen.queryByText('Loading...')).toBeNull());
  await user.press(screen.getByRole('button', { name: 'Remove all tokens', includeHiddenElements: true } as never));
  await waitFor(() => expect(screen.getByText('No token', { includeHiddenElements: true })).toBeOnTheScreen());
  expect(getLiveTokens()).toEqual([]);
});
