import { DialogBoxWithTwoButtons } from '../../components/dialogs/DialogBoxWithTwoButtons';
import { Text } from '../../design-system/Text';
import { isCancelled } from '../legs/itineraryPredicates';
import { isPublicTransportLeg } from '../legs/legPredicates';
import type { ItineraryOffer } from '../offers/ItineraryOffer';
import { SegmentBookingStatusType } from '../offers/SegmentBookingStatus';
import type { ItineraryV2 } from './itineraryV2';
import { partiallyBookableTexts as text } from './partiallyBookableTexts';

interface PartiallyBookableInfoBoxProps {
  isVisible: boolean;
  onContinue: () => void;
  onCancel: () => void;
  itinerary: ItineraryV2;
  itineraryOffer: ItineraryOffer;
}

/** Tells which legs the app can sell, before the traveller buys only a part of the journey. */
export const PartiallyBookableInfoBox = ({
  isVisible,
  onContinue,
  onCancel,
  itinerary,
  itineraryOffer,
}: PartiallyBookableInfoBoxProps) => (
  <DialogBoxWithTwoButtons
    isVisible={isVisible}
    onClose={onCancel}
    header={text('partially_bookable')}
    primaryButtonText={text('continue')}
    onPrimaryButtonPressed={onContinue}
    secondaryButtonText={text('cancel')}
    onSecondaryButtonPressed={onCancel}
  >
    <Text variant="sm" textAlign="center" marginTop={2}>
      {text('partially_bookable_description')(getBookableLegsText(itinerary, itineraryOffer))}
    </Text>
    <Text variant="sm" textAlign="center" marginTop={2}>
      {text(isCancelled(itinerary) ? 'rest_cancelled' : 'partially_buy')}
    </Text>
  </DialogBoxWithTwoButtons>
);

export function getBookableLegsText({ legs }: ItineraryV2, { segmentOffers }: ItineraryOffer): string {
  const phrases = legs
    .filter(isPublicTransportLeg)
    .filter(
      ({ id }) =>
        segmentOffers.find(({ legIds }) => legIds.includes(id))?.bookability.type === SegmentBookingStatusType.BOOKABLE,
    )
    .map(({ from, to }) => `${text('from_lower_case')} ${from.displayName} ${text('to_lower_case')} ${to.displayName}`);
  const last = phrases.at(-1) ?? '';
  return phrases.length > 1 ? `${phrases.slice(0, -1).join(', ')} ${text('and')} ${last}` : last;
}
