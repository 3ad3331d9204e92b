import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { lenientArray } from '../../core/decoding/recovery';

/** Passenger types of zone tickets. Season tickets have their own. */
export const PassengerType = {
  ADULT: 'ADULT',
  CHILD: 'CHILD',
  INFANT: 'INFANT',
  STUDENT: 'STUDENT',
  SENIOR_CITIZEN: 'SENIOR_CITIZEN',
  MILITARY: 'MILITARY',
  YOUTH: 'YOUTH',
  OLDER_YOUTH: 'OLDER_YOUTH',
  UNKNOWN: 'UNKNOWN',
  ANYONE: 'ANYONE',
} as const;

export type PassengerType = (typeof PassengerType)[keyof typeof PassengerType];

const { array, enumeration, object, optional, string } = JsonDecoder;

export const PassengerTypeDecoder = enumeration<PassengerType>(PassengerType, 'PassengerTypeDecoder');

const ZonePassengerDecoder = object({ type: PassengerTypeDecoder }, 'ZonePassengerDecoder');

export type ZonePassenger = DecodedValue<typeof ZonePassengerDecoder>;

const ZonePassengerCategoryDecoder = object(
  {
    type: PassengerTypeDecoder,
    categoryName: string,
    description: string,
    shortDescription: optional(string),
  },
  'ZonePassengerCategoryDecoder',
);

/** A passenger type in the operator's words. */
export type ZonePassengerCategory = DecodedValue<typeof ZonePassengerCategoryDecoder>;

export const PassengerInformationDecoder = object(
  {
    /** The passengers that the price is for. */
    passengers: array(ZonePassengerDecoder, 'ZonePassengersDecoder'),
    /** Unknown types are left out, so that the others can still be chosen. */
    passengerCategories: optional(lenientArray(ZonePassengerCategoryDecoder, 'ZonePassengerCategoriesDecoder')),
    attachmentsToPassengerInfoPage: optional(
      array(
        object({ title: string, text: string }, 'PassengerInfoAttachmentDecoder'),
        'PassengerInfoAttachmentsDecoder',
      ),
    ),
  },
  'PassengerInformationDecoder',
);

export type PassengerInformation = DecodedValue<typeof PassengerInformationDecoder>;
