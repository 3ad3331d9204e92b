import { useState } from 'react';
import { DialogBox } from '../../../../components/dialogs/DialogBox';
import { LoadFailure } from '../../../../components/messages/LoadFailure';
import { getMessageFromErrorIfPresent } from '../../../../core/http/TavoError';
import { MainAppRoute } from '../../../../core/navigation/routes/MainAppRoute';
import { tryToResetCurrentTabStack } from '../../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../../core/navigation/useRouteParams';
import { getBodyOfReloadableRequest } from '../../../../core/remoteData/FetchRequestState';
import { Box } from '../../../../design-system/Box';
import { ContentLoader } from '../../../../design-system/ContentLoader';
import { getRefundOptionsForTicket, type TicketRefundOptions } from '../../../../travel/trips/api/olderTicketApi';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { useCurrentRefund } from '../../../compensation/refunds/useCurrentRefund';
import { isTicketScanned } from '../../../inspection/scan/scannedTickets';
import { CancelTicketBody } from './CancelTicketBody';
import { cancelTicketTexts as text } from './cancelTicketTexts';
import { ScannedTicketNotRefundable } from './ScannedTicketNotRefundable';
import { useTicketCancellation } from './useTicketCancellation';

export function CancelTicketScreen() {
  const { ticket } = useRouteParams<{ ticket: Ticket }>();
  return (
    <Box flex={1} backgroundColor="white">
      {ticket ? <Cancellation ticket={ticket} /> : null}
    </Box>
  );
}

const SCANNED = 'scanned';

/** Checks first that no inspector has scanned the ticket, because scanned tickets give no refund. */
const load = async (ticketId: string) =>
  (await isTicketScanned(ticketId)) ? SCANNED : getRefundOptionsForTicket(ticketId);

const getAmount = (options: TicketRefundOptions | typeof SCANNED) => (options === SCANNED ? -1 : options.refundAmount);

function Cancellation({ ticket }: { ticket: Ticket }) {
  const { ticketId } = ticket;
  const { refund, load: loadAgain, confirm, ...state } = useCurrentRefund(() => load(ticketId), getAmount, [ticketId]);
  const { isBusy, result, cancel, checkAgain } = useTicketCancellation(ticketId);
  if (refund.type === 'error') {
    return (
      <LoadFailure
        message={getMessageFromErrorIfPresent(refund.error) || text('refund_options_unavailable')}
        onRetry={loadAgain}
        padding={3}
      />
    );
  }
  const options = getBodyOfReloadableRequest(refund);
  if (!options) return <ContentLoader flex={1} justifyContent="center" />;
  if (options === SCANNED) return <ScannedTicketNotRefundable ticketId={ticketId} />;
  return (
    <>
      <CancelTicketBody
        ticket={ticket}
        refundOptions={options}
        isRefunding={isBusy || state.isBusy}
        hasSunk={state.hasSunk}
        handleTicketRefund={() => confirm(cancel)}
      />
      <ResultDialog result={result} checkAgain={checkAgain} />
    </>
  );
}

const DIALOGS = {
  done: ['cancel_ticket_alert_title_on_success', 'cancel_ticket_alert_message_on_success'],
  failed: ['cancel_ticket_alert_title_on_error', 'cancel_ticket_alert_message_on_error'],
  unclear: ['cancellation_unclear', 'cancellation_unclear_advice'],
} as const;

/** After a cancellation, the ticket has no details to go back to. */
function ResultDialog({ result, checkAgain }: Pick<ReturnType<typeof useTicketCancellation>, 'result' | 'checkAgain'>) {
  const navigation = useNavigation();
  const [shown, setShown] = useState(result); // keeps the text while the dialog closes
  if (result && result !== shown) setShown(result);
  const [title, message] = DIALOGS[shown ?? 'failed'];
  const isUnclear = shown === 'unclear';
  const leave = () => {
    if (result !== 'done') return navigation.goBack();
    tryToResetCurrentTabStack(navigation);
    navigation.navigate(MainAppRoute.BOTTOM_TAB_NAVIGATOR, undefined, { pop: true });
  };
  return (
    <DialogBox
      isVisible={result !== undefined}
      onClose={leave}
      header={text(title)}
      contentStyle={{ textAlign: 'center' }}
      text={text(message)}
      primaryButtonText={text(isUnclear ? 'check_again' : 'cancel_ticket_alert_dismiss')}
      onPrimaryButtonPressed={isUnclear ? checkAgain : leave}
    />
  );
}
