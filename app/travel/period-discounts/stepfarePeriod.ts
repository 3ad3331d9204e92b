import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';

const { array, boolean, enumeration, number, object, string } = JsonDecoder;

export const UserType = { ADULT: 'ADULT', STUDENT: 'STUDENT' } as const;
export type UserType = (typeof UserType)[keyof typeof UserType];
export const UserTypeDecoder = enumeration(UserType, 'UserTypeDecoder');

/** The regional scheme of a period: the first two are Norwegian, the last is Swedish. */
export const Authority = { OSTLANDET: 'OSTLANDET', GJOVIKBANEN: 'GJOVIKBANEN', NORRLAND: 'NORRLAND' } as const;
export type Authority = (typeof Authority)[keyof typeof Authority];
export const AuthorityDecoder = enumeration(Authority, 'AuthorityDecoder');

/** Stops in central Oslo; trips from either of them count alike. */
export const DowntownZoneStop = { OSLO_S: 'OSLO_S', NATIONALTHEATRET: 'NATIONALTHEATRET' } as const;
export type DowntownZoneStop = (typeof DowntownZoneStop)[keyof typeof DowntownZoneStop];
export const StepfareDowntowZoneDecoder = enumeration(DowntownZoneStop, 'DowntownZoneStopDecoder');

export const StepfareTripDecoder = object(
  { orderId: string, price: number, arrivalTime: string, departureTime: string },
  'LadderfareTripDecoder',
);

/** One bought trip of a period; its price is in øre. */
export type StepfareTrip = DecodedValue<typeof StepfareTripDecoder>;

const DiscountLevelDecoder = object(
  { percentageLevel: number, prerequisiteNumberOfTrips: number },
  'DiscountLevelDecoder',
);

export type DiscountLevel = DecodedValue<typeof DiscountLevelDecoder>;

const DiscountDetailsDecoder = object(
  { currentPercentageLevel: number, discountLevels: array(DiscountLevelDecoder, 'DiscountLevelDecoder') },
  'DiscountDetailsDecoder',
);

export type DiscountDetails = DecodedValue<typeof DiscountDetailsDecoder>;

export const StepfarePeriodDecoder = object(
  {
    id: number,
    userType: UserTypeDecoder,
    fromName: string,
    fromCode: string,
    toName: string,
    toCode: string,
    startDate: string,
    endDate: string,
    expired: boolean,
    /** In øre, for comparison. */
    seasonTicketPrice: number,
    authority: AuthorityDecoder,
    discountDetails: DiscountDetailsDecoder,
    /** Trips that have been made. */
    countedTrips: array(StepfareTripDecoder, 'StepfareTripDecoder'),
    /** Trips that are still ahead and can be refunded. */
    upcomingTrips: array(StepfareTripDecoder, 'StepfareTripDecoder'),
    /** Periods of another phone can be moved to this one. */
    belongsToCurrentDevice: boolean,
  },
  'StepfarePeriodDecoder',
);

/** A stretch on which each trip within some weeks makes the later ones cheaper. */
export type StepfarePeriod = DecodedValue<typeof StepfarePeriodDecoder>;

export const StepfareActivateOrderDecoder = object({ activate: boolean }, 'StepfareActivateOrderDecoder');

export const StepfareAvailableTransfersResponseDecoder = object(
  { availableTransfersLeft: number },
  'StepfareAvalibleTransfersResponse',
);
