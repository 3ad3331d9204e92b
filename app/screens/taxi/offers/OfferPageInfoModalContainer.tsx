import type { ReactNode } from 'react';
import { DialogBox } from '../../../components/dialogs/DialogBox';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { MaxPriceIllustration, TaxiIllustration } from '../parts/taxiIllustrations';
import { taxiOfferTexts } from './taxiOfferTexts';

interface OfferPageInfoModalContainerProps {
  maxNumberOfPassengers: string;
  showMaxPriceModal: boolean;
  closeMaxPriceModal: () => void;
  showMaxPassengersModal: boolean;
  closeMaxPassengersModal: () => void;
}

/** Explains how many passengers a taxi takes and what a maximum price is. */
export const OfferPageInfoModalContainer = ({
  maxNumberOfPassengers,
  showMaxPriceModal,
  closeMaxPriceModal,
  showMaxPassengersModal,
  closeMaxPassengersModal,
}: OfferPageInfoModalContainerProps) => (
  <>
    <InfoDialog
      isVisible={showMaxPassengersModal}
      onClose={closeMaxPassengersModal}
      illustration={<TaxiIllustration width={103} />}
      header={taxiOfferTexts('more_than_four_travellers_header')(maxNumberOfPassengers)}
      paragraphs={[taxiOfferTexts('more_than_four_travellers_text')(maxNumberOfPassengers)]}
    />
    <InfoDialog
      isVisible={showMaxPriceModal}
      onClose={closeMaxPriceModal}
      illustration={<MaxPriceIllustration width={126} />}
      header={taxiOfferTexts('max_price_header')}
      paragraphs={[taxiOfferTexts('max_price_explanation_body_one'), taxiOfferTexts('max_price_explanation_body_two')]}
    />
  </>
);

interface InfoDialogProps {
  isVisible: boolean;
  onClose: () => void;
  illustration: ReactNode;
  header: string;
  paragraphs: string[];
}

const InfoDialog = ({ isVisible, onClose, illustration, header, paragraphs }: InfoDialogProps) => (
  <DialogBox isVisible={isVisible} onClose={onClose}>
    <Box alignItems="center">
      {illustration}
      <Text variant="lg" fontWeight="bold" textAlign="center" marginTop={2} accessibilityRole="header">
        {header}
      </Text>
      {paragraphs.map((paragraph) => (
        <Text key={paragraph} variant="sm" textAlign="center" marginTop={2}>
          {paragraph}
        </Text>
      ))}
    </Box>
  </DialogBox>
);
