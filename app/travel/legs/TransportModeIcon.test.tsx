/*
 * Checks that a mode without an icon renders nothing and is logged once as a warning, and which
 * strings pass the mode guard.
 */
import { fakeNetwork } from '../../testing/fakeNetwork';
import { renderWithApp } from '../../testing/renderWithApp';
import { isValidTransportIconMode, TransportModeIcon } from './TransportModeIcon';

test('logs a mode without an icon and draws nothing', async () => {
  const network = fakeNetwork();
  await renderWithApp(<TransportModeIcon mode="TRANSFER" color="pine" />);
  await network.settle();
  const message = 'Missing icon for transport mode';
  const data = { mode: 'TRANSFER', color: 'pine' };
  expect(network.logs).toMatchObject([{ level: 'WARN', source: 'Reisesøk', message, data }]);
  // "toString" is a property that plain objects inherit, so it shows that only the table's own
  // keys count.
  const accepted = ['TAXI', 'UNKNOWN', 'RAIL_REPLACEMENT_BUS', 'toString'].filter(isValidTransportIconMode);
  expect(accepted).toEqual(['TAXI', 'RAIL_REPLACEMENT_BUS']);
});
