import type { Moment } from 'moment-timezone';
import { useFeatureFlag } from '../../core/toggles/featureToggles';
import { getOriginForSalesInSweden, getReferenceOfOrigin } from '../flex-tickets/getIdToUseBasedOnDepartureTime';
import { SalesSource } from '../orders/orderRecords';
import { getDisplayTextOfSelectablePlace, type SelectablePlace } from '../places/selectablePlace';
import type { SeasonTicketStopPlace } from './seasonTicketApi';

/** The Swedish sales system that sells tickets for this start. */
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
    /** The stop as that sales system knows it; undefined if it doesn't. */
    getStopPlace(place: SelectablePlace, start: Moment): SeasonTicketStopPlace | undefined {
      const id = getReferenceOfOrigin(getOriginForSalesInSweden(start, useResrobot, firstTravelDate), place);
      return id ? { id, name: getDisplayTextOfSelectablePlace(place) } : undefined;
    },
  };
}
