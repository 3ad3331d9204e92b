import { MenuNavigationButton } from '../../../components/buttons/MenuNavigationButton';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { TripStackRoute } from '../../../core/navigation/routes/TripStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useUserProfile } from '../../../core/session/loginState';
import type { UserProfile } from '../../../core/session/UserProfile';
import { DeleteOutline24Icon } from '../../../design-system/icons';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { RefundAction } from '../refunds/refundRecords';
import { useRefundOptions } from '../refunds/useRefundOptions';
import { cancelTripTexts } from './cancelTripTexts';

const analyticsEvents = createAnalyticsEvents('MY_TRIPS_SHOW_REFUND_OPTIONS');

/** An action for a trip. Shown only if the backend allows it to be cancelled. */
export function CancelTripRow({ trip }: { trip: ItineraryTrip }) {
  const [userProfile] = useUserProfile();
  return userProfile ? <KnownTravellersRow trip={trip} userProfile={userProfile} /> : null;
}

function KnownTravellersRow({ trip, userProfile }: { trip: ItineraryTrip; userProfile: UserProfile }) {
  const navigation = useNavigation();
  const [options] = useRefundOptions(trip, userProfile.userId);
  if (options.type !== 'success' || options.body.action === RefundAction.HIDE_CANCELLATION) return null;
  const openRefundOptions = () => {
    navigation.navigate(TripStackRoute.CANCEL_TRIP, { trip, userProfile });
    analyticsEvents.MY_TRIPS_SHOW_REFUND_OPTIONS();
  };
  return (
    <MenuNavigationButton
      textVariant="sm"
      fontWeight="normal"
      icon={<DeleteOutline24Icon />}
      text={cancelTripTexts('cancel')}
      onPress={openRefundOptions}
    />
  );
}
