import type { NavigatedFrom } from '../../../core/navigation/NavigatedFrom';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import {
  isItineraryOfferExternalBookable,
  isItineraryOfferFullyBookable,
  isItineraryOfferPartiallyBookable,
} from '../../../travel/offers/ItineraryOffer';
import type { ItineraryOfferRemoteData } from '../../../travel/offers/ItineraryOfferProvider';
import type { RoundTripDirection } from '../../../travel/search/useOpenItinerary';
import { ExternallyBookableFooter } from './ExternallyBookableFooter';
import { LoadingFooter } from './LoadingFooter';
import { PriceMissingFooter } from './PriceMissingFooter';
import { PurchaseAvailableFooter } from './PurchaseAvailableFooter';
import { PurchaseAvailableV2Footer } from './PurchaseAvailableV2Footer';
import { PurchaseNotAvailableFooter } from './PurchaseNotAvailableFooter';

interface ItineraryDetailsFooterProps {
  itinerary: ItineraryV2;
  itineraryOfferRemoteData: ItineraryOfferRemoteData;
  disabled?: boolean | undefined;
  roundTripDirection?: RoundTripDirection;
  /** The screen that the details were opened from. */
  navigatedFrom?: NavigatedFrom | undefined;
}

/** Whether and how a journey can be bought, with its price. */
export function ItineraryDetailsFooter({ itineraryOfferRemoteData, ...purchase }: ItineraryDetailsFooterProps) {
  if (itineraryOfferRemoteData.type === 'loading') return <LoadingFooter />;
  if (itineraryOfferRemoteData.type === 'failure' && itineraryOfferRemoteData.isUnanswered)
    return <PriceMissingFooter />;
  if (itineraryOfferRemoteData.type !== 'success') return <PurchaseNotAvailableFooter />;
  const { offer } = itineraryOfferRemoteData;
  if (isItineraryOfferFullyBookable(offer) || isItineraryOfferPartiallyBookable(offer)) {
    return offer.shouldShowNewDesign ? (
      <PurchaseAvailableV2Footer offer={offer} {...purchase} />
    ) : (
      <PurchaseAvailableFooter offer={offer} {...purchase} />
    );
  }
  return isItineraryOfferExternalBookable(offer) && offer.bookability.externalLink ? (
    <ExternallyBookableFooter bookability={offer.bookability} />
  ) : (
    <PurchaseNotAvailableFooter />
  );
}
