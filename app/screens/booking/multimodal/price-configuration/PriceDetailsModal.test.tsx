import { renderWithApp } from '../../../../testing/renderWithApp';
import type { OriginalLeg } from '../../../../travel/legs/OriginalItinerary';
import type { Order } from '../../../../travel/orders/orderRecords';
import { PriceDetailsModal } from './PriceDetailsModal';

const kroner = (value: number) => ({ value: value * 100, currency: 'NOK', vatAmount: 0, taxPercentage: 12 });
const toLeg = (id: string, from: string, to: string) =>
  ({
    ...{ id, mode: 'TRAIN', departureScheduled: '2026-12-22T11:00:00' },
    ...{ from: { displayName: from }, to: { displayName: to } },
  }) as unknown as OriginalLeg;
const legs = [toLeg('1', 'Hamar', 'Drammen'), toLeg('2', 'Drammen', 'Bergen')];
const order = {
  totalPrice: kroner(220),
  items: [
    ...[legs[0]?.id ?? '', ''].map((id) => ({
      id: `item ${id}`,
      name: id ? 'Lavpris' : 'Gebyr',
      price: kroner(id ? 179 : 41),
      priceWithoutDiscount: kroner(id ? 199 : 41),
      metadata: { legIds: id ? [id] : [] },
    })),
  ],
} as unknown as Order;

const draw = (legIdsConfigured: string[]) =>
  renderWithApp(
    <PriceDetailsModal
      order={order}
      totalLegsInJourney={legs}
      legIdsConfigured={legIdsConfigured}
      isVisible
      onClose={() => {}}
    />,
  );

test('shows the price before discount for chosen legs, and fees under their own heading', async () => {
  const { findByText, getByText, getByLabelText } = await draw(['1', '2']);
  await findByText('199,–', { includeHiddenElements: true });
  getByText('179,–');
  getByText('Annet');
  getByText('41,–');
  getByLabelText('Totalpris: 220\u00a0kr');
});

test('shows “from” prices for legs whose ticket isn’t chosen yet', async () => {
  const { findByText, queryByText, getByText } = await draw([]);
  await findByText('fra 179,–');
  getByText('41,–');
  getByText('fra 220\u00a0kr');
  expect(queryByText('199,–')).toBeNull();
});
