import { fireEvent } from '@testing-library/react-native';
import { toOrderAnswer } from '../../../../testing/bookingOrders';
import { renderWithApp } from '../../../../testing/renderWithApp';
import type { AccommodationOnLeg } from '../../../../travel/offers/LegInGroup';
import type { BookedLeg, BookedSegment } from '../../../../travel/orders/journeyRecords';
import type { PendingChange } from '../usePendingChange';
import { AccommodationsList } from './AccommodationsList';

test('shows prices relative to the pressed place while the order is still being saved', async () => {
  const seat: AccommodationOnLeg = { accommodationType: 'SEAT', name: 'Sitteplass' };
  const comfort: AccommodationOnLeg = {
    accommodationType: 'COMFORT',
    name: 'Komfort',
    price: { value: 5000, currency: 'NOK' },
  };
  const order = toOrderAnswer('places', { legs: [{ id: 'leg' }] });
  const segment = order.journeys[0]?.segments[0] as unknown as BookedSegment;
  const { getByRole } = await renderWithApp(
    <AccommodationsList
      onUpdateAccommodation={() => new Promise(() => {})}
      availableAccommodations={[seat, comfort]}
      selectedAccommodation={comfort}
      currentLeg={segment.legs[0] as BookedLeg}
      currentSegment={segment}
      currentLegIndex={0}
      pendingChange={{ drop() {} } as unknown as PendingChange}
    />,
  );
  await fireEvent.press(getByRole('radio', { name: /Sitteplass/ }));
  getByRole('radio', { name: /Komfort\. \+ 50\skr/ });
});
