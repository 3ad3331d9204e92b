import { useEffect } from 'react';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { isFullyBookable, isPartiallyBookable, isRetryable } from '../../../../travel/offers/Bookability';
import type { ItineraryOfferRemoteData } from '../../../../travel/offers/ItineraryOfferProvider';
import { searchResultTexts } from '../searchResultTexts';
import { BookabilityInformation, PurchaseNotAvailableText, useBookabilitySummary } from './BookabilityInformation';
import { getPriceButtonLabel, PriceButton } from './PriceButton';

interface BookingInformationProps {
  itinerary: ItineraryV2;
  itineraryOfferRemoteData: ItineraryOfferRemoteData;
  isFullyCancelledItinerary: boolean;
  onBuyPressed: () => void;
  /** Receives the price as text for the card's accessibility label. */
  onAccessibilityLabelPrice: (price: string) => void;
}

/** The price and status as a screen reader says them; empty while the price loads. */
function useSpokenPrice(data: ItineraryOfferRemoteData): string {
  const offer = data.type === 'success' ? data.offer : undefined;
  const summary = useBookabilitySummary(offer);
  if (data.type === 'failure') return summary;
  if (!offer || isRetryable(offer.bookability)) return '';
  const price = getPriceButtonLabel(offer);
  if (isFullyBookable(offer.bookability)) return price ?? summary;
  return price && isPartiallyBookable(offer.bookability) ? `${price}. ${summary}` : summary;
}

/** Height of a small button, so that the card doesn't grow when the price arrives. */
const ROW_HEIGHT = 36;

/** What the journey costs, and whether it can be bought. */
export function BookingInformation({
  itinerary,
  itineraryOfferRemoteData: data,
  isFullyCancelledItinerary,
  onBuyPressed,
  onAccessibilityLabelPrice,
}: BookingInformationProps) {
  const spokenPrice = useSpokenPrice(data);
  useEffect(() => onAccessibilityLabelPrice(spokenPrice), [spokenPrice, onAccessibilityLabelPrice]);
  return (
    <Box
      flex={1}
      minHeight={ROW_HEIGHT}
      flexDirection="row"
      flexWrap="wrap"
      alignContent="center"
      alignItems="center"
      justifyContent="space-between"
      gap={1}
    >
      {data.type === 'loading' && <Button variant="ghost" size="sm" accessible={false} isDisabled isLoading />}
      {data.type === 'failure' && (
        <PurchaseNotAvailableText text={searchResultTexts('ticket_purchase_not_available')} />
      )}
      {data.type === 'success' && (
        <>
          <PriceButton
            onPress={onBuyPressed}
            itineraryOffer={data.offer}
            isFullyCancelled={isFullyCancelledItinerary}
          />
          <BookabilityInformation itinerary={itinerary} itineraryOffer={data.offer} />
        </>
      )}
    </Box>
  );
}
