import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { getConditionsLink, getOperatorCodes } from './getConditionsLink';

const order = (...authorities: string[]) =>
  ({ journeys: [{ segments: [{ priceConfiguration: {} }, { priceConfiguration: { authorities } }] }] }) as Pick<
    BookingDetails,
    'journeys'
  >;

test.each([
  [[], false, /kjopsvilkar$/],
  [['VOVAV'], false, /vovav\/reisevilkar$/],
  [['VOVAV', 'GOAHEAD'], false, /go-ahead\/transportvilkar$/],
  [['VOVAV'], true, /website\/transportvilkar$/],
])('links to the conditions for tickets of %j, own bus: %s', (authorities, isTavoBus, page) => {
  expect(getConditionsLink(getOperatorCodes(order(...authorities)), isTavoBus)).toMatch(page);
});
