/*
 * Offers the supplements of the chosen season ticket as checkboxes and carries the ticked ones on
 * to the order summary. The screen owns the selection, and the two sections below only display it
 * and report presses through one toggle function. The footer gets the same selection along with
 * the product. Nothing is sent to a server here; the choice leaves the screen as a route
 * parameter.
 */
import { useState } from 'react';
import { getAmountFromOereWithCurrency } from '../../../core/formatting/money';
import { SeasonTicketTrainStackRoute } from '../../../core/navigation/routes/SeasonTicketTrainStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import { Checkbox } from '../../../design-system/Checkbox';
import { Heading } from '../../../design-system/Heading';
import { StaticCard } from '../../../design-system/StaticCard';
import { Text } from '../../../design-system/Text';
import { type SupplementProduct, SupplementType } from '../../../travel/period-products/seasonTicketProducts';
import { SeasonTicketFooter } from '../../period-purchase/footers/SeasonTicketFooter';
import { seasonTicketPurchaseTexts } from '../../period-purchase/seasonTicketPurchaseTexts';
import type { SeasonTicketOrderParams } from '../SeasonTicketOrderParams';
import { SummaryPage } from '../SummaryPage';
import { seasonTicketTrainTexts as text } from './seasonTicketTrainTexts';

/**
 * Splits the supplements into the seat section and the rest, so that each product is tested by the
 * same rule.
 */
const isSeat = ({ supplementType }: SupplementProduct) => supplementType === SupplementType.SEAT_RESERVATION;

/** The supplements for a season ticket: a seat, and tickets for onward travel. */
export function SupplementProductsScreen() {
  const navigation = useNavigation();
  // The zone message is taken out here so that it does not travel on to the summary with the other
  // parameters.
  const { zonesInfoMessage, ...params } = useRouteParams<SeasonTicketOrderParams>();
  // Holds the product objects from the route parameters, not copies, because the checkboxes test
  // membership by reference. It starts empty, so no supplement is preselected.
  const [selected, setSelected] = useState<SupplementProduct[]>([]);
  const { selectedProduct } = params;
  // Stands after the hooks, since an earlier return would change how many of them run.
  if (!selectedProduct) return null;
  // Undefined when no seat is offered, which leaves out the whole section.
  const seat = selectedProduct.supplementProducts.find(isSeat);
  const others = selectedProduct.supplementProducts.filter((one) => !isSeat(one));
  // Adds a product or takes it out, working from the latest state so that quick presses do not
  // overwrite each other. With A selected, pressing B gives A and B, and pressing A then leaves B.
  // New products go last.
  const toggle = (product: SupplementProduct) =>
    setSelected((current) =>
      current.includes(product) ? current.filter(({ id }) => id !== product.id) : [...current, product],
    );
  // Spread into both sections, so they share one selection and one handler.
  const choice = { selectedSupplementProducts: selected, onSelectSupplementProduct: toggle };
  return (
    <SummaryPage
      footer={
        <SeasonTicketFooter
          kind="train"
          selectedProduct={selectedProduct}
          selectedSupplementProducts={selected}
          primaryButtonText={seasonTicketPurchaseTexts('continue')}
          onPressPrimaryButton={() =>
            navigation.navigate(SeasonTicketTrainStackRoute.ORDER_SUMMARY_SCREEN, {
              ...params,
              selectedSupplementProducts: selected,
            })
          }
        />
      }
    >
      {seat ? <SeatReservationOption {...choice} seatReservationProduct={seat} /> : null}
      {others.length > 0 ? <AvailableSupplementProducts {...choice} availableSupplementProducts={others} /> : null}
    </SummaryPage>
  );
}

/**
 * What both sections need from the screen: the current selection and the way to change it.
 */
interface SupplementChoice {
  selectedSupplementProducts: SupplementProduct[];
  onSelectSupplementProduct: (product: SupplementProduct) => void;
}

/**
 * Explains the benefit of a seat above a single checkbox.
 */
const SeatReservationOption = ({
  seatReservationProduct,
  selectedSupplementProducts,
  onSelectSupplementProduct,
}: SupplementChoice & { seatReservationProduct: SupplementProduct }) => (
  <Box gap={1}>
    <Heading variant="sm" fontWeight="bold">
      {text('add_seat_reservation')}
    </Heading>
    <Text variant="sm" marginBottom={1}>
      {text('seat_reservation_description')}
    </Text>
    <SupplementProductOption
      product={seatReservationProduct}
      isSelected={selectedSupplementProducts.includes(seatReservationProduct)}
      onSelectSupplementProduct={onSelectSupplementProduct}
    />
  </Box>
);

/**
 * Lists the remaining supplements, any number of which can be ticked together. The product ids
 * serve as keys and must differ within the list.
 */
const AvailableSupplementProducts = ({
  availableSupplementProducts,
  selectedSupplementProducts,
  onSelectSupplementProduct,
}: SupplementChoice & { availableSupplementProducts: SupplementProduct[] }) => (
  <Box gap={1}>
    <Heading variant="sm" fontWeight="bold">
      {text('additional_ticket')}
    </Heading>
    {availableSupplementProducts.map((product) => (
      <SupplementProductOption
        key={product.id}
        product={product}
        isSelected={selectedSupplementProducts.includes(product)}
        onSelectSupplementProduct={onSelectSupplementProduct}
      />
    ))}
  </Box>
);

interface SupplementProductOptionProps {
  product: SupplementProduct;
  isSelected: boolean;
  onSelectSupplementProduct: (product: SupplementProduct) => void;
}

/**
 * One checkbox with a description and price. The price is in øre, so 4900 means 49 kroner, and the
 * plus sign marks it as an addition to the ticket. The product's message appears only while it is
 * ticked.
 */
const SupplementProductOption = ({ product, isSelected, onSelectSupplementProduct }: SupplementProductOptionProps) => (
  <StaticCard colorScheme="white" padding={2}>
    <Checkbox name={product.supplementType} isChecked={isSelected} onChange={() => onSelectSupplementProduct(product)}>
      <Text variant="sm">{product.description}</Text>
      <Text variant="sm" fontWeight="bold" color="pine">
        {`+${getAmountFromOereWithCurrency(product.price)}`}
      </Text>
      {isSelected && product.infoMessage ? <Text variant="sm">{product.infoMessage}</Text> : null}
    </Checkbox>
  </StaticCard>
);
