import { getPriceString } from '../../../../core/formatting/money';
import { Button } from '../../../../design-system/Button';
import { KlippekortOutline24Icon, LadderfareOutline24Icon } from '../../../../design-system/icons';
import { isBookable, isFullyBookable, isPartiallyBookable } from '../../../../travel/offers/Bookability';
import {
  type ItineraryOffer,
  isItineraryOfferRollingDiscountDiscounted,
  isItineraryOfferStepfareDiscounted,
} from '../../../../travel/offers/ItineraryOffer';
import { searchResultTexts } from '../searchResultTexts';

/** For example "Fra 249 kr"; undefined for an offer without a price. */
function getFromPriceLabel({ minimumPrice }: ItineraryOffer): string | undefined {
  const price = minimumPrice && getPriceString(minimumPrice, true);
  return price ? `${searchResultTexts('from')} ${price}` : undefined;
}

/** The button's label. Some offers have a text instead of a price. */
export function getPriceButtonLabel(offer: ItineraryOffer): string | undefined {
  const { type, description } = offer.bookability;
  return type === 'FULLY_BOOKABLE_FLEX_TICKET' || type === 'NO_INITIAL_PRICE' ? description : getFromPriceLabel(offer);
}

interface OfferButtonProps {
  onPress: () => void;
  itineraryOffer: ItineraryOffer;
}

interface PriceButtonProps extends OfferButtonProps {
  isFullyCancelled: boolean;
}

/** The lowest price, or the offer's text instead. Pressing it opens the journey. */
export function PriceButton({ isFullyCancelled, ...props }: PriceButtonProps) {
  const { itineraryOffer: offer } = props;
  if (isFullyCancelled) return <DefaultPriceButton {...props} isFullyCancelled />;
  const { type } = offer.bookability;
  if (type === 'FULLY_BOOKABLE_FLEX_TICKET') return <FlexPriceButton {...props} />;
  if (type === 'NO_INITIAL_PRICE') return <ShowPriceButton {...props} />;
  const isDiscounted = isItineraryOfferStepfareDiscounted(offer) || isItineraryOfferRollingDiscountDiscounted(offer);
  if (isDiscounted && isBookable(offer.bookability)) return <LadderfareButton {...props} />;
  const isForOtherRegion = type === 'BOOKABLE_WITH_NORWEGIAN_REGION' || type === 'BOOKABLE_WITH_SWEDISH_REGION';
  if (isForOtherRegion || type === 'NOT_BOOKABLE_FLEX_TICKET') return null;
  return <DefaultPriceButton {...props} isFullyCancelled={false} />;
}

function DefaultPriceButton({ onPress, itineraryOffer, isFullyCancelled }: PriceButtonProps) {
  const { bookability, minimumPrice } = itineraryOffer;
  const label = getFromPriceLabel(itineraryOffer);
  if (!label || !minimumPrice || minimumPrice.value < 0 || !isBookable(bookability)) return null;
  const isPartial = isPartiallyBookable(bookability);
  return (
    <Button
      variant={isPartial || isFullyCancelled ? 'tertiary' : 'secondary'}
      size="sm"
      accessible={false}
      isDisabled={!isPartial && !isFullyBookable(bookability)}
      onPress={onPress}
    >
      {label}
    </Button>
  );
}

function FlexPriceButton({ onPress, itineraryOffer: { bookability } }: OfferButtonProps) {
  if (!bookability.description) return null;
  return (
    <Button variant="secondary" size="sm" accessible={false} leftIcon={<KlippekortOutline24Icon />} onPress={onPress}>
      {bookability.description}
    </Button>
  );
}

function ShowPriceButton({ onPress, itineraryOffer: { bookability } }: OfferButtonProps) {
  if (!bookability.description) return null;
  return (
    <Button variant="tertiary" size="sm" accessible={false} onPress={onPress}>
      {bookability.description}
    </Button>
  );
}

function LadderfareButton({ onPress, itineraryOffer }: OfferButtonProps) {
  const label = getFromPriceLabel(itineraryOffer);
  if (!label) return null;
  return (
    <Button
      variant="secondary"
      size="sm"
      accessible={false}
      leftIcon={<LadderfareOutline24Icon color="darkTeal" />}
      onPress={onPress}
    >
      {label}
    </Button>
  );
}
