import { Box } from '../../../design-system/Box';
import { getBoxShadow } from '../../../design-system/base/getBoxShadow';
import { PressArea } from '../../../design-system/base/PressArea';
import { useTextGrowth } from '../../../design-system/base/useTextGrowth';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { Text } from '../../../design-system/Text';
import { taxiTexts } from '../taxiTexts';
import { getSpokenOffer, type OfferItemProps } from './offerItem';
import { taxiOfferTexts } from './taxiOfferTexts';

/** A taxi company and its price. */
export const BasicOfferItem = ({ offer, onPress, isSelected }: OfferItemProps) => (
  <PressArea
    feedback="dim"
    accessibilityRole="button"
    accessibilityLabel={getSpokenOffer(offer, isSelected)}
    onPress={() => onPress(offer)}
    radius="md"
  >
    <Box
      minHeight={64}
      justifyContent="center"
      padding={2}
      borderRadius="md"
      borderWidth={1}
      borderColor={isSelected ? 'opal' : 'white'}
      backgroundColor={isSelected ? 'green.50' : 'white'}
      {...(!isSelected && getBoxShadow('sm'))}
    >
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap={1}>
        <Text variant="sm" fontWeight="bold" flex={1} style={{ minWidth: 120 * useTextGrowth() }}>
          {offer.companyDetails.name}
        </Text>
        <Text variant="sm">
          {taxiOfferTexts('maxprice')}{' '}
          <Text fontWeight="bold">{taxiTexts('price_confirmation_screen')(String(offer.amount))}</Text>
        </Text>
      </Box>
      {offer.message ? (
        <Box marginTop={2}>
          <StaticAlert variant="warning">{offer.message}</StaticAlert>
        </Box>
      ) : null}
    </Box>
  </PressArea>
);
