import { useEffect } from 'react';
import { MenuNavigationButton } from '../../../components/buttons/MenuNavigationButton';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { TicketsStackRoute } from '../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useUserProfile } from '../../../core/session/loginState';
import { DeleteOutline24Icon } from '../../../design-system/icons';
import { ticketTexts } from '../../../travel/trips/ticketTexts';
import type { SeasonOrZoneTrip } from '../../../travel/trips/trip';
import { RefundAction } from '../refunds/refundRecords';
import { useRefundOptions } from '../refunds/useRefundOptions';

/** An action for a ticket. Shown only if the backend allows the order to be cancelled. */
export function CancelOrderRow({ trip }: { trip: SeasonOrZoneTrip }) {
  const [userProfile] = useUserProfile();
  return userProfile ? <KnownTravellersRow trip={trip} userId={userProfile.userId} /> : null;
}

function KnownTravellersRow({ trip, userId }: { trip: SeasonOrZoneTrip; userId: string }) {
  const navigation = useNavigation();
  const [options] = useRefundOptions(trip, userId);
  const failure = options.type === 'error' ? options.error : undefined;
  useEffect(() => {
    if (failure)
      remoteLogger.error(LogSource.SEASON_AND_ZONE_TICKET, 'Failed at getting refund options for order', failure);
  }, [failure]);
  if (options.type !== 'success' || options.body.action === RefundAction.HIDE_CANCELLATION) return null;
  return (
    <MenuNavigationButton
      textVariant="sm"
      fontWeight="normal"
      icon={<DeleteOutline24Icon />}
      text={ticketTexts('ticket_details_link_cancel')}
      onPress={() => navigation.navigate(TicketsStackRoute.CANCEL_ORDER, { trip })}
    />
  );
}
