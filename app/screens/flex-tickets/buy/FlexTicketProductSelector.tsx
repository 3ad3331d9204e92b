import { MessageBoxType } from '../../../components/messages/MessageBoxType';
import { StaticMessageBox } from '../../../components/messages/StaticMessageBox';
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
import { ContentLoader } from '../../../design-system/ContentLoader';
import { Heading } from '../../../design-system/Heading';
import { SuccessOutline24Icon } from '../../../design-system/icons';
import { RadioCard } from '../../../design-system/RadioCard';
import { Stack } from '../../../design-system/Stack';
import { Text } from '../../../design-system/Text';
import type { AvailableSeasonTicket } from '../../../travel/period-products/seasonTicketProducts';
import type { SeasonTicketProductsData } from '../../period-purchase/search/useSeasonTicketChoice';
import { seasonTicketPurchaseTexts } from '../../period-purchase/seasonTicketPurchaseTexts';
import { flexTicketTexts as text } from './flexTicketTexts';

interface FlexTicketProductSelectorProps {
  productsDataLoadable: LocalLoadable<SeasonTicketProductsData>;
  selectedProduct: AvailableSeasonTicket | undefined;
  onSelectProduct: (product: AvailableSeasonTicket) => void;
  onTryAgain: (() => void) | undefined;
}

/** How many rides, each pack with its price; or why there are none. */
export function FlexTicketProductSelector({
  productsDataLoadable: loadable,
  selectedProduct,
  onSelectProduct,
  onTryAgain,
}: FlexTicketProductSelectorProps) {
  if (isLoading(loadable)) return <ContentLoader />;
  if (hasError(loadable)) {
    return (
      <Box gap={2}>
        <StaticMessageBox type={MessageBoxType.ERROR} markdown={getTavoErrorMessageOrDefaultText(loadable)} />
        {onTryAgain ? (
          <Button variant="secondary" size="md" onPress={onTryAgain}>
            {seasonTicketPurchaseTexts('try_again')}
          </Button>
        ) : null}
      </Box>
    );
  }
  if (!hasValue(loadable)) return null;
  return (
    <Box>
      <Heading variant="sm" fontWeight="bold" marginBottom={1}>
        {text('choose_ticket')}
      </Heading>
      <Stack spacing={1.5} role="radiogroup" accessibilityLabel={text('choose_ticket')}>
        {loadable.content.filteredProducts.map((product) => (
          <Box key={product.id}>
            <FlexTicketProduct
              product={product}
              isSelected={product.id === selectedProduct?.id}
              onPress={() => onSelectProduct(product)}
            />
          </Box>
        ))}
      </Stack>
    </Box>
  );
}

interface FlexTicketProductProps {
  product: AvailableSeasonTicket;
  isSelected: boolean;
  onPress: () => void;
}

function FlexTicketProduct({ product, isSelected, onPress }: FlexTicketProductProps) {
  const { passengerTypeName, description, totalPrice, currency } = product;
  const price = getAmountFromOereWithCurrency(totalPrice, currency);
  return (
    <RadioCard
      variant="floating"
      padding={2}
      isSelected={isSelected}
      onChange={onPress}
      accessibilityLabel={`${passengerTypeName} ${description}. ${price}`}
    >
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap={1}>
        <Box flexDirection="row" alignItems="center" gap={1}>
          {isSelected ? <SuccessOutline24Icon color="pine" /> : null}
          <Text variant="md" fontWeight={isSelected ? 'bold' : 'normal'}>
            {description}
          </Text>
        </Box>
        <Text variant="md">{price}</Text>
      </Box>
    </RadioCard>
  );
}
