import moment, { type Moment } from 'moment-timezone';
import type { LocalOperatorPlace } from '../../travel/orders/LocalOperatorPlace';
import type { AvailableViaZone } from '../../travel/period-products/AvailableViaZone';
import type { ZonePassenger } from '../../travel/period-products/zonePassengers';
import { fetchZoneTicketOffer } from '../../travel/period-products/zoneTicketApi';
import { useProductSearch } from '../period-purchase/search/useProductSearch';
import { getStartOfSentTicket } from './zoneTicketRules';
import { zoneTicketTexts } from './zoneTicketTexts';

interface ZoneTicketChoice {
  fromPlace: LocalOperatorPlace | undefined;
  toPlace: LocalOperatorPlace | undefined;
  operatorId: string | undefined;
  /** Undefined means now. */
  laterStart: Moment | undefined;
  /** Undefined leaves it to the operator. */
  passengers: ZonePassenger[] | undefined;
  sendToOthers: boolean;
  selectedViaZoneIds: string[];
}

/** The offer for the traveller's choices. */
export function useZoneTicketOffer(
  setAvailableViaZones: (zones: AvailableViaZone[] | undefined) => void,
  { fromPlace, toPlace, operatorId, laterStart, passengers, sendToOthers, selectedViaZoneIds }: ZoneTicketChoice,
) {
  const isComplete = fromPlace && toPlace && operatorId;
  const choice = { fromPlace, toPlace, operatorId, passengers, sendToOthers, selectedViaZoneIds };
  return useProductSearch({
    query: isComplete && JSON.stringify({ ...choice, start: sendToOthers ? 'sent' : laterStart }),
    async search() {
      if (!isComplete) throw new Error('There is nothing to search for');
      const validFrom = sendToOthers ? getStartOfSentTicket() : laterStart?.isAfter() ? laterStart : moment();
      return fetchZoneTicketOffer({
        fromPlace,
        toPlace,
        operatorId,
        validFrom,
        selectedViaZoneIds,
        sendToOthers,
        passengers: passengers && passengers.length > 0 ? passengers : undefined,
      });
    },
    noProductsText: zoneTicketTexts('no_products_found'),
    onAnswer: ({ availableViaZones }) => setAvailableViaZones(availableViaZones),
  });
}
