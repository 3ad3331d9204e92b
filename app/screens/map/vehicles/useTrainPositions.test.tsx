/*
 * Guards the rule that a train's position belongs to one day. Today's position loads, then the
 * network fails before tomorrow's screen opens, so any position shown there could only be a
 * wrongly reused one.
 */
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { settle } from '../../../testing/settle';
import type { TrainLeg } from '../../../travel/legs/Leg';
import { useTrainPositions } from './useTrainPositions';

/**
 * The id is the same for both days and startDate is left out, so only the departure tells the runs
 * apart: day 22 becomes 2026-12-22.
 */
const toLeg = (day: number) =>
  ({ serviceJourney: { id: 'R10' }, departureScheduled: `2026-12-${day}T10:00:00+01:00` }) as TrainLeg;

function Positions({ day }: { day: number }) {
  const { trainGpsResponse } = useTrainPositions([toLeg(day)], true);
  return <Text>{`${day}: ${trainGpsResponse ? 'here' : 'unknown'}`}</Text>;
}
const Today = () => <Positions day={22} />;
const Tomorrow = () => <Positions day={23} />;

test('keeps trains of different days apart', async () => {
  const gps = { latitude: 59, longitude: 10, satelliteCount: 9 };
  const network = fakeNetwork(() => jsonResponse({ trainLocations: [{ gps }] }));
  const { navigation } = await renderInStack({ Today, Tomorrow });
  await act(settle);
  screen.getByText('22: here');
  network.answer = networkFailure;
  await act(async () => navigation.navigate('Tomorrow'));
  await act(settle);
  screen.getByText('23: unknown');
});
