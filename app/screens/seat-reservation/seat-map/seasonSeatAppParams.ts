import moment, { type MomentInput } from 'moment-timezone';
import { getAccessToken } from '../../../core/auth/accessToken';
import type {
  LegWithSeatReservation,
  TrainJourney,
  TrainJourneyStation,
} from '../../../travel/seat-reservations/itineraryWithReservations';
import { getSeatAppLanguage, type SeatAppLanguage } from './bookingSeatAppParams';

export interface AccommodationConfiguration {
  specificationValue?: string;
  numberOfTravellers?: number;
  preselected?: object[];
}

interface SeatAppStation {
  countryCode: number | null;
  name: string;
  number: number | null;
}

interface TrainJourneyDto {
  arrivalStation: SeatAppStation;
  departureStation: SeatAppStation;
  arrivalTime: string;
  departureTime: string;
  trainNumber: TrainJourney['train']['number'];
}

/** The parameters for the train map, for a leg that a season ticket covers. */
interface SeasonSeatAppParams extends Required<AccommodationConfiguration> {
  datedServiceJourneyId: string;
  accessToken: string | undefined;
  subscribeToSeatClickedEvent: true;
  specificationType: 'SEAT';
  language: SeatAppLanguage;
  trainJourneyDto: TrainJourneyDto;
}

/** In Oslo's time, such as 20240131T0745. */
export const formatDateToSeatServiceFormat = (date: MomentInput): string =>
  moment(date).tz('Europe/Oslo').format('YYYYMMDD[T]HHmm');

const toNumber = (value: string | number | undefined): number | null => {
  const number = value === undefined || value === '' ? Number.NaN : Number(value);
  return Number.isNaN(number) ? null : number;
};

const toStation = ({ country, name, code }: TrainJourneyStation): SeatAppStation => ({
  countryCode: toNumber(country),
  name,
  number: toNumber(code),
});

const toTrainJourneyDto = (journey: TrainJourney): TrainJourneyDto => ({
  arrivalStation: toStation(journey.arrivalStation),
  departureStation: toStation(journey.departureStation),
  arrivalTime: formatDateToSeatServiceFormat(journey.arrivalTime),
  departureTime: formatDateToSeatServiceFormat(journey.departureTime),
  trainNumber: journey.train.number,
});

/** Creates the parameters for the train map. Undefined if the leg has no train. */
export async function createElmAppParams(
  { saleInfo, trainJourney }: LegWithSeatReservation,
  { specificationValue, numberOfTravellers, preselected }: AccommodationConfiguration,
): Promise<SeasonSeatAppParams | undefined> {
  if (!trainJourney) return undefined;
  return {
    numberOfTravellers: numberOfTravellers ?? 1,
    specificationValue: specificationValue ?? 'STANDARD_SEATING',
    preselected: preselected ?? [],
    datedServiceJourneyId: saleInfo?.datedServiceJourneyId ?? '',
    accessToken: await getAccessToken(),
    subscribeToSeatClickedEvent: true,
    specificationType: 'SEAT',
    language: getSeatAppLanguage(),
    trainJourneyDto: toTrainJourneyDto(trainJourney),
  };
}
