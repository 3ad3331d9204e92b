import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { showAlert } from '../../../../components/dialogs/useAlertState';
import { Currency } from '../../../../core/formatting/Currency';
import { createSameTravellerCheck } from '../../../../core/session/createSameTravellerCheck';
import { askForNewLogin } from '../../../../core/session/loginState';
import { useIsAppRegionSweden } from '../../../../core/texts/appRegionState';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import { reserveSpot } from './reserveSpot';
import { spotReservationReceiptTexts as text } from './spotReservationReceiptTexts';

export type SpotReservation = { type: 'reserving' } | { type: 'reserved' } | { type: 'failed'; error: unknown };

/** Reserves once, on mount. If it fails after the traveller has left the screen, an alert tells them. */
export function useSpotReservation(offer: ItineraryOffer | undefined): SpotReservation {
  const currency = useIsAppRegionSweden() ? Currency.SEK : Currency.NOK;
  const [reservation, setReservation] = useState<SpotReservation>({ type: 'reserving' });
  const isShown = useRef(true);
  const reserve = useEffectEvent(() => {
    if (!offer) return setReservation({ type: 'failed', error: undefined });
    const isSameTraveller = createSameTravellerCheck();
    reserveSpot(offer, currency).then(
      () => setReservation({ type: 'reserved' }),
      (error) => {
        const defaultText = text('could_not_reserve_spot_explanation');
        if (isShown.current) {
          askForNewLogin(error);
          setReservation({ type: 'failed', error });
        } else if (isSameTraveller()) showAlert({ title: text('could_not_reserve_spot'), defaultText, error });
      },
    );
  });
  useEffect(() => {
    isShown.current = true;
    reserve();
    return () => {
      isShown.current = false;
    };
  }, []);
  return reservation;
}
