import { type Call, HttpError, type Routes, requireUserId } from '../router.ts';
import type { World } from '../world.ts';

interface Subscription {
  id: number;
  fromNsrCode: string;
  toNsrCode: string;
  fromStationName: string;
  toStationName: string;
  startTime: string;
  endTime: string;
  weekdays: string[];
  lineIds: string[];
}

const subscriptionsOf = new WeakMap<World, Map<string, Subscription[]>>();

function getUsers(world: World) {
  const users = subscriptionsOf.get(world) ?? new Map<string, Subscription[]>();
  subscriptionsOf.set(world, users);
  return users;
}

export const getSubscriptions = (world: World, userId: string): Subscription[] => getUsers(world).get(userId) ?? [];

const WEEKDAYS = ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY', 'SUNDAY'];
const TEXTS = ['fromNsrCode', 'toNsrCode', 'fromStationName', 'toStationName'] as const;

function readSubscription(body: Record<string, unknown>): Omit<Subscription, 'id'> {
  const { language, ...subscription } = body as Record<string, unknown> & Omit<Subscription, 'id'>;
  const { startTime, endTime, weekdays, lineIds } = subscription;
  const isTime = (time: unknown) => /^([01]\d|2[0-3]):[0-5]\d$/.test(String(time));
  if (!TEXTS.every((name) => typeof subscription[name] === 'string' && subscription[name])) {
    throw new HttpError(400, 'Both stations are needed, with code and name');
  }
  if (!isTime(startTime) || !isTime(endTime) || startTime > endTime) {
    throw new HttpError(400, 'The hours must begin before they end');
  }
  if (!Array.isArray(weekdays) || !weekdays.every((day) => WEEKDAYS.includes(day))) {
    throw new HttpError(400, 'Unknown weekdays');
  }
  if (!Array.isArray(lineIds) || lineIds.length === 0) throw new HttpError(400, 'A line is needed');
  if (!['no', 'sv', 'en'].includes(String(language))) throw new HttpError(400, 'Unknown language');
  return subscription;
}

function findOwn(call: Call): Subscription {
  const id = Number(call.params.id);
  const found = getSubscriptions(call.world, requireUserId(call)).find((subscription) => subscription.id === id);
  if (!found) throw new HttpError(404, 'There is no such subscription');
  return found;
}

let lastId = 0;

const SUBSCRIPTIONS = '/subscription/period-subscriptions';

/** Alerts about trains between two stations. They belong to the signed-in user. */
export const subscriptionRoutes: Routes = {
  [`GET ${SUBSCRIPTIONS}`]: (call) => ({ json: getSubscriptions(call.world, requireUserId(call)) }),

  [`POST ${SUBSCRIPTIONS}`]: (call) => {
    const owner = requireUserId(call);
    lastId += 1;
    const added = { id: lastId, ...readSubscription(call.body) };
    getUsers(call.world).set(owner, [...getSubscriptions(call.world, owner), added]);
    return { json: added };
  },

  [`PUT ${SUBSCRIPTIONS}/:id`]: (call) => ({ json: Object.assign(findOwn(call), readSubscription(call.body)) }),

  [`DELETE ${SUBSCRIPTIONS}/:id`]: (call) => {
    const [owner, removed] = [requireUserId(call), findOwn(call)];
    const left = getSubscriptions(call.world, owner).filter((subscription) => subscription !== removed);
    getUsers(call.world).set(owner, left);
    return { status: 204 };
  },
};
