import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'jotai';
import moment from 'moment-timezone';
import type { ReactNode } from 'react';
import { retryFailedReads } from '../../core/remoteData/failedReads';
import { userIdAtom } from '../../core/session/userIdAtom';
import { appStore } from '../../core/state/appStore';
import { fakeNetwork, jsonResponse, type SentRequest } from '../../testing/fakeNetwork';
import type { ItineraryV2 } from '../itineraries/itineraryV2';
import { mapAddonsToBookingApiAddons, mapPassengerToBookingApiPassenger } from '../offers/fetchOffers';
import {
  ItineraryOfferProvider,
  useItineraryOfferContext,
  useItineraryOfferRemoteData,
} from '../offers/ItineraryOfferProvider';
import { passengersTravelPlannerAtom } from '../passengers/planner-passengers/passengersTravelPlannerAtom';
import { journeyStateAtom, promoCodeStateAtom } from './searchAtoms';
import { useFetchOffers } from './useFetchOffers';

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={appStore}>
    <ItineraryOfferProvider>{children}</ItineraryOfferProvider>
  </Provider>
);
const now = moment('2026-12-22T10:00');
const offer = (itineraryId: string, type = 'FULLY_BOOKABLE') => ({
  itineraryId,
  bookability: { type },
  connectedSegmentOffers: [],
  segmentOffers: [],
  shouldShowNewDesign: true,
});
interface Body {
  itineraryIds: string[];
  passengers: { age: number | null }[];
  numberOfRetries: number;
  promotionCode?: string;
}
const DEPARTURES: Record<string, string> = { birthday: '2026-12-23T00:10:00' };
const departNow = { type: 'departNow' } as const;
const roundTrip = { type: 'RoundTrip', departureSearchTime: departNow, returnSearchTime: departNow } as const;
const bodiesOf = ({ requests }: { requests: SentRequest[] }) => requests.map(({ body }) => body as Body);
const show = (ids: string[]) =>
  renderHook(
    (shown: string[]) => {
      useFetchOffers(shown.map((id) => ({ id, departure: DEPARTURES[id] ?? '2026-12-22T11:00:00', legs: [] })));
      return useItineraryOfferRemoteData('a').type;
    },
    { initialProps: ids, wrapper },
  );

test('asks for each price once, and again for other passengers, codes, journey types or users', async () => {
  const network = fakeNetwork(({ body }) =>
    jsonResponse({ itineraryOffers: (body as Body).itineraryIds.map((id) => offer(id)) }),
  );
  const { result, rerender } = await show(['a', 'b']);
  await act(async () => network.settle());
  expect(result.current).toBe('success');
  await act(async () => rerender(['a', 'b', 'c']));
  const state = appStore.get(passengersTravelPlannerAtom);
  await act(async () => appStore.set(passengersTravelPlannerAtom, { ...state, compositionId: 'other' }));
  await act(async () => appStore.set(promoCodeStateAtom, { type: 'Applied', promoCode: 'AB12' }));
  await act(async () => rerender(['a']));
  await act(async () => appStore.set(journeyStateAtom, roundTrip));
  await act(async () => appStore.set(userIdAtom, 'kari'));
  await act(async () => network.settle());
  const bodies = bodiesOf(network);
  expect(bodies.map(({ itineraryIds }) => itineraryIds.join(''))).toEqual(['ab', 'c', 'abc', 'abc', 'a', 'a']);
  expect(bodies[3]?.promotionCode).toBe('AB12');
  expect(network.requests[0]?.headers['X-currency']).toBe('nok');
});

test('a late failure of an earlier request removes no known price', async () => {
  const answers: (() => void)[] = [];
  const network = fakeNetwork(({ body }) => {
    const itineraryOffers = (body as Body).itineraryIds.map((id) => offer(id));
    if (answers.length > 0) return jsonResponse({ itineraryOffers });
    return new Promise((_resolve, reject) => answers.push(() => reject(new TypeError('Network request failed'))));
  });
  const enter = (promoCode: string) =>
    act(async () => appStore.set(promoCodeStateAtom, { type: 'Applied', promoCode }));
  await enter('one');
  const { result } = await show(['a']);
  await enter('other');
  await enter('one');
  await act(async () => network.settle());
  expect(result.current).toBe('success');
  await act(async () => {
    answers[0]?.();
    await network.settle();
  });
  expect(result.current).toBe('success');
});

