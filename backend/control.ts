import { type Call, type Handler, HttpError, type Routes } from './router.ts';

/**
 * Rejects other websites, which could send requests here through a developer's browser, and requests to another host
 * name.
 */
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

/** Lets developers and tests change how this backend behaves, and read what it has received. */
export const controlRoutes: Routes = Object.fromEntries(
  Object.entries(routes).map(([pattern, handler]) => [pattern, forThisMachine(handler)]),
);
