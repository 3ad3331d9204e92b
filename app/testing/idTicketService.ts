/*
 * Connects the app's fake network to the backend's own handlers for tokens and contracts, so that
 * tests run against real state in `world`. A request first takes a waiting answer from `answers`,
 * and only goes to a handler if there is none.
 */
import { createWorld } from '../../backend/createWorld';
import { contractRoutes } from '../../backend/id-tickets/contracts';
import { getTokens, tokenServiceRoutes } from '../../backend/id-tickets/tokens';
import { type Call, findHandler, HttpError } from '../../backend/router';
import { getUserId } from '../core/session/userId';
import { fakeNetwork, jsonResponse } from './fakeNetwork';

/** The local backend's service for ID tickets. `network` can replace its answers. */
export function idTicketService() {
  const world = createWorld(new Date(), 'idTickets');
  // Each entry serves one request, in order. Log records don't use any up, since the fake network
  // handles them before.
  const answers: (() => Response | Promise<Response>)[] = [];
  const network = fakeNetwork(async ({ url, method, headers, body }) => {
    const answer = answers.shift();
    if (answer) return answer();
    const found = findHandler({ ...tokenServiceRoutes, ...contractRoutes }, method, new URL(url).pathname);
    if (!found) return jsonResponse({});
    // Comes after the app's headers, so the handlers see the same phone in every request.
    const request = { headers: { ...headers, terminalinstallationid: 'phone' } };
    const call = { world, request, body, userId: getUserId(), params: found.params } as unknown as Call;
    try {
      const { json, status } = await found.handler(call);
      // `Response` throws if a 204 has a body, even an empty JSON object.
      return status === 204 ? new Response(null, { status }) : jsonResponse(json);
    } catch (error) {
      // Only errors meant as answers become responses. Others make the app's fetch reject.
      if (!(error instanceof HttpError)) throw error;
      return jsonResponse(error.answer.json, error.answer.status);
    }
  });
  const getLiveTokens = () => getTokens(world).filter(({ state }) => state === 'live');
  /** The requests to the service, such as "GET /contracts". */
  const getCalls = () =>
    network.requests
      .map(({ url, method }) => `${method} ${new URL(url).pathname}`)
      .filter((call) => call.includes('/id-ticket/app/'))
      .map((call) => call.replace('/id-ticket/app', ''));
  return { world, network, answers, getLiveTokens, getCalls };
}