test('doesn’t redraw while checking a known price, nor if the price is the same', async () => {
  const journeys = [{ id: 'a', departure: '2026-12-22T11:00:00', legs: [] }];
  const network = fakeNetwork(() => jsonResponse({ itineraryOffers: [offer('a')] }));
  const seen = new Set<unknown>();
  const { rerender } = await renderHook(
    (isOpen: boolean) => {
      useFetchOffers(journeys);
      useFetchOffers(isOpen ? journeys : []);
      seen.add(useItineraryOfferRemoteData('a'));
    },
    { initialProps: false, wrapper },
  );
  await act(async () => network.settle());
  const before = seen.size;
  await act(async () => rerender(true));
  await act(async () => network.settle());
  expect(network.requests).toHaveLength(2);
  expect(seen.size).toBe(before);
});

test('retries a price once if that is allowed; a journey without an offer fails', async () => {
  const network = fakeNetwork(() =>
    jsonResponse({ itineraryOffers: [offer('b', 'RETRYABLE_ERROR'), { itineraryId: 'a' }] }),
  );
  const { result } = await show(['a', 'b']);
  await act(async () => network.settle());
  expect(
    bodiesOf(network).map(({ itineraryIds, numberOfRetries }) => [itineraryIds.join(''), numberOfRetries]),
  ).toEqual([
    ['ab', 0],
    ['b', 1],
  ]);
  expect(result.current).toBe('failure');
  expect(network.logs).toEqual(expect.arrayContaining([expect.objectContaining({ message: expect.any(String) })]));
});

test('a price still missing after the retry can be asked for again any number of times', async () => {
  const network = fakeNetwork(() => jsonResponse({ itineraryOffers: [offer('a', 'RETRYABLE_ERROR')] }));
  const { result } = await renderHook(
    () => {
      useFetchOffers([{ id: 'a', departure: '2026-12-22T11:00:00', legs: [] }]);
      return useItineraryOfferRemoteData('a');
    },
    { wrapper },
  );
  await act(async () => network.settle());
  for (const tries of [2, 4]) {
    expect(network.requests).toHaveLength(tries);
    expect(result.current).toEqual({ type: 'failure', isUnanswered: true });
    if (tries === 4) network.answer = () => jsonResponse({ itineraryOffers: [offer('a')] });
    await act(async () => retryFailedReads());
    await act(async () => network.settle());
  }
  expect(result.current.type).toBe('success');
});

test('asks again only for failed prices when the network returns', async () => {
  const network = fakeNetwork(({ body }) => {
    const { itineraryIds } = body as Body;
    return itineraryIds.includes('a')
      ? jsonResponse({}, 503)
      : jsonResponse({ itineraryOffers: itineraryIds.map((id) => offer(id)) });
  });
  const { result, rerender } = await show(['a']);
  await act(async () => network.settle());
  await act(async () => rerender(['a', 'b']));
  await act(async () => network.settle());
  expect(result.current).toBe('failure');
  network.answer = () => jsonResponse({ itineraryOffers: [offer('a')] });
  await act(async () => retryFailedReads());
  await act(async () => network.settle());
  expect(result.current).toBe('success');
  expect(bodiesOf(network).at(-1)?.itineraryIds).toEqual(['a']);
});

