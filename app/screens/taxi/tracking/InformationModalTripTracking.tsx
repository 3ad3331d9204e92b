import { Modal } from '../../../components/dialogs/Modal';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';

interface InformationModalTripTrackingProps {
  onPressButton: () => void;
  headerText?: string | undefined;
  infoText: string;
  buttonText: string;
}

/** A modal that only its button closes. */
export const InformationModalTripTracking = ({
  onPressButton,
  headerText,
  infoText,
  buttonText,
}: InformationModalTripTrackingProps) => (
  <Modal isVisible>
    <Box padding={4} gap={2}>
      {headerText ? (
        <Text variant="lg" fontWeight="bold" textAlign="center" accessibilityRole="header">
          {headerText}
        </Text>
      ) : null}
      <Text variant="sm" textAlign="center" accessibilityLiveRegion="polite">
        {infoText}
      </Text>
      <Button variant="primary" size="lg" marginTop={2} onPress={onPressButton}>
        {buttonText}
      </Button>
    </Box>
  </Modal>
);
