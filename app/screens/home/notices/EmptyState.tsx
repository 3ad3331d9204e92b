import { useWindowDimensions } from 'react-native';
import { useHomeScreenSettingsContext } from '../../../core/home-settings/useHomeScreenSettingsContext';
import { Box } from '../../../design-system/Box';
import { useActiveFlexTickets } from '../../../travel/flex-tickets/activeFlexTickets';
import { HouseSimpleIllustration } from '../../places/illustrations/HouseSimpleIllustration';
import { useShownBookmark } from '../bookmark/useShownBookmark';
import { useHasVisibleLoyaltyContent } from '../loyaltyContent';
import { useShownShortcuts } from '../shortcuts/useShownShortcuts';

interface EmptyStateProps {
  seatReservationTicketIsVisible?: boolean;
  ladderfareAgreementIsVisible?: boolean;
  reisOverviewVisible?: boolean;
  skyssDiscountOverviewVisible?: boolean;
}

/** An illustration for a home screen that is almost empty. */
export function EmptyState(cards: EmptyStateProps) {
  const { settingsState: settings } = useHomeScreenSettingsContext();
  const hasBookmark = useShownBookmark() !== undefined;
  const { hasAny: hasShortcuts } = useShownShortcuts();
  const hasLoyaltyContent = useHasVisibleLoyaltyContent();
  const { isFavoritesVisible, isMyPlacesVisible } = settings;
  const sections = [isFavoritesVisible, isMyPlacesVisible, hasBookmark, hasShortcuts, hasLoyaltyContent];
  const shown = [...Object.values(cards), ...sections].filter(Boolean);
  return shown.length > 1 ? null : <HouseIllustration />;
}

export function EmptyStateSweden() {
  const hasFlexTickets = useActiveFlexTickets().length > 0;
  const hasLoyaltyContent = useHasVisibleLoyaltyContent();
  return hasFlexTickets || hasLoyaltyContent ? null : <HouseIllustration />;
}

export function HouseIllustration() {
  const { width, height } = useWindowDimensions();
  return (
    <Box flexGrow={1} alignItems="center" justifyContent="center" marginVertical={7}>
      <HouseSimpleIllustration width={Math.min(width, height) / 2} />
    </Box>
  );
}
