import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';

const { array, number, object, string } = JsonDecoder;

const TextWithHeaderDecoder = object({ header: string, text: string }, 'TextWithHeaderDecoder');
const TextsWithHeaderDecoder = array(TextWithHeaderDecoder, 'TextsWithHeaderDecoder');

/** The rules for reserving a seat on a train, as texts from the backend. */
export const SeatReservationInformationDecoder = object(
  {
    texts: object(
      {
        seatReservationTextualRules: TextsWithHeaderDecoder,
        seatReservationSeasonTicketInfo: TextWithHeaderDecoder,
        introductoryText: array(string, 'introductoryTextDecoder'),
      },
      'TextsDecoder',
    ),
    rules: object(
      { maxActiveReservationsPerDay: number, maxDaysInFutureAvailableForReservation: number },
      'RulesDecoder',
    ),
  },
  'SeatReservationInformationDecoder',
);

/** The same for places on buses. */
export const SpotReservationInformationDecoder = object(
  {
    texts: object(
      {
        spotReservationTextualRules: TextsWithHeaderDecoder,
        spotReservationSeasonTicketInfo: TextWithHeaderDecoder,
      },
      'SpotTextsDecoder',
    ),
  },
  'SpotReservationInformationDecoder',
);

export type TextWithHeader = DecodedValue<typeof TextWithHeaderDecoder>;
export type SeatReservationInformation = DecodedValue<typeof SeatReservationInformationDecoder>;
