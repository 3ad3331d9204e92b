import type { CurrencyAmountWithoutTax } from '../../../../core/formatting/Currency';
import { getPriceString } from '../../../../core/formatting/money';
import { Box } from '../../../../design-system/Box';
import { ErrorOutline30Icon, SuccessOutline30Icon } from '../../../../design-system/icons';
import { RadioCard } from '../../../../design-system/RadioCard';
import { Text } from '../../../../design-system/Text';
import { isPriceConfigurationStepfare } from '../../../../travel/offers/ItineraryOffer';
import type { ConnectedSegmentOffer, PriceConfiguration } from '../../../../travel/offers/SegmentOffers';
import type { Journeys } from '../../../../travel/orders/journeyRecords';
import { bookingTexts as text } from '../bookingTexts';
import { getDisplayPlusPrice, getPriceForPriceConfiguration } from './priceConfigurationPrices';
import { StepfareTag } from './StepfareTag';

interface PriceConfigurationItemProps {
  singleJourney: Journeys;
  isActive: boolean;
  currentSegmentIndex: number;
  priceConfiguration: PriceConfiguration;
  /** Calculated like this ticket's own price. */
  priceOfSelectedPriceConfiguration: CurrencyAmountWithoutTax | undefined;
  onUpdatePriceConfiguration: (priceConfiguration: PriceConfiguration) => void;
  connectedSegmentOffers: ConnectedSegmentOffer[];
}

/** One ticket with what it includes. */
export function PriceConfigurationItem({
  singleJourney,
  isActive,
  currentSegmentIndex,
  priceConfiguration,
  priceOfSelectedPriceConfiguration,
  onUpdatePriceConfiguration,
  connectedSegmentOffers,
}: PriceConfigurationItemProps) {
  const { name, description, type, soldOut, sellingPoint } = priceConfiguration;
  const price = getPriceForPriceConfiguration(
    priceConfiguration,
    connectedSegmentOffers,
    singleJourney,
    currentSegmentIndex,
  );
  const hasTag = isPriceConfigurationStepfare(priceConfiguration) && type === 'SILVER_RAIL_STANDARD_FIX';
  return (
    <Box marginTop={hasTag ? 2 : 0}>
      <RadioCard
        variant="floating"
        isSelected={isActive}
        isDisabled={soldOut}
        onChange={() => onUpdatePriceConfiguration(priceConfiguration)}
        accessibilityLabel={getAccessibilityLabel(priceConfiguration, soldOut, price)}
      >
        <Box flexDirection="row" justifyContent="space-between" gap={2}>
          <Box flexShrink={1}>
            <Text variant="md" fontWeight="bold" color={soldOut ? 'dimGrey' : 'darkTeal'}>
              {name}
            </Text>
            {!soldOut && description ? <Text variant="sm">{description}</Text> : null}
          </Box>
          {soldOut ? (
            <Text variant="md" color="dimGrey" fontStyle="italic">
              {text('sold_out')}
            </Text>
          ) : (
            <Text variant="md" fontWeight="bold" color="darkTeal">
              {getDisplayPlusPrice(price, priceOfSelectedPriceConfiguration, isActive)}
            </Text>
          )}
        </Box>
        {!soldOut && sellingPoint?.length ? (
          <SellingPointList sellingPoints={sellingPoint} isActive={isActive} />
        ) : null}
      </RadioCard>
      {hasTag ? <StepfareTag /> : null}
    </Box>
  );
}

type SellingPoints = NonNullable<PriceConfiguration['sellingPoint']>;

function SellingPointList({ sellingPoints, isActive }: { sellingPoints: SellingPoints; isActive: boolean }) {
  const color = isActive ? 'greenHaze' : 'darkGrey';
  return (
    <Box gap={1} marginTop={2}>
      {sellingPoints.map(({ description, included }) => (
        <Box key={description} flexDirection="row" alignItems="center" gap={1}>
          {included ? <SuccessOutline30Icon color={color} /> : <ErrorOutline30Icon color={color} />}
          <Text variant="sm" flexShrink={1}>
            {description}
          </Text>
        </Box>
      ))}
      {sellingPoints.map(({ description, footNoteText }) =>
        footNoteText ? (
          <Text key={description} variant="xs">
            {footNoteText}
          </Text>
        ) : null,
      )}
    </Box>
  );
}

function getAccessibilityLabel(
  { name, description, sellingPoint }: PriceConfiguration,
  soldOut: boolean,
  price: CurrencyAmountWithoutTax,
): string {
  const ticket = `${text('accessibility_price_option')}: ${name}. `;
  if (soldOut) return ticket + text('sold_out');
  const points = (sellingPoint ?? []).map(
    (point) => `${point.description}: ${text(point.included ? 'included' : 'not_included')}. `,
  );
  const about = points.length > 0 ? `${text('selling_points')}: ${points.join('')}` : '';
  return `${ticket}${text('ticket_price')}: ${getPriceString(price)}. ${description ?? ''} ${about}`.trim();
}
