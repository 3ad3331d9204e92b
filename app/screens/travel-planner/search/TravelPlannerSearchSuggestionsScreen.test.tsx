import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { AccessibilityInfo } from 'react-native';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TravelPlannerStackRoute } from '../../../core/navigation/routes/TravelPlannerStackRoute';
import { endedLoginAtom } from '../../../core/session/endedLogin';
import { appStore } from '../../../core/state/appStore';
import { fakeNetwork, type SentRequest } from '../../../testing/fakeNetwork';
import { answerPlanner, toPlace } from '../../../testing/plannerService';
import { PHONES, poseAs, readAloud } from '../../../testing/readAloud';
import { renderWithApp } from '../../../testing/renderWithApp';
import { signIn } from '../../../testing/signIn';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { LegMode } from '../../../travel/legs/LegMode';
import { ItineraryOfferProvider } from '../../../travel/offers/ItineraryOfferProvider';
import { ItineraryProvider } from '../../../travel/search/itinerary-context/ItineraryProvider';
import { type JourneyState, JourneyType, singleTripNow } from '../../../travel/search/journeyState';
import { createPredefinedTravelPlannerSearchQuery } from '../../../travel/search/predefinedQueries';
import { roundTripItinerarySelectionsAtom } from '../../../travel/search/roundTripItinerarySelectionsAtom';
import { fromAtom, modesSelector, toAtom } from '../../../travel/search/searchAtoms';
import { TravelPlannerSearchSuggestionsScreen } from './TravelPlannerSearchSuggestionsScreen';

const Main = createStackNavigator();
const Planner = createStackNavigator();
const PlannerStack = () => (
  <Planner.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
    <Planner.Screen
      name={TravelPlannerStackRoute.TRAVEL_PLANNER_SEARCH}
      component={TravelPlannerSearchSuggestionsScreen}
    />
  </Planner.Navigator>
);

const at = (time: string) => ({ type: 'departAfter', datetime: moment(`2026-12-22T${time}:00+01:00`) }) as const;
const thereAndBack: JourneyState = {
  type: JourneyType.RoundTrip,
  departureSearchTime: at('08:00'),
  returnSearchTime: at('14:00'),
};
const wayOut = {
  itinerary: { departure: '2026-12-22T08:12', arrival: '2026-12-22T10:00' } as ItineraryV2,
};

