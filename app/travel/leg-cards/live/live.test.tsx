import { act, fireEvent, renderHook } from '@testing-library/react-native';
import { resetAllShowComponentBooleans, useShowComponentWithKey } from '../../../core/storage/useShowComponentWithKey';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { keyValueStore } from '../../../platform/keyValueStore';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { Leg } from '../../legs/Leg';
import type { SituationMessage } from '../../legs/SituationMessage';
import { isAnyLegTavoTrain, tripConsistingOfTavoTrainAndOtherTransport } from './isAnyLegTavoTrain';
import { SituationMessages } from './SituationMessages';

const mockNavigate = jest.fn();
jest.mock('../../../core/navigation/useNavigation', () => ({ useNavigation: () => ({ navigate: mockNavigate }) }));

beforeEach(() => setLanguage('no'));

const message = (severity: string) => ({ severity, description: 'Sporet er vått' }) as SituationMessage;

test.each([
  [['INFO', 'INFO'], { name: 'R13' }, 'Info (2)', 'R13'],
  [['INFO', 'WARN', 'INFO'], { name: 'R13', serviceDestination: 'Drammen' }, 'Viktig info (3)', 'R13 Drammen'],
  [['WARN'], undefined, 'Viktig info (1)', 'Viktig info'],
])('messages %j of line %j', async (severities, line, label, title) => {
  const messages = severities.map(message);
  const { getByText } = await renderWithApp(<SituationMessages messages={messages} line={line} />);
  await fireEvent.press(getByText(label));
  expect(mockNavigate).toHaveBeenLastCalledWith('TravelPlannerStack', {
    screen: 'LegSituationMessages',
    params: { messages, title },
  });
});

test('what was put away stays away until all is shown again', async () => {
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
])('%s', (text, hasOwnTrain, isMixed) => {
  const legs = text.split(', ').map((leg) => {
    const [mode, ...name] = leg.split(' ');
    return { mode, authority: { name: name.join(' ') } } as unknown as Leg;
  });
  expect(isAnyLegTavoTrain(legs)).toBe(hasOwnTrain);
  expect(tripConsistingOfTavoTrainAndOtherTransport(legs)).toBe(isMixed);
});
