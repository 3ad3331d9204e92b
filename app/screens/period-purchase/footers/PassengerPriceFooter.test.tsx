/*
 * Renders the footer and looks at its price in both forms: a button that opens details, and plain
 * text.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { analytics } from '../../../platform/analytics';
import { renderWithApp } from '../../../testing/renderWithApp';
import { PassengerPriceFooter } from './PassengerPriceFooter';
import { getPriceDetailsButtonTrackingObject, PriceDetailsButtonOrigin } from './priceDetailsTracking';

/**
 * There is no traveller text, so the price and the primary button are the only parts shown.
 */
const footer = {
  primaryButtonText: 'Til betaling',
  onPressPrimaryButton: () => {},
  priceButtonText: '42 kr',
  priceDetailsTrackingObject: getPriceDetailsButtonTrackingObject(PriceDetailsButtonOrigin.ZONE_TICKET),
};

test('marks a price that can still rise as the lowest, and logs a press on the price', async () => {
  const logEvent = jest.spyOn(analytics, 'logEvent');
  const open = jest.fn();
  await renderWithApp(<PassengerPriceFooter {...footer} isAllSegmentsConfigured={false} onPressPriceButton={open} />);
  screen.getByText('Fra: 42 kr');
  // The accessible name is built separately from the visible text, so it reads 'Totalt' where the
  // screen shows 'Fra'.
  await fireEvent.press(screen.getByRole('button', { name: 'Totalt: 42 kr.Prisdetaljer' }));
  expect(open).toHaveBeenCalledTimes(1);
  expect(logEvent).toHaveBeenCalledWith('PRICE_DETAILS_BUTTON_CLICKED', { origin: 'ZONE_TICKET', legsCount: 'n/a' });
});

test('shows a price without details as plain text', async () => {
  await renderWithApp(<PassengerPriceFooter {...footer} />);
  screen.getByText('Totalt: 42 kr');
  // The one button is 'Til betaling', because the price has no press handler.
  expect(screen.getAllByRole('button')).toHaveLength(1);
});
