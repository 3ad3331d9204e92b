import type { ReactElement } from 'react';
import { getAmountFromOereWithCurrency } from '../../../core/formatting/money';
import { Box } from '../../../design-system/Box';
import { CardColumn } from '../../../design-system/CardColumn';
import { Heading } from '../../../design-system/Heading';
import { RadioCard } from '../../../design-system/RadioCard';
import { Text } from '../../../design-system/Text';
import type { AvailableSeasonTicket } from '../../../travel/period-products/seasonTicketProducts';

interface ProductChoiceProps {
  title: string;
  products: AvailableSeasonTicket[];
  selectedProduct: AvailableSeasonTicket | undefined;
  onSelectProduct: (product: AvailableSeasonTicket) => void;
  /** The text that distinguishes the products. */
  getName: (product: AvailableSeasonTicket) => string;
  /** Shown before the name of the selected product. */
  selectedIcon?: ReactElement;
  /** Shown below the selected product. */
  getNote?: (product: AvailableSeasonTicket) => string | null | undefined;
}

/** A list of products with their prices, to choose one from. */
export const ProductChoice = ({ title, products, selectedProduct, onSelectProduct, ...card }: ProductChoiceProps) => (
  <Box>
    <Heading variant="sm" fontWeight="bold" marginBottom={1}>
      {title}
    </Heading>
    <CardColumn spacing={1.5} role="radiogroup" accessibilityLabel={title}>
      {products.map((product) => (
        <SeasonTicketProduct
          key={product.id}
          {...card}
          seasonTicket={product}
          isSelected={product.id === selectedProduct?.id}
          onPress={() => onSelectProduct(product)}
        />
      ))}
    </CardColumn>
  </Box>
);

interface SeasonTicketProductProps extends Pick<ProductChoiceProps, 'getName' | 'selectedIcon' | 'getNote'> {
  seasonTicket: AvailableSeasonTicket;
  isSelected: boolean;
  onPress: () => void;
}

function SeasonTicketProduct({
  seasonTicket,
  isSelected,
  onPress,
  getName,
  selectedIcon,
  getNote,
}: SeasonTicketProductProps) {
  const name = getName(seasonTicket);
  const price = getAmountFromOereWithCurrency(seasonTicket.totalPrice, seasonTicket.currency);
  const note = isSelected && getNote?.(seasonTicket);
  return (
    <RadioCard
      variant="floating"
      padding={2}
      isSelected={isSelected}
      onChange={onPress}
      accessibilityLabel={`${seasonTicket.passengerTypeName} ${name}. ${price}`}
    >
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap={1}>
        <Box flexDirection="row" alignItems="center" gap={1}>
          {isSelected ? selectedIcon : null}
          <Text variant="md" flexShrink={1} fontWeight={isSelected ? 'bold' : 'normal'}>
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
