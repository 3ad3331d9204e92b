import { txt } from '../../../components/dialogs/alertTexts';
import { MessageBoxType } from '../../../components/messages/MessageBoxType';
import { StaticMessageBox } from '../../../components/messages/StaticMessageBox';
import { PulsatingRectangle } from '../../../components/motion/PulsatingRectangle';
import { getAmountFromOereWithCurrency } from '../../../core/formatting/money';
import {
  getTavoErrorMessageOrDefaultText,
  hasError,
  hasValue,
  isLoading,
  type LocalLoadable,
} from '../../../core/remoteData/LocalLoadable';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Heading } from '../../../design-system/Heading';
import { RadioCard } from '../../../design-system/RadioCard';
import { Stack } from '../../../design-system/Stack';
import { Text } from '../../../design-system/Text';
import { getDurationText } from '../../../travel/period-products/seasonTicketList';
import type { AvailableSeasonTicket } from '../../../travel/period-products/seasonTicketProducts';
import { seasonTicketPurchaseTexts as text } from '../seasonTicketPurchaseTexts';
import type { SeasonTicketProductsData } from './useSeasonTicketChoice';

interface SeasonTicketProductSelectorProps {
  productsDataLoadable: LocalLoadable<SeasonTicketProductsData>;
  selectedProduct: AvailableSeasonTicket | undefined;
  onSelectProduct: (product: AvailableSeasonTicket) => void;
  onTryAgain?: (() => void) | undefined;
}

/** For how long the ticket is to be valid, each with its price; or why there is none. */
export function SeasonTicketProductSelector({
  productsDataLoadable: loadable,
  selectedProduct,
  onSelectProduct,
  onTryAgain,
}: SeasonTicketProductSelectorProps) {
  if (hasError(loadable)) {
    return (
      <Box gap={2}>
        <StaticMessageBox type={MessageBoxType.ERROR} markdown={getTavoErrorMessageOrDefaultText(loadable)} />
        {onTryAgain ? (
          <Button variant="secondary" size="md" onPress={onTryAgain}>
            {text('try_again')}
          </Button>
        ) : null}
      </Box>
    );
  }
  if (isLoading(loadable)) {
    return (
      <Box gap={2} accessible accessibilityRole="progressbar" accessibilityLabel={txt('loading')}>
        <PulsatingRectangle height={60} />
        <PulsatingRectangle height={60} />
      </Box>
    );
  }
  if (!hasValue(loadable)) return null;
  const { filteredProducts } = loadable.content;
  if (filteredProducts.length === 0) {
    return (
      <Text variant="sm" accessibilityLiveRegion="polite">
        {text('no_products_found')}
      </Text>
    );
  }
  return (
    <Box>
      <Heading variant="sm" fontWeight="bold" marginBottom={1}>
        {text('choose_duration')}
      </Heading>
      <Stack spacing={1.5} role="radiogroup" accessibilityLabel={text('choose_duration')}>
        {filteredProducts.map((product) => (
          <Box key={product.id}>
            <SeasonTicketProduct
              seasonTicket={product}
              isSelected={product.id === selectedProduct?.id}
              onPress={() => onSelectProduct(product)}
            />
          </Box>
        ))}
      </Stack>
    </Box>
  );
}

interface SeasonTicketProductProps {
  seasonTicket: AvailableSeasonTicket;
  isSelected: boolean;
  onPress: () => void;
}

function SeasonTicketProduct({ seasonTicket, isSelected, onPress }: SeasonTicketProductProps) {
  const { duration, totalPrice, currency, passengerTypeName, infoMessage } = seasonTicket;
  const [durationText, price] = [getDurationText(duration), getAmountFromOereWithCurrency(totalPrice, currency)];
  return (
    <RadioCard
      variant="floating"
      padding={2}
      isSelected={isSelected}
      onChange={onPress}
      accessibilityLabel={`${passengerTypeName} ${durationText}. ${price}`}
    >
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap={1}>
        <Text variant="md" fontWeight={isSelected ? 'bold' : 'normal'}>
          {durationText}
        </Text>
        <Text variant="md">{price}</Text>
      </Box>
      {isSelected && infoMessage ? (
        <Text variant="sm" marginTop={1}>
          {infoMessage}
        </Text>
      ) : null}
    </RadioCard>
  );
}
