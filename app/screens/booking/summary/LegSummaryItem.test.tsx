import { toOrderAnswer } from '../../../testing/bookingOrders';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { Journeys } from '../../../travel/orders/journeyRecords';
import type { Party } from '../../../travel/passengers/Party';
import { defaultAdultPassenger } from '../../../travel/passengers/passengerRules';
import { SummaryItem } from './SummaryItem';

const party: Party = { passengers: [defaultAdultPassenger], addons: ['bicycle', 'stroller'] };
const TAVO_BUS = 'QRX:Authority:1';

test.each<[string, object, string[]]>([
  ['a train takes the bicycle on its ticket', {}, ['1 voksen, 1 sykkel, 1 barnevogn', 'Lavpris']],
  [
    'on a bus of ours it is there when it was bought',
    { mode: 'BUS', operatorId: TAVO_BUS, selectedAddons: [{ id: 'BIKE', name: 'Sykkelplass', quantity: 1 }] },
    ['1 voksen, 1 barnevogn', 'Sykkelplass'],
  ],
  [
    'two compartments are two',
    { accommodation: { name: 'Egen sovekupé', selectedQuantity: 2 } },
    ['Lavpris, 2 x Egen sovekupé'],
  ],
])('%s', async (_name, leg, texts) => {
  const [journey] = toOrderAnswer('N1', { legs: [{ id: 'leg', ...leg }] }).journeys;
  const { getByText } = await renderWithApp(
    <SummaryItem journey={journey as unknown as Journeys} journeyIndex={0} isRoundTrip={false} party={party} />,
  );
  for (const text of texts) getByText(text);
});
