import { getPriceString } from '../../../../core/formatting/money';
import { Box } from '../../../../design-system/Box';
import { OldValue } from '../../../../design-system/OldValue';
import { Text } from '../../../../design-system/Text';
import type { OrderItem } from '../../../../travel/orders/orderRecords';
import { getTotalPriceWithFromString } from '../../../../travel/orders/segments';

interface PriceDetailsProductLineProps {
  item: OrderItem;
  /** True while something on this stretch is still to be chosen. */
  showFromPrice: boolean;
}

export function PriceDetailsProductLine({ item, showFromPrice }: PriceDetailsProductLineProps) {
  const { name, description, price, priceWithoutDiscount } = item;
  const isDiscounted = !showFromPrice && priceWithoutDiscount.value !== price.value;
  return (
    <Box paddingTop={1.5}>
      {description?.trim() ? (
        <Text variant="sm" color="dimGrey">
          {description.trim()}
        </Text>
      ) : null}
      <Box flexDirection="row" gap={1}>
        <Text variant="md" flex={1}>
          {name}
        </Text>
        {isDiscounted ? (
          <OldValue variant="md" color="dimGrey">
            {getPriceString(priceWithoutDiscount, false, true)}
          </OldValue>
        ) : null}
        <Text variant="md">{getTotalPriceWithFromString(showFromPrice, getPriceString(price, false, true))}</Text>
      </Box>
    </Box>
  );
}
