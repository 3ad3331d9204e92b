import type { CurrencyAmountWithoutTax } from '../../../../core/formatting/Currency';
import { getPriceString } from '../../../../core/formatting/money';
import type {
  ConnectedSegmentOffer,
  PriceConfiguration,
  PriceConfigurationGroup,
} from '../../../../travel/offers/SegmentOffers';
import type { BookedSegment } from '../../../../travel/orders/journeyRecords';
import { getTotalPriceWithFromString } from '../../../../travel/orders/segments';
import { bookingTexts } from '../bookingTexts';

/** What is needed of a ticket to get its price. */
export type Priced = Pick<PriceConfiguration, 'id' | 'totalPrice'>;
type Identified = Pick<PriceConfiguration, 'id'>;
type ConnectedPriceConfiguration = ConnectedSegmentOffer['connectedPriceConfigurations'][number];
interface BookedJourney {
  segments: { priceConfiguration: Pick<BookedSegment['priceConfiguration'], 'id'> }[];
}

const findIn = ({ connectedPriceConfigurations }: ConnectedSegmentOffer, { id }: Identified) =>
  connectedPriceConfigurations.find((entry) => entry.id === id);

const getRelevantConnectedSegmentOffers = (
  priceConfiguration: Identified,
  connectedSegmentOffers: ConnectedSegmentOffer[],
): ConnectedSegmentOffer[] => connectedSegmentOffers.filter((offer) => findIn(offer, priceConfiguration));

/** Offers that also contain the tickets chosen on earlier segments. The first one is used. */
const getActiveConnectedSegmentOffersForPriceConfig = (
  priceConfiguration: Identified,
  connectedSegmentOffers: ConnectedSegmentOffer[],
  { segments }: BookedJourney,
  segmentIndex: number,
): ConnectedSegmentOffer[] =>
  getRelevantConnectedSegmentOffers(priceConfiguration, connectedSegmentOffers).filter((offer) =>
    segments.slice(0, segmentIndex).every((earlier) => findIn(offer, earlier.priceConfiguration)),
  );

const getConnectedPriceConfiguration = (
  priceConfiguration: Identified,
  ...[offers, journey, segmentIndex]: [ConnectedSegmentOffer[], BookedJourney, number]
): ConnectedPriceConfiguration | undefined => {
  const [offer] = getActiveConnectedSegmentOffersForPriceConfig(priceConfiguration, offers, journey, segmentIndex);
  return offer && findIn(offer, priceConfiguration);
};

const getPrice = ({ totalPrice }: Priced, connected?: ConnectedPriceConfiguration): CurrencyAmountWithoutTax =>
  connected?.price ?? totalPrice;

/** What a ticket costs on a segment, given the tickets that were chosen before. */
export const getPriceForPriceConfiguration = (
  priceConfiguration: Priced,
  connectedSegmentOffers: ConnectedSegmentOffer[],
  singleJourney: BookedJourney,
  segmentIndex: number,
): CurrencyAmountWithoutTax =>
  getPrice(
    priceConfiguration,
    segmentIndex === 0
      ? undefined
      : getConnectedPriceConfiguration(priceConfiguration, connectedSegmentOffers, singleJourney, segmentIndex),
  );

type Group = Pick<PriceConfigurationGroup, 'priceConfigurationIds'>;

/** The groups that a segment offers. If the ticket before it forces the next one, only that ticket remains. */
export function filterOutConfigurationsIfSelectionIsForced<AnyGroup extends Group>(
  groups: AnyGroup[],
  connectedSegmentOffers: ConnectedSegmentOffer[],
  singleJourney: BookedJourney,
  segmentIndex: number,
): AnyGroup[] {
  const previous = singleJourney.segments[segmentIndex - 1]?.priceConfiguration;
  if (!previous) return groups;
  const [offer] = getActiveConnectedSegmentOffersForPriceConfig(
    previous,
    connectedSegmentOffers,
    singleJourney,
    segmentIndex,
  );
  const chain = offer?.connectedPriceConfigurations ?? [];
  const next = chain[chain.findIndex(({ id }) => id === previous.id) + 1];
  const group = next?.forced && groups.find(({ priceConfigurationIds }) => priceConfigurationIds.includes(next.id));
  return group ? [{ ...group, priceConfigurationIds: [next.id] }] : groups;
}

/** The lowest price of a group, or that it is sold out. Undefined for an empty group. */
export function getCheapestPriceStringForPriceConfigurationGroup(
  priceConfigurations: Priced[],
  connectedSegmentOffers: ConnectedSegmentOffer[],
  singleJourney: BookedJourney,
  segmentIndex: number,
  soldOut: boolean,
): string | undefined {
  if (soldOut) return bookingTexts('sold_out');
  const [first, ...others] = priceConfigurations.map((one) =>
    getPriceForPriceConfiguration(one, connectedSegmentOffers, singleJourney, segmentIndex),
  );
  if (!first) return undefined;
  const cheapest = others.reduce((best, price) => (price.value <= best.value ? price : best), first);
  return getTotalPriceWithFromString(others.length > 0, getPriceString(cheapest, true));
}

/** The price of an alternative: the extra cost over the selected one, or its full price if it is cheaper. */
export function getDisplayPlusPrice(
  price: CurrencyAmountWithoutTax,
  priceOfSelected: CurrencyAmountWithoutTax | undefined,
  isActive: boolean,
): string {
  if (isActive || !priceOfSelected || price.value < priceOfSelected.value) return getPriceString(price, true);
  return `+ ${getPriceString({ ...price, value: Math.round(price.value - priceOfSelected.value) }, true)}`;
}

const getSaving = ({ price, priceWithoutDiscount }: ConnectedPriceConfiguration): number | undefined =>
  priceWithoutDiscount && priceWithoutDiscount.value - price.value;

/** The message about the largest saving that a group's tickets give in combination with other segments. */
export function getTenMessage(
  priceConfigurations: Identified[],
  connectedSegmentOffers: ConnectedSegmentOffer[],
  singleJourney: BookedJourney,
  segmentIndex: number,
): string | undefined {
  const [first, ...others] = priceConfigurations
    .map((one) => getConnectedPriceConfiguration(one, connectedSegmentOffers, singleJourney, segmentIndex))
    .filter((entry) => entry !== undefined)
    .filter(({ description }) => description);
  return others.reduce((best, next) => {
    const [saved, more] = [best && getSaving(best), getSaving(next)];
    return saved !== undefined && more !== undefined && saved < more ? next : best;
  }, first)?.description;
}
