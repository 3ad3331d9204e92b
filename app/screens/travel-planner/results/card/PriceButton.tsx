import { getPriceString } from '../../../../core/formatting/money';
import { Button, type ButtonVariant, type IconElement } from '../../../../design-system/Button';
import { KlippekortOutline24Icon, LadderfareOutline24Icon } from '../../../../design-system/icons';
import { isBookable, isFullyBookable, isPartiallyBookable } from '../../../booking/offers/Bookability';
import {
  type ItineraryOffer,
  isItineraryOfferRollingDiscountDiscounted,
  isItineraryOfferStepfareDiscounted,
} from '../../../booking/offers/ItineraryOffer';
import { travelPlannerTexts } from '../travelPlannerTexts';

/** Such as "Fra 249 kr"; nothing for an offer without a price. */
export function getFromPriceLabel({ minimumPrice }: ItineraryOffer): string | undefined {
  const price = minimumPrice && getPriceString(minimumPrice, true);
  return price ? `${travelPlannerTexts('from')} ${price}` : undefined;
}

interface PriceButtonProps {
  onPress: () => void;
  itineraryOffer: ItineraryOffer;
  isFullyCancelled: boolean;
}

interface Look {
  label: string | undefined;
  variant: ButtonVariant;
  leftIcon?: IconElement;
  isDisabled?: boolean;
}

function getDefaultLook(offer: ItineraryOffer, isFullyCancelled: boolean): Look | undefined {
  const { bookability, minimumPrice } = offer;
  if (!minimumPrice || minimumPrice.value < 0 || !isBookable(bookability)) return undefined;
  const label = getFromPriceLabel(offer);
  if (isPartiallyBookable(bookability)) return { label, variant: 'tertiary' };
  return { label, variant: isFullyCancelled ? 'tertiary' : 'secondary', isDisabled: !isFullyBookable(bookability) };
}

function getLook(offer: ItineraryOffer, isFullyCancelled: boolean): Look | undefined {
  const { type, description } = offer.bookability;
  if (isFullyCancelled) return getDefaultLook(offer, true);
  if (type === 'FULLY_BOOKABLE_FLEX_TICKET') {
    return { label: description, variant: 'secondary', leftIcon: <KlippekortOutline24Icon /> };
  }
  if (type === 'NO_INITIAL_PRICE') return { label: description, variant: 'tertiary' };
  const isDiscounted = isItineraryOfferStepfareDiscounted(offer) || isItineraryOfferRollingDiscountDiscounted(offer);
  if (isDiscounted && isBookable(offer.bookability)) {
    return {
      label: getFromPriceLabel(offer),
      variant: 'secondary',
      leftIcon: <LadderfareOutline24Icon color="darkTeal" />,
    };
  }
  const isForOtherRegion = type === 'BOOKABLE_WITH_NORWEGIAN_REGION' || type === 'BOOKABLE_WITH_SWEDISH_REGION';
  return isForOtherRegion || type === 'NOT_BOOKABLE_FLEX_TICKET' ? undefined : getDefaultLook(offer, false);
}

/** The lowest price; a press opens the journey. */
export function PriceButton({ onPress, itineraryOffer, isFullyCancelled }: PriceButtonProps) {
  const { label, ...look } = getLook(itineraryOffer, isFullyCancelled) ?? {};
  if (!label) return null;
  return (
    <Button size="sm" onPress={onPress} {...look}>
      {label}
    </Button>
  );
}
