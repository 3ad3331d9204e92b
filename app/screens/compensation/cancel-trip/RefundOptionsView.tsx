import { Page } from '../../../components/layout/Page';
import { StaticMessageBox } from '../../../components/messages/StaticMessageBox';
import { useScreenData } from '../../../core/remoteData/useScreenData';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { Heading } from '../../../design-system/Heading';
import { SuccessOutline30Icon } from '../../../design-system/icons';
import { Link } from '../../../design-system/Link';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { Text } from '../../../design-system/Text';
import { myTripsTexts } from '../../../travel/trips/myTripsTexts';
import type { Trip } from '../../../travel/trips/trip';
import { isTicketScanned } from '../../inspection/scan/scannedTickets';
import { RefundAction, type RefundOptions } from '../refunds/refundRecords';
import { refundTexts } from '../refundTexts';
import { CancellationNotice } from './CancellationNotice';
import { CentredScreen } from './CentredScreen';
import { ContactCustomerServiceToCancel } from './ContactCustomerServiceToCancel';
import { removeIfCancelled } from './cancelTrip';
import { cancelTripTexts } from './cancelTripTexts';
import { RefundCalculation } from './refundAmounts';
import { TicketsToCancel } from './TicketsToCancel';

export interface RefundOptionsViewProps {
  trip: Trip;
  refundOptions: RefundOptions;
  onPressCancelTrip: () => void;
  onPressGoBack: () => void;
  customerServiceUrl: string;
  /** Text of the heading and the cancel button. */
  cancelText: string;
  /** Whether the refund is being checked again. */
  isBusy?: boolean;
  /** Whether the refund is now lower than the amount shown before. */
  hasSunk?: boolean;
}

export const RefundOptionsView = (props: RefundOptionsViewProps) =>
  props.refundOptions.action === RefundAction.SHOW_REFUND_OPTIONS ? (
    <RefundOptionsContent {...props} />
  ) : (
    <NothingToCancel {...props} />
  );

/** The trip may already be cancelled, for example on another phone. */
export function NothingToCancel({
  trip: { orderId, itinerary },
  customerServiceUrl,
}: Pick<RefundOptionsViewProps, 'trip' | 'customerServiceUrl'>) {
  const [cancelled] = useScreenData(() => removeIfCancelled({ orderId, itineraryId: itinerary?.id }));
  if (cancelled.type === 'error' || (cancelled.type === 'success' && !cancelled.body)) {
    return <ContactCustomerServiceToCancel customerServiceUrl={customerServiceUrl} />;
  }
  return (
    <CentredScreen>
      {cancelled.type === 'success' ? (
        <CancellationNotice
          icon={<SuccessOutline30Icon width={60} height={60} />}
          heading={myTripsTexts('trip_has_been_cancelled')}
        />
      ) : (
        <ContentLoader />
      )}
    </CentredScreen>
  );
}

/** A scanned ticket has been used, so it gives no refund. */
function RefundOptionsContent(props: RefundOptionsViewProps) {
  const [isScanned] = useScreenData(async () => {
    const { validations = [] } = props.trip;
    return (await Promise.all(validations.map(({ ticketId }) => isTicketScanned(ticketId)))).includes(true);
  });
  if (isScanned.type === 'success') return isScanned.body ? <TicketIsScanned /> : <TicketIsNotScanned {...props} />;
  return (
    <CentredScreen>
      <ContentLoader />
    </CentredScreen>
  );
}

const TicketIsScanned = () => (
  <CentredScreen>
    <CancellationNotice heading={cancelTripTexts('confirm_validation_ticket_heading')}>
      {cancelTripTexts('confirm_validation_ticket_text')}
    </CancellationNotice>
  </CentredScreen>
);

function TicketIsNotScanned({
  trip,
  refundOptions,
  onPressCancelTrip,
  onPressGoBack,
  customerServiceUrl,
  cancelText,
  isBusy = false,
  hasSunk = false,
}: RefundOptionsViewProps) {
  const { explanation, showPartialRefundInformation } = refundOptions;
  return (
    <Page padding={3} gap={4}>
      <RefundHeader heading={cancelText} explanation={explanation} />
      <TicketsToCancel trip={trip} />
      <RefundCalculation refundOptions={refundOptions} />
      {hasSunk ? (
        <StaticAlert variant="warning" accessibilityLiveRegion="polite">
          {refundTexts('refund_has_sunk')}
        </StaticAlert>
      ) : null}
      <AdditionalRefundInfo
        showPartialRefundInformation={showPartialRefundInformation}
        customerServiceUrl={customerServiceUrl}
      />
      <Box gap={2}>
        <Button variant="primary" size="lg" isLoading={isBusy} onPress={onPressCancelTrip}>
          {cancelText}
        </Button>
        <Button variant="secondary" size="lg" onPress={onPressGoBack}>
          {cancelTripTexts('close_button')}
        </Button>
      </Box>
    </Page>
  );
}

const RefundHeader = ({ heading, explanation }: { heading: string; explanation: RefundOptions['explanation'] }) => (
  <Box gap={1}>
    <Heading variant="lg" fontWeight="bold">
      {heading}
    </Heading>
    <Text variant="sm">{explanation}</Text>
  </Box>
);

interface AdditionalRefundInfoProps extends Pick<RefundOptions, 'showPartialRefundInformation'> {
  customerServiceUrl: string;
}

const AdditionalRefundInfo = ({ showPartialRefundInformation, customerServiceUrl }: AdditionalRefundInfoProps) => (
  <Box gap={3}>
    <Link variant="secondary" size="md" href={customerServiceUrl}>
      {cancelTripTexts('ticket_refund_conditions')}
    </Link>
    {showPartialRefundInformation ? (
      <StaticMessageBox type="INFO" markdown={cancelTripTexts('only_cancel_certain_parts')} />
    ) : null}
  </Box>
);
