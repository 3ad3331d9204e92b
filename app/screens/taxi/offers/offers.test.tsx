import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { useEffect } from 'react';
import { clearLoginState, setUserProfileState } from '../../../core/session/loginState';
import { clearUserId, setUserId } from '../../../core/session/userId';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { TaxiOffer } from '../../../travel/taxi/taxiOffer';
import { TaxiContextProvider, useTaxiContext } from '../order/TaxiContextProvider';
import { OfferItemsWrapper } from './OfferItemsWrapper';
import { TaxiOffersScreen } from './TaxiOffersScreen';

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

test('shows what is known about the company of an offer', async () => {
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

const address = { street: 'Storgata', houseNumber: '5', district: 'Oslo', postalCode: '', latitude: 59, longitude: 10 };

function OrderOfThisMorning() {
  const { setPickUpAddress, setDropOffAddress, setPickUpTime } = useTaxiContext();
  useEffect(() => {
    setPickUpAddress(address);
    setDropOffAddress({ ...address, street: 'Kirkeveien' });
    setPickUpTime(moment().subtract(2, 'hours'));
  }, [setPickUpAddress, setDropOffAddress, setPickUpTime]);
  return <TaxiOffersScreen />;
}

const Offers = () => (
  <TaxiContextProvider>
    <OrderOfThisMorning />
  </TaxiContextProvider>
);
const TaxiConfirmationScreen = () => null;

test('orders for now if the offers were left open past the pick-up time', async () => {
  setLanguage('no');
  await setUserProfileState({
    userId: '1',
    firstName: '',
    lastName: '',
    email: '',
    cellphone: '',
    address: {},
  } as never);
  fakeNetwork(({ url }) => jsonResponse(url.includes('price-request') ? [offer] : {}));
  const { navigation } = await renderInStack({ Offers, TaxiConfirmationScreen });
  await fireEvent.press(await waitFor(() => screen.getByText('Byens Taxi')));
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('TaxiConfirmationScreen'));
  const params = navigation.getCurrentRoute()?.params as { pickUpTime: moment.Moment } | undefined;
  expect(params?.pickUpTime.isAfter(moment().subtract(1, 'minute'))).toBe(true);
  await clearLoginState();
});

test('loads new prices after a sign-in on another screen', async () => {
  const network = fakeNetwork(({ url }) => jsonResponse(url.includes('price-request') ? [offer] : {}));
  const stores = [appStore];
  const { navigation } = await renderInStack({ Offers, SignIn: () => null }, {}, (store) => void stores.push(store));
  const setHolder = (userId: string | null) =>
    act(async () => stores.forEach((store) => void store.set(userIdAtom, userId)));
  await waitFor(() => screen.getByText('Byens Taxi'));
  await act(() => navigation.navigate('SignIn'));
  setUserId('42');
  await act(() => setUserProfileState({ userId: '42' } as never));
  await setHolder('42');
  const getAskers = () => network.requests.flatMap(({ url }) => url.match(/price-request\/(\w+)/)?.[1] ?? []);
  expect(getAskers()).toEqual(['anonymous']);
  await act(() => navigation.goBack());
  await waitFor(() => expect(getAskers()).toEqual(['anonymous', '42']));
  await setHolder(null);
  clearUserId();
  await clearLoginState();
});
