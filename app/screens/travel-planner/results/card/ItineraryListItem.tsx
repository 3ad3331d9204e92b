import { useState } from 'react';
import { DashedLine } from '../../../../components/DashedLine';
import {
  getBackgroundColorString,
  getMessageBoxTypeFromTravelPlanner,
  MessageBoxType,
} from '../../../../components/MessageBoxType';
import { getPriceString } from '../../../../core/formatting/money';
import { isFullyCancelled } from '../../../../core/travel/itineraryPredicates';
import { Badge } from '../../../../design-system/Badge';
import { Box } from '../../../../design-system/Box';
import { AltTransportFill18Icon } from '../../../../design-system/icons';
import { PressableCard } from '../../../../design-system/PressableCard';
import { Text } from '../../../../design-system/Text';
import { useItineraryOfferRemoteData } from '../../../booking/offers/ItineraryOfferProvider';
import type { Price, PriceConfigurationGroup } from '../../../booking/offers/SegmentOffers';
import type { ValueTag } from '../../../booking/offers/ValueTag';
import { hasDiscountValueTag } from '../../../booking/summary/value-tags/populateItinerariesWithTags';
import { ValueTagComponent } from '../../../booking/summary/value-tags/ValueTagComponent';
import type { ItineraryV2 } from '../../api/itineraryV2';
import type { ItineraryTag } from '../../api/plannerMessages';
import { getDurationString, isOnlyWalk } from '../../formatting/itineraryTimes';
import { BookingInformation } from './BookingInformation';
import { getItineraryDetailsAccessibilityLabel } from './cardTexts';
import { DepartureAndArrivalTime } from './DepartureAndArrivalTime';
import { DepartureInformation } from './DepartureInformation';
import { LineAndTransportModeInformation } from './LineAndTransportModeInformation';

interface ItineraryListItemProps {
  itinerary: ItineraryV2;
  valueTags: ValueTag[];
  onItinerarySelected: () => void;
}

/** One journey of the results. */
export function ItineraryListItem({ itinerary, valueTags, onItinerarySelected }: ItineraryListItemProps) {
  const { days, hours, minutes } = itinerary.totalDuration;
  const isCancelled = isFullyCancelled(itinerary);
  const itineraryOfferRemoteData = useItineraryOfferRemoteData(itinerary.id);
  const [spokenPrice, setSpokenPrice] = useState('');
  const groups =
    itineraryOfferRemoteData.type === 'success'
      ? itineraryOfferRemoteData.offer.segmentOffers.flatMap((segment) => segment.groups)
      : [];
  const discountTag = groups.map((group) => group.valueTagForGroup?.valueTagType).find(hasDiscountValueTag);
  const allTags = discountTag && !valueTags.includes(discountTag) ? [...valueTags, discountTag] : valueTags;
  return (
    <PressableCard
      variant="floating"
      onPress={onItinerarySelected}
      accessibilityLabel={getItineraryDetailsAccessibilityLabel(itinerary, spokenPrice)}
      padding={2}
      marginHorizontal={3}
      marginBottom={2}
    >
      {itinerary.tag && <ListItemBadgeWrapper itineraryTag={itinerary.tag} />}
      <ValueTagsComponent valueTags={allTags} />
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        <DepartureAndArrivalTime itinerary={itinerary} isItineraryCancelled={isCancelled} />
        {!isOnlyWalk(itinerary.legs) && !isCancelled && (
          <Text variant="sm">{getDurationString(days, hours, minutes)}</Text>
        )}
      </Box>
      <Box gap={1} marginTop={0.5}>
        <DepartureInformation itinerary={itinerary} />
        <LineAndTransportModeInformation itinerary={itinerary} />
      </Box>
      {!isOnlyWalk(itinerary.legs) && (
        <>
          <DashedLine style={{ marginVertical: 6 }} />
          {discountTag && <OriginalPriceWithoutDiscount groups={groups} />}
          <BookingInformation
            itinerary={itinerary}
            itineraryOfferRemoteData={itineraryOfferRemoteData}
            isFullyCancelledItinerary={isCancelled}
            onBuyPressed={onItinerarySelected}
            onAccessibilityLabelPrice={setSpokenPrice}
          />
        </>
      )}
    </PressableCard>
  );
}

function ValueTagsComponent({ valueTags }: { valueTags: ValueTag[] }) {
  if (valueTags.length === 0) return null;
  return (
    <Box position="absolute" right={0} flexDirection="row" gap={0.5} zIndex="docked" style={{ top: ON_THE_EDGE }}>
      {valueTags.map((tag) => (
        <ValueTagComponent key={tag} tag={tag} />
      ))}
    </Box>
  );
}

/** What it would cost without the discount. */
function OriginalPriceWithoutDiscount({ groups }: { groups: PriceConfigurationGroup[] }) {
  const getLowest = (prices: (Price | undefined)[]) =>
    prices.filter((price) => price !== undefined).sort((a, b) => a.value - b.value)[0];
  const original = getLowest(groups.map(({ originalPrice }) => originalPrice));
  const from = getLowest(groups.map(({ fromPrice }) => fromPrice));
  if (!original || !from || original.value <= from.value) return null;
  return (
    <Text variant="sm" textDecorationLine="line-through">
      {getPriceString(original, true)}
    </Text>
  );
}

/** From the card's content up to the middle of its upper border. */
const ON_THE_EDGE = -25;

const OUTLINED: MessageBoxType[] = [
  MessageBoxType.IMPORTANT_MESSAGE,
  MessageBoxType.ERROR,
  MessageBoxType.CRITICAL,
  MessageBoxType.INFOv2,
];

/** Sits on the card's upper edge. */
function ListItemBadgeWrapper({ itineraryTag }: { itineraryTag: ItineraryTag }) {
  const type = getMessageBoxTypeFromTravelPlanner(itineraryTag.type);
  return (
    <Box position="absolute" right={0} zIndex="docked" style={{ top: ON_THE_EDGE }}>
      {type === MessageBoxType.ALTERNATIVE_TRANSPORT ? (
        <Badge colorScheme="yellow" icon={<AltTransportFill18Icon />}>
          {itineraryTag.text}
        </Badge>
      ) : (
        <Badge colorScheme={getBackgroundColorString(type)} variant={OUTLINED.includes(type) ? 'outline' : 'solid'}>
          {itineraryTag.text}
        </Badge>
      )}
    </Box>
  );
}