beforeEach(() => {
  moment.tz.setDefault('Europe/Oslo');
  jest.useFakeTimers();
  // The navigation library warns about the times in the route parameters.
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => {
  signIn(null);
  jest.restoreAllMocks();
  jest.useRealTimers();
});

async function openPlanner(journeyState: JourneyState) {
  const network = fakeNetwork(answerPlanner);
  const navigation = createNavigationContainerRef();
  const getParams = (state: JourneyState) => ({
    screen: TravelPlannerStackRoute.TRAVEL_PLANNER_SEARCH,
    params: { predefinedSearchQuery: createPredefinedTravelPlannerSearchQuery(toPlace('DRM'), toPlace('HAM'), state) },
  });
  await renderWithApp(
    <ItineraryOfferProvider>
      <ItineraryProvider>
        <NavigationContainer ref={navigation}>
          <Main.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
            <Main.Screen
              name={MainAppRoute.TRAVEL_PLANNER_STACK}
              component={PlannerStack}
              initialParams={getParams(journeyState)}
            />
          </Main.Navigator>
        </NavigationContainer>
      </ItineraryProvider>
    </ItineraryOfferProvider>,
  );
  const settle = () => act(async () => network.settle());
  await settle();
  return {
    settle,
    /** Does the same as the footer after the way out is chosen. */
    chooseWayOut: async () => {
      await act(async () => {
        appStore.set(roundTripItinerarySelectionsAtom, { selectedOutbound: wayOut });
        navigation.dispatch(StackActions.push(MainAppRoute.TRAVEL_PLANNER_STACK, getParams(thereAndBack)));
      });
      await settle();
    },
    getOpenStacks: () => navigation.getRootState()?.routes.length,
    /** Start and time of each search since the last call. */
    takeSearches: () =>
      network.requests
        .splice(0)
        .filter(({ url, body }) => url.endsWith('search') && !getContext(body).includes('NON_RIDE'))
        .map(({ body }) => body as { from: { userQuery: { searchTerm: string } }; date: string })
        .map(({ from, date }) => `${from.userQuery.searchTerm} ${date.slice(11, 16)}`),
  };
}
const getContext = (body: SentRequest['body']) => (body as { searchContext: string }).searchContext;

test('searches the return journey once, and going back returns to the outbound search', async () => {
  const planner = await openPlanner(thereAndBack);
  expect(screen.getByRole('header', { name: 'Velg utreise' })).toBeOnTheScreen();
  expect(planner.takeSearches()).toEqual(['Drammen stasjon 08:00']);

  for (const leave of ['Tilbake', 'Lukk']) {
    await planner.chooseWayOut();
    expect(planner.takeSearches()).toEqual(['Hamar 14:00']);
    expect(screen.getByRole('header', { name: 'Velg retur' })).toBeOnTheScreen();
    // The way out is already chosen, so the direction can't be switched.
    expect(screen.queryByLabelText('Swap retning på søk')).toBeNull();
    expect(screen.getByText('Valgt utreise:')).toBeOnTheScreen();
    expect(screen.getAllByLabelText('Reise fra').at(-1)).toHaveDisplayValue('Hamar');

    await fireEvent.press(screen.getByRole('button', { name: leave }));
    await planner.settle();
    expect(planner.getOpenStacks()).toBe(1);
    expect(appStore.get(roundTripItinerarySelectionsAtom)).toEqual({});
    expect(screen.getByRole('header', { name: 'Velg utreise' })).toBeOnTheScreen();
    expect(planner.takeSearches()).toEqual(['Drammen stasjon 08:00']);
  }
});

test.each([
  ['', () => {}, 'Drammen stasjon 08:00'],
  [', also after a sign-in', () => signIn('7'), 'Drammen stasjon 08:00'],
  [', except for its time, after an expired login', signInTwice, expect.stringMatching(/^Drammen/)],
  [
    ', which runs only once with a changed filter',
    () => appStore.set(modesSelector, [LegMode.TRAIN]),
    'Drammen stasjon 08:00',
  ],
])('places changed during the return search leave the outbound search unchanged%s', async (_when, change, search) => {
  const planner = await openPlanner(thereAndBack);
  await planner.chooseWayOut();
  await act(async () => change());
  await act(async () => {
    appStore.set(fromAtom, { type: 'selected-place', value: toPlace('OSL') });
    appStore.set(toAtom, { type: 'selected-place', value: toPlace('BRG') });
  });
  planner.takeSearches();
  await fireEvent.press(screen.getByRole('button', { name: 'Tilbake' }));
  await planner.settle();
  expect(screen.getByLabelText('Reise fra')).toHaveDisplayValue('Drammen stasjon');
  expect(planner.takeSearches()).toEqual([search]);
});

test('the journeys begin below the form, also after a return search with a lower one', async () => {
  const planner = await openPlanner(thereAndBack);
  const layOutForm = async (height: number) => {
    let form = screen.getByRole('button', { name: /^Flere valg/ }).parent;
    while (form && !form.props.onLayout) form = form.parent;
    await fireEvent(form as never, 'layout', { nativeEvent: { layout: { height } } });
  };
  await layOutForm(200);
  await planner.chooseWayOut();
  await layOutForm(170);
  await fireEvent.press(screen.getByRole('button', { name: 'Tilbake' }));
  await planner.settle();
  const [list] = screen.container.queryAll(({ type, props }) => type === 'RCTScrollView' && props.data);
  expect(list?.props.contentContainerStyle).toContainEqual({ paddingTop: 200 });
});

/** The login ends by itself in between. */
function signInTwice(): void {
  signIn('7');
  appStore.set(endedLoginAtom, '7');
  signIn(null);
  signIn('7');
}

test('a new search ignores the outbound journey of an earlier purchase', async () => {
  appStore.set(roundTripItinerarySelectionsAtom, { selectedOutbound: wayOut });
  const planner = await openPlanner(singleTripNow);
  expect(planner.takeSearches()).toEqual([expect.stringContaining('Drammen stasjon')]);
  expect(screen.getByRole('header', { name: 'Velg avgang' })).toBeOnTheScreen();
});

test('a press on a chosen place keeps its name and searches for places again', async () => {
  await openPlanner(singleTripNow);
  const field = screen.getByLabelText('Reise fra');
  await fireEvent(field, 'focus');
  expect(screen.queryByLabelText('Swap retning på søk')).toBeNull();
  expect(field).toHaveDisplayValue('Drammen stasjon');
});

test('going back while a place is being changed restores the journeys', async () => {
  const planner = await openPlanner(singleTripNow);
  const journeys = () => screen.queryAllByRole('button', { name: /Reisetid/ });
  const count = journeys().length;
  await fireEvent(screen.getByLabelText('Reise til'), 'focus');
  await fireEvent.changeText(screen.getByLabelText('Reise til'), 'Os');
  expect(journeys()).toEqual([]);
  await fireEvent.press(screen.getByRole('button', { name: 'Tilbake' }));
  await planner.settle();
  expect(screen.getByLabelText('Reise til')).toHaveDisplayValue('Hamar');
  expect(journeys()).toHaveLength(count);
});

test.each(PHONES)('a screen reader announces the journeys and reads them out: %s', async (phone) => {
  poseAs(phone);
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  await openPlanner(singleTripNow);
  await act(async () => jest.advanceTimersByTime(1000));
  const isResult = ([, { queue }]: (typeof say.mock.calls)[number]) => !queue;
  expect(say.mock.calls.filter(isResult).map(([text]) => text)).toEqual(['Fant 5 reiseforslag']);
  const { lines, faults } = readAloud();
  expect(lines.slice(0, 4)).toEqual([
    'button: Tilbake',
    'header: Velg avgang',
    'search: Reise fra',
    'search: Reise til',
  ]);
  expect(lines.filter((line) => /^button: Fra .* Reisetid/.test(line))).toHaveLength(5);
  expect(faults).toEqual([]);
});
