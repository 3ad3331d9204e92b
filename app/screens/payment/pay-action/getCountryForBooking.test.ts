import { AppRegion } from '../../../core/texts/AppRegion';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { Country } from './Country';
import { getCountryForBooking } from './getCountryForBooking';

test.each([
  [['ENTUR_OFFER'], 'NORWAY', 'NORWAY'],
  [['ENTUR_OFFER', 'SILVER_RAIL_OFFER'], 'SWEDEN', 'SWEDEN'],
  [['TURNIT_OFFER'], 'NORWAY', 'SWEDEN'],
  [[], 'NORWAY', 'NORWAY'],
])('an order sold by %j is paid in %s in Norway’s region, in %s in Sweden’s', (sources, inNorway, inSweden) => {
  const booking = { order: { salesData: sources.map((saleSource) => ({ saleSource })) } } as BookingDetails;
  const countries = [AppRegion.Norway, AppRegion.Sweden].map(
    (region) => Country[getCountryForBooking(booking, region)],
  );
  expect(countries).toEqual([inNorway, inSweden]);
});
