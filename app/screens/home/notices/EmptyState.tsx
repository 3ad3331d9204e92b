import { useWindowDimensions } from 'react-native';
import { useHomeScreenSettingsContext } from '../../../core/home-settings/useHomeScreenSettingsContext';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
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

/** The sections that anybody can have, signed in or not. */
function useShownSections(): boolean[] {
  const { isFavoritesVisible, isMyPlacesVisible } = useHomeScreenSettingsContext().settingsState;
  const hasBookmark = useShownBookmark() !== undefined;
  return [isFavoritesVisible, isMyPlacesVisible, hasBookmark, useShownShortcuts().hasAny];
}

const isAlmostEmpty = (sections: boolean[]) => sections.filter(Boolean).length <= 1;

/** Fills a home screen that has almost nothing to show. */
export function EmptyState(cards: EmptyStateProps) {
  const sections = [...Object.values(cards), ...useShownSections(), useHasVisibleLoyaltyContent()];
  return isAlmostEmpty(sections) ? <HouseIllustration /> : null;
}

/** Asks for nothing that only a signed-in traveller has. */
export function EmptyStateNotLoggedIn() {
  const isInSweden = useIsAppRegionSweden();
  return isAlmostEmpty(useShownSections()) || isInSweden ? <HouseIllustration /> : null;
}

export function EmptyStateSweden() {
  const hasFlexTickets = useActiveFlexTickets().length > 0;
  const hasLoyaltyContent = useHasVisibleLoyaltyContent();
  return hasFlexTickets || hasLoyaltyContent ? null : <HouseIllustration />;
}

function HouseIllustration() {
  const { width, height } = useWindowDimensions();
  return (
    <Box flexGrow={1} alignItems="center" justifyContent="center" marginVertical={7}>
      <HouseSimpleIllustration width={Math.min(width, height) / 2} />
    </Box>
  );
}
