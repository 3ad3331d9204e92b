import { useState } from 'react';
import { RetryButton } from '../../../components/buttons/RetryButton';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { BarNotice } from '../../../components/messages/BarNotice';
import { Text } from '../../../design-system/Text';
import type { ItineraryOffer } from '../../../travel/offers/ItineraryOffer';
import { useFetchOffers } from '../../../travel/search/useFetchOffers';
import { BookingFooter } from '../summary/BookingFooter';
import { getMinimumPriceForOffers } from '../summary/bookingPrices';
import { TravelSummaryModal } from '../summary/TravelSummaryModal';
import { contractOffersTexts as text } from './contractOffersTexts';
import { type ItinerariesToBuy, useOffersForContracts } from './useOffersForContracts';

interface PersonnelTicketFooterProps {
  itineraries: ItinerariesToBuy;
  isDisabled: boolean;
  /** True while the order is being made. */
  isBeginning: boolean;
  /** Called with one offer for each direction. */
  nextScreen: (offers: ItineraryOffer[]) => void;
}

/** Loads the prices again when another contract is chosen. A new key retries those that failed. */
function OfferFetcher({ itineraries }: { itineraries: ItinerariesToBuy }) {
  useFetchOffers([itineraries.outbound, ...(itineraries.return ? [itineraries.return] : [])]);
  return null;
}

/** The price on the chosen contracts, and the way to the order. Both directions are bought together or not at all. */
export function PersonnelTicketFooter({
  itineraries,
  isDisabled,
  isBeginning,
  nextScreen,
}: PersonnelTicketFooterProps) {
  const { offers, isLoading, hasFailed, isForSale } = useOffersForContracts(itineraries);
  const [attempt, setAttempt] = useState(0);
  const details = useDisclosure();
  const isBusy = isLoading || isBeginning;
  const price = isForSale ? getMinimumPriceForOffers(offers) : undefined;
  const goForward = () => nextScreen(offers);
  const [outbound, back] = offers;
  return (
    <>
      <OfferFetcher key={attempt} itineraries={itineraries} />
      {!isLoading && !isForSale && (
        <BarNotice>
          <Text variant="sm">{text(hasFailed ? 'fetch_offers_error' : 'not_for_sale_on_contract')}</Text>
          {hasFailed && (
            <RetryButton variant="tertiary" size="xs" marginTop={1} onRetry={() => setAttempt(attempt + 1)} />
          )}
        </BarNotice>
      )}
      <BookingFooter
        buttonText={text('continue')}
        onButtonPressed={goForward}
        isButtonLoading={isBusy}
        isButtonDisabled={isDisabled || !isForSale}
        price={price}
        isPriceLoading={isLoading}
        showFromPriceText
        onShowDetailsButtonPressed={details.onOpen}
      />
      <TravelSummaryModal
        itineraries={itineraries}
        offers={{ outbound, return: back }}
        isVisible={details.isOpen}
        onClose={details.onClose}
        buttonText={text('continue')}
        onGoForward={goForward}
        showFromPriceText
        isGoForwardDisabled={isDisabled || !isForSale}
        isGoForwardLoading={isBusy}
        totalPrice={price}
      />
    </>
  );
}
