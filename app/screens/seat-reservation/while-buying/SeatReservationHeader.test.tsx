import { Currency } from '../../../core/formatting/Currency';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { BookedLeg } from '../../../travel/orders/journeyRecords';
import type { ChosenSeat } from '../seat-map/ChosenSeat';
import { SeatReservationHeader } from './SeatReservationHeader';

const leg = { originalLeg: { mode: 'WALK' } } as BookedLeg;

test.each<[ChosenSeat, string]>([
  [{ carNumber: 3, seatNumber: '12', price: 4900 }, 'Vogn 3, sete 12 (+49 kr)'],
  [{ seatNumber: '14', seatLetter: 'C', price: 4950 }, 'Sete 14C (+49,50 kr)'],
  [{ carNumber: 0, seatNumber: '5', price: 0 }, 'Sete 5'],
])('%j is shown as %s', async (seat, text) => {
  const { getByLabelText } = await renderWithApp(
    <SeatReservationHeader chosenSeats={[seat, {}]} onClose={() => {}} currentLeg={leg} currency={Currency.NOK} />,
  );
  getByLabelText(text.replace(' kr', '\u00a0kr'));
});

test('in English, shows the price of a Swedish seat in SEK', async () => {
  setLanguage('en');
  const seats = [{ seatNumber: '12', price: 4900 }];
  const { getByLabelText } = await renderWithApp(
    <SeatReservationHeader chosenSeats={seats} onClose={() => {}} currentLeg={leg} currency={Currency.SEK} />,
  );
  getByLabelText(/SEK/);
});
