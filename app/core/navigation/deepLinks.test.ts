import { recordedAnalytics } from '../../platform/analytics';
import { links } from '../../platform/links';
import { createPickupcodeWithRandomId, getNavigationLinking, trackDeepLink, UNIVERSAL_LINK_PREFIX } from './deepLinks';

const linking = getNavigationLinking('com.tavo');

/** The names from the outermost to the focused route, and its parameters. */
function screenOf(path: string): [string, unknown] | undefined {
  let state = linking.getStateFromPath?.(path, linking.config as never);
  const names: string[] = [];
  for (;;) {
    const route = state?.routes.at(-1);
    if (!route) return undefined;
    names.push(route.name);
    if (!route.state) return [names.join(' > '), route.params];
    state = route.state;
  }
}

test.each([
  ['/hjem', 'BottomTabNavigator > HomeScreenStack > HomeScreen', {}],
  [
    '/hjem/ABC',
    'BottomTabNavigator > HomeScreenStack > HomeScreen',
    { pickupcode: { code: 'ABC', sessionId: expect.any(String) } },
  ],
  ['/sok-og-kjop', 'BottomTabNavigator > SearchAndBuyStack > SearchAndBuyScreen', undefined],
  ['/taxi', 'TaxiStack > TaxiSelectionScreen', undefined],
  ['/lokalbillett', 'ZoneTicketModalStack > ZoneTicketScreen', undefined],
  ['/reisesok', 'TravelPlannerStack > TravelPlannerSearchScreen', undefined],
  ['/canopy', 'LoyaltyProgramStack > LoyaltyProgramLanding', undefined],
  ['/billett/123?orderId=456', 'TicketsStack > LoadingTicketsScreen', { orderId: '123' }],
  ['/periodebillett', 'OperatorSelectionScreen', undefined],
])('%s opens %s', (path, screen, params) => expect(screenOf(path)).toEqual([screen, params]));

test.each(['', '/', '/?a=1', '/elsewhere'])('"%s" opens nothing', (path) => expect(screenOf(path)).toBeUndefined());

test('a linked screen has the tabs below it', () => {
  const state = linking.getStateFromPath?.('/taxi', linking.config as never);
  expect(state?.routes.map(({ name }) => name)).toEqual(['BottomTabNavigator', 'TaxiStack']);
});

test.each([
  [`${UNIVERSAL_LINK_PREFIX}/hjem/ABC`, 'Deep_link_hjem'],
  [`${UNIVERSAL_LINK_PREFIX}/sok-og-kjop`, 'Deep_link_sok_og_kjop'],
  [`${UNIVERSAL_LINK_PREFIX}/billett/123?x=1`, 'Deep_link_billett'],
  [`${UNIVERSAL_LINK_PREFIX}/`, 'Deep_link_empty'],
  [`${UNIVERSAL_LINK_PREFIX}/?a=1`, 'Deep_link_empty'],
  ['kvelmora://hjem', 'Deep_link_hjem'],
  ['other://taxi', 'Deep_link_other:'],
])('%s is counted as %s', (url, event) => {
  trackDeepLink(url);
  expect(recordedAnalytics.at(-1)).toEqual({ call: 'logEvent', name: event, value: undefined });
});

test('counts and passes on one of the app’s links once; the same pickup code can open again', async () => {
  const listener = jest.fn();
  const leave = linking.subscribe?.(listener);
  const before = recordedAnalytics.length;
  await links.follow('com.tavo://hjem/ABC');
  expect(listener.mock.calls).toEqual([['com.tavo://hjem/ABC']]);
  expect(recordedAnalytics).toHaveLength(before + 1);
  leave?.();
  expect(createPickupcodeWithRandomId('A').sessionId).not.toBe(createPickupcodeWithRandomId('A').sessionId);
});

test('the navigation never reads the launch link by itself', () => expect(linking.getInitialURL?.()).toBeNull());
