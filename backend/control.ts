import { type Call, type Handler, HttpError, type Routes } from './router.ts';

/** A page from elsewhere can send requests here through its visitor's browser, also under a name of its own. */
function refuseForeignPages({ request: { headers } }: Call): void {
  const { host = '', origin } = headers;
  const isHere = /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(host);
  if (!isHere || (origin !== undefined && origin !== `http://${host}`)) {
    throw new HttpError(403, 'Only this machine controls the backend');
  }
}

export const forThisMachine =
  (handler: Handler): Handler =>
  (call) => {
    refuseForeignPages(call);
    return handler(call);
  };

const routes: Routes = {
  'POST /control/failures': ({ world, body }) => {
    world.failures.unshift(body);
    return { status: 204 };
  },
  'DELETE /control/failures': ({ world }) => {
    world.failures = [];
    return { status: 204 };
  },
  'POST /control/toggles': ({ world, body }) => {
    Object.assign(world.toggles, body);
    return { status: 204 };
  },
  'GET /control/requests': ({ world }) => ({ json: world.requests }),
  'GET /control/logs': ({ world }) => ({ json: world.logs }),
};

/** For developers and journeys: how this backend behaves, and what it has seen. */
export const controlRoutes: Routes = Object.fromEntries(
  Object.entries(routes).map(([pattern, handler]) => [pattern, forThisMachine(handler)]),
);
