import { LogSource } from '../../core/logging/LogSource';
import { remoteLogger } from '../../core/logging/remoteLogger';
import type { PriceConfiguration, SegmentOffers } from '../offers/SegmentOffers';

/** The cheapest ticket on sale, or of all if everything is sold out. */
export function checkThatPriceConfigurationExistAndReturnCheapest(
  segmentOffer: Pick<SegmentOffers, 'priceConfigurations'>,
): PriceConfiguration {
  const { priceConfigurations } = segmentOffer;
  const onSale = priceConfigurations.filter(({ soldOut }) => !soldOut);
  const candidates = onSale.length > 0 ? onSale : [...priceConfigurations];
  const [cheapest] = candidates.sort((one, other) => one.totalPrice.value - other.totalPrice.value);
  if (cheapest) return cheapest;
  const message = 'Empty PriceConfigurations';
  remoteLogger.error(LogSource.MULTIMODAL_TICKET, message, { segmentOffer });
  throw new Error(message);
}
