import { fireEvent, screen } from '@testing-library/react-native';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { TaxiOffer } from '../../../travel/taxi/taxiOffer';
import { OfferItemsWrapper } from './OfferItemsWrapper';

const offer: TaxiOffer = {
  id: '1',
  companyDetails: { name: 'Byens Taxi', phoneNumber: '22000001' },
  amount: 450,
  timeOfExpiration: '2026-12-22T12:00:00+01:00',
};

const show = (statistics: Partial<TaxiOffer>, setSelectedOffer = () => {}) =>
  renderWithApp(
    <OfferItemsWrapper
      offers={[{ ...offer, ...statistics }]}
      selectedOffer={undefined}
      setSelectedOffer={setSelectedOffer}
    />,
  );

test('an offer shows what is known of its company', async () => {
  setLanguage('no');
  const { unmount } = await show({ percentageBelowMaxPrice: 0 });
  screen.getByText('Prisen blir som regel makspris');
  screen.getByText('1-4');
  expect(screen.queryByText(/av 5/)).toBeNull();
  await unmount();

  const rated = await show({ averageRating: 4.7, totalRatings: 132 });
  screen.getByText('4,7 av 5 (132 vurderinger)');
  await rated.unmount();
  setLanguage('en');
  const english = await show({ averageRating: 4.7, totalRatings: 132 });
  screen.getByText('4.7 of 5 (132 ratings)');
  await english.unmount();

  setLanguage('no');
  const choose = jest.fn();
  await show({ averageRating: 4.7, totalRatings: 0 }, choose);
  expect(screen.queryByText('1-4')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: /^Velg tilbud fra Byens Taxi\. Makspris 450\skr\.$/ }));
  expect(choose).toHaveBeenCalledWith(expect.objectContaining({ id: '1' }));
});
