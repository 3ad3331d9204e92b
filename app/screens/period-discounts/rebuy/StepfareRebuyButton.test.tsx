import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { permissions } from '../../../platform/permissions';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { settle } from '../../../testing/settle';
import { createStepfarePeriod } from '../../../testing/stepfarePeriods';
import { StepfareRebuyButton } from './StepfareRebuyButton';

// Jest can't load files lazily.
jest.mock('../../../core/navigation/lazyScreen', () => ({
  lazyScreen: (_load: unknown, name: string) =>
    Object.assign((props: object) => jest.requireActual('./StepfareRebuyTripDrawer')[name](props), { preload() {} }),
}));

const period = createStepfarePeriod();
const Card = () => <StepfareRebuyButton period={period} />;

const place = (searchTerm: string, id: string) => ({
  ...{ latitude: 60, longitude: 11, userQuery: { searchTerm } },
  externalReferences: [{ origin: 'NSR', id }],
});
const ticket = {
  ...{ from: place('Hamar', 'NSR:StopPlace:58025'), to: place('Oslo S', 'NSR:StopPlace:337'), passengers: [] },
  ...{ region: 'norway', wasLadderfarePurchase: true, timeOfPurchase: '', id: '1', numberOfBuys: 1, mode: 'TRAIN' },
};

async function open(more: object = {}): Promise<void> {
  fakeNetwork();
  await AsyncStorage.setItem('rebuy-single-ticket', JSON.stringify([{ ...ticket, ...more }]));
  await renderInStack({ Card }, undefined, (store) => store.set(userIdAtom, 'kari'));
  await act(settle);
}
const button = () => screen.queryByRole('button', { name: 'Kjøp neste billett' });

beforeEach(() => AsyncStorage.clear());

test.each([
  ['is there', {}, true],
  ['was a single one without the discount', { wasLadderfarePurchase: false }, true],
  ['is of this traveller', { userId: 'kari' }, true],
  ['is of another traveller', { userId: 'sven' }, false],
  ['went by nobody knows what', { mode: 'CABLEWAY' }, false],
  ['went elsewhere', { to: place('Ski', 'NSR:StopPlace:3370') }, false],
])('offers the next ticket only if the last one can be repeated: the last one %s', async (_name, more, isOffered) => {
  await open(more);
  expect(button() !== null).toBe(isOffered);
});

test('explains once why the position is useful if it is blocked, and opens the purchase', async () => {
  jest.spyOn(permissions, 'checkLocation').mockResolvedValue('blocked');
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  const alert = jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => buttons?.[0]?.onPress?.());
  await open();
  for (const _visit of [1, 2]) {
    await fireEvent.press(button() as never);
    expect(await screen.findByRole('button', { name: /^Hamar\u200B–\u200BOslo S/ })).toBeOnTheScreen();
    await fireEvent.press(screen.getByLabelText('Lukk skuff'));
    await act(settle);
  }
  expect(alert).toHaveBeenCalledTimes(1);
  expect(openSettings).toHaveBeenCalledTimes(1);
});

test('marks the last direction until the traveller chooses the other one', async () => {
  await open();
  await fireEvent.press(button() as never);
  expect(await screen.findByRole('button', { name: /^Hamar\u200B–\u200BOslo S/ })).toBeSelected();
  await fireEvent.press(screen.getByRole('button', { name: /^Oslo S\u200B–\u200BHamar/ }));
  expect(screen.getByRole('button', { name: /^Oslo S\u200B–\u200BHamar/ })).toBeSelected();
  expect(screen.getByRole('button', { name: /^Hamar\u200B–\u200BOslo S/ })).not.toBeSelected();
});
