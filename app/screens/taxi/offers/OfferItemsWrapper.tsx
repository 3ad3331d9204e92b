import { useState } from 'react';
import { Page } from '../../../components/layout/Page';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { PersonOutline18Icon } from '../../../design-system/icons';
import type { TaxiOffer } from '../../../travel/taxi/taxiOffer';
import { BasicOfferItem } from './BasicOfferItem';
import { OfferPageInfoModalContainer } from './OfferPageInfoModalContainer';
import { RatingOfferItem } from './RatingOfferItem';
import { taxiOfferTexts } from './taxiOfferTexts';

interface OfferItemsWrapperProps {
  offers: TaxiOffer[];
  selectedOffer: TaxiOffer | undefined;
  setSelectedOffer: (offer: TaxiOffer) => void;
}

export const checkIfOfferHasStatistics = ({ percentageBelowMaxPrice, totalRatings, averageRating }: TaxiOffer) =>
  typeof percentageBelowMaxPrice === 'number' || Boolean(totalRatings && averageRating);

/** The offers in the backend's order, with answers to common questions. */
export function OfferItemsWrapper({ offers, selectedOffer, setSelectedOffer }: OfferItemsWrapperProps) {
  const maxNumberOfPassengers = useFeatureFlag('show-max-three-passengers-taxi') ? '3' : '4';
  const [shownModal, setShownModal] = useState<'passengers' | 'price'>();
  const close = () => setShownModal(undefined);
  const passengersText = taxiOfferTexts('more_than_four_travellers_header')(maxNumberOfPassengers);
  return (
    <Page padding={3} gap={2}>
      {offers.map((offer) => {
        const item = { offer, isSelected: selectedOffer?.id === offer.id, onPress: setSelectedOffer };
        return checkIfOfferHasStatistics(offer) ? (
          <RatingOfferItem key={offer.id} {...item} maxNumberOfPassengersInTaxi={maxNumberOfPassengers} />
        ) : (
          <BasicOfferItem key={offer.id} {...item} />
        );
      })}
      <Box alignItems="center" gap={2} marginTop={2}>
        <Button
          variant="tertiary"
          size="sm"
          leftIcon={<PersonOutline18Icon />}
          accessibilityLabel={passengersText}
          onPress={() => setShownModal('passengers')}
        >
          {passengersText}
        </Button>
        <Button
          variant="tertiary"
          size="sm"
          accessibilityLabel={taxiOfferTexts('read_more_max_price_button')}
          onPress={() => setShownModal('price')}
        >
          {taxiOfferTexts('read_more_max_price_button')}
        </Button>
      </Box>
      <OfferPageInfoModalContainer
        maxNumberOfPassengers={maxNumberOfPassengers}
        showMaxPriceModal={shownModal === 'price'}
        closeMaxPriceModal={close}
        showMaxPassengersModal={shownModal === 'passengers'}
        closeMaxPassengersModal={close}
      />
    </Page>
  );
}
