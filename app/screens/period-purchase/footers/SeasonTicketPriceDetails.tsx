/*
 * Splits the price of a ticket into lines in a drawer: the supplements first, then the ticket
 * itself and finally the total. The total is handed in by the caller and not added up here.
 * Supplements and ticket share `PriceLine`, which leaves out the parts it gets no value for.
 * Amounts stay in øre until they are formatted for display.
 */
import type { ReactElement } from 'react';
import { BottomDrawer } from '../../../components/dialogs/BottomDrawer';
import { DrawerFooter } from '../../../components/dialogs/DrawerFooter';
import { DrawerHeader } from '../../../components/dialogs/DrawerHeader';
import { GreyLine } from '../../../components/layout/GreyLine';
import { Currency } from '../../../core/formatting/Currency';
import { getAmountFromOereWithCurrency, getPriceString } from '../../../core/formatting/money';
import { Box } from '../../../design-system/Box';
import { OldValue } from '../../../design-system/OldValue';
import { Text } from '../../../design-system/Text';
import { getOperatorLogo } from '../../../travel/operators/getOperatorLogo';
import type { AvailableSeasonTicket, SupplementProduct } from '../../../travel/period-products/seasonTicketProducts';
import { seasonTicketPurchaseTexts as text } from '../seasonTicketPurchaseTexts';
import { TotalLine } from './TotalLine';

/** The price without the discount, or null if there is none. Both parameters are in øre. */
export const getPriceWithoutDiscountString = (total: number, discount: number | undefined): string | null =>
  discount ? getPriceString({ value: total + discount, currency: Currency.NOK }, false, true) : null;

/** Tickets for onward travel come from local operators. */
export function getSupplementProductLogo({ description }: SupplementProduct): ReactElement | null {
  // Both sides are compared in lower case, so the spelling of the description's capitals doesn't
  // matter.
  const name = description.toLowerCase();
  // The first listed name found anywhere in the description decides. A description such as 'Sete'
  // contains neither, so the logo is looked up with undefined.
  return getOperatorLogo(['VOVAV', 'BRAKAR'].find((operator) => name.includes(operator.toLowerCase())));
}

interface PriceDetailsModalProps {
  selectedProduct: AvailableSeasonTicket;
  /**
   * Left out, it counts as an empty list, and the drawer shows only the ticket and the total.
   */
  selectedSupplementProducts?: SupplementProduct[];
  /** In øre. The price of the order can differ from the sum of its parts. */
  total: number;
  /** The currency of the product. */
  currency: Currency | undefined;
  /** Shows the name instead of the logo. */
  isOperatorNamed?: boolean;
  /**
   * Controlled by the parent: the drawer can only ask to be closed, through `onClose`.
   */
  isVisible: boolean;
  onClose: () => void;
}

/** The parts of the price. */
export function PriceDetailsModal({
  selectedProduct,
  selectedSupplementProducts: supplements = [],
  total,
  currency,
  isOperatorNamed = false,
  isVisible,
  onClose,
}: PriceDetailsModalProps) {
  // `totalPrice` covers the ticket without supplements and already has the discount taken off,
  // which is why the discount is added back to get the earlier price.
  const { passengerTypeName, operator, description, totalPrice, discountAmount } = selectedProduct;
  const totalText = getAmountFromOereWithCurrency(total, currency);
  // With supplements, `total` includes them and can't be the base for the earlier price. A ticket
  // of 100_000 with a discount of 25_000 and a seat of 30_000 must give 125_000, not 155_000.
  // Without supplements, the total is the ticket's price, and using it keeps the earlier price in
  // line with the amount shown below.
  const ownPrice = supplements.length > 0 ? totalPrice : total;
  // The ticket's line has its own price only next to supplements. Alone, it would just repeat the
  // total.
  return (
    <BottomDrawer isVisible={isVisible} onClose={onClose}>
      <DrawerHeader size="small">{text('price_details')}</DrawerHeader>
      <DrawerFooter style={{ marginTop: 0 }}>
        {supplements.map((supplement) => (
          <SupplementProductItem key={supplement.id} supplement={supplement} passengerTypeName={passengerTypeName} />
        ))}
        <PriceLine
          passengerTypeName={passengerTypeName}
          logo={isOperatorNamed ? null : getOperatorLogo(operator.id)}
          description={isOperatorNamed ? `${operator.name} ${description}` : description}
          priceWithoutDiscount={getPriceWithoutDiscountString(ownPrice, discountAmount)}
          price={supplements.length > 0 ? getAmountFromOereWithCurrency(totalPrice, currency) : undefined}
        />
        <TotalLine label={text('total_amount')} price={totalText} />
      </DrawerFooter>
    </BottomDrawer>
  );
}

interface SupplementProductItemProps {
  supplement: SupplementProduct;
  /**
   * Taken from the ticket, since every supplement is listed under the same passenger type.
   */
  passengerTypeName: string;
}

/**
 * No earlier price is passed, so a supplement never shows a crossed-out amount or a discount of
 * its own.
 */
const SupplementProductItem = ({ supplement, passengerTypeName }: SupplementProductItemProps) => (
  <PriceLine
    passengerTypeName={passengerTypeName}
    logo={getSupplementProductLogo(supplement)}
    description={supplement.description}
    price={getAmountFromOereWithCurrency(supplement.price)}
  />
);

interface PriceLineProps {
  passengerTypeName: string;
  /**
   * Null leaves no gap, because the description fills the remaining width.
   */
  logo: ReactElement | null;
  description: string;
  /**
   * Supplements leave it out and a ticket without a discount passes null. Both hide the earlier
   * price.
   */
  priceWithoutDiscount?: string | null;
  /**
   * Can be undefined but not left out, so each caller has to decide whether the line has a price.
   */
  price: string | undefined;
}

/**
 * The description takes up the free space and so pushes the amounts to the end of the row.
 */
const PriceLine = ({ passengerTypeName, logo, description, priceWithoutDiscount, price }: PriceLineProps) => (
  <Box>
    <Text variant="xs" color="dimGrey" marginTop={2}>
      {passengerTypeName}
    </Text>
    <Box flexDirection="row" alignItems="center" gap={1}>
      {logo}
      <Text variant="sm" flex={1}>
        {description}
      </Text>
      {priceWithoutDiscount ? (
        <OldValue variant="sm" color="dimGrey">
          {priceWithoutDiscount}
        </OldValue>
      ) : null}
      {price ? (
        <Text variant="sm" fontWeight="bold">
          {price}
        </Text>
      ) : null}
    </Box>
    <GreyLine />
  </Box>
);
