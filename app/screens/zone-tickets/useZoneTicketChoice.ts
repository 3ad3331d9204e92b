import { useState } from 'react';
import type { LocalOperator } from '../../travel/operators/LocalOperator';
import type { ZonePassenger } from '../../travel/period-products/zonePassengers';
import type { SelectablePlace } from '../../travel/places/selectablePlace';
import { useStartTime } from '../period-purchase/start-time/useStartTime';
import { useZoneStops } from './useZoneStops';
import { useZoneTicketOffer } from './useZoneTicketOffer';
import { getStartOfSentTicket } from './zoneTicketRules';

/** All choices for a zone ticket, and the offer that matches them. */
export function useZoneTicketChoice(operator: LocalOperator | undefined) {
  const { stops, selectStops, viaZones, ...search } = useZoneStops(operator?.id);
  const [chosenPassengers, setChosenPassengers] = useState<ZonePassenger[]>();
  const [sendToOthers, setSendToOthers] = useState(false);
  const { startTime, isNow, setStartTime } = useStartTime();

  const offer = useZoneTicketOffer(viaZones.setAvailableViaZones, {
    fromPlace: stops?.from,
    toPlace: stops?.to,
    operatorId: operator?.id,
    laterStart: isNow ? undefined : startTime,
    passengers: chosenPassengers,
    sendToOthers,
    selectedViaZoneIds: viaZones.selectedViaZoneIds,
  });

  return {
    ...search,
    selectStops(from: SelectablePlace, to: SelectablePlace) {
      if (selectStops(from, to)) offer.searchAgain();
    },
    viaZones,
    start: { startTime: sendToOthers ? getStartOfSentTicket() : startTime, setStartTime },
    passengers: chosenPassengers ?? offer.latestAnswer?.passengerInformation?.passengers ?? [],
    setPassengers: setChosenPassengers,
    sendToOthers,
    setSendToOthers,
    offer,
  };
}

export type ZoneTicketChoice = ReturnType<typeof useZoneTicketChoice>;
