import { GreyLine } from '../../../components/layout/GreyLine';
import { Box } from '../../../design-system/Box';
import { PersonOutline18Icon } from '../../../design-system/icons';
import { PressableCard } from '../../../design-system/PressableCard';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { Text } from '../../../design-system/Text';
import type { TaxiOffer } from '../../../travel/taxi/taxiOffer';
import { taxiTexts } from '../taxiTexts';
import { CompanyRatingStars } from './CompanyRatingStars';
import { getSpokenOffer, type OfferItemProps } from './offerItem';
import { taxiOfferTexts } from './taxiOfferTexts';

interface RatingOfferItemProps extends OfferItemProps {
  maxNumberOfPassengersInTaxi: string;
}

/** A taxi company with its rating and price. */
export const RatingOfferItem = ({ offer, onPress, isSelected, maxNumberOfPassengersInTaxi }: RatingOfferItemProps) => (
  <Box flexDirection="row">
    <PressableCard
      variant="floating"
      accessibilityLabel={getSpokenOffer(offer, isSelected)}
      onPress={() => onPress(offer)}
      padding={2}
    >
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap={1}>
        <Text variant="sm" fontWeight="bold">
          {offer.companyDetails.name}
        </Text>
        <Box flexDirection="row" alignItems="center" gap={0.5}>
          <PersonOutline18Icon />
          <Text variant="xs">1-{maxNumberOfPassengersInTaxi}</Text>
        </Box>
      </Box>
      {offer.averageRating && offer.totalRatings ? (
        <CompanyRatingStars starRating={offer.averageRating} totalRating={offer.totalRatings} />
      ) : null}
      <GreyLine style={{ marginVertical: 12 }} />
      <Text variant="sm">
        {taxiOfferTexts('maxprice')}{' '}
        <Text fontWeight="bold">{taxiTexts('price_confirmation_screen')(String(offer.amount))}</Text>
      </Text>
      <PercentageBelowMaxPrice percentage={offer.percentageBelowMaxPrice} />
      {offer.message ? (
        <Box marginTop={2}>
          <StaticAlert variant="warning">{offer.message}</StaticAlert>
        </Box>
      ) : null}
    </PressableCard>
  </Box>
);

function PercentageBelowMaxPrice({ percentage }: { percentage: TaxiOffer['percentageBelowMaxPrice'] }) {
  if (percentage === undefined) return null;
  return (
    <Text variant="xs" marginTop={0.5}>
      {percentage === 0
        ? taxiOfferTexts('zero_percentage_below_max_price')
        : `${percentage}% ${taxiOfferTexts('percentage_below_max_price')}`}
    </Text>
  );
}
