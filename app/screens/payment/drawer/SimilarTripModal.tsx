import { ButtonPair } from '../../../components/buttons/ButtonPair';
import { DialogBody } from '../../../components/dialogs/DialogBody';
import { Modal } from '../../../components/dialogs/Modal';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { CloseButton } from '../../../design-system/CloseButton';
import { Text } from '../../../design-system/Text';
import { ErrorIllustration } from '../../../images';
import { similarTripTexts } from './similarTripTexts';
import type { SimilarTripReason } from './useSimilarTripWarning';

interface SimilarTripModalProps {
  isVisible: boolean;
  reason: SimilarTripReason;
  onContinuePurchase: () => void;
  onGoToTicket: () => void;
  onClose: () => void;
  onModalHide?: () => void;
}

const WARNINGS = { paid: 'double_purchase', renewed: 'double_renewal', open: 'open_payment' } as const;

/** Warns before a trip is bought a second time. */
export function SimilarTripModal({
  isVisible,
  reason,
  onContinuePurchase,
  onGoToTicket,
  onClose,
  onModalHide,
}: SimilarTripModalProps) {
  const isLandscape = useIsLandscape();
  const isPaid = reason !== 'open';
  return (
    <Modal isVisible={isVisible} onRequestClose={onClose} onModalHide={onModalHide}>
      <Box padding={3} flexShrink={1}>
        <Box alignItems="flex-end">
          <CloseButton
            size="sm"
            color="darkGrey"
            accessibilityLabel={similarTripTexts('close_modal')}
            onPress={onClose}
          />
        </Box>
        <DialogBody>
          <Box alignItems="center">
            <ErrorIllustration width={isLandscape ? 72 : '36%'} />
            <Text variant="lg" fontWeight="bold" textAlign="center" marginTop={3} accessibilityRole="header">
              {similarTripTexts('purchase_warning')}
            </Text>
            <Text variant="sm" textAlign="center" marginTop={1}>
              {similarTripTexts(WARNINGS[reason])}
            </Text>
          </Box>
        </DialogBody>
        <ButtonPair marginTop={4}>
          <Button variant="tertiary" size="lg" onPress={onContinuePurchase}>
            {similarTripTexts('continue_purchase')}
          </Button>
          <Button variant="primary" size="lg" onPress={isPaid ? onGoToTicket : onClose}>
            {similarTripTexts(isPaid ? 'go_to_ticket' : 'wait')}
          </Button>
        </ButtonPair>
      </Box>
    </Modal>
  );
}
