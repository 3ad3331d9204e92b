import { groupBy } from '../../core/decoding/groupBy';
import { isRetryable } from './Bookability';
import {
  type ItineraryOfferRequest,
  type OfferQuestion,
  ItineraryOfferRequestState as State,
} from './offerContextReducer';
import { isSamePriceKey, type PriceKey } from './priceKey';

/** Milliseconds after which a journey may cost something else, or be sold out. */
const LIFETIME = 10 * 60_000;

const isMissing = ({ state }: ItineraryOfferRequest) => state !== State.Loading && state !== State.Success;
const wantsRetry = (entry: ItineraryOfferRequest) =>
  entry.state === State.Success && isRetryable(entry.itineraryOffer.bookability);

interface ScreenNow extends Pick<OfferQuestion, 'attempt' | 'cancelledIds'> {
  key: PriceKey;
  isOpening: boolean;
}

/**
 * Which prices of these journeys are to be asked for now, and how: all of them for a screen that opens. After a failure nothing
 * is, until the app calls for another try.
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
