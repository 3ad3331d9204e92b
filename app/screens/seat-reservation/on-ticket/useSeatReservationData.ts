import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { getMessageFromErrorIfPresent, type TavoError } from '../../../core/http/TavoError';
import { trackLatestRequest } from '../../../core/lifecycle/latestRequest';
import { useRetry } from '../../../core/remoteData/failedReads';
import { getReservationDataForTicket } from '../../../travel/seat-reservations/seatReservationApi';
import type { SeatReservationData } from '../../../travel/seat-reservations/seatReservationData';
import { sortByDepartureTime } from '../../../travel/seat-reservations/sortByDepartureTime';
import { useLastReservations } from './lastReservations';

/** Milliseconds until the last known data is shown again. A later answer still counts. */
const PATIENCE = 10_000;

const isOldAppVersion = (error: unknown): boolean =>
  (error as Partial<TavoError> | undefined)?.json?.status === 'FAILED_OLD_APP_VERSION';

const sortJourneys = (data: SeatReservationData): SeatReservationData => ({
  ...data,
  journeyReservations: [...data.journeyReservations].sort(sortByDepartureTime),
});

/** The reservations of a season ticket. Reloads whenever the screen gets focus, and shows the old data meanwhile. */
export function useSeatReservationData(ticketId: string | undefined) {
  /** The screen can switch to another ticket. */
  const [held, setHeld] = useState<{ ticketId: string | undefined; data: SeatReservationData }>();
  const { last, keep } = useLastReservations(ticketId);
  const seatReservationData = held && held.ticketId === ticketId ? held.data : last;
  const [isFetchingReservationData, setIsFetchingReservationData] = useState(true);
  const [appDeprecated, setAppDeprecated] = useState(false);
  const [appDeprecatedMessage, setAppDeprecatedMessage] = useState('');
  /** Ignores answers older than the newest load or change. Answers after unmounting are still stored. */
  const [newest] = useState(trackLatestRequest);

  const hold = useCallback(
    (told: SeatReservationData) => {
      const data = sortJourneys(told);
      setHeld({ ticketId, data });
      keep(data);
    },
    [ticketId, keep],
  );

  const load = useCallback(
    async (isQuiet: boolean) => {
      const isNewest = newest.begin();
      if (!isQuiet) setIsFetchingReservationData(true);
      const timer = setTimeout(() => isNewest() && setIsFetchingReservationData(false), PATIENCE);
      try {
        if (!ticketId) throw new Error('Without its id nothing is known about a ticket');
        const data = await getReservationDataForTicket(ticketId);
        if (!isNewest()) return;
        hold(data);
        setAppDeprecated(false);
      } catch (error) {
        if (!isNewest()) return;
        setAppDeprecated(isOldAppVersion(error));
        setAppDeprecatedMessage(getMessageFromErrorIfPresent(error) ?? '');
      } finally {
        clearTimeout(timer);
      }
      setIsFetchingReservationData(false);
    },
    [ticketId, hold, newest],
  );

  const fetchReservationData = useCallback(() => load(false), [load]);
  useFocusEffect(useCallback(() => void fetchReservationData(), [fetchReservationData]));

  useRetry(
    useIsFocused(),
    useCallback(() => void load(true), [load]),
  );

  const handleSetReservationData = useCallback(
    (data: SeatReservationData) => {
      newest.end();
      setIsFetchingReservationData(false);
      hold(data);
    },
    [hold, newest],
  );

  return {
    seatReservationData,
    handleSetReservationData,
    isFetchingReservationData,
    fetchReservationData,
    appDeprecated,
    appDeprecatedMessage,
  };
}
