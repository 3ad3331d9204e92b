import { Currency } from '../../core/formatting/Currency';
import { findDueOffers } from './findDueOffers';
import type { ItineraryOffer } from './ItineraryOffer';
import { type ItineraryOfferRequest, ItineraryOfferRequestState as State } from './offerContextReducer';

const key = { userId: null, passengersId: 'two adults', isRoundTrip: false, currency: Currency.NOK };
const others = { ...key, passengersId: 'one child' };
const unready = { bookability: { type: 'RETRYABLE_ERROR' } } as ItineraryOffer;
const ready = { bookability: { type: 'FULLY_BOOKABLE' } } as ItineraryOffer;
const Known = { state: State.Success, itineraryOffer: ready } as const;

/** A price that was requested for the first time some minutes ago. */
const asked = (
  state:
    | { state: Exclude<ItineraryOfferRequest['state'], 'success'> }
    | { state: 'success'; itineraryOffer: ItineraryOffer },
  minutes = 1,
  hasKeptOld = false,
): ItineraryOfferRequest => ({
  ...{ ...key, itineraryId: 'a', hasKeptOld, ...state },
  question: {
    occasion: 'first',
    askedAt: Date.now() - minutes * 60_000,
    attempt: 1,
    departure: undefined,
    cancelledIds: [],
  },
});

test.each([
  ['nobody has asked for it', [], {}, 'first'],
  ['it is known', [asked(Known)], {}, undefined],
  ['it is known for other travellers', [asked(Known)], { key: others }, 'first'],
  ['it is on its way', [asked({ state: State.Loading })], { attempt: 2 }, undefined],
  ['it has failed', [asked({ state: State.Error })], {}, undefined],
  ['it has failed, and the network returns', [asked({ state: State.Error })], { attempt: 2 }, 'first'],
  [
    'there was none, and the app returns',
    [asked({ state: State.SuccessWithoutItineraryOffer })],
    { attempt: 2 },
    'first',
  ],
  ['it is old', [asked(Known, 11)], {}, 'renewal'],
  ['its renewal has failed', [asked(Known, 1, true)], {}, undefined],
  ['its renewal has failed, and the network returns', [asked(Known, 1, true)], { attempt: 2 }, 'renewal'],
  ['its train was cancelled since', [asked(Known)], { cancelledIds: ['a'] }, 'renewal'],
  ['it was not ready', [asked({ state: State.Success, itineraryOffer: unready })], {}, 'retry'],
  [
    'it was not ready, for other travellers',
    [asked({ state: State.Success, itineraryOffer: unready })],
    { key: others },
    'first',
  ],
  ['it is known, and a screen opens', [asked(Known)], { isOpening: true }, 'renewal'],
  ['it is on its way, and a screen opens', [asked({ state: State.Loading })], { isOpening: true }, 'first'],
] as const)('whether to ask for a price: %s', (_, requests, visit, occasion) => {
  const now = { key, attempt: 1, cancelledIds: [], isOpening: false, ...visit };
  const due = findDueOffers([...requests], ['a'], now);
  expect(due).toEqual({ first: [], renewal: [], retry: [], ...(occasion && { [occasion]: ['a'] }) });
});
