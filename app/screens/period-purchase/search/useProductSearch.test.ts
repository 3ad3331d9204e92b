import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'jotai';
import { createElement, type ReactNode } from 'react';
import { retryAfterReturn, retryFailedReads } from '../../../core/remoteData/failedReads';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { useProductSearch } from './useProductSearch';

const wrapper = ({ children }: { children: ReactNode }) => createElement(Provider, { store: appStore }, children);

/** Each search waits until its query is answered; a failure answers with an error. */
async function show(first?: string) {
  const waiting = new Map<string, (answer: string[] | Error) => void>();
  const searched: string[] = [];
  const view = await renderHook(
    ({ query }: { query: string | undefined }) =>
      useProductSearch({
        query,
        search: () => {
          searched.push(query ?? '');
          return new Promise<{ products: string[] }>((resolve, reject) => {
            waiting.set(query ?? '', (answer) =>
              answer instanceof Error ? reject(answer) : resolve({ products: answer }),
            );
          });
        },
        noProductsText: 'Ingen billetter',
        onAnswer: () => {},
      }),
    { wrapper, initialProps: { query: first } },
  );
  const answer = (query: string, products: string[] | Error) => act(async () => waiting.get(query)?.(products));
  return { ...view, searched, answer };
}

test('shows the answer to the newest search, whichever arrives last', async () => {
  const { result, rerender, answer } = await show('Sone 1');
  await rerender({ query: 'Sone 2' });
  await answer('Sone 2', ['to']);
  await answer('Sone 1', ['en']);
  expect(result.current.loadable).toEqual({ state: 'hasValue', content: { products: ['to'] } });
  await rerender({ query: undefined });
  expect(result.current.loadable).toEqual({ state: 'hasNoValue' });
  expect(result.current.latestAnswer).toEqual({ products: ['to'] });
});

test('shows an answer without products as an error', async () => {
  const { result, answer } = await show('Sone 1');
  expect(result.current.loadable).toEqual({ state: 'loading' });
  await answer('Sone 1', []);
  expect(result.current.loadable).toEqual({ state: 'hasError', content: { json: { message: 'Ingen billetter' } } });
});

test('repeats a failed search when the network is back', async () => {
  const { result, searched, answer } = await show('Sone 1');
  await answer('Sone 1', new Error('Network request failed'));
  await act(async () => retryFailedReads());
  expect(searched).toHaveLength(2);
  await answer('Sone 1', ['en']);
  expect(result.current.loadable).toMatchObject({ content: { products: ['en'] } });
});

test('a search without an answer times out and can be repeated', async () => {
  jest.useFakeTimers();
  const { result, answer } = await show('Sone 1');
  await act(() => jest.advanceTimersByTimeAsync(31_000));
  jest.useRealTimers();
  expect(result.current.loadable.state).toBe('hasError');
  await act(async () => result.current.searchAgain());
  await answer('Sone 1', ['en']);
  expect(result.current.loadable).toMatchObject({ content: { products: ['en'] } });
});

test('searches again before an order if the products are over a minute old', async () => {
  const { result, searched, answer } = await show('Sone 1');
  await answer('Sone 1', ['en']);
  expect(await result.current.search?.getFreshAnswer()).toEqual({ products: ['en'] });
  const later = Date.now() + 61_000;
  jest.spyOn(Date, 'now').mockReturnValue(later);
  const fresh = result.current.search?.getFreshAnswer();
  await answer('Sone 1', ['ny']);
  expect(await fresh).toEqual({ products: ['ny'] });
  expect(searched).toHaveLength(2);
  jest.restoreAllMocks();
});

test('searches again before an order if the last answer had no products', async () => {
  const { result, answer } = await show('Sone 1');
  await answer('Sone 1', []);
  const fresh = result.current.search?.getFreshAnswer();
  await answer('Sone 1', ['en']);
  expect(await fresh).toEqual({ products: ['en'] });
});

test('an order for an earlier choice leaves the prices on the screen unchanged', async () => {
  const { result, rerender, answer } = await show('kl. 10');
  await answer('kl. 10', ['en']);
  const { search } = result.current;
  await rerender({ query: 'nå' });
  await answer('nå', ['to']);
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 61_000);
  const fresh = search?.getFreshAnswer();
  await answer('kl. 10', ['tre']);
  expect(await fresh).toEqual({ products: ['tre'] });
  jest.restoreAllMocks();
  expect(result.current.loadable).toEqual({ state: 'hasValue', content: { products: ['to'] } });
});

test('searches again after a change of account, before an order and on return to the prices', async () => {
  const { result, searched, answer } = await show('Sone 1');
  await answer('Sone 1', ['42 kr']);
  const { search } = result.current;
  await act(async () => appStore.set(userIdAtom, 'kari'));
  const own = search?.getFreshAnswer();
  await answer('Sone 1', ['34 kr']);
  expect(await own).toEqual({ products: ['34 kr'] });
  await act(async () => appStore.set(userIdAtom, 'sven'));
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5 * 60_000);
  await act(async () => retryAfterReturn());
  expect(searched).toHaveLength(3);
  jest.restoreAllMocks();
  await act(async () => appStore.set(userIdAtom, null));
});

test.each([
  [5, 1],
  [480, 2],
])('on return to the prices after %s minutes, there have been %s searches', async (minutes, searches) => {
  const { searched, answer } = await show('Sone 1');
  await answer('Sone 1', ['en']);
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000);
  await act(async () => retryAfterReturn());
  expect(searched).toHaveLength(searches);
  jest.restoreAllMocks();
});
