import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'jotai';
import type { ReactNode } from 'react';
import { bottomSnackbarStateAtom } from '../../../components/messages/BottomSnackbar';
import { appStore } from '../../../core/state/appStore';
import type { ItineraryOffer } from '../../../travel/offers/ItineraryOffer';
import { ItineraryOfferProvider } from '../../../travel/offers/ItineraryOfferProvider';
import { noPromoCode, promoCodeStateAtom } from '../../../travel/search-fields/promoCodeState';
import { useIneffectivePromoCodeMessage } from './useIneffectivePromoCodeMessage';

const usualPrice = { minimumPrice: { amount: 100 }, segmentOffers: [] } as unknown as ItineraryOffer;

const App = ({ children }: { children: ReactNode }) => (
  <Provider store={appStore}>
    <ItineraryOfferProvider>{children}</ItineraryOfferProvider>
  </Provider>
);

test('says once that a code gives no discount, and again when the code is re-entered', async () => {
  const told: (string | null)[] = [];
  appStore.sub(bottomSnackbarStateAtom, () => told.push(appStore.get(bottomSnackbarStateAtom).text));
  const apply = (promoCode: string) =>
    act(() => appStore.set(promoCodeStateAtom, promoCode ? { type: 'Applied', promoCode } : noPromoCode));
  const { rerender } = await renderHook(
    ({ offers }: { offers: ItineraryOffer[] }) => useIneffectivePromoCodeMessage(offers),
    {
      initialProps: { offers: [usualPrice] },
      wrapper: App,
    },
  );
  const text = 'Koden SOMER gir ingen rabatt på disse reisene';
  await apply('SOMER');
  await rerender({ offers: [] });
  await rerender({ offers: [usualPrice, usualPrice] }); // a later page
  expect(told).toEqual([text]);
  await apply('');
  await apply('SOMER');
  expect(told).toEqual([text, text]);
});
