import type { Currency } from '../../../../core/formatting/Currency';
import { getPriceString } from '../../../../core/formatting/money';
import { Box } from '../../../../design-system/Box';
import { OldValue } from '../../../../design-system/OldValue';
import { Text } from '../../../../design-system/Text';
import { type BookingDetails, ItemMetadataType, type OrderItem } from '../../../../travel/orders/orderRecords';
import {
  discountLinesIncludesPromotionCode,
  getAddonsGroupedByName,
  getDiscountItemByLegId,
  getGroupedSeats,
  getItemsGroupedByNameAndDescription,
  getNumberOfItems,
  getTotalPriceForItemsInGroup,
  sortGroupedItemsAlphabetically,
} from '../state/orderItems';

interface ProductLinesForJourneyProps {
  fromToText: string;
  orderItems: OrderItem[];
  order: BookingDetails;
}

export const ProductLinesForJourney = ({ fromToText, orderItems, order }: ProductLinesForJourneyProps) =>
  orderItems.length === 0 ? null : (
    <Box gap={1}>
      {fromToText ? (
        <Text variant="sm" fontWeight="bold" accessibilityRole="header">
          {fromToText}
        </Text>
      ) : null}
      <ProductLines orderItems={orderItems} currency={order.order.totalPrice.currency} />
    </Box>
  );

const { ADDON, SEAT, TICKET } = ItemMetadataType;
const isAllOf = (items: OrderItem[], type: string) => items.every(({ metadata }) => metadata.type === type);

export function ProductLines({ orderItems, currency }: { orderItems: OrderItem[]; currency: Currency }) {
  const isOf = (type: string) => (item: OrderItem) => item.metadata.type === type;
  const products = orderItems.filter((item) => !isOf(ADDON)(item) && !isOf(SEAT)(item));
  const seats = orderItems.filter((item) => isOf(SEAT)(item) && item.metadata.saleSource === 'TURNIT_OFFER');
  const promotions = orderItems.filter(({ discountLines }) => discountLinesIncludesPromotionCode(discountLines));
  const groups = [
    ...getItemsGroupedByNameAndDescription(products),
    ...getAddonsGroupedByName(orderItems.filter(isOf(ADDON))),
    ...getGroupedSeats(seats),
  ];
  return (
    <>
      {groups.map((group) => {
        const [item] = group.value;
        const isAddon = isAllOf(group.value, ADDON);
        const count = getNumberOfItems(isAddon, group.value);
        if (!item || !(count > 0)) return null;
        return (
          <ProductLineDetails
            key={`${item.metadata.type} ${group.key}`}
            item={item}
            name={group.name}
            numberOfItems={count}
            totalPriceForItems={getTotalPriceForItemsInGroup(group)}
            totalWithoutDiscount={group.value.reduce((sum, one) => sum + one.priceWithoutDiscount.value, 0)}
          />
        );
      })}
      {sortGroupedItemsAlphabetically(getDiscountItemByLegId(promotions, currency)).map(
        ({ key, name, value, price }) => {
          const [item] = value;
          return item ? (
            <ProductLineDetails
              key={`${key} ${name}`}
              item={item}
              name={name}
              numberOfItems={value.length}
              totalPriceForItems={price.reduce((total, amount) => total + amount.value, 0)}
              itemIsDiscount
            />
          ) : null;
        },
      )}
    </>
  );
}

interface ProductLineDetailsProps {
  item: OrderItem;
  name: string;
  numberOfItems: number;
  /** In the currency's smallest unit. */
  totalPriceForItems: number;
  totalWithoutDiscount?: number;
  itemIsDiscount?: boolean;
}

/** For example "2x Fleksibel, voksen", with its price now and before the discount. */
export function ProductLineDetails({
  item,
  name,
  numberOfItems,
  totalPriceForItems,
  totalWithoutDiscount = totalPriceForItems,
  itemIsDiscount = false,
}: ProductLineDetailsProps) {
  const { price, discountLines, description, metadata } = item;
  const total = getPriceString({ value: totalPriceForItems, currency: price.currency }, true);
  const hasOldPrice =
    !itemIsDiscount &&
    totalWithoutDiscount !== totalPriceForItems &&
    !discountLinesIncludesPromotionCode(discountLines);
  const detail = metadata.type === TICKET && description ? `, ${description.toLowerCase()}` : '';
  return (
    <Box flexDirection="row" justifyContent="space-between" gap={2}>
      <Text variant="sm" flex={1}>{`${numberOfItems}x ${name}${detail}`}</Text>
      {hasOldPrice ? (
        <OldValue variant="sm" color="dimGrey">
          {getPriceString({ value: totalWithoutDiscount, currency: price.currency }, true)}
        </OldValue>
      ) : null}
      <Text variant="sm">{itemIsDiscount ? `- ${total}` : total}</Text>
    </Box>
  );
}
