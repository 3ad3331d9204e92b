import { useSetAtom } from 'jotai';
import { useState } from 'react';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TravelPlannerStackRoute } from '../../../core/navigation/routes/TravelPlannerStackRoute';
import { type Navigation, useNavigation } from '../../../core/navigation/useNavigation';
import { useLoginState } from '../../../core/session/loginState';
import type { Loadable } from '../../../core/state/useLoadable';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import type { SelectablePlace } from '../../../travel/places/selectablePlace';
import { createPredefinedTravelPlannerSearchQuery } from '../../../travel/search/predefinedQueries';
import { hasSeasonTicketEligibleForVovavExtraZones } from '../../../travel/trips/extraZonesEligibility';
import type { TicketsAndTrips } from '../../../travel/trips/ticketListItem';
import { useActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { searchAndBuyScreenScrollIsOnTopAtom } from '../../inspection/entry/scrollIsOnTop';
import { TicketInspection } from '../../inspection/entry/TicketInspection';
import { isNorthPole } from '../../places/place-search/northPole';
import { ExpressPurchase } from '../buy-again/ExpressPurchase';
import { VovavCampaign } from '../campaign/VovavCampaign';
import { ServicesContainer } from '../entrances/ServicesContainer';
import { OtherTicketsContainer } from '../other-tickets/OtherTicketsContainer';
import { SearchAndBuyFront } from '../SearchAndBuyFront';
import { isDistanceBetweenSelectablePlacesMoreThan100km } from './isDistanceBetweenSelectablePlacesMoreThan100km';

/** Opens the planner. For long journeys, it starts with the settings, because few people leave at once. */
export const useToAndFromSelected =
  (navigation: Navigation) =>
  async (from: SelectablePlace, to: SelectablePlace, signal?: AbortSignal): Promise<void> => {
    const isFar = await isDistanceBetweenSelectablePlacesMoreThan100km(from, to);
    // The traveller may have gone elsewhere meanwhile.
    if (signal?.aborted || !navigation.isFocused()) return;
    navigation.navigate(MainAppRoute.TRAVEL_PLANNER_STACK, {
      screen: TravelPlannerStackRoute.TRAVEL_PLANNER_SEARCH,
      params: {
        predefinedSearchQuery: createPredefinedTravelPlannerSearchQuery(from, to),
        shouldAutoOpenSearchSettings: isFar && !isNorthPole(from) && !isNorthPole(to),
        fromHomeScreen: false,
        fromFavoritesScreen: false,
      },
    });
  };

export const getShowExtraZonesButton = (activeTrips: Loadable<TicketsAndTrips>): boolean =>
  activeTrips.state === 'hasValue' && hasSeasonTicketEligibleForVovavExtraZones(activeTrips.contents);

/** Also leads to the ticket inspection, which can happen while the traveller searches. */
export function SearchAndBuyScreen() {
  const { spacing } = useTheme();
  const activeTrips = useActiveTrips();
  const [{ isLoggedIn }] = useLoginState();
  const [showExtraZonesButton, setShowExtraZonesButton] = useState(false);
  // Once shown, the button stays, even if a reload finds no season ticket.
  if (!showExtraZonesButton && getShowExtraZonesButton(activeTrips)) setShowExtraZonesButton(true);
  const setScrollIsOnTop = useSetAtom(searchAndBuyScreenScrollIsOnTopAtom);
  const onToAndFromSelected = useToAndFromSelected(useNavigation());
  return (
    <Box flex={1}>
      <SearchAndBuyFront onToAndFromSelected={onToAndFromSelected} onScrollIsOnTop={setScrollIsOnTop}>
        <VovavCampaign part="card" />
        {isLoggedIn ? <ExpressPurchase /> : null}
        <OtherTicketsContainer showExtraZonesButton={showExtraZonesButton} />
        <ServicesContainer />
      </SearchAndBuyFront>
      <TicketInspection
        activeTripsLoadable={activeTrips}
        fromLocation="search-and-buy-screen"
        scrollIsOnTopAtom={searchAndBuyScreenScrollIsOnTopAtom}
        style={{ bottom: spacing[3] }}
      />
      <VovavCampaign part="popup" />
    </Box>
  );
}
