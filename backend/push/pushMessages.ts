import moment from 'moment-timezone';
import { HttpError, ownUserId, type Routes } from '../router.ts';
import type { World } from '../world.ts';

interface PushMessage {
  id: number;
  messageSentToUser: string;
  timeSent: string;
}

interface Pushes {
  messages: Map<string, PushMessage[]>;
  /** The last user of each phone, by its push token. */
  tokens: Map<string, string>;
}

const pushesOf = new WeakMap<World, Pushes>();

/** Starts with three messages for the first test account. */
function createPushes(world: World): Pushes {
  const getTime = (minutesAgo: number) =>
    moment(world.now()).tz('Europe/Oslo').subtract(minutesAgo, 'minutes').startOf('minute').format();
  const messages = [
    { id: 103, messageSentToUser: '[RE10] fra Oslo S er 9 minutter forsinket.', timeSent: getTime(20) },
    { id: 102, messageSentToUser: 'R12 har færre vogner enn vanlig i dag.', timeSent: getTime(190) },
    { id: 101, messageSentToUser: 'F6 til Trondheim går fra spor 12.', timeSent: getTime(1435) },
  ];
  const [first] = world.accounts.values();
  return { messages: new Map(first ? [[first.userId, messages]] : []), tokens: new Map() };
}

export function getPushes(world: World): Pushes {
  const pushes = pushesOf.get(world) ?? createPushes(world);
  pushesOf.set(world, pushes);
  return pushes;
}

export const pushMessageRoutes: Routes = {
  'GET /push/users/:userId/messages': (call) => ({
    json: getPushes(call.world).messages.get(ownUserId(call)) ?? [],
  }),

  'POST /push/users/:userId/token': (call) => {
    const { pushToken } = call.body;
    if (typeof pushToken !== 'string' || !pushToken) throw new HttpError(400, 'pushToken is needed');
    getPushes(call.world).tokens.set(pushToken, ownUserId(call));
    return { status: 204 };
  },
};
