import { groupBy } from '../../core/decoding/groupBy';
import { isRetryable } from './Bookability';
import {
  type ItineraryOfferRequest,
  type OfferQuestion,
  ItineraryOfferRequestState as State,
} from './offerContextReducer';
import { isSamePriceKey, type PriceKey } from './priceKey';

/** Milliseconds until a price is requested again: it may change, or the journey may sell out. */
const LIFETIME = 10 * 60_000;

const isMissing = ({ state }: ItineraryOfferRequest) => state !== State.Loading && state !== State.Success;
const wantsRetry = (entry: ItineraryOfferRequest) =>
  entry.state === State.Success && isRetryable(entry.itineraryOffer.bookability);

interface ScreenNow extends Pick<OfferQuestion, 'attempt' | 'cancelledIds'> {
  key: PriceKey;
  isOpening: boolean;
}

/**
 * Decides which prices to request now, and on which occasion. A screen that opens renews all of them. A failed request
 * is only repeated with the next `attempt`.
 */
export function findDueOffers(
  requests: ItineraryOfferRequest[],
  itineraryIds: string[],
  { key, attempt, cancelledIds, isOpening }: ScreenNow,
): Record<OfferQuestion['occasion'], string[]> {
  const getOccasion = (id: string) => {
    const known = requests.find((entry) => entry.itineraryId === id && isSamePriceKey(entry, key));
    if (!known || (isOpening && known.state !== State.Success)) return 'first';
    const isNextTry = known.question.attempt !== attempt;
    if (isNextTry && isMissing(known)) return 'first';
    const runsOtherwise = known.question.cancelledIds.includes(id) !== cancelledIds.includes(id);
    const isOld = isOpening || runsOtherwise || Date.now() - known.question.askedAt > LIFETIME;
    return isOld || (isNextTry && known.hasKeptOld) ? 'renewal' : undefined;
  };
  const due = groupBy(itineraryIds, getOccasion);
  const [first = [], renewal = []] = [due.get('first'), due.get('renewal')];
  const unready = requests.filter(wantsRetry).map(({ itineraryId }) => itineraryId);
  return { first, renewal, retry: unready.filter((id) => ![...first, ...renewal].includes(id)) };
}
