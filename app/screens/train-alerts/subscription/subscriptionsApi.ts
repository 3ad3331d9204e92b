/*
 * Fetches, adds, changes and deletes alerts over HTTP, so that callers handle only the app's own
 * form. Fetching decodes the whole list before mapping each alert, while adding and changing share
 * the same body. That body has no id, so an update names its alert only in the address. No list is
 * kept here, and callers must fetch again to see the result of a change.
 */
import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { baseFetch } from '../../../core/http/baseFetch';
import { baseFetchGet } from '../../../core/http/typedFetch';
import { urlPath } from '../../../core/http/urlPath';
import { buildSettings } from '../../../platform/buildSettings';
import { PeriodSubscriptionDecoder } from './PeriodSubscription';
import type { SubscriptionV2 } from './SubscriptionV2';
import { mapPeriodSubscriptionToV2, mapSubscriptionV2ToPeriodSubscriptionRequest } from './subscriptionMappers';

const SUBSCRIPTIONS = `${buildSettings.BASE_URL}/subscription/period-subscriptions`;

const listDecoder = JsonDecoder.array(PeriodSubscriptionDecoder, 'PeriodSubscriptionDecoder');

const toBody = (subscription: SubscriptionV2) =>
  JSON.stringify(mapSubscriptionV2ToPeriodSubscriptionRequest(subscription));

export const fetchSubscriptions = async (): Promise<SubscriptionV2[]> =>
  (await baseFetchGet(SUBSCRIPTIONS, listDecoder)).map(mapPeriodSubscriptionToV2);

/**
 * Any id in the alert is ignored, so the placeholder -1 makes no difference here.
 */
export const addSubscription = (subscription: SubscriptionV2): Promise<unknown> =>
  baseFetch(SUBSCRIPTIONS, { method: 'POST', body: toBody(subscription) });

/** Does nothing for an alert that hasn't been saved. */
export const updateSubscription = async (subscription: SubscriptionV2): Promise<unknown> =>
  subscription.id === undefined
    ? undefined
    : baseFetch(urlPath`${SUBSCRIPTIONS}/${subscription.id}`, { method: 'PUT', body: toBody(subscription) });

/**
 * Sends the id as it is, so callers need the real one from a fetched list.
 */
export const deleteSubscription = (id: number): Promise<unknown> =>
  baseFetch(urlPath`${SUBSCRIPTIONS}/${id}`, { method: 'DELETE' });
