import { useSetAtom } from 'jotai';
import { useCallback } from 'react';
import {
  type LastFetched,
  updateToNow,
  updateToNowIfMoreThanXUnitOfTimePassedSinceLastFetched,
} from '../../../core/remoteData/lastFetched';
import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';

/** When the rights were last asked for; a change fetches them again. They first load by themselves, soon after the start. */
export const personnelTicketRightsFetchedAtom = createAtom<LastFetched>({
  key: GlobalStateKeys.PersonnelTicketRightsFetched,
  owner: 'phone',
  default: updateToNow(),
});

/** Gives a function that fetches the rights again, at most once a minute. */
export function useLoadPersonnelTicketRights(): () => void {
  const setFetched = useSetAtom(personnelTicketRightsFetchedAtom);
  return useCallback(
    () => setFetched((fetched) => updateToNowIfMoreThanXUnitOfTimePassedSinceLastFetched(fetched, 'minutes', 1)),
    [setFetched],
  );
}
