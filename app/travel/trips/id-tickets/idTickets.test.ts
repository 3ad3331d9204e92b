import AsyncStorage from '@react-native-async-storage/async-storage';
import { getContracts } from '../../../../backend/id-tickets/contracts';
import { clearUserId, setUserId } from '../../../core/session/userId';
import { mobileToken } from '../../../platform/mobileToken';
import { MobileTokenFault } from '../../../platform/mobileTokenTypes';
import { jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { idTicketService } from '../../../testing/idTicketService';
import { fetchActiveContracts, loadHeldContracts } from './contractsApi';
import { getAbtToken, getClient, shouldTokenBeRenewed } from './phoneToken';
import { listRemoteTokens } from './remoteTokens';
import { removeToken } from './removeToken';

const KARI = '100001';
const HOUR = 3_600_000;
const loadActiveContracts = async () => (await loadHeldContracts()).contracts;

const refusal =
  (code: string, more: object = {}) =>
  () =>
    jsonResponse({ code, ...more }, 403);

beforeEach(async () => {
  await AsyncStorage.clear();
  setUserId(KARI);
});
afterEach(() => {
  jest.useRealTimers();
  clearUserId();
});

test('shares one token between all first requests, and finds it again later', async () => {
  const { getLiveTokens, getCalls } = idTicketService();
  const [contracts, ...tokens] = await Promise.all([fetchActiveContracts(), getAbtToken(), getAbtToken()]);
  expect(contracts.map(({ id }) => id)).toEqual(['7001', '7002']);
  expect(new Set(tokens.map((token) => token?.tokenId))).toEqual(new Set([getLiveTokens()[0]?.tokenId]));
  expect(getCalls().filter((path) => path === 'POST /tokens')).toHaveLength(1);
  await getAbtToken();
  expect(getCalls().filter((path) => path.endsWith('/complete'))).toHaveLength(1);
});

test('creates a new token for another traveller', async () => {
  const { getLiveTokens, network } = idTicketService();
  const ofKari = await getAbtToken();
  setUserId('100002');
  const ofSven = await getAbtToken();
  expect(getLiveTokens()).toMatchObject([{ userId: '100002', tokenId: ofSven?.tokenId }]);
  expect(ofSven?.tokenId).not.toBe(ofKari?.tokenId);
  expect(JSON.stringify(network.requests)).not.toContain(`${ofKari?.tokenId}.`);
});

test('ignores a token that arrives after another traveller has signed in', async () => {
  const { network } = idTicketService();
  const { answer } = network;
  let letAnswer = () => {};
  const waiting = new Promise<void>((resolve) => {
    letAnswer = resolve;
  });
  network.answer = async (request) => {
    const answered = await answer(request);
    if (request.url.endsWith('/complete')) await waiting;
    return answered;
  };
  const ofKari = getAbtToken();
  while (!network.requests.some(({ url }) => url.endsWith('/complete'))) await network.settle();
  setUserId('100002');
  letAnswer();
  expect(await ofKari).toBeUndefined();
  const contracts = await loadActiveContracts();
  expect(contracts).toEqual([]);
});

test('renews a token from one hour before its end on', () => {
  jest.useFakeTimers({ now: 0 });
  const endsAt = (validityEnd: number) =>
    shouldTokenBeRenewed({ tokenId: 't', contextId: 'c', isActivated: true, validityStart: 0, validityEnd });
  expect([HOUR, HOUR + 1].map(endsAt)).toEqual([true, false]);
});

test('in its last hour, renews a token or keeps using it if the renewal fails', async () => {
  const { answers, getLiveTokens } = idTicketService();
  const first = await getAbtToken();
  const end = first?.validityEnd ?? 0;
  jest.useFakeTimers({ now: end - HOUR / 2, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  answers.push(networkFailure);
  expect(await getAbtToken()).toEqual(first);
  const renewed = await getAbtToken();
  expect(renewed?.tokenId).not.toBe(first?.tokenId);
  expect(getLiveTokens().map(({ tokenId }) => tokenId)).toEqual([renewed?.tokenId]);
});

test.each([
  ['TOKEN_MUST_BE_RENEWED'],
  ['TOKEN_MUST_BE_RENEWED', 'TOKEN_HAS_BEEN_RENEWED'], // the renewal finds that the token is no longer valid
  ['TOKEN_MUST_BE_REPLACED'],
  ['TOKEN_HAS_BEEN_RENEWED'],
  ['TOKEN_NOT_FOUND'],
  ['TOKEN_PERMISSION_DENIED'],
  ['TOKEN_ENCODING_INVALID'],
])('signs the request with a new token after %s (%#)', async (...codes) => {
  const { answers, getLiveTokens, network } = idTicketService();
  const first = await getAbtToken();
  answers.push(...codes.map((code) => refusal(code)));
  expect(await loadActiveContracts()).toHaveLength(2);
  expect(network.requests.at(-1)?.headers['x-signed-token']).toMatch(`${getLiveTokens()[0]?.tokenId}.`);
  expect(getLiveTokens()).toHaveLength(1);
  expect(getLiveTokens()[0]?.tokenId).not.toBe(first?.tokenId);
});

test.each([
  'TOKEN_STATE_CHANGE_ILLEGAL',
  'TOKEN_COMMAND_ERROR',
  'TOKEN_KEY_ATTESTATION_FAILED',
  'TOKEN_DEVICE_ATTESTATION_FAILED',
])('%s makes only this load fail', async (code) => {
  const { answers } = idTicketService();
  const token = await getAbtToken();
  answers.push(refusal(code));
  await expect(loadActiveContracts()).rejects.toThrow();
  expect(await loadActiveContracts()).toHaveLength(2);
  expect(await getAbtToken()).toEqual(token);
});

test('creates only one new token if the service denies every token', async () => {
  const { network, getCalls } = idTicketService();
  await getAbtToken();
  const { answer } = network;
  network.answer = (request) =>
    request.url.endsWith('/contracts') ? refusal('TOKEN_PERMISSION_DENIED')() : answer(request);
  for (let load = 0; load < 3; load += 1) await expect(loadActiveContracts()).rejects.toThrow();
  expect(getCalls().filter((path) => path === 'POST /tokens')).toHaveLength(2);
});

test.each([
  [MobileTokenFault.NotFound, true],
  [MobileTokenFault.KeyIntegrity, true],
  [MobileTokenFault.PermissionDenied, true],
  [MobileTokenFault.InvalidEncoding, true],
  [MobileTokenFault.LocalTimeout, false],
])('still loads contracts if signing fails with %s', async (name, isReplaced) => {
  const { getLiveTokens } = idTicketService();
  const first = await getAbtToken();
  const setClock = jest.spyOn(mobileToken?.clock as { setEnabled: () => Promise<void> }, 'setEnabled');
  jest.spyOn(getClient(), 'encodeAsSecureContainer').mockRejectedValueOnce(Object.assign(new Error(), { name }));
  expect(await loadActiveContracts()).toHaveLength(2);
  expect(getLiveTokens()[0]?.tokenId !== first?.tokenId).toBe(isReplaced);
  expect(setClock).toHaveBeenCalledTimes(isReplaced ? 0 : 1);
  jest.restoreAllMocks();
});

test('replaces an unreadable token, and keeps a valid one if the phone’s clock is far ahead', async () => {
  const { answers } = idTicketService();
  const first = await getAbtToken();
  jest.spyOn(getClient(), 'getToken').mockRejectedValueOnce(new Error('disk'));
  const second = await getAbtToken();
  expect(second?.tokenId).not.toBe(first?.tokenId);

  const now = Date.now();
  jest.useFakeTimers({ now: now + 9000 * HOUR, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  answers.push(networkFailure, networkFailure);
  expect(await getAbtToken()).toEqual(second);
  jest.setSystemTime(now);
  expect(await getAbtToken()).toEqual(second);
});

test('sends the phone’s attestation once if the service asks for it', async () => {
  const { answers, network } = idTicketService();
  await getAbtToken();
  answers.push(refusal('REATTESTATION_REQUIRED', { reattestationData: 'why' }), refusal('TOKEN_ENCODING_CLOCK_SKEW'));
  expect(await loadActiveContracts()).toHaveLength(2);
  const sent = network.requests.slice(-3).map(({ headers }) => headers['x-reattestation-data']);
  expect(sent).toEqual([undefined, expect.stringMatching(/^primary\..*why$/), undefined]);
});

test('gives up after three recoveries from the same error and logs no secrets', async () => {
  const { network, getCalls } = idTicketService();
  const token = await getAbtToken();
  const { answer } = network;
  network.answer = (request) =>
    request.url.endsWith('/contracts') ? refusal('TOKEN_MUST_BE_RENEWED')() : answer(request);
  expect(await fetchActiveContracts()).toEqual([]);
  expect(getCalls().filter((path) => path === 'GET /contracts')).toHaveLength(4);
  await network.settle();
  expect(network.logs.map(({ message }) => message)).toContain('Unhandled RemoteAbtError encountered. Error:');
  expect(JSON.stringify(network.logs)).not.toContain((token as unknown as { key: string }).key);
});

test('rejects a failed load, except fetchActiveContracts, which returns an empty list', async () => {
  const { answers } = idTicketService();
  const token = await getAbtToken();
  answers.push(networkFailure, networkFailure, networkFailure);
  await expect(loadActiveContracts()).rejects.toMatchObject({ response: null });
  expect(await fetchActiveContracts()).toEqual([]);
  expect(token && (await listRemoteTokens(token))).toEqual([]);
});

test('drops only unreadable contracts, and accepts unknown codes that have a description', async () => {
  const { world } = idTicketService();
  const [first, second] = getContracts(world);
  Object.assign(first ?? {}, { customerPurchasePackages: [], type: 'other' });
  Object.assign(second?.customerPurchasePackages[0] ?? {}, { userProfile: { type: 'DOG', description: 'Hund' } });
  const [only, ...others] = await loadActiveContracts();
  expect(only).toMatchObject({
    type: 'contract',
    id: '7002',
    customerPurchasePackages: [{ userProfile: { type: 'DOG' } }],
  });
  expect(others).toEqual([]);
});

test('removes a single token', async () => {
  const { getLiveTokens } = idTicketService();
  const token = await getAbtToken();
  expect(getLiveTokens()).toHaveLength(1);
  await removeToken(token?.tokenId ?? '');
  expect(getLiveTokens()).toEqual([]);
});
