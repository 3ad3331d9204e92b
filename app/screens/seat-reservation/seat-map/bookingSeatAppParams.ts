import { getAccessToken } from '../../../core/auth/accessToken';
import { getSharedHeaders } from '../../../core/device/hostBridge';
import { isUsingEnglishLanguage } from '../../../core/texts/currentLanguage';
import { getNsrCode } from '../../../travel/legs/getNsrCode';
import {
  type BookedLeg,
  type BookedSeat,
  type BookedSegment,
  isTrainSeat,
} from '../../../travel/orders/journeyRecords';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { getFromAndToStop } from '../../../travel/orders/segments';

export type SeatAppLanguage = 'english' | 'norwegian';

export const getSeatAppLanguage = (): SeatAppLanguage => (isUsingEnglishLanguage() ? 'english' : 'norwegian');

const readSharedHeader = async (name: string): Promise<string | null> => (await getSharedHeaders())[name] || null;

/** The parameters for the train map, for a leg that is being bought. */
interface TrainSeatAppParams {
  orderGuid: string;
  numberOfTravellers: number;
  /** The kind of place on the leg. */
  specificationValue: string;
  fromNsr: string;
  toNsr: string;
  specificationType: 'SEAT';
  subscribeToSeatClickedEvent: true;
  preselected: (Pick<BookedSeat, 'carNumber' | 'seatNumber'> & {
    carType: string;
    compartmentType: string;
    compartmentNumber: number;
  })[];
  accessToken: string | undefined;
  userId: string | null;
}

/** The parameters for the bus map, for a segment that is being bought. */
interface BusSeatAppParams {
  orderId: string;
  shoppingBasketId: string;
  legNumbers: [number];
  language: SeatAppLanguage;
  userId: string | null;
  userSessionTokenCold: string | null;
  userSessionTokenHot: null;
  isMultiModal: true;
  accessToken: string | undefined;
}

/** Creates the parameters for the train map. Undefined if a stop of the leg has no code. */
export async function createElmAppParams(
  booking: BookingDetails,
  leg: BookedLeg,
): Promise<TrainSeatAppParams | undefined> {
  const { from, to } = getFromAndToStop(leg);
  const [fromNsr, toNsr] = [from, to].map((stop) => getNsrCode(stop?.externalReferences));
  if (!fromNsr || !toNsr) return undefined;
  return {
    orderGuid: booking.id,
    numberOfTravellers: booking.order?.metadata.numberOfTravellers ?? 1,
    specificationValue: leg.selectedAccommodation?.accommodationType ?? 'UNKNOWN',
    fromNsr,
    toNsr,
    specificationType: 'SEAT',
    subscribeToSeatClickedEvent: true,
    // Only seats on this leg: on the train back, the same number is a different seat.
    preselected: leg.seats.filter(isTrainSeat).map(({ carNumber, seatNumber }) => ({
      carNumber,
      seatNumber,
      carType: '',
      compartmentType: '',
      compartmentNumber: -1,
    })),
    accessToken: await getAccessToken(),
    userId: await readSharedHeader('X-user-id'),
  };
}

/** Creates the parameters for the bus map. Undefined if the segment doesn't use one of the operator's own buses. */
export async function createBusSeatAppParams(
  booking: BookingDetails,
  segment: Pick<BookedSegment, 'id'>,
): Promise<BusSeatAppParams | undefined> {
  const buses = booking.journeys
    .flatMap(({ segments }) => segments)
    .filter(({ priceConfiguration }) => priceConfiguration.type?.includes('TAVO_BUS'));
  const position = buses.findIndex(({ id }) => id === segment.id);
  if (position < 0) return undefined;
  return {
    orderId: booking.id,
    shoppingBasketId: booking.turnitShoppingBasketId || '',
    legNumbers: [position + 1],
    language: getSeatAppLanguage(),
    userId: await readSharedHeader('X-user-id'),
    userSessionTokenCold: await readSharedHeader('loginToken'),
    userSessionTokenHot: null,
    isMultiModal: true,
    accessToken: await getAccessToken(),
  };
}
