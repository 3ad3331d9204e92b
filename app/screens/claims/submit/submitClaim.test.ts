import { File, Paths } from 'expo-file-system';
import * as network from 'expo-network';
import { AppState } from 'react-native';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { buildSettings } from '../../../platform/buildSettings';
import { boughtTrip } from '../../../testing/boughtTrip';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { settle } from '../../../testing/settle';
import type { Trip } from '../../../travel/trips/trip';
import type { CompensationAndDiscountData } from '../claimRecord';
import { getErrorMessage } from './getErrorMessage';
import { submitClaim } from './submitClaim';

const contactInfo = { firstName: 'Kari', lastName: 'Nordmann', email: 'kari@example.com' };
const foreignAccount = { address: 'Gate 1', iban: 'SE4550', bic: 'ABCDSE22', bankInfo: 'Banken' };

const claim = (more: Partial<CompensationAndDiscountData> = {}): CompensationAndDiscountData => ({
  trip: boughtTrip() as unknown as Trip,
  applicationType: 'DELAY_OR_CANCELLATION',
  contactInfo,
  didArriveStatus: 'ARRIVED',
  accountNumber: '12345678903',
  ...more,
});

beforeAll(() => setLanguage('en'));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const journey = {
  ticketId: 'ABC-123-DEF',
  itineraryId: 'i1',
  ...contactInfo,
  travelInfo: { from: 'Oslo S', to: 'Drammen' },
};
const description = 'No heating';

test.each<[string, Partial<CompensationAndDiscountData>, string, object]>([
  [
    'a delay',
    { didHaveExpenses: false },
    'refundOrCompensation/delayOrCancellation',
    { ...journey, accountNumber: '12345678903', expenses: false, journeyCompleted: true, attachments: [] },
  ],
  [
    'no journey, and a foreign account',
    { didArriveStatus: 'NO_TRAVEL', didHaveExpenses: false, hasForeignAccount: true, foreignAccount },
    'refundOrCompensation/delayOrCancellation',
    {
      ...journey,
      iban: 'SE4550',
      extraAccountInfo: 'Gate 1\nBanken\nABCDSE22',
      expenses: false,
      journeyCompleted: false,
      attachments: [],
    },
  ],
  [
    'travel conditions',
    { applicationType: 'TRAVEL_CONDITIONS', description },
    'refundOrCompensation/conditionsDuringTravel',
    { ...journey, accountNumber: '12345678903', attachments: [], attachmentDescription: description },
  ],
  [
    'something else',
    { applicationType: 'OTHER', description },
    'refundOrCompensation/other',
    { ...journey, accountNumber: '12345678903', attachments: [], attachmentDescription: description },
  ],
  [
    'a payment, with an account that can be paid to',
    { applicationType: 'PAYMENT_PROBLEMS', description, hasForeignAccount: true, foreignAccount },
    'paymentTrouble',
    {
      modality: 'TRAIN',
      topic: 'PAYMENT_TROUBLE',
      referenceCode: 'ABC-123-DEF',
      subject: 'Betalingsproblemer',
      description,
      attachments: [],
      customerInfo: { customerNumber: '42', ...contactInfo },
      extraAccountInfo: 'SE4550\nGate 1\nBanken\nABCDSE22',
    },
  ],
])('sends the right data for a claim: %s', async (_name, more, path, body) => {
  const { requests } = fakeNetwork(() => jsonResponse({ caseNumber: '4711' }));
  expect(await submitClaim(claim(more))).toEqual({ caseNumber: '4711' });
  expect(requests).toEqual([expect.objectContaining({ url: `${buildSettings.BASE_URL}/form/case/${path}`, body })]);
});

test.each<[string, Partial<CompensationAndDiscountData>]>([
  ['no answer about the arrival', { didArriveStatus: undefined }],
  ['no name', { contactInfo: { ...contactInfo, lastName: '' } }],
  ['no description', { applicationType: 'OTHER', description: '' }],
])('a claim with %s is not sent', async (_name, more) => {
  const { requests } = fakeNetwork();
  await expect(submitClaim(claim(more))).rejects.toThrow('Invalid data');
  expect(requests).toEqual([]);
});

type Answer = { status: number; body: string };

/** Creates two photos on the phone. `answer` responds to their uploads. */
function takePhotos(answer: (name: string) => Promise<Answer>) {
  const upload = jest.spyOn(File.prototype, 'upload');
  upload.mockImplementation(async function (this: File) {
    return { headers: {}, ...(await answer(this.name)) };
  });
  const images = ['taxi.jpg', 'bus.png'].map((fileName, index) => {
    const file = new File(Paths.document, `asset-${index}`);
    if (!file.exists) file.create();
    return { uri: file.uri, fileName, type: `image/${fileName.slice(-3)}` };
  });
  return { images, upload };
}

