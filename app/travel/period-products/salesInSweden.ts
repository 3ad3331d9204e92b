import type { Moment } from 'moment-timezone';
import { useFeatureFlag } from '../../core/toggles/featureToggles';
import { getOriginForSalesInSweden, getReferenceOfOrigin } from '../flex-tickets/getIdToUseBasedOnDepartureTime';
import { SalesSource } from '../orders/orderRecords';
import { getDisplayTextOfSelectablePlace, type SelectablePlace } from '../places/selectablePlace';
import type { SeasonTicketStopPlace } from './seasonTicketApi';

/** Which of the two Swedish sales has the tickets that begin at a time. */
export const getSaleSourceToUseInSweden = (
  start: Moment,
  useResrobot: boolean,
  firstTravelDate: string,
): SalesSource =>
  getOriginForSalesInSweden(start, useResrobot, firstTravelDate) === 'RESROBOT'
    ? SalesSource.TURNIT_IMS_OFFER
    : SalesSource.SILVER_RAIL_OFFER;

/** How tickets in Sweden are searched for and ordered now. */
export function useSalesInSweden() {
  const useResrobot = useFeatureFlag('use-resrobot-ims-and-nds-for-sales-in-sweden');
  const firstTravelDate = useFeatureFlag('first-travel-date-for-resrobot-ims-and-nds-in-sweden');
  return {
    getSaleSource: (start: Moment) => getSaleSourceToUseInSweden(start, useResrobot, firstTravelDate),
    /** What that sale calls a stop; nothing for one that it doesn't know. */
    getStopPlace(place: SelectablePlace, start: Moment): SeasonTicketStopPlace | undefined {
      const id = getReferenceOfOrigin(getOriginForSalesInSweden(start, useResrobot, firstTravelDate), place);
      return id ? { id, name: getDisplayTextOfSelectablePlace(place) } : undefined;
    },
  };
}
