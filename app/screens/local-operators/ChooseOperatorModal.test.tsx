import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { analytics } from '../../platform/analytics';
import { renderWithApp } from '../../testing/renderWithApp';
import { ChooseOperatorModal } from './ChooseOperatorModal';

const vovav = { id: 'VOVAV', name: 'Vovav', description: 'kollektivtrafikk i Oslo', longDescription: 'Buss og trikk.' };
const kolumbus = { id: 'KOLUMBUS', name: 'Kolumbus', description: 'kollektivtrafikk i Rogaland' };

async function open(originForTracking: string) {
  const logEvent = jest.spyOn(analytics, 'logEvent');
  const onConfirm = jest.fn();
  await renderWithApp(
    <NavigationContainer>
      <ChooseOperatorModal
        isVisible
        currentOperator={vovav}
        operators={[vovav, kolumbus]}
        originForTracking={originForTracking}
        onOperatorUpdateConfirm={onConfirm}
        onClose={() => {}}
      />
    </NavigationContainer>,
  );
  return { onConfirm, getEvents: () => logEvent.mock.calls };
}

afterEach(() => jest.restoreAllMocks());

test.each([
  ['zone-ticket', 'LOCAL_OPERATOR_CHANGED_ZONE'],
  ['season-ticket-local-operators', 'LOCAL_OPERATOR_CHANGED_SEASON'],
])('going back with another operator selected chooses that operator: %s', async (origin, event) => {
  const { onConfirm, getEvents } = await open(origin);
  await fireEvent.press(screen.getByRole('radio', { name: 'Kolumbus.' }));
  await fireEvent.press(screen.getByRole('button', { name: 'Tilbake' }));
  expect(onConfirm).toHaveBeenCalledWith(kolumbus);
  expect(getEvents().map(([name, parameters]) => [name, parameters])).toEqual([
    ['LOCAL_OPERATOR_CHANGED', { origin, from: 'VOVAV', to: 'KOLUMBUS' }],
    [event, undefined],
  ]);
});

test('confirming the same operator changes and logs nothing', async () => {
  const { onConfirm, getEvents } = await open('zone-ticket');
  expect(screen.getByRole('radio', { name: 'Vovav. Buss og trikk.' })).toBeSelected();
  await fireEvent.press(screen.getByRole('button', { name: 'Bekreft' }));
  expect(onConfirm).not.toHaveBeenCalled();
  expect(getEvents()).toEqual([]);
});
