import { randomUUID } from 'node:crypto';
import { type Answer, type Call, HttpError, type Routes } from '../router.ts';
import { getTrips } from '../tickets/trips.ts';
import { claimForms, findFaults } from './claimForms.ts';
import { getClaims } from './claims.ts';

const FIRST_CASE_NUMBER = 4711;

/** Opens a case. There can be one of each type for a journey. */
function openCase(kind: keyof typeof claimForms, { world, body, request }: Call): Answer {
  const claims = getClaims(world);
  const faults = findFaults(claimForms[kind], body);
  if (faults.length > 0) throw new HttpError(400, `These fields are wrong: ${faults.join(', ')}`);
  const unknown = body.attachments.filter((reference: string) => !claims.uploads.has(reference));
  if (unknown.length > 0) throw new HttpError(400, `There are no such files: ${unknown.join(', ')}`);
  const orderId = getOrderId(body);
  if (!getTrips(world).some((trip) => trip.orderId === orderId)) throw new HttpError(400, 'There is no such order');

  const isKnown = claims.cases.some(
    (one) => one.kind === kind && getOrderId(one.request) === orderId && one.request.itineraryId === body.itineraryId,
  );
  if (claims.lostAnswers > 0) {
    claims.lostAnswers -= 1;
    request.socket.destroy();
  }
  if (isKnown) return { status: 409, json: { status: 409, message: 'Saken finnes allerede' } };
  const caseNumber = String(FIRST_CASE_NUMBER + claims.cases.length);
  claims.cases.push({ kind, caseNumber, request: body });
  return { json: { caseNumber } };
}

const getOrderId = ({ ticketId, referenceCode }: Record<string, unknown>) => ticketId ?? referenceCode;

export const claimRoutes: Routes = {
  'POST /form/file': ({ world, body }) => {
    if (!body.file?.bytes?.length) throw new HttpError(400, 'There is no file');
    const reference = randomUUID();
    getClaims(world).uploads.set(reference, body.file);
    return { text: reference };
  },
  ...Object.fromEntries(
    (Object.keys(claimForms) as (keyof typeof claimForms)[]).map((kind) => [
      `POST /form/case/${kind}`,
      (call: Call) => openCase(kind, call),
    ]),
  ),
};
