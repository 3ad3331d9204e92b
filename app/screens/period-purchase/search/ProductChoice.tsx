import type { ReactElement } from 'react';
import { getAmountFromOereWithCurrency } from '../../../core/formatting/money';
import { Box } from '../../../design-system/Box';
import { Heading } from '../../../design-system/Heading';
import { RadioCard } from '../../../design-system/RadioCard';
import { Stack } from '../../../design-system/Stack';
import { Text } from '../../../design-system/Text';
import type { AvailableSeasonTicket } from '../../../travel/period-products/seasonTicketProducts';

interface ProductChoiceProps {
  title: string;
  products: AvailableSeasonTicket[];
  selectedProduct: AvailableSeasonTicket | undefined;
  onSelectProduct: (product: AvailableSeasonTicket) => void;
  /** What tells the products apart. */
  getName: (product: AvailableSeasonTicket) => string;
  /** Stands before the name of the selected one. */
  selectedIcon?: ReactElement;
  /** Stands under the selected one. */
  getNote?: (product: AvailableSeasonTicket) => string | null | undefined;
}

/** Products to choose one of, each with its price. */
export const ProductChoice = ({ title, products, selectedProduct, onSelectProduct, ...card }: ProductChoiceProps) => (
  <Box>
    <Heading variant="sm" fontWeight="bold" marginBottom={1}>
      {title}
    </Heading>
    <Stack spacing={1.5} role="radiogroup" accessibilityLabel={title}>
      {products.map((product) => (
        <Box key={product.id}>
          <ProductCard
            {...card}
            product={product}
            isSelected={product.id === selectedProduct?.id}
            onPress={() => onSelectProduct(product)}
          />
        </Box>
      ))}
    </Stack>
  </Box>
);

interface ProductCardProps extends Pick<ProductChoiceProps, 'getName' | 'selectedIcon' | 'getNote'> {
  product: AvailableSeasonTicket;
  isSelected: boolean;
  onPress: () => void;
}

function ProductCard({ product, isSelected, onPress, getName, selectedIcon, getNote }: ProductCardProps) {
  const name = getName(product);
  const price = getAmountFromOereWithCurrency(product.totalPrice, product.currency);
  const note = isSelected && getNote?.(product);
  return (
    <RadioCard
      variant="floating"
      padding={2}
      isSelected={isSelected}
      onChange={onPress}
      accessibilityLabel={`${product.passengerTypeName} ${name}. ${price}`}
    >
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap={1}>
        <Box flexDirection="row" alignItems="center" gap={1}>
          {isSelected ? selectedIcon : null}
          <Text variant="md" fontWeight={isSelected ? 'bold' : 'normal'}>
            {name}
          </Text>
        </Box>
        <Text variant="md">{price}</Text>
      </Box>
      {note ? (
        <Text variant="sm" marginTop={1}>
          {note}
        </Text>
      ) : null}
    </RadioCard>
  );
}