test('renews old prices when the traveller returns, and shows them until new ones come', async () => {
  let price = 24900;
  const priced = (id: string) => ({ ...offer(id), minimumPrice: { value: price, currency: 'NOK' } });
  const network = fakeNetwork(({ body }) =>
    jsonResponse({ itineraryOffers: (body as Body).itineraryIds.map((id) => priced(id)) }),
  );
  const { result } = await renderHook(
    () => {
      useFetchOffers([{ id: 'a', departure: '2026-12-22T11:00:00', legs: [] }]);
      const data = useItineraryOfferRemoteData('a');
      return data.type === 'success' ? data.offer.minimumPrice?.value : data.type;
    },
    { wrapper },
  );
  await act(async () => network.settle());
  price = 39900;
  const start = Date.now();
  const comeBackAfter = async (minutes: number) => {
    jest.spyOn(Date, 'now').mockReturnValue(start + minutes * 60_000);
    await act(async () => retryFailedReads());
    await act(async () => network.settle());
    return result.current;
  };
  expect(await comeBackAfter(5)).toBe(24900);
  const usual = network.answer;
  network.answer = () => jsonResponse({}, 503);
  expect(await comeBackAfter(60)).toBe(24900);
  network.answer = usual;
  expect(await comeBackAfter(61)).toBe(39900);
  expect(network.requests).toHaveLength(3);
  jest.restoreAllMocks();
});

test('sends the passenger’s age on the day of each journey', async () => {
  const network = fakeNetwork(() => jsonResponse({ itineraryOffers: [] }));
  const child = { id: '1', categories: [{ type: 'child' } as const], birthdate: '2008-12-23' };
  appStore.set(passengersTravelPlannerAtom, { compositionId: 'child', passengers: [child], addons: [] });
  await show(['a', 'birthday', 'b']);
  await act(async () => network.settle());
  expect(bodiesOf(network).map(({ itineraryIds, passengers }) => [itineraryIds.join(), passengers[0]?.age])).toEqual([
    ['a,b', 17],
    ['birthday', 18],
  ]);
});

test('sends no request without journeys', async () => {
  const network = fakeNetwork();
  await show([]);
  expect(network.requests).toEqual([]);
});

test('converts passengers and add-ons for the booking service', () => {
  const born = { id: '1', categories: [{ type: 'adult' } as const], birthdate: '2000-06-15' };
  const ageOn = (date: string) => mapPassengerToBookingApiPassenger(born, moment(date)).age;
  expect([ageOn('2024-06-14T10:00'), ageOn('2024-06-15T10:00')]).toEqual([23, 24]);
  const senior = { type: 'senior_citizen', hasDiscountCard: false } as const;
  expect(mapPassengerToBookingApiPassenger({ id: '2', categories: [senior] }, now)).toEqual({
    age: null,
    categories: [],
  });
  expect(mapAddonsToBookingApiAddons(['bicycle', 'small_animal', 'bicycle'])).toEqual([
    { type: 'bicycle', numberToBuy: 2 },
    { type: 'small_animal', numberToBuy: 1 },
  ]);
});

test('asks again only for the price that an order was refused for', async () => {
  const network = fakeNetwork(({ body }) =>
    jsonResponse({ itineraryOffers: (body as Body).itineraryIds.map((id) => offer(id)) }),
  );
  const { result } = await renderHook(
    () => {
      useFetchOffers(['a', 'b'].map((id) => ({ id, departure: '2026-12-22T11:00:00', legs: [] })));
      return useItineraryOfferContext()[1];
    },
    { wrapper },
  );
  await act(async () => network.settle());
  await act(async () => result.current({ type: 'offers-refused', itineraryIds: ['a'] }));
  await act(async () => network.settle());
  expect(bodiesOf(network).map(({ itineraryIds }) => itineraryIds.join(''))).toEqual(['ab', 'a']);
});

test('asks again for a price if the train is cancelled in the meantime', async () => {
  const network = fakeNetwork(() => jsonResponse({ itineraryOffers: [offer('a')] }));
  const { result, rerender } = await renderHook(
    (legs: ItineraryV2['legs']) => {
      useFetchOffers([{ id: 'a', departure: '2026-12-22T11:00:00', legs }]);
      const data = useItineraryOfferRemoteData('a');
      return data.type === 'success' && data.offer.bookability.type;
    },
    { initialProps: [], wrapper },
  );
  await act(async () => network.settle());
  expect(result.current).toBe('FULLY_BOOKABLE');
  network.answer = () => jsonResponse({ itineraryOffers: [offer('a', 'NOT_BOOKABLE')] });
  await act(async () => rerender([{ mode: 'TRAIN', cancellationStatus: 'FULLY_CANCELLED' }] as ItineraryV2['legs']));
  await act(async () => network.settle());
  expect(result.current).toBe('NOT_BOOKABLE');
  expect(network.requests).toHaveLength(2);
});

