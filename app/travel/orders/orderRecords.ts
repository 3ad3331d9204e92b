import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { PhoneNumberDecoder } from '../../core/decoding/PhoneNumberDecoder';
import { CurrencyAmountWithTaxDecoder } from '../../core/formatting/Currency';
import type { PhoneNumber } from '../../core/session/UserProfile';
import { DiscountLineDecoder } from '../offers/Discount';
import { StepfareDowntowZoneDecoder, StepfarePeriodDecoder } from '../period-discounts/stepfarePeriod';
import { JourneysDecoder } from './journeyRecords';
import { ProductDecoder } from './orderedProduct';

export const Status = {
  NEW: 'NEW',
  INITIATED: 'INITIATED',
  PAID: 'PAID',
  COMPLETED: 'COMPLETED',
  PAYMENT_IN_PROGRESS: 'PAYMENT_IN_PROGRESS',
  DELETED: 'DELETED',
  EXPIRED: 'EXPIRED',
} as const;

export type Status = (typeof Status)[keyof typeof Status];

/** The sales system that holds an order; TURNIT sells the operator's own buses. */
export const OriginBookingDetails = { ENTUR: 'ENTUR', ORMAK: 'ORMAK', TURNIT: 'TURNIT' } as const;

export const SalesSource = {
  SILVER_RAIL_OFFER: 'SILVER_RAIL_OFFER',
  TURNIT_OFFER: 'TURNIT_OFFER',
  ENTUR_OFFER: 'ENTUR_OFFER',
  TURNIT_IMS_OFFER: 'TURNIT_IMS_OFFER',
} as const;

export type SalesSource = (typeof SalesSource)[keyof typeof SalesSource];

export const ItemMetadataType = {
  TICKET: 'TICKET',
  ACCOMMODATION: 'ACCOMMODATION',
  SEAT: 'SEAT',
  ADDON: 'ADDON',
  UNKNOWN: 'UNKNOWN',
  CANCELLATION_INSURANCE: 'CANCELLATION_INSURANCE',
} as const;

export const WheelchairSize = { SMALL: 'SMALL', LARGE: 'LARGE' } as const;
export type WheelchairSize = (typeof WheelchairSize)[keyof typeof WheelchairSize];

export const WheelchairType = {
  MANUAL_WHEELCHAIR: 'MANUAL_WHEELCHAIR',
  ELECTRIC_WHEELCHAIR: 'ELECTRIC_WHEELCHAIR',
} as const;
export type WheelchairType = (typeof WheelchairType)[keyof typeof WheelchairType];

const { array, boolean, enumeration, isExactly, nullable, number, object, oneOf, optional, string } = JsonDecoder;

export const StatusDecoder = enumeration(Status, 'StatusDecoder');
export const OriginBookingDetailsDecoder = enumeration(OriginBookingDetails, 'OriginBookingDetailsDecoder');
const SalesSourceDecoder = enumeration(SalesSource, 'SalesSourceDecoder');

export const OrderUserInfoDecoder = object(
  {
    userId: optional(oneOf([string, number], 'UserIdDecoder')),
    firstName: optional(string),
    lastName: optional(string),
    email: optional(string),
    phoneNumber: optional(string),
  },
  'OrderUserInfoDecoder',
);

/** The buyer. */
export type OrderUserInfo = DecodedValue<typeof OrderUserInfoDecoder>;

const insurance = isExactly('CANCELLATION_INSURANCE');

export const JourneyAddonDecoder = object(
  { type: insurance, name: string, quantity: number, priceInOere: number },
  'JourneyAddonDecoder',
);

/** An add-on for a whole journey. */
export type JourneyAddon = DecodedValue<typeof JourneyAddonDecoder>;

export const AvailableJourneyAddonDecoder = object(
  { type: insurance, name: string, priceInOere: number },
  'AvailableJourneyAddonDecoder',
);

export type AvailableJourneyAddon = DecodedValue<typeof AvailableJourneyAddonDecoder>;

const ItemMetaDataDecoder = object(
  {
    legIds: array(string, 'LegIdsDecoder'),
    /** One of `ItemMetadataType`, or a kind that the app doesn't know. */
    type: string,
    saleSource: SalesSourceDecoder,
  },
  'ItemMetaDataDecoder',
);

export type ItemMetaData = DecodedValue<typeof ItemMetaDataDecoder>;

const OrderItemDecoder = object(
  {
    id: string,
    name: string,
    description: optional(string),
    price: CurrencyAmountWithTaxDecoder,
    priceWithoutDiscount: CurrencyAmountWithTaxDecoder,
    metadata: ItemMetaDataDecoder,
    discountLines: array(DiscountLineDecoder, 'DiscountLinesDecoder'),
  },
  'OrderItemDecoder',
);

export type OrderItem = DecodedValue<typeof OrderItemDecoder>;

export const OrderDecoder = object(
  {
    id: string,
    orderId: string,
    totalPrice: CurrencyAmountWithTaxDecoder,
    metadata: object({ numberOfTravellers: optional(number) }, 'OrderMetadataDecoder'),
    items: array(OrderItemDecoder, 'OrderItemsDecoder'),
    salesData: array(object({ saleSource: SalesSourceDecoder }, 'SaleDataDecoder'), 'SalesDataDecoder'),
  },
  'OrderDecoder',
);

