import { LocalOperatorInBooking } from './LocalOperator';
import { OperatorFilter } from './operatorFilter';
import { SeasonTicketOperatorInBooking } from './SeasonTicketOperator';

const zoneTicketFilters: Record<string, OperatorFilter> = {
  [LocalOperatorInBooking.VOVAV]: OperatorFilter.VOVAV,
  [LocalOperatorInBooking.SKYSS]: OperatorFilter.SKYSS_ZONE_TICKETS,
  [LocalOperatorInBooking.BRAKAR]: OperatorFilter.BRAKAR,
  [LocalOperatorInBooking.KOLUMBUS]: OperatorFilter.KOLUMBUS,
  [LocalOperatorInBooking.OSTFOLD]: OperatorFilter.OSTFOLD,
  [LocalOperatorInBooking.VESTFOLD_OG_TELEMARK]: OperatorFilter.VESTFOLD_OG_TELEMARK,
  [LocalOperatorInBooking.VESTFOLD]: OperatorFilter.VESTFOLD,
  [LocalOperatorInBooking.FARTE]: OperatorFilter.FARTE,
};

const seasonTicketFilters: Record<string, OperatorFilter> = {
  [SeasonTicketOperatorInBooking.VOVAV]: OperatorFilter.VOVAV,
  [SeasonTicketOperatorInBooking.SKYSS]: OperatorFilter.SKYSS_SEASON_TICKETS,
  [SeasonTicketOperatorInBooking.BRAKAR]: OperatorFilter.BRAKAR,
  [SeasonTicketOperatorInBooking.KOLUMBUS]: OperatorFilter.KOLUMBUS,
  [SeasonTicketOperatorInBooking.OSTFOLD]: OperatorFilter.OSTFOLD,
  [SeasonTicketOperatorInBooking.TRAIN_NORWAY]: OperatorFilter.GENERIC_TRAIN_NORWAY,
  [SeasonTicketOperatorInBooking.TRAIN_SWEDEN]: OperatorFilter.TRAIN_SWEDEN_SEASON_TICKETS,
};

/** Limits the search for places to the stops and zones of an operator's zone tickets. */
export const mapFromLocalOperatorInBookingToOperatorFilter = (operator: string): OperatorFilter =>
  zoneTicketFilters[operator] ?? OperatorFilter.ALL;

/** The same for season tickets, which may be valid elsewhere. */
export const mapFromSeasonTicketOperatorInBookingToOperatorFilter = (operator: string): OperatorFilter =>
  seasonTicketFilters[operator] ?? OperatorFilter.ALL;
