import { readFileSync } from 'node:fs';
import { type Backend, startBackend } from '../startBackend.ts';
import { getTrips } from '../tickets/trips.ts';
import { getClaims } from './claims.ts';

let backend: Backend;
beforeAll(async () => {
  backend = await startBackend();
  getTrips(backend.world).push({ orderId: 'ABC-123-DEF' } as never);
});
afterAll(() => backend.stop());

const person = { firstName: 'Kari', lastName: 'Nordmann', email: 'kari@example.com' };
const other = {
  ticketId: 'ABC-123-DEF',
  itineraryId: 'i1',
  ...person,
  attachments: [],
  travelInfo: { from: 'Oslo S', to: 'Drammen' },
};

async function post(kind: string, body: object) {
  const response = await fetch(`${backend.address}/form/case/${kind}`, { method: 'POST', body: JSON.stringify(body) });
  return [response.status, ((await response.json()) as { caseNumber?: string }).caseNumber];
}

test('stores an uploaded file unchanged, and accepts a claim with this file', async () => {
  const picture = readFileSync('app/images/appIcon.png');
  const form = new FormData();
  form.append('file', new Blob([picture], { type: 'image/png' }), 'taxi.png');
  const response = await fetch(`${backend.address}/form/file`, { method: 'POST', body: form });
  const reference = await response.text();
  expect(response.headers.get('content-type')).toMatch('text/plain');
  expect(getClaims(backend.world).uploads.get(reference)).toEqual({
    name: 'taxi.png',
    type: 'image/png',
    bytes: picture,
  });
  expect(backend.world.requests.at(-1)?.body).toEqual({});
  expect(await post('refundOrCompensation/other', { ...other, attachments: [reference] })).toEqual([200, '4711']);
});

test('accepts each kind of claim only once per journey', async () => {
  const kind = 'refundOrCompensation/conditionsDuringTravel';
  expect(await post(kind, other)).toEqual([200, '4712']);
  expect(await post(kind, other)).toEqual([409, undefined]);
  expect(await post(kind, { ...other, itineraryId: 'i2' })).toEqual([200, '4713']);
});

test.each([
  ['an unknown field', { iBan: 'NO93' }],
  ['a field without a value', { accountNumber: null }],
  ['a missing field', { email: undefined }],
  ['an answer of another kind', { expenses: true }],
  ['an unknown file', { attachments: ['somewhere'] }],
  ['an unknown order', { ticketId: 'XYZ' }],
  ['half a record', { travelInfo: { from: 'Oslo S' } }],
])('refuses a claim with %s', async (_name, more) => {
  expect(await post('refundOrCompensation/other', { ...other, itineraryId: 'i3', ...more })).toEqual([400, undefined]);
});
