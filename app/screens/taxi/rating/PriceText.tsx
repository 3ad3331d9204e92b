import { Text } from '../../../design-system/Text';
import type { TaxiRatingDetails } from '../../../travel/taxi/taxiTrip';
import { taxiTexts } from '../taxiTexts';
import { ratingTexts } from './ratingTexts';

/** The price of the ride, and the saving compared with the maximum price. */
export function PriceText({ missingRating }: { missingRating: TaxiRatingDetails }) {
  const { offerPriceInKroner: highest = 0, finalPriceInKroner: paid = 0 } = missingRating;
  if (highest <= 0 || paid <= 0) return null;
  return (
    <Text variant="sm" color="white" textAlign="center">
      {`${taxiTexts('you_payed')} `}
      <Text fontWeight="bold">{`${ratingTexts('price_in_kr')(paid)} `}</Text>
      {ratingTexts('for_the_trip')}
      {highest > paid ? ', ' : '.'}
      {highest > paid ? <Text fontWeight="bold">{ratingTexts('price_in_kr')(highest - paid)}</Text> : null}
      {highest > paid ? ` ${ratingTexts('under_maxprice')}.` : ''}
    </Text>
  );
}
