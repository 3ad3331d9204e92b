import { useIsFocused } from '@react-navigation/native';
import type { Moment } from 'moment-timezone';
import { useEffect, useState } from 'react';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { callAt } from '../../../core/lifecycle/callAt';
import { useCanBuy } from '../../../core/session/loginState';
import { useUserId } from '../../../core/session/userIdAtom';
import type { TaxiAddress } from '../../../travel/taxi/TaxiAddress';
import type { TaxiOffer } from '../../../travel/taxi/taxiOffer';
import { OfferExpiredDialogBox } from '../parts/OfferExpiredDialogBox';
import { taxiRules } from '../taxiRules';
import { OfferItemsWrapper } from './OfferItemsWrapper';
import { OfferListLoader } from './OfferListLoader';
import { OffersError } from './OffersError';
import { TaxiLoginModal } from './TaxiLoginModal';
import { useFetchTaxiOffers } from './useFetchTaxiOffers';

const events = createAnalyticsEvents('TAXI_OPEN_LOGIN', 'TAXI_LOGIN_COMPLETE');

interface OfferListContentProps {
  visit: string;
  pickUpAddress: TaxiAddress;
  dropOffAddress: TaxiAddress;
  pickupTime: Moment;
  onPress: (offer: TaxiOffer) => void;
  onChangeSearch: () => void;
}

export function OfferListContent({ onPress, onChangeSearch, ...order }: OfferListContentProps) {
  const isFocused = useIsFocused();
  const { offers, hasFailed, isLoading, fetchAnew } = useOffersInFront(order, isFocused);
  const canBuy = useCanBuy();
  const [selectedOffer, setSelectedOffer] = useState<TaxiOffer>();
  const [isLoginShown, setIsLoginShown] = useState(false);
  const isExpired = useExpiry(isLoading);

  const handleSetSelectedOffer = (offer: TaxiOffer) => {
    setSelectedOffer(offer);
    if (canBuy) return onPress(offer);
    events.TAXI_OPEN_LOGIN();
    setIsLoginShown(true);
  };
  const completeLogin = () => {
    events.TAXI_LOGIN_COMPLETE();
    setIsLoginShown(false);
  };

  return (
    <>
      <Content
        offers={offers}
        selectedOffer={selectedOffer}
        onChangeSearch={onChangeSearch}
        hasFailed={hasFailed}
        isLoading={isLoading}
        setSelectedOffer={handleSetSelectedOffer}
      />
      <OfferExpiredDialogBox isVisible={isExpired && isFocused && !hasFailed} onPress={fetchAnew} />
      <TaxiLoginModal
        isVisible={isLoginShown && isFocused}
        onClose={() => setIsLoginShown(false)}
        onValueConfirmed={completeLogin}
      />
    </>
  );
}

interface ContentProps {
  offers: TaxiOffer[];
  selectedOffer: TaxiOffer | undefined;
  setSelectedOffer: (offer: TaxiOffer) => void;
  isLoading: boolean;
  hasFailed: boolean;
  onChangeSearch: () => void;
}

function Content({ offers, isLoading, hasFailed, onChangeSearch, ...items }: ContentProps) {
  if (isLoading) return <OfferListLoader />;
  if (hasFailed || offers.length === 0) return <OffersError onChangeSearch={onChangeSearch} />;
  return <OfferItemsWrapper offers={offers} {...items} />;
}

/**
 * Fetches prices only while this screen has the focus. Prices belong to an account, so they are fetched again after a
 * sign-in.
 */
function useOffersInFront(order: Omit<OfferListContentProps, 'onPress' | 'onChangeSearch'>, isFocused: boolean) {
  const swrConfig = { isPaused: () => !isFocused };
  const { data: offers, error, isValidating: isLoading, mutate } = useFetchTaxiOffers({ ...order, swrConfig });
  const [isWanted, setIsWanted] = useState(false);
  const userId = useUserId();
  const buyer = useCanBuy() ? userId : undefined;
  const [asker, setAsker] = useState(buyer);
  if (asker !== buyer) {
    setAsker(buyer);
    setIsWanted(true);
  }
  useEffect(() => {
    if (!isWanted || !isFocused) return;
    setIsWanted(false);
    mutate().catch(() => {}); // `error` reports it
  }, [isWanted, isFocused, mutate]);
  return {
    offers,
    hasFailed: error !== undefined,
    isLoading: isLoading || isWanted,
    fetchAnew: () => setIsWanted(true),
  };
}

/** True once the current prices have expired. False again while new ones load. */
function useExpiry(isLoading: boolean): boolean {
  const [isExpired, setIsExpired] = useState(false);
  useEffect(() => {
    setIsExpired(false);
    if (isLoading) return;
    return callAt(Date.now() + taxiRules.minutesWithPrice * 60_000, () => setIsExpired(true));
  }, [isLoading]);
  return isExpired;
}