/** The order itself: its items and what they cost. */
export type Order = DecodedValue<typeof OrderDecoder>;

export const WheelchairSizeObjectDecoder = object(
  {
    size: enumeration<WheelchairSize>(WheelchairSize, 'WheelchairSizeDecoder'),
    sizeString: string,
    weightString: string,
  },
  'WheelchairSizeObjectDecoder',
);

export type WheelchairSizeObject = DecodedValue<typeof WheelchairSizeObjectDecoder>;

export const WheelchairTravellerRuleDecoder = object(
  {
    wheelchairTypes: array(
      enumeration<WheelchairType>(WheelchairType, 'WheelchairTypeDecoder'),
      'WheelchairTypesDecoder',
    ),
    wheelchairSizes: array(WheelchairSizeObjectDecoder, 'WheelchairSizesDecoder'),
  },
  'WheelchairTravellerRuleDecoder',
);

export type WheelchairTravellerRule = DecodedValue<typeof WheelchairTravellerRuleDecoder>;

/** A traveller's wheelchair, as the seller needs to know it. */
export interface WheelchairTraveller {
  sizeOfWheelchair: WheelchairSize;
  typeOfWheelchair: WheelchairType;
}

export const TravellerInformationRulesDecoder = object(
  {
    requiredNameAllTravellers: boolean,
    requiredNameMainTraveller: boolean,
    /** Only set for an order with a wheelchair place. */
    requiredWheelchairTraveller: optional(WheelchairTravellerRuleDecoder),
  },
  'TravellerInformationRulesDecoder',
);

/** What the seller must know about the travellers. */
export type TravellerInformationRules = DecodedValue<typeof TravellerInformationRulesDecoder>;

export const TravellerInBookingDecoder = object(
  {
    id: string,
    mainTraveller: optional(boolean),
    canBeMainTraveller: optional(boolean),
    firstName: optional(string),
    lastName: optional(string),
    fullName: optional(string),
    categoryName: optional(string),
    email: optional(string),
    phoneNumber: optional(PhoneNumberDecoder),
  },
  'TravellerInBookingDecoder',
);

export type TravellerInBooking = DecodedValue<typeof TravellerInBookingDecoder>;

/** What the app tells the backend about one traveller. */
export interface TravellerToSave extends Partial<WheelchairTraveller> {
  id: string;
  mainTraveller?: boolean;
  fullName?: string;
  email?: string;
  phoneNumber?: PhoneNumber;
}

const StepfareBookingDetailsDecoder = object(
  {
    isQualifiedForStepfare: boolean,
    stepfarePeriod: optional(StepfarePeriodDecoder),
    downtownZoneStop: optional(StepfareDowntowZoneDecoder),
  },
  'StepfareBookingDetailsDecoder',
);

export type StepfareBookingDetails = DecodedValue<typeof StepfareBookingDetailsDecoder>;

const FlexTicketBookingDetailsDecoder = object({ isFlexTicketRide: boolean }, 'FlexTicketBookingDetailsDecoder');

export type FlexTicketBookingDetails = DecodedValue<typeof FlexTicketBookingDetailsDecoder>;

export const BookingDetailsDecoder = object(
  {
    id: string,
    status: StatusDecoder,
    periodTickets: array(ProductDecoder, 'PeriodTicketsDecoder'),
    user: OrderUserInfoDecoder,
    turnitShoppingBasketId: nullable(string),
    availableJourneyAddons: array(AvailableJourneyAddonDecoder, 'AvailableJourneyAddonsDecoder'),
    selectedJourneyAddons: array(JourneyAddonDecoder, 'JourneyAddonsDecoder'),
    origin: nullable(OriginBookingDetailsDecoder),
    journeys: array(JourneysDecoder, 'JourneysListDecoder'),
    order: OrderDecoder,
    useNewCheckout: optional(boolean),
    travellerInformationRules: nullable(TravellerInformationRulesDecoder),
    travellers: nullable(array(TravellerInBookingDecoder, 'TravellersDecoder')),
    stepfareBookingDetails: nullable(StepfareBookingDetailsDecoder),
    isGiftCardEnabled: boolean,
    flexTicketBookingDetails: optional(FlexTicketBookingDetailsDecoder),
  },
  'BookingDetailsDecoder',
);

/** A purchase as the backend holds it; every change answers with the whole of it. */
export type BookingDetails = DecodedValue<typeof BookingDetailsDecoder>;

export const CreatedBookingIdDecoder = object({ id: string }, 'CreatedBookingIdDecoder');

export type CreatedBookingId = DecodedValue<typeof CreatedBookingIdDecoder>;

export const GetRelatedIdsForBookingDecoder = object(
  {
    id: string,
    enturId: optional(string),
    silverRailId: optional(string),
    turnitId: optional(string),
    dinteroDraftOrderId: optional(string),
    dinteroOrderId: optional(string),
    itineraryIds: array(string, 'ItineraryIdsDecoder'),
  },
  'GetRelatedIdsForBookingDecoder',
);

/** The ids of one purchase in the other systems. */
export type GetRelatedIdsForBooking = DecodedValue<typeof GetRelatedIdsForBookingDecoder>;

export const GetOrderStatusDecoder = object({ status: StatusDecoder }, 'GetOrderStatusDecoder');

export type GetOrderStatus = DecodedValue<typeof GetOrderStatusDecoder>;
