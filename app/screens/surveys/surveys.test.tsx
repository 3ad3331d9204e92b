import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { appStore } from '../../core/state/appStore';
import { DEFAULT_TOGGLES, featureFlags } from '../../core/toggles/featureToggles';
import { fakeNetwork, jsonResponse, networkFailure } from '../../testing/fakeNetwork';
import { renderInStack } from '../../testing/renderInStack';
import { AppSurvey } from './app-survey/AppSurvey';
import { AppSurveyModalStack } from './app-survey/AppSurveyModalStack';
import { belongsToCSATGroup, CSATSurvey } from './satisfaction/CSATSurvey';
import { getHasClosedCSAT } from './satisfaction/closedCSAT';

const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
const radio = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('radio', { name }));

beforeEach(async () => {
  await AsyncStorage.clear();
  appStore.set(featureFlags, { ...DEFAULT_TOGGLES, 'show-app-survey': true, 'show-csat-on-home-screen': true });
});
const open = (screens: Parameters<typeof renderInStack>[0]) =>
  renderInStack(screens, undefined, (store) => store.set(featureFlags, appStore.get(featureFlags)));

test.each([
  [{ months: 11 }, true, false],
  [{ months: 10, days: 28 }, true, true],
  [{ days: 1 }, false, false],
])('hides the rating box, answered %j ago (closed: %s): %s', async (ago, hasClosedCSAT, isHidden) => {
  const date = moment().subtract(ago).format();
  await AsyncStorage.setItem('@StoredCSAT:key', JSON.stringify({ date, hasClosedCSAT }));
  expect(await getHasClosedCSAT()).toBe(isHidden);
});

test('always asks the same third of the travellers', () => {
  expect(['99', '100', undefined].map((id) => belongsToCSATGroup(id, 3))).toEqual([true, false, false]);
  expect(belongsToCSATGroup(undefined, 0)).toBe(true);
});

test('keeps the rating and shows an error if sending fails', async () => {
  const network = fakeNetwork(networkFailure);
  await open({ Home: CSATSurvey });
  await press('4 av 5 stjerner');
  await press('Send inn');
  await screen.findByText('Vi klarte ikke å sende svaret. Prøv igjen.');
  expect(await getHasClosedCSAT()).toBe(false);
  network.answer = () => jsonResponse({});
  await press('Send inn');
  await screen.findByText('Takk for tilbakemeldingen!');
  expect(network.requests.at(-1)?.body).toMatchObject({ originId: 'csat-survey', starRating: 4, userData: {} });
  await waitFor(async () => expect(await getHasClosedCSAT()).toBe(true));
});

test('sends all answers in one request and doesn’t offer the survey again', async () => {
  const network = fakeNetwork();
  const { getRouteName } = await open({ Home: AppSurvey, AppSurveyModalStack });
  await press('Start');
  await press('5 av 5 stjerner');
  await press('Neste');
  for (const name of ['Finne reiser', 'Annet', 'Følge toget'])
    await fireEvent.press(await screen.findByRole('checkbox', { name }));
  expect(screen.getByRole('checkbox', { name: 'Kjøpe billetter' })).toBeDisabled();
  await fireEvent.changeText(screen.getByPlaceholderText('Skriv her …'), 'Drømme');
  await press('Neste');
  for (const statement of ['Søket er enkelt', 'Jeg finner den reisen jeg vil ha']) await radio(`${statement} 4 av 5`);
  await press('Neste');
  for (const statement of ['Det går fort å kjøpe', 'Prisen er tydelig']) await radio(`${statement} 5 av 5`);
  await press('Neste');
  for (const button of await screen.findAllByRole('radio', { name: 'Vet ikke' })) await fireEvent.press(button);
  await press('Neste');
  await radio('Nei');
  await press('Fortsett');
  await press('Send svarene');
  await waitFor(() => expect(getRouteName()).toBe('Home'));
  expect(network.requests.at(-1)?.body).toMatchObject({
    originId: 'app-survey',
    agreeToFurtherContact: false,
    surveyResponse: [
      { rank: 1, response: 5 },
      { type: 'checkbox', rank: 2, response: ['find', 'follow', 'other'], comment: 'Drømme' },
      { rank: 3, response: [{ rating: 4 }, { rating: 4 }] },
      { rank: 4 },
      { rank: 5, response: [{ rating: 0 }, { rating: 0 }] },
      { type: 'free-text', rank: 6 },
    ],
  });
  expect(screen.queryByRole('button', { name: 'Start' })).toBeNull();
});
