import { act, fireEvent, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { settle } from '../../../testing/settle';
import { ExtraZonesScreen } from '../../extra-zones/ExtraZonesScreen';
import { zoneTicketLocalOperatorAtom } from '../../local-operators/localOperatorSources';
import { SeasonTicketLocalOperatorsSearchScreen } from '../../season-tickets/local/SeasonTicketLocalOperatorsSearchScreen';
import { ZoneTicketScreen } from '../../zone-tickets/ZoneTicketScreen';

jest.mock('react-native-date-picker', () => {
  const { View } = jest.requireActual('react-native');
  return { __esModule: true, default: (props: object) => <View testID="wheel" {...props} /> };
});

const vovav = { id: 'VOVAV', name: 'Vovav', description: '' } as const;
const zones = ['1', '2', '3'].map((id) => ({ id: `RUT:TariffZone:${id}`, name: `Sone ${id}` }));
const availableViaZones = [{ zoneId: '2', displayName: 'Sone 2', description: 'Reiser du via Sone 2?' }];
const [first, last] = ['RUT:TariffZone:1', 'RUT:TariffZone:3'];

async function press(name: string | RegExp) {
  await fireEvent.press(await screen.findByRole('button', { name }));
  await act(settle);
}

test.each([
  ['extra zones', ExtraZonesScreen, { from: { zoneNsrCode: first }, to: { zoneNsrCode: last } }],
  ['a zone ticket', ZoneTicketScreen, { fromPlace: { zoneNsrCode: first }, toPlace: { zoneNsrCode: last } }],
  ['a local season ticket', SeasonTicketLocalOperatorsSearchScreen, { from: { id: first }, to: { id: last } }],
])('searches for %s with the added zone, from the chosen start on', async (_name, Screen, stops) => {
  moment.tz.setDefault('Europe/Oslo');
  const { requests } = fakeNetwork(() =>
    jsonResponse({ operators: [vovav], zones, products: [], existingTickets: [], availableViaZones }),
  );
  await renderInStack({ Screen }, { initialOperator: vovav }, (store) => store.set(zoneTicketLocalOperatorAtom, vovav));
  await act(settle);
  await fireEvent(screen.getByLabelText('Reise fra'), 'focus');
  for (const name of ['Sone 1', 'Sone 3', 'Legg til Sone 2', /\(nå\)$/]) await press(name);
  const validFrom = moment().add(1, 'day').format('YYYY-MM-DDT08:00:00');
  await fireEvent(screen.getByTestId('wheel'), 'dateChange', new Date(validFrom));
  await press('Bekreft');
  expect(requests.at(-1)?.body).toMatchObject({ ...stops, selectedViaZoneIds: ['2'], validFrom });
});
