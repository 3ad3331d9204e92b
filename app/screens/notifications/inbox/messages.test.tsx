import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import moment from 'moment-timezone';
import type { ReactNode } from 'react';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { marketing } from '../../../platform/marketing';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { renderWithApp } from '../../../testing/renderWithApp';
import { settle } from '../../../testing/settle';
import { signIn } from '../../../testing/signIn';
import { PushMessageItem } from './PushMessageItem';
import { useMoengagePushMessages, useRefetchMoengagePushMessages } from './useMoengagePushMessages';
import { useUnseenPushMessages } from './useUnseenPushMessages';

moment.tz.setDefault('Europe/Oslo');

const toMessage = (id: number) => ({ id, messageSentToUser: `Nr. ${id}`, timeSent: '2026-12-22T10:00:00+01:00' });

function createApp() {
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const change = (userId: string | null) =>
    act(async () => {
      signIn(userId, store);
      await settle();
    });
  return { store, wrapper, signIn: change };
}

beforeEach(async () => {
  await AsyncStorage.clear();
  signIn(null);
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test.each([
  ['no', 'R10 er [innstilt]', 'I går, kl. 07:05'],
  ['en', 'R10 er [innstilt]', 'Yesterday, 07:05'],
] as const)(
  'in the language “%s”, shows the text without its first brackets, and the time sent',
  async (language, text, time) => {
    jest.useFakeTimers({
      now: new Date('2026-12-22T10:00:00Z'),
      doNotFake: ['setTimeout', 'setImmediate', 'queueMicrotask'],
    });
    setLanguage(language);
    const pushMessage = { id: 1, messageSentToUser: '[R10] er [innstilt]', timeSent: '2026-12-21T07:05:00+01:00' };
    await renderWithApp(<PushMessageItem pushMessage={pushMessage} seenPushMessageIds={[1]} />);
    expect(screen.getByText(text)).toBeTruthy();
    expect(screen.getByText(time)).toBeTruthy();
    setLanguage('no');
  },
);

test('a failed load keeps the messages and which of them were seen', async () => {
  const network = fakeNetwork(() => jsonResponse([toMessage(1), toMessage(2)]));
  const { wrapper, signIn } = createApp();
  const { result } = await renderHook(useUnseenPushMessages, { wrapper });
  expect(network.requests).toEqual([]);
  await signIn('1');
  await act(async () => result.current.setPushMessagesAsSeen());
  network.answer = networkFailure;
  await act(async () => expect(await result.current.reloadPushMessages()).toBe(false));
  await act(async () => result.current.setPushMessagesAsSeen());
  expect(result.current).toMatchObject({ seenPushMessageIds: [1, 2], pushMessages: [{ id: 1 }, { id: 2 }] });
});

test('ignores messages that arrive after their traveller has gone', async () => {
  let answerKari = (_response: Response) => {};
  const network = fakeNetwork(
    ({ url }) =>
      new Promise<Response>((resolve) => {
        if (url.includes('/kari/')) answerKari = resolve;
        else resolve(jsonResponse([toMessage(2)]));
      }),
  );
  const { wrapper, signIn } = createApp();
  const { result } = await renderHook(useUnseenPushMessages, { wrapper });
  await signIn('kari');
  await signIn('sven');
  await act(async () => {
    answerKari(jsonResponse([toMessage(1)]));
    await settle();
  });
  expect(network.requests).toHaveLength(2);
  expect(result.current.pushMessages).toMatchObject([{ id: 2 }]);
  await signIn(null);
  expect(result.current.pushMessages).toEqual([]);
});

test('loads marketing messages at most every three seconds, and keeps them after a failure', async () => {
  const fetchAll = jest.spyOn(marketing, 'fetchAllMessages');
  fakeNetwork();
  const { wrapper, signIn } = createApp();
  const { result } = await renderHook(
    () => ({ inbox: useMoengagePushMessages(), refetch: useRefetchMoengagePushMessages() }),
    { wrapper },
  );
  expect(fetchAll).not.toHaveBeenCalled();
  await signIn('1');
  expect(result.current.inbox).toMatchObject({ hasUnseenMoengagePushMessages: true, hasFailed: false });
  await act(async () => {
    result.current.refetch();
    result.current.refetch();
    await settle();
  });
  expect(fetchAll).toHaveBeenCalledTimes(2); // once at the start, and once for both reloads

  fetchAll.mockResolvedValue({ messages: [{}] });
  const now = Date.now();
  jest.spyOn(Date, 'now').mockImplementation(() => now + 3000);
  await act(async () => {
    result.current.refetch();
    await settle();
  });
  expect(result.current.inbox.hasFailed).toBe(true);
  expect(result.current.inbox.allMoengagePushMessages).toHaveLength(2);
});
