import { useState } from 'react';
import { DialogBox } from '../../../../components/dialogs/DialogBox';
import { NothingToShow } from '../../../../components/layout/NothingToShow';
import { Page } from '../../../../components/layout/Page';
import { LoadFailure } from '../../../../components/messages/LoadFailure';
import { getMessageFromErrorIfPresent } from '../../../../core/http/TavoError';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../../core/navigation/useRouteParams';
import { useScreenData } from '../../../../core/remoteData/useScreenData';
import { Button } from '../../../../design-system/Button';
import { ContentLoader } from '../../../../design-system/ContentLoader';
import { Text } from '../../../../design-system/Text';
import { getTransferOptionsForTicket } from '../../../../travel/trips/api/olderTicketApi';
import { transferTicket } from '../../../../travel/trips/api/ticketActionsApi';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { belongsToOtherDevice } from '../../../../travel/trips/olderTicketRules';
import { useHeldTicket } from '../../../../travel/trips/trips-state/useHeldTicket';
import { useReloadedTrips } from '../../../../travel/trips/trips-state/useReloadedTrips';
import { transferTicketTexts as text } from './transferTicketTexts';

export function TransferTicketScreen() {
  const { ticket } = useRouteParams<{ ticket: Ticket }>();
  return ticket ? <Transfer ticket={ticket} /> : <NothingToShow />;
}

/** Moves an older ticket to this phone, on the terms that the backend gives. */
function Transfer({ ticket: given }: { ticket: Ticket }) {
  const { ticket } = useHeldTicket(given);
  const { ticketId } = ticket;
  const [options, loadAgain] = useScreenData(() => getTransferOptionsForTicket(ticketId), [ticketId]);
  const { isBusy, hasMoved, isOver, move } = useTransfer(ticket);
  if (options.type !== 'success' && options.type !== 'error') return <ContentLoader flex={1} justifyContent="center" />;
  return (
    <Page padding={4} gap={4}>
      {options.type === 'error' ? (
        <LoadFailure
          message={getMessageFromErrorIfPresent(options.error) || text('transfer_ticket_generic_error')}
          onRetry={loadAgain}
        />
      ) : (
        <Text variant="md">{options.body.explanation}</Text>
      )}
      {options.type === 'success' && options.body.transferable ? (
        <Button variant="primary" size="lg" isLoading={isBusy} onPress={move}>
          {text('transfer_ticket_button_text')}
        </Button>
      ) : null}
      <ResultDialog isVisible={isOver} hasMoved={hasMoved} />
    </Page>
  );
}

/** If the request fails, the reloaded trips show whether the ticket has moved. */
function useTransfer(ticket: Ticket) {
  const [state, setState] = useState<'idle' | 'running' | 'moved' | 'failed'>('idle');
  const isWaiting = state === 'moved' || state === 'failed';
  const isOver = useReloadedTrips(isWaiting);
  const move = async () => {
    setState('running');
    setState(
      await transferTicket(ticket.ticketId).then(
        () => 'moved' as const,
        () => 'failed' as const,
      ),
    );
  };
  return {
    isBusy: state === 'running' || (isWaiting && !isOver),
    hasMoved: state === 'moved' || !belongsToOtherDevice(ticket),
    isOver,
    move,
  };
}

function ResultDialog({ isVisible, hasMoved }: { isVisible: boolean; hasMoved: boolean }) {
  const { goBack } = useNavigation();
  const outcome = hasMoved ? 'success' : 'error';
  return (
    <DialogBox
      isVisible={isVisible}
      onClose={goBack}
      header={text(`transfer_ticket_alert_title_on_${outcome}`)}
      contentStyle={{ textAlign: 'center' }}
      text={text(`transfer_ticket_alert_message_on_${outcome}`)}
      primaryButtonText={text('transfer_ticket_alert_dismiss')}
      onPrimaryButtonPressed={goBack}
    />
  );
}
