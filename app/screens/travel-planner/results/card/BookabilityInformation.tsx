import { Box } from '../../../../design-system/Box';
import { ColorInlineLoader } from '../../../../design-system/InlineLoaders';
import {
  ArrowRightOutline24Icon,
  InformationOutline24Icon,
  WarningOutline24Icon,
} from '../../../../design-system/icons';
import { useTheme } from '../../../../design-system/OrbelProvider';
import { Text } from '../../../../design-system/Text';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { isCancelled } from '../../../../travel/legs/itineraryPredicates';
import { isExternalBookable, isFullyBookable, isPartiallyBookable } from '../../../../travel/offers/Bookability';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import { searchResultTexts } from '../searchResultTexts';

export function useBookabilitySummary(offer: ItineraryOffer | undefined): string {
  const notAvailable = searchResultTexts('ticket_purchase_not_available');
  if (!offer) return notAvailable;
  const { bookability } = offer;
  if (isExternalBookable(bookability)) return bookability.externalLink?.description ?? notAvailable;
  if (isPartiallyBookable(bookability)) return searchResultTexts('ticket_purchase_partially_available');
  return bookability.summary ?? (isFullyBookable(bookability) ? searchResultTexts('travel_details') : notAvailable);
}

interface BookabilityInformationProps {
  itinerary: ItineraryV2;
  itineraryOffer: ItineraryOffer;
}

/** Whether and how the journey can be bought. */
export function BookabilityInformation({ itinerary, itineraryOffer }: BookabilityInformationProps) {
  const { spacing } = useTheme();
  const { bookability } = itineraryOffer;
  const text = useBookabilitySummary(itineraryOffer);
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

interface PurchaseNotAvailableTextProps {
  text: string;
  color?: 'dimGrey' | 'darkGrey';
}

export const PurchaseNotAvailableText = ({ text, color = 'darkGrey' }: PurchaseNotAvailableTextProps) => (
  <Box flexDirection="row" alignItems="center" flexShrink={1} gap={0.5}>
    <WarningOutline24Icon />
    <Text variant="sm" color={color} flexShrink={1}>
      {text}
    </Text>
  </Box>
);
