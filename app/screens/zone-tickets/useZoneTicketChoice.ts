import { useState } from 'react';
import type { LocalOperator } from '../../travel/operators/LocalOperator';
import type { LocalOperatorPlace } from '../../travel/orders/LocalOperatorPlace';
import type { AvailableViaZone } from '../../travel/period-products/AvailableViaZone';
import type { ZonePassenger } from '../../travel/period-products/zonePassengers';
import type { SelectablePlace } from '../../travel/places/selectablePlace';
import { useStartTime } from '../period-purchase/start-time/useStartTime';
import { toLocalOperatorPlace } from './toLocalOperatorPlace';
import { getStartOfSentTicket, useZoneTicketOffer } from './useZoneTicketOffer';

interface Stops {
  operatorId: string | undefined;
  from: LocalOperatorPlace | undefined;
  to: LocalOperatorPlace | undefined;
}

const getKey = ({ operatorId, from, to }: Stops) => `${operatorId} ${from?.zoneNsrCode} ${to?.zoneNsrCode}`;

/** All that the traveller chooses about a zone ticket, and the offer for it. */
export function useZoneTicketChoice(operator: LocalOperator | undefined) {
  const [stops, setStops] = useState<Stops>();
  const [availableViaZones, setAvailableViaZones] = useState<AvailableViaZone[]>([]);
  const [selectedViaZoneIds, setSelectedViaZoneIds] = useState<string[]>([]);
  const [chosenPassengers, setChosenPassengers] = useState<ZonePassenger[]>();
  const [sendToOthers, setSendToOthers] = useState(false);
  const { startTime, isNow, setStartTime } = useStartTime();

  // Stops of another operator mean nothing to this one.
  const current = stops?.operatorId === operator?.id ? stops : undefined;
  const offer = useZoneTicketOffer(setAvailableViaZones, {
    fromPlace: current?.from,
    toPlace: current?.to,
    operatorId: operator?.id,
    laterStart: isNow ? undefined : startTime,
    passengers: chosenPassengers,
    sendToOthers,
    selectedViaZoneIds,
  });

  return {
    selectStops(from: SelectablePlace, to: SelectablePlace) {
      const next = { operatorId: operator?.id, from: toLocalOperatorPlace(from), to: toLocalOperatorPlace(to) };
      if (!stops || getKey(next) !== getKey(stops)) {
        setAvailableViaZones([]);
        setSelectedViaZoneIds([]);
      }
      setStops(next);
      // Whoever enters the same stops once more wants another answer.
      if (current && JSON.stringify(next) === JSON.stringify(current)) offer.searchAgain();
    },
    forgetStops: () => setStops(undefined),
    /** Chosen, but without a zone that a ticket could be for. */
    hasStopWithoutZone: current !== undefined && !(current.from && current.to),
    viaZones: { available: current ? availableViaZones[0] : undefined, selectedViaZoneIds, setSelectedViaZoneIds },
    start: { startTime: sendToOthers ? getStartOfSentTicket() : startTime, setStartTime },
    passengers: chosenPassengers ?? offer.latestAnswer?.passengerInformation?.passengers ?? [],
    setPassengers: setChosenPassengers,
    sendToOthers,
    setSendToOthers,
    offer,
  };
}
