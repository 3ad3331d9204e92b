import { useEffect } from 'react';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { isItineraryOfferFullyBookable } from '../../../../travel/offers/ItineraryOffer';
import type { ItineraryOfferRemoteData } from '../../../../travel/offers/ItineraryOfferProvider';
import { searchResultTexts } from '../searchResultTexts';
import { BookabilityInformation, PurchaseNotAvailableText } from './BookabilityInformation';
import { getFromPriceLabel, PriceButton } from './PriceButton';

interface BookingInformationProps {
  itinerary: ItineraryV2;
  itineraryOfferRemoteData: ItineraryOfferRemoteData;
  isFullyCancelledItinerary: boolean;
  onBuyPressed: () => void;
  /** Gets the price part of what a screen reader says. */
  onAccessibilityLabelPrice: (price: string) => void;
}

function getSpokenPrice(data: ItineraryOfferRemoteData): string | undefined {
  if (data.type !== 'success') return searchResultTexts('ticket_purchase_not_available');
  return isItineraryOfferFullyBookable(data.offer) ? getFromPriceLabel(data.offer) : undefined;
}

/** A small button's height: the card doesn't grow when its price comes. */
const ROW_HEIGHT = 36;

/** What the journey costs, and whether it can be bought. */
export function BookingInformation({
  itinerary,
  itineraryOfferRemoteData: data,
  isFullyCancelledItinerary,
  onBuyPressed,
  onAccessibilityLabelPrice,
}: BookingInformationProps) {
  const spokenPrice = getSpokenPrice(data);
  useEffect(() => {
    if (spokenPrice) onAccessibilityLabelPrice(spokenPrice);
  }, [spokenPrice, onAccessibilityLabelPrice]);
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
