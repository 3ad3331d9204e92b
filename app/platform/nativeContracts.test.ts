import { act, render } from '@testing-library/react-native';
import { createElement } from 'react';
import { AppRegistry, AppState, DeviceEventEmitter, NativeModules, Text } from 'react-native';

/** Limited like a real native module: methods take plain values and resolve to plain values. */
const updateService = { getRunningUpdate: jest.fn(), sync: jest.fn(async () => null) };
const botCheck = {
  setSdkKey: jest.fn(),
  getCookie: jest.fn(async () => 'proof=new'),
  answerChallenge: jest.fn(async () => true),
};
Object.assign(NativeModules, { TavoUpdates: updateService, TavoBotProtection: botCheck });

test('looks for updates at the start and at each return to the app', async () => {
  const follow = jest.spyOn(AppState, 'addEventListener');
  const options = { checkFrequency: 'ON_APP_RESUME', installMode: 'ON_NEXT_RESUME' };
  const Root = require('./updates').updates.wrap(
    ({ name }: { name: string }) => createElement(Text, {}, name),
    options,
  );
  const screen = await render(createElement(Root, { name: 'Tavo' }));
  expect(screen.getByText('Tavo')).toBeTruthy();
  expect(updateService.sync.mock.calls).toEqual([[options]]);
  await act(async () => {
    for (const [, listener] of follow.mock.calls) listener('active');
  });
  expect(updateService.sync).toHaveBeenCalledTimes(2);
});

test.each([
  ['a request that is taken for a robot’s goes out again once the traveller has proved otherwise', true, 200],
  ['any other refusal stays one', false, 403],
])('bot protection: %s', async (_, isAnswered, status) => {
  const answers = [new Response('{"captcha":1}', { status: 403, headers: { 'x-check': 'a' } }), new Response('{}')];
  // As on phones whose script engine has no TextDecoder.
  jest.spyOn(answers[0] as Response, 'clone').mockImplementation(() => {
    throw new ReferenceError('TextDecoder');
  });
  globalThis.fetch = jest.fn(async () => answers.shift() as Response);
  const { botProtection } = require('./botProtection');
  const { systemWindows } = require('./systemWindows');
  const addWindow = jest.spyOn(systemWindows, 'add');
  botCheck.answerChallenge.mockResolvedValue(isAnswered);
  const answer = await botProtection.fetch('https://tavo.example/trips', { method: 'POST', datadome: true });
  expect(answer.status).toBe(status);
  expect(addWindow).toHaveBeenCalled(); // or a sheet of the app would open below the proof
  await expect(answer.json()).resolves.toEqual(isAnswered ? {} : { captcha: 1 });
  expect(botCheck.answerChallenge).toHaveBeenLastCalledWith(
    'https://tavo.example/trips',
    expect.objectContaining({ 'x-check': 'a' }),
    '{"captcha":1}',
  );
});

test('on Android, doesn’t end the card sheet’s background task, which keeps timers running', async () => {
  jest.doMock('@adyen/react-native', () => ({}));
  const notifyTaskFinished = jest.fn();
  Object.assign(NativeModules, { AdyenDropIn: {}, HeadlessJsTaskSupport: { notifyTaskFinished } });
  require('./adyenSdk');
  AppRegistry.startHeadlessTask(1, 'ADYEN_DROPIN_TASK', {});
  await new Promise(setImmediate);
  expect(notifyTaskFinished).not.toHaveBeenCalled();
  AppRegistry.startHeadlessTask(2, 'unknown', {});
  expect(notifyTaskFinished).toHaveBeenCalledWith(2);
});

/** Requests from the phone to the app, by id. */
const asks = new Map<string, (answer: object | null) => void>();
/** Requests a backend call from the app like a native module: by an event with plain values. */
const ask = (name: string, ...parameters: unknown[]) =>
  new Promise<object>((resolve, reject) => {
    const id = `request ${asks.size}`;
    asks.set(id, (answer) => (answer ? resolve(answer) : reject(Object.assign(new Error(), { code: id }))));
    DeviceEventEmitter.emit('MOBILE_TOKEN_REQUEST', { id, name, parameters });
  });
const tokenModule = {
  start: jest.fn(),
  answerRequest: (id: string, answer: object | null) => asks.get(id)?.(answer),
  createToken: async (contextId: string) => {
    const pending = await ask('initiateNewMobileToken');
    return ask('activateNewMobileToken', { ...pending, contextId });
  },
  getToken: async () => null,
  clearToken: async () => {
    throw Object.assign(new Error('No such token'), { code: 'TokenNotFoundError' });
  },
  addListener: () => {},
  removeListeners: () => {},
};
const service = {
  initiateNewMobileToken: jest.fn(async () => ({ tokenId: 'a' })),
  activateNewMobileToken: async (pending: object) => ({ ...pending, isActivated: true }),
};

test('creates an ID ticket’s token with the backend and keeps the names of its errors', async () => {
  NativeModules.MobileToken = tokenModule;
  const client = require('./mobileToken').mobileToken.createClient({
    tokenContextIds: ['primary'],
    remoteTokenService: service,
    deviceAttestation: 'PlayIntegrityAPIAttestation',
  });
  expect(tokenModule.start).toHaveBeenCalledWith(['primary'], 'PlayIntegrityAPIAttestation');
  const token = await client.createToken('primary', 'id');
  expect(token).toEqual({ tokenId: 'a', contextId: 'primary', isActivated: true });
  await expect(client.getToken('primary', 'id')).resolves.toBeUndefined();
  await expect(client.clearToken('primary')).rejects.toMatchObject({ name: 'TokenNotFoundError' });
  const refusal = { response: { status: 503 } };
  service.initiateNewMobileToken.mockRejectedValue(refusal);
  await expect(client.createToken('primary', 'id')).rejects.toBe(refusal);
});
