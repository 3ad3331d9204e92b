import { type Decoder, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { values } from '../../core/decoding/objects';
import {
  type EmployeeTicketRightsContract,
  EmployeeTicketRightsContractDecoder,
  type EmployeeTicketRightsCoupon,
  EmployeeTicketRightsCouponDecoder,
} from './personnel-rights/EmployeeTicketRights';

// These values are sent to the backend and stored on phones: never change one.
export const CommonCategoryType = { Adult: 'adult', Child: 'child' } as const;
export type CommonCategoryType = (typeof CommonCategoryType)[keyof typeof CommonCategoryType];

export const DiscountPassengerCategoryType = {
  Student: 'student',
  SeniorCitizen: 'senior_citizen',
  Military: 'military',
} as const;
export type DiscountPassengerCategoryType =
  (typeof DiscountPassengerCategoryType)[keyof typeof DiscountPassengerCategoryType];

/**
 * Each stands for a right that the traveller holds. They can't be added with plus and minus, nor saved with a
 * traveller.
 */
export const UnSaveablePassengerCategoryType = {
  PersonnelTicket: 'personnel_ticket',
  MultiRideTicket: 'multi_ride_ticket',
  SpotReservationTicket: 'spot_reservation_ticket',
} as const;
export type UnSaveablePassengerCategoryType =
  (typeof UnSaveablePassengerCategoryType)[keyof typeof UnSaveablePassengerCategoryType];

export const commonPassengerCategoryTypes = values(CommonCategoryType);
export const discountPassengerCategoryTypes = values(DiscountPassengerCategoryType);

export type SelectableCategoryType = CommonCategoryType | DiscountPassengerCategoryType;
export type PassengerCategoryType = SelectableCategoryType | UnSaveablePassengerCategoryType;

export interface PersonnelTicketCategory {
  type: typeof UnSaveablePassengerCategoryType.PersonnelTicket;
  /** The contract that the trip is booked on; empty when the right has none. */
  selectedContractUuid: string;
  contractsForUser: EmployeeTicketRightsContract[];
  typeOfContract: string;
  coupons?: EmployeeTicketRightsCoupon | undefined;
}

export interface SeniorCitizenCategory {
  type: typeof DiscountPassengerCategoryType.SeniorCitizen;
  /** With a discount card the senior rate applies at any age. */
  hasDiscountCard?: boolean | undefined;
}

interface MultiRideTicketCategory {
  type: typeof UnSaveablePassengerCategoryType.MultiRideTicket;
  salesSystemOrderId: string;
  ticketId: string;
  saleSystem: string;
  operatorId?: string | undefined;
  productId?: string | undefined;
}

interface SpotReservationTicketCategory {
  type: typeof UnSaveablePassengerCategoryType.SpotReservationTicket;
  travelPassNumber: string;
}

interface PlainCategory {
  type: Exclude<SelectableCategoryType, typeof DiscountPassengerCategoryType.SeniorCitizen>;
}

export type PassengerCategory =
  | PlainCategory
  | SeniorCitizenCategory
  | PersonnelTicketCategory
  | MultiRideTicketCategory
  | SpotReservationTicketCategory;

const { string, optional, isExactly, object } = JsonDecoder;

const categoryDecoders: { [Type in PassengerCategoryType]: Decoder<PassengerCategory> } = {
  adult: object({ type: isExactly(CommonCategoryType.Adult) }, 'AdultCategory'),
  child: object({ type: isExactly(CommonCategoryType.Child) }, 'ChildCategory'),
  student: object({ type: isExactly(DiscountPassengerCategoryType.Student) }, 'StudentCategory'),
  military: object({ type: isExactly(DiscountPassengerCategoryType.Military) }, 'MilitaryCategory'),
  senior_citizen: object(
    {
      type: isExactly(DiscountPassengerCategoryType.SeniorCitizen),
      hasDiscountCard: optional(JsonDecoder.boolean),
    },
    'SeniorCitizenCategory',
  ),
  personnel_ticket: object(
    {
      type: isExactly(UnSaveablePassengerCategoryType.PersonnelTicket),
      selectedContractUuid: string,
      contractsForUser: JsonDecoder.array(EmployeeTicketRightsContractDecoder, 'contractsForUser'),
      typeOfContract: string,
      coupons: optional(EmployeeTicketRightsCouponDecoder),
    },
    'PersonnelTicketCategory',
  ),
  multi_ride_ticket: object(
    {
      type: isExactly(UnSaveablePassengerCategoryType.MultiRideTicket),
      salesSystemOrderId: string,
      ticketId: string,
      saleSystem: string,
      operatorId: optional(string),
      productId: optional(string),
    },
    'MultiRideTicketCategory',
  ),
  spot_reservation_ticket: object(
    { type: isExactly(UnSaveablePassengerCategoryType.SpotReservationTicket), travelPassNumber: string },
    'SpotReservationTicketCategory',
  ),
};

const PassengerCategoryTypeDecoder = JsonDecoder.enumeration<PassengerCategoryType>(
  { ...CommonCategoryType, ...DiscountPassengerCategoryType, ...UnSaveablePassengerCategoryType },
  'PassengerCategoryType',
);

export const PassengerCategoryDecoder: Decoder<PassengerCategory> = JsonDecoder.object(
  { type: PassengerCategoryTypeDecoder },
  'PassengerCategory',
).chain(({ type }) => categoryDecoders[type]);
