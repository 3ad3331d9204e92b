import { useAtomValue, useSetAtom } from 'jotai';
import moment from 'moment-timezone';
import { useCallback, useState } from 'react';
import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { lenientArray } from '../../../core/decoding/recovery';
import { createSameTravellerCheck } from '../../../core/session/createSameTravellerCheck';
import { createAtom } from '../../../core/state/createAtom';
import { asyncStorageWithSetSelfEffect } from '../../../core/storage/asyncStorageWithSetSelfEffect';
import { TravellersKeys } from '../../../core/storage/travellersKeys';
import {
  type SeatReservationData,
  SeatReservationDataDecoder,
} from '../../../travel/seat-reservations/seatReservationData';

const LastReservationsDecoder = JsonDecoder.object(
  { ticketId: JsonDecoder.string, data: SeatReservationDataDecoder },
  'LastReservationsDecoder',
);

/** The newest first. */
const lastReservationsAtom = createAtom<{ ticketId: string; data: SeatReservationData }[]>({
  key: 'LastSeatReservations',
  owner: 'traveller',
  default: [],
  persistence: asyncStorageWithSetSelfEffect(
    TravellersKeys.SeatReservations,
    lenientArray(LastReservationsDecoder, 'AllLastReservationsDecoder'),
    true,
  ),
});

/** More season tickets than anybody travels on. */
const KEPT = 5;

/** The last known reservations of a ticket, stored so that travellers can find their seat without a network. */
export function useLastReservations(ticketId: string | undefined) {
  const last = useAtomValue(lastReservationsAtom).find((one) => one.ticketId === ticketId)?.data;
  const set = useSetAtom(lastReservationsAtom);
  const [isSameTraveller] = useState(createSameTravellerCheck);
  const keep = useCallback(
    (data: SeatReservationData) => {
      if (!ticketId || !isSameTraveller()) return;
      set((all) => [{ ticketId, data }, ...all.filter((one) => one.ticketId !== ticketId)].slice(0, KEPT));
    },
    [ticketId, set, isSameTraveller],
  );
  const isOfToday = ({ arrivalTime }: { arrivalTime: string }) => !moment(arrivalTime).isBefore(moment(), 'day');
  return { last: last && { ...last, journeyReservations: last.journeyReservations.filter(isOfToday) }, keep };
}
