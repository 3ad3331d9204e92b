import { useRoute } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { TravelPlannerStackRoute } from '../../../core/navigation/routes/TravelPlannerStackRoute';
import { renderInStack } from '../../../testing/renderInStack';
import { TrafficMessages, type TrafficMessagesProps } from './TrafficMessages';

const message = { title: 'Tittel', description: 'Tekst', type: 'INFO', validTo: '2026-12-24' } as const;
const none: TrafficMessagesProps = { travelAdvices: [], plannedDeviationMessages: [], unexpectedDeviationMessages: [] };

const screens = {
  Results: () => <TrafficMessages {...(useRoute().params as TrafficMessagesProps)} />,
  [TravelPlannerStackRoute.TRAFFIC_MESSAGES]: () => null,
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each<[Partial<TrafficMessagesProps>, string[]]>([
  [{ travelAdvices: [message, message, message] }, ['Viktig informasjon', '3 meldinger', 'Tittel']],
  [{ plannedDeviationMessages: [message] }, ['Informasjon', '1 melding', 'Tittel. Tekst']],
  [
    { plannedDeviationMessages: [message], unexpectedDeviationMessages: [message] },
    ['Viktig informasjon', '2 meldinger', 'Tekst'],
  ],
])('summarises the messages %j in one line and opens them on a press', async (messages, texts) => {
  const { navigation, getRouteName } = await renderInStack(screens, { ...none, ...messages });
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('button', { name: `Se ${texts[0]}` }));
  expect(getRouteName()).toBe('TrafficMessages');
  expect(navigation.getCurrentRoute()?.params).toEqual({ ...none, ...messages, screenTitle: texts[0] });
});
