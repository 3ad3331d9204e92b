import { RetryButton } from '../../../components/buttons/RetryButton';
import { isFinalRefusal } from '../../../core/http/TavoError';
import { getBodyOfReloadableRequest } from '../../../core/remoteData/FetchRequestState';
import { Box } from '../../../design-system/Box';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { ErrorOutline30Icon } from '../../../design-system/icons';
import { getRefundOptionsForOrder } from '../refunds/refundApi';
import { RefundAction, type RefundOptions } from '../refunds/refundRecords';
import { useCurrentRefund } from '../refunds/useCurrentRefund';
import { CancellationNotice } from './CancellationNotice';
import { CentredScreen } from './CentredScreen';
import { cancelTripTexts } from './cancelTripTexts';
import { NothingToCancel, RefundOptionsView, type RefundOptionsViewProps } from './RefundOptionsView';

interface CancelTripContainerProps
  extends Pick<
    RefundOptionsViewProps,
    'trip' | 'onPressCancelTrip' | 'onPressGoBack' | 'customerServiceUrl' | 'cancelText'
  > {
  userId: string;
}

/** Negative if the app can no longer refund the trip, so that this counts as a lower refund. */
const getAmount = ({ action, refundAmount }: RefundOptions) =>
  action === RefundAction.SHOW_REFUND_OPTIONS ? refundAmount : -1;

/** The current refund: for a journey alone, for any other ticket with its whole order. */
export function CancelTripContainer({ userId, onPressCancelTrip, ...props }: CancelTripContainerProps) {
  const { orderId, itinerary } = props.trip;
  const { refund, load, confirm, ...state } = useCurrentRefund(
    () => getRefundOptionsForOrder(userId, orderId, itinerary?.id),
    getAmount,
    [userId, orderId, itinerary?.id],
  );
  const refundOptions = getBodyOfReloadableRequest(refund);
  if (refundOptions) {
    const cancel = () => confirm(onPressCancelTrip);
    return <RefundOptionsView {...props} {...state} refundOptions={refundOptions} onPressCancelTrip={cancel} />;
  }
  if (refund.type !== 'error') {
    return (
      <CentredScreen>
        <ContentLoader />
      </CentredScreen>
    );
  }
  if (isFinalRefusal(refund.error)) return <NothingToCancel {...props} />;
  return (
    <CentredScreen>
      <CancellationNotice
        icon={<ErrorOutline30Icon width={60} height={60} />}
        heading={cancelTripTexts('refund_options_unavailable')}
      >
        {cancelTripTexts('refund_options_unavailable_advice')}
      </CancellationNotice>
      <Box marginTop={5}>
        <RetryButton size="lg" onRetry={load} />
      </Box>
    </CentredScreen>
  );
}