test('keeps the names and the order of photos, whichever upload ends first', async () => {
  const { requests } = fakeNetwork();
  const { images, upload } = takePhotos(async (name) => {
    await new Promise((resolve) => setTimeout(resolve, name === 'taxi.jpg' ? 50 : 0));
    return { status: 200, body: `reference of ${name}` };
  });
  await submitClaim(claim({ images }));
  expect(requests[0]?.body).toMatchObject({ attachments: ['reference of taxi.jpg', 'reference of bus.png'] });
  expect(upload.mock.calls.map(([url, options]) => [url, options?.mimeType])).toEqual([
    [`${buildSettings.BASE_URL}/form/file`, 'image/jpg'],
    [`${buildSettings.BASE_URL}/form/file`, 'image/png'],
  ]);
  expect(Paths.cache.list()).toEqual([]);
});

test.each<[string, (name: string) => Promise<Answer>]>([
  ['an error', async (name) => ({ status: name === 'bus.png' ? 500 : 200, body: 'Sorry' })],
  ['nothing', async () => ({ status: 200, body: '' })],
  ['silence', () => Promise.reject(new Error('offline'))],
])('doesn’t send the claim if the upload of a photo is answered with %s', async (_name, answer) => {
  const { requests } = fakeNetwork();
  await expect(submitClaim(claim({ images: takePhotos(answer).images }))).rejects.toThrow();
  expect(requests).toEqual([]);
});

test('shows the backend’s message if a photo is refused', async () => {
  fakeNetwork();
  const { images } = takePhotos(async () => ({ status: 413, body: '{"message":"The photo is too large"}' }));
  expect(await submitClaim(claim({ images })).catch(getErrorMessage)).toBe('The photo is too large');
});

test('doesn’t send the claim if the upload of its photos was cancelled', async () => {
  const { requests } = fakeNetwork();
  const leaving = new AbortController();
  const { images } = takePhotos(async () => {
    leaving.abort();
    return { status: 200, body: 'reference' };
  });
  await expect(submitClaim(claim({ images }), { signal: leaving.signal })).rejects.toThrow();
  expect(requests).toEqual([]);
});

test('a locked iPhone goes on uploading photos, and sends the claim once the app is open again', async () => {
  const { requests } = fakeNetwork();
  const { images, upload } = takePhotos(async () => ({ status: 200, body: 'reference' }));
  const listen = jest.spyOn(AppState, 'addEventListener');
  const lock = jest.replaceProperty(AppState, 'currentState', 'background');
  const sent = submitClaim(claim({ images }));
  await settle();
  expect(upload.mock.calls.map(([, options]) => options?.sessionType)).toEqual(['background', 'background']);
  expect(requests).toEqual([]);
  lock.restore();
  for (const [, listener] of listen.mock.calls) listener('active');
  await sent;
  expect(requests).toHaveLength(1);
});

test.each([
  ['a minute', true, 60_000],
  ['ten seconds without a network', false, 10_000],
])('cancels uploads that make no progress after %s', async (_name, isConnected, patience) => {
  jest.useFakeTimers();
  jest.spyOn(network, 'getNetworkStateAsync').mockResolvedValue({ isConnected });
  const { images, upload } = takePhotos(() => new Promise(() => {}));
  submitClaim(claim({ images })).catch(() => {});
  const isGivenUp = () => upload.mock.calls.at(-1)?.[1]?.signal?.aborted;
  await jest.advanceTimersByTimeAsync(patience - 1000);
  // While another photo makes progress, this one may wait for its turn.
  upload.mock.calls[0]?.[1]?.onProgress?.({ bytesSent: 1, totalBytes: 2 });
  await jest.advanceTimersByTimeAsync(patience - 5000);
  expect(isGivenUp()).toBe(false);
  await jest.advanceTimersByTimeAsync(5000);
  expect(isGivenUp()).toBe(true);
});

test('an empty answer counts as success; no answer within a minute is a failure', async () => {
  const network = fakeNetwork(() => new Response(null, { status: 204 }));
  expect(await submitClaim(claim())).toBeUndefined();
  jest.useFakeTimers();
  network.answer = () => new Promise(() => {});
  const failure = expect(submitClaim(claim())).rejects.toMatchObject({ response: null });
  await jest.advanceTimersByTimeAsync(60_000);
  await failure;
});

const somethingWrong = /^Something went wrong with the submission/;

test.each([
  [/^It seems that a case has already been created/, () => jsonResponse({ status: 409, message: 'Conflict' }, 409)],
  [somethingWrong, () => jsonResponse({}, 409)],
  [/^Closed at night$/, () => jsonResponse({ message: 'Closed at night' }, 503)],
  [/^Closed on Sundays$/, () => jsonResponse({ errorMessage: 'Closed on Sundays' }, 503)],
  [somethingWrong, networkFailure],
])('shows the right error (case %#): %p', async (expected, answer) => {
  fakeNetwork(answer);
  expect(await submitClaim(claim()).catch(getErrorMessage)).toMatch(expected);
});
