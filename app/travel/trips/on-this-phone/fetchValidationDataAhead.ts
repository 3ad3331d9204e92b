import moment, { type Moment } from 'moment-timezone';
import { lenientArray } from '../../../core/decoding/recovery';
import { baseFetch } from '../../../core/http/baseFetch';
import { getPhoneTime } from '../../../core/http/serverClock';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { ticketEndpoints } from '../api/ticketEndpoints';
import type { Ticket } from '../olderTicket';
import { isValidationOnThisPhone } from '../ticketsOnThisPhone';
import type { TicketValidation, Trip } from '../trip';
import { hasSomethingToShow, isSameTicket, type ValidationData, ValidationDataDecoder } from '../ValidationData';
import { saveActiveTripsToCache } from './tripsTable';
import {
  getAllValidationDataFromDatabase,
  removeInvalidValidationData,
  saveTicketsWithValidationData,
} from './validationDataTable';

/** Lenient, so that one invalid record doesn't cost a family all its codes. */
const ValidationsDataDecoder = lenientArray(ValidationDataDecoder, 'ValidationsDataDecoder', LogSource.TICKETS);

/** Loads what inspectors see of these tickets, and stores it on the phone. */
export async function fetchValidationDataForTokens(
  tokens: string[],
  fetchReason = 'ukjent',
): Promise<ValidationData[]> {
  const body = JSON.stringify({ tokens, fetchReason });
  const answer = await baseFetch(ticketEndpoints.validationData(), { method: 'POST', body });
  const decoded = ValidationsDataDecoder.decode(answer);
  if (!decoded.isOk) {
    // The answer contains valid codes, so it must not be logged.
    remoteLogger.error(LogSource.TICKETS, decoded.error);
    throw new Error(decoded.error);
  }
  if (decoded.value.length === 0) throw new Error('No validation data returned from server');
  // An empty record would replace a good one, and the phone wouldn't try to load a better one.
  saveTicketsWithValidationData(decoded.value.filter(hasSomethingToShow)).then(removeInvalidValidationData);
  return decoded.value;
}

export const getOperatingDay = (offsetInMinutes: number, now = moment()) =>
  now.clone().subtract(offsetInMinutes, 'minutes').format('YYYY-MM-DD');

/** The fields that lead to the code of a ticket of either kind. */
type CodeSource = Pick<TicketValidation, 'ticketId' | 'belongsTo' | 'validationFetchInfo'>;

/** Older tickets have the same data in other fields. */
export const getCodeSource = ({ ticketId, belongsToThisDevice, validationData }: Ticket): CodeSource => ({
  ticketId,
  belongsTo: { belongsOn: belongsToThisDevice ? 'CURRENT_DEVICE' : '' },
  validationFetchInfo: validationData && {
    ...validationData,
    operatingTimeOffsetInMinutes: validationData.operatingTimeOffsetInMinutes ?? 0,
  },
});

/** Checks by the phone's clock and by the backend's, in case one is wrong. */
const lacksRecord = (validation: CodeSource, storedRecords: ValidationData[]): boolean =>
  [getPhoneTime(), moment()].some((now) => lacksRecordAt(now, validation, storedRecords));

const lacksRecordAt = (now: Moment, validation: CodeSource, storedRecords: ValidationData[]): boolean => {
  const { ticketId, validationFetchInfo: info } = validation;
  if (!info || !isValidationOnThisPhone(validation)) return false;
  if (!now.isBetween(moment(info.fetchFrom), moment(info.fetchTo), undefined, '()')) return false;
  const today = getOperatingDay(info.operatingTimeOffsetInMinutes, now);
  return !storedRecords.some(
    (record) => isSameTicket(record.ticketId, ticketId) && record.validationDataValidDate === today,
  );
};

export const isMissingValidationDataInCache = ({ validations = [] }: Trip, storedRecords: ValidationData[]): boolean =>
  validations.some((validation) => lacksRecord(validation, storedRecords));

/** The backend's token for the code of one ticket. */
interface Token {
  ticketId: string;
  token: string;
}

export async function getTokensForTripsMissingValidationData(trips: Trip[], tickets: Ticket[] = []): Promise<Token[]> {
  const storedRecords = await getAllValidationDataFromDatabase();
  return [...trips.flatMap(({ validations = [] }) => validations), ...tickets.map(getCodeSource)]
    .filter((validation) => lacksRecord(validation, storedRecords))
    .flatMap(({ ticketId, validationFetchInfo: info }) => (info?.token ? { ticketId, token: info.token } : []));
}

/**
 * Loads all codes at once or, if that fails, one by one, as one bad token spoils the whole request. Returns whether all
 * came.
 */
async function fetchForOffline(tokens: Token[]): Promise<boolean> {
  try {
    const texts = tokens.map(({ token }) => token);
    const records = (await fetchValidationDataForTokens(texts, 'henting av aktive reiser')).filter(hasSomethingToShow);
    // A ticket can be missing from the answer or have an empty record.
    return tokens.every(({ ticketId }) => records.some((record) => isSameTicket(record.ticketId, ticketId)));
  } catch {
    if (tokens.length === 1) return false;
    const results = await Promise.all(tokens.map((token) => fetchForOffline([token])));
    return results.every(Boolean);
  }
}

/** Milliseconds before each further attempt. They are short, as the traveller may soon be offline. */
const NEXT_TRIES = [5000, 20_000, 60_000];
let nextTry: ReturnType<typeof setTimeout> | undefined;

async function fetchMissingValidationData(
  trips: Trip[],
  tickets: Ticket[],
  userId: string,
  delays = NEXT_TRIES,
): Promise<void> {
  clearTimeout(nextTry);
  const tokens = await getTokensForTripsMissingValidationData(trips, tickets);
  if (tokens.length === 0 || (await fetchForOffline(tokens))) return;
  const [delay, ...later] = delays;
  clearTimeout(nextTry);
  const tryAgain = () => {
    if (appStore.get(userIdAtom) === userId) fetchMissingValidationData(trips, tickets, userId, later);
  };
  if (delay) nextTry = setTimeout(tryAgain, delay);
}

/**
 * Stores the trips and today's codes for offline use. Codes that are still missing are requested after the next load.
 */
export function storeAndFetchValidationDataForTrips(
  trips: Trip[],
  userId: string,
  tickets: Ticket[] = [],
): Promise<void> {
  saveActiveTripsToCache(trips, userId).catch(doNothingAndReturnUndefined);
  return fetchMissingValidationData(trips, tickets, userId);
}
