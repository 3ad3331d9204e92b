import { act, fireEvent, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { hasUserInternetAtom } from '../../../core/lifecycle/networkState';
import { appStore } from '../../../core/state/appStore';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { TrainLeg } from '../../legs/Leg';
import { Fillrate } from './Fillrate';

beforeEach(() => {
  moment.tz.setDefault('Europe/Oslo');
  setLanguage('no');
  appStore.set(hasUserInternetAtom, true);
});

const nsr = (code: string) => ({ origin: 'NSR', code });

const createLeg = (trainNumber: string | undefined, references = [nsr('59872'), nsr('1')]) =>
  ({
    mode: 'TRAIN',
    departureScheduled: '2027-01-01T23:30:00Z',
    serviceJourney: { id: '1', privateCode: trainNumber },
    from: { displayName: 'Oslo S', externalReferences: references },
  }) as unknown as TrainLeg;

const createSet = (position: number, fillrate: number) => ({
  position,
  fillrate,
  carriages: [{ position: 1, fillrate }],
});

const createAnswer = (fillrate: number, vehicleSets = [createSet(1, 1), createSet(2, 3)]) =>
  jsonResponse({
    results: [{ date: '2027-01-02', fillrate, nsrStopPlaceId: '59872', trainNumber: '61', vehicleSets }],
  });

const show = async (leg: TrainLeg) => {
  const view = await renderWithApp(<Fillrate leg={leg} />);
  await act(async () => {});
  return view;
};
const settle = () => act(async () => {});

test('asks by the date in Norway and shows the fill rate of each train set', async () => {
  const { requests } = fakeNetwork(() => createAnswer(2));
  await show(createLeg('61'));
  expect(requests.map(({ body }) => body)).toEqual([
    { query: { localDate: '2027-01-02', nsrStopPlaceId: '59872', trainNumbers: ['61'] } },
  ]);
  await fireEvent.press(screen.getByRole('button', { name: 'Vanligvis ganske fullt. Kollapset' }));
  screen.getByRole('button', {
    name: 'Vanligvis ganske fullt. Fra  Oslo S  er det vanligvis Ståplasser i togsett nummer 2,Ledig i togsett nummer 1. Utvidet',
  });
  expect(screen.getAllByText(/^(Ståplasser|Ledig)$/).map(({ children }) => children[0])).toEqual([
    'Ståplasser',
    'Ledig',
  ]);
});

test.each([0, 5])('describes each train set, as grade %i has no title', async (grade) => {
  fakeNetwork(() => createAnswer(grade, [createSet(1, 0)]));
  await show(createLeg('61'));
  screen.getByRole('button', { name: 'Fra  Oslo S  er det vanligvis Stengt i togsett nummer 1. Kollapset' });
});

test.each([
  ['no number', createLeg(undefined)],
  ['a blank number', createLeg('  ')],
  ['a stop of another register', createLeg('61', [{ origin: 'SILVER_RAIL', code: '74' }])],
  ['a stop without a code', createLeg('61', [nsr(''), nsr('1')])],
])('doesn’t ask for a train with %s', async (_name, leg) => {
  const { requests } = fakeNetwork(() => createAnswer(1));
  await show(leg);
  expect(requests).toEqual([]);
  expect(screen.queryByRole('button')).toBeNull();
});

test.each([
  ['an error', () => jsonResponse({}, 500)],
  ['an answer of another form', () => jsonResponse({ results: [{ fillrate: 'full' }] })],
  ['no result', () => jsonResponse({ results: [] })],
])('shows nothing after %s', async (_name, answer) => {
  fakeNetwork(answer);
  await show(createLeg('61'));
  expect(screen.queryByRole('button')).toBeNull();
});

test('never shows the fill rate of another train, even if its answer comes late', async () => {
  const answers: ((response: Response) => void)[] = [];
  const { requests } = fakeNetwork(() => new Promise<Response>((resolve) => answers.push(resolve)));
  const { rerender } = await show(createLeg('61'));
  await rerender(<Fillrate leg={createLeg('61')} />);
  await rerender(<Fillrate leg={createLeg('63')} />);
  await settle();
  expect(requests).toHaveLength(2);
  answers[1]?.(createAnswer(1));
  await settle();
  answers[0]?.(createAnswer(3));
  await settle();
  screen.getByText('Vanligvis ledige seter');
  await rerender(<Fillrate leg={createLeg('65')} />);
  expect(screen.queryByText(/Vanligvis/)).toBeNull();
});

test('loads again when the network returns', async () => {
  const network = fakeNetwork(networkFailure);
  await show(createLeg('61'));
  await act(() => appStore.set(hasUserInternetAtom, false));
  network.answer = () => createAnswer(2);
  await act(() => appStore.set(hasUserInternetAtom, true));
  await settle();
  screen.getByText('Vanligvis ganske fullt');
});
