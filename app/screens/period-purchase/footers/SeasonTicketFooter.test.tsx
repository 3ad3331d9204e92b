/*
 * Tests the price without the discount as a plain calculation, and then the footer together with
 * the drawers it opens. Amounts go in as øre and are expected as formatted kroner, so 100_000
 * appears as 1 000 kr.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { AvailableSeasonTicket } from '../../../travel/period-products/seasonTicketProducts';
import { SeasonTicketFooter } from './SeasonTicketFooter';
import { getPriceWithoutDiscountString } from './SeasonTicketPriceDetails';

const product = {
  id: 's1',
  totalPrice: 100_000,
  currency: 'NOK',
  passengerTypeName: 'Voksen',
  description: '30-dagersbillett',
  operator: { id: 'TAVO_TOG', name: 'Tavo', description: '' },
} as AvailableSeasonTicket;
const footer = { kind: 'train', primaryButtonText: 'Fortsett', onPressPrimaryButton: () => {} } as const;

// The language is shared between tests. The first one ends in English, while the others look for
// Norwegian texts.
afterEach(() => setLanguage('no'));

test('calculates the price without the discount', () => {
  expect(getPriceWithoutDiscountString(100_000, 25_000)).toBe('1\u00a0250,–');
  // 500 + 100 is 600 øre, and whole kroner end in ',–'. Below, 10_000 + 2950 is 12 950 øre, so the
  // two decimals are shown.
  expect(getPriceWithoutDiscountString(500, 100)).toBe('6,–');
  expect(getPriceWithoutDiscountString(10_000, 2950)).toBe('129,50');
  // A discount of 0 counts as no discount, so there is no earlier price to show.
  expect(getPriceWithoutDiscountString(500, 0)).toBeNull();
  setLanguage('en');
  expect(getPriceWithoutDiscountString(100_000, 25_000)).toBe('1,250');
});

test('still offers other passengers if there is no ticket for the chosen one', async () => {
  const setSelectedPassenger = jest.fn();
  const adult = { type: 'ADULT', typeName: 'Voksen' };
  await renderWithApp(
    <NavigationContainer>
      <SeasonTicketFooter
        {...footer}
        selectedProduct={undefined}
        passengerChoice={{ availablePassengers: [adult], selectedPassenger: { type: 'SENIOR' }, setSelectedPassenger }}
      />
    </NavigationContainer>,
  );
  expect(screen.getByRole('button', { name: 'Fortsett' })).toBeDisabled();
  // Without a product the footer has no passenger name and falls back to the general word. The
  // pattern leaves open the rest of the accessible name.
  await fireEvent.press(screen.getByRole('button', { name: /^1 reisende/ }));
  await fireEvent.press(screen.getByRole('radio', { name: 'Voksen' }));
  await fireEvent.press(screen.getByRole('button', { name: 'Bekreft' }));
  expect(setSelectedPassenger).toHaveBeenCalledWith(adult);
});

test('adds supplements to the total, but not to the price without the discount', async () => {
  const seat = { id: 'a', supplementType: 'SEAT_RESERVATION', description: 'Sete', price: 30_000 } as const;
  const discounted = { ...product, discountAmount: 25_000 };
  await renderWithApp(
    <SeasonTicketFooter {...footer} selectedProduct={discounted} selectedSupplementProducts={[seat]} />,
  );
  // 100_000 + 30_000 is 130_000 øre. The press on the text travels up to the button around it and
  // opens the details.
  await fireEvent.press(screen.getByText('Totalt: 1\u00a0300\u00a0kr'));
  // 100_000 + 25_000 is 125_000 øre, so the seat is not part of it. The option also lets the query
  // match elements hidden from accessibility.
  screen.getByText('1\u00a0250,–', { includeHiddenElements: true });
});
