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
  // An empty record would take the place of a good one, and the phone would ask for no better one before the tunnel.
  saveTicketsWithValidationData(decoded.value.filter(hasSomethingToShow)).then(removeInvalidValidationData);
  return decoded.value;
}

export const getOperatingDay = (offsetInMinutes: number, now = moment()) =>
  now.clone().subtract(offsetInMinutes, 'minutes').format('YYYY-MM-DD');

/** What leads to the code of a ticket, of either kind. */
type CodeSource = Pick<TicketValidation, 'ticketId' | 'belongsTo' | 'validationFetchInfo'>;

/** An older ticket tells the same in other words. */
export const getCodeSource = ({ ticketId, belongsToThisDevice, validationData }: Ticket): CodeSource => ({
  ticketId,
  belongsTo: { belongsOn: belongsToThisDevice ? 'CURRENT_DEVICE' : '' },
  validationFetchInfo: validationData && {
    ...validationData,
    operatingTimeOffsetInMinutes: validationData.operatingTimeOffsetInMinutes ?? 0,
  },
});

/** A wrong clock must not keep today's code from the phone. */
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

/** What gives the code of one ticket. */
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

/** Asks for all at once, then one by one: a bad token must not cost the others theirs. Tells whether all came. */
async function fetchForOffline(tokens: Token[]): Promise<boolean> {
  try {
    const texts = tokens.map(({ token }) => token);
    const records = (await fetchValidationDataForTokens(texts, 'henting av aktive reiser')).filter(hasSomethingToShow);
    // An answer may lack a ticket, or hold an empty record of it.
    return tokens.every(({ ticketId }) => records.some((record) => isSameTicket(record.ticketId, ticketId)));
  } catch {
    if (tokens.length === 1) return false;
    const results = await Promise.all(tokens.map((token) => fetchForOffline([token])));
    return results.every(Boolean);
  }
}

/** Milliseconds until the next tries. The traveller may be on the way into a tunnel. */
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

/** Lets the phone show today's tickets without a network. What is still missing then is asked for after the next load. */
export function storeAndFetchValidationDataForTrips(
  trips: Trip[],
  userId: string,
  tickets: Ticket[] = [],
): Promise<void> {
  saveActiveTripsToCache(trips, userId).catch(doNothingAndReturnUndefined);
  return fetchMissingValidationData(trips, tickets, userId);
}
