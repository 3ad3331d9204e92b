import { act, fireEvent } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { setLanguage } from '../../core/texts/currentLanguage';
import { fakeNetwork, jsonResponse } from '../../testing/fakeNetwork';
import { answerPlanner, toPlace } from '../../testing/plannerService';
import { renderInStack } from '../../testing/renderInStack';
import { PlaceType, type SelectablePlace } from '../../travel/places/selectablePlace';
import { DeparturesAndArrivalsStack } from './DeparturesAndArrivalsStack';
import { toStopPlace } from './search/toStopPlace';

beforeEach(() => {
  moment.tz.setDefault('Europe/Oslo');
  setLanguage('no');
  jest.useFakeTimers({ now: new Date('2026-12-22T10:00:00Z') });
});
afterEach(() => jest.useRealTimers());

test.each([
  ['a screen', undefined],
  ['a drawer', { isBottomDrawer: true }],
])('as %s, leads from the search for a stop to the stops of a journey', async (_name, params) => {
  const suggestion = { ...toPlace('SKI'), categories: [{ id: 'railway-station' }] };
  const network = fakeNetwork((request) =>
    request.url.includes('/autosuggest') ? jsonResponse({ suggestions: [suggestion] }) : answerPlanner(request),
  );
  const view = await renderInStack({ DeparturesStack: DeparturesAndArrivalsStack }, params);
  const wait = () => act(async () => void (await jest.advanceTimersByTimeAsync(1000)));
  await fireEvent.changeText(view.getByLabelText('Finn stoppested'), 'S');
  view.getByRole('button', { name: 'Vis i kart' });
  await fireEvent.changeText(view.getByLabelText('Finn stoppested'), 'Sk');
  await wait();
  expect(view.queryByRole('button', { name: 'Vis i kart' })).toBeNull();
  await fireEvent.press(view.getByRole('button', { name: /^Ski/ }));
  await wait();
  expect(network.requests.at(-1)?.body).toMatchObject({ includeModes: ['TRAIN'] });
  await fireEvent.press(view.getAllByRole('button', { name: /mot Halden/ })[0] as never);
  await wait();
  view.getByText('Fredrikstad');
});

test.each([
  ['two categories of one mode', ['railway-station', 'RAIL', 'bus-stop'], ['TRAIN', 'BUS']],
  ['what no vehicle is told by', ['airport', 'METRO', 'taxi-stand'], []],
])('reads the means of transport of a stop with %s', (_name, ids, modes) => {
  const place = { ...toPlace('OSL'), categories: ids.map((id) => ({ id })) } as SelectablePlace;
  expect(toStopPlace(place)).toMatchObject({ type: PlaceType.StopPlace, name: 'Oslo S', modes });
});
