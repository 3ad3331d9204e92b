import { act, fireEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { setLanguage } from '../../core/texts/currentLanguage';
import { renderWithApp } from '../../testing/renderWithApp';
import type { PublicTransportLeg } from '../legs/Leg';
import { BaseTravelDetailsLegCard } from './BaseTravelDetailsLegCard';
import { ExpandableListButton } from './ExpandableListButton';
import {
  HighlightedItineraryItemsContextProvider,
  useHighlightedItems,
} from './HighlightedItineraryItemsContextProvider';
import { getDisplayTextOfIntermediateStops } from './IntermediateStopsList';
import { ALL_ICON_NAMES, OnBoardServiceFillIcon, OnBoardServiceOutlineIcon } from './onBoardServiceIcons';
import { renderDistance } from './renderDistance';
import { TransferMessageBox } from './TransferMessageBox';
import { TransportAndPlatformInfo } from './TransportAndPlatformInfo';
import { UnknownLegCard } from './UnknownLegCard';

jest.mock('../../core/navigation/useNavigation', () => ({ useNavigation: () => ({ navigate: jest.fn() }) }));

beforeEach(() => {
  jest.useFakeTimers();
  setLanguage('no');
});

const Card = ({ leg }: { leg: PublicTransportLeg }) => (
  <BaseTravelDetailsLegCard leg={leg} itinerary={{ legs: [leg] }} navigateToMap={() => {}} />
);

const Highlighted = () => <Text>{useHighlightedItems().changeDeparture.type}</Text>;

const stop = (displayName: string, more = {}) => ({
  displayName,
  timezone: 'Europe/Oslo',
  externalReferences: [],
  ...more,
});

const createLeg = (more = {}) =>
  ({
    mode: 'TRAIN',
    serviceJourney: { id: '1' },
    submode: 'NONE',
    departureScheduled: '2026-12-22T09:05:00Z',
    arrivalScheduled: '2026-12-22T09:40:00Z',
    from: stop('Oslo S', { platform: '4' }),
    to: stop('Drammen', { platform: '2' }),
    line: { name: 'R13', colour: '', textColour: '' },
    branding: { name: 'Tavo' },
    operator: { id: '1', name: 'Tavo' },
    intermediateStops: [],
    situationMessages: [],
    onBoardServices: [],
    cancellationStatus: 'NOT_CANCELLED',
    ...more,
  }) as unknown as PublicTransportLeg;

test.each([
  [{}, 'Spor 4 · Tog med Tavo'],
  [{ from: stop('', { platform: '4', description: 'Vest' }) }, 'Spor 4, vest · Tog med Tavo'],
  [{ mode: 'BUS', from: stop('', { platform: 'B' }), operator: { name: 'Nor' } }, 'Plattform B · Buss med Tavo (Nor)'],
  [{ mode: 'BUS', from: stop(''), submode: 'RAIL_REPLACEMENT_BUS' }, 'Buss for tog med Tavo'],
  [{ mode: 'METRO', from: stop('', { description: 'nedre plan' }) }, 'Nedre plan · T-bane med Tavo'],
])('a leg with %j leaves from "%s"', async (more, expected) => {
  const { getByText } = await renderWithApp(<TransportAndPlatformInfo leg={createLeg(more)} />);
  getByText(expected);
});

test('shows the arrival track only for trains', async () => {
  const view = await renderWithApp(<TransportAndPlatformInfo leg={createLeg({ mode: 'BUS' })} isArrival />);
  expect(view.queryByText(/2/)).toBeNull();
  await view.rerender(<TransportAndPlatformInfo leg={createLeg()} isArrival />);
  view.getByText('Spor 2');
});

test('writes distances in metres or kilometres', () => {
  const metres = [850, 999.5, 1000, 1250, 0, null];
  expect(metres.map(renderDistance)).toEqual([' (850 m)', ' (1000 m)', ' (1,0 km)', ' (1,3 km)', '', '']);
  setLanguage('sv');
  expect(renderDistance(1250)).toBe(' (1.3 km)');
});

test('reads out the old and new time of a train that is at least one minute late', async () => {
  const leg = createLeg({ departureRealTime: '2026-12-22T09:05:59Z', arrivalRealTime: '2026-12-22T09:41:00Z' });
  const { getByLabelText } = await renderWithApp(<Card leg={leg} />);
  getByLabelText('Avgang 10:05');
  getByLabelText('Original ankomsttid: 10:40. Ny ankomsttid: 10:41');
});

test('shows a cancelled train as cancelled, without a new time', async () => {
  const leg = createLeg({ cancellationStatus: 'FULLY_CANCELLED', departureRealTime: '2026-12-22T09:15:00Z' });
  const { getByText, queryByText } = await renderWithApp(<Card leg={leg} />);
  getByText('Innstilt');
  expect(getByText('10:05')).toHaveStyle({ textDecorationLine: 'line-through' });
  expect(queryByText('10:15')).toBeNull();
});

test('lists known on-board services in their order', async () => {
  const services = ['QUIET_CAR', 'HELIPAD', 'BIKE'].map((key) => ({ key, title: key, description: `${key}!` }));
  const { getByRole, getAllByText, queryByText } = await renderWithApp(
    <Card leg={createLeg({ onBoardServices: services })} />,
  );
  const chip = getByRole('button', { name: 'Tilbud ombord', expanded: false });
  await fireEvent.press(chip);
  getByRole('button', { name: 'Tilbud ombord', expanded: true });
  expect(getAllByText(/CAR|HELIPAD|BIKE/).map(({ props }) => props.children)).toEqual(['QUIET_CAR', 'BIKE']);

  await fireEvent.press(getByRole('link', { name: 'Les mer' }));
  getAllByText('QUIET_CAR!');
  expect(queryByText('HELIPAD!')).toBeNull();
});

test('hides intermediate stops from screen readers until the list is opened', async () => {
  const intermediateStops = ['Lysaker', 'Asker'].map((displayName, index) => ({
    displayName,
    departureScheduled: '2026-12-22T09:15:00Z',
    departureRealTime: '2026-12-22T09:25:00Z',
    isCancelled: index === 1,
  }));
  const leg = createLeg({ mode: 'BUS', intermediateStops });
  const { getByRole, getByText, queryByText } = await renderWithApp(<Card leg={leg} />);
  expect(queryByText('Lysaker')).toBeNull();
  await fireEvent.press(getByRole('button', { name: '2 holdeplasser' }));
  getByText('Lysaker');
  expect(getByText('Asker')).toHaveStyle({ textDecorationLine: 'line-through' });
  expect(queryByText('10:25')).toBeNull();
});

test('an open list grows with its content', async () => {
  const { container, getByRole } = await renderWithApp(
    <ExpandableListButton items={[]} renderItem={() => null} maxWidth={300} accessibilityLabel="2 stopp" />,
  );
  const [list] = container.queryAll(({ props }) => Boolean(props.onLayout));
  const layOut = (height: number) => fireEvent(list as never, 'layout', { nativeEvent: { layout: { height } } });
  await layOut(100);
  await fireEvent.press(getByRole('button'));
  await act(() => jest.advanceTimersByTime(3000));
  expect(list?.parent).toHaveStyle({ height: 100 });
  await layOut(160);
  expect(list?.parent).toHaveStyle({ height: 160 });
});

test.each([
  ['no', 'TRAIN', 1, '1 stopp'],
  ['no', 'BUS', 1, '1 holdeplass'],
  ['en', 'TRAIN', 1, '1 stop'],
  ['en', 'BUS', 2, '2 bus stops'],
] as const)('in %s, a %s with %i intermediate stops: %s', (language, mode, count, expected) => {
  setLanguage(language);
  const intermediateStops = Array.from({ length: count }, () => ({}));
  expect(getDisplayTextOfIntermediateStops(createLeg({ mode, intermediateStops }))).toBe(expected);
});

test('an open transfer message highlights the way to another departure', async () => {
  const transferMessage = { severity: 'WARN', titleMarkdown: 'Kort tid', descriptionMarkdown: 'Skynd deg' } as const;
  const { getByRole, getByText } = await renderWithApp(
    <HighlightedItineraryItemsContextProvider>
      <TransferMessageBox transferMessage={transferMessage} />
      <Highlighted />
    </HighlightedItineraryItemsContextProvider>,
  );
  const title = getByRole('button', { name: 'Kort byttetid: Kort tid' });
  getByText('not-highlighted');
  await fireEvent.press(title);
  getByText('Skynd deg');
  getByText('hightlighted');
  await fireEvent.press(title);
  getByText('not-highlighted');
});

test('shows the times of an unknown leg in Norwegian time', async () => {
  const leg = { mode: 'UNKNOWN', departureScheduled: '2026-12-22T22:15:00Z', arrivalScheduled: '2026-12-22T22:45:00Z' };
  const { getByText, getAllByText } = await renderWithApp(<UnknownLegCard leg={leg as never} />);
  getByText('23:15');
  expect(getAllByText('Ukjent transportmiddel')).toHaveLength(2);
});

test.each([
  ['filled', OnBoardServiceFillIcon],
  ['outlined', OnBoardServiceOutlineIcon],
])('every on-board service has its own %s icon', async (_name, Icon) => {
  const drawn = new Set<string>();
  for (const icon of ALL_ICON_NAMES) drawn.add(JSON.stringify((await renderWithApp(<Icon icon={icon} />)).toJSON()));
  expect(drawn.size).toBe(ALL_ICON_NAMES.length);
});
