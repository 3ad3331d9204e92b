import type { InitialState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { inTime } from '../core/lifecycle/inTime';
import { LogSource } from '../core/logging/LogSource';
import { remoteLogger } from '../core/logging/remoteLogger';
import { MainAppRoute } from '../core/navigation/routes/MainAppRoute';
import { TabNavigatorRoute } from '../core/navigation/routes/TabNavigatorRoute';
import type { LocalLoadable } from '../core/remoteData/LocalLoadable';
import { readEndedLogin } from '../core/session/endedLogin';
import { readStoredUser } from '../core/session/storedUser';
import { isTripSeasonTicket } from '../travel/trips/itemKinds';
import { isPeriodTicket, isTicketStartingToday, isValid } from '../travel/trips/olderTicketRules';
import { getTicketsAndTripsFromLocalStorage } from '../travel/trips/on-this-phone/localTicketsAndTrips';
import type { TicketsAndTrips } from '../travel/trips/ticketListItem';
import { isTripActive, isTripStartingToday } from '../travel/trips/tripTimes';

/** Opens the app on the tab that the traveller needs today; a launch link decides for itself, so there is no content. */
export function useAppInitialNavigationState(initialUrl?: string): LocalLoadable<InitialState | undefined> {
  const [state, setState] = useState<LocalLoadable<InitialState | undefined>>({ state: 'loading' });
  useEffect(() => {
    if (initialUrl) setState({ state: 'hasValue', content: undefined });
    else {
      // Of a phone that doesn't answer nobody knows whether it holds a ticket: home, where one would be.
      const choice = inTime(chooseTab());
      choice.then((content = getInitialNavigationState(true)) => setState({ state: 'hasValue', content }));
    }
  }, [initialUrl]);
  return state;
}

async function chooseTab(): Promise<InitialState> {
  try {
    const stored = await readStoredUser();
    // Who has to sign in again finds their tickets where the way back in is.
    const holder = stored?.userId ?? (await readEndedLogin());
    const cache = await getTicketsAndTripsFromLocalStorage(holder ?? undefined);
    return getInitialNavigationState(hasTripStartingTodayOrSeasonTicket(cache));
  } catch (error) {
    remoteLogger.error(LogSource.APP_SETUP, 'Choosing the first tab failed', error);
    return getInitialNavigationState(false);
  }
}

/** One that holds now counts, too: after midnight, that of a night train. */
export function hasTripStartingTodayOrSeasonTicket({
  trips,
  tickets,
}: Pick<TicketsAndTrips, 'trips' | 'tickets'>): boolean {
  return (
    trips.some((trip) => isTripSeasonTicket(trip) || isTripStartingToday(trip) || isTripActive(trip)) ||
    tickets.some((ticket) => isPeriodTicket(ticket) || isTicketStartingToday(ticket) || isValid(ticket))
  );
}

export function getInitialNavigationState(home: boolean): InitialState {
  const tab = home ? TabNavigatorRoute.HOME_SCREEN_STACK : TabNavigatorRoute.SEARCH_AND_BUY_STACK;
  return { routes: [{ name: MainAppRoute.BOTTOM_TAB_NAVIGATOR, state: { routes: [{ name: tab }] } }] };
}
