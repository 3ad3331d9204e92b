import { screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { renderWithApp } from '../../testing/renderWithApp';
import type { ExtraZonesProducts } from '../../travel/period-products/zoneTicketProducts';
import { getChosenProduct, getTicketKey } from './chosenProduct';
import { ExistingTickets } from './ExistingTickets';

const ticket = (zoneDescription: string, ...linkedProducts: string[]) => ({
  ...{ description: '30-dagersbillett', zoneDescription, passengerDescription: 'Voksen', linkedProducts },
  validTo: '2026-03-05T14:00:00+01:00',
});
const offer = (...existingTickets: ReturnType<typeof ticket>[]): ExtraZonesProducts => ({
  products: existingTickets.flatMap(({ linkedProducts }) => linkedProducts).map((id) => ({ id })),
  existingTickets,
  availableViaZones: undefined,
});

test.each([
  ['the only one', offer(ticket('Sone 1', 'a')), undefined, 'a'],
  ['the only one that the journey touches', offer(ticket('Sone 1', 'a'), ticket('Sone 2V')), undefined, 'a'],
  ['none of two', offer(ticket('Sone 1', 'a'), ticket('Sone 2V', 'b')), undefined, undefined],
  [
    'the one that was chosen in an earlier search',
    offer(ticket('Sone 1', 'a'), ticket('Sone 2V', 'b')),
    'Sone 2V',
    'b',
  ],
])('preselects the season ticket to extend: %s', (_name, found, chosen, expected) => {
  const key = chosen && getTicketKey(ticket(chosen, 'old'));
  expect(getChosenProduct(found, key)?.id).toBe(expected);
});

test('a screen reader reads what a season ticket covers; one without an extension isn’t selected', async () => {
  moment.tz.setDefault('Europe/Oslo');
  const content = offer(ticket('Sone 1'));
  await renderWithApp(
    <ExistingTickets
      extraZonesProducts={{ state: 'hasValue', content }}
      chosenProduct={undefined}
      onChooseTicket={() => {}}
    />,
  );
  const name = '30-dagersbillett: Sone 1, Voksen, Gyldig til torsdag, 5. mars, kl. 14:00';
  expect(screen.getByRole('radio', { name })).not.toBeSelected();
});
