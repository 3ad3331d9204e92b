import { act, fireEvent, renderHook } from '@testing-library/react-native';
import { appStore } from '../../../core/state/appStore';
import { resetAllShowComponentBooleans, useShowComponentWithKey } from '../../../core/storage/useShowComponentWithKey';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { DEFAULT_TOGGLES, featureFlags } from '../../../core/toggles/featureToggles';
import { keyValueStore } from '../../../platform/keyValueStore';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { Leg, PublicTransportLeg } from '../../legs/Leg';
import type { SituationMessage } from '../../legs/SituationMessage';
import { findDelayedTrains } from './findDelayedTrains';
import { isAnyLegTavoTrain, tripConsistingOfTavoTrainAndOtherTransport } from './isAnyLegTavoTrain';
import { LivePosition } from './LivePosition';
import { SituationMessages } from './SituationMessages';

const mockNavigate = jest.fn();
jest.mock('../../../core/navigation/useNavigation', () => ({ useNavigation: () => ({ navigate: mockNavigate }) }));

beforeEach(() => setLanguage('no'));

const message = (severity: string) => ({ severity, description: 'Sporet er vått' }) as SituationMessage;

test.each([
  [['INFO', 'INFO'], { name: 'R13' }, 'Info (2)', 'R13'],
  [['INFO', 'WARN', 'INFO'], { name: 'R13', serviceDestination: 'Drammen' }, 'Viktig info (3)', 'R13 Drammen'],
  [['WARN'], undefined, 'Viktig info (1)', 'Viktig info'],
])('opens the messages %j of line %j', async (severities, line, label, title) => {
  const messages = severities.map(message);
  const { getByText } = await renderWithApp(<SituationMessages messages={messages} line={line} />);
  await fireEvent.press(getByText(label));
  expect(mockNavigate).toHaveBeenLastCalledWith('TravelPlannerStack', {
    screen: 'LegSituationMessages',
    params: { messages, title },
  });
});

test('a hidden component stays hidden until all are reset', async () => {
  const show = async () => {
    const { result } = await renderHook(() => useShowComponentWithKey('train-live-position-modal'));
    await act(async () => {});
    return result;
  };
  const first = await show();
  expect(first.current.shouldShowComponent).toBe(true);
  await act(() => first.current.hideComponent());
  expect(first.current.shouldShowComponent).toBe(false);
  expect((await show()).current.shouldShowComponent).toBe(false);
  await resetAllShowComponentBooleans();
  expect((await show()).current.shouldShowComponent).toBe(true);
  await keyValueStore.setItem('train-live-position-modal', 'fals');
  expect((await show()).current.shouldShowComponent).toBe(true);
});

test.each([
  ['TRAIN Tavo', true, false],
  ['TRAIN Tavo, WALK', true, false],
  ['TRAIN Tavo, BUS Tavo', true, true],
  ['TRAIN Tavo, TRAIN SJ Nord', true, true],
  ['TRAIN SJ Nord, BUS Tavo', false, false],
])('recognises the operator’s trains and mixed journeys: %s', (text, hasOwnTrain, isMixed) => {
  const legs = text.split(', ').map((leg) => {
    const [mode, ...name] = leg.split(' ');
    return { mode, authority: { name: name.join(' ') } } as unknown as Leg;
  });
  expect(isAnyLegTavoTrain(legs)).toBe(hasOwnTrain);
  expect(tripConsistingOfTavoTrainAndOtherTransport(legs)).toBe(isMixed);
});

const position = (status: string) => ({ status, message: 'Kjørte fra Oslo S', indicatorColor: '#00957a' });
const ownTrain = {
  mode: 'TRAIN',
  authority: { name: 'Tavo' },
  cancellationStatus: 'NOT_CANCELLED',
  departureScheduled: '2026-12-22T11:00:00Z',
  arrivalScheduled: '2026-12-22T12:00:00Z',
};

test.each([
  ['on time', { vehiclePositionStatusMessage: position('ON_TIME') }, {}, 'I rute. Se i kart'],
  ['late', { vehiclePositionStatusMessage: position('DELAYED') }, {}, 'Forsinket. Se i kart'],
  [
    'on time on a journey that begins late',
    { vehiclePositionStatusMessage: position('ON_TIME') },
    { departureRealTime: '2026-12-22T11:10:00Z' },
    'Forsinket. Se i kart',
  ],
  [
    'late and cancelled',
    { vehiclePositionStatusMessage: position('DELAYED'), cancellationStatus: 'FULLY_CANCELLED' },
    {},
    'Innstilt. Se i kart',
  ],
  ['not yet seen', {}, { departureRealTime: '2026-12-22T11:10:00Z' }, 'Se i kart'],
])('the map button of a train that is %s', async (_name, more, first, expected) => {
  const leg = { ...ownTrain, ...more } as unknown as PublicTransportLeg;
  const legs = [{ ...ownTrain, ...first } as unknown as Leg, leg];
  const navigateToMap = jest.fn();
  const setToggles = (isOn: boolean) =>
    act(() =>
      appStore.set(featureFlags, { ...DEFAULT_TOGGLES, 'show-live-map': true, 'show-train-position-button': isOn }),
    );
  await setToggles(true);
  const view = await renderWithApp(<LivePosition leg={leg} itinerary={{ legs }} navigateToMap={navigateToMap} />);
  await fireEvent.press(view.getByRole('button', { name: expected }));
  expect(navigateToMap).toHaveBeenCalledWith();
  await setToggles(false);
  expect(view.queryByText('Se i kart')).toBeNull();
  expect(view.queryByText('Kjørte fra Oslo S') !== null).toBe(leg.vehiclePositionStatusMessage !== undefined);
});

test.each([
  ['NOT_CANCELLED', true],
  ['FULLY_CANCELLED', false],
])('counts a late train that is %s as delayed: %s', (cancellationStatus, expected) => {
  const leg = { ...ownTrain, cancellationStatus, departureRealTime: '2026-12-22T11:10:00Z', from: {} };
  expect(findDelayedTrains([leg as unknown as Leg]).hasDelayedTrain).toBe(expected);
});

test('hides the train’s position once the journey is over', async () => {
  const leg = { ...ownTrain, vehiclePositionStatusMessage: position('DELAYED') } as unknown as PublicTransportLeg;
  const props = { leg, itinerary: { legs: [leg] }, navigateToMap: jest.fn() };
  const view = await renderWithApp(<LivePosition {...props} />);
  expect(view.queryByText('Kjørte fra Oslo S')).toBeTruthy();
  await view.rerender(<LivePosition {...props} isOver />);
  expect(view.queryByText('Kjørte fra Oslo S')).toBeNull();
});

test('shows both the position and the status of a partly cancelled train', async () => {
  const leg = {
    ...ownTrain,
    vehiclePositionStatusMessage: position('ON_TIME'),
    cancellationStatus: 'PARTIALLY_CANCELLED',
  } as unknown as PublicTransportLeg;
  const view = await renderWithApp(<LivePosition leg={leg} itinerary={{ legs: [leg] }} navigateToMap={jest.fn()} />);
  expect(view.getByText('Delvis innstilt')).toBeTruthy();
  expect(view.getByText('Kjørte fra Oslo S')).toBeTruthy();
});
