import { BookingStackRoute } from '../../../../core/navigation/routes/BookingStackRoute';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { nextStepAfterAddons } from './nextStepAfterAddons';

const rule = { wheelchairTypes: [], wheelchairSizes: [] };
const order = (travellerInformationRules: object | null = null) => ({ travellerInformationRules }) as BookingDetails;
const offer = (operatorId: string) =>
  ({
    segmentOffers: [{ groups: [{ legsInGroup: [{ legMetadata: { operator: { id: operatorId } } }] }] }],
  }) as unknown as ItineraryOffer;
const [train, ownBus] = [offer('NSB:Authority:NSB'), offer('QRX:Authority:1')];

test.each([
  ['a Norwegian train', order(), [train], false, BookingStackRoute.SUMMARY, undefined],
  [
    'a Norwegian train whose seller wants a name',
    order({ requiredNameMainTraveller: true }),
    [train],
    false,
    BookingStackRoute.CONTACT_INFORMATION,
    {},
  ],
  ['an own bus on the way back', order(), [train, ownBus], false, BookingStackRoute.CONTACT_INFORMATION, {}],
  ['a train in Sweden', order(), [train], true, BookingStackRoute.CONTACT_INFORMATION, {}],
  [
    'a wheelchair, wherever it travels',
    order({ requiredWheelchairTraveller: rule }),
    [ownBus],
    true,
    BookingStackRoute.WHEELCHAIR_INFORMATION,
    { wheelchairTravellerRule: rule },
  ],
])('opens the right step after the add-ons of %s', (_, details, offers, isSweden, route, params) => {
  expect(nextStepAfterAddons(details, offers, isSweden)).toEqual({ route, params });
});
