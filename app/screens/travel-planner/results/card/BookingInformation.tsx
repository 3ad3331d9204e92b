import { useEffect } from 'react';
import { isCancelled } from '../../../../core/travel/itineraryPredicates';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import { ColorInlineLoader } from '../../../../design-system/InlineLoaders';
import {
  ArrowRightOutline24Icon,
  InformationOutline24Icon,
  WarningOutline24Icon,
} from '../../../../design-system/icons';
import { useTheme } from '../../../../design-system/OrbelProvider';
import { Text } from '../../../../design-system/Text';
import { isExternalBookable, isFullyBookable, isPartiallyBookable } from '../../../booking/offers/Bookability';
import { type ItineraryOffer, isItineraryOfferFullyBookable } from '../../../booking/offers/ItineraryOffer';
import type { ItineraryOfferRemoteData } from '../../../booking/offers/ItineraryOfferProvider';
import type { ItineraryV2 } from '../../api/itineraryV2';
import { travelPlannerTexts } from '../travelPlannerTexts';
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
  if (data.type !== 'success') return travelPlannerTexts('ticket_purchase_not_available');
  return isItineraryOfferFullyBookable(data.offer) ? getFromPriceLabel(data.offer) : undefined;
}

/** What the journey costs, and whether it can be bought. */
export function BookingInformation({
  itinerary,
  itineraryOfferRemoteData,
  isFullyCancelledItinerary,
  onBuyPressed,
  onAccessibilityLabelPrice,
}: BookingInformationProps) {
  const spokenPrice = getSpokenPrice(itineraryOfferRemoteData);
  useEffect(() => {
    if (spokenPrice) onAccessibilityLabelPrice(spokenPrice);
  }, [spokenPrice, onAccessibilityLabelPrice]);

  switch (itineraryOfferRemoteData.type) {
    case 'not-found':
      return null;
    case 'loading':
      return <Button variant="ghost" size="sm" isDisabled isLoading alignSelf="flex-start" />;
    case 'failure':
      return <PurchaseNotAvailableText text={travelPlannerTexts('ticket_purchase_not_available')} />;
    case 'success': {
      const { offer } = itineraryOfferRemoteData;
      return (
        <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" gap={1}>
          <PriceButton onPress={onBuyPressed} itineraryOffer={offer} isFullyCancelled={isFullyCancelledItinerary} />
          <BookabilityInformation itinerary={itinerary} itineraryOffer={offer} />
        </Box>
      );
    }
  }
}

export function getBookabilitySummary({ bookability }: ItineraryOffer): string {
  const notAvailable = travelPlannerTexts('ticket_purchase_not_available');
  if (isExternalBookable(bookability)) return bookability.externalLink?.description ?? notAvailable;
  if (isPartiallyBookable(bookability)) return travelPlannerTexts('ticket_purchase_partially_available');
  return bookability.summary ?? (isFullyBookable(bookability) ? travelPlannerTexts('travel_details') : notAvailable);
}

interface BookabilityInformationProps {
  itinerary: ItineraryV2;
  itineraryOffer: ItineraryOffer;
}

function BookabilityInformation({ itinerary, itineraryOffer }: BookabilityInformationProps) {
  const { spacing } = useTheme();
  const { bookability } = itineraryOffer;
  const text = getBookabilitySummary(itineraryOffer);
  const color = isCancelled(itinerary) ? 'dimGrey' : 'darkGrey';
  if (isFullyBookable(bookability)) {
    return (
      <Text variant="sm" color={color}>
        {text} →
      </Text>
    );
  }
  if (isPartiallyBookable(bookability)) {
    return (
      <Box flexDirection="row" alignItems="center" flexShrink={1} gap={0.5}>
        <InformationOutline24Icon color="brightRed" />
        <Text variant="sm" color={color} flexShrink={1}>
          {text}
        </Text>
        <ArrowRightOutline24Icon />
      </Box>
    );
  }
  if (bookability.type === 'RETRYABLE_ERROR') return <ColorInlineLoader height={spacing[3]} />;
  return <PurchaseNotAvailableText text={text} color={color} />;
}

const PurchaseNotAvailableText = ({ text, color = 'darkGrey' }: { text: string; color?: 'dimGrey' | 'darkGrey' }) => (
  <Box flexDirection="row" alignItems="center" flexShrink={1} gap={0.5}>
    <WarningOutline24Icon />
    <Text variant="sm" color={color} flexShrink={1}>
      {text}
    </Text>
  </Box>
);
