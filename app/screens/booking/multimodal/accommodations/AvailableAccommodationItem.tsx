import { useState } from 'react';
import type { CurrencyAmountWithoutTax } from '../../../../core/formatting/Currency';
import { Box } from '../../../../design-system/Box';
import { SuccessOutline30Icon } from '../../../../design-system/icons';
import { Link } from '../../../../design-system/Link';
import { RadioCard } from '../../../../design-system/RadioCard';
import { Text } from '../../../../design-system/Text';
import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';
import { bookingTexts as text } from '../bookingTexts';
import { getDisplayPlusPrice } from '../price-configuration/priceConfigurationPrices';
import { AccommodationIcon } from './AccommodationIcon';

interface AvailableAccommodationItemProps {
  isActive: boolean;
  availableAccommodation: AccommodationOnLeg;
  onPress: () => void;
  /** The price of the accommodation that the leg has, or will have after the change. */
  priceOfSelectedAccommodation: CurrencyAmountWithoutTax | undefined;
}

export function AvailableAccommodationItem({
  isActive,
  availableAccommodation,
  onPress,
  priceOfSelectedAccommodation,
}: AvailableAccommodationItemProps) {
  const { accommodationType, name, description, descriptionLong, price, soldOut = false } = availableAccommodation;
  const color = soldOut ? 'dimGrey' : 'darkGrey';
  const priceText = price?.value
    ? getDisplayPlusPrice(price, priceOfSelectedAccommodation, isActive)
    : text('included');
  const about = soldOut ? text('sold_out') : [priceText, description].filter(Boolean).join('. ');
  return (
    <Box>
      <RadioCard
        variant="floating"
        isSelected={isActive}
        isDisabled={soldOut}
        onChange={onPress}
        accessibilityLabel={`${text('accessibility_accommodation_option')}: ${name}. ${about}`}
      >
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" minHeight={30}>
          <AccommodationIcon type={accommodationType} color={isActive && !soldOut ? 'darkTeal' : color} />
          {soldOut ? (
            <Text variant="sm" color="dimGrey" fontStyle="italic">
              {text('sold_out')}
            </Text>
          ) : isActive ? (
            <SuccessOutline30Icon color="primaryGreen" />
          ) : null}
        </Box>
        <Text variant="md" fontWeight="bold" color={color} marginTop={1}>
          {name}
        </Text>
        {soldOut ? null : (
          <>
            <Text variant="sm">{priceText}</Text>
            {description ? <Text variant="sm">{description}</Text> : null}
          </>
        )}
      </RadioCard>
      {!soldOut && description && descriptionLong ? (
        <AccommodationDescription name={name} descriptionLong={descriptionLong} />
      ) : null}
    </Box>
  );
}

/** Outside the card, so that screen readers can reach it. */
function AccommodationDescription({ name, descriptionLong }: { name: string; descriptionLong: string }) {
  const [isOpen, setIsOpen] = useState(false);
  const label = text(isOpen ? 'read_less' : 'read_more');
  return (
    <Box marginTop={1} paddingHorizontal={1} gap={1}>
      {isOpen ? <Text variant="sm">{descriptionLong}</Text> : null}
      <Link variant="primary" size="sm" accessibilityLabel={`${label}, ${name}`} onPress={() => setIsOpen(!isOpen)}>
        {label}
      </Link>
    </Box>
  );
}
