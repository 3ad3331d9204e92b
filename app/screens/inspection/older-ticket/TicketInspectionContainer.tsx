import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { colors } from '../../../components/colors';
import { ModalLayer } from '../../../components/dialogs/ModalLayer';
import { isNotchPhone } from '../../../core/device/device';
import { hasValue } from '../../../core/remoteData/LocalLoadable';
import { useHoldSignInQuestion } from '../../../core/session/ticketAboveScreen';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { verifyTicket } from '../../../travel/trips/api/olderTicketApi';
import type { Ticket } from '../../../travel/trips/olderTicket';
import { belongsToOtherDevice, isCancelled } from '../../../travel/trips/olderTicketRules';
import { getCodeSource } from '../../../travel/trips/on-this-phone/fetchValidationDataAhead';
import { useHeldTicket } from '../../../travel/trips/trips-state/useHeldTicket';
import { useValidationData } from '../code/useValidationData';
import { inspectionEvents } from '../inspectionEvents';
import { useFullBrightness } from '../screenLife';
import { useLeaveWhenGone } from '../useLeaveWhenGone';
import { OlderTicketInspection } from './OlderTicketInspection';
import { TicketInspectionBus } from './TicketInspectionBus';

interface TicketInspectionContainerProps {
  ticket: Ticket | undefined;
  isVisible: boolean;
  onClose: () => void;
}

/** The sheet that shows an older ticket to an inspector. It loads the ticket's code even while hidden. */
export const TicketInspectionContainer = ({ ticket, ...sheet }: TicketInspectionContainerProps) =>
  ticket ? <Sheet key={ticket.ticketId} ticket={ticket} {...sheet} /> : null;

function Sheet({ ticket: given, isVisible, onClose }: TicketInspectionContainerProps & { ticket: Ticket }) {
  const { ticket, isGone } = useHeldTicket(given);
  const isShown = isVisible && (isCancelled(ticket) || (!isGone && !belongsToOtherDevice(ticket)));
  useLeaveWhenGone(isVisible && !isShown, onClose);
  const { ticketId } = ticket;
  const { loadable, retry } = useValidationData(getCodeSource(ticket), 'oppstart av inspeksjonsmodal', 'plain');
  const record = hasValue(loadable) ? loadable.content : undefined;
  const day = record?.validationDataValidDate;
  /** The day on which staff marked the ticket as scanned. The mark doesn't count on the next day. */
  const [scannedDay, setScannedDay] = useState<string>();
  useEffect(() => void verifyTicket(ticketId).catch(doNothingAndReturnUndefined), [ticketId]);
  const markAsScanned = () => {
    inspectionEvents.TICKET_MANUALLY_INSPECTED({ ticketId });
    setScannedDay(day);
  };
  const content = { ticket, loadable, retry, onClose };
  return (
    <ModalLayer
      isVisible={isShown}
      enterFrom="bottom"
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
      swipeDirection="down"
      onSwipeComplete={onClose}
      style={{ marginTop: 20, paddingTop: isNotchPhone() ? 42 : 24 }}
    >
      <View style={frame}>
        <WhileShown />
        {ticket.isBusTicket && !isCancelled(ticket) ? (
          <TicketInspectionBus {...content} />
        ) : (
          <OlderTicketInspection
            {...content}
            isTicketScannedByStaff={day !== undefined && scannedDay === day}
            onTicketScannedByStaff={markAsScanned}
          />
        )}
      </View>
    </ModalLayer>
  );
}

const frame = {
  flex: 1,
  backgroundColor: colors.white,
  borderTopLeftRadius: 4,
  borderTopRightRadius: 4,
  overflow: 'hidden',
} as const;

/** A component, so that its effects end when the sheet closes. */
function WhileShown() {
  useFullBrightness();
  useHoldSignInQuestion();
  return null;
}
