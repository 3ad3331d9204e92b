import { Modal } from '../../../components/dialogs/Modal';
import { Box, Button, CloseButton, Text } from '../../../design-system';
import { ErrorIllustration } from '../../../images';
import { similarTripTexts } from './similarTripTexts';

interface SimilarTripModalProps {
  isVisible: boolean;
  onContinuePurchase: () => void;
  onGoToTicket: () => void;
  onClose: () => void;
}

/** Warns before a trip is bought a second time. */
export const SimilarTripModal = ({ isVisible, onContinuePurchase, onGoToTicket, onClose }: SimilarTripModalProps) => (
  <Modal isVisible={isVisible} onRequestClose={onClose}>
    <Box padding={3}>
      <Box alignItems="flex-end">
        <CloseButton
          size="sm"
          color="darkGrey"
          accessibilityLabel={similarTripTexts('close_modal')}
          onPress={onClose}
        />
      </Box>
      <Box alignItems="center">
        <ErrorIllustration width="36%" />
        <Text variant="lg" fontWeight="bold" textAlign="center" marginTop={3} accessibilityRole="header">
          {similarTripTexts('purchase_warning')}
        </Text>
        <Text variant="sm" textAlign="center" marginTop={1}>
          {similarTripTexts('double_purchase')}
        </Text>
      </Box>
      <Box flexDirection="row" flexWrap="wrap" gap={2} marginTop={4}>
        <Button variant="tertiary" size="lg" style={{ flexGrow: 1 }} onPress={onContinuePurchase}>
          {similarTripTexts('continue_purchase')}
        </Button>
        <Button variant="primary" size="lg" style={{ flexGrow: 1 }} onPress={onGoToTicket}>
          {similarTripTexts('go_to_ticket')}
        </Button>
      </Box>
    </Box>
  </Modal>
);
