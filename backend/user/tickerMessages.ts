import { HttpError, type Routes } from '../router.ts';
import type { World } from '../world.ts';

interface TickerMessage {
  id: string;
  title: string;
  message: string;
  publishedAt: string;
  removeAfter?: string;
}

/** The notices by their place in the app, such as "frontpageMessage". */
type TickerMessages = Record<string, TickerMessage>;

const HOUR = 3_600_000;

const createTickerMessages = (world: World): Record<string, TickerMessages> => {
  const publishedAt = new Date(world.now().getTime() - 2 * HOUR).toISOString();
  const removeAfter = new Date(world.now().getTime() + 24 * HOUR).toISOString();
  return {
    norway: {
      frontpageMessage: {
        id: 'no-front',
        title: 'Buss for tog på Østfoldbanen',
        message:
          'Det går buss for tog mellom **Ski** og **Moss** på grunn av arbeid på sporet. ' +
          'Beregn 20 minutter ekstra. [Se hvor bussene stopper](https://tavo.example/buss-for-tog)',
        publishedAt,
        removeAfter,
      },
      ticketsMessage: {
        id: 'no-tickets',
        title: 'Billetten din gjelder også på bussen',
        message: 'Togbilletten gjelder på alle busser som kjører for tog.',
        publishedAt,
      },
    },
    sweden: {
      frontpageMessage: {
        id: 'se-front',
        title: 'Færre tog på grunn av snø',
        message: 'Det kan bli forsinkelser og innstilte tog **nord for Sundsvall** til og med i morgen.',
        publishedAt,
        removeAfter,
      },
    },
  };
};

const messagesOf = new WeakMap<World, Record<string, TickerMessages>>();

function getTickerMessages(world: World): Record<string, TickerMessages> {
  const messages = messagesOf.get(world) ?? createTickerMessages(world);
  messagesOf.set(world, messages);
  return messages;
}

export const tickerMessageRoutes: Routes = {
  'GET /user/api/messages': ({ world, url }) => {
    const messages = getTickerMessages(world)[url.searchParams.get('region') ?? ''];
    if (!messages) throw new HttpError(400, 'The region is norway or sweden');
    return { json: messages };
  },

  /** Replaces the notices of the given regions: {"norway": {"taxiMessage": {…}}, "sweden": {}}. */
  'POST /control/ticker-messages': ({ world, body }) => {
    Object.assign(getTickerMessages(world), body);
    return { status: 204 };
  },
};
