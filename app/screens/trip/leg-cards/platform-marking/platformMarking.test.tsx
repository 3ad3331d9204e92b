import { act, fireEvent, screen } from '@testing-library/react-native';
import { appStore } from '../../../../core/state/appStore';
import { setLanguage } from '../../../../core/texts/currentLanguage';
import { DEFAULT_TOGGLES, featureFlags } from '../../../../core/toggles/featureToggles';
import { renderWithApp } from '../../../../testing/renderWithApp';
import type { BoughtLeg } from '../../../../travel/trips/boughtLeg';
import { extractDataForPlatformMarking } from './extractDataForPlatformMarking';
import { PlatformButton } from './PlatformButton';
import { showNewBadgeOnPlatformButton } from './showNewBadgeOnPlatformButton';
import { getTicketSectorName, getTicketWagon } from './ticketPlace';

beforeEach(() => setLanguage('no'));

const sectors = ['A', 'B', 'C'].map((name) => ({ name, length: 40 }));
const wagons = [25, 25, 20].map((length, index) => ({
  length,
  commercialNumber: String(index + 1),
  state: 'OPEN' as const,
  isFront: index === 2,
}));
const group = { carNumber: '2', seats: ['23'] };

const createLeg = ({
  stopPoint = 10,
  from = {},
  ...more
}: {
  stopPoint?: number;
  from?: object;
  seats?: unknown;
} = {}) =>
  ({
    mode: 'TRAIN',
    seats: [group],
    trainFormation: { direction: 'TO', stopPoint, wagons },
    ...more,
    from: { platform: '4', platformDetails: { length: 120, sectors }, ...from },
  }) as unknown as BoughtLeg;

test.each<[string, object, boolean]>([
  ['one group of seats', {}, true],
  ['no list of seats', { seats: undefined }, false],
  ['two groups', { seats: [group, group] }, false],
  ['a group without seats', { seats: [{ ...group, seats: [] }] }, false],
  ['a car that is not in the train', { seats: [{ ...group, carNumber: '9' }] }, false],
  ['car 0', { seats: [{ ...group, carNumber: '0' }] }, false],
  ['a bus', { mode: 'BUS' }, false],
  ['no formation', { trainFormation: undefined }, false],
  ['no track', { from: { platform: undefined } }, false],
  ['no sectors', { from: { platformDetails: undefined } }, false],
])('finds the place on the platform only with complete data: %s', (_name, more, isKnown) => {
  expect(extractDataForPlatformMarking(createLeg(more)) !== null).toBe(isKnown);
});

test('finds sectors and cars along the platform', () => {
  const positions = [40, 40.5, 120, 121, 0];
  expect(positions.map((position) => getTicketSectorName(position, sectors))).toEqual(['A', 'B', 'C', 'C', 'C']);
  expect(getTicketWagon(wagons, 3, 10)).toEqual({ ticketWagonLength: 20, ticketWagonPosition: 60 });
  expect(getTicketWagon(wagons, '7', 10)).toEqual({ ticketWagonLength: 0, ticketWagonPosition: 80 });
});

const switchOn = (isOn: boolean) =>
  act(() => appStore.set(featureFlags, { ...DEFAULT_TOGGLES, 'show-platform-marking-on-tickets': isOn }));

const open = () => fireEvent.press(screen.getByRole('button', { name: 'Hvor på plattformen?' }));

test.each([
  [10, ['23'], 'Stå i sektor B på plattformen for å være nærmest mulig vognen din.'],
  [10, ['23', '24'], 'Stå i sektor B på plattformen for å være nærmest mulig vognen deres.'],
  // A train longer than the platform: its end stops beside the first sector, not the last.
  [-60, ['23'], 'Stå i sektor A på plattformen for å være nærmest mulig vognen din.'],
])('names the sector for a train that begins at %i, with the seats %j', async (stopPoint, seats, expected) => {
  await switchOn(true);
  await renderWithApp(<PlatformButton leg={createLeg({ stopPoint, seats: [{ ...group, seats }] })} />);
  await open();
  screen.getByLabelText(expected);
  screen.getByLabelText(new RegExp(`^Vogn 2, sete ${seats.join(', ')}\\. Stå i sektor . på plattform 4$`));
});

test('marks the button as new until it is pressed, and hides it while the feature is off', async () => {
  await switchOn(true);
  await act(() => appStore.set(showNewBadgeOnPlatformButton, true));
  await renderWithApp(<PlatformButton leg={createLeg()} />);
  screen.getByText('Nytt');
  await open();
  expect(screen.queryByText('Nytt')).toBeNull();
  await switchOn(false);
  expect(screen.queryByText('Hvor på plattformen?')).toBeNull();
});
