import { Box } from '../../../../design-system/Box';
import { RadioCard } from '../../../../design-system/RadioCard';
import { Text } from '../../../../design-system/Text';
import { getSignedPriceString } from '../../../../travel/offers/getSignedPriceString';
import { hasSeatMap, isOnSeatMap } from '../../../../travel/offers/hasSeatMap';
import type { AccommodationOnLeg, LegInGroup } from '../../../../travel/offers/LegInGroup';
import { bookingStackTexts } from '../bookingStackTexts';
import { AccommodationSellingPoints } from './AccommodationSellingPoints';
import { AddSleepingCompartment } from './AddSleepingCompartment';
import { PlaceSelectionChoices } from './PlaceSelectionChoices';
import { SeatSelection } from './seats/SeatSelection';

interface AccommodationCardProps {
  legId: string;
  leg: LegInGroup;
  accommodationOnLeg: AccommodationOnLeg;
  /** Whether this accommodation is chosen on the leg, or is about to be. */
  isSelected: boolean;
  onChoose: () => void;
}

/** One kind of accommodation on a leg. Its details stand outside the card so that screen readers can reach them. */
export function AccommodationCard({ legId, leg, accommodationOnLeg, isSelected, onChoose }: AccommodationCardProps) {
  const { name, description, price, soldOut = false } = accommodationOnLeg;
  const priceText = soldOut
    ? bookingStackTexts('sold_out')
    : price?.value
      ? getSignedPriceString(price)
      : bookingStackTexts('included_in_ticket');
  const color = soldOut ? 'dimGrey' : 'darkGrey';
  return (
    <Box>
      <RadioCard
        variant="floating"
        isSelected={isSelected}
        isDisabled={soldOut}
        onChange={onChoose}
        accessibilityLabel={[name, priceText, description].filter(Boolean).join('. ')}
      >
        <Box flexDirection="row" justifyContent="space-between" gap={2}>
          <Text variant="md" fontWeight="bold" color={color} flexShrink={1}>
            {name}
          </Text>
          <Text variant="md" color={color} flexShrink={0}>
            {priceText}
          </Text>
        </Box>
        {description && (
          <Box marginTop={1}>
            <AccommodationSellingPoints sellingPoints={[{ description }]} isSoldOut={soldOut} />
          </Box>
        )}
      </RadioCard>
      <SeatSelection
        legId={legId}
        leg={leg}
        accommodationOnLeg={accommodationOnLeg}
        isSelected={isSelected}
        isSeatMapAvailable={hasSeatMap(accommodationOnLeg) && isOnSeatMap(leg)}
      />
      <PlaceSelectionChoices legId={legId} accommodationOnLeg={accommodationOnLeg} isSelected={isSelected} />
      {isSelected && <AddSleepingCompartment legId={legId} selectedAccommodation={accommodationOnLeg} />}
    </Box>
  );
}
