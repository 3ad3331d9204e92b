import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import type { FetchRequestState } from '../../../core/remoteData/FetchRequestState';
import { useScreenData } from '../../../core/remoteData/useScreenData';
import { IconButton } from '../../../design-system/IconButton';
import { InformationOutline24Icon } from '../../../design-system/icons';
import type { TextWithHeader } from '../../../travel/seat-reservations/reservationInformation';
import { getReservationInfo, getSpotReservationInfo } from '../../../travel/seat-reservations/seatReservationApi';
import { reservationOnTicketTexts as text } from './reservationOnTicketTexts';
import { SeasonTicketReservationBottomDrawer } from './SeasonTicketReservationBottomDrawer';

const getRules = async (isBusTicket: boolean): Promise<TextWithHeader[]> =>
  isBusTicket
    ? (await getSpotReservationInfo()).texts.spotReservationTextualRules
    : (await getReservationInfo()).texts.seatReservationTextualRules;

function getTextForReservation(rules: FetchRequestState<TextWithHeader[]>): TextWithHeader[] {
  if (rules.type === 'error') return [{ header: text('error_title'), text: text('could_not_load_texts') }];
  return rules.type === 'success' ? rules.body : [];
}

/** A button that shows the rules of reserving a seat or, for a bus ticket, a spot. */
export function ReservationInfo({ isBusTicket }: { isBusTicket: boolean }) {
  const { isOpen, onOpen, onClose } = useDisclosure();
  const [rules] = useScreenData(() => getRules(isBusTicket));
  return (
    <>
      <IconButton
        variant="ghost"
        icon={<InformationOutline24Icon />}
        accessibilityLabel={text('more_info_seat_reservation')}
        onPress={onOpen}
      />
      <SeasonTicketReservationBottomDrawer
        isVisible={isOpen}
        onClose={onClose}
        title={text(isBusTicket ? 'spot_reservation_title' : 'seat_reservation_header')}
        spotReservationTextualRules={getTextForReservation(rules)}
      />
    </>
  );
}
