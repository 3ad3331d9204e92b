import { useEffect } from 'react';
import { TickerMessageForDestination } from '../../../../components/messages/TickerMessageForDestination';
import { LogSource } from '../../../../core/logging/LogSource';
import { remoteLogger } from '../../../../core/logging/remoteLogger';
import { useFeatureFlag } from '../../../../core/toggles/featureToggles';
import { Box } from '../../../../design-system/Box';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { getLegsOnOrder } from '../../../../travel/orders/segments';
import { useStartNewStepfare } from '../../../period-discounts/activation/stepfareStart';
import { isChildIncludedAsPassenger, isZoneOneOnly } from '../../bookingLabels';
import { isSingleLegBergensbanen } from '../../summary/legRules';
import { OrderNotices } from '../../summary/OrderNotices';
import { SummaryItem } from '../../summary/SummaryItem';
import { useOffersState } from '../state/offersState';
import { BookingPayment } from './BookingPayment';
import { UpgradeFlexibility } from './upgrade/UpgradeFlexibility';
import { VovavSkolefriTicketWarningBox } from './VovavSkolefriTicketWarningBox';

interface SummaryContentProps {
  order: BookingDetails;
  isPaymentDrawerOpen: boolean;
  setIsPaymentDrawerOpen: (isOpen: boolean) => void;
}

export function SummaryContent({ order, isPaymentDrawerOpen, setIsPaymentDrawerOpen }: SummaryContentProps) {
  const { id, journeys, stepfareBookingDetails } = order;
  const stepfare = useStartNewStepfare(id);
  const isRoundTrip = journeys.length > 1;
  const [leg, ...others] = getLegsOnOrder(order);
  const { party } = useOffersState();
  const isSkolefriWarningOn = useFeatureFlag('show-skolefri-ticket-information');
  const hasSkolefriWarning =
    isSkolefriWarningOn && isZoneOneOnly(journeys) && isChildIncludedAsPassenger(party.passengers);

  useEffect(() => {
    if (stepfareBookingDetails !== null) return;
    remoteLogger.error(LogSource.LADDERFARE, `LadderfareBookingDetails is null for orderId ${id}`);
  }, [id, stepfareBookingDetails]);

  return (
    <Box paddingVertical={3}>
      <TickerMessageForDestination destination="checkout" />
      {hasSkolefriWarning && <VovavSkolefriTicketWarningBox marginHorizontal={3} marginBottom={3} />}
      {journeys.map((journey, journeyIndex) => (
        <SummaryItem
          key={journey.id}
          journey={journey}
          journeyIndex={journeyIndex}
          isRoundTrip={isRoundTrip}
          party={party}
        />
      ))}
      <OrderNotices order={order} />
      {leg && isSingleLegBergensbanen([leg, ...others]) && <UpgradeFlexibility order={order} bergensBanenLeg={leg} />}
      <BookingPayment
        order={order}
        isVisible={isPaymentDrawerOpen}
        startNewLadderfare={stepfare.startNewStepfare}
        onClose={() => setIsPaymentDrawerOpen(false)}
      />
    </Box>
  );
}