/** A list, and the details of its only journey once they are open. */
const showDetailsOverList = () =>
  renderHook(
    ({ isOpen }: { isOpen: boolean }) => {
      const itineraries = [{ id: 'a', departure: '2026-12-22T11:00:00', legs: [] }];
      useFetchOffers(isOpen ? [] : itineraries);
      useFetchOffers(isOpen ? itineraries : []);
      return useItineraryOfferRemoteData('a').type;
    },
    { initialProps: { isOpen: false }, wrapper },
  );

/** Both screens have sent a request, the list first, and neither has been answered. */
async function openDetailsUnanswered() {
  const answers: ((response: Response) => void)[] = [];
  const network = fakeNetwork(() => new Promise<Response>((resolve) => answers.push(resolve)));
  const { result, rerender } = await showDetailsOverList();
  await act(async () => network.settle());
  await act(async () => rerender({ isOpen: true }));
  await act(async () => network.settle());
  const answer = (at: number, response: Response) =>
    act(async () => {
      answers[at]?.(response);
      await network.settle();
    });
  return { result, answer };
}

test('keeps a known price if an earlier request of another screen fails', async () => {
  const { result, answer } = await openDetailsUnanswered();
  await answer(1, jsonResponse({ itineraryOffers: [offer('a')] }));
  expect(result.current).toBe('success');
  await answer(0, jsonResponse({}, 503));
  expect(result.current).toBe('success');
});

test('keeps a known price while the seller can’t give a new one', async () => {
  const network = fakeNetwork(() => jsonResponse({ itineraryOffers: [offer('a')] }));
  const { result, rerender } = await showDetailsOverList();
  await act(async () => network.settle());
  network.answer = () => jsonResponse({ itineraryOffers: [offer('a', 'RETRYABLE_ERROR')] });
  await act(async () => rerender({ isOpen: true }));
  await act(async () => network.settle());
  expect([result.current, network.requests.length]).toEqual(['success', 2]);
});

test('a late answer without a price doesn’t end the wait for the retry', async () => {
  const { result, answer } = await openDetailsUnanswered();
  const unready = () => jsonResponse({ itineraryOffers: [offer('a', 'RETRYABLE_ERROR')] });
  await answer(1, unready());
  await answer(0, unready());
  expect(result.current).toBe('loading');
  await answer(2, jsonResponse({ itineraryOffers: [offer('a')] }));
  expect(result.current).toBe('success');
});

test('doesn’t wait for ever if the train is cancelled while its price is loading', async () => {
  const answers: ((response: Response) => void)[] = [];
  const network = fakeNetwork(() => new Promise<Response>((resolve) => answers.push(resolve)));
  const { result, rerender } = await renderHook(
    (legs: ItineraryV2['legs']) => {
      useFetchOffers([{ id: 'a', departure: '2026-12-22T11:00:00', legs }]);
      return useItineraryOfferRemoteData('a').type;
    },
    { initialProps: [], wrapper },
  );
  await act(async () => network.settle());
  await act(async () => rerender([{ mode: 'TRAIN', cancellationStatus: 'FULLY_CANCELLED' }] as ItineraryV2['legs']));
  for (let at = 0; at < 3; at += 1) {
    await act(async () => network.settle());
    await act(async () => answers[at]?.(jsonResponse({ itineraryOffers: [offer('a', 'RETRYABLE_ERROR')] })));
  }
  await act(async () => network.settle());
  expect(result.current).toBe('failure');
});

test('only one screen retries a price that wasn’t ready', async () => {
  const network = fakeNetwork(() => jsonResponse({ itineraryOffers: [offer('a', 'RETRYABLE_ERROR')] }));
  const { rerender } = await showDetailsOverList();
  await act(async () => network.settle());
  network.requests.length = 0;
  await act(async () => rerender({ isOpen: true }));
  await act(async () => network.settle());
  expect(bodiesOf(network).map(({ numberOfRetries }) => numberOfRetries)).toEqual([0, 1]);
});
