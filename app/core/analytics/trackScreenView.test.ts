import { recordedAnalytics } from '../../platform/analytics';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { createGAFriendlyEventName } from './trackEventToGA';
import { trackScreenView } from './trackScreenView';

test('reports each change of screen once', async () => {
  const network = fakeNetwork();
  recordedAnalytics.length = 0;
  const holder = {};
  for (const name of ['HomeScreen', 'HomeScreen', 'Foo', 'HomeScreen', undefined]) {
    trackScreenView(holder, { getCurrentRoute: () => (name ? { name } : undefined) });
  }
  const views = recordedAnalytics.filter(({ call }) => call === 'logScreenView').map(({ name }) => name);
  expect(views).toEqual([views[0], 'Foo', views[0]]);
  expect(recordedAnalytics).toContainEqual({ call: 'logEvent', name: 'Screen_Foo', value: undefined });
  await network.settle();
  expect(network.logs.map(({ message }) => message)).toEqual([
    'Foo not found in screenNameFromRouteMap, please add it.',
  ]);
});

test.each([
  ['Deep_link_sok-og-kjop', 'Deep_link_sok_og_kjop'],
  ['Screen_Blåbær', 'Screen_Blabaer'],
  ['Å B!', 'Å B!'],
  ['æ'.repeat(21), 'ae'.repeat(20)],
])('sends the event name %s as %s', (name, expected) => expect(createGAFriendlyEventName(name)).toBe(expected));
