import { FullScreenModal } from '../../../components/dialogs/FullScreenModal';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { Box } from '../../../design-system/Box';
import { Heading } from '../../../design-system/Heading';
import { Text } from '../../../design-system/Text';
import { passengerInformationTexts } from '../seasonTicketPurchaseTexts';
import { GroupOfTravellersIllustration } from './GroupOfTravellersIllustration';

export interface PassengerInformationModalProps {
  isVisible: boolean;
  onClose: () => void;
  categoryInfoSections: { heading: string; text: string }[];
  attachmentsToPassengerInfoPage?: { title: string; text: string }[] | undefined;
}

/** Who may travel on which ticket, in the operator's words. */
export const PassengerInformationModal = ({
  isVisible,
  onClose,
  categoryInfoSections,
  attachmentsToPassengerInfoPage = [],
}: PassengerInformationModalProps) => {
  const isLandscape = useIsLandscape();
  const attachments = attachmentsToPassengerInfoPage.map(({ title, text }) => ({ heading: title, text }));
  return (
    <FullScreenModal isVisible={isVisible} onClose={onClose}>
      <Box alignItems="center">
        <GroupOfTravellersIllustration width={isLandscape ? '28%' : '68%'} />
      </Box>
      <Heading variant="lg" fontWeight="bold" marginVertical={3}>
        {passengerInformationTexts('travellers')}
      </Heading>
      {[...categoryInfoSections, ...attachments].map(({ heading, text }) => (
        <Box key={heading} marginBottom={3}>
          <Text variant="sm" fontWeight="bold" accessibilityRole="header">
            {heading}
          </Text>
          <Text variant="sm">{text}</Text>
        </Box>
      ))}
    </FullScreenModal>
  );
};
