import { Box } from '../../../design-system/Box';
import { itineraryOrderRollingDiscountInfos } from '../../../travel/orders/discountInfos';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { StepfareActivationInfoContainer } from '../../period-discounts/activation/StepfareActivationInfoContainer';
import { useStartNewStepfare } from '../../period-discounts/activation/stepfareStart';
import { RollingDiscountInfo } from '../../period-discounts/rolling/RollingDiscountInfo';
import { InfoBox } from './InfoBox';

/** Notices below the journeys of an order: where its tickets are valid, and which discounts apply. */
export function OrderNotices({ order }: { order: BookingDetails }) {
  const { journeys, stepfareBookingDetails } = order;
  const stepfare = useStartNewStepfare(order.id);
  const rollingDiscounts = itineraryOrderRollingDiscountInfos(journeys);
  return (
    <>
      {journeys.map((journey) => (
        <InfoBox key={journey.id} singleJourney={journey} />
      ))}
      {rollingDiscounts.length > 0 ? (
        <Box marginHorizontal={3} marginBottom={3}>
          <RollingDiscountInfo discountInfos={rollingDiscounts} />
        </Box>
      ) : null}
      {stepfareBookingDetails?.isQualifiedForStepfare ? (
        <Box marginHorizontal={3} marginBottom={3}>
          <StepfareActivationInfoContainer bookingDetails={order} {...stepfare} />
        </Box>
      ) : null}
    </>
  );
}
