import { waitAtMost } from '../../../core/lifecycle/waitAtMost';
import { appStore } from '../../../core/state/appStore';
import { activeTripsAndTickets } from './activeTripsAndTickets';

/** The most milliseconds that the traveller waits for the reload. */
export const LONGEST_RELOAD = 3000;

/** Reloads the trips. Resolves when that has worked or failed, or takes too long. */
export async function awaitReloadedTrips(): Promise<void> {
  const { load, remoteStateAtom } = activeTripsAndTickets;
  load(true);
  let stopFollowing = () => {};
  const reloading = new Promise<void>((resolve) => {
    const look = () => appStore.get(remoteStateAtom) !== 'loading' && resolve();
    stopFollowing = appStore.sub(remoteStateAtom, look);
    look();
  });
  await waitAtMost(reloading, LONGEST_RELOAD);
  stopFollowing();
}
