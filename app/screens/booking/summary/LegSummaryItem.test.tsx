import { toOrderAnswer } from '../../../testing/bookingOrders';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { Journeys } from '../../../travel/orders/journeyRecords';
import type { Party } from '../../../travel/passengers/Party';
import { defaultAdultPassenger } from '../../../travel/passengers/passengerRules';
import { SummaryItem } from './SummaryItem';

const party: Party = { passengers: [defaultAdultPassenger], addons: ['bicycle', 'stroller'] };
const bus = { mode: 'BUS', operatorId: 'QRX:Authority:1', addons: [{ id: '139', name: 'Sykkelplass', type: 'BIKE' }] };

test.each<[string, object, string[]]>([
  ['a train takes the bicycle on its ticket', {}, ['1 voksen, 1 sykkel, 1 barnevogn', 'Lavpris']],
  [
    'on a bus of ours it is there when it was bought',
    { ...bus, selectedAddons: [{ id: '139', name: 'Sykkelplass', quantity: 1 }] },
    ['1 voksen, 1 barnevogn', 'Sykkelplass'],
  ],
  ['and is told to be missing when it wasn’t', bus, ['1 voksen, 1 barnevogn', 'Sykkelplass er ikke med']],
  [
    'two compartments are two',
    { accommodation: { name: 'Egen sovekupé', selectedQuantity: 2 } },
    ['Lavpris, 2 x Egen sovekupé'],
  ],
])('shows what a leg’s ticket includes: %s', async (_name, leg, texts) => {
  const [journey] = toOrderAnswer('N1', { legs: [{ id: 'leg', ...leg }] }).journeys;
  const { getByText, queryByText } = await renderWithApp(
    <SummaryItem journey={journey as unknown as Journeys} journeyIndex={0} isRoundTrip={false} party={party} />,
  );
  for (const text of texts) getByText(text);
  if (!texts.includes('Sykkelplass er ikke med')) expect(queryByText('Sykkelplass er ikke med')).toBeNull();
});
