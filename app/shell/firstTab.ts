import type { InitialState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { waitAtMost } from '../core/lifecycle/waitAtMost';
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

/** Chooses the tab that the traveller needs today. A launch link decides for itself; then the content is undefined. */
export function useAppInitialNavigationState(initialUrl?: string): LocalLoadable<InitialState | undefined> {
  const [state, setState] = useState<LocalLoadable<InitialState | undefined>>({ state: 'loading' });
  useEffect(() => {
    if (initialUrl) setState({ state: 'hasValue', content: undefined });
    else {
      // If the phone doesn't answer in time, nobody knows whether it holds a ticket: open home, where it would be.
      const choice = waitAtMost(chooseTab());
      choice.then((content = getInitialNavigationState(true)) => setState({ state: 'hasValue', content }));
    }
  }, [initialUrl]);
  return state;
}

async function chooseTab(): Promise<InitialState> {
  try {
    const stored = await readStoredUser();
    // Includes travellers whose login has ended: at home they find their tickets and can sign in again.
    const holder = stored?.userId ?? (await readEndedLogin());
    const cache = await getTicketsAndTripsFromLocalStorage(holder ?? undefined);
    return getInitialNavigationState(hasTripStartingTodayOrSeasonTicket(cache));
  } catch (error) {
    remoteLogger.error(LogSource.APP_SETUP, 'Choosing the first tab failed', error);
    return getInitialNavigationState(false);
  }
}

/** Includes a trip that is valid now, such as last evening's night train after midnight. */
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
