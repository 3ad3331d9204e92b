import { Currency } from '../../../core/formatting/Currency';
import { durationToMinutes } from '../../../core/formatting/durations';
import { hasRailReplacementBus, isCancelled } from '../../legs/itineraryPredicates';
import { isPublicTransportLeg } from '../../legs/legPredicates';
import { type ItineraryOffer, isItineraryOfferFullyBookable } from '../../offers/ItineraryOffer';
import { ValueTag } from '../../offers/ValueTag';
import { itineraryRules } from '../itineraryRules';
import type { ItineraryV2 } from '../itineraryV2';

export interface ItineraryWithValueTags {
  itinerary: ItineraryV2;
  valueTags: ValueTag[];
  /** Sets the entry apart from others in the same list. */
  type: 'itinerary';
}

/** Finds the itineraries that deserve a tag. */
type Rule = (itineraries: ItineraryV2[], offers: ItineraryOffer[]) => ItineraryV2[];

/** The lowest value if it beats the next one by at least `leastDifference`. */
function findClearLowest(values: number[], leastDifference: number): number | undefined {
  const [lowest, next] = [...new Set(values)].sort((a, b) => a - b);
  return lowest !== undefined && next !== undefined && lowest + leastDifference <= next ? lowest : undefined;
}

const permits = ({ permittedValueTags = [] }: ItineraryV2, tag: ValueTag) => permittedValueTags.includes(tag);

const findFastest: Rule = (itineraries) => {
  const getMinutes = ({ totalDuration }: ItineraryV2) => durationToMinutes(totalDuration);
  const shortest = findClearLowest(itineraries.map(getMinutes), itineraryRules.leastMinutesSaved);
  return itineraries.filter((itinerary) => getMinutes(itinerary) === shortest);
};

const findCheapest: Rule = (itineraries, offers) => {
  const bookable = offers.filter(isItineraryOfferFullyBookable);
  const prices = bookable.flatMap(({ minimumPrice }) => (minimumPrice ? [minimumPrice.value] : []));
  const currency = bookable[0]?.minimumPrice?.currency ?? Currency.NOK;
  const lowest = findClearLowest(prices, itineraryRules.leastPriceDifference[currency] ?? 0);
  if (lowest === undefined) return [];
  const ids = bookable
    .filter(({ minimumPrice }) => minimumPrice?.value === lowest)
    .map(({ itineraryId }) => itineraryId);
  return itineraries.filter(({ id }) => ids.includes(id));
};

const findDirect: Rule = (itineraries) => {
  const direct = itineraries.filter(({ legs }) => legs.filter(isPublicTransportLeg).length === 1);
  return direct.length === itineraries.length ? [] : direct;
};

/** If a journey that earns the tag isn't permitted to carry it, no journey gets the tag. */
const unlessOneIsForbidden =
  (tag: ValueTag, rule: Rule): Rule =>
  (itineraries, offers) => {
    const found = rule(itineraries, offers);
    return found.every((itinerary) => permits(itinerary, tag)) ? found : [];
  };

const rules: Partial<Record<ValueTag, Rule>> = {
  [ValueTag.FASTEST]: unlessOneIsForbidden(ValueTag.FASTEST, findFastest),
  [ValueTag.CHEAPEST]: unlessOneIsForbidden(ValueTag.CHEAPEST, findCheapest),
  [ValueTag.DIRECT]: unlessOneIsForbidden(ValueTag.DIRECT, findDirect),
  [ValueTag.NIGHT_TRAIN]: (itineraries) => itineraries.filter((one) => permits(one, ValueTag.NIGHT_TRAIN)),
};

const discountTags: readonly ValueTag[] = [
  ValueTag.TAVO_BUS_SPECIAL_OFFER,
  ValueTag.TAVO_TRAIN_SPECIAL_OFFER,
  ValueTag.TAVO_TRAIN_FAMILY_DISCOUNT,
  ValueTag.IMS_NDS_PROMOTION_CODE,
  ValueTag.IMS_NDS_CORPORATE_CODE,
];

export const hasDiscountValueTag = (tag?: ValueTag | null): boolean =>
  tag === ValueTag.SPECIAL_OFFER || (tag !== undefined && tag !== null && discountTags.includes(tag));

const withTag = (tags: ValueTag[], tag?: ValueTag) => (tag && !tags.includes(tag) ? [...tags, tag] : tags);

function applyTag(entries: ItineraryWithValueTags[], tag: ValueTag, offers: ItineraryOffer[]) {
  const rule = rules[tag];
  if (rule) {
    const tagged = new Set(
      rule(
        entries.map(({ itinerary }) => itinerary),
        offers,
      ),
    );
    return entries.map((entry) =>
      tagged.has(entry.itinerary) ? { ...entry, valueTags: withTag(entry.valueTags, tag) } : entry,
    );
  }
  if (!hasDiscountValueTag(tag)) return entries;
  return entries.map((entry) => {
    const discount = discountTags.find((one) => permits(entry.itinerary, one));
    return { ...entry, valueTags: withTag(entry.valueTags, discount) };
  });
}

/** Tags what stands out. Tags that a third of the list would carry are removed. */
export function populateItinerariesWithTags(
  itineraries: ItineraryV2[],
  tags: (ValueTag | null | undefined)[],
  offers: ItineraryOffer[],
): ItineraryWithValueTags[] {
  const entries = tags.reduce<ItineraryWithValueTags[]>(
    (list, tag) => (tag ? applyTag(list, tag, offers) : list),
    itineraries.map((itinerary) => ({ itinerary, valueTags: [], type: 'itinerary' })),
  );
  return getItinerariesWithValueTagsByRules(entries, offers);
}

/** Removes tags from journeys that don't run as planned or can't be bought here. */
function getItinerariesWithValueTagsByRules(
  entries: ItineraryWithValueTags[],
  offers: ItineraryOffer[],
): ItineraryWithValueTags[] {
  const bookableIds = new Set(offers.filter(isItineraryOfferFullyBookable).map(({ itineraryId }) => itineraryId));
  return removeTagsIfTooManyPresent(entries).map((entry) => {
    const { itinerary } = entry;
    const isPlain = isCancelled(itinerary) || hasRailReplacementBus(itinerary) || !bookableIds.has(itinerary.id);
    return isPlain ? { ...entry, valueTags: [] } : entry;
  });
}

function removeTagsIfTooManyPresent(entries: ItineraryWithValueTags[]): ItineraryWithValueTags[] {
  const tooFrequent: ValueTag[] = [ValueTag.CHEAPEST, ValueTag.FASTEST].filter(
    (tag) => entries.filter(({ valueTags }) => valueTags.includes(tag)).length >= entries.length / 3,
  );
  return entries.map((entry) => ({
    ...entry,
    valueTags: entry.valueTags.filter((tag) => !tooFrequent.includes(tag)),
  }));
}
