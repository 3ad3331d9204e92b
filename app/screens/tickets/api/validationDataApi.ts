import moment from 'moment-timezone';
import { lenientArray } from '../../../core/decoding/recovery';
import { baseFetch } from '../../../core/http/baseFetch';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { isValidationOnThisPhone } from '../model/ticketsOnThisPhone';
import type { TicketValidation, Trip } from '../model/trip';
import { isSameTicket, type ValidationData, ValidationDataDecoder } from '../model/ValidationData';
import {
  getAllValidationDataFromDatabase,
  removeInvalidValidationData,
  saveTicketsWithValidationData,
} from '../on-this-phone/validationDataTable';
import { ticketEndpoints } from './ticketEndpoints';

/** Record by record, since one odd one must not cost a family all its codes. */
const ValidationsDataDecoder = lenientArray(ValidationDataDecoder, 'ValidationsDataDecoder', LogSource.TICKETS);

/** Fetches what an inspector sees, and keeps it on the phone. */
export async function fetchValidationDataForTokens(
  tokens: string[],
  fetchReason = 'ukjent',
): Promise<ValidationData[]> {
  const body = JSON.stringify({ tokens, fetchReason });
  const answer = await baseFetch(ticketEndpoints.validationData(), { method: 'POST', body });
  const decoded = ValidationsDataDecoder.decode(answer);
  if (!decoded.isOk) {
    // The answer itself holds valid codes, which belong into no log.
    remoteLogger.error(LogSource.TICKETS, decoded.error);
    throw new Error(decoded.error);
  }
  if (decoded.value.length === 0) throw new Error('No validation data returned from server');
  saveTicketsWithValidationData(decoded.value).then(removeInvalidValidationData);
  return decoded.value;
}

export const getOperatingDay = (offsetInMinutes: number) =>
  moment().subtract(offsetInMinutes, 'minutes').format('YYYY-MM-DD');

const lacksRecord = (validation: TicketValidation, storedRecords: ValidationData[]): boolean => {
  const { ticketId, validationFetchInfo: info } = validation;
  if (!info || !isValidationOnThisPhone(validation)) return false;
  if (!moment().isBetween(moment(info.fetchFrom), moment(info.fetchTo), undefined, '()')) return false;
  const today = getOperatingDay(info.operatingTimeOffsetInMinutes);
  return !storedRecords.some(
    (record) => isSameTicket(record.ticketId, ticketId) && record.validationDataValidDate === today,
  );
};

export const isMissingValidationDataInCache = ({ validations = [] }: Trip, storedRecords: ValidationData[]): boolean =>
  validations.some((validation) => lacksRecord(validation, storedRecords));

export async function getTokensForTripsMissingValidationData(trips: Trip[]): Promise<string[]> {
  const storedRecords = await getAllValidationDataFromDatabase();
  return trips
    .flatMap(({ validations = [] }) => validations)
    .filter((validation) => lacksRecord(validation, storedRecords))
    .flatMap(({ validationFetchInfo }) => validationFetchInfo?.token || []);
}

/** Lets the phone show today's tickets without a network. Whatever is still missing is asked for after the next load. */
export async function fetchMissingValidationData(trips: Trip[]): Promise<void> {
  const tokens = await getTokensForTripsMissingValidationData(trips);
  if (tokens.length === 0) return;
  const fetch = (some: string[]) => fetchValidationDataForTokens(some, 'henting av aktive reiser');
  try {
    await fetch(tokens);
  } catch {
    // One bad token must not cost the others theirs.
    if (tokens.length > 1) await Promise.allSettled(tokens.map((token) => fetch([token])));
  }
}
