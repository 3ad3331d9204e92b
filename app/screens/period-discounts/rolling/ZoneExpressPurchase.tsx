import { Platform } from 'react-native';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { ChangeDirectionOutline18Icon, TicketOutline24Icon } from '../../../design-system/icons';
import type { LocalOperatorInBooking } from '../../../travel/operators/LocalOperator';
import { PassengerType } from '../../../travel/period-products/zonePassengers';
import {
  type ExpressPurchaseZoneTicket,
  getZoneNames,
  useMostRecentZoneTickets,
} from '../../../travel/recent-purchases/expressPurchaseZoneTickets';
import { orderZoneTicketAgain } from '../../../travel/recent-purchases/orderZoneTicketAgain';
import { DistributionSource } from '../../../travel/sale-systems/DistributionSource';
import { RepeatPurchaseType } from '../../repeat-purchase/RepeatPurchaseParams';
import { useOrderAgain } from '../../repeat-purchase/useOrderAgain';
import { rollingDiscountTexts as text } from './rollingDiscountTexts';

const { ADULT, SENIOR_CITIZEN } = PassengerType;

export function ReisZoneExpressPuchase() {
  const firstPassengers = [ADULT, SENIOR_CITIZEN];
  return <ZoneExpressPurchase operatorId="VOVAV" firstPassengers={firstPassengers} openedFrom="reis" />;
}

export function SkyssDiscountZoneExpressPuchase() {
  return <ZoneExpressPurchase operatorId="SKYSS" firstPassengers={[ADULT]} openedFrom="skyss" />;
}

interface ZoneExpressPurchaseProps {
  operatorId: LocalOperatorInBooking;
  /** The first passenger decides whether a ticket counts for the discount. */
  firstPassengers: PassengerType[];
  openedFrom: 'reis' | 'skyss';
}

/** Offers the traveller's last zone ticket from the operator of the discount. */
function ZoneExpressPurchase({ operatorId, firstPassengers, openedFrom }: ZoneExpressPurchaseProps) {
  const ticket = useMostRecentZoneTickets().find(
    ({ operatorId: seller, passengers: [first] }) =>
      seller === operatorId && firstPassengers.some((passenger) => passenger === first),
  );
  return ticket ? <RollingDiscountZoneTicketButton ticket={ticket} openedFrom={openedFrom} /> : null;
}

interface RollingDiscountZoneTicketButtonProps {
  ticket: ExpressPurchaseZoneTicket;
  openedFrom: 'reis' | 'skyss';
}

function RollingDiscountZoneTicketButton({ ticket, openedFrom }: RollingDiscountZoneTicketButtonProps) {
  const { isBusy, orderAgain } = useOrderAgain(() => orderZoneTicketAgain(ticket), {
    type: RepeatPurchaseType.ZONE_TICKET,
    saleSystem: DistributionSource.ENTUR,
    openedFrom,
  });
  const zones = getZoneNames(ticket);
  return (
    <Button
      variant="secondary"
      size="sm"
      marginTop={2}
      leftIcon={<TicketOutline24Icon />}
      isLoading={isBusy}
      accessibilityLabel={`${text('rebuy_for')} ${zones.join('–')}`}
      accessibilityLabelLoading={text('loading_order')}
      onPress={orderAgain}
    >
      {`${text('rebuy_for')} ${zones[0]}`}
      {zones.length > 1 ? <SwapIcon /> : null}
      {zones[1]}
    </Button>
  );
}

/** Moves the icon down from the baseline to the middle of the text. */
const SwapIcon = () => (
  <Box width={24} alignItems="center" style={{ transform: [{ translateY: Platform.OS === 'android' ? 5 : 3 }] }}>
    <ChangeDirectionOutline18Icon />
  </Box>
);
