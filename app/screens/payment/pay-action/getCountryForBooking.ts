import type { AppRegion } from '../../../core/texts/AppRegion';
import { isSweden } from '../../../core/texts/appRegionState';
import { type BookingDetails, SalesSource } from '../../../travel/orders/orderRecords';
import { Country } from './Country';

/** The operator's own buses run in both countries, so the traveller's region decides. */
export function getCountryForBooking({ order }: Pick<BookingDetails, 'order'>, appRegion: AppRegion): Country {
  const isSoldBy = (source: SalesSource) => order.salesData.some(({ saleSource }) => saleSource === source);
  const isSwedish =
    isSoldBy(SalesSource.SILVER_RAIL_OFFER) || (isSoldBy(SalesSource.TURNIT_OFFER) && isSweden(appRegion));
  return isSwedish ? Country.SWEDEN : Country.NORWAY;
}
