import { useSetAtom } from 'jotai';
import { useCallback } from 'react';
import {
  type LastFetched,
  updateToNow,
  updateToNowIfMoreThanXUnitOfTimePassedSinceLastFetched,
} from '../../../core/remoteData/lastFetched';
import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';

/**
 * When the rights were last requested. Writing a new time loads them again. The first load starts by itself, soon after
 * the app.
 */
export const personnelTicketRightsFetchedAtom = createAtom<LastFetched>({
  key: GlobalStateKeys.PersonnelTicketRightsFetched,
  owner: 'phone',
  default: updateToNow(),
});

/** Returns a function that loads the rights again, at most once a minute. */
export function useLoadPersonnelTicketRights(): () => void {
  const setFetched = useSetAtom(personnelTicketRightsFetchedAtom);
  return useCallback(
    () => setFetched((fetched) => updateToNowIfMoreThanXUnitOfTimePassedSinceLastFetched(fetched, 'minutes', 1)),
    [setFetched],
  );
}
