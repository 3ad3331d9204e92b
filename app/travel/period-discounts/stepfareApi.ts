/*
 * Sends the requests about stepfare periods, their trips and their transfers, and decodes the
 * answers. The functions differ in how a failure reaches the caller: `loadStepfarePeriods` and
 * `getStepfareDetails` log and reject, `getStepfarePeriods` and `getStepfareTrips` log and give an
 * empty list, and the others reject without logging here. Lists are decoded strictly, so one
 * unreadable entry fails the whole list.
 */
import { JsonDecoder } from '../../core/decoding/JsonDecoder';
import { baseFetchGet, baseFetchPost, baseFetchPut } from '../../core/http/typedFetch';
import { urlPath } from '../../core/http/urlPath';
import { LogSource } from '../../core/logging/LogSource';
import { remoteLogger } from '../../core/logging/remoteLogger';
import { getUserId } from '../../core/session/userId';
import { buildSettings } from '../../platform/buildSettings';
import {
  StepfareActivateOrderDecoder,
  StepfareAvailableTransfersResponseDecoder,
  type StepfarePeriod,
  StepfarePeriodDecoder,
  type StepfareTrip,
  StepfareTripDecoder,
} from './stepfarePeriod';

/**
 * These values, like the regions below, go into the query string as they stand, so renaming one
 * changes the request.
 */
export type StepfareStatus = 'ACTIVE' | 'EXPIRED';
export type StepfareRegion = 'NORWAY' | 'SWEDEN';

const service = `${buildSettings.BASE_URL}/stepfare`;
const periodUrl = (periodId: number) => `${service}/periods/${periodId}`;

export const endpoints = {
  getStepfareDetails: periodUrl,
  // Each id is encoded by itself and joined afterwards, so the commas stay separators: 'A-1' and
  // 'B-2' give `orderIds=A-1,B-2`.
  getStepfareTrips: (orderIds: string[]) => `${service}/trips?orderIds=${orderIds.map(encodeURIComponent).join(',')}`,
  activateStepfare: () => `${service}/orders/activate`,
  endStepfarePeriod: (periodId: number) => `${periodUrl(periodId)}/end`,
  getStepfarePeriods: (region: StepfareRegion, status: StepfareStatus) =>
    service + urlPath`/periods?region=${region}&status=${status}`,
  getAvailableTransfers: (periodId: number) => `${periodUrl(periodId)}/transfer`,
  // The same URL as for the available transfers. The method decides: GET asks how many are left,
  // POST carries one out.
  transferPeriod: (periodId: number) => `${periodUrl(periodId)}/transfer`,
};

/**
 * Makes a handler for `catch` that logs and passes the same error on. As it returns `never`, the
 * promise keeps its type, and a caller still has to deal with the rejection.
 */
const logAndThrow =
  (message: string) =>
  (error: unknown): never => {
    remoteLogger.error(LogSource.LADDERFARE, message, error);
    throw error;
  };

/** Rejects when the request fails, so that callers can keep the list that they have. */
export const loadStepfarePeriods = (region: StepfareRegion, status: StepfareStatus): Promise<StepfarePeriod[]> =>
  baseFetchGet(
    endpoints.getStepfarePeriods(region, status),
    JsonDecoder.array(StepfarePeriodDecoder, 'StepfarePeriodDecoder'),
  ).catch(logAndThrow('Error fetching stepfare periods'));

/** Empty when nobody is signed in or the request fails. */
export const getStepfarePeriods = async (region: StepfareRegion, status: StepfareStatus): Promise<StepfarePeriod[]> =>
  getUserId() ? loadStepfarePeriods(region, status).catch(() => []) : [];

/**
 * Rejects after logging, since there is no neutral value for a single period as there is for a
 * list.
 */
export const getStepfareDetails = (periodId: number): Promise<StepfarePeriod> =>
  baseFetchGet(endpoints.getStepfareDetails(periodId), StepfarePeriodDecoder).catch(
    logAndThrow('Error fetching stepfare details'),
  );

/**
 * The request has no body, because the URL already names the period.
 */
export const endStepfarePeriod = (periodId: number): Promise<StepfarePeriod> =>
  baseFetchPut(endpoints.endStepfarePeriod(periodId), undefined, StepfarePeriodDecoder);

/**
 * Resolves to an object with `availableTransfersLeft`, not to the bare number.
 */
export const getAvailableTransfers = (periodId: number) =>
  baseFetchGet(endpoints.getAvailableTransfers(periodId), StepfareAvailableTransfersResponseDecoder);

/**
 * The id is sent both in the URL and in the body. The result is the period as the answer describes
 * it.
 */
export const transferStepfarePeriod = (periodId: number): Promise<StepfarePeriod> =>
  baseFetchPost(endpoints.transferPeriod(periodId), { periodId }, StepfarePeriodDecoder);

/** Which of these orders count as trips of a period; empty when the request fails. */
export const getStepfareTrips = (orderIds: string[]): Promise<StepfareTrip[]> =>
  baseFetchGet(endpoints.getStepfareTrips(orderIds), JsonDecoder.array(StepfareTripDecoder, 'LadderfareTripDecoder'))
    .catch(logAndThrow('Error fetching stepfare trips'))
    .catch(() => []);

/** Sets whether a new period begins with this purchase. `dinteroId` is the order's id at the payment platform. */
export const activateStepfare = (bookingOrderId: string, dinteroId: string, activate: boolean) =>
  baseFetchPost(endpoints.activateStepfare(), { bookingOrderId, dinteroId, activate }, StepfareActivateOrderDecoder);
