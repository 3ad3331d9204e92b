import moment from 'moment-timezone';
import { useCallback, useEffect, useRef, useState } from 'react';
import { onReturnToApp } from '../../../core/lifecycle/appState';
import { callAt } from '../../../core/lifecycle/callAt';
import { useLatestRequest } from '../../../core/lifecycle/latestRequest';
import { useHasInternet } from '../../../core/lifecycle/networkState';
import { waitAtMost } from '../../../core/lifecycle/waitAtMost';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { hasValue, type LocalLoadable } from '../../../core/remoteData/LocalLoadable';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import {
  fetchValidationDataForTokens,
  getOperatingDay,
} from '../../../travel/trips/on-this-phone/fetchValidationDataAhead';
import {
  readAllValidationDataFromDatabase,
  readSingleValidationDataFromDatabase,
} from '../../../travel/trips/on-this-phone/validationDataTable';
import type { TicketValidation } from '../../../travel/trips/trip';
import { hasSomethingToShow, isSameTicket, type ValidationData } from '../../../travel/trips/ValidationData';

/** Milliseconds until a failure is shown. A late response still replaces it. */
const PATIENCE = 10_000;
/** For tickets without a token, for which the backend rarely has a code. */
const PATIENCE_WITHOUT_TOKEN = 2000;

/**
 * Today's picture and code of a ticket, from the phone's storage or else from the backend. Looked up again when the
 * network or the traveller returns and at the start of each operating day. Old data stays until newer data arrives.
 */
export function useValidationData(
  { ticketId, validationFetchInfo }: Pick<TicketValidation, 'ticketId' | 'validationFetchInfo'>,
  fetchReason?: string,
  codeWithoutPicture: Search['codeWithoutPicture'] = 'base64',
) {
  const [loadable, setLoadable] = useState<LocalLoadable<ValidationData>>({ state: 'loading' });
  const latestRequest = useLatestRequest();
  const offset = validationFetchInfo?.operatingTimeOffsetInMinutes ?? 0;
  const token = validationFetchInfo?.token ?? '';
  /** The operating day on which the data shown was found. */
  const shownSince = useRef(getOperatingDay(offset));
  useEffect(() => {
    if (hasValue(loadable)) shownSince.current = getOperatingDay(offset);
  }, [loadable, offset]);

  const lookFor = useCallback(
    async (look: typeof find) => {
      const isNewest = latestRequest.begin();
      const showIfNothingIsShown = (next: LocalLoadable<ValidationData>) => {
        if (isNewest()) setLoadable((shown) => (hasValue(shown) ? shown : next));
      };
      const timer = setTimeout(
        () => showIfNothingIsShown({ state: 'hasNoValue' }),
        token ? PATIENCE : PATIENCE_WITHOUT_TOKEN,
      );
      try {
        const content = await look({ ticketId, offset, token, fetchReason, codeWithoutPicture });
        const isOfEarlierDay = shownSince.current !== getOperatingDay(offset);
        const isBetter = (shown: ValidationData) =>
          isNewest() && Boolean(content.validationImage || !shown.validationImage || isOfEarlierDay);
        // While nothing is shown, the result of an earlier lookup counts, too.
        setLoadable((shown) => (!hasValue(shown) || isBetter(shown.content) ? { state: 'hasValue', content } : shown));
      } catch (error) {
        showIfNothingIsShown({ state: 'hasError', content: error });
      }
      clearTimeout(timer);
    },
    [ticketId, offset, token, fetchReason, codeWithoutPicture, latestRequest],
  );
  const load = useCallback(() => lookFor(find), [lookFor]);
  /** Asks the backend first, because the stored data is missing or can't be drawn. */
  const retry = () => {
    setLoadable({ state: 'loading' });
    lookFor(findAnew);
  };

  const hasInternet = useHasInternet();
  // Runs again when the network returns.
  useEffect(() => void load(), [load, hasInternet]);
  useEffect(() => {
    const stopFollowing = onReturnToApp(load);
    const operatingDay = () => moment().subtract(offset, 'minutes');
    let stopWaiting: () => void;
    const waitForNextDay = () => {
      const nextDay = Date.now() + operatingDay().endOf('day').diff(operatingDay()) + 1000;
      stopWaiting = callAt(nextDay, () => {
        load();
        waitForNextDay();
      });
    };
    waitForNextDay();
    return () => {
      stopFollowing();
      stopWaiting();
    };
  }, [load, offset]);
  return { loadable, retry };
}

interface Search {
  ticketId: string;
  /** Start of the operating day, in minutes after midnight. */
  offset: number;
  token: string;
  fetchReason: string | undefined;
  /** Encoding of a code without a picture. Older tickets always have plain codes. */
  codeWithoutPicture: 'base64' | 'plain';
}

async function readRecord({ ticketId, offset }: Search): Promise<ValidationData> {
  const stored = await readSingleValidationDataFromDatabase(ticketId, offset);
  if (stored && hasSomethingToShow(stored)) return stored;
  if (stored)
    remoteLogger.info(LogSource.TICKETS, `Kunne ikke vise bilde på billett ${ticketId}`, JSON.stringify(stored));
  throw new Error('Nothing is stored');
}

/** A code stored for another day, used when the phone's clock is wrong. Leaves out the picture, which changes daily. */
async function readCodeOfOtherDay({ ticketId, codeWithoutPicture }: Search): Promise<ValidationData> {
  const records = await readAllValidationDataFromDatabase();
  const stored = records.findLast((record) => isSameTicket(record.ticketId, ticketId) && record.qrCode);
  if (!stored) throw new Error('Nothing is stored');
  const { validationImage, qrCode = '', ...record } = stored;
  const isPlain = Boolean(validationImage) && codeWithoutPicture === 'base64';
  return { ...record, qrCode: isPlain ? btoa(qrCode) : qrCode };
}

/** How long to wait for the backend if today's code isn't stored, in milliseconds. */
const TIME_TO_FETCH = 6000;

async function orCodeOfOtherDay(found: Promise<ValidationData>, search: Search): Promise<ValidationData> {
  const record = await waitAtMost(found, TIME_TO_FETCH).catch(doNothingAndReturnUndefined);
  return record ?? readCodeOfOtherDay(search).catch(() => found);
}

/** Reads from the phone's database first. If that fails or hangs, it asks the backend. */
async function find(search: Search): Promise<ValidationData> {
  const reading = readRecord(search);
  const stored = await waitAtMost(reading).catch(doNothingAndReturnUndefined);
  if (stored) return stored;
  const fetching = fetchRecord(search);
  // The first success wins; after a failure, the other one decides.
  const found = Promise.race([reading.catch(() => fetching), fetching.catch(() => reading)]);
  return orCodeOfOtherDay(found, search);
}

const findAnew: typeof find = (search) =>
  orCodeOfOtherDay(
    fetchRecord(search).catch(() => readRecord(search)),
    search,
  );

async function fetchRecord({ ticketId, offset, token, fetchReason }: Search): Promise<ValidationData> {
  const records = (await fetchValidationDataForTokens([token], fetchReason)).filter(
    (record) => isSameTicket(record.ticketId, ticketId) && hasSomethingToShow(record),
  );
  const today = getOperatingDay(offset);
  const record = records.find(({ validationDataValidDate }) => validationDataValidDate === today) ?? records[0];
  if (!record) throw new Error('The answer lacks the ticket');
  return record;
}
